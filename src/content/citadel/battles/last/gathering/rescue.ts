// The friends hang in Zimble's vine, and help all the same. Then they call, and everybody else comes out of hiding.
import { content, music, sounds } from '#assets';
import { commonPatterns } from '#content/common';
import type { Look } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import { KintarAnimation, KintarRectangle } from '#engine/scene';
import { battler, heal } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { playLoop } from '../songs';
import { Crowd, type sides } from './crowd';
import { release, silence, together } from './directions';
import { look, moveTo, rise } from './flower';
import type { Action, Cue, Stage } from './stage';

const { row } = commonPatterns.zimble;

/** Zimble strikes from the right, and then from the left. A friend's weapon is in the way each time. */
const volley = (...[right, left]: Parameters<typeof row>[1][]): Action =>
  together([() => row(1, right)], [1200, () => row(-1, left)]);

/** A little strength for the player. */
const help: Action = () => heal(1);

const smile = look('grin');
const sulk = look('pissed');

/** Nereth's head is her own again. */
const shakeFree: Action = () => {
  const head = speech.emoters.nereth;
  if (head instanceof KintarAnimation) head.disable().use(content.ibcNerethHead).index = heads.nereth.fierce;
};

export const crowdOf = (stage: Stage): Crowd => stage.scenery.children.find(object => object instanceof Crowd) as Crowd;

const gather: Action = stage => stage.scenery.attach(new Crowd());

/** A wave comes, and its words stay until the rest has happened, too. */
const come =
  (side: (typeof sides)[number], ...cues: Cue[]): Action =>
  async stage => {
    const crowd = crowdOf(stage);
    const [bubbles] = await Promise.all([crowd.come(side), stage.play(cues)]);
    crowd.detach(...bubbles);
  };

/** It can't bear to look at so many at once, and looks elsewhere. */
const dodge = (x: number, height: number, face: Look<'zimble'>): Cue[] => [
  500,
  rise(0),
  moveTo(x),
  look(face),
  1000,
  rise(height),
  500,
];

/** Out of reach of everybody. */
const HIGH = 145;

/** How dark it is while only one of them can move. */
const GLOOM = 0.8;

/** Time stands still for everybody but Zimble, and the player to whom he talks. */
const freeze: Action = stage => {
  battler.dodging = false;
  battler.alpha.value = battler.SOUL.alpha.value = 0;
  stage.scenery.frozen = true;
  stage.attach(new KintarRectangle({ alpha: GLOOM, fill: 0, priority: 5, size: { x: 320, y: 240 } }));
};

export const rescue: readonly Cue[] = [
  stage => {
    stage.song = playLoop({ loop: [144, 192], song: music.dontgiveup, tempo: 117 });
  },
  ['orvald', 'friend70'],
  help,
  500,
  smile,
  volley('bone', 'spear'),
  sulk,
  500,
  ['osbrick', 'friend71'],
  help,
  shakeFree,
  ['nereth', 'friend72'],
  help,
  500,
  smile,
  volley('fire', 'lightning'),
  look('lose4'),
  500,
  ['gribb', 'friend73'],
  help,
  ['tessop', 'friend74'],
  help,
  1500,
  look('lose3'),
  ['morvena', 'friend75'],
  help,
  gather,
  come('left', ...dodge(50, 90, 'lose1')),
  help,
  come('right', ...dodge(160, HIGH, 'lose2')),
  help,
  () => {
    battler.SOUL.alpha.value = 0;
  },
  come('above', 5600),
  () => {
    battler.SOUL.alpha.value = 1;
  },
  ['zimble', 'friend87'],
  1000,
  silence,
  () => sounds.noise.instance(renderer),
  freeze,
  release(content.amDontgiveup),
  1500,
];

/** Sets the scene for a player who comes back when time stands still. */
export const frozen: readonly Cue[] = [
  shakeFree,
  moveTo(160),
  async stage => {
    const crowd = new Crowd();
    crowd.assemble();
    stage.scenery.attach(crowd);
    SAVE.data.n.hp = 20;
    await rise(HIGH, 0)(stage);
    // They have to be in their places before time stops.
    await renderer.pause(100);
    freeze(stage);
  },
];

// The flower has got them all into one place.
import { content, music, sounds } from '#assets';
import { commonPatterns, faces } from '#content/common';
import { faceNumber } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import type { KintarValue } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { antifreeze, battler, dropShake, fader, shake } from '#framework';
import { game, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { barrierPower } from '../../../stage';
import { citadelText } from '../../../text';
import type { FriendKey } from '../cast';
import { azAssets3 } from '../packs';
import { playLoop } from '../songs';
import { fetch, ready, release, silence } from './directions';
import type { Action, Cue, Stage } from './stage';
import { Bundle, Flower, makeVine, row } from './vines';

const text = citadelText.b_opponent_final;
const wait = (ms: number) => renderer.pause(ms);

/** How they look when the vine hits them. */
const struck: Readonly<Record<FriendKey, number>> = {
  gribb: heads.gribb.struck,
  morvena: faceNumber('morvena', 'WTF2'),
  nereth: heads.nereth.hurt,
  orvald: faceNumber('orvald', 'smacked'),
  osbrick: faceNumber('osbrick', 'battleSmacked'),
  tessop: heads.tessop.struck,
};

/** Where the king's crown sits, as seen from his feet, and how it flies off. */
function loseCrown(stage: Stage): void {
  const crown = new KintarSprite({
    anchor: 0,
    frames: [content.ibcOrvaldCrown],
    gravity: { y: 0.5 },
    position: stage.who('orvald').position.subtract(0, 96),
    priority: 2000,
    spin: 3,
    velocity: { x: 1, y: -3 },
  });
  crown.on('tick', () => {
    if (crown.y > 260) stage.detach(crown);
  });
  stage.attach(crown);
}

function hit(stage: Stage, who: FriendKey): void {
  speech.emoters[who].index = struck[who];
  sounds.strike.instance(renderer);
  dropShake(stage.who(who), false);
  if (who === 'orvald') loseCrown(stage);
}

const [SHORT, LOW] = [0.25, 138];

/** The vine grows from the left to the right, through all of them. */
const lash: Action = async stage => {
  sounds.swing.instance(renderer);
  const vine = makeVine(LOW);
  const end = vine.position.value();
  const left = [...row];
  vine.position.x = 0;
  vine.priority.value = 5;
  vine.scale.x = SHORT;
  vine.on('tick', () => {
    while (left.length > 0 && vine.x >= stage.who(left[0][0]).x) hit(stage, left.shift()![0]);
  });
  stage.attach(vine);
  await Promise.all([vine.scale.modulate(renderer, 750, 1), vine.position.modulate(renderer, 750, end)]);
};

/** Nobody stands any more. */
const hold = (stage: Stage): void => {
  const { scenery } = stage;
  stage.people.clear();
  stage.bundle = new Bundle();
  stage.objects = [scenery];
  scenery.attach(stage.bundle);
};

/** Everything turns white, and then they hang there. */
const bind: Action = async stage => {
  const white = fader({ fill: 0xffffff, priority: 3000 });
  await white.alpha.modulate(renderer, 500, 1);
  await antifreeze([content.amIdiot.load(), wait(500)]);
  hold(stage);
  sounds.shatter.instance(renderer);
  await white.alpha.modulate(renderer, 500, 0);
  renderer.detach('menu', white);
};

/** What he needs who comes after the flower. */
export const bossAssets = () => battler.opponentRegistry.of('tavrin').assets;

export const look =
  (face: number): Action =>
  () => {
    speech.emoters.zimble.index = face;
  };
const evil = faceNumber('zimble', 'evil');
const plain = faceNumber('zimble', 'plain');

/** It laughs, again and again if need be. */
export function laughAloud(): void {
  speech.emoters.zimble.index = faceNumber('zimble', 'laugh');
  faces.zimbleLaugh.enable();
  sounds.zimbleLaugh.stop().instance(renderer);
}

const flowerOf = (stage: Stage) => stage.who('zimble') as Flower;

/** It comes up, or goes down. */
export const rise =
  (height: number, ms = 800): Action =>
  stage =>
    flowerOf(stage).height.modulate(renderer, ms, height, height);

export const moveTo =
  (x: number): Action =>
  stage => {
    flowerOf(stage).position.x = x;
  };

const BOX = { size: 12, x: 160, y: 170 };

/** There is just room for a heart. */
function openBox(): void {
  const { SOUL, alpha, box } = battler;
  box.position.set(BOX);
  box.size.set(BOX.size);
  SOUL.position.set(BOX);
  alpha.value = SOUL.alpha.value = 1;
  game.movement = true;
}

/** While somebody speaks, nobody hides behind their words. */
export const between =
  (...cues: Cue[]): Action =>
  async stage => {
    const { alpha } = battler.SOUL;
    game.movement = false;
    alpha.value = 0;
    await stage.play(cues);
    alpha.value = 1;
    game.movement = true;
  };

/** What the last ring leaves. */
const LAST = 1;

async function close(ring: KintarValue, damage: number): Promise<void> {
  await ring.modulate(renderer, 500, 0);
  battler.invulnerable = 0;
  battler.damage(damage, { cannotKill: true, countHit: false, modifier: 0 });
  await ring.modulate(renderer, 5000, 10);
  ring.value = 10;
}

/** Four rings close, one after the other. There is no way out of them. */
const rings: Action = async stage => {
  const { n } = SAVE.data;
  const appear = (angle: number) => commonPatterns.zimble.ring({ angle, harmful: false });
  const quarter = Math.floor(n.hp / 4);
  let ring = appear(90);
  await wait(2000);
  await between(['zimble', 'friend68'])(stage);
  for (const next of [-90, 90, -90, undefined]) {
    laughAloud();
    close(ring, next === undefined ? n.hp - LAST : quarter);
    await wait(250);
    if (next !== undefined) ring = appear(next);
    await wait(1250);
  }
  n.hp = LAST;
};

/** The fifth would be the end. Something drives it back. */
const lastRing: Action = async stage => {
  const ring = commonPatterns.zimble.ring({ angle: 90, ms: 2000, rescue: true, scale: 1.5 });
  await wait(2750);
  await ring.modulate(renderer, 3500, 0.3);
  ring.value = 0.3;
  stage.bundle?.struggle.modulate(renderer, 2000, 0.05);
  await wait(1000);
  faces.zimbleLaugh.reset();
  look(plain)(stage);
  await wait(1500);
};

export const ambush: readonly Cue[] = [
  fetch(content.amDontgiveup, azAssets3),
  lash,
  1400,
  bind,
  1000,
  stage => {
    barrierPower.value = 0;
    stage.bring('zimble', new Flower(), 10);
    stage.song = playLoop({ loop: [48, 96], song: music.idiot, tempo: 140 });
  },
  look(faceNumber('zimble', 'nice')),
  rise(100),
  ['zimble', 'friend66'],
  laughAloud,
  1600,
  look(plain),
  400,
  stage => stage.say('zimble', ...text.friend67(SAVE.flag.s.neutral_unique.split(','))),
  rise(0),
  moveTo(270),
  rise(90),
  ready(1000, azAssets3),
  silence,
  release(content.amIdiot),
  () => {
    bossAssets().load();
    sounds.landing.instance(renderer);
    openBox();
    shake(1, 300);
  },
  1500,
  rings,
  lastRing,
  between(['zimble', 'friend69']),
  ready(1500, content.amDontgiveup),
];

/** How it is when they are bound and the player has next to nothing left. */
export const bound: readonly Cue[] = [
  stage => {
    hold(stage);
    stage.bundle?.struggle.set(0.05);
    const flower = stage.bring('zimble', new Flower(), 10);
    flower.position.x = 270;
    flower.height.value = 90;
    SAVE.data.n.hp = LAST;
    openBox();
  },
  look(evil),
];

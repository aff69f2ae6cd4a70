/*
 * Defines a resident with two forms, Glimwyrm and Rimewyrm, chosen by a saved flag that is read
 * anew whenever a name, menu or picture is needed. A fight turns on a few shared notes: its
 * default talk tells a joke, which makes laughing count, while interrupting it starts a sulk that
 * blocks both. The sulk is counted down after its talk, and the third interruption ends its part
 * in the battle.
 */
import { content, sounds } from '#assets';
import { befriend, charm, isPerishing, resident, takeBlow } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, oops, world } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';

const text = brumewickText.b_opponent_glimwyrm;

declare module '#game/records/battle' {
  interface BattleVars {
    /** Glimwyrm sulks, since its joke was spoiled. */
    heckled?: boolean;
  }
}

/** Once a Glimwyrm is gone for good, the others are Rimewyrms. */
const isCold = () => SAVE.data.b.s_state_rimewyrm;
/**
 * A function rather than a value, since the flag can change while the game runs.
 */
const form = () => (isCold() ? 'rimewyrm' : 'glimwyrm');
const turnCold = () => {
  SAVE.data.b.s_state_rimewyrm = true;
};

const vars = {
  /** Whether it has told a joke that can be laughed at. */
  joke: false,
  /** Whether it sulks, for how many of its turns already, and how often the player has interrupted it. */
  heckled: false,
  heckledTurns: 0,
  heckledCounter: 0,
  /** Whether the player has laughed, and whether it has spoken of its father. */
  laughed: false,
  daddyissues: false,
  /** Whether the last that it heard was a compliment. */
  weirdo: false,
};

type Answer = OpponentAnswer<typeof vars>;

/** How long it sulks. */
const SULK = 3;

async function laugh(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  // Before the first joke, or during a sulk, laughing wins nothing and only the words differ.
  if (!vars.joke || vars.heckled) {
    await battler.human(...(vars.weirdo ? text.jokeText0() : text.jokeText1()));
    answer.talk = vars.weirdo ? text.jokeTalk0() : text.jokeTalk1();
    return;
  }
  befriend(form(), entry);
  await battler.human(...(vars.laughed ? text.jokeText3() : text.jokeText2()));
  // Both notes are read before they are set below. The first laugh gets jokeText2 and a single
  // reply, the second gets jokeText3 and a list of three.
  answer.talk = vars.daddyissues ? [text.jokeTalk2(), text.jokeTalk3(), text.jokeTalk4()] : text.jokeTalk2();
  vars.laughed = vars.daddyissues = true;
}

async function heckle({ target, vars, volatile: entry }: Answer): Promise<void> {
  vars.heckled = true;
  // Each interruption starts the sulk over, even if one is already running.
  vars.heckledTurns = 0;
  // The counter is raised after it is read: 0, 1 and 2 pick the three texts. The third call leaves
  // it at 3 and goes on to spare it, so the list needs no fourth text.
  await battler.human(...[text.heckleText1, text.heckleText2, text.heckleText3][vars.heckledCounter++]());
  if (vars.heckledCounter < 3) return;
  oops();
  entry.sparable = true;
  battler.spare(target);
}

function flirt(answer: Answer): void {
  answer.vars.weirdo = true;
  answer.talk = answer.vars.heckled ? text.flirtTalk2 : text.flirtTalk1;
  // During a sulk the compliment is still noted and answered, but doesn't charm.
  if (!answer.vars.heckled) charm(form(), answer.volatile);
}

/** Lets a part of the figure rise and fall. */
function sway(part: KintarObject): void {
  // Time is taken from the moment of the call, in rounds of 2500: 3500 later the fraction is 1000
  // / 2500 = 0.4.
  const start = renderer.time;
  part.on('tick', () => {
    const phase = KintarMath.wave(((renderer.time - start) % 2500) / 2500);
    part.position.y = 3 * KintarMath.bezier(phase, 0, 0.1, 0.4, 0.75, 1);
  });
}

function figure(): KintarSprite {
  const frost = new KintarSprite({ anchor: FEET, frames: [content.ibcGlimwyrmRimewyrm] });
  const head = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcGlimwyrmHead });
  // Attached to the head, so the frost moves with it.
  if (isCold()) head.attach(frost);
  const body = new KintarSprite({ anchor: FEET, frames: [content.ibcGlimwyrmBody], objects: [head] });
  sway(body);
  // The head hangs on the body, so its own sway adds to the body's. Legs and toes get none and
  // stay on the ground.
  sway(head);
  const toes = new KintarSprite({ anchor: FEET, frames: [content.ibcGlimwyrmLegsOver] });
  return new KintarSprite({ anchor: FEET, frames: [content.ibcGlimwyrmLegs], objects: [body, toes] });
}

/** Glimwyrm lives for one laugh. The player has to wait for the joke, though. */
export const glimwyrm = resident(form, {
  acts: () => [
    [
      'check',
      entry => {
        if (isTavrinAlong()) return text.act_check();
        // The order sets the rank: near death hides that it can be spared, which in turn hides
        // that it was flirted with.
        if (isPerishing(entry)) return text.act_check2();
        if (entry.sparable) return text.act_check4();
        return entry.flirted ? text.act_check3() : text.act_check();
      },
    ],
    ['joke', () => text.punText1],
    [isCold() ? 'agree' : 'laugh', []],
    [isCold() ? 'telloff' : 'heckle', []],
    ['flirt', () => text.act_flirt],
  ],
  assets: [
    content.ibcGlimwyrmRimewyrmHurt,
    content.ibcGlimwyrmRimewyrm,
    content.ibcGlimwyrmHead,
    content.ibcGlimwyrmBody,
    content.ibcGlimwyrmLegs,
    content.ibcGlimwyrmLegsOver,
    content.ibcGlimwyrmHurt,
    content.ibbMoon,
    content.ibbPipe,
    content.asMonsterHurt2,
    content.asAppear,
  ],
  df: 2,
  exp: 22,
  g: 18,
  goodbye: () =>
    new KintarSprite({ anchor: FEET, frames: [isCold() ? content.ibcGlimwyrmRimewyrmHurt : content.ibcGlimwyrmHurt] }),
  hp: 74,
  hurt: sounds.monsterHurt2,
  mouth: { x: 29, y: -92 },
  name: () => text.name(),
  // Waits for the end of the battle, so that being scared away doesn't change names, acts and
  // pictures in the middle of it. A kill sets the flag at once.
  scared: () => events.on('battle-exit').then(turnCold),
  sprite: figure,
  answers: {
    vars,
    defaultTalk({ vars }) {
      // Returns before the joke is noted, so a sulking turn never makes laughing count. A joke
      // told earlier stays noted, though, and works again after the sulk.
      if (vars.heckled) return [text.heckleTalk1(), text.heckleTalk2(), text.heckleTalk3()];
      vars.joke = true;
      return [
        text.idleTalk1(),
        text.idleTalk2(),
        text.idleTalk3(),
        text.idleTalk4(),
        text.idleTalk5(),
        text.idleTalk6(),
        text.idleTalk7(),
      ];
    },
    defaultStatus({ vars }) {
      if (isTavrinAlong()) return [text.genoStatus, text.genoStatus2];
      if (vars.laughed) return [text.jokeStatus, text.jokeStatus2];
      return [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4, text.randStatus5];
    },
    fight: takeBlow,
    kill() {
      world.kill();
      turnCold();
    },
    act: {
      joke(answer) {
        answer.talk = [text.punTalk1(), text.punTalk2(), text.punTalk3()];
      },
      laugh,
      agree: laugh,
      heckle,
      telloff: heckle,
      flirt,
    },
    postchoice({ choice, vars }) {
      // Any choice but another flirt wipes the compliment.
      if (choice.type !== 'act' || choice.act !== 'flirt') vars.weirdo = false;
    },
    posttalk({ vars }) {
      // Counts only while it sulks. After an interruption the count goes 0, 1, 2, 3, and at 3 the
      // sulk ends, so the next talk can be a joke again.
      if (vars.heckled && ++vars.heckledTurns === SULK) vars.heckled = false;
    },
    prestatus(answer) {
      // Wounds outrank the sulk. With neither, the default status stays.
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
      else if (answer.vars.heckled) answer.status = () => text.heckleStatus;
    },
  },
});

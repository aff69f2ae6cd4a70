import { content, sounds } from '#assets';
import { commonText, createOpponent, endMusic } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { KintarSprite } from '#engine/scene';
import { battler, nth, type OpponentAnswer, oops } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

const text = commonText.b_opponent_dummy;

/** How the practice went, as Morvena and every later dummy will hear of it. */
const outcomes = outcome.wastelands_dummy;

const note = (way: keyof typeof outcomes) => {
  SAVE.data.n.state_wastelands_dummy = outcomes[way];
};

interface Notes {
  hugs: number;
  slaps: number;
  /** Turns in which nothing much has happened. */
  turns: number;
}

type Answer = OpponentAnswer<Notes>;

const ENOUGH = 3;

/** Ends the practice, since `postchoice` leaves the battle when the dummy can be spared. `way` is how it went. */
async function leave({ volatile: entry }: Answer, way: keyof typeof outcomes, ...story: string[]): Promise<void> {
  note(way);
  entry.sparable = true;
  if (story.length) await battler.human(...story);
}

/** Counts a turn in which nothing much has happened. After ten of them the dummy is bored. */
async function wait(answer: Answer): Promise<void> {
  if (++answer.vars.turns === 10) await leave(answer, 'bored', ...text.bored);
}

async function hug(answer: Answer): Promise<void> {
  if (++answer.vars.hugs < ENOUGH) return wait(answer);
  answer.volatile.figureAs(KintarSprite).frames = [content.ibcDummyHugged];
  await leave(answer, 'hugged', ...text.hugged);
}

async function slap(answer: Answer): Promise<void> {
  if (++answer.vars.slaps < ENOUGH) return wait(answer);
  note('slapped');
  await battler.human(...text.slapped);
  await flyOff(answer);
}

async function fight(answer: Answer): Promise<boolean> {
  note('struck');
  await battler.attack(answer.volatile, { noVaporize: true, noVictory: true, operation: 'multiply', power: 0 });
  await flyOff(answer);
  return true;
}

/** He leaves upwards. */
async function flyOff({ volatile: entry }: Answer): Promise<void> {
  oops();
  endMusic();
  sounds.slidewhistle.instance(renderer);
  await entry.container.position.modulate(renderer, 1250, { y: -80 });
  await renderer.pause(650);
  entry.sparable = true;
}

/** The practice dummy. He is Ghastrel, but he doesn't let on. */
export const dummy = createOpponent({
  acts: [
    ['check', () => text.act_check],
    ['talk', () => text.act_talk],
    ['hug', ({ vars }) => nth([text.act_hug, text.act_hug2, text.act_hug3], vars.hugs ?? 0)],
    ['slap', ({ vars }) => nth([text.act_slap, text.act_slap2, text.act_slap3], vars.slaps ?? 0)],
    ['flirt', () => text.act_flirt],
  ],
  assets: new KintarInventory(content.ibcDummy, content.ibcDummyHugged, content.asSlidewhistle),
  flirted: () => SAVE.data.n.state_wastelands_dummy === outcomes.flattered,
  ghost: true,
  hp: 1,
  name: () => text.name,
  sprite: () => new KintarSprite({ frames: [content.ibcDummy] }),
  answers: {
    vars: { hugs: 0, slaps: 0, turns: 0 },
    bubble: ({ x, y }) => [{ x: x + 40, y: y - 2 }, battler.bubbles.dummy],
    act: {
      check: wait,
      flirt: answer => leave(answer, 'flattered'),
      hug,
      slap,
      talk: answer => leave(answer, 'talked'),
    },
    fake: wait,
    fight,
    flee() {
      note('fled');
      events.fire('escape');
      return true;
    },
    postitem: wait,
    spare: wait,
    postchoice({ volatile: { sparable } }) {
      if (sparable) events.fire('exit');
    },
    defaultTalk: () => text.talk,
    // He never does anything.
    attack() {},
    defaultStatus: () => [() => text.status2, () => text.status3, () => text.status4],
  },
});

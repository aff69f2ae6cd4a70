// Gates on the way up. Tessop opens them by phone, as far as the player knows Vexalon.
import { sounds } from '#assets';
import { endCall, held, pictureOf, type Scenes, say, skipPuzzle } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { battler, choicer, header, instance, sineWaver, type Tag } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** A gate hovers already. */
    active?: boolean;
    /** It has begun to rise. */
    up?: boolean;
  }
}

const { overworld, story } = halcyraText.a_halcyra;

/** The plot value from which on each gate is open. */
const gates = {
  a_barricade1: { barricade1: at.firstBarricade, barricade2: at.secondBarricade, barricade3: at.thirdBarricade },
  a_barricade2: { barricade4: at.lastBarricade, barricade5: at.lastBarricade },
};

/** The question of a gate: a call that ends with four answers, and what Tessop says to each. */
interface Question {
  mark: 'trig1' | 'trig2' | 'trig3';
  opensAt: number;
  call: () => string[];
  right: number;
  replies: () => Provider<string[]>[];
}

const questions: readonly Question[] = [
  {
    mark: 'trig1',
    opensAt: at.firstBarricade,
    right: 2,
    call: () => story.barricade1(),
    replies: () => [story.barricade1b1, story.barricade1b2, story.barricade1b3, story.barricade1b4],
  },
  {
    mark: 'trig2',
    opensAt: at.secondBarricade,
    right: 3,
    call: () => story.barricade2(),
    replies: () => [story.barricade2b1, story.barricade2b2, story.barricade2b3, story.barricade2b4],
  },
  {
    mark: 'trig3',
    opensAt: at.thirdBarricade,
    right: 3,
    call: () => story.barricade3(),
    replies: () => [story.barricade3b1, story.barricade3b2, story.barricade3b3, story.barricade3b4],
  },
];

/** Tessop's lines say when a gate opens. */
const openAtCue = (point: number) =>
  header('x1').then(() => {
    SAVE.data.n.plot = point;
  });

/** Tessop calls as soon as the player stands before a gate, once for each of them. */
const askAbout = (number: number) =>
  held(async () => {
    const { call, mark, opensAt, replies, right } = questions[number - 1];
    const memory = halcyraStates.room('a_barricade1');
    const { n } = SAVE.data;
    if (n.plot >= opensAt || memory[mark]) return;
    memory[mark] = true;
    await say(...overworld.barricade);
    sounds.phone.instance(renderer);
    await say(...call());
    if (skipPuzzle('a_barricade1', at.thirdBarricade)) {
      await say(...story.barricade1x);
      await endCall('auto');
      n.state_halcyra_barricuda = questions.length;
      return;
    }
    const answer = choicer.result;
    const isRight = answer === right;
    // At the last gate Tessop has had enough of questions.
    const isLast = number === questions.length;
    if (isRight || isLast) void openAtCue(opensAt);
    await say(...KintarUtils.provide(replies()[answer]));
    if (!isRight) await say(...(isLast ? story.barricade3c : story.barricadeFail1));
    await endCall('auto');
    if (isRight) n.state_halcyra_barricuda = number;
    else if (!isLast) void pickLocks();
  });

/** Tessop needs a while for that, or until the player has turned back, and then calls them wherever they are. */
async function pickLocks(): Promise<void> {
  await Promise.race([renderer.pause(20_000), renderer.when(() => game.room === 'a_path3')]);
  SAVE.data.n.plot = at.thirdBarricade;
  await renderer.when(() => game.movement && !battler.active && game.room !== '_void');
  await held(async () => {
    sounds.phone.instance(renderer);
    const hasLeft = game.room !== 'a_barricade1';
    await say(...story.barricadeFail2, ...(hasLeft ? story.barricadeFail2x : []), ...story.barricadeFail3);
    await endCall('auto');
  })();
}

export const barricades = {
  barricade1: askAbout(1),
  barricade2: askAbout(2),
  barricade3: askAbout(3),
  barricade4: held(async () => {
    if (SAVE.data.n.plot >= at.lastBarricade) return;
    await say(...overworld.barricade);
    sounds.phone.instance(renderer);
    void openAtCue(at.lastBarricade);
    await say(...story.barricade4());
  }),
} satisfies Scenes;

const isOpen = (point: number) => SAVE.data.n.plot >= point || hasTessopTurnedAway();

/** Lets a gate hover, until the story lets it fly away. */
function hover(gate: KintarObject, point: number): void {
  const { metadata } = gate;
  if (metadata.active) return;
  metadata.active = true;
  const bars = pictureOf(gate);
  const start = renderer.time;
  bars.on('tick', () => {
    bars.position.y = sineWaver(start, 4000, 0, -3);
  });
  gate.on('tick', () => {
    // Nobody holds up a player who has left Nereth lying.
    const isUp = isOpen(point) || SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying;
    if (isUp && !metadata.up) {
      metadata.up = true;
      gate.gravity.y = -0.8;
      void events.on('teleport').then(() => renderer.detach('main', gate));
    }
    if (gate.position.y <= 0) renderer.detach('main', gate);
  });
}

/** Puts up the gates of a room, or takes them away. */
export function setGates(room: keyof typeof gates): void {
  for (const [tag, point] of Object.entries(gates[room]) as [Tag, number][]) {
    const gate = instance('main', tag);
    if (isOpen(point)) gate?.destroy();
    else if (gate) hover(gate.object, point);
  }
}

export function enterLastGates(): void {
  skipPuzzle('a_barricade2', at.lastBarricade);
  setGates('a_barricade2');
}

// Plays the enemy's turn like a careful person, to measure fights with: sees late, plans a second ahead, and holds each
// key for a while.
import { content, inventories } from '#assets';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { KintarAudio } from '#engine/audio';
import { type KintarAnimation, KintarRenderer } from '#engine/scene';
import { battler, keyState } from '#framework';
import { events, game, keys, renderer } from '#game/core';
import type { BattleChoice, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import type { rehearse } from './fights.fixture';
import { LATE, look, type Sight } from './foresight.fixture';
import { type Deed, deeds, type Habits, HOLD, type Memory, notice, plan } from './planning.fixture';

const arrows = {
  down: keys.downKey,
  left: keys.leftKey,
  right: keys.rightKey,
  special: keys.specialKey,
  up: keys.upKey,
};
type Arrow = keyof typeof arrows;
const names = Object.keys(arrows) as Arrow[];
const FINGER = Symbol('finger');

function press(...wanted: (Arrow | false)[]): void {
  for (const name of names) {
    if (wanted.includes(name)) arrows[name].down(FINGER);
    else arrows[name].up(FINGER);
    keyState[name] = wanted.includes(name);
  }
}

interface Spear {
  side: Arrow;
  ticks: number;
  isGreen: boolean;
}

/** The spears that fly at a caged heart, by the ticks that they still need. */
function watchSpears(): Spear[] {
  const spears = renderer.layers.menu.list.filter(
    object => (object as KintarAnimation).resources === content.ibbArrow && object.velocity.extent > 0,
  );
  return spears.map(object => {
    const { index, velocity, x, y } = object as KintarAnimation;
    const [dx, dy] = [x - battler.box.x, y - battler.box.y];
    const side = Math.abs(dx) > Math.abs(dy) ? (dx < 0 ? 'left' : 'right') : dy < 0 ? 'up' : 'down';
    return { side, ticks: (Math.hypot(dx, dy) - 14) / velocity.extent, isGreen: index === 4 || index === 5 };
  });
}

/** Turns the shield to the spear that comes next, and away from a green one. */
function guard(spears: readonly Spear[]): Arrow | false {
  const { shield } = battler.volatile[0].vars;
  const coming = spears.filter(({ ticks }) => ticks > LATE).sort((one, other) => one.ticks - other.ticks);
  const next = coming.find(({ isGreen }) => !isGreen);
  if (next && next.side !== shield) {
    const isInTheWay = coming.some(({ isGreen, side, ticks }) => isGreen && side === next.side && ticks < next.ticks);
    if (!isInTheWay) return next.side;
  }
  const green = coming.find(({ isGreen, side }) => isGreen && side === shield);
  if (!green || (next && next.ticks < green.ticks)) return false;
  const free = (['up', 'left', 'right', 'down'] as const).find(side => coming.every(spear => spear.side !== side));
  return free ?? false;
}

/** Plays with the arrow keys from now on, until the function that it returns is called. */
export function takeKeys(habits: Habits, isLearned: () => boolean): () => void {
  const sights: Sight[] = [];
  const spears: Spear[][] = [];
  let deed: Deed = deeds[0];
  let time = 0;
  let bored = 0;
  const memory: Memory = { drift: { x: 0, y: 0 }, sources: [] };
  const move = () => {
    const { SOUL } = battler;
    if (!game.movement && SOUL.metadata.color !== 'green') {
      press();
      sights.length = memory.sources.length = time = 0;
      return;
    }
    sights.unshift(look(isLearned()));
    spears.unshift(watchSpears());
    sights.length = Math.min(sights.length, LATE + 4);
    spears.length = Math.min(spears.length, LATE + 1);
    const phase = time++ % HOLD;
    if (SOUL.metadata.color === 'green') {
      if (phase === 0) press(guard(spears[LATE] ?? []));
      else if (phase === 2) press();
      return;
    }
    notice(sights.slice(LATE), memory);
    const learned = isLearned() ? habits : {};
    if (phase === 0) {
      deed = plan(sights, learned, deed, memory);
      // A player who has decided 30 times in a row to do nothing tries a step up.
      bored = deed.x || deed.y ? 0 : bored + 1;
      if (bored > 30) deed = { x: 0, y: -1, ticks: HOLD };
    }
    const isHeld = phase < deed.ticks;
    press(
      isHeld && deed.x !== 0 && (deed.x < 0 ? 'left' : 'right'),
      isHeld && deed.y !== 0 && (deed.y < 0 ? 'up' : 'down'),
      learned.slow === true && 'special',
    );
  };
  // Before anything else moves.
  const first = { listener: move, priority: -1 };
  renderer.on('tick', first);
  return () => {
    renderer.off('tick', first);
    press();
  };
}

/** A hit: when, in milliseconds of the turn, and its damage before armor. */
export interface Hit {
  time: number;
  damage: number;
  dealt: number;
  source: string;
}

export interface Ordeal {
  hits: Hit[];
  deaths: number;
  ms: number;
}

/** All pictures of an asset. Tests play no sounds, so those needn't load. */
const pictures = (asset: KintarAsset): KintarAsset[] =>
  asset instanceof KintarInventory ? asset.assets.flatMap(pictures) : asset instanceof KintarAudio ? [] : [asset];

/** Holds out for some turns, with the same choice in each, and tells of all hits. Whoever dies gets up again. */
export async function endure(
  { frames, meet }: Pick<ReturnType<typeof rehearse>, 'frames' | 'meet'>,
  group: ZorvaneGroup,
  choices: readonly BattleChoice[],
  habits: Habits = {},
): Promise<Ordeal[]> {
  const full = SAVE.data.n.hp;
  const { drawing } = KintarRenderer;
  KintarRenderer.drawing = false;
  /** Lets time pass until something is over, as smoothly as on a screen. */
  const pass = async (work: Promise<unknown>) => {
    let isOver = false;
    const done = work.finally(() => {
      isOver = true;
    });
    while (!isOver) await frames.run(1, 2);
    await done;
  };
  const kinds = group.opponents.map(([opponent]) => opponent.assets);
  await pass(
    Promise.all([inventories.battleAssets, group.assets, ...kinds].flatMap(pictures).map(asset => asset.load())),
  );

  const { SOUL, box, line, overlay } = battler;
  SOUL.metadata.color = 'red';
  line.reset();
  meet(group);
  renderer.attach('menu', overlay, box, SOUL);
  const turns: Ordeal[] = [];
  let start = 0;
  const listener = (source: { metadata: { damage?: number; color?: string } }, dealt: number) => {
    const { n } = SAVE.data;
    const turn = turns[turns.length - 1];
    const { color = 'white', damage = dealt } = source.metadata;
    turn.hits.push({ time: Math.round(renderer.time - start), damage, dealt, source: color });
    if (n.hp > 0) return;
    turn.deaths++;
    n.hp = full;
  };
  const note = { listener, priority: -1 };
  events.on('hurt', note);
  const giveBack = takeKeys(habits, () => habits.told === true || turns.length > 1);
  for (const choice of choices) {
    const [entry] = battler.volatile;
    start = renderer.time;
    turns.push({ hits: [], deaths: 0, ms: 0 });
    const play = async () => {
      await entry.opponent.handler?.(choice, 0, entry);
      await group.handler?.(choice, 0, entry);
    };
    await pass(play());
    turns[turns.length - 1].ms = Math.round(renderer.time - start);
  }
  giveBack();
  KintarRenderer.drawing = drawing;
  events.off('hurt', note);
  renderer.detach('menu', overlay, box, SOUL);
  return turns;
}

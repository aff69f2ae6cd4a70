// The player strikes: bars run across the reticle, and the nearer to its middle they are stopped, the better.
import { content } from '#assets';
import { KintarUtils } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { atlas, events, keys, renderer, rng } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { oops } from '../run/oops';
import { refocus } from './buttons';
import { lastLook, measure } from './figure';
import { invert } from './hit-bars';
import { mechanics } from './mechanics';
import { battle } from './state';
import { type WeaponDefinition, weapons } from './weapons';

/** Where the bars run. */
export const deadeye = new KintarSprite({ anchor: 0, frames: [content.ibuDeadeye], position: { x: 160, y: 160 } });
export const deadeyeScale = { x: 273 / 194, y: 57 / 47 };

const { base, min, range } = mechanics.span;
const MIDDLE = base + range;

interface Round {
  entry: BattleEntry;
  weapon: WeaponDefinition;
  /** To the right or to the left. */
  way: 1 | -1;
  /** The scores of the bars that were stopped. */
  scores: number[];
}

/** Runs the bars of the weapon and makes the choice. */
export async function fight(): Promise<void> {
  const entry = battle.target;
  if (!entry) return;
  battle.attackMultiplier = 1;
  battle.SOUL.alpha.value = 0;
  showReticle();
  refocus();

  const weapon = weapons.of(SAVE.data.s.weapon);
  const { targets = 1, tdbase = 250, tdspan = 100 } = weapon;
  const round: Round = { entry, weapon, way: rng.battle.int(2) === 0 ? 1 : -1, scores: [] };
  let delay = 0;
  let turn = Promise.resolve();
  const bars = KintarUtils.populate(targets, bar => {
    const over = KintarUtils.hyperpromise();
    const run = runBar(round, { bar, delay, turn, pass: over.resolve });
    delay += tdbase + rng.battle.next() * tdspan;
    turn = over.promise;
    return run;
  });
  await Promise.all(bars);
  await renderer.pause(350);
  void hideReticle();
  atlas.switch(null);
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
  const { scores } = round;
  const score = scores.reduce((sum, score) => sum + score, 0) / targets;
  events.fire('choice', scores.length ? { type: 'fight', score } : { type: 'fake' });
}

function showReticle(): void {
  // The reticle may still be fading out after the last strike.
  deadeye.alpha.task?.();
  deadeye.scale.task?.();
  deadeye.alpha.value = 1;
  deadeye.scale.set(deadeyeScale);
  renderer.attach('menu', deadeye);
}

async function hideReticle(): Promise<void> {
  void deadeye.alpha.modulate(renderer, 500, 0);
  await Promise.race([deadeye.scale.modulate(renderer, 500, { x: 0 }), events.on('battle-exit')]);
  if (deadeye.scale.x < deadeyeScale.x) renderer.detach('menu', deadeye);
}

/** The pixels that the bars run in a tick; some armor slows them down. */
function pace({ speed = 1 }: WeaponDefinition): number {
  switch (SAVE.data.s.armor) {
    case 'yibbyarmor':
      return speed > 1 ? 1.5 * speed : 3 * speed;
    case 'visor':
      return 3 * speed;
    default:
      return 6 * speed;
  }
}

interface Run {
  /** The number of the bar, and the milliseconds after which it begins. */
  bar: number;
  delay: number;
  /** The bars are stopped one after the other: when it is this one's turn, and how it is passed on. */
  turn: Promise<void>;
  pass: () => void;
}

async function runBar(round: Round, { bar, delay, turn, pass }: Run): Promise<void> {
  const { entry, scores, way, weapon } = round;
  if (delay > 0) await renderer.pause(delay);
  const barObject = new KintarRectangle({
    anchor: 0,
    border: 1.5,
    fill: 0,
    position: { x: MIDDLE - way * (range - (weapon.off ?? 0)), y: 160 },
    size: { x: 4.75, y: 62.75 },
    stroke: 0xffffff,
    velocity: { x: way * pace(weapon) },
  });
  renderer.attach('menu', barObject);
  await turn;
  invert(barObject);
  const hit = await isStopped(barObject, way);
  if (hit) {
    const distance = Math.abs(barObject.x - MIDDLE);
    const crit = distance <= min;
    if (crit) barObject.position.x = MIDDLE;
    scores.push(crit ? 1 : 1 - Math.min(distance, range) / range);
    pass();
    if (!entry.opponent.safe) oops();
    events.fire('swing');
    const sprite = lastLook(entry);
    const { corner: topLeft, half: halfSize } = measure(entry, sprite);
    const meanScore = scores.reduce((sum, score) => sum + score, 0) / (bar + 1);
    await weapon.animation?.({ bar, barObject, crit, halfSize, meanScore, sprite, topLeft });
  } else {
    pass();
  }
  renderer.detach('menu', barObject);
}

/** Waits until the player stops the bar, or it has run to the end. */
function isStopped(bar: KintarRectangle, way: 1 | -1): Promise<boolean> {
  return new Promise(resolve => {
    const end = (hit: boolean) => {
      keys.interactKey.off('down', press);
      bar.off('tick', watch);
      bar.velocity.x = 0;
      resolve(hit);
    };
    const press = () => end(true);
    const watch = () => {
      if ((bar.x - MIDDLE) * way >= range) end(false);
    };
    keys.interactKey.on('down', press);
    bar.on('tick', watch);
  });
}

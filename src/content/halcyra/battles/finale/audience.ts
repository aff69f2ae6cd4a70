// What the audience makes of whatever the player does.
import { flirtCount, hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { battler, calcDFX, iFancyYourVilliany } from '#framework';
import { items } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { graphMetadata, ratings } from './ratings';
import type { ShowAnswer, ShowNotes } from './vars';

const text = halcyraText.b_opponent_vexalon2;
const { ratings: labels } = text;

type Stunt = keyof ShowNotes['act'];
const stunts: readonly Stunt[] = ['pose', 'flirt', 'scream', 'heel'];

/** Picks the amount for the present audience: the usual one, one that wants a villain, or one that knows Wendimoop. */
export function weigh(usual: number, villain: number, home = usual): number {
  if (iFancyYourVilliany()) return villain;
  return SAVE.data.b.a_state_wendimoop ? home : usual;
}

/** Counts how often each stunt was shown lately. */
export function noteStunt({ choice, vars: { act } }: ShowAnswer): void {
  for (const stunt of stunts) {
    const isSeen = choice.type === 'act' && choice.act === stunt;
    act[stunt] = isSeen ? Math.min(act[stunt] + 1, 4) : Math.max(act[stunt] - 1, 0);
  }
}

/** Tells whether they have seen it too often lately, and how they take that. */
async function isStale(count: number, lines: readonly string[][]): Promise<boolean> {
  if (count < 2) return false;
  await battler.human(...lines[Math.min(count - 2, 1)]);
  if (count < 3) ratings(labels.item.repeat, -10);
  else ratings(labels.item.repeat_x, -25);
  return true;
}

/** The words for a deed: other ones each time, until all have been used. */
const another = ({ answered }: ShowNotes, deed: keyof ShowNotes['answered'], ways: readonly string[][]): string[] =>
  ways[answered[deed]++ % ways.length];

/** A stunt comes in four grades. */
const grades = [1, 2, 3, 4] as const;

/** The fewer blows the player can still take, the more a pose is worth. */
export async function pose({ vars: { act } }: ShowAnswer): Promise<void> {
  if (await isStale(act.pose, text.act_pose0())) return;
  const blow = Math.max(6 + battler.bonus + calcDFX() + battler.stat.monsteratk.compute(), 1);
  const blows = Math.min(Math.ceil(SAVE.data.n.hp / blow), 3);
  const grade = grades[3 - blows];
  await battler.human(...text[`act_pose${grade}`]());
  ratings(labels[`pose${grade}`](), weigh([25, 50, 100, 200][grade - 1], [200, 50, 25, 100][grade - 1]));
}

/** A player who has charmed many knows how to do it. A villain only surprises them at first. */
export async function flirt({ vars }: ShowAnswer): Promise<void> {
  if (await isStale(vars.act.flirt, text.act_flirt0)) return;
  const practice = iFancyYourVilliany()
    ? Math.min(vars.flirts++, 3)
    : [10, 15, 20].filter(charmed => flirtCount() >= charmed).length;
  const grade = grades[practice];
  const ways = [text[`act_flirt${grade}`](), ...text.act_flirtMore[practice]()];
  await battler.human(...another(vars, 'flirt', ways));
  ratings(labels[`flirt${grade}`](), weigh([20, 40, 80, 160][practice], [320, 160, 80, 40][practice]));
}

/** A scream also slows the heart down for a turn. */
export async function scream({ vars }: ShowAnswer): Promise<void> {
  if (!(await isStale(vars.act.scream, text.act_scream0))) {
    await battler.human(...another(vars, 'scream', [text.act_scream, ...text.act_screamMore]));
    ratings(labels.scream, 100);
  }
  battler.stat.speed.modifiers.push(['multiply', 0.75, 1]);
}

/** Nothing will hit the player, they say. Until something does, more and more people watch. */
export async function boast({ vars }: ShowAnswer): Promise<void> {
  await battler.human(...another(vars, 'boast', [text.act_boast, ...text.act_boastMore]));
  vars.boast = { hit: false, origin: graphMetadata.ratingsbase, value: true };
}

/** A villain is cheered when it hurts. */
export async function heel({ vars }: ShowAnswer): Promise<void> {
  await battler.human(...text.act_heel);
  vars.villian = { hit: false, value: true };
}

const isOutfit = (item: string): boolean => ['armor', 'weapon'].includes(items.of(item).type);

/** What the player could put on that nobody has seen yet. */
export const hasOutfit = ({ items: seen }: ShowNotes): boolean =>
  SAVE.storage.inventory.contents.some(item => isOutfit(item) && !seen.includes(item));

const bitter = ['galaxelle_x', 'legendary_hero_x', 'dazzlebun_x', 'face_steak_x'];

/** New clothes are liked by what they have cost, and so is a player who eats something that hurts. */
export function showItem({ vars }: ShowAnswer, item: string): void {
  if (bitter.includes(item)) ratings(labels.item.pain, 25);
  if (!isOutfit(item)) return;
  if (vars.items.includes(item)) {
    ratings(labels.item.repeat, -10);
    return;
  }
  const { sell1 = 50, sell2 = 50 } = items.of(item);
  ratings(labels.item.armor, sell1 + sell2);
  vars.items.push(item);
}

/** Throws the spanner, which the audience only likes the first time. */
export async function throwSpanner({ vars }: ShowAnswer): Promise<void> {
  await battler.human(...text.spannerReaction(vars.spanner));
  if (isKillingRoute() || hasGoneOnKilling()) SAVE.storage.inventory.remove('spanner');
  if (isKillingRoute()) return;
  if (hasGoneOnKilling()) battler.damage(battler.bonus_var(6));
  else if (vars.spanner) ratings(labels.item.repeat, -10);
  else {
    vars.spanner = true;
    ratings(labels.item.spanner, 100);
  }
}

/** What it is worth that something hits the player now. */
export function hurt({ boast, villian }: ShowNotes): void {
  if (boast.value) {
    // They want back what the promise has brought so far.
    const refund = boast.origin - graphMetadata.ratingsbase;
    if (boast.hit) ratings(labels.boast2, refund / weigh(12, 16, 8));
    else {
      graphMetadata.ratingsgain = 0;
      ratings(labels.boast1, refund / weigh(3, 4, 2));
    }
    boast.hit = true;
  } else if (villian.value) {
    if (villian.hit) ratings(labels.heel2, weigh(30, 40, 20));
    else ratings(labels.heel1, weigh(60, 80, 40));
    villian.hit = true;
  } else ratings(labels.hurt, 10);
}

/** The turn is over, and so is whatever the player has promised for it. */
export function settle({ boast, villian }: ShowNotes): void {
  if (boast.value) {
    if (!boast.hit) ratings(labels.boast3, (graphMetadata.ratingsbase - boast.origin) / 2);
  } else if (villian.value && !villian.hit) ratings(labels.heel3, weigh(-30, -40, -20));
  for (const promise of [boast, villian]) promise.value = promise.hit = false;
}

// Who is in the cast, page by page, and what the player has made of them.
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { world } from '#framework';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import type { systemsText } from '#game/texts';

export type CastKey = keyof (typeof systemsText)['extra']['final_frontier']['opponents'];

export interface Role {
  key: CastKey;
  /** Where the name stands on its page. */
  x: number;
  y: number;
  /** How far below it the feet are. */
  feet: number;
  spared: () => boolean;
  /** For a figure that is too large for its page. */
  scale?: number;
  /** Moves the figure, where it would stand too far aside or too low. */
  offset?: Partial<PlainPoint>;
  /** The state of the battle that the figure is drawn with, since some figures show it. */
  entry?: (isSpared: boolean, page: KintarObject) => Partial<Pick<BattleEntry, 'sparable'>> & { vars?: object };
}

const LEFT = 85;
const MIDDLE = 160;
const RIGHT = 235;

type Named = Extract<keyof typeof SAVE.data.b, `spared_${string}`>;
const spared = (key: CastKey) => () => Boolean(SAVE.data.b[`spared_${key}` as Named]);

const role = (key: CastKey, x: number, y: number, feet: number, more: Partial<Role> = {}): Role => ({
  key,
  x,
  y,
  feet,
  spared: spared(key),
  ...more,
});

const sparable = { entry: (isSpared: boolean) => ({ sparable: isSpared }) };
const always = { entry: () => ({ sparable: true }) };

/** The cover of the cast list has the heading on it, so the first names come later. */
export const outlands: readonly Role[] = [
  role('tadrook', LEFT, 300, 95),
  role('sebbly', RIGHT, 300, 95, { offset: { y: -16 } }),
  role('squelbin', LEFT, 470, 95),
  role('yurvo', RIGHT, 470, 95, always),
  role('yorv', LEFT, 640, 115),
  role('pobbet', RIGHT, 640, 115, always),
  role('finalghost', MIDDLE, 810, 120, {
    spared() {
      const { flattered, hugged, talked } = outcome.wastelands_dummy;
      return [flattered, hugged, talked].some(end => end === SAVE.data.n.state_wastelands_dummy);
    },
  }),
];

export const brumewick: readonly Role[] = [
  role('glimwyrm', LEFT, 240, 130, {
    spared: () => SAVE.data.b[SAVE.data.b.s_state_rimewyrm ? 'spared_rimewyrm' : 'spared_glimwyrm'],
  }),
  role('gyrolla', RIGHT, 240, 130),
  role('mouse', LEFT, 460, 130, sparable),
  role('vesto', RIGHT, 460, 130, {
    spared: () => SAVE.data.n.state_brumewick_vesto === outcome.brumewick_vesto.spared,
    entry: isSpared => ({ sparable: isSpared, vars: { wan: isSpared } }),
  }),
  role('dogs', MIDDLE, 680, 130, {
    offset: { x: -47.5 },
    spared: () => SAVE.data.n.state_brumewick_dogs === outcome.brumewick_dogs.spared,
  }),
  role('lesserdog', LEFT, 900, 130, {
    offset: { x: -37.5 },
    spared: () => SAVE.data.n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.spared,
    entry: () => ({ vars: { creditstretch: false, hurt2: false, mercymod: 0 } }),
  }),
  role('greatdog', RIGHT, 900, 130, {
    spared: () => SAVE.data.n.state_brumewick_greatdog === outcome.brumewick_greatdog.spared,
    entry: () => ({ vars: { ignores: 0 } }),
  }),
  role('burlo', MIDDLE, 1120, 110),
];

export const foundry: readonly Role[] = [
  role('bloxen', LEFT, 240, 130),
  role('squelgor', RIGHT, 240, 130),
  role('lavvik', LEFT, 460, 130),
  role('quavra', RIGHT, 460, 130, { entry: isSpared => ({ vars: { encourage: Number(isSpared) } }) }),
  role('fexa', LEFT, 680, 140, {
    spared: () => SAVE.data.n.state_foundry_fexa === outcome.foundry_fexa.wonOver,
    entry: isSpared => ({ vars: { pet: isSpared } }),
  }),
  role('tibbra', RIGHT, 680, 140, {
    spared: () => SAVE.data.n.state_foundry_tibbra === outcome.foundry_tibbra.wonOver,
  }),
];

export const halcyra: readonly Role[] = [
  role('fulgrin', LEFT, 240, 140),
  role('blushwing', RIGHT, 240, 140, { offset: { y: -16 } }),
  role('zenthra', MIDDLE, 460, 125),
  role('rg', MIDDLE, 630, 145, {
    offset: { y: -16 },
    spared: () => SAVE.data.n.state_halcyra_royalguards === outcome.halcyra_royalguards.spared,
    entry: () => ({ vars: { spew: false } }),
  }),
  role('zeffa', LEFT, 850, 140, { ...sparable, offset: { y: -48 }, scale: 0.6 }),
  role('snelly', RIGHT, 850, 140, {
    ...sparable,
    spared: () => SAVE.data.n.bully < 30 && world.popmax(2) > SAVE.data.n.bully_halcyra,
  }),
  role('sorvak', LEFT, 1070, 140, {
    // The sparks that Sorvak makes go their own way.
    entry: (_, { position }) => ({ vars: { superposition1: { x: LEFT, y: 1070 }, superposition2: position } }),
  }),
  role('somnard', RIGHT, 1070, 140),
  role('tadrookex', LEFT, 1290, 125),
  role('sebblore', RIGHT, 1290, 125, { offset: { y: -4 } }),
  role('blinkrel', LEFT, 1460, 115),
  role('yurvoel', RIGHT, 1460, 115, { entry: isSpared => ({ sparable: isSpared, vars: { fade: false } }) }),
  role('gallomere', MIDDLE, 1630, 130, { entry: () => ({ sparable: true, vars: { travel: 0 } }) }),
];

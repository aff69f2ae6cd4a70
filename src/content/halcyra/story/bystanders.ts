import { epilogueOverride } from '#content/common';
import { roomKills, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

const isEpilogue = () => SAVE.data.n.plot === at.fieldOpen;
const isDeserted = () => SAVE.data.b.svr || world.runaway;
/** Whether the scientist has warned everybody. */
const isUnsafe = () => world.bad_lizard > 1 || SAVE.data.b.bad_lizard;
const areFewerThan = (count: number) => world.population < count;

/** Those who stand about on the walkways, and when they have had enough of it. */
const leaving = {
  a_blackfire: () => isDeserted() || isUnsafe() || areFewerThan(6),
  a_greenfire: () => isEpilogue() || isUnsafe() || areFewerThan(6) || roomKills().a_path3 > 0,
  a_businessdude: () => isDeserted() || isUnsafe() || epilogueOverride(areFewerThan(6)) || roomKills().a_elevator1 > 1,
  a_harpy: () => isEpilogue() || isUnsafe() || areFewerThan(6) || roomKills().a_gribb > 1,
  a_dresslion: () =>
    isDeserted() || isUnsafe() || areFewerThan(6) || roomKills().a_prepuzzle > 0 || SAVE.data.b.killed_vexalon,
  a_proskater: () => isEpilogue() || isUnsafe() || areFewerThan(4),
  a_clamguy: () => isEpilogue() || isUnsafe() || areFewerThan(2),
  a_madguy: () => isDeserted() || isUnsafe() || epilogueOverride(areFewerThan(2)) || roomKills().a_split > 0,
};

export type Bystander = keyof typeof leaving;

export const hasLeft = (who: Bystander): boolean => leaving[who]();

/** Whether the corn dogs are sold out for good: Gribb has moved on. */
export const isStandShut = (): boolean => SAVE.data.n.plot > at.craftShowEnd || world.edgy_xxx || world.dead_skeleton;

// Which of Gyrolla, Glimwyrm, Burlo and the mouse come together on the road, and what happens when their bullets meet.
import { commonOpponents, commonPatterns, commonText, type GroupPlan, idleTurn, isHere } from '#content/common';
import { isTavrinAlong } from '#content/common/story/run';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '../text';
import { brumewickOpponents } from './opponents';
import { saveBurlo } from './opponents/burlo';
import { brumewickPatterns } from './patterns';

const { burlo, glimwyrm, mouse } = brumewickOpponents;
const { gyrolla, space } = commonOpponents;
const { b_opponent_gyrolla } = commonText;
const { b_group_brumewick: shared, b_opponent_burlo, b_opponent_glimwyrm, b_opponent_mouse } = brumewickText;

const TURN = 7000;

/** By how many milliseconds Burlo makes a turn longer, or shorter once he is the player's colleague. */
const DETOUR = 2000;

/** Where they stand: so that each has room for a speech bubble on its right. */
const ground = (x: number) => ({ x, y: 120 });

const hadJokes = () => battler.volatile.some(({ opponent }) => opponent === glimwyrm);

const isColleague = () => SAVE.data.b.spared_burlo;

/** A turn in which nobody attacks: Burlo only walks along. */
const stroll = (): Promise<void> => renderer.pause(isColleague() ? 225 : 900);

/**
 * The attack of Glimwyrm, Gyrolla and Burlo, or of those who are left. Bombs and moons use the same variant, and blasts
 * push the moons.
 */
async function perform(): Promise<void> {
  const [jokes, dances, strolls] = [isHere(glimwyrm), isHere(gyrolla), isHere(burlo)];
  if (!jokes && !dances) return strolls ? stroll() : idleTurn();
  const variant = jokes ? battler.pattern('glimwyrm', [0, 1]) : undefined;
  if (jokes) brumewickPatterns.glimwyrm(variant, dances);
  if (dances) commonPatterns.gyrolla(variant, jokes);
  await battler.turnTimer(TURN + (strolls ? DETOUR * (isColleague() ? -1 : 1) : 0));
}

/** What the menu tells when one of two, or of three, is left. */
function lastStatus(): string[] {
  if (isHere(space)) return shared.glimwyrmGyrolla2c();
  if (isHere(gyrolla)) return hadJokes() ? shared.glimwyrmGyrolla2b() : shared.gyrollaBurlo2();
  return isHere(burlo) ? shared.glimwyrmGyrolla2d() : shared.glimwyrmGyrolla2a();
}

export const residentPlans = {
  glimwyrm: {
    id: 10,
    opponents: [[glimwyrm, ground(135)]],
    status: () => (isTavrinAlong() ? b_opponent_glimwyrm.genoStatus() : b_opponent_glimwyrm.status1()),
    openings: [b_opponent_glimwyrm.randStatus1, b_opponent_glimwyrm.randStatus3],
    assault() {
      brumewickPatterns.glimwyrm();
      return battler.turnTimer(TURN);
    },
  },
  mouse: {
    id: 11,
    opponents: [[mouse, ground(135)]],
    status: () => (isTavrinAlong() ? b_opponent_mouse.genoStatus : b_opponent_mouse.status1),
    openings: [() => b_opponent_mouse.randStatus2, () => b_opponent_mouse.randStatus3],
    size: { x: 100, y: 100 },
    recenter: true,
    assault(_choice, _target, { sparable }) {
      if (sparable) return idleTurn();
      brumewickPatterns.mouse();
      return battler.turnTimer(TURN);
    },
  },
  burlo: {
    id: 12,
    opponents: [[burlo, ground(135)]],
    status: () => (isTavrinAlong() ? b_opponent_burlo.genoStatus : b_opponent_burlo.status1),
    openings: [b_opponent_burlo.randStatus1, b_opponent_burlo.randStatus3],
    init: saveBurlo,
    assault: stroll,
  },
  glimwyrmGyrolla: {
    id: 13,
    opponents: [
      [glimwyrm, ground(70)],
      [gyrolla, ground(204)],
    ],
    status: () => shared.glimwyrmGyrolla(),
    openings: [b_opponent_glimwyrm.randStatus2, () => b_opponent_gyrolla.randStatus4],
    statusOfRest: lastStatus,
    assault: perform,
  },
  gyrollaBurlo: {
    id: 14,
    opponents: [
      [gyrolla, ground(56)],
      [burlo, ground(196)],
    ],
    status: () => shared.gyrollaBurlo(),
    openings: [() => b_opponent_gyrolla.randStatus4, b_opponent_burlo.randStatus1],
    statusOfRest: lastStatus,
    init: saveBurlo,
    assault: perform,
  },
  glimwyrmGyrollaBurlo: {
    id: 15,
    opponents: [
      [glimwyrm, ground(40)],
      [burlo, ground(124)],
      [gyrolla, ground(216)],
    ],
    status: () => shared.glimwyrmGyrollaBurlo(),
    openings: [b_opponent_glimwyrm.randStatus4, () => b_opponent_gyrolla.randStatus4, b_opponent_burlo.randStatus1],
    statusOfRest() {
      if (battler.alive.length < 2) return lastStatus();
      if (!isHere(burlo)) return shared.glimwyrmGyrollaBurlo2a();
      return isHere(glimwyrm) ? shared.glimwyrmGyrollaBurlo2c() : shared.glimwyrmGyrollaBurlo2b();
    },
    init: saveBurlo,
    assault: perform,
  },
} satisfies Readonly<Record<string, GroupPlan>>;

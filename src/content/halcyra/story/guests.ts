import { epilogueOverride } from '#content/common';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { adultEvac, babyEvac, childEvac, teenEvac } from '.';

const isEpilogue = () => SAVE.data.n.plot === at.fieldOpen;
const isHostDead = () => SAVE.data.b.killed_vexalon;

/** Those who live in the hotel, and what makes them leave it. After the story some of them come back to pack. */
const leaving = {
  a_scorvin: () => SAVE.data.b.svr || babyEvac(true),
  a_fumarel: () => SAVE.data.b.svr || teenEvac(true) || isHostDead(),
  a_fulgrin: () => SAVE.data.b.svr || teenEvac(true) || isHostDead(),

  a_ulmeric: () => isEpilogue() || babyEvac() || isHostDead(),
  a_drakedad: () => SAVE.data.b.svr || childEvac(true),
  a_oni: () => isEpilogue() || adultEvac() || isHostDead(),

  a_slime_kid1: () => SAVE.data.b.svr || childEvac() || isHostDead(),
  a_slime_kid2: () => SAVE.data.b.svr || childEvac() || isHostDead(),
  a_slime_mother: () => SAVE.data.b.svr || adultEvac() || isHostDead(),
  a_slime_father: () => SAVE.data.b.svr || adultEvac() || isHostDead(),
  a_diamond1: () => SAVE.data.b.svr || teenEvac(),
  a_diamond2: () => SAVE.data.b.svr || teenEvac(),
  /** The drake mother's son, Glimwyrm, tells jokes in Brumewick, or has told his last one. */
  a_drakemom() {
    const { s_state_rimewyrm, svr, ubershortcut } = SAVE.data.b;
    return svr || world.runaway || world.genocide || world.killed0 || s_state_rimewyrm || ubershortcut;
  },

  a_yuldrek: () => SAVE.data.b.svr || teenEvac() || isHostDead(),
  a_giftbear: () => SAVE.data.b.svr || teenEvac() || isHostDead(),
  a_dragon: () => isEpilogue() || adultEvac(),

  a_artgirl: () => SAVE.data.b.svr || childEvac(),
  a_bowtie: () => SAVE.data.b.svr || childEvac(),
  a_thisisnotabomb: () => SAVE.data.b.svr || adultEvac(true),
  ringerNPC: () => SAVE.data.b.svr || adultEvac() || isHostDead(),

  a_boomer: () => SAVE.data.b.svr || adultEvac(true),
};

export type Guest = keyof typeof leaving;

export const hasCheckedOut = (who: Guest): boolean => leaving[who]();

/** The regular stands beside his lift for as long as it comes. */
export const isRegAt = (place: 'lift' | 'hall'): boolean =>
  !SAVE.data.b.svr && !world.runaway && SAVE.data.b.ubershortcut === (place === 'hall');

/** Whether the ice-cream vendor has come up to the hotel. The cones have got about. */
export function isCartThere(): boolean {
  const { b, n } = SAVE.data;
  const isQuiet = world.population_area('s') < 6 || world.population_area('f') < 6;
  const isDogDead = n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed;
  return !(world.genocide || b.svr || b.ubershortcut || isDogDead || epilogueOverride(isQuiet));
}

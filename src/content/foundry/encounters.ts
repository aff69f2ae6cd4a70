// Whom the player runs into between the pipes, until everybody hides from Nereth's hunt.
import type { Wilds } from '#content/common';
import type { Area } from '#content/common/stage';
import { hasCartStayed } from '#content/common/story/cart';
import { isBimmAlong, isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { instance, world } from '#framework';
import { SAVE } from '#game/save';
import { at, cityView } from '#game/story';
import { foundryGroups } from './battles';

const { bloxen, lavvik, lavvikSquelgor, squelbinSquelgor, squelgor, squelmock } = foundryGroups;

/** Nobody disturbs a scene that is still to come. */
const after = (point: number) => () => SAVE.data.n.plot >= point;
/** The same for a scene that only takes place on the killing route. */
const afterOrKind = (point: number) => () => SAVE.data.n.plot >= point || !isKillingRoute();

const rooms: Wilds['rooms'] = {
  f_corridor: true,
  f_fexa: after(at.fexa),
  f_quiche: after(at.fexa),
  f_puzzle1: after(at.firstBeams),
  f_puzzle2: after(at.secondBeams),
  f_story1: afterOrKind(at.kingSeen),
  f_lobby: true,
  f_error: true,
  f_telescope: () => !instance('main', 'telescoper'),
  // Frostello, the ice-cream vendor, keeps his customers safe.
  f_stand: () => hasCartStayed() || world.population_area('f') < 6 || SAVE.data.b.ubershortcut,
  f_abyss: afterOrKind(at.abyss),
  f_tibbra: after(at.tibbra),
  f_path: () => SAVE.data.n.plot_bimm >= cityView.left,
  f_prepuzzle: true,
  f_puzzle3: after(at.thirdBeams),
  f_story2: true,
  f_pacing: true,
  // Here the player has to dodge falling spears already.
  f_prespear: () => false,
  f_spear: () => false,
};

export const encounters: NonNullable<Area['encounters']> = {
  open: () => SAVE.data.n.plot < at.bimmHanging && !(isTavrinAlong() && isBimmAlong()),
  rooms,
  candidates: [
    [lavvik, 4],
    [squelgor, 2],
    [squelmock, 2],
    [squelbinSquelgor, 4],
    [lavvikSquelgor, 5],
    [bloxen, 5],
  ],
};

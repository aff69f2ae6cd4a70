// What Tessop makes of the player, when they first come into her laboratory.
import {
  hasTessopTurnedAway,
  isKilled,
  isKillingRoute,
  killCount,
  killsKnownToTessop,
  tessopsView,
} from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at, judged, outcome } from '#game/story';

const part = (dead: number, all: number): number => (dead / all) ** 2;

/** How heavily Tessop takes what was done to those whom she knew by name. */
function grief(): number {
  const { b, n } = SAVE.data;
  const { brumewick_dogs, brumewick_greatdog, brumewick_lesserdog, brumewick_osbrick, brumewick_vesto } = outcome;
  const { foundry_fexa, foundry_nereth, foundry_tibbra, wastelands_morvena } = outcome;
  const losses: [isLost: boolean, weight: number][] = [
    [n.state_wastelands_morvena === wastelands_morvena.killed, 0.1],
    [n.state_foundry_fexa === foundry_fexa.killed, 0.1],
    [n.state_foundry_tibbra === foundry_tibbra.killed, 0.1],
    [isKilled('foundry_maddummy'), 0.1],
    [b.killed_quavra, 0.1],
    [n.state_brumewick_vesto === brumewick_vesto.killed, 0.2],
    [n.state_brumewick_lesserdog === brumewick_lesserdog.killed, 0.2],
    [n.state_brumewick_greatdog === brumewick_greatdog.killed, 0.2],
    [n.state_brumewick_dogs === brumewick_dogs.killed, 0.4],
    [n.state_brumewick_osbrick === brumewick_osbrick.killed, 0.5],
    [n.state_foundry_nereth === foundry_nereth.leftLying, 0.5],
    [n.state_foundry_nereth === foundry_nereth.killed, 0.7],
  ];
  const areas =
    part(n.kills_wastelands, 16) * 0.25 +
    part(n.kills_brumewick, world.popmax(0)) * 0.5 +
    part(n.kills_foundry, world.popmax(1)) * 0.5;
  return losses.reduce((sum, [isLost, weight]) => sum + (isLost ? weight : 0), areas);
}

export function judge(): number {
  if (isKillingRoute()) return judged.killer;
  if (killCount() > 29 && isKilled('foundry_nereth')) return judged.threat;
  const weight = grief();
  if (weight < 0.5) return judged.friend;
  return weight < 1.25 || killsKnownToTessop() < 10 ? judged.suspect : judged.threat;
}

/** What Tessop makes of them, whether she has made up her mind or is about to. */
export const verdict = (): number => (SAVE.data.n.plot < at.verdict ? judge() : tessopsView());

/** Whether Tessop is at her desk. */
export function labspawn(): boolean {
  const { b, n } = SAVE.data;
  const isAround =
    (n.plot < at.priceShowEnd && n.state_foundry_nereth === outcome.foundry_nereth.alive) ||
    (n.plot > at.operaAlone && n.plot < at.lastShow);
  return n.plot >= at.tessop && isAround && !hasTessopTurnedAway() && !b.bad_lizard;
}

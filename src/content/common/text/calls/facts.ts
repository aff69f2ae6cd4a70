// What the calls after the end go by: who is left, of those whom anybody would miss.
import { world } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** The guard, in the order in which one meets it. */
const guards = ['vesto', 'lesserdog', 'dogs', 'greatdog', 'fexa', 'royalguards', 'sorvak', 'somnard'] as const;
export type Guard = (typeof guards)[number];

export function readFacts() {
  const { b, n } = SAVE.data;
  const dead: Record<Guard, boolean> = {
    vesto: n.state_brumewick_vesto === outcome.brumewick_vesto.killed,
    lesserdog: n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed,
    dogs: n.state_brumewick_dogs === outcome.brumewick_dogs.killed,
    greatdog: n.state_brumewick_greatdog === outcome.brumewick_greatdog.killed,
    fexa: n.state_foundry_fexa === outcome.foundry_fexa.killed,
    royalguards: n.state_halcyra_royalguards === outcome.halcyra_royalguards.killed,
    sorvak: b.killed_sorvak,
    somnard: b.killed_somnard,
  };
  const left = guards.filter(guard => !dead[guard]);
  return {
    dead,
    morvena: n.state_wastelands_morvena !== outcome.wastelands_morvena.killed,
    osbrick: n.state_brumewick_osbrick !== outcome.brumewick_osbrick.killed,
    tibbra: n.state_foundry_tibbra !== outcome.foundry_tibbra.killed,
    nereth: n.state_foundry_nereth === outcome.foundry_nereth.alive,
    /** Nereth was left where she fell. */
    nerethLies: n.state_foundry_nereth === outcome.foundry_nereth.leftLying,
    vexalon: !b.killed_vexalon,
    guards: left.length,
    /** The first who is still there, and the first who isn't. */
    firstLeft: left[0],
    firstDead: guards.find(guard => dead[guard]),
    kills: world.trueKills,
    isFeared: n.bully >= 30,
    isBrumewickEmpty: world.edgy_x,
  };
}
export type Facts = ReturnType<typeof readFacts>;

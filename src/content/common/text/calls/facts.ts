// What the calls after the end go by: who is left, of those whom anybody would miss.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isBrumewickWarnedOrDead, isKilled, killCount } from '../../story/run';

/** The guard, in the order in which one meets it. */
const guards = ['vesto', 'lesserdog', 'dogs', 'greatdog', 'fexa', 'royalguards', 'sorvak', 'somnard'] as const;
export type Guard = (typeof guards)[number];

export function readFacts() {
  const { b, n } = SAVE.data;
  const dead: Record<Guard, boolean> = {
    vesto: isKilled('brumewick_vesto'),
    lesserdog: isKilled('brumewick_lesserdog'),
    dogs: isKilled('brumewick_dogs'),
    greatdog: isKilled('brumewick_greatdog'),
    fexa: isKilled('foundry_fexa'),
    royalguards: isKilled('halcyra_royalguards'),
    sorvak: b.killed_sorvak,
    somnard: b.killed_somnard,
  };
  const left = guards.filter(guard => !dead[guard]);
  return {
    dead,
    morvena: !isKilled('wastelands_morvena'),
    osbrick: !isKilled('brumewick_osbrick'),
    tibbra: !isKilled('foundry_tibbra'),
    nereth: n.state_foundry_nereth === outcome.foundry_nereth.alive,
    /** Nereth was left where she fell. */
    nerethLies: n.state_foundry_nereth === outcome.foundry_nereth.leftLying,
    vexalon: !b.killed_vexalon,
    guards: left.length,
    /** The first who is still there, and the first who isn't. */
    firstLeft: left[0],
    firstDead: guards.find(guard => dead[guard]),
    kills: killCount(),
    isFeared: n.bully >= 30,
    isBrumewickEmpty: isBrumewickWarnedOrDead(),
  };
}
export type Facts = ReturnType<typeof readFacts>;

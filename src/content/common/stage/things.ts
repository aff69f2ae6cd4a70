import type { Metadata } from '#engine/scene';
import type { ScriptName } from '#framework';

type Told<Play> = Play extends (...told: infer Words extends (string | undefined)[]) => unknown ? Words : never;

const answering = (name: string, args: unknown[]): Metadata => ({
  args: args as string[],
  barrier: true,
  interact: true,
  name: name as ScriptName,
});

/**
 * What things and people do whom the scenes of an area bring along. They stand in the way, and when the player examines
 * them, `metadata: plays('nrtdate', 'fish')` plays that scene and tells it that word, `metadata: says('k_glass')` shows
 * what there is to say. For somebody who is there already: `Object.assign(bimmo.metadata, says('f_view'))`.
 */
export const thingsIn = <Script, Trivia>(area: string) => ({
  plays: <Name extends keyof Script>(scene: Name, ...told: Told<Script[Name]>) => answering(area, [scene, ...told]),
  says: (text: keyof Trivia) => answering('trivia', [text]),
});

// What there is to see when several come together, and when some of them have gone.
import { hasOneDied, isTavrinAlong } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { SAVE } from '#game/save';

/** The second form of the joker changes the evening. */
const unlessCold = (usual: () => string[], cold: () => string[]) => (): string[] =>
  SAVE.data.b.s_state_rimewyrm ? cold() : usual();

/** Who is left doesn't joke about a death. Tavrin says what he says anyway. */
const afterLoss = (usual: () => string[], death: string) => (): string[] =>
  hasOneDied() && !isTavrinAlong() ? [`<32>{#p/story}* ${death}`] : usual();

/**
 * Wrappers are asked from the outside in. For glimwyrmGyrolla2d, a death without Tavrin gives "He
 * has nothing to say about that."; without a death, or with Tavrin along, the choice passes on to
 * status. So an opponent who left alive doesn't silence the joke. Entries that name Glimwyrm go
 * through unlessCold, because Rimewyrm may stand in its place. The others say "the joke" or "the
 * jokes" and fit both forms; a new line that uses the name needs the wrapper, too. Each entry is a
 * function, so that the save and the losses are read when the text is shown.
 */
export const residents = {
  glimwyrmGyrolla: unlessCold(
    status({
      tavrin: 'A joke and a song. We are invited to a show.',
      alone: "Glimwyrm tells a joke. Gyrolla's radio laughs at something else.",
    }),
    status({
      tavrin: 'The same show. Half of it is new.',
      alone: 'Rimewyrm tells a joke. Gyrolla turns the music down for it.',
    }),
  ),
  glimwyrmGyrolla2a: unlessCold(
    status({
      tavrin: 'The music has stopped. The joker is still smiling at us.',
      alone: "The music's gone. Now Glimwyrm can hear that nobody is laughing.",
    }),
    status({
      tavrin: 'One is left. It is used to that.',
      alone: "The music's gone. Rimewyrm had counted on that.",
    }),
  ),
  glimwyrmGyrolla2b: status({
    tavrin: 'A song, and nobody to interrupt it.',
    alone: "Gyrolla's song has a gap in it, where the joke was.",
  }),
  glimwyrmGyrolla2c: status({
    tavrin: 'It is only a stone now. It still looks at us.',
    alone: 'The crystal is left. It asks the fog if that was fair.',
  }),
  glimwyrmGyrolla2d: afterLoss(
    status({
      tavrin: 'He thinks that we have stayed for him.',
      alone: 'Only Burlo is left. He says it was getting crowded.',
    }),
    'Only Burlo is left. He has nothing to say about that.',
  ),
  gyrollaBurlo: status({
    tavrin: 'He says that they came together. The other one has not noticed.',
    alone: 'Gyrolla dances out of the fog. Burlo says they came together.',
  }),
  gyrollaBurlo2: afterLoss(
    status({
      tavrin: 'It is alone now. It was alone all along.',
      alone: 'Gyrolla dances on. Was there somebody else?',
    }),
    'Gyrolla dances on. It has turned its music off.',
  ),
  glimwyrmGyrollaBurlo: status({
    tavrin: 'Three. They have come to cheer us up.',
    alone: 'A joke, a song, and somebody who claps in the wrong places.',
  }),
  glimwyrmGyrollaBurlo2a: status({
    tavrin: 'Nobody claps anymore.',
    alone: 'Nobody claps in the wrong places now.',
  }),
  glimwyrmGyrollaBurlo2b: status({
    tavrin: 'No more jokes. Keep it that way.',
    alone: 'The jokes are over. Burlo is still waiting for the punch line.',
  }),
  glimwyrmGyrollaBurlo2c: status({
    tavrin: 'He hums. Make him stop.',
    alone: 'The music has stopped. Burlo hums it, more or less.',
  }),
};

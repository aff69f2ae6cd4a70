// What there is to see when two come together, and when one of them has gone.
import { status } from '#content/common/text/opponents/company';

/**
 * The keys name the pair and then who is left. Without a letter both are there; 2a is for when
 * Squelgor remains, and 2b for when the other one does, Squelbin or Lavvik. Mixing up the letters
 * would describe the one who has gone. Each entry has an alone line, while bimm and hushed speak
 * only as long as both are present.
 */
export const residents = {
  squelbinSquelgor1: status({
    tavrin: 'Small jellies. They stare, and they smell of lime.',
    bimm: 'Jellies! Little ones! They smell like lime!',
    hushed: 'Two little ones. Can we let these two go?',
    alone: 'Small jellies look up at you. They smell like lime.',
  }),
  squelbinSquelgor2a: status({
    tavrin: 'Now it has nobody to hide behind. Not that it helped.',
    alone: 'The little one has gone. Squelgor says sorry to the place where it was.',
  }),
  squelbinSquelgor2b: status({
    tavrin: 'The small one is left. Now it looks up at us.',
    alone: 'Squelbin has nobody to stand next to anymore.',
  }),
  lavvikSquelgor2: status({
    tavrin: 'One washes, one drips. They could do this for years.',
    bimm: 'One of them makes it dirty, one makes it clean! Great team!',
    hushed: 'They came together. I want them to go home together.',
    alone: 'Squelgor drips on the floor that Lavvik has just washed. It says sorry.',
  }),
  lavvikSquelgor2a: status({
    tavrin: 'Nobody cleans up after it anymore.',
    alone: 'Squelgor still drips. Now it says sorry to the floor.',
  }),
  lavvikSquelgor2b: status({
    tavrin: 'The floor is clean. It looks unhappy.',
    alone: 'Nothing drips anymore. Lavvik misses it a little.',
  }),
};

// What there is to see when two come together, and when one of them has gone.
import { status } from '#content/common/text/opponents/company';

export const residents = {
  squelbinSquelgor1: status({
    tavrin: 'Small jellies. They tremble, and they smell of lime.',
    bimm: 'Jellies! Little ones! They smell like lime!',
    hushed: 'Two little ones. Can we let these two go?',
    alone: 'Small jellies tremble at you. They smell like lime.',
  }),
  squelbinSquelgor2a: status({
    tavrin: 'Now it has nobody to hide behind. Not that it helped.',
    alone: 'The little one has gone. Squelgor still stoops for it.',
  }),
  squelbinSquelgor2b: status({
    tavrin: 'The small one is left. It has stopped looking up.',
    alone: 'Squelbin has nobody to stand behind anymore.',
  }),
  lavvikSquelgor2: status({
    tavrin: 'One washes, one drips. They could do this for years.',
    bimm: 'One of them makes it dirty, one makes it clean! Great team!',
    hushed: 'They came together. I want them to go home together.',
    alone: 'Lavvik mops. Squelgor drips behind it and says sorry.',
  }),
  lavvikSquelgor2a: status({
    tavrin: 'Nobody cleans up after it anymore.',
    alone: 'Squelgor drips and wipes it up itself now.',
  }),
  lavvikSquelgor2b: status({
    tavrin: 'The floor is clean. It looks unhappy.',
    alone: 'Nothing drips anymore. Lavvik mops the same spot, just in case.',
  }),
};

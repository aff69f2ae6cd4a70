// Which opponents come together.
import { makeGroups } from '#content/common';
import { memoryGroups } from './archive';
import { kingGroups } from './king';
import { gatheringGroup } from './last/gathering';
import { tavrinGroup } from './last/tavrin';
import { scientistGroup } from './scientist';

/** All who are met in the Citadel. Nobody here is met by chance. */
export const citadelGroups = makeGroups({
  tessop: scientistGroup,
  ...memoryGroups,
  tavrin: tavrinGroup,
  final: gatheringGroup,
  ...kingGroups,
});

// Which opponents come together.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';
import { memoryGroups } from './archive';
import { kingGroups } from './king';
import { gatheringGroup } from './last/gathering';
import { tavrinGroup } from './last/tavrin';
import { scientistGroup } from './scientist';
import './opponents';

/** All who are met in the Citadel. Nobody here is met by chance. */
export const citadelGroups = addGroups({
  tessop: scientistGroup,
  ...memoryGroups,
  tavrin: tavrinGroup,
  final: gatheringGroup,
  ...kingGroups,
});

loadLine('CITADEL GROUPS');

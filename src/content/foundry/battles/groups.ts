// Who comes together, and what happens when their bullets meet.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';

/** All who are met in the Foundry, by chance or because the story wants it. */
export const foundryGroups = addGroups({});

loadLine('FOUNDRY GROUPS');

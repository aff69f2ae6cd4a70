// Who comes together.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';
import './opponents';

/** All who are met in Halcyra, by chance or because the story wants it. */
export const halcyraGroups = addGroups({});

loadLine('HALCYRA GROUPS');

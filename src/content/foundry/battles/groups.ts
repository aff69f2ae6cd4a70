// Who comes together, and what happens when their bullets meet.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';
import { ZorvaneGroup } from '#game/records';
import { meetCaptain } from './captain';
import { foundryOpponents } from './opponents';

const { nereth } = foundryOpponents;

/** All who are met in the Foundry, by chance or because the story wants it. */
export const foundryGroups = addGroups({
  nereth: new ZorvaneGroup({ init: meetCaptain, opponents: [[nereth, { x: 160, y: 120 }]] }),
});

loadLine('FOUNDRY GROUPS');

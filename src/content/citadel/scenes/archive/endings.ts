// Behind each memory is the one it is about: Morvena, Drogmel, Quellan, Sullimoop or Orvald.
import type { Scenes } from '#content/common/stage';
import { citadelGroups } from '../../battles';
import { archiver } from '../../stage';
import { ca_state } from '../../story';
import { TOP } from './lift';
import { archiveBattle } from './return';

/** Orvald is only there where the lift ends. */
async function meetOnSquare(): Promise<void> {
  if (ca_state.floor < TOP) return;
  ca_state.wind?.stop();
  ca_state.wind = null;
  await archiveBattle(citadelGroups.archive5, 'c_archive_path5', 'left');
  archiver.bg.tint = undefined;
}

export const endings = {
  cf1_battle: () => archiveBattle(citadelGroups.archive3, 'c_archive_path3', 'up'),
  cf2_battle: () => archiveBattle(citadelGroups.archive4, 'c_archive_path4', 'down'),
  ca_battle: meetOnSquare,
} satisfies Scenes;

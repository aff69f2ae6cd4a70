// The streets of the city, Pimsey, who sweeps them, and the halls behind them.
import { content } from '#assets';
import { behind, held, pictureWith, type Scenes, say, sayAbove, talkTo, talkWobbling } from '#content/common/stage';
import type { Tag } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { isPastAsking } from '../../story';
import { citadelText } from '../../text';
import { confess } from '../confession';
import { forget } from './forgotten';

const { npc, overworld, trivia, youvedoneitnow } = citadelText.a_citadel;

/** A guest of the picnic has something to say. One of them opens up for it. */
const talk = held(async (who: Tag & keyof typeof npc) => {
  const shell = who === 'picnic_clamguy' ? pictureWith(who) : undefined;
  if (shell) shell.resources = content.ionAClamguyFront;
  await talkTo(who, npc);
  if (shell) shell.resources = content.ionAClamguyBack;
});

/** Two guards with a day off. */
const askGuards = held(async which => {
  const [dragon, rabbit] = [pictureWith('picnic_dragon'), pictureWith('picnic_rabbit')];
  const lines = which === '0' ? overworld.partyguard1 : overworld.partyguard2;
  if (dragon && rabbit) await talkWobbling(dragon, rabbit, () => sayAbove(...lines()));
});

/** Pimsey lets his mop rest while he talks. */
const askCleaner = held(async () => {
  const cleaner = pictureWith('c_pimsey');
  cleaner?.disable();
  await say(...overworld.pimsey());
  cleaner?.enable();
});

/** The last road has a mark in the exit, and five more on the way back to the city. */
const MARKS = 6;

/** A player who has gained a lot notices something at each mark on the way up, once. */
function noticed(mark: number): string[] {
  const { n } = SAVE.data;
  const step = MARKS + 1 - mark;
  if (step > youvedoneitnow.length || step <= n.no_you_di_int) return [];
  n.no_you_di_int = step;
  return youvedoneitnow[step - 1];
}

async function pass(mark: string): Promise<void> {
  if (!game.movement) return;
  if (!isPastAsking()) return confess(Number(mark));
  const lines = noticed(Number(mark));
  if (lines.length > 0) await held(() => say(...lines))();
}

export const streets = {
  bastionTerm: behind(
    held(() => say(...overworld.bastionTerm())),
    'termTessop',
  ),
  garden_ex: behind(
    held(() => say(...trivia.garden())),
    'picnic_rabbit',
  ),
  nmon: pass,
  npc: talk,
  pimsey: askCleaner,
  rg: askGuards,
} satisfies Scenes;

export const streetsUpkeep = { c_start: forget };

// Three strips that can be read at any time. One of them comes with a chewing gum.
import { say, still } from '#content/common/stage';
import { battler, calcHP, choicer, dialogue_primitive, heal } from '#framework';
import { typer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '../../text';
import { type Comic, comics, holdsGum, showComic } from './viewer';

export const isComic = (item: string): item is Comic => Object.hasOwn(comics, item);

const GUM = 4;

/** Opens the comic. In a battle there is no time to read, but for a gum there always is. */
export async function readComic(comic: Comic): Promise<void> {
  if (battler.active) {
    if (holdsGum(comic)) await dialogue_primitive(...chew());
    return;
  }
  // Nobody waits for the end, so that the menu closes beneath it.
  void still(() => readInPeace(comic));
}

async function readInPeace(comic: Comic): Promise<void> {
  await showComic(comic);
  if (!holdsGum(comic)) return;
  await say(...outlandsText.a_outlands.stargum1());
  await say(...chew());
}

/** What comes of the answer to whether the gum is to be chewed. */
function chew(): string[] {
  const { stargum2, stargum3, stargum4 } = outlandsText.a_outlands;
  if (choicer.result !== 0) return stargum2;
  SAVE.flag.b._heal = true;
  SAVE.data.b.stargum = true;
  heal(GUM);
  typer.variables.x = String(GUM);
  return SAVE.data.n.hp < calcHP() ? stargum3 : stargum4;
}

// What Gribb reads out: by how much was done, and by how often he has read it before.
import { content, music } from '#assets';
import { sayAbove, wait } from '#content/common/stage';
import { hasGoneOnKilling, isKilled, killCount } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { antifreeze, choicer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { choiceloop } from '../../stage';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;

export const loadSong = () => content.amChoice.load();

function endSong(song: KintarInstance): void {
  song.stop();
  content.amChoice.unload();
}

/** Nobody has been killed: Gribb is glad, then curious, then he has a present. */
async function praise(level: number, byWindows: boolean): Promise<void> {
  const { flag, data } = SAVE;
  const first = level < 1 ? text.jspeech2 : text.jspeech3;
  const speeches = [first, text.jspeech7, text.jspeech8, text.jspeech9];
  const heard = flag.n.meet2++;
  await sayAbove(...speeches[Math.min(heard, speeches.length - 1)](byWindows));
  if (heard > 1) data.b.skeleton_key = true;
}

interface Verdict {
  holds: () => boolean;
  /** What is said of it: 'a' to a player who calls the deeds theirs, 'b' to one who doesn't. */
  words: 'jspeech5b4' | 'jspeech5b5' | 'jspeech5b6' | 'jspeech5b7' | 'jspeech5b8' | 'jspeech5b9' | 'jspeech5b10';
  /** Whether it is told without music. */
  quiet?: boolean;
}

/** The gravest comes first, and is the only one that is told. */
const verdicts: Verdict[] = [
  {
    holds: () => isKilled('brumewick_osbrick'),
    words: 'jspeech5b4',
    quiet: true,
  },
  { holds: () => killCount() >= 30, words: 'jspeech5b6', quiet: true },
  {
    holds: () => isKilled('foundry_nereth'),
    words: 'jspeech5b7',
  },
  {
    holds: () => isKilled('wastelands_morvena'),
    words: 'jspeech5b5',
  },
  { holds: () => hasGoneOnKilling(), words: 'jspeech5b8' },
  { holds: () => killCount() > 1, words: 'jspeech5b9' },
  {
    holds: () => SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.alive,
    words: 'jspeech5b10',
  },
];

/** The second time Gribb asks whose deeds they are, and says what weighs most. */
async function ask(song: KintarInstance): Promise<void> {
  await sayAbove(...text.jspeech5b2());
  const answer = choicer.result;
  SAVE.data.n.state_citadel_responsibility = answer + 1;
  await wait(1000);
  await sayAbove(...[text.jspeech5b3a, text.jspeech5b3b][answer]);
  const verdict = verdicts.find(({ holds }) => holds());
  if (!verdict) return;
  if (verdict.quiet) {
    await sayAbove(...text.jspeech5b3c);
    await wait(1500);
    endSong(song);
  }
  await sayAbove(...text[`${verdict.words}${answer ? 'b' : 'a'}`]);
}

/** Gribb has said all that, and keeps to the number. */
async function remark(level: number, song: KintarInstance): Promise<void> {
  await wait(2500);
  endSong(song);
  await sayAbove(...text.jspeech6a);
  const index = level - 2;
  const mark = `meet3_${index}` as const;
  const isKnown = SAVE.flag.b[mark];
  await wait(isKnown ? 500 : 2000);
  SAVE.flag.b[mark] = true;
  await sayAbove(...(isKnown ? text.jspeech6c : text[`jspeech6b${index + 1}` as 'jspeech6b1']));
}

async function reproach(level: number, heard: number, byWindows: boolean, song: KintarInstance): Promise<void> {
  await sayAbove(...text.jspeech4);
  if (heard > 1) return remark(level, song);
  await wait(10_000);
  await sayAbove(...text.jspeech5a);
  await (heard ? ask(song) : sayAbove(...text.jspeech5b1(byWindows)));
}

export async function readReceipt(level: number, byWindows: boolean, loading: Promise<unknown>): Promise<void> {
  const { data, flag } = SAVE;
  await antifreeze([loading, wait(10_000)]);
  if (flag.n.meet2 < 2) await sayAbove(...text.jspeech1());
  await wait(1000);
  const heard = flag.n.meet1;
  const isClean = level < 2;
  if (!isClean || !heard) flag.n.meet1++;
  const song = music.thechoice.instance(renderer);
  await (isClean ? praise(level, byWindows) : reproach(level, heard, byWindows, song));
  // The song is heard in this hall, and on the way from here back to the first street.
  if (song.stopped) return;
  data.b.choiceloop = true;
  void choiceloop(song);
}

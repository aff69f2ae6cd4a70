// The jukebox in the bar, and what its guests say to the music.
import { sounds } from '#assets';
import { belowBox, say, startEpilogue, talkWith } from '#content/common/stage';
import {
  haveAllDiedHere,
  isKillingRoute,
  isOsbrickDoomed,
  isOver,
  isRoadDogDead,
  isVexalonOffAir,
} from '#content/common/story/run';
import { antifreeze, choicer, type DialogueBox, instance, quickresume, type Tag } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { barmusic, turnOffJukebox, updateJukebox } from '../../stage';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;
const click = () => sounds.equip.instance(renderer).rate.set(1.25);

/** The tracks: whether the player has heard them anywhere, what is said if not, and what remembers that they were played. */
const tracks = [
  { isKnown: () => SAVE.data.b.sulli_performance, unknown: () => text.jukebox1x1(), played: 's_state_barmusic1' },
  {
    isKnown: () => SAVE.data.n.state_foundry_swansong >= outcome.foundry_swansong.declined,
    unknown: () => text.jukebox1x2(),
    played: 's_state_barmusic2',
  },
  {
    isKnown: () => SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free,
    unknown: () => text.jukebox1x3(),
    played: 's_state_barmusic3',
  },
] as const;

/** `rise` is how many pixels the camera rises for somebody whom the box at the top would hide. */
type Remark = readonly [tag: Tag, box: DialogueBox, words: () => string[], rise?: number];

/** Nobody is in the mood for more than that while somebody is missing. */
const ifMissing = (missing: string[], usual: string[]): string[] =>
  isOsbrickDoomed() || isRoadDogDead() ? missing : usual;

/** Who has an opinion on which track. Nobody speaks unless all of them are there. */
const opinions: readonly (readonly Remark[])[] = [
  [
    ['g_tarrak', 'dialoguerTop', () => ifMissing(text.jukeboxMissing.a1, text.jukebox3a1), 26],
    ['g_tarrelina', 'dialoguerTop', () => ifMissing(text.jukeboxMissing.a2, text.jukebox3a2), 26],
  ],
  [['g_punkhamster', 'dialoguerBottom', () => ifMissing(text.jukeboxMissing.b, text.jukebox3b)]],
  [['g_redbird', 'dialoguerBottom', () => ifMissing(text.jukeboxMissing.c, text.jukebox3c)]],
];

async function remark(...remarks: readonly Remark[]): Promise<void> {
  const figures = remarks.map(([tag]) => instance('main', tag)?.object);
  if (figures.includes(undefined)) return;
  await renderer.pause(850);
  for (const [index, [, box, words, rise]] of remarks.entries()) {
    const talk = () => talkWith(figures[index], box, ...words());
    await (rise ? belowBox(talk, rise) : talk());
  }
}

async function play(number: number): Promise<void> {
  const track = tracks[number];
  if (!track.isKnown()) return say(...track.unknown());
  const { b, n } = SAVE.data;
  click();
  n.state_brumewick_jukebox = number + 1;
  const [bar, file] = updateJukebox();
  await antifreeze([file.load(bar), say(...text.jukebox1y)]);
  barmusic(brumewickStates.room('s_torvashs'));
  const isNew = !b[track.played];
  b[track.played] = true;
  if (!isNew) return;
  await remark(...opinions[number]);
  if (tracks.every(({ played }) => b[played]))
    await remark(['g_bigmouth', 'dialoguerTop', () => ifMissing(text.jukeboxMissing.d, text.jukebox3d), 52]);
}

function stop(): void {
  const bar = brumewickStates.room('s_torvashs');
  click();
  const { customs } = bar;
  bar.customs = bar.customsLevel = undefined;
  customs?.stop();
  turnOffJukebox();
  if (isKillingRoute() || haveAllDiedHere()) return;
  if (!isOver()) quickresume(true);
  else if (customs) startEpilogue();
}

export async function useJukebox(): Promise<void> {
  if (isVexalonOffAir()) return say(...text.jukebox0);
  if (SAVE.data.n.state_brumewick_jukebox > 0) {
    await say(...text.jukebox2());
    if (choicer.result === 0) stop();
    return;
  }
  await say(...text.jukebox1());
  if (choicer.result < tracks.length) await play(choicer.result);
}

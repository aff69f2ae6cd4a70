// Sorvak, a conjurer whose tricks are so big that nobody looks at who does them.
import { content } from '#assets';
import { checkUp, resident } from '#content/common';
import type { OpponentAnswer } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { halcyraText } from '../../text';
import { halcyraPatterns } from '../patterns';
import { type AmbushNotes, ambusher, type Mood, result, unmoved } from './hooks';
import { conjurer } from './sorvak-figure';

const text = halcyraText.b_opponent_sorvak;

interface Notes extends AmbushNotes {
  danceProgress: number;
  /** The trick that Sorvak shows next: 0 leaves the choice to him, 3 is none. */
  attacktype: number;
  /** Whether he shows everything at once, since the player has asked for it. */
  crazy: boolean;
  /** How often Sorvak has shown something, and whether the player has cheered. */
  shows: number;
  cheered: boolean;
}

/** What each fight begins with. */
export const sorvakNotes = (): Notes => ({
  ...unmoved,
  danceProgress: 0,
  attacktype: 0,
  crazy: false,
  shows: 0,
  cheered: false,
});

const NO_TRICK = 3;

type Answer = OpponentAnswer<Notes>;

const moods: readonly Mood[] = [
  {
    talk: [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    status: [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4],
  },
  { talk: [text.flirtIdleTalk1, text.flirtIdleTalk2, text.flirtIdleTalk3], status: [text.flirtStatus2] },
  { talk: [text.danceIdleTalk1, text.danceIdleTalk2, text.danceIdleTalk3], status: [text.danceStatus3] },
  {
    talk: [text.playdeadIdleTalk1, text.playdeadIdleTalk2, text.playdeadIdleTalk3],
    status: [text.playdeadStatus, text.playdeadStatus2],
  },
];

const { flirt, hooks, win } = ambusher<Notes>('sorvak', notes => moods[notes.result]);

const notesOn = ({ vars }: BattleEntry) => vars as Notes;

/** What Sorvak lacks is a partner. Each dance makes him forget one of his two tricks. */
function dance(answer: Answer): void {
  const { vars } = answer;
  if (vars.result === result.shocked) {
    answer.talk = text.danceTalk3;
    vars.instaSpare = true;
    win(answer);
  } else if (vars.result === result.none) {
    vars.crazy = false;
    vars.attacktype = ++vars.danceProgress;
    if (vars.danceProgress < 2) {
      answer.talk = text.danceTalk1;
      answer.status = () => text.danceStatus1;
    } else {
      answer.talk = text.danceTalk2;
      answer.status = () => text.danceStatus2;
      win(answer);
    }
  }
}

/** Nobody has ever asked Sorvak for more. He shows everything, and is ready for a partner after that. */
function cheer(answer: Answer): void {
  const { vars } = answer;
  if (vars.result !== result.none) return;
  vars.cheered = vars.crazy = true;
  vars.danceProgress = 1;
  answer.talk = text.cheerTalk;
  answer.status = () => text.cheerStatus;
}

/** Once Sorvak has shown something, he believes that this was too much for the player. */
function playdead(answer: Answer): void {
  const { vars } = answer;
  if (vars.result !== result.none) return;
  if (vars.shows === 0) {
    answer.talk = text.playdeadTalk1;
    return;
  }
  Object.assign(vars, { attacktype: NO_TRICK, crazy: false, result: result.shocked });
  answer.talk = text.playdeadIdleTalk1;
  answer.status = () => text.playdeadStatus;
}

/**
 * One of Sorvak's shows. A trick that he has been danced out of costs him one of his lights; a friend sees only one
 * more.
 */
export async function show(entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  const { attacktype, crazy } = notes;
  const { objects, position } = entry.container;
  const { y } = position;
  // Sorvak wants to see your face, over the edge of the box.
  if (attacktype !== NO_TRICK) void position.modulate(renderer, 300, { y: y - 10 });
  await halcyraPatterns.sorvak(attacktype, crazy);
  if (attacktype === NO_TRICK) return;
  void position.modulate(renderer, 300, { y });
  notes.shows++;
  notes.crazy = false;
  if (entry.sparable) notes.attacktype = NO_TRICK;
  const { orb1, orb2 } = objects[0].metadata;
  const orb = [undefined, orb1, orb2][attacktype];
  if (orb) orb.active = orb.metadata.gen = false;
}

export const sorvak = resident('sorvak', {
  acts: [
    ['check', checkUp(text)],
    [
      'dance',
      entry => {
        const { danceProgress, result: state } = notesOn(entry);
        if (state === result.shocked) return text.danceText3;
        if (state !== result.none) return text.danceText4;
        return danceProgress ? text.danceText2 : text.danceText1;
      },
    ],
    [
      'cheer',
      entry => {
        const { cheered, result: state } = notesOn(entry);
        if (state === result.shocked) return text.deadText;
        if (state !== result.none) return text.cheerText3;
        return cheered ? text.cheerText2 : text.cheerText1;
      },
    ],
    [
      'playdead',
      entry => {
        const { result: state, shows } = notesOn(entry);
        if (state === result.shocked) return text.playdeadText3;
        if (state !== result.none) return text.playdeadText4;
        return shows ? text.playdeadText2 : text.playdeadText1;
      },
    ],
    ['flirt', entry => (notesOn(entry).result === result.shocked ? text.deadText : text.flirtText)],
  ],
  assets: [
    content.ibcSorvakBoot,
    content.ibcSorvakCape,
    content.ibcSorvakDress,
    content.ibcSorvakHat,
    content.ibcSorvakHead,
    content.ibcSorvakHurt,
    content.ibcSorvakLapel,
    content.ibcSorvakOrb,
    content.ibbArccircle,
    content.ibbFrogstar,
    content.ibbOrb,
    content.ibbStarcard,
    content.ibbWhitelightning,
    content.amSorvakSting,
    content.asLightningstrike,
    content.asSwallow,
  ],
  beaten: content.ibcSorvakHurt,
  bullyable: false,
  df: 8,
  exp: 160,
  g: 80,
  hp: 220,
  mouth: { x: 42, y: -92 },
  name: () => text.name,
  sprite: conjurer,
  answers: {
    ...hooks,
    act: { cheer, dance, flirt, playdead },
    /** A player who has played dead and strikes brings Sorvak back to his senses. */
    postfight(answer) {
      const { vars, volatile: entry } = answer;
      if (!entry.alive || vars.result !== result.shocked) return;
      Object.assign(vars, { attacktype: 0, crazy: true, result: result.none });
      answer.talk = text.wakeTalk;
    },
  },
});

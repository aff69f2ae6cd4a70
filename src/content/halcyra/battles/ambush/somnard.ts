// Somnard, the night guard of a town whose lights never go out. He fights in his sleep, with his dreams.
import { content } from '#assets';
import { befriend, checkUp, idleTurn, resident } from '#content/common';
import { KintarValue } from '#engine/core';
import { battler, type OpponentAnswer } from '#framework';
import type { BattleEntry } from '#game/records';
import { halcyraText } from '../../text';
import { halcyraPatterns } from '../patterns';
import { type AmbushNotes, ambusher, type Mood, result, unmoved } from './hooks';
import { sleeper } from './somnard-figure';

const text = halcyraText.b_opponent_somnard;

export interface Notes extends AmbushNotes {
  comfortProgress: number;
  /** Whether the player has hummed him a better dream. */
  hummed: boolean;
  /** How hard Somnard shakes once he has been woken, from 1 down to 0. */
  shakeFactor: KintarValue;
}

/** What each fight begins with. */
export const somnardNotes = (): Notes => ({
  ...unmoved,
  comfortProgress: 0,
  hummed: false,
  shakeFactor: new KintarValue(1),
});

type Answer = OpponentAnswer<Notes>;

const moods: readonly Mood[] = [
  {
    talk: [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    status: [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4],
  },
  { talk: [text.flirtIdleTalk1, text.flirtIdleTalk2, text.flirtIdleTalk3], status: [text.flirtStatus2] },
  { talk: [text.comfortIdleTalk1, text.comfortIdleTalk2, text.comfortIdleTalk3], status: [text.comfortStatus3] },
  { talk: [text.flashIdleTalk1, text.flashIdleTalk2, text.flashIdleTalk3], status: [text.flashStatus] },
];
const calm: Mood = { talk: [text.calmTalk], status: [text.calmStatus] };

const isCalm = ({ shakeFactor }: Notes): boolean => shakeFactor.value === 0;

const { flirt, hooks, win } = ambusher<Notes>('somnard', notes => (isCalm(notes) ? calm : moods[notes.result]));

const notesOn = ({ vars }: BattleEntry) => vars as Notes;

/** Tucked in he sleeps better, and well once the player keeps watch. */
function comfort(answer: Answer): void {
  const { vars } = answer;
  if (vars.result === result.shocked) {
    answer.talk = text.comfortTalk3;
    vars.instaSpare = true;
    win(answer);
  } else if (vars.result === result.none) {
    if (++vars.comfortProgress < 2) {
      answer.talk = text.comfortTalk1;
      answer.status = () => text.comfortStatus1;
    } else {
      answer.talk = text.comfortTalk2;
      answer.status = () => text.comfortStatus2;
      win(answer);
    }
  }
}

/** Makes Somnard's fright less. A player who is there when it is over has won a friend. */
function soothe(entry: BattleEntry): void {
  const notes = notesOn(entry);
  const left = notes.shakeFactor.value - 1 / 3;
  notes.shakeFactor.value = left < 0.01 ? 0 : left;
  if (isCalm(notes)) befriend('somnard', entry);
}

/** Humming gives Somnard a better dream once. When he is awake, it calms him. */
function hum(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  if (vars.result === result.shocked) soothe(entry);
  if (vars.result !== result.none || vars.hummed) return;
  vars.hummed = true;
  answer.talk = text.humTalk;
  answer.status = () => text.humStatus;
}

function flash({ vars }: Answer): void {
  if (isCalm(vars) || (vars.result !== result.none && vars.result !== result.shocked)) return;
  vars.result = result.shocked;
  vars.shakeFactor.value = 1;
}

/** One of Somnard's dreams, unless he sleeps well or has calmed down. */
export async function dream(entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  const isAwake = notes.result === result.shocked;
  if (isCalm(notes) || (notes.result !== result.none && !isAwake)) {
    await idleTurn();
    return;
  }
  await halcyraPatterns.somnard(isAwake);
  if (!isAwake) return;
  soothe(entry);
  if (isCalm(notes)) battler.status = text.calmStatus;
}

export const somnard = resident('somnard', {
  acts: [
    ['check', entry => (notesOn(entry).result === result.shocked ? text.act_checkAwake : checkUp(text)(entry))],
    [
      'comfort',
      entry => {
        const { comfortProgress, result: state } = notesOn(entry);
        if (state === result.shocked) return text.comfortText3;
        if (state) return text.comfortText4;
        return comfortProgress ? text.comfortText2 : text.comfortText1;
      },
    ],
    [
      'hum',
      entry => {
        const { hummed, result: state } = notesOn(entry);
        if (state === result.shocked) return text.humText3;
        return hummed || state ? text.humText2 : text.humText1;
      },
    ],
    [
      'flash',
      entry => {
        const notes = notesOn(entry);
        if (notes.result === result.shocked && !isCalm(notes)) return text.flashText2;
        return notes.result ? text.flashText3 : text.flashText1;
      },
    ],
    ['flirt', () => text.flirtText],
  ],
  assets: [
    content.ibcSomnardArmball,
    content.ibcSomnardArmstaff,
    content.ibcSomnardBase,
    content.ibcSomnardDragonfur,
    content.ibcSomnardEyes,
    content.ibcSomnardHeadpiece,
    content.ibcSomnardHurt,
    content.ibcSomnardMouthpiece,
    content.ibbPlanet,
    content.ibbTree,
    content.ibbWater,
    content.amSomnardSting,
  ],
  beaten: content.ibcSomnardHurt,
  bullyable: false,
  df: 10,
  exp: 160,
  g: 80,
  hp: 170,
  mouth: { x: 44, y: -100 },
  name: () => text.name,
  sprite: sleeper,
  answers: {
    ...hooks,
    act: { comfort, flash, flirt, hum },
  },
});

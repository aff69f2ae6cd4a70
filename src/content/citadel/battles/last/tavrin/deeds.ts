// What the player can do with Tavrin, and which friends they can call.
import { whiteout } from '#content/common/stage';
import { flirtCount, haveAllFled } from '#content/common/story/run';
import { battler, heal } from '#framework';
import { renderer } from '#game/core';
import type { Act } from '#game/records';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { citadelText } from '../../../text';
import { azActivateHyperBG } from '../backdrop';
import { arena } from '../boss';
import { azSaveInvAndHP } from '../checkpoint';
import { azActivateDogSword } from '../dog-sword';
import { azResetBattleMenu } from '../menu';
import { addPair } from '../souls';
import { stageNow } from '../stage';
import type { Answer, Notes } from './notes';

const text = citadelText.b_opponent_tavrin;

/** The friends whom Tavrin has swallowed, with the number of their pair. */
const friends = [
  ['nereth', 1],
  ['tessop', 1],
  ['osbrick', 2],
  ['gribb', 2],
  ['morvena', 3],
  ['orvald', 3],
] as const;

const isSaved = (pair: 1 | 2 | 3) => SAVE.flag.b[`pacifist_marker_save${pair}`];

export const acts = (): Act<Deed>[] => [
  ['check', () => (stageNow() === trueEnding.saving ? text.act_check2() : text.act_check())],
  ...(arena.boss?.power && stageNow() < trueEnding.last
    ? ([
        ['hope', text.act_hope],
        ['dream', text.act_dream],
        ['flirt', []],
        ['pet', []],
      ] satisfies Act<Deed>[])
    : []),
];

/** The acts of the SAVE menu: the friends who can be saved, and Tavrin after them. */
export function mercy(): Act<Deed | (typeof friends)[number][0]>[] | null {
  if (stageNow() < trueEnding.saving || haveAllFled()) return null;
  if (stageNow() >= trueEnding.found) return [['tavrinvandrell', []]];
  if (friends.every(([, pair]) => isSaved(pair))) return [['someoneelse', []]];
  return friends.map(([name, pair]) => (isSaved(pair) ? [name, [], '#808080', true] : [name, text.mercy_save1]));
}

/** Tavrin's next attack takes one HP less with each hit. */
const soften = () => battler.stat.monsteratk.modifiers.push(['add', -1, 1]);

const charmer = 20;
/** The HP that a good word gives at least. */
const BLUSH = 30;

export const deeds = {
  check({ vars }) {
    vars.acted = true;
  },
  hope({ vars }) {
    vars.acted = true;
    soften();
  },
  dream({ vars }) {
    vars.acted = vars.dream = true;
  },
  async flirt({ vars }) {
    vars.acted = true;
    if (flirtCount() < charmer) return battler.human(...text.act_flirt1);
    const { b, n } = SAVE.data;
    b.flirt_tavrin = true;
    await battler.human(...text.act_flirt2);
    n.hp = Math.max(n.hp, BLUSH);
    heal(Infinity, true, true);
  },
  async pet({ vars }) {
    vars.acted = vars.fluff = true;
    await battler.human(...text.act_pet(vars.pets));
    if (stageNow() === trueEnding.saving) return;
    vars.pets++;
    soften();
  },
  async someoneelse({ vars }) {
    vars.acted = true;
    const { music } = battler;
    void music?.gain.modulate(renderer, 3000, 0).then(music.stop);
    await battler.human(...text.mercy_save2);
    azSaveInvAndHP(trueEnding.found);
  },
  tavrinvandrell({ vars }) {
    vars.acted = true;
  },
} satisfies Record<string, (answer: Answer) => unknown>;

type Deed = keyof typeof deeds;

/** Tavrin steps back, and the two friends come who belong to that name. */
export async function callFriend({ volatile: entry }: Answer, name: string): Promise<void> {
  await whiteout({ fall: 1000, priority: 2000, rise: 1000 }, () => {
    entry.alive = false;
    entry.container.alpha.value = 0;
    azActivateHyperBG(true);
    addPair(name);
  });
  azResetBattleMenu();
  void battler.resume();
}

export const things = {
  artifact: () => battler.human(...text.artifact),
  async corndog_sword({ vars }: { vars: Notes }) {
    vars.cds = await azActivateDogSword();
  },
};

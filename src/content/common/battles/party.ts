// Bimm fights at the player's side: his turns, and what he thinks of theirs.

import { KintarMath } from '#engine/core';
import {
  battler,
  choicer,
  heal,
  instance,
  nth,
  type OpponentAnswer,
  oops,
  selectElement,
  type Tag,
  ultimaFacer,
  world,
} from '#framework';
import { events, game, rng, typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { bimmo } from '../party';
import { lookRound } from '../stage/face-to-face';
import { aboveBox } from '../stage/look-away';
import { sayBelow } from '../stage/say';
import { afterBattle } from '../stage/still';
import { isBimmAlong, isBimmHushed, isKilled } from '../story/run';
import { commonText } from '../text';

const text = commonText.b_party_bimm;

/** What has come of Bimm's turn: the opponent may go, is weaker, has forgotten its attack, or is to be hit. */
export type BimmOutcome = 'pacify' | 'defdown' | 'atkdown' | 'skip' | 'fight' | undefined;

/** How likely each result of an act is: less defense, less attack, no attack, and flight. */
const actResults = [
  [0, 2],
  [1, 6],
  [2, 3],
  [3, 1],
] as const;

/** Opponents whose own hooks count their death, so that a kill by Bimm isn't counted twice. */
const countedElsewhere = ['tibbra', 'quavra'];

type Explained = 'f_state_bimm_mercy' | 'f_state_bimm_act' | 'f_state_bimm_magic' | 'f_state_bimm_trauma';

/** Says something that is only said once in a run. */
async function once(mark: Explained, lines: string[]): Promise<boolean> {
  if (SAVE.data.b[mark]) return false;
  SAVE.data.b[mark] = true;
  await battler.human(...lines);
  return true;
}

/** Bimm's turn: the player tells what to do. `canFlee` says whether he may scare the opponent off. */
export async function bimmTurn(key: string, canFlee = true): Promise<BimmOutcome> {
  const { n } = SAVE.data;
  const intros = isBimmHushed() ? text.mkTurnHushed : [text.mkTurn1, text.mkTurn2, text.mkTurn3];
  await battler.human(...(intros[n.state_foundry_bimmturns++] ?? []), ...text.mkTurnX());
  switch (choicer.result) {
    case 0:
      await once('f_state_bimm_mercy', text.mkTurnMercy1);
      battler.spare();
      return 'pacify';
    case 1:
      await once('f_state_bimm_act', isBimmHushed() ? text.mkTurnAct1Hushed : text.mkTurnAct1);
      return act(key, canFlee);
    case 2:
      if (!(await once('f_state_bimm_magic', isBimmHushed() ? text.mkMagic1Hushed : text.mkMagic1)))
        await battler.human(
          ...selectElement(isBimmHushed() ? text.mkMagic2Hushed : [text.mkMagic2a, text.mkMagic2b, text.mkMagic2c]),
        );
      heal(2, true, true);
      return undefined;
    default:
      return prepareFight();
  }
}

async function act(key: string, canFlee: boolean): Promise<BimmOutcome> {
  const { target } = battler;
  const result = KintarMath.weigh(actResults, rng.battle.next());
  typer.variables.x = target?.opponent.name().replace('* ', '') ?? '';
  const hushed = result < 3 ? text.mkTurnActHushed : text.mkTurnActHushed4;
  const deeds = [text.mkTurnActRand1, text.mkTurnActRand2, text.mkTurnActRand3, text.mkTurnActRand4];
  const ways = (isBimmHushed() ? hushed : deeds[result])(key);
  const draw = rng.dialogue.next();
  await battler.human(...ways[Math.floor(draw * ways.length)]);
  if (key === 'tibbra') {
    await battler.human(...text.mkTurnActResult0);
    return undefined;
  }
  const others = battler.alive.length > 1;
  const results = [text.mkTurnActResult1, text.mkTurnActResult2, text.mkTurnActResult3, text.mkTurnActResult4];
  await battler.human(...results[result](key, others, canFlee));
  switch (result) {
    case 0:
      battler.stat.monsterdef.modifiers.push(['add', -5, Infinity]);
      return 'defdown';
    case 1:
      battler.stat.monsteratk.modifiers.push(['add', -1, Infinity]);
      return 'atkdown';
    case 2:
      return 'skip';
    default:
      if (!canFlee || !target) return undefined;
      target.sparable = true;
      battler.spare(battler.volatile.indexOf(target));
      return 'pacify';
  }
}

/** Bimm asks whether he really should, until he was told so once. */
async function prepareFight(): Promise<BimmOutcome> {
  const { b, n } = SAVE.data;
  if (!b.f_state_bimm_fight) {
    await battler.human(...text.mkTurnFight1());
    if (choicer.result === 1) {
      await battler.human(...text.mkTurnFight2b);
      b.f_state_bimm_mercy = true;
      battler.spare();
      return 'pacify';
    }
    await battler.human(...text.mkTurnFight2a);
    b.f_state_bimm_fight = true;
  }
  const { target } = battler;
  if (!target || !battler.bullied.includes(target))
    await battler.human(
      ...selectElement([
        text.mkTurnFight3a,
        text.mkTurnFight3b,
        isBimmHushed() ? text.mkTurnFight3b : text.mkTurnFight3c,
      ]),
    );
  else if (n.state_foundry_bimmbully < 2)
    await battler.human(...[text.mkWeaken1, text.mkWeaken2][n.state_foundry_bimmbully++]);
  else await battler.human(...selectElement([text.mkWeaken3a, text.mkWeaken3b, text.mkWeaken3c]));
  oops();
  return 'fight';
}

/** Bimm hits half as hard as the player with a spanner, but kills whoever could be spared. Tells whether they died. */
export const bimmFight = (entry: BattleEntry): Promise<boolean> =>
  battler.attack(
    entry,
    entry.sparable ? { operation: 'multiply', power: 0 } : { item: 'spanner', multiplier: 0.5, power: 1 },
  );

/** For the hooks of an opponent: Bimm has his turn after the player's, if he wants one. Tells whether he has hit. */
export async function bimmHandler(
  answer: Pick<OpponentAnswer, 'dead' | 'hurt' | 'vars' | 'volatile'>,
  key: string,
  canFlee = true,
): Promise<boolean> {
  const { vars, volatile: entry } = answer;
  if (!isBimmAlong() || !battler.alive.length || !entry.alive) return false;
  if (isKilled('foundry_tibbra')) {
    await once('f_state_bimm_trauma', text.mkNope);
    return false;
  }
  const weak = battler.bullied.includes(entry);
  switch (await bimmTurn(key, canFlee)) {
    case 'fight':
      if (await bimmFight(entry)) {
        answer.dead = true;
        if (!countedElsewhere.includes(key)) world.kill();
        await bimmReaction(key);
      } else answer.hurt = true;
      return true;
    case 'skip':
      vars.kidskip = true;
      return false;
    case 'pacify':
      if (weak && !entry.sparable) await bimmReactionBully(key);
      return false;
    default:
      return false;
  }
}

type BimmAnswer = Pick<OpponentAnswer, 'choice' | 'dead' | 'hurt' | 'vars' | 'volatile'>;

/** The hooks of an opponent whom Bimm can meet: he has his turn after the player's, and thinks something of how it ends. */
export const withBimm = (key: string) => ({
  async postfight({ dead }: BimmAnswer) {
    if (dead) await bimmReaction(key);
  },
  async postchoice(answer: BimmAnswer) {
    if (answer.dead) return;
    const { alive, sparable } = answer.volatile;
    if (answer.choice.type === 'spare' && !alive && !sparable) await bimmReactionBully(key);
    else await bimmHandler(answer, key);
  },
});

interface Reaction {
  count: 'state_foundry_bimmdeath' | 'state_foundry_bimmrunner';
  /** What Bimm says while others are left, and after the battle. */
  lines: readonly string[][];
  after: readonly string[][];
}

async function react(key: string, { after, count, lines }: Reaction, prepare?: () => void): Promise<void> {
  const { n } = SAVE.data;
  if (!isBimmAlong() || isKilled('foundry_tibbra')) return;
  if (battler.alive.length) {
    await battler.human(...nth(lines, n[count]++));
    return;
  }
  if (key === 'tibbra') return;
  void afterBattle(async () => {
    events.fire('tick');
    prepare?.();
    await lookRound(ultimaFacer(bimmo, true), () => aboveBox(() => sayBelow(...nth(after, n[count]++))));
  });
}

/** By room, the people standing there who are the opponents of its fight. */
const witnesses: Readonly<Record<string, readonly Tag[]>> = {
  f_telescope: ['f_voidreaver'],
  f_stand: ['f_shortsy', 'f_longsy'],
};

/** What Bimm says of a death. */
export const bimmReaction = (key: string): Promise<void> =>
  react(
    key,
    {
      count: 'state_foundry_bimmdeath',
      lines: [text.mkDeath1, text.mkDeath2, text.mkDeath3, text.mkDeath4],
      after: [text.mkDeath1OW, text.mkDeath2OW, text.mkDeath3OW, text.mkDeath4OW],
    },
    () => {
      for (const tag of witnesses[game.room] ?? []) instance('main', tag)?.destroy();
    },
  );

/** What Bimm says when an opponent has fled in fear. */
export const bimmReactionBully = (key: string): Promise<void> =>
  react(key, {
    count: 'state_foundry_bimmrunner',
    lines: [text.mkBully1, text.mkBully2, text.mkBully3],
    after: [text.mkBully1OW, text.mkBully2OW, text.mkBully3OW],
  });

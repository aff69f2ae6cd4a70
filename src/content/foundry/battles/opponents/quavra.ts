// Quavra, a singer who turns her back. A player who hums along five times hears how the song ends.
import { content } from '#assets';
import {
  type BimmOutcome,
  bimmFight,
  bimmReaction,
  bimmReactionBully,
  bimmTurn,
  commonPatterns,
  commonText,
  endMusic,
  idleTurn,
  resetBox,
  songAssets,
  standardPos,
  standardSize,
  takeNotes,
} from '#content/common';
import { afterBattle, sayBelow } from '#content/common/stage';
import { isBimmAlong, isKilled, isPlayerCruel } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, oops, type StatusLines, selectElement } from '#framework';
import { events, renderer, rng } from '#game/core';
import { type BattleChoice, type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_quavra;

interface Notes {
  /** How often the player has hummed along, and whether they have been forward before that. */
  encourage: number;
  creep: boolean;
  singturn: boolean;
  /** Whether Quavra is dead, which her agent still has to take in. */
  what: boolean;
  kidskip: boolean;
}

const start: Notes = { creep: false, encourage: 0, kidskip: false, singturn: false, what: false };

const notesOn = (entry: BattleEntry): Notes => takeNotes(entry, start);

/** The song ends with this hum. */
const ENOUGH = 5;

interface Turn {
  entry: BattleEntry;
  notes: Notes;
  /** How Quavra answers, if she has been addressed. */
  tone?: 'awkward' | 'flirted';
  status?: StatusLines;
}

/** Quavra leaves in a hurry, or with a bow. */
function leave(target?: number): void {
  endMusic();
  battler.spare(target);
}

function scare(entry: BattleEntry, target: number): void {
  oops();
  entry.sparable = true;
  leave(target);
}

/** Quavra's song has lost its end. A player who has heard most of it takes that hard. */
async function die(entry: BattleEntry, byBimm = false): Promise<void> {
  const notes = notesOn(entry);
  notes.what = true;
  endMusic();
  SAVE.data.b.killed_quavra = true;
  if (isKilled('foundry_tibbra')) return;
  if (byBimm || notes.encourage < 2) {
    await bimmReaction('quavra');
    return;
  }
  void afterBattle(() => {
    events.fire('tick');
    SAVE.data.n.state_foundry_bimmdeath++;
    return sayBelow(...commonText.b_party_bimm.mkQuavraDeath);
  });
}

async function hum(turn: Turn): Promise<void> {
  const { notes } = turn;
  if (notes.creep) {
    Object.assign(notes, { creep: false, encourage: 0 });
    turn.tone = 'awkward';
    await battler.human(...text.hum4);
  } else {
    const verses = [text.humX1, text.humX2, text.humX3, text.humX4];
    const first = isPlayerCruel() ? text.hum0 : [text.hum1, text.hum2, text.hum3][rng.dialogue.int(3)];
    await battler.human(...(verses[notes.encourage - 1]?.() ?? first));
  }
  const praise = [text.encourage1, text.encourage2, text.encourage3, text.encourage4];
  turn.status = praise[notes.encourage++];
}

async function flirt(turn: Turn): Promise<void> {
  const { entry, notes } = turn;
  if (notes.encourage < 2) {
    Object.assign(notes, { creep: true, encourage: 0 });
    turn.status = text.creepStatus;
    await battler.human(...text.creepText1);
    return;
  }
  turn.tone = 'flirted';
  SAVE.data.b.flirt_quavra = entry.flirted = true;
  await battler.human(...text.flirtText1);
}

/** What follows from the choice before Quavra has her say. Tells whether the fight is over. */
async function take(choice: BattleChoice, target: number, turn: Turn): Promise<boolean> {
  const { entry, notes } = turn;
  const deed = choice.type === 'act' ? choice.act : choice.type;
  switch (deed) {
    case 'fight': {
      const { score } = choice as { score: number };
      const blow = entry.sparable ? ({ operation: 'multiply', power: 0 } as const) : { power: score };
      if (!(await battler.attack(entry, blow))) return false;
      await die(entry);
      return true;
    }
    case 'hum':
      await hum(turn);
      return false;
    case 'flirt':
      if (notes.creep) {
        await battler.human(...text.creepText2);
        scare(entry, target);
        return true;
      }
      await flirt(turn);
      return false;
    case 'dance':
      await battler.human(...(notes.encourage > 1 ? text.wave2() : text.wave1));
      return false;
    case 'boo':
      scare(entry, target);
      return true;
    case 'spare': {
      const isScared = battler.bullied.includes(entry);
      if (!isScared && !entry.sparable) return false;
      leave();
      if (isScared) await bimmReactionBully('quavra');
      return true;
    }
    case 'flee':
      endMusic();
      return true;
    default:
      return false;
  }
}

/** Bimm's part in it. Tells whether the fight is over. */
async function letBimm({ entry, notes }: Turn, isFirst: boolean): Promise<boolean> {
  if (!isBimmAlong()) return false;
  if (isKilled('foundry_tibbra')) {
    if (!SAVE.data.b.f_state_bimm_trauma) {
      SAVE.data.b.f_state_bimm_trauma = true;
      await battler.human(...commonText.b_party_bimm.mkNope);
    }
    return false;
  }
  const isScared = battler.bullied.includes(entry);
  const result: BimmOutcome = await bimmTurn('quavra', isFirst);
  if (result === 'fight' && (await bimmFight(entry))) {
    await die(entry, true);
    return true;
  }
  if (result === 'skip') notes.kidskip = true;
  if (result === 'pacify' && isScared && !entry.sparable) await bimmReactionBully('quavra');
  if (battler.alive.length) return false;
  endMusic();
  return true;
}

function words({ notes, tone }: Turn): string[] {
  if (tone === 'awkward') return text.awkwardtoot;
  if (tone === 'flirted') return text.flirttoot;
  if (notes.encourage === 0) return selectElement([text.sadtalk1, text.sadtalk2]);
  return [text.talk3, text.talk4, text.talk5, text.talk6, text.talk7][notes.encourage - 1];
}

function look({ notes }: Turn): StatusLines[] {
  const praise = [text.encourage1, text.encourage2, text.encourage3, text.encourage4][notes.encourage - 1];
  if (praise) return [praise];
  return [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4, text.randStatus5];
}

async function answer(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  const isFirst = notes.encourage < 1;
  const turn: Turn = { entry, notes };
  if ((await take(choice, target, turn)) || (await letBimm(turn, isFirst || notes.creep))) return;

  const { x, y } = entry.container.position;
  await battler.monster(false, { x: x + 40, y: y - 85 }, battler.bubbles.dummy, ...words(turn));
  const isHoarse = turn.status !== text.creepStatus && battler.hurt.includes(entry);
  battler.tellNext(isHoarse ? [() => text.hurtStatus] : turn.status ? [turn.status] : look(turn));
  const isWon = notes.encourage === ENOUGH;
  if (isWon) entry.sparable = SAVE.data.b.spared_quavra = true;
  await battler.resume(async token => {
    await perform(notes);
    if (!isWon) return undefined;
    battler.dodging = false;
    leave();
    return token;
  });
}

/** Quavra's song is her attack. The music of the battle makes room for it. */
async function perform(notes: Notes): Promise<void> {
  const { music } = battler;
  void music?.gain.modulate(renderer, 600, music.daemon.gain / 10);
  await standardSize({ x: 150, y: 47.5 });
  standardPos();
  if (notes.kidskip) await idleTurn();
  else {
    notes.singturn = !notes.creep && notes.encourage > 0;
    await commonPatterns.quavra();
  }
  notes.singturn = notes.kidskip = false;
  void music?.gain.modulate(renderer, 600, music.daemon.gain);
  await resetBox();
}

const PLACE = { x: -19.5, y: -45 };

function figure(entry: BattleEntry): KintarAnimation {
  const singer = new KintarAnimation({
    anchor: { x: -1, y: 1 },
    position: PLACE,
    resources: content.ibcQuavraBattleBack,
  });
  singer.on('tick', () => {
    const { creep, encourage, singturn } = notesOn(entry);
    const isShy = encourage < 1 || creep;
    const song = singturn ? content.ibcQuavraBattleWave : content.ibcQuavraBattleFront;
    const look = isShy ? content.ibcQuavraBattleBack : song;
    if (singer.resources !== look) singer.use(look).active = !isShy;
  });
  const agent = new KintarAnimation({ anchor: FEET, objects: [singer], resources: content.ibcQuavraBattleAgent });
  const begin = renderer.time;
  agent.on('tick', () => {
    if (battler.alive.length) agent.position.y = -4 * KintarMath.wave(((renderer.time - begin) % 4000) / 4000);
  });
  return agent;
}

/** Hurt, or gone: Quavra's agent has not been told. */
function farewell(entry: BattleEntry): KintarSprite {
  const agent = new KintarAnimation({
    anchor: FEET,
    position: { x: -PLACE.x, y: -PLACE.y },
    resources: content.ibcQuavraBattleAgent,
  });
  agent.on('tick', () => {
    if (notesOn(entry).what) agent.index = 1;
  });
  return new KintarSprite({
    anchor: { x: -1, y: 1 },
    frames: [content.ibcQuavraBattleHurt],
    objects: [agent],
    position: PLACE,
  });
}

function check(entry: BattleEntry): string[] {
  const { creep, encourage } = notesOn(entry);
  if (battler.hurt.includes(entry)) return text.act_check5;
  if (entry.flirted) return text.act_check7;
  if (encourage > 0) return [text.act_check2, text.act_check3, text.act_check4][Math.min(encourage - 1, 2)];
  return creep ? text.act_check6 : text.act_check;
}

function boo(entry: BattleEntry): string[] {
  const { creep, encourage } = notesOn(entry);
  if (creep) return text.act_boo2;
  return encourage > 0 ? [text.act_boo3, text.act_boo4, text.act_boo5][Math.min(encourage - 1, 2)] : text.act_boo1;
}

export const quavra = new ZorvaneOpponent({
  acts: [
    ['check', check],
    ['hum', []],
    ['flirt', []],
    ['dance', []],
    ['boo', boo],
  ],
  assets: new KintarInventory(
    content.ibcQuavraBattleAgent,
    content.ibcQuavraBattleBack,
    content.ibcQuavraBattleFront,
    content.ibcQuavraBattleWave,
    content.ibcQuavraBattleHurt,
    ...songAssets,
  ),
  bullied: () => SAVE.data.b.bullied_quavra,
  bully() {
    SAVE.data.b.bullied_quavra = true;
    SAVE.data.n.bully++;
  },
  bullyable: true,
  df: 2,
  exp: 52,
  flirted: () => SAVE.data.b.flirt_quavra,
  g: 44,
  goodbye: farewell,
  handler: answer,
  hp: 66,
  metadata: { noEpiphany: true },
  name: () => text.name,
  sprite: figure,
});

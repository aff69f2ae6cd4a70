// One more fight with Nereth, for nothing. It ends with the first blow, or with the third compliment.

import { content, music, sounds } from '#assets';
import { endMusic, epiphany, picture } from '#content/common';
import { whiteout } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { FEET } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer, rng, speech } from '#game/core';
import { type BattleChoice, type BattleEntry, ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';
import { atEase, Duelist } from './figure';

const text = foundryText.b_opponent_datenereth;

interface Notes {
  /** The white moment after the blow. */
  white?: Promise<void>;
  flirts?: number;
}
const notesOn = ({ vars }: BattleEntry): Notes => vars as Notes;
const figureOf = (entry: BattleEntry) => entry.figureAs(Duelist);

const say = (lines: readonly string[]): Promise<void> =>
  battler.monster(false, { x: 185, y: 32.5 }, battler.bubbles.zimble, ...lines);

/** How charming one has to be before Nereth believes it. */
const CHARMING = 15;

/** Nereth's faces when she is hit: a rival's and a captain's. */
const [PROUD, SCORNFUL] = [19, 16];

/** Time stretches with the blow, as it does at the end of a ballad. */
async function turnWhite(): Promise<void> {
  endMusic();
  const cymbal = sounds.cymbal.instance(renderer);
  await whiteout({ priority: 10_000, rise: 4000 }, () => renderer.pause(1000));
  cymbal.stop();
}

/** The fires in the kitchen: where they burn, and how large. Turned round, no two burn alike. */
const fires = [
  { x: 18, scale: { x: 1.5, y: 1.5 } },
  { x: 62, scale: { x: -1, y: 1 } },
  { x: 262, scale: { x: 1, y: 1 } },
  { x: 304, scale: { x: -1.5, y: 1.5 } },
] as const;

/** What can be seen of the kitchen. It doesn't wait for them. */
function lightFires(): void {
  const burning = { active: true, anchor: FEET, priority: -1 };
  battler.overlay.attach(
    ...fires.map(({ scale, x }, index) =>
      picture('iooOFireplace', { ...burning, index, position: { x, y: 124 }, scale }),
    ),
  );
}

function meet(): boolean {
  const [entry] = battler.volatile;
  battler.flee = false;
  battler.SOUL.alpha.value = 0;
  battler.music = music.nerethboss.instance(renderer);
  battler.music.rate.value = 1.2;
  battler.alpha.value = 1;
  lightFires();
  const swing = () => {
    events.off('swing', swing);
    notesOn(entry).white = turnWhite();
  };
  events.on('swing', swing);
  void events.on('battle-exit').then(() => {
    events.off('swing', swing);
    delete speech.emoters.nereth;
  });
  void battler.resume(async () => {
    figureOf(entry).begin();
    await renderer.pause(850);
    await say(text.intro());
    battler.status = () => text.status1;
  });
  return false;
}

/** The one blow. A player who has never struck anybody can't begin with Nereth. */
async function takeBlow(entry: BattleEntry): Promise<void> {
  const { b, n } = SAVE.data;
  const figure = figureOf(entry);
  await notesOn(entry).white;
  figure.freeze();
  figure.look(b.nereth_respecc ? PROUD : SCORNFUL);
  const damage = b.oops ? (1 + Math.floor(n.bully / 5)) * (b.nereth_respecc ? 10 : 1) : 0;
  entry.opponent.ghost = damage === 0;
  await battler.attack(entry, { operation: 'add', power: -damage });
  await renderer.pause(1600);
  await say(text.fightTalk(damage > 1));
  await renderer.pause(1400);
}

const compliments = [
  { text: () => text.flirtText1, answer: () => text.flirtTalk1, status: () => text.flirtStatus1 },
  { text: () => text.flirtText2, answer: () => text.flirtTalk2, status: () => text.flirtStatus2 },
  { text: () => text.flirtText3, answer: () => text.flirtTalk3 },
];

/** Tells whether Nereth has answered, or has nothing left to answer with. */
async function takeCompliment(entry: BattleEntry): Promise<'answered' | 'ignored' | 'won'> {
  const notes = notesOn(entry);
  const count = notes.flirts ?? 0;
  notes.flirts = count + 1;
  if (flirtCount() < CHARMING) {
    await battler.human(...text.flirtText0);
    if (count > 0) return 'ignored';
    await say(text.flirtTalk0);
    battler.status = () => text.flirtStatus0;
    return 'answered';
  }
  const { answer, status, text: words } = compliments[count];
  await battler.human(...words());
  await say(answer());
  if (status) {
    battler.status = status;
    return 'answered';
  }
  SAVE.data.b.flirt_nereth = true;
  figureOf(entry).freeze();
  endMusic();
  await renderer.pause(1800);
  return 'won';
}

async function makePeace(entry: BattleEntry, hasFought: boolean): Promise<void> {
  await say(text.cutscene1);
  figureOf(entry).lower();
  await renderer.pause(1500);
  entry.figure = atEase();
  await renderer.pause(1000);
  await say(text.cutscene2(hasFought));
  events.fire('exit');
}

/** It has always been Nereth's turn at this point. She lets it pass. */
async function holdBack(): Promise<void> {
  const { SOUL, box } = battler;
  await box.size.modulate(renderer, 300, { x: 100, y: 65 });
  SOUL.position.set(160);
  SOUL.alpha.value = 1;
  await renderer.pause(450);
  await box.size.modulate(renderer, 300, { x: 282.5, y: 65 });
}

async function answer(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  let hasSpoken = false;
  if (choice.type === 'fight') {
    await takeBlow(entry);
    return makePeace(entry, true);
  }
  if (choice.type === 'act' && choice.act === 'flirt') {
    const result = await takeCompliment(entry);
    if (result === 'won') return makePeace(entry, false);
    hasSpoken = result === 'answered';
  } else if (choice.type === 'item' && choice.item === 'snack') {
    await say(text.snacker());
    battler.status = () => text.status1;
    hasSpoken = true;
  } else if (choice.type === 'item' && choice.item === 'epiphany') {
    const head = speech.emoters.nereth;
    const face = head.index;
    const dialogue = (_: unknown, ...lines: string[]) => say(lines);
    const lines = foundryText.b_opponent_nereth.epiphaNOPE;
    await epiphany({ dialogue, target, volatile: entry }, { immune: true, lines });
    head.index = face;
  }
  if (!hasSpoken) {
    await say([text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4][rng.dialogue.int(4)]);
    battler.status = () => text.status1;
  }
  return battler.resume(holdBack);
}

/** Nereth among friends. */
export const datenereth = new ZorvaneOpponent({
  acts: [
    ['check', () => text.act_check],
    ['flirt', []],
  ],
  assets: new KintarInventory(
    ...(['Hair', 'Head', 'Date', 'DateArm', 'DateLegs', 'DateSpear', 'DateTorso'] as const).map(
      name => content[`ibcNereth${name}`],
    ),
    content.amNerethboss,
    content.asCymbal,
    content.iooOFireplace,
  ),
  dramatic: true,
  flirted: () => SAVE.data.b.flirt_nereth,
  handler: answer,
  hp: 1500,
  name: () => text.name,
  safe: true,
  sprite: () => new Duelist(),
});

export const duel = new ZorvaneGroup({
  assets: new KintarInventory(content.amNerethboss),
  flee: false,
  init: meet,
  opponents: [[datenereth, { x: 160, y: 120 }]],
});

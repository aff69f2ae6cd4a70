// One more fight with Nereth, for nothing. It ends with the first blow, or with the third compliment.

import { content, music, sounds } from '#assets';
import { createOpponent, endMusic, epiphany, picture } from '#content/common';
import { whiteout } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { FEET } from '#engine/scene';
import { battler, type OpponentAnswer } from '#framework';
import { events, renderer, speech } from '#game/core';
import { type BattleEntry, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';
import { atEase, Duelist } from './figure';

const text = foundryText.b_opponent_datenereth;

interface Notes {
  /** The white moment after the blow. */
  white?: Promise<void>;
  flirts: number;
  /** How often nothing has come of the player's turn. */
  waits: number;
}
const figureOf = (entry: BattleEntry) => entry.figureAs(Duelist);

type Answer = OpponentAnswer<Notes>;

const bubble = [{ x: 185, y: 32.5 }, battler.bubbles.zimble] as const;

const say = (lines: readonly string[]): Promise<void> => battler.monster(false, ...bubble, ...lines);

/** The player has to have flirted with this many opponents before Nereth believes a compliment. */
const CHARMING = 15;

/** Nereth's faces when she is hit: a rival's and a captain's. */
const [PROUD, SCORNFUL] = [19, 16];

/** The music ends with the swing of the player's weapon, and the screen turns white. */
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

/** Shows the kitchen's fires behind Nereth. */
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
    (entry.vars as Partial<Notes>).white = turnWhite();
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

/** The only blow of this fight. It does no damage if the player has never hurt anybody before. */
async function takeBlow({ vars, volatile: entry }: Answer): Promise<boolean> {
  const { b, n } = SAVE.data;
  const figure = figureOf(entry);
  await vars.white;
  figure.freeze();
  figure.look(b.nereth_respecc ? PROUD : SCORNFUL);
  const damage = b.oops ? (1 + Math.floor(n.bully / 5)) * (b.nereth_respecc ? 10 : 1) : 0;
  entry.opponent.ghost = damage === 0;
  const isDead = await battler.attack(entry, { operation: 'add', power: -damage });
  await renderer.pause(1600);
  await say(text.fightTalk(damage > 1));
  await renderer.pause(1400);
  await makePeace(entry, true);
  return isDead;
}

const compliments = [
  { text: () => text.flirtText1, reply: () => text.flirtTalk1, status: () => text.flirtStatus1 },
  { text: () => text.flirtText2, reply: () => text.flirtTalk2, status: () => text.flirtStatus2 },
  { text: () => text.flirtText3, reply: () => text.flirtTalk3 },
];

async function takeCompliment(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  const count = vars.flirts++;
  if (flirtCount() < CHARMING) {
    await battler.human(...text.flirtText0);
    if (count > 0) return;
    answer.talk = text.flirtTalk0;
    answer.status = () => [() => text.flirtStatus0];
    return;
  }
  const { reply, status, text: words } = compliments[count];
  await battler.human(...words());
  if (status) {
    answer.talk = reply();
    answer.status = () => [status];
    return;
  }
  // She has nothing left to answer with.
  await say(reply());
  SAVE.data.b.flirt_nereth = true;
  figureOf(entry).freeze();
  endMusic();
  await renderer.pause(1800);
  await makePeace(entry, false);
}

/** The tome shows how things end. Nereth won't hear of it. */
async function readEnding(answer: Answer): Promise<void> {
  const head = speech.emoters.nereth;
  const face = head.index;
  await epiphany(answer, { immune: true, lines: foundryText.b_opponent_nereth.epiphaNOPE });
  head.index = face;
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

/** Nereth's turn: the box gets narrow for a moment, as it does before an attack, but she doesn't attack. */
async function holdBack(): Promise<void> {
  const { SOUL, box } = battler;
  await box.size.modulate(renderer, 300, { x: 100, y: 65 });
  SOUL.position.set(160);
  SOUL.alpha.value = 1;
  await renderer.pause(450);
  await box.size.modulate(renderer, 300, { x: 282.5, y: 65 });
}

/** What there is to see while the player hasn't struck yet. */
const sights = [text.status2, text.status3, text.status4, text.status1];

/** Nereth among friends. */
export const datenereth = createOpponent({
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
  hp: 1500,
  name: () => text.name,
  safe: true,
  sprite: () => new Duelist(),
  answers: {
    vars: { flirts: 0, waits: 0 } as Notes,
    bubble,
    act: { flirt: takeCompliment },
    item: {
      epiphany: readEnding,
      snack(answer) {
        answer.talk = text.snacker();
      },
    },
    fight: takeBlow,
    // Mercy is no answer to a challenge.
    spare() {},
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4],
    attack: holdBack,
    defaultStatus({ vars }) {
      const sight = sights[vars.waits++ % sights.length];
      return () => sight;
    },
  },
});

export const duel = new ZorvaneGroup({
  assets: new KintarInventory(content.amNerethboss),
  flee: false,
  init: meet,
  opponents: [[datenereth, { x: 160, y: 120 }]],
});

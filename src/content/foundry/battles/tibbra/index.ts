// Tea with Tibbra, the spider lady: a player who counters her charge, appeases her and pays, in that order, may go. So
// may one who holds out for ten turns.
import { content, inventories, music } from '#assets';
import { bimmHandler, createOpponent, endMusic, idleTurn, type Noted, onLines, playInBox } from '#content/common';
import { fadeIn } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { numbered } from '#game/texts';
import { badSpider } from '../../story';
import { foundryText } from '../../text';
import { foundryPatterns } from '../patterns';
import { createFigure } from './figure';
import { announce, deliverTelegram } from './messengers';

const text = foundryText.b_opponent_tibbra;
const outcomes = outcome.foundry_tibbra;

const vars = {
  /** Whether Tibbra attacks in this turn. */
  attack: true,
  /** How fast Tibbra serves. */
  speedstat: 0.85,
  /** How far the trial has come, and whether a plea has just moved it ahead. */
  turns: 0,
  isAhead: false,
  counter: false,
  appease: false,
  pay: false,
  /** How often the player has hit Tibbra, and how often Bimm. */
  didf: 0,
  kidf: 0,
  finalflirt: 0,
  flirtcounter: 0,
  hitmult: 1,
};

export type Notes = typeof vars;
type Answer = OpponentAnswer<Notes>;

/** The first and the last turn in which Tibbra hears each plea, and the turns that end the trial. */
const due = { counter: [2, 2], appease: [4, 6], pay: [8, 10] } as const;
const END = 10;
const HARD_END = 12;
/** The turn to which the trial skips when Tibbra is appeased. */
const APPEASED = 6;

const GENTLER = 0.05;

type Plea = keyof typeof due;

/** What is told of a plea, by whether it comes in time and whether the one before it was heard. */
function tellPlea(plea: Plea, before?: Plea) {
  return ({ vars }: Noted<Notes>): string[] => {
    const { turns = 0 } = vars;
    const [first, last] = due[plea];
    if (badSpider()) return text[`${plea}TextGeno`];
    if (vars[plea]) return text[`${plea}TextPost`];
    if (turns < first) return text[`${plea}TextEarly`];
    if (turns > last) return text[`${plea}TextLate`];
    if (before && !vars[before]) return text[`${before === 'counter' ? 'appease' : 'pay'}TextSus`];
    return plea === 'pay' ? [] : text[`${plea}Text`];
  };
}

/** Enters a plea; tells whether it has moved the judge. */
function plead({ vars }: Answer, plea: Plea, before?: Plea): boolean {
  const [first, last] = due[plea];
  if (badSpider() || vars[plea]) return false;
  if (vars.turns < first || vars.turns > last || (before && !vars[before])) return false;
  vars[plea] = true;
  vars.attack = false;
  return true;
}

function flirt(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  if (badSpider() || !(entry.sparable || flirtCount() >= 10)) return;
  if (entry.sparable && vars.flirtcounter < 2) {
    SAVE.data.b.flirt_tibbra = entry.flirted = true;
    answer.talk = [text.flirtReaction1, text.flirtReaction2, text.flirtReaction3][Math.min(vars.finalflirt++, 2)];
    return;
  }
  if (++vars.flirtcounter < 3) return;
  SAVE.data.b.flirt_tibbra = entry.flirted = entry.sparable = true;
  SAVE.data.n.state_foundry_tibbra = outcomes.charmed;
  endMusic();
  battler.spare();
}

/** The music of a court that has risen. */
function relax(): void {
  battler.music = fadeIn(music.spiderrelax, 1000, music.spiderrelax.gain / 16);
}

async function takeStock(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (badSpider() || (entry.alive && vars.turns < END)) {
    if (await bimmHandler(answer, 'tibbra')) vars.kidf++;
  } else if (entry.alive && vars.turns === END) {
    answer.pacify = true;
    endMusic();
    if (vars.pay) {
      await battler.human(...text.payText);
      relax();
    } else await deliverTelegram();
  }
  if (answer.dead) SAVE.data.n.state_foundry_tibbra = outcomes.killed;
}

async function serve({ dialogue, vars }: Answer): Promise<void> {
  if (vars.attack && vars.turns < (badSpider() ? HARD_END : END)) {
    await foundryPatterns.tibbra(vars.turns, vars.speedstat);
    if (vars.turns === 0) await dialogue(false, ...text.turnTalk1a);
    void announce(vars.turns);
  } else await idleTurn();
}

export const tibbra = createOpponent({
  acts: [
    ['check', () => text.act_check],
    ['counter', tellPlea('counter')],
    ['appease', tellPlea('appease', 'counter')],
    ['pay', tellPlea('pay', 'appease')],
    [
      'flirt',
      ({ sparable, vars }) => {
        const { flirtcounter: times = 0 } = vars;
        return sparable && times < 2 ? text.act_flirt() : [text.act_flirt(), text.act_flirt2, text.act_flirt3][times];
      },
    ],
  ],
  assets: new KintarInventory(
    content.ibcTibbraArm1,
    content.ibcTibbraArm2a,
    content.ibcTibbraArm2b,
    content.ibcTibbraArm3,
    content.ibcTibbraCupcake,
    content.ibcTibbraEye1,
    content.ibcTibbraEye2,
    content.ibcTibbraEye3,
    content.ibcTibbraSpider,
    content.ibcTibbraSpiderSign,
    content.ibcTibbraDustrus,
    content.ibcTibbraHair,
    content.ibcTibbraHead,
    content.ibcTibbraHurt,
    content.ibcTibbraLegs,
    content.ibcTibbraPants,
    content.ibcTibbraShirt,
    content.ibcTibbraShoulder,
    content.ibcTibbraSpiderTelegram,
    content.ibcTibbraTeapot,
    content.ibuPurpleSOUL,
    content.amSpiderrelax,
    content.asSpiderLaugh,
    content.ibbSpider,
    content.ibbDonut,
    content.ibbCrossiant,
    content.ibbSpiderOutline,
    content.ibbDonutOutline,
    content.ibbCrossiantOutline,
    inventories.idcBimm,
    content.avBimm,
    content.ibbCupcakeAttack,
    content.ibbCupcake,
  ),
  exp: 300,
  flirted: () => SAVE.data.b.flirt_tibbra,
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcTibbraHurt] }),
  answers: {
    vars,
    bubble: ({ x, y }) => [{ x: x + 31, y: y - 105 }, battler.bubbles.sullimoop],
    prechoice({ vars }) {
      vars.attack = true;
      vars.isAhead = false;
    },
    async fight({ vars, volatile: entry }, power) {
      if (entry.sparable) return battler.attack(entry, { operation: 'multiply', power: 0 });
      const isDead = await battler.attack(entry, { multiplier: vars.hitmult, power });
      if (badSpider()) vars.hitmult /= 0.9;
      return isDead;
    },
    postfight({ vars }) {
      vars.didf++;
    },
    act: {
      counter(answer) {
        if (plead(answer, 'counter')) answer.vars.speedstat -= GENTLER;
      },
      appease(answer) {
        if (!plead(answer, 'appease', 'counter')) return;
        answer.vars.speedstat -= GENTLER;
        answer.vars.isAhead = answer.vars.turns < APPEASED;
        answer.vars.turns = APPEASED;
      },
      pay(answer) {
        if (answer.vars.pay) answer.talk = text.payTalkPost;
        else if (plead(answer, 'pay', 'appease')) answer.vars.turns = END;
      },
      flirt,
    },
    spare({ vars, volatile: entry }) {
      if (entry.sparable && vars.pay) SAVE.data.n.state_foundry_tibbra = outcomes.wonOver;
      battler.spare();
    },
    postchoice: takeStock,
    defaultTalk: ({ vars }) => numbered(text, 'turnTalk', vars.turns + 1)(vars.didf + vars.kidf > 4),
    posttalk({ vars, volatile: entry }) {
      if (badSpider() ? vars.turns !== HARD_END : vars.pay || vars.turns !== END) return;
      entry.sparable = true;
      battler.spare();
    },
    // At first there is tea, which gives the heart the colour for the lines.
    attack: answer => playInBox({ x: 120, y: 65 }, true, () => onLines(() => serve(answer), answer.vars.turns === 0)),
    defaultStatus: ({ vars }) => numbered(text, 'turnStatus', vars.turns + 1),
    poststatus({ vars }) {
      // After a skip, the attack of the turn that was skipped to is still to come.
      if (!vars.isAhead) vars.turns++;
    },
  },
  hp: 900,
  metadata: { noEpiphany: true },
  name: () => text.name,
  sprite: createFigure,
});

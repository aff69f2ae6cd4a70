// Zeffa reads out her complaints, one a turn. A present and a kind word end it sooner.
import { content, inventories, music } from '#assets';
import { createOpponent, type Noted, resetBox, standardSize } from '#content/common';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { battler, header, type OpponentAnswer, type StatusLines } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { vexalon1 } from '../host';
import { spawnTessop } from '../host/tessop';
import { halcyraPatterns } from '../patterns';
import { Zeffa } from './figure';
import { breakOff, interrupt } from './visitors';

export { zeffaAntenna } from './figure';

const text = halcyraText.b_opponent_zeffa;

const vars = {
  /** How many points Zeffa has read out. */
  turns: 0,
  /** How many things the player has used, all of which Zeffa takes for presents, and whether she has remarked on it. */
  itemcount: 0,
  intermediateItem: false,
  /** Whether the player has told Zeffa something that isn't on the list. */
  secreted: false,
  checked: false,
  flirted: false,
  /** How often Zeffa has been hit. */
  blows: 0,
};

type Notes = typeof vars;
type Answer = OpponentAnswer<Notes>;

/** Zeffa listens to a secret once she has looked up from the list. */
const listens = ({ itemcount = 0, turns = 0 }: Partial<Notes>) => turns > 1 || itemcount > 0;

const points: readonly { talk: () => string[]; status?: StatusLines }[] = [
  { talk: () => text.turn1e, status: text.turnStatus1 },
  { talk: () => text.turn2, status: text.turnStatus2 },
  { talk: () => text.turn3, status: text.turnStatus3 },
  { talk: () => text.turn4, status: text.turnStatus4 },
  { talk: () => text.turn5(), status: text.turnStatus5 },
  { talk: () => text.turn6a },
];

/** What there is to see changes with what has happened to Zeffa. */
function look({ hp, opponent, vars }: Noted<Notes>): string[] {
  const { turns = 0 } = vars;
  if (hp < opponent.hp) return hp < opponent.hp / 2 ? text.act_checkBadlyHurt : text.act_checkHurt;
  if (vars.itemcount) return text.act_checkFed;
  return vars.flirted && turns < 2 ? text.act_checkFlattered : text.act_check[turns];
}

/** How Zeffa comes to her first point, which isn't easy with a player like that. */
function opening({ hurt, vars }: Answer, isDistracted: boolean): string[] {
  if (vars.checked) return text.turn1d;
  if (vars.flirted) return text.turn1c;
  if (hurt) return text.turn1b();
  return isDistracted ? [] : text.turn1a();
}

function prepare(answer: Answer): void {
  const { vars } = answer;
  if (vars.secreted || vars.itemcount === 2) {
    answer.pacify = true;
    answer.talk = [];
    return;
  }
  const isDistracted = vars.itemcount === 1 && !vars.intermediateItem;
  const lines = isDistracted ? text.fightItem1(vars.turns === 0) : [];
  if (isDistracted) vars.intermediateItem = true;
  const { status, talk } = points[vars.turns];
  if (vars.turns === 0) lines.push(...opening(answer, isDistracted));
  else if (answer.hurt) lines.push(...(vars.blows ? text.hurtTalk[vars.blows - 1] : text.turn1b()));
  if (answer.hurt) vars.blows++;
  answer.talk = [...lines, ...talk()];
  if (status) answer.status = () => status;
}

const says = (lines: string[]) => battler.monster(false, { x: 195, y: 13 }, battler.bubbles.zimble, ...lines);

async function leave({ target, vars, volatile: entry }: Answer): Promise<void> {
  if (vars.secreted) {
    await says(vars.itemcount === 1 ? text.fightEnder1 : text.fightEnder2);
    await says(text.fightEnder3);
  } else {
    await says(text.fightItem2());
    await entry.container.position.step(renderer, 5, { x: -80 });
  }
  SAVE.data.b.spared_zeffa = entry.sparable = true;
  battler.spare(target);
}

/** Where Tessop stands until she has something to say. */
const ASIDE = { x: -25, y: 122 };

function listen(): void {
  spawnTessop(ASIDE);
  const { arBody } = battler.volatile[0].container.metadata;
  // Not even her tail shows there.
  arBody?.on('tick', () => {
    arBody.alpha.value = arBody.x > ASIDE.x ? 1 : 0;
  });
}

/** Tessop has been listening for longer than Zeffa knew. */
async function comfort({ ar, arBody }: Answer['volatile']['container']['metadata']): Promise<void> {
  if (!ar || !arBody) return;
  const tessop = (lines: string[]) =>
    battler.monster(false, { x: arBody.x + 24, y: 26 }, battler.bubbles.zimble, ...lines);
  ar.index = 6;
  await arBody.position.step(renderer, 4, { x: 10 });
  void header('x1').then(() => {
    ar.index = 23;
  });
  await tessop(text.turn5a);
  await renderer.pause(850);
  await says(text.turn5b);
  await renderer.pause(350);
  void arBody.position.step(renderer, 3, { x: ASIDE.x });
  await renderer.pause(850);
  await says(text.turn5c);
}

async function attack({ vars, volatile: entry }: Answer): Promise<void> {
  if (vars.turns === 4) await comfort(entry.container.metadata);
  await standardSize({ x: 100, y: 100 }, true);
  battler.SOUL.position.set(160, 160);
  battler.SOUL.alpha.value = 1;
  halcyraPatterns.zeffa();
  await battler.turnTimer(10_000);
  await resetBox(true);
  vars.turns++;
}

export const zeffa = createOpponent({
  acts: [
    ['check', look],
    ['secret', ({ vars }) => (listens(vars) ? text.act_secret2 : text.act_secret1)],
    ['flirt', ({ vars }) => (vars.flirted ? text.act_flirtAgain : text.act_flirt)],
  ],
  assets: new KintarInventory(
    vexalon1.assets,
    content.ibcZeffaAntenna,
    content.ibcZeffaBody,
    content.ibcZeffaHurt,
    content.ibcZeffaWingLeft,
    content.ibcZeffaWingRight,
    content.ibcSnelliwickBody,
    content.ibbPlusSign,
    content.ibbSoda,
    content.ibbYarn,
    content.asBomb,
    content.asBurst,
    content.asLanding,
  ),
  df: 6,
  exp: 120,
  g: 80,
  hp: 180,
  name: () => text.name,
  sprite: entry => new Zeffa(entry),
  answers: {
    vars,
    bubble: [{ x: 195, y: 13 }, battler.bubbles.zimble],
    kill: () => {
      SAVE.data.b.killed_zeffa = true;
    },
    act: {
      check({ vars }) {
        vars.checked = true;
      },
      flirt({ vars, volatile: entry }) {
        vars.flirted = true;
        SAVE.data.b.flirt_zeffa = entry.flirted = true;
      },
      secret({ vars }) {
        if (listens(vars)) vars.secreted = true;
      },
    },
    postitem({ vars }) {
      vars.itemcount++;
    },
    pretalk: prepare,
    async posttalk(answer) {
      const { vars, volatile: entry } = answer;
      if (vars.secreted || vars.itemcount === 2) await leave(answer);
      else if (vars.turns === 5) await breakOff(entry);
    },
    attack,
  },
});

export const divaGroups = {
  zeffa: new ZorvaneGroup({
    assets: new KintarInventory(
      content.amWrongenemy,
      content.ibcTessopBody,
      content.ibcTessopHead,
      inventories.avVexalon,
    ),
    flee: false,
    music: music.wrongenemy,
    opponents: [[zeffa, { x: 160, y: 80 }]],
    status: () => text.status1(),
    init() {
      if (!hasTessopTurnedAway()) listen();
      battler.SOUL.alpha.value = 0;
      battler.alpha.value = 1;
      void renderer.pause(450).then(interrupt);
      return false;
    },
  }),
};

// What can be opened, bought and picked up in the hotel.
import { sounds } from '#assets';
import { behind, held, receive, type Scenes, say, sell, talkWith } from '#content/common/stage';
import { haveAllGone, isKilled, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { instance, player, saver, ultimaFacer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { isPrizeWaiting, popPrice } from '../../story/wares';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;

/** Three things that the guard has locked away, in the order in which they come out. */
const locked = ['old_gun', 'old_bomb', 'old_spray'] as const;

/** It says FIRE on it, so nobody looks for a safe. */
async function openSafe(): Promise<void> {
  const { b, n } = SAVE.data;
  const done = n.state_halcyra_lockup;
  if (!b.s_state_capstation) return say(...text.lockup0());
  if (done > locked.length) return say(...text.lockup5());
  if (done === 0) sounds.equip.instance(renderer);
  else if (!receive(locked[done - 1])) return say(...text.lockup6);
  n.state_halcyra_lockup++;
  showSafe();
  return say(...[text.lockup1(), text.lockup2, text.lockup3, text.lockup4][done]);
}

export function showSafe(): void {
  const safe = instance('main', 'lockup');
  if (safe) safe.index = SAVE.data.n.state_halcyra_lockup;
}

function useMachine(): Promise<void> {
  const question = text.candy1();
  if (isVexalonOffAir()) return say(...question);
  const words = { bought: text.candy4, declined: text.candy5, full: text.candy3, poor: text.candy2 };
  return sell({ item: 'filament', price: 40, question, words });
}

function useWeb(): Promise<void> {
  if (isKilled('foundry_tibbra')) return say(...text.spidershop6);
  if (haveAllGone()) return say(...text.spidershop7());
  const price = popPrice();
  const words = {
    bought: text.spidershop2,
    declined: text.spidershop5,
    // Spiders look at the purse first, and then at the bag.
    full: saver.gold < price ? text.spidershop4 : text.spidershop3,
    poor: text.spidershop4,
  };
  return sell({ item: 'super_pop', price, question: text.spidershop1(), words });
}

/** Ringer, the telephone who hands out what has been won on television. */
const assistant = () => instance('main', 'ringerNPC');
/** How wide his table is. */
const TABLE = 76;

/** Ringer speaks. The player looks at him over the table, and not along it. */
function ring(...lines: string[]): Promise<void> {
  const ringer = assistant()?.object;
  if (ringer) player.face = ultimaFacer({ position: ringer.position, size: { x: TABLE, y: 0 } }, true);
  return talkWith(ringer, 'auto', ...lines);
}

/** Gold in place of a doll that the player couldn't carry, or never got. */
const DOLL = 999;

async function askForPrizes(): Promise<void> {
  const { b } = SAVE.data;
  const isDollDue = b.a_state_moneyitemC && !b.item_qox_purrla && !b.a_state_m3;
  if (!assistant()) return say(...(isDollDue ? text.qox7() : isRescue() ? text.endo : text.gonezo()));
  if (!isDollDue) return ring(...(isPrizeWaiting() ? text.qox4() : text.qox5()));
  b.a_state_m3 = true;
  saver.gold += DOLL;
  return ring(...text.qox6());
}

const prize = (key: 'qox_fireworks' | 'qox_radio', words: () => { served: string[]; alone: string[] }) =>
  held(() => {
    if (!receive(key)) return say(...text.qox3);
    SAVE.data.b[`item_${key}`] = true;
    instance('main', key)?.destroy();
    const { alone, served } = words();
    return assistant() ? ring(...served) : say(...alone);
  });

function takePie(): Promise<void> {
  if (!receive('moon_pie')) return say(...text.moonpie2);
  SAVE.data.b.item_moonpie = true;
  instance('main', 'moonpie')?.destroy();
  return say(...text.moonpie1());
}

export const counters = {
  lockup: held(openSafe),
  moonpie: held(takePie),
  qox_fireworks: prize('qox_fireworks', () => ({ served: text.qox2, alone: text.qox9 })),
  qox_radio: prize('qox_radio', () => ({ served: text.qox1, alone: text.qox8 })),
  ringer: behind(held(askForPrizes), 'qox_fireworks', 'qox_radio'),
  spidershop: held(useWeb),
  vender: held(useMachine),
  wish2: behind(
    held(() => say(...text.trivia.a_wishflower())),
    'a_reg',
  ),
} satisfies Scenes;

// The three rounds, and what becomes of the prizes.
import { sounds } from '#assets';
import { handsFull, receive, sayAbove, sayBelow } from '#content/common/stage';
import { hasTessopTurnedAway, isSullimoopHiding } from '#content/common/story/run';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { iRespeccYourVilliany } from '../../story';
import { isGraduate, staysBehind } from '../../story/panel';
import { halcyraText } from '../../text';
import { priceContest } from './contest';
import { leave } from './guests';
import type { Show } from './opening';
import type { Tray } from './stage';
import { vote } from './vote';

const text = halcyraText.a_halcyra.story;

/** A Yibbie who has been to college knows what things cost, but says it slowly. */
const last = (student: number, usual: { after: number; price: number }) =>
  isGraduate() ? { after: 9000, price: student } : usual;

/**
 * Bids are keyed by desk. For a graduate at desk 3, last() gives 9000 and 80, exactly the price of
 * the radio; for anyone else it gives 8100 and 150.
 */
const playRadio = (show: Show, tray: Tray) =>
  priceContest(show, tray, {
    prize: 'iooAMoneyRadio',
    price: 80,
    words: text.moneyItem1,
    bids: {
      0: iRespeccYourVilliany() ? { after: 1000, price: 60 } : { after: 9100, price: 40 },
      1: { after: 3700, price: 70 },
      3: last(80, { after: 8100, price: 150 }),
    },
    seconds: 20,
  });

/**
 * Only two guests bid: desk 3, and either desk 0 or desk 1. The spread adds just one of those
 * keys, so the remaining guest has no bid at all.
 */
const playFireworks = (show: Show, tray: Tray) =>
  priceContest(show, tray, {
    prize: 'iooAMoneyFireworks',
    price: 250,
    words: text.moneyItem2,
    bids: {
      ...(iRespeccYourVilliany() ? { 0: { after: 1000, price: 20 } } : { 1: { after: 3500, price: 40 } }),
      3: last(250, { after: 5800, price: 200 }),
    },
    seconds: 20,
  });

/**
 * One guest bids, and it must be one who is still there: playRounds() has by then sent off desk 0
 * if iRespeccYourVilliany() holds, and desk 3 otherwise. The bid therefore comes from desk 3 in
 * the first case and from desk 1 in the second.
 */
const playDoll = (show: Show, tray: Tray) =>
  priceContest(show, tray, {
    prize: 'iooAMoneyMew',
    price: 999,
    words: text.moneyItem3,
    bids: iRespeccYourVilliany()
      ? { 3: { after: 10_000, price: 900 } }
      : { 1: hasTessopTurnedAway() ? { after: 5000, price: 500 } : { after: 1000, price: 42 } },
    isFinal: true,
  });

/** Plays as many rounds as the players want, and tells whether the doll is to be taken along at the end. */
export async function playRounds(show: Show, tray: Tray): Promise<boolean> {
  const { b } = SAVE.data;
  const { guests } = show;
  // Shared by all the rounds of one show, so a player with full hands hears the explanation at the
  // first prize only.
  let isExcused = false;
  /** What can't be carried waits elsewhere. That is explained once. */
  const excuse = async () => {
    if (isExcused) return;
    isExcused = true;
    await sayBelow(...text.moneyItemPut4);
  };

  // The result of priceContest() is turned round: a false one counts as a win for the player. This
  // flag records the win, while item_qox_radio is set only if receive() could hand the radio over.
  b.a_state_moneyitemA = !(await playRadio(show, tray));
  if (b.a_state_moneyitemA) {
    if (receive('qox_radio')) {
      b.item_qox_radio = true;
      await sayBelow(...text.moneyItemPut1);
    } else await excuse();
  }

  // A vote against going on ends the rounds here. The flags for the second and third prize are
  // then not written, and close() reads failshow to shorten its pause in the dark.
  b.failshow = !(await vote(show));
  if (b.failshow) return false;

  b.a_state_moneyitemB = !(await playFireworks(show, tray));
  if (b.a_state_moneyitemB) {
    if (receive('qox_fireworks')) {
      b.item_qox_fireworks = true;
      await sayBelow(...text.moneyItemPut2);
    } else await excuse();
  }
  await renderer.pause(1000);
  await sayBelow(...text.moneyFinal0a());
  // Whoever plays there says goodbye to the player at the next desk.
  if (!iRespeccYourVilliany()) guests[3].face = 'left';
  await sayAbove(...text.moneyFinal0b());
  if (iRespeccYourVilliany()) {
    await sayBelow(...text.moneyFinal0c);
    await sayAbove(...text.moneyFinal0d);
    // Not awaited: the next line comes while the guest is still on the way, and leave() detaches
    // them at the end of the walk.
    void leave(guests[0]);
  } else void leave(guests[3], 4);
  await renderer.pause(1000);
  await sayBelow(...text.moneyFinal1());

  const isWon = !(await playDoll(show, tray));
  if (b.a_state_sullidecline || isSullimoopHiding()) {
    void leave(guests[1]);
    await renderer.pause(850);
    await sayBelow(...text.moneyTrash1);
    await renderer.pause(1450);
    await sayBelow(...text.moneyTrash2);
  }
  b.a_state_moneyitemC = isWon;
  if (!isWon) return false;
  // The win stays recorded even if the doll can't be carried. Full hands don't matter when
  // Sullimoop stays behind, since close() then talks to him instead of granting the doll.
  if (handsFull() && !staysBehind()) {
    await excuse();
    return false;
  }
  sounds.equip.instance(renderer);
  await sayBelow(...text.moneyItemPut3);
  // Unlike the radio and the fireworks, the doll isn't marked as an item here. close() does that
  // when it gets true and nobody has stayed behind.
  return true;
}

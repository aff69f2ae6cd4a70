/*
 * Sets up rooms as the player enters: two hand straight over to the evening scenes, while the
 * other two are dressed by who comes along and what the save holds.
 */
import { tavrinAlong } from '#content/common';
import { type Arrivals, hangMirror, reflectFriend } from '#content/common/stage';
import { SAVE } from '#game/save';
import { showOpened } from '../scenes/home';
import { seatGuests, spendEvening } from '../scenes/home/evening';

/** Orvald's home, in which four chairs stand. */
export const home: Arrivals = {
  c_orvald_front: spendEvening,
  c_orvald_kitchen: seatGuests,
  c_orvald_hallway() {
    const mirror = hangMirror({ backdrop: 'iooCMirror', glass: 116.5, position: { x: 647, y: 80 } });
    const friend = tavrinAlong();
    if (friend) reflectFriend(mirror, friend);
  },
  c_orvald_tavrin() {
    const { b } = SAVE.data;
    // Each flag opens its own box, so one can stand open without the other.
    if (b.item_big_dipper) showOpened('giftbox1');
    if (b.item_heart_locket) showOpened('giftbox2');
  },
};

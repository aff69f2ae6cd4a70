/*
 * Sets up each room of the archive when the player comes in. Every hall starts with enterHall, and
 * the entries below would replace it for a room of the same name. Most of the work is done by the
 * archive scenes; what stays here are small changes to single pictures.
 */
import { content } from '#assets';
import { cs_state } from '#content/common';
import { type Arrivals, pictureWith, still } from '#content/common/stage';
import {
  enterCar,
  enterCheckpoint,
  enterCorridor,
  enterHall,
  enterLanding,
  enterPylons,
  enterSquare,
  enterStreet,
  enterTowers,
  enterYard,
  fixPillars,
  greet,
  halls,
  listenToNight,
  openField,
  showBeds,
  showFlowers,
  showKeepsake,
  showSwitch,
} from '../scenes/archive';
import { haveAllWoken } from '../story';

/**
 * The memories of Morvena, Drogmel, Quellan, Sullimoop and Orvald, and a sixth one, in broken copies of the places that
 * they come from.
 */
export const archive: Arrivals = {
  ...Object.fromEntries(halls.map(hall => [hall, enterHall])),
  c_archive_brumewick1: fixPillars,
  c_archive_brumewick2() {
    // The towers are set up before the greeting, whose result goes back to the caller.
    enterTowers();
    return greet('c_archive_brumewick2');
  },
  c_archive_brumewick3: enterCheckpoint,
  c_archive_brumewick4() {
    const sproutlin = pictureWith('cs_veg');
    if (sproutlin) sproutlin.index = 1;
    // Frostello is happy with one customer, as he was on the road.
    pictureWith('s_frostello')?.use(cs_state.nc ? content.ionSFrostelloHappi : content.ionSFrostelloSad);
    const queue = pictureWith('cs_queue');
    // The queue follows nc at every tick, so it changes while the player is in the room;
    // Frostello's face is chosen once, on entry. An nc of 0 gives picture 0, and 2 gives picture
    // 1.
    queue?.on('tick', () => {
      queue.index = Number(Boolean(cs_state.nc));
    });
  },
  c_archive_exit() {
    showBeds('c_archive_exit');
    const terminal = pictureWith('statusterminal');
    if (terminal) terminal.index = haveAllWoken() ? 1 : 0;
  },
  c_archive_foundryA1() {
    const table = pictureWith('cf1_cheesetable');
    if (table) table.index = 1;
    enterPylons('c_archive_foundryA1');
    return greet('c_archive_foundryA1');
  },
  // The arrow passes the name of the room, as the pylon rooms share one function.
  c_archive_foundryA2: () => enterPylons('c_archive_foundryA2'),
  c_archive_foundryA3: () => enterPylons('c_archive_foundryA3'),
  c_archive_foundryA4: () => enterPylons('c_archive_foundryA4'),
  c_archive_foundryB1() {
    enterYard();
    return greet('c_archive_foundryB1');
  },
  c_archive_foundryB2: enterCorridor,
  c_archive_foundryB3: enterStreet,
  // This picture has to be in the room: the lookup has no guard, and setting the index would throw
  // without it.
  c_archive_foundryB4() {
    // Nothing grows in this one.
    pictureWith('cf2_otherboot')!.index = 7;
  },
  c_archive_halcyra1() {
    showFlowers();
    return enterLanding();
  },
  c_archive_halcyra2: enterCar,
  c_archive_halcyra3: enterSquare,
  c_archive_halcyra4() {
    // Shares its landing with the first room of Halcyra; only what is shown beforehand differs.
    showKeepsake();
    return enterLanding();
  },
  c_archive_start: () => showBeds('c_archive_start'),
  c_archive_surface: () => still(listenToNight),
  c_archive_wastelands1() {
    showSwitch();
    return greet('c_archive_wastelands1');
  },
  c_archive_wastelands2: showSwitch,
  c_archive_wastelands3: openField,
  c_archive_wastelands4: showSwitch,
};

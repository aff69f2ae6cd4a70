// Whether the child dares to cross a long room alone. One who only waits, or doesn't want to, is brought home by
// Morvena.

import { content, music } from '#assets';
import { characters } from '#content/common';
import {
  blackout,
  Escort,
  endCall,
  fadeIn,
  fadeOut,
  lookAt,
  type Scenes,
  say,
  sayAbove,
  still,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import type { KintarCharacter } from '#engine/scene';
import { character, choicer, player, quickresume, teleport, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, glimpse, outcome, phoned } from '#game/story';
import { resumeHome } from '../stage/lamp';
import { outlandsStates } from '../states';
import { hasSeenKilling } from '../story/lessons';
import { outlandsText } from '../text';
import { drowse, passFirstNight, putToBed, sleepAtHome, wakeUp } from './night';

const text = outlandsText.a_outlands;

/** Where Morvena waits, at the far end. */
const FAR = { x: 810, y: 105 };

/** Between two calls to a child who doesn't come, in milliseconds. */
const PATIENCE = 5 * 60_000;

/** Keeps the camera still at the two narrow ends of the room. */
function holdCamera(): void {
  const [min, max] = renderer.region;
  min.x = player.x > 760 && player.y < 340 ? 920 : 160;
  max.x = player.x < 320 && player.y > 400 ? 160 : 920;
}

/** Asks the child up to three times. Tells whether they dare. */
async function ask(): Promise<boolean> {
  for (const question of [text.indie1, text.indie1a, text.indie1b]) {
    await say(...question());
    if (choicer.result === 0) return true;
  }
  return false;
}

async function runAhead({ guide: morvena }: Escort): Promise<void> {
  await walkRoute(
    morvena,
    4.5,
    'up 555',
    'left up 380',
    'up right 320',
    'down right 760',
    'right up 320',
    'up left 820',
  );
  morvena.position.set(FAR);
  morvena.face = 'down';
}

const hasArrived = () => game.room === 'w_zigzag' && player.position.extentOf(FAR) < 50;

async function crossAlone(escort: Escort): Promise<void> {
  SAVE.data.n.plot = at.longRoom;
  game.music?.stop();
  // No music plays in other rooms, either, until the child has crossed this one.
  game.music = null;
  await Promise.all([content.amTension.load(), renderer.pause(650)]);
  await say(...text.indie2a);
  const tension = music.tension.instance(renderer);
  const arrived = renderer.when(hasArrived).then(() => tension.stop());
  const left = events.on('teleport-start').then(() => fadeOut(tension));
  void Promise.race([arrived, left]).then(() => content.amTension.unload());
  void runAhead(escort);
}

async function arrive(escort: Escort): Promise<void> {
  const { guide: morvena } = escort;
  const { n } = SAVE.data;
  // Morvena no longer waits for a child who has been taken home meanwhile.
  await renderer.when(() => n.plot > at.longRoomLeft || (hasArrived() && game.movement));
  if (n.plot > at.longRoomLeft) return;
  await still(async () => {
    // A child who runs is there before Morvena.
    await renderer.when(() => morvena.position.extentOf(FAR) < 1);
    morvena.face = 'down';
    lookAt(morvena);
    escort.join();
    const atOnce = hasSeenKilling() ? text.indie3x : text.indie3a;
    await say(...(n.plot < at.longRoomLeft ? atOnce : text.indie3b));
    n.plot = at.longRoomCrossed;
    await Promise.all([content.amMorvena.load(), fadeOut(game.music)]);
    const song = fadeIn(music.morvena, 1000);
    await renderer.pause(1250);
    await say(...text.indie4());
    await walkRoute(morvena, 3, 'left 775');
    await Promise.all([morvena.alpha.modulate(renderer, 300, 0), fadeOut(song)]);
    renderer.detach('main', morvena);
    n.plot = at.waiting;
    quickresume(true);
    new Wait(morvena);
  });
}

/** The child is to go on alone, and Morvena calls if they don't. */
class Wait {
  #calls = 0;
  #isOver = false;

  constructor(readonly morvena: KintarCharacter) {
    void this.#seeOff();
    void this.#call();
  }

  async #seeOff(): Promise<void> {
    await events.on('teleport-start');
    if (this.#isOver) return;
    this.#isOver = true;
    const { n } = SAVE.data;
    const asleep = n.plot === at.dogOnPhone;
    n.plot = at.onTheirOwn;
    if (asleep) return;
    await still(async () => {
      await events.on('teleport');
      await say(...text.indie6(this.#calls === 0));
      await endCall('auto');
    });
  }

  async #call(): Promise<void> {
    for (const lines of text.indie5) {
      await renderer.pause(PATIENCE);
      await renderer.when(() => this.#isOver || game.movement);
      if (this.#isOver) return;
      await still(() => this.#talk(lines));
    }
  }

  async #talk(lines: string[]): Promise<void> {
    if (this.#calls === 2) SAVE.data.n.plot = at.dogOnPhone;
    else if (this.#calls === 5) SAVE.data.n.plot = at.dogOffPhone;
    await say(...lines);
    await endCall('auto');
    if (++this.#calls < text.indie5.length) return;
    this.#isOver = true;
    await fetchChild(this.morvena);
  }
}

/** Marks as over what would have happened on the way home, which the child doesn't walk. */
function skipWay(): void {
  const { n } = SAVE.data;
  n.plot_call = phoned.pacing;
  n.plot_stalker = glimpse.courtyard;
  n.state_wastelands_sullimoop = outcome.wastelands_sullimoop.unmet;
}

/** Morvena comes back for a child who only waits. */
async function fetchChild(morvena: KintarCharacter): Promise<void> {
  void fadeOut(game.music, 1150);
  const song = await blackout({ fall: 850, rise: 1150 }, async () => {
    await renderer.pause(450);
    await say(...text.indie7);
    morvena.alpha.value = 1;
    morvena.position.set(FAR);
    morvena.face = 'down';
    renderer.attach('main', morvena);
    player.position.set(FAR.x, FAR.y + 30);
    player.face = 'up';
    holdCamera();
    return fadeIn(music.morvena, 850);
  });
  await say(...text.indie8);
  await blackout({ rise: 850 }, async () => {
    await renderer.pause(650);
    SAVE.data.n.plot = at.broughtHome;
    skipWay();
    await fadeOut(song, 650);
    content.amMorvena.unload();
    renderer.alpha.value = 0;
  });
  await teleport('w_morvena_front', 'up', 159, 230, world);
  morvena.position.set(159, 200);
  await renderer.pause(650);
  await sayAbove(...text.return4());
  void walkOff(morvena, () => walkRoute(morvena, 3, 'right 300'));
}

/** Three times no: Morvena takes the child by the hand, and carries them the last part. */
async function bringHome({ guide: morvena }: Escort): Promise<void> {
  game.music?.stop();
  await Promise.all([content.amMorvena.load(), renderer.pause(1000)]);
  await say(...text.indie2b);
  const song = fadeIn(music.morvena);
  await say(...text.indie2b1);

  renderer.detach('main', morvena);
  player.alpha.value = 0;
  const pair = character('morvena', characters.morvenaHandhold, { x: 260, y: 580 }, 'left');
  game.camera = pair;
  void drowse(song);
  const gone = walkRoute(pair, 1.5, 'up left 60');
  await sleepAtHome({
    dusk: 3000,
    async fallAsleep() {
      await gone;
      renderer.detach('main', pair);
      game.camera = player;
      player.alpha.value = 1;
      await fadeOut(song, 1500);
      content.amMorvena.unload();
      await renderer.pause(1150);
      await say(...text.indie2f);
      await renderer.pause(1500);
      await putToBed();
      resumeHome(0);
    },
    async getUp() {
      passFirstNight();
      skipWay();
      await wakeUp();
      await renderer.pause(2000);
      void outlandsStates.script('morvena_tavrin_lamp').music?.gain.modulate(renderer, 300, world.level);
    },
  });
}

async function test(): Promise<void> {
  holdCamera();
  const state = outlandsStates.script('zigzag_test');
  const { plot } = SAVE.data.n;
  if (state.active || plot > at.longRoomLeft) return;
  state.active = true;
  const isNew = plot < at.longRoom;
  const escort = new Escort({
    who: 'morvena',
    room: 'w_zigzag',
    position: isNew ? { x: 245, y: 580 } : FAR,
    face: isNew ? 'right' : 'down',
  });
  void arrive(escort);
  if (!isNew) return;
  await renderer.when(() => game.movement);
  await still(async () => {
    lookAt(escort.guide);
    await renderer.pause(350);
    await ((await ask()) ? crossAlone(escort) : bringHome(escort));
  });
}

export const independence = { zigzag_test: test } satisfies Scenes;

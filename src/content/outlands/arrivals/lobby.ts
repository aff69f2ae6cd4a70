// The first lesson: Morvena shows which buttons to step on.

import { sounds } from '#assets';
import { characters } from '#content/common';
import {
  aboveBox,
  pictureOf,
  sayAbove,
  sayBelow,
  slide,
  still,
  tagged,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { FEET, type KintarCharacter, type KintarObject } from '#engine/scene';
import { character, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, glimpse } from '#game/story';
import { stalkerSetup } from '../stage/stalker';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Morvena, who watches the child learn which buttons to step on. */
class ButtonLesson {
  readonly #buttons = tagged('l_button');
  /**
   * Needs `#buttons`, so it must be declared after it. The room has to hold a button whose first
   * tag is `22`, the one that ends the dance.
   */
  readonly #last = this.#buttons.find(({ metadata }) => metadata.tags![0] === '22')!;
  #isSolved = false;
  #hasStepped = false;

  constructor(readonly morvena: KintarCharacter) {
    for (const button of this.#buttons) pictureOf(button).index = 1;
    // Runs on each of Morvena's ticks and takes itself off once the buttons are solved or the
    // story has passed `at.dance`.
    const step = () => {
      if (SAVE.data.n.plot > at.dance || this.#isSolved) morvena.off('tick', step);
      else this.#step();
    };
    morvena.on('tick', step);
  }

  #isOn(button: KintarObject): boolean {
    return this.morvena.position.extentOf(button.position.x, pictureOf(button).position.y) < 10;
  }

  #step(): void {
    for (const button of this.#buttons) {
      // Picture 1 is a button not yet stepped on. It changes to 0 at the first touch, so each
      // button sounds once, however many ticks she stands on it.
      if (pictureOf(button).index !== 1 || !this.#isOn(button)) continue;
      pictureOf(button).index = 0;
      sounds.noise.instance(renderer);
      this.#hasStepped ||= button === this.#last;
    }
    // Waits until she has stepped off the last button again, at a distance of 10 or more.
    if (this.#hasStepped && !this.#isOn(this.#last)) void this.#solve();
  }

  async #solve(): Promise<void> {
    // Set before the first pause, or the next tick would start this again.
    this.#isSolved = true;
    const show = (index: number) => {
      for (const button of this.#buttons) pictureOf(button).index = index;
    };
    sounds.noise.instance(renderer).rate.value = 1.2;
    show(1);
    await renderer.pause(350);
    show(0);
    sounds.depower.instance(renderer);
    const [field] = tagged('security_field');
    if (!field) return;
    // Each pair is a wait in milliseconds and the alpha that follows. The field goes out at 280,
    // returns at 380, goes out at 530, returns at 610, and is removed at 680.
    for (const [pause, alpha] of [
      [280, 0],
      [100, 1],
      [150, 0],
      [80, 1],
    ]) {
      await renderer.pause(pause);
      field.alpha.value = alpha;
    }
    await renderer.pause(70);
    renderer.detach('main', field);
  }
}

/** How far the camera may sink when Morvena has danced: her horns are still in the picture, and so is the player's head. */
const DEEP = 58;

/** The way over the buttons, as Morvena walks it. */
async function demonstrate(morvena: KintarCharacter): Promise<void> {
  const { lobby_puzzle1, lobby_puzzle2, lobby_puzzle3 } = text;
  const { y: door } = player;
  // The child comes in as far as the words let them be seen, and makes room for the dance.
  await Promise.all([renderer.pause(600), player.walk(renderer, 2, { y: door - 30 })]);
  await aboveBox(() => sayBelow(...lobby_puzzle1));
  // Not awaited: the child slides back to the door while Morvena is already setting out.
  void slide({ y: door });
  await walkRoute(
    morvena,
    2,
    'left 120',
    'down 160',
    'right 140',
    'down 200',
    'right 160',
    'down 230',
    'left 140',
    'down 250',
  );
  morvena.face = 'down';
  await sayAbove(...lobby_puzzle2);
  // Both walk at once, the child half a second later. Having come in 30 and slid back, the child
  // now stops 16 from the door.
  await Promise.all([
    walkRoute(morvena, 4, 'up 216', 'right 240', 'up 150', 'down'),
    renderer.pause(500).then(() => player.walk(renderer, 2, { y: door - 16 })),
  ]);
  await aboveBox(() => sayBelow(...lobby_puzzle3), player.y, DEEP);
  SAVE.data.n.plot = at.dance;
}

export async function enterLobby(): Promise<void> {
  stalkerSetup(glimpse.lobby);
  const { n } = SAVE.data;
  if (n.plot >= at.danceEnd) return;
  const isNew = n.plot < at.dance;
  // The second place is where the dance leaves her: her last walk ends at x 240, y 150. A child
  // who left after the dance finds her there again.
  const place = isNew ? { x: 140, y: 130 } : { x: 240, y: 150 };
  const morvena = character('morvena', characters.morvena, place, 'down', {
    anchor: FEET,
    metadata: { barrier: true },
    size: { x: 25, y: 5 },
  });
  if (isNew) {
    // Created before the dance, since it follows her steps. Nothing needs to hold on to it,
    // because her tick listener does.
    new ButtonLesson(morvena);
    await still(() => demonstrate(morvena));
  }
  // Leaving the room ends the wait too, so the room has to be checked again below. In that case
  // the story stays where it is, and she waits anew at the next entry.
  await renderer.when(
    () => game.room !== 'w_lobby' || player.x > morvena.x || player.position.extentOf(morvena.position) < 60,
  );
  if (game.room !== 'w_lobby') {
    renderer.detach('main', morvena);
    return;
  }
  n.plot = at.danceEnd;
  // She stops blocking the way before she walks off, so she can't hold up the child on her way
  // out.
  morvena.metadata.barrier = false;
  await walkOff(morvena, async () => {
    await walkRoute(morvena, 4, 'right 290', 'up 140');
  });
}

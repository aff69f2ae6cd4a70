// A piano that is played with the directions: each of them, and every two together, is a key. Two tunes open ways.
import { sounds } from '#assets';
import { announceWay, held, hush, type Scenes } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import type { KintarKeyboardInput } from '#engine/input';
import type { KintarSprite } from '#engine/scene';
import { instance, instances, quickresume, type Tag } from '#framework';
import { game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';

interface Tune {
  /** In semitones above the lowest key. */
  sequence: readonly number[];
  /** Whether anything comes of it now. */
  willActivate: () => boolean;
  script: () => unknown;
}

/** A tune that opens a wall, once. */
const opener = (sequence: readonly number[], flag: 'f_state_piano' | 'f_state_truth', wall: Tag): Tune => ({
  sequence,
  willActivate: () => !SAVE.data.b[flag],
  script() {
    SAVE.data.b[flag] = true;
    instance('main', wall)?.destroy();
    announceWay();
  },
});

/** The tunes that mean something here. */
export const pianosolutions: Tune[] = [
  opener([0, 7, 5, 0, 4, 4, 5], 'f_state_piano', 'pianobarrier'),
  opener([3, 12, 10, 12, 9, 10, 7, 10, 9, 5, 3, 5, 0], 'f_state_truth', 'truthbarrier'),
];

const endsWith = (played: readonly number[], notes: readonly number[]) =>
  notes.every((note, index) => played.at(index - notes.length) === note);

const { downKey, interactKey, leftKey, rightKey, specialKey, upKey } = keys;
const way = (back: KintarKeyboardInput, forth: KintarKeyboardInput) =>
  1 + Number(forth.active()) - Number(back.active());

/** The tag of the key that the held directions choose, as fast as fingers are. */
const chosen = () => `k${way(leftKey, rightKey)}${way(upKey, downKey)}`;

interface Key {
  tag: string;
  note: number;
  arrows: readonly KintarSprite[];
}

const layOut = (): Key[] =>
  [...instances('main', 'pianoarrow')].map(({ object, tags }) => ({
    tag: tags.find(tag => tag.startsWith('k'))!,
    note: Number(tags.find(tag => /^\d+$/.test(tag))),
    arrows: object.children as KintarSprite[],
  }));

const arrow = { idle: 0, chosen: 1, pressed: 2 };

const show = ({ arrows }: Key, frame: number) => {
  for (const picture of arrows) picture.index = frame;
};

/** Notes glide into each other, so that a tune can be told from a row of beeps. */
const GLIDE = 1.25;

class Pianist {
  readonly #keys = layOut();
  readonly #played: number[] = [];
  #rate: number | undefined;

  show(): void {
    const tag = chosen();
    for (const key of this.#keys)
      show(key, key.tag !== tag ? arrow.idle : interactKey.active() ? arrow.pressed : arrow.chosen);
  }

  rest(): void {
    for (const key of this.#keys) show(key, arrow.idle);
  }

  /** Plays the chosen key. Gives the tune that is complete with it, if something comes of it. */
  play(): Tune | undefined {
    const tag = chosen();
    const key = this.#keys.find(key => key.tag === tag);
    if (!key) return undefined;
    const rate = 2 ** (key.note / 12);
    const sound = sounds.note.instance(renderer);
    sound.rate.value = Math.min(Math.max(this.#rate ?? rate, rate / GLIDE), rate * GLIDE);
    void sound.rate.modulate(renderer, 50, rate);
    this.#rate = rate;
    this.#played.push(key.note);
    return pianosolutions.find(({ sequence, willActivate }) => endsWith(this.#played, sequence) && willActivate());
  }
}

/** Lets the player play until a tune has had its effect, or they have had enough. */
async function playPiano(): Promise<void> {
  // After the end of the story other music plays, over which no tune is heard. The room's own takes its place.
  const resume = isOver() ? hush() : undefined;
  if (resume) quickresume(true);
  const pianist = new Pianist();
  let tune: Tune | undefined;
  const press = () => {
    tune ??= pianist.play();
  };
  // The key that has brought the player here is still down.
  await renderer.post();
  interactKey.on('down', press);
  const start = renderer.time;
  let hasLeft = false;
  const leave = () => {
    hasLeft ||= renderer.time - start >= 500;
  };
  specialKey.on('down', leave);
  await renderer.when(() => {
    pianist.show();
    return hasLeft || tune !== undefined;
  });
  interactKey.off('down', press);
  specialKey.off('down', leave);
  if (tune) {
    await renderer.pause(500);
    await tune.script();
  } else sounds.note.stop();
  pianist.rest();
  if (!resume) return;
  game.music?.stop();
  game.music = null;
  resume();
}

export const piano = { piano: held(playPiano) } satisfies Scenes;

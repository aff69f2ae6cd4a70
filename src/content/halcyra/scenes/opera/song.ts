// The words come on the beat of the song, piece by piece, while the stage moves. The song itself tells the time.
import { content } from '#assets';
import { isKillingRoute } from '#content/common/story/run';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarUtils, type Provider } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

/** The first verse begins after so many seconds, and a line has a piece every half second. */
const START = 16;
const END = 80;
const BEAT = 0.5;
/** A verse has sixteen beats: its second line begins at the eighth, and each line fades when it has been sung. */
const VERSE = 16;
const SECOND = 7;
const FADES = [5, 14];

/** The last row of a line is above the heads on the stage. The one before it is so much higher. */
const ROW = 24;
/** How far apart the font itself puts its rows. */
const FONT_ROW = 28;
/** How close to the upper edge of the screen a line may begin. */
const EDGE = 4;
/** How much higher a line is for each pixel by which the camera has sunk. */
const LIFT = 1.2;

const GRAY = 0x959595;

/** A line of the song, and what the stage does with it. */
export interface Line {
  text: Provider<string>;
  play: () => unknown;
}

/** The song, and how much of it has been seen. */
class Concert {
  seconds = 0;
  readonly #song: KintarInstance;

  constructor(piece: KintarDaemon) {
    this.#song = piece.instance(renderer);
    renderer.on('tick', this.#tick);
  }

  #tick = () => {
    this.seconds += 1 / 30;
  };

  /** From now on it goes on by itself. */
  letGo(): void {
    renderer.off('tick', this.#tick);
  }

  stop = (): void => this.#song.stop();
}

/** The words over the stage. */
class Lyrics {
  readonly text = new KintarText({
    alpha: 0,
    fill: 0xffffff,
    fontFamily: content.fKorrisoft,
    fontSize: 32,
    position: { y: 60 },
    priority: -2,
    spacing: { x: 0, y: ROW - FONT_ROW },
    velocity: { x: 0.1 },
  });
  readonly #height = renderer.region[0].y ?? 0;
  #pieces: string[] = [];
  #rows = 1;

  constructor() {
    // While something is said at the bottom the camera sinks, and the heads are higher up.
    this.text.on('tick', () => {
      const sunken = (renderer.region[0].y ?? 0) - this.#height;
      this.text.offsets[0].y = Math.max(EDGE - this.text.position.y, -LIFT * sunken - ROW * (this.#rows - 1));
    });
  }

  begin(line: string): void {
    this.text.content = '';
    this.text.position.x = 40;
    this.#rows = line.split('\n').length;
    this.#pieces = line.split('|');
  }

  fade(): void {
    void this.text.alpha.modulate(renderer, 1000, 0);
  }

  async sing(): Promise<void> {
    const piece = this.#pieces.shift();
    if (piece === undefined) return;
    void this.text.alpha.modulate(renderer, 0, 1);
    for (const letter of piece) {
      this.text.content += letter;
      await renderer.pause(40);
    }
  }
}

/** Petals drift over the stage, or what is left of them. */
export class Petals {
  readonly #layer = new KintarObject({ position: { x: -180 }, priority: -1 });
  isFalling = true;

  constructor() {
    const layer = this.#layer;
    const isDead = isKillingRoute();
    layer.on('tick', () => {
      if (!this.isFalling || Math.random() >= 0.4) return;
      const speed = 2 + Math.random();
      const petal = new KintarSprite({
        // The words can be read through it.
        alpha: 0.5,
        anchor: 0,
        frames: [isDead ? content.iooADeadLeaf : content.iooASakuraLeaf],
        position: { x: 500 * Math.random(), y: -5 },
        spin: 3,
        tint: isDead ? GRAY : undefined,
        velocity: { x: 0.6 * speed, y: 0.8 * speed },
      });
      petal.on('tick', () => {
        if (petal.y > 245) layer.detach(petal);
      });
      layer.attach(petal);
    });
    renderer.attach('menu', layer);
  }

  clear(): void {
    renderer.detach('menu', this.#layer);
  }
}

/** What is left when the last verse has been sung. */
export interface Echo {
  stopMusic: () => void;
  clearWords: () => void;
}

/** Plays the whole song: `lines` has two for each verse. */
export async function singAlong(piece: KintarDaemon, lines: readonly Line[]): Promise<Echo> {
  const concert = new Concert(piece);
  const lyrics = new Lyrics();
  renderer.attach('menu', lyrics.text);
  for (let at = START, beat = 0; at <= END; at += BEAT, beat++) {
    await renderer.when(() => concert.seconds >= at);
    const step = beat % VERSE;
    const verse = Math.floor(beat / VERSE);
    const line = step === 0 ? lines[2 * verse] : step === SECOND ? lines[2 * verse + 1] : undefined;
    if (line) {
      lyrics.begin(KintarUtils.provide(line.text));
      line.play();
    } else if (FADES.includes(step)) lyrics.fade();
    void lyrics.sing();
  }
  concert.letGo();
  return { clearWords: () => renderer.detach('menu', lyrics.text), stopMusic: concert.stop };
}

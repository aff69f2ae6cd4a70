// Behind the lookout Shalloto rises, to whom nobody has ever listened.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content } from '#assets';
import { comesTo, say, still, wait } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { FEET, KintarObject, KintarSprite } from '#engine/scene';
import { instance, player, quickresume, sineWaver } from '#framework';
import { game, renderer, typer } from '#game/core';
import { ZorvaneMultivisualObject } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

/**
 * Plays the one meeting with the onion at the railing. meetShalloto checks the story, waits until
 * the player has walked up, and then runs listen, which builds the onion, lets it speak and sink,
 * and records that it has been met. Movement is split in two: the scene moves the onion's
 * position, while tick adds a slow bobbing on top. The speech depends on its order, since each
 * mood and each pause belongs to the text next to it.
 */
const text = halcyraText.a_halcyra;

/** An arm at that distance from the middle. The right one is the left one's mirror image. */
const arm = (x: number, side: 1 | -1, shown: 'ionAShallotoArmLeft' | 'ionAShallotoArmOut') =>
  new KintarSprite({ anchor: 1, frames: [content[shown]], position: { x }, scale: { x: side, y: 1 } });

/** An onion as large as a house. */
class Shalloto extends KintarObject {
  readonly #body = new ZorvaneMultivisualObject({}, { active: true, anchor: FEET });
  readonly #left = arm(-12, 1, 'ionAShallotoArmOut');
  readonly #right = arm(25, -1, 'ionAShallotoArmLeft');
  /**
   * Taken once at creation, so that the bobbing is timed from this onion's own beginning.
   */
  readonly #start = renderer.time;

  constructor() {
    super({
      area: renderer.area,
      filters: [new AdvancedBloomFilter({ bloomScale: 0.3, brightness: 1, quality: 10, threshold: 0.8 })],
      offsets: [0],
      position: { x: 170, y: 180 },
      priority: -5,
      scale: 2,
    });
    this.attach(this.#body, this.#left, this.#right);
    this.look('Kawaii');
  }

  override tick(): void {
    super.tick();
    // The bobbing goes into the offset and not into the position, because rise is changing the
    // position at the same time and the two would overwrite each other.
    this.offsets[0].y = sineWaver(this.#start, 4000, 0, 5);
  }

  look(mood: 'Kawaii' | 'Wistful' | 'Yhear'): void {
    this.#body.use(content[`ionAShalloto${mood}`]);
  }

  /**
   * A smaller y is higher up. The onion starts at 180, rises to 25 to speak, and goes back by way
   * of 90 to 180. Passing its own x keeps the movement vertical.
   */
  rise = (duration: number, y: number) => this.position.modulate(renderer, duration, { x: this.x, y });

  /** Puts both arms away, behind the railing. */
  async hideArms(): Promise<void> {
    // The new frame and the jump to the new x, ten lower, happen at once; only the way down to 50
    // is gradual. Both arms run together, so hiding them takes 750 and not twice that.
    const lower = ({ frames, position }: KintarSprite, x: number) => {
      frames[0] = content.ionAShallotoArmWave;
      position.set(x, position.y + 10);
      return position.modulate(renderer, 750, { x, y: 50 });
    };
    await Promise.all([lower(this.#left, -12.5), lower(this.#right, 12.5)]);
  }

  /** One last wave. */
  wave(): void {
    // Only the left arm comes back up, still with the frame that hideArms gave it. Nobody waits
    // for it, so the arm rises while the onion is already sinking.
    this.#left.position.x = 0;
    void this.#left.position.modulate(renderer, 750, { x: 0, y: 0 });
  }
}

async function speak(onion: Shalloto): Promise<void> {
  await onion.rise(3000, 25);
  await wait(1000);
  await say(...text.shalloto1);
  onion.look('Yhear');
  await onion.hideArms();
  await say(...text.shalloto1a);
  await wait(1000);
  onion.look('Wistful');
  await wait(2000);
  await say(...text.shalloto2());
  onion.look('Kawaii');
  await say(...text.shalloto2a());
  await wait(1000);
  onion.look('Wistful');
  await say(...text.shalloto3);
  await wait(1000);
  onion.look('Yhear');
  await say(...text.shalloto3a());
  onion.look('Wistful');
  await say(...text.shalloto4);
}

/** The river takes it back in the middle of the sentence. */
async function sink(onion: Shalloto): Promise<void> {
  // Not awaited on purpose: the sentence has to be running while the onion goes down, and
  // typer.reset cuts it off halfway, at a height of 90.
  void say(...text.shalloto4a);
  onion.wave();
  await onion.rise(2250, 90);
  typer.reset(true);
  await onion.rise(2250, 180);
  renderer.detach('below', onion);
}

async function listen(): Promise<void> {
  game.music?.stop();
  player.face = 'up';
  const onion = new Shalloto();
  renderer.attach('below', onion);
  await speak(onion);
  await sink(onion);
  // The counter is compared before it goes up, so 0 passes and 1 no longer does. It doesn't move
  // at all when Tavrin isn't along.
  if (isTavrinAlong() && SAVE.flag.n.ga_tavrinOnion++ < 1) await say(...text.shalloto4x);
  SAVE.data.b.shalloto = true;
  quickresume();
}

/** Shalloto waits for a player at the railing. One who comes by boat has startled it away. */
export async function meetShalloto(): Promise<void> {
  const { b, n } = SAVE.data;
  const state = halcyraStates.room('a_lookout');
  const isOut = instance('main', 'warpmarker') && !b.shalloto && !b.ubershortcut && n.plot < at.coreEnd;
  // The player has to start below 40 on the screen and then cross it, so one who already stands at
  // the railing sets nothing off. The active mark keeps a second call from waiting beside the
  // first.
  if (state.active || !isOut || player.y <= 40) return;
  state.active = true;
  const hasCome = await comesTo(() => player.y < 40);
  state.active = false;
  if (hasCome) await still(listen);
}

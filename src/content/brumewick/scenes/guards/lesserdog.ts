// Lesserdog comes up to the player. How he goes home depends on how he was treated.
import { content, sounds } from '#assets';
import { held, pictureWith, say } from '#content/common/stage';
import { isKilled } from '#content/common/story/run';
import { FEET, KintarObject, KintarSprite } from '#engine/scene';
import { battler, notifier, player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickGroups } from '../../battles';
import { brumewickText } from '../../text';
import { mourn } from './mourning';

/**
 * Brings Lesserdog up to the player, starts the battle, and sends him home with a neck as long as
 * the affection he got. meet() drives a Longdog, whose parts hang on one object, so that moving or
 * flipping it takes body, neck and head along. If he was killed, he is removed and mourn() ends
 * the scene instead.
 */
const text = brumewickText.a_brumewick;

/** The height of a piece of its neck, and where the neck begins. */
const PIECE = 11;
const SHOULDER = { x: -8, y: -16 };

/** The dog with as much neck as it needs. */
class Longdog {
  readonly dog = new KintarObject();
  readonly #neck = new KintarSprite({
    anchor: FEET,
    frames: [content.iooSExteriorLesserNeck],
    position: SHOULDER,
  });
  readonly #head = new KintarSprite({ anchor: FEET, frames: [content.iooSExteriorLesserHead] });

  constructor(position: { x: number; y: number }) {
    const body = new KintarSprite({ anchor: FEET, frames: [content.iooSExteriorLesser] });
    this.dog.position.set(position);
    this.dog.attach(body, this.#neck, this.#head);
    this.stretch(6);
    temporary(this.dog, 'main');
  }

  stretch(length: number): void {
    // A length of 6 scales the neck to about 0.55 and puts the head at y -13; a length of 31 gives
    // about 2.8 and -38.
    this.#neck.scale.y = length / PIECE;
    this.#head.position.set(SHOULDER.x - 3, SHOULDER.y - length + 9);
  }

  /** Trots somewhere, with a hop at each step. */
  async trot(x: number): Promise<void> {
    const { dog } = this;
    const hop = dog.offsets[0];
    const trot = () => {
      // Stays between 0 and -2, so the dog only ever rises from its path. The offset leaves the
      // position to step().
      hop.y = -Math.abs(Math.sin(dog.x / 5)) * 2;
    };
    dog.on('tick', trot);
    await dog.position.step(renderer, 2, { x, y: dog.y });
    dog.off('tick', trot);
    // The trot may end in the middle of a hop, and nothing else would bring the dog down.
    hop.y = 0;
  }
}

async function meet(): Promise<void> {
  const { n } = SAVE.data;
  // Moved on before anything is awaited, so lesserdog() starts nothing more while this plays.
  n.plot = at.lesserdog;
  player.face = 'right';
  const { x, y } = player.position;
  const small = new Longdog({ x: 345, y });
  await small.trot(x + 38);
  await renderer.pause(450);
  await say(...text.lesserdog1);
  void notifier(small.dog, true, 42);
  await renderer.pause(650);
  await battler.encounter(player, brumewickGroups.lesserdog, { notify: false });

  const affection = battler.volatile[0].vars.mercymod ?? 0;
  if (isKilled('brumewick_lesserdog')) {
    renderer.detach('main', small.dog);
    // Frostello has seen it.
    await content.ionSFrostelloShocked.load();
    // The frostello scene compares this very picture to choose its shocked lines. Without his
    // picture in the room nothing happens.
    pictureWith('s_frostello')?.use(content.ionSFrostelloShocked);
    return mourn('lesserdog');
  }
  // An affection of 100 gives a length of 31, and 0 leaves the neck at the 6 it began with.
  small.stretch(6 + affection / 4);
  await renderer.pause(650);
  if (affection > 0) sounds.appear.instance(renderer);
  small.dog.scale.x = -1;
  await small.trot(400);
  if (affection > 150) await say(...text.lesserdog2);
  renderer.detach('main', small.dog);
}

const scene = held(meet);

export const lesserdog = (): unknown => SAVE.data.n.plot < at.lesserdog && scene();

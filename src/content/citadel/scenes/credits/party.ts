// A party at which Quavra sings to her audience, and Vexalon has a new pair of legs.
import { content } from '#assets';
import { pictureOf, wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { KintarMath } from '#engine/core';
import { FEET, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { instance, instances, sineWaver, type Tag } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { Interlude } from './interlude';
import type { Reel } from './reel';
import { PHRASE_2 } from './songs';

/** One beat of the second song, in seconds. */
const BEAT = 60 / 134;

/** Quavra's song, by eighth notes. */
const tune = [...'11111010 11111111 11101110 11101110'].filter(note => note !== ' ').map(Number);

/** Quavra sings the melody, and a note leaves her now and then. */
class Singer {
  isSinging = true;
  /**
   * Ticks until the next note may leave her.
   */
  #rest = 0;

  constructor(
    readonly scene: Interlude,
    readonly singer: KintarObject,
  ) {
    const start = renderer.time;
    const figure = pictureOf(singer);
    figure.on('tick', () => {
      figure.offsets[0].y = sineWaver(start, 1000, -2, 2);
      const { seconds } = scene.reel;
      const sings = this.isSinging && seconds >= 8.625 * PHRASE_2;
      // Two eighths make a beat, and the 32 eighths of the tune repeat for as long as she sings.
      // At 61.8 seconds, just after she begins, 61.8 / 0.2239 gives 276, and 276 % 32 is 20, which
      // is a sung eighth.
      const note = sings && tune[Math.floor(seconds / (BEAT / 2)) % tune.length] === 1;
      const look = note ? content.ionFQuavraSing : content.ionFQuavra;
      if (figure.resources !== look) figure.use(look);
      // Silence sets the rest back to 0, so the first tick of the next sung eighth lets a note go
      // at once. After that the rest is 4, and another leaves on every fourth tick while she holds
      // on.
      if (!note) this.#rest = 0;
      else if (--this.#rest <= 0) this.#release();
    });
  }

  #release(): void {
    this.#rest = 4;
    const sway = (2 + 2 * Math.random()) * (Math.random() < 0.5 ? -1 : 1);
    const start = renderer.time;
    const note = new KintarSprite({
      anchor: 0,
      frames: [content.ionFQuavraNote],
      position: this.singer.position.subtract(0, 12),
      velocity: { y: -0.5 - 0.5 * Math.random() },
    });
    // The notes aren't given to the scene, so they have to remove themselves. Losing a sixtieth of
    // its alpha in each tick, a note is gone after about 60 ticks.
    note.on('tick', () => {
      note.offsets[0].x = sineWaver(start, 500, -sway, sway);
      note.alpha.value -= 1 / 60;
      if (note.alpha.value <= 0) renderer.detach('main', note);
    });
    renderer.attach('main', note);
  }
}

/** Legs that go up and come down again, by the eighths of a bar. */
const kicks = [
  [0, 0, 1, 1, 0, 0, 0, 0, 0],
  [0, 0, 0, 0, 0, 0, 1, 1, 0],
] as const;

function createDancer(x: number, y: number): KintarObject {
  const limb = (image: 'Arm' | 'Leg', side: 1 | -1) =>
    new KintarSprite({
      // A leg turns about the hip, which is the middle of its picture.
      anchor: image === 'Leg' ? 0 : FEET,
      frames: [content[`iocVexalonDance${image}`]],
      position: { y: image === 'Leg' ? -27.5 : 0 },
      scale: { x: side, y: 1 },
    });
  const legs = [limb('Leg', -1), limb('Leg', 1)];
  const arms = [limb('Arm', -1), limb('Arm', 1)];
  const body = new KintarSprite({ anchor: FEET, frames: [content.iocVexalonDanceBody] });
  const dancer = new KintarObject({ objects: [...legs, body, ...arms], position: { x, y } });
  let bar = 0;
  return dancer.on('tick', () => {
    // A bar of four beats takes BEAT * 4 * 30 ticks, about 53.7, which fits the song at 30 ticks a
    // second. The count goes on past 1, because the sway below needs two bars to come round.
    bar += 1 / (BEAT * 4 * 30);
    const part = bar % 1;
    // Nine values make eight steps, and the ninth equals the first, so the bar closes without a
    // jump. A quarter of the way through, the first leg is fully up at -50 and the second hangs at
    // 0.
    for (const [side, leg] of legs.entries())
      leg.rotation.value = (side ? 50 : -50) * KintarMath.linear(part, ...kicks[side]);
    for (const arm of arms) arm.position.x = -1 + 2 * KintarMath.wave(2 * part);
    dancer.position.x = x - 5 + 10 * KintarMath.wave((bar / 2) % 1);
  });
}

/** Ghosts and coins float, each in its own time, and the light goes with the beat. */
function stir(reel: Reel): void {
  for (const [order, { object }] of [...instances('main', 'floater')].entries()) {
    let age = 250 * order;
    // The height is taken once, before any tick, so that the floating stays around it and doesn't
    // drift.
    const { y } = object.position;
    object.on('tick', () => {
      age += KintarMath.FRAME;
      object.position.y = y - 2 * KintarMath.wave((age / 4000) % 1);
    });
  }
  const light = instance('above', 'light')?.object;
  light?.on('tick', () => {
    const beat = (reel.seconds / BEAT) % 1;
    // Up to 10 * PHRASE_2, about 71.6 seconds, the light dips softly in the middle of a beat. From
    // then on it climbs from 0.7 to 1 and falls back at the next beat.
    light.alpha.value = reel.seconds < 10 * PHRASE_2 ? KintarMath.linear(beat, 0.8, 0.7, 0.8) : 0.7 + 0.3 * beat;
  });
}

export async function celebrate(reel: Reel, ready: Promise<unknown>, seconds: number): Promise<void> {
  const scene = new Interlude(reel, {
    axis: 'y',
    outside: -160,
    seen: 120,
    sky: { count: 30, isSeen: (_, y) => y < 35, strip: [90, 234], way: 'up' },
    unseen: 280,
  });
  // Waits for a place in the song, given in phrases, less some seconds: at(10, 1) is 71.6 - 1,
  // about 70.6 seconds.
  const at = (phrases: number, before = 0) => reel.until(phrases * PHRASE_2 - before);
  // Who is on the map but not at the party has to go before the picture slides in.
  if (!isRescue()) instance('main', 'tavrin')?.destroy();
  const father = instance('main', 'drakedad')?.object;
  if (father) pictureOf(father).duration *= 2;
  stir(reel);
  const quavra = instance('main', 'quavra')?.object;
  const singer = quavra && new Singer(scene, quavra);

  const stage = instance('main', 'vexal');
  const star = stage?.picture;
  const cousin = SAVE.data.b.a_state_wendimoop ? 'Wendimoop' : '';
  const pose = (look: 'Microphone' | 'Point' | 'Pointthree' | 'Pointtwo') =>
    star?.use(content[`iocVexalon${look}${cousin}` as 'iocVexalonPoint']);
  if (star) {
    star.extrapolate = false;
    star.duration = 10;
  }
  pose('Microphone');

  await wait(1500);
  const guests = (['purrla', 'sullimoop'] as const).map((key, index) =>
    scene.show(key, { x: index ? 235 : 85, y: 200 }, { y: 180 }, { y: 220 }),
  );
  await wait(500);
  void quavra?.position.step(renderer, 2, { y: 38 });
  await at(9.625);
  pose('Pointthree');
  await at(9.75);
  pose('Pointtwo');
  await at(10, 1);
  for (const guest of guests) guest.isLeaving = true;
  // This comes after the wait above, though its number is smaller: 9.875 phrases are about 70.75
  // seconds, and ten phrases less one second are 70.64.
  await at(9.875);
  pose('Point');
  await at(10, 0.6);
  const white = scene.add('menu', new KintarRectangle({ alpha: 0, fill: 0xffffff, size: { x: 320, y: 160 } }));
  await white.alpha.modulate(renderer, 300, 1);
  // The figure is exchanged while the white is at its fullest, so nobody sees the old one vanish.
  // The dancer takes over its position, which has to be read before it is destroyed.
  if (stage) {
    const { x, y } = stage.object.position;
    stage.destroy();
    scene.add('main', createDancer(x, y));
  }
  const enable = (tag: Tag) => {
    for (const { object } of instances('main', tag)) pictureOf(object).enable();
  };
  enable('turntable');
  await wait(600);
  enable('animated');
  await white.alpha.modulate(renderer, 300, 0);
  await wait(400);
  const vexalon = scene.show('vexalon', { x: 160, y: 200 }, { y: 220 });
  // Three seconds before the end the card begins to leave, and a second later the singing stops,
  // which leaves about two seconds for the picture to slide away.
  await at(11.5, 3);
  vexalon.isLeaving = true;
  await wait(1000);
  if (singer) singer.isSinging = false;
  await scene.end(ready, seconds);
}

// A bench, and Nereth and Tessop, who have looked at each other from a distance for a very long time.

import { AdvancedBloomFilter } from 'pixi-filters';
import { content, type PictureKey, ShaderFilter, shaders } from '#assets';
import { picture } from '#content/common';
import { pictureWith, runTo, wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import { Interlude } from './interlude';
import type { Reel } from './reel';

/** Lets somebody walk, with so many ticks to a step. */
function pace(walk: KintarSprite, ticks: number): void {
  if (walk instanceof KintarAnimation) walk.extrapolate = false;
  walk.duration = ticks;
  walk.enable();
}

/** What the face of Nereth shows, by its frames. */
const face = { brave: 1, close: 2, bold: 3, red: 4, stunned: 5, glad: 6 };

/** Somebody who shows one picture after the other, always on the same spot. */
class Figure extends KintarObject {
  /**
   * An empty sprite stands here first, so that the constructor's call of wear already has
   * something to detach.
   */
  look: KintarSprite = new KintarSprite();

  constructor(
    key: PictureKey,
    x: number,
    y: number,
    readonly anchor = FEET,
  ) {
    super({ position: { x, y } });
    this.wear(key);
  }

  /**
   * Only the picture is exchanged. The figure keeps its place and whatever else is attached to it,
   * such as the head of Nereth, but a pace or a running walk belongs to the old picture and is
   * gone with it. The new one is returned so that the caller can start it.
   */
  wear(key: PictureKey): KintarSprite {
    this.detach(this.look);
    this.look = picture(key, { anchor: this.anchor });
    this.attach(this.look);
    return this.look;
  }
}

/** An onion of that size rises behind the bench, has a look, and understands. */
function createOnion() {
  const edge = new KintarValue(320);
  const window = new ShaderFilter(shaders.clipper, { minX: 0, medX: 160, maxX: 320, minY: 0, medY: 240, maxY: 480 });
  const onion = new Figure('ionAShallotoKawaii', 80, 240, { x: 0, y: -1 });
  onion.area = renderer.area;
  onion.filters = [new AdvancedBloomFilter({ bloomScale: 0.3, brightness: 1, quality: 10, threshold: 0.8 }), window];
  onion.scale.set(3);
  // The uniforms hold plain numbers, so the edge has to be carried over in each tick. Whoever
  // moves the edge from 320 to 0 thereby closes the window over the onion from the right, and medX
  // stays in the middle: at 200 it is 100.
  onion.on('tick', () => {
    window.uniforms.maxX = edge.value;
    window.uniforms.medX = edge.value / 2;
  });
  return { edge, onion };
}

export async function sitTogether(reel: Reel, ready: Promise<unknown>, seconds: number): Promise<void> {
  const scene = new Interlude(reel, {
    axis: 'x',
    outside: -160,
    seen: 160,
    sky: { count: 35, isSeen: (_, y) => y > 160, strip: [0, 168], way: 'up' },
    unseen: 320,
  });
  const vendor = pictureWith('niceguy');
  const captain = scene.add('main', new Figure('iocNerethSitred', 95, 150));
  const head = picture('iocNerethSithead', { anchor: FEET, priority: 1 });
  captain.attach(head);
  // The targets are places relative to the captain and do not add up, so nudge(0) brings the head
  // back from wherever it was.
  const nudge = (x: number, y = 0) => head.position.modulate(renderer, 250, { x, y });

  await wait(500);
  const scientist = scene.add('main', new Figure('iocTessopDown', 65, 0));
  pace(scientist.look, 5);
  let nereth: ReturnType<typeof scene.show> | undefined;
  void wait(1000).then(() => {
    nereth = scene.show('nereth', { x: 240, y: 80 }, { x: 260 });
  });
  await scientist.position.step(renderer, 3, { y: 140 });
  scientist.wear('iocTessopSit');
  // The sitting picture needs to be 5 lower than the walk's end at 140.
  scientist.position.y = 145;
  await wait(1000);
  const tessop = scene.show('tessop', { x: 240, y: 160 }, { x: 260 });
  head.index = face.brave;
  await wait(1500);

  // Nereth has never needed three tries for anything.
  captain.wear('iocNerethSitside');
  // With 95 and 65 this is 95 - 65 - 17.5 = 12.5, so the three tries end near 90.8, 86.7 and 82.5,
  // which is 17.5 beside Tessop.
  const distance = captain.position.x - scientist.position.x - 17.5;
  // Kept before the loop, because the position changes with each try and the thirds are all
  // counted from the first place.
  const start = captain.position.x;
  for (const part of [1, 2, 3]) {
    captain.look.enable();
    await captain.position.modulate(renderer, 500, { x: start - (distance * part) / 3 });
    captain.look.reset();
    await wait(1000);
  }
  head.index = face.close;
  await wait(1500);
  await nudge(2);
  scientist.wear('iocTessopSitdown');
  await wait(500);
  await nudge(0);
  head.index = face.bold;
  await nudge(-2, 2);
  const hearts = scene.add(
    'above',
    new KintarAnimation({ active: true, position: { x: 74, y: 116 }, resources: content.ieGay, velocity: { y: -0.5 } }),
  );
  // Not awaited: the hearts fade while they rise, and the faces go on changing meanwhile.
  void wait(500).then(() => hearts.alpha.modulate(renderer, 1000, 0));
  await wait(250);
  head.index = face.close;
  await nudge(0);
  await wait(1000);
  scientist.wear('iocTessopSitred');
  head.index = face.red;
  vendor?.use(content.ionSFrostelloShocked);
  await wait(1000);
  await runTo(scientist.look as KintarAnimation, 16);
  await wait(5000);

  const { edge, onion } = createOnion();
  scene.add('above', onion);
  // Awaited, unlike the way down, so that nobody is stunned before the onion is up.
  await onion.position.modulate(renderer, 3000, { y: 60 });
  head.index = face.stunned;
  scientist.wear('iocTessopSitonion');
  await wait(750);
  onion.wear('ionAShallotoWistful');
  await wait(1250);
  scientist.wear('iocTessopSit');
  head.index = face.glad;
  vendor?.use(content.ionSFrostelloHappi);
  void onion.position.modulate(renderer, 3000, { y: 240 });
  if (nereth) nereth.isLeaving = true;
  tessop.isLeaving = true;
  await wait(1000);
  if (isRescue()) {
    const friend = scene.add('main', new Figure('iocTavrinTrueDownSad', 80, 0));
    // Half the step of Tessop's walk goes with twice the ticks, 1.5 with 10 instead of 3 with 5,
    // so that the feet still fit the ground.
    pace(friend.look, 10);
    void friend.position.step(renderer, 1.5, { y: 60 }).then(() => friend.look.reset());
  }
  // This starts about a second after the onion begins to sink and takes half as long, so the
  // window is shut at about 2500 of the 3000 milliseconds, before the onion is all the way down.
  void edge.modulate(renderer, 1500, 0);
  await scene.end(ready, seconds);
}

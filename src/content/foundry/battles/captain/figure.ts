// Nereth, the captain, as she stands: parts that breathe, each in its own measure.
import { content } from '#assets';
import { helmetneth } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { notesOn } from './notes';

/** What the names of Nereth's pictures end with: in full armor, on the killing route, and else. */
export const formOf = (): 'Helmet' | 'Ex' | '' => (helmetneth() ? 'Helmet' : isKillingRoute() ? 'Ex' : '');

const still = (frame: KintarSprite['frames'][number]) =>
  new KintarSprite({ anchor: FEET, frames: frame ? [frame] : [] });

/** Nereth's head, which laughs and bows when a strike on the killing route amuses her. */
function createHead(entry: BattleEntry): KintarAnimation {
  const head = new KintarAnimation({ anchor: FEET, position: 0.5, resources: content.ibcNerethHead });
  let face = 0;
  const moveTo = (y: number) => {
    const way = y - head.position.y;
    head.position.y += Math.sign(way) * Math.min(Math.abs(way), 1);
  };
  head.on('tick', () => {
    const { CRAZYHEAD: state } = notesOn(entry);
    if (!state) return;
    const laughs = head.resources === content.ibcNerethLaugh;
    if (state === 1 && !laughs) {
      face = head.index;
      head.use(content.ibcNerethLaugh).enable();
    } else if (state > 1 && laughs) {
      head.use(content.ibcNerethHead).disable().index = face;
    }
    moveTo([0, -2, 2, 0.5][state]);
  });
  return head;
}

/** In Nereth's last form, light falls out of one eye and wanders. */
function createEyebeam(entry: BattleEntry): KintarSprite {
  const beam = new KintarSprite({
    active: true,
    anchor: { x: -1, y: 0 },
    frames: [content.ibcNerethEyebeam],
    position: { x: 5.5, y: -102 },
  });
  let start: number | undefined;
  beam.on('tick', () => {
    start ??= renderer.time;
    const flash = ((renderer.time - start) % 1600) / 1600;
    beam.rotation.value = sineWaver(start, 2500, -30, 30);
    beam.alpha.value = notesOn(entry).CRAZYHEAD ? 0 : Math.max(1 - 1.6 * flash, 0);
    beam.scale.x = 1 + flash;
  });
  return beam;
}

export class Captain extends KintarSprite {
  /** Milliseconds by which each tick sets Nereth's breath back. */
  readonly slowdown = new KintarValue();
  readonly hair: KintarAnimation;
  head: KintarSprite;
  readonly plate: KintarSprite;

  constructor(entry: BattleEntry) {
    const form = formOf();
    super({ anchor: FEET, frames: [content[`ibcNerethBoots${form}`]] });
    this.head = form === 'Helmet' ? still(content.ibcNerethHelmet) : createHead(entry);
    if (form === 'Ex') this.head.attach(createEyebeam(entry));
    this.hair = new KintarAnimation({
      active: true,
      anchor: FEET,
      objects: [this.head],
      resources: content[`ibcNerethHair${form}`],
    });
    const arm1 = still(content[`ibcNerethArm1${form}`]);
    const arm2 = still(content[`ibcNerethArm2${form}`]);
    this.plate = still(content[`ibcNerethChestplate${form}`]);
    const chest = new KintarObject({ objects: [arm1, arm2, this.plate] });
    const sheath = still(content[`ibcNerethSheath${form}`]);
    this.attach(this.hair, chest, sheath);

    let base = renderer.time;
    this.on('tick', () => {
      const { armswing, freeze, sb } = notesOn(entry);
      // While Nereth strikes, a separate `SwingingArm` is shown instead.
      arm2.alpha.value = armswing ? 0 : 1;
      if (freeze) return;
      base += this.slowdown.value;
      const time = (sb ?? renderer.time) - base;
      const breath = KintarMath.wave((time % 1000) / 1000);
      this.hair.position.y = 0.25 - 3.5 * breath;
      chest.position.y = 1 - 3 * breath;
      sheath.position.y = 1 - 2.5 * breath;
      arm1.position.set(-KintarMath.wave((time % 500) / 500), -2 * breath);
      arm2.position.x = 2 - 2 * breath;
    });
  }

  /** Nereth takes off what she has hidden behind, and shows her face. */
  bareHead(entry: BattleEntry): KintarSprite {
    this.hair.detach(this.head);
    this.head = createHead(entry);
    this.hair.attach(this.head);
    this.plate.frames = [content.ibcNerethChestplate];
    return this.head;
  }
}

export const figureOf = (entry: BattleEntry): Captain => entry.figureAs(Captain);

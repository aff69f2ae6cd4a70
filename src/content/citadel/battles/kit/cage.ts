// Spears against a heart that leaps from column to column, and has a shield against what comes from above and below.
import { content } from '#assets';
import { createShield, nrtKeyHandler, nrtSpear, nrtState, type SpearColor, type SpearOptions } from '#content/common';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { keys, renderer } from '#game/core';

/** The picture of the cage, with the shield. It moves with the heart. */
export const nrtCageSpecial = new KintarSprite({
  alpha: 0,
  anchor: 0,
  frames: [content.ibcNerethCageHoriz],
  objects: [createShield()],
  priority: 0.2,
  scale: 0.5,
});
nrtCageSpecial.on('tick', () => void nrtCageSpecial.position.set(battler.SOUL.position));

/** The sides to which the shield can be turned. */
export const nrtDirsSpecial = ['up', 'down'] as const;

export function nrtTickerSpecial(): void {
  nrtState.time++;
}

export interface CageNotes {
  /** Whether the attack goes on. */
  b: boolean;
  shield: (typeof nrtDirsSpecial)[number];
}

export interface SpearThrower {
  spawn: (
    color: SpearColor,
    side: CageNotes['shield'],
    speed: number,
    damage?: number,
    options?: SpearOptions,
  ) => Promise<boolean>;
  wait: (ms: number) => Promise<void>;
  /** The attacks that have to be over before the cage opens. */
  list: Promise<unknown>[];
}

/** Puts the box back where the menu needs it, and lets what is behind it be seen again. */
export type CloseCage = (atOnce?: boolean) => Promise<void>;

const TALL = { menu: 65, cage: 36 };
const HEIGHT = { menu: 160, cage: 120 };
const WIDTH = { menu: 282.5, cage: 100 };

/** Plays a script of spears in the cage, before a dark `overlay`. `finish` is given what closes it. */
export async function nrtSequenceSpecial(
  script: (thrower: SpearThrower) => Promise<unknown>,
  notes: CageNotes,
  overlay: KintarObject,
  finish: (close: CloseCage) => Promise<unknown>,
  factor = 1,
): Promise<void> {
  const { box, shadow, SOUL } = battler;
  const [shield] = nrtCageSpecial.objects;
  nrtState.time = nrtState.belltimer = 0;
  box.priority.value = 0.2;
  shadow.priority.value = 0.3;
  renderer.on('tick', nrtTickerSpecial);
  notes.shield = 'up';
  shield.rotation.value = 270;

  void overlay.alpha.modulate(renderer, 300, 0.8);
  await box.size.modulate(renderer, 300, { x: WIDTH.cage, y: TALL.menu });
  nrtCageSpecial.area = renderer.area;
  nrtCageSpecial.filters = [battler.clipFilter];
  renderer.attach('menu', nrtCageSpecial);
  void nrtCageSpecial.alpha.modulate(renderer, 150, 1);
  await Promise.all([
    box.size.modulate(renderer, 150, { y: TALL.cage }),
    box.position.modulate(renderer, 150, { y: HEIGHT.cage }),
  ]);
  for (const { position } of [SOUL, shadow]) position.set(box.position);
  SOUL.alpha.value = 1;

  const turn = nrtKeyHandler(nrtCageSpecial, notes);
  for (const side of nrtDirsSpecial) keys[`${side}Key`].on('down', turn);
  const list: Promise<unknown>[] = [];
  await script({
    list,
    spawn(color, side, speed, damage = 4, options = {}) {
      if (!notes.b) return Promise.resolve(true);
      const spear = nrtSpear(color, side, speed * factor, damage, options);
      list.push(spear);
      return spear;
    },
    async wait(ms) {
      if (notes.b) await renderer.pause(ms / factor);
    },
  });
  await Promise.all(list);
  for (const side of nrtDirsSpecial) keys[`${side}Key`].off('down', turn);
  void nrtCageSpecial.alpha.modulate(renderer, 150, 0).then(() => {
    renderer.detach('menu', nrtCageSpecial);
    nrtCageSpecial.area = undefined;
    nrtCageSpecial.filters = [];
  });

  await finish(async (atOnce = false) => {
    SOUL.alpha.value = 0;
    if (atOnce) {
      box.position.y = HEIGHT.menu;
      box.size.set(WIDTH.menu, TALL.menu);
      renderer.detach('menu', overlay);
    } else {
      await Promise.all([
        box.size.modulate(renderer, 150, { y: TALL.menu }),
        box.position.modulate(renderer, 150, { y: HEIGHT.menu }),
      ]);
      void overlay.alpha.modulate(renderer, 300, 0).then(() => renderer.detach('menu', overlay));
      await box.size.modulate(renderer, 300, { x: WIDTH.menu });
    }
    renderer.off('tick', nrtTickerSpecial);
    box.priority.value = 0;
    shadow.priority.value = 1000.1;
  });
}

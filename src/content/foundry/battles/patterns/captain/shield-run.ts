// Nereth's turn against the green heart: it stands in its cage, and spears come from four sides.
import {
  nrtCage,
  nrtKeyHandler,
  nrtSpear,
  nrtState,
  nrtTicker,
  type SpearColor,
  type SpearSide,
  shieldAngles,
} from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import { keys, renderer } from '#game/core';
import { type Notes, notesOn } from '../../captain/notes';

export interface Thrower {
  /** Throws a spear, and tells whether the heart has come through unhurt. */
  spawn: (color: SpearColor, side: SpearSide, speed: number, damage?: number) => Promise<boolean>;
  pause: (ms: number) => Promise<void>;
}

/** Fades the menu, and puts the heart into its cage in the middle of the screen. */
async function cageHeart(): Promise<void> {
  const { SOUL, box } = battler;
  void battler.alpha.modulate(renderer, 300, 0.2);
  await box.size.modulate(renderer, 300, { x: 36, y: 65 });
  renderer.attach('menu', nrtCage);
  void nrtCage.alpha.modulate(renderer, 150, 1);
  await Promise.all([
    box.size.modulate(renderer, 150, { x: 36, y: 36 }),
    box.position.modulate(renderer, 150, { x: 160, y: 120 }),
  ]);
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
}

async function openMenu(): Promise<void> {
  const { SOUL, box } = battler;
  battler.dodging = false;
  SOUL.alpha.value = 0;
  await Promise.all([
    box.size.modulate(renderer, 150, { x: 36, y: 65 }),
    box.position.modulate(renderer, 150, { x: 160, y: 160 }),
  ]);
  void battler.alpha.modulate(renderer, 300, 1);
  await box.size.modulate(renderer, 300, { x: 282.5, y: 65 });
}

/** Nereth strikes the heart, which changes its color. On the killing route and in phase 5 nobody can flee. */
async function strikeHeart(): Promise<void> {
  const notes = notesOn(battler.volatile[0]);
  await renderer.pause(250);
  notes.armswing = true;
  await renderer.when(() => !notes.armswing);
  if (isKillingRoute() || notes.phase === 5) battler.flee = false;
}

/** A factor on all that Nereth does against the green heart. */
export const paceOf = ({ speed }: Notes): number => (speed - 1) * 0.75 + 1;

/**
 * Plays a run of spears, quicker or slower as Nereth is. With `swing` she strikes the heart afterwards. A player who
 * comes through the first lesson unhurt needs no other.
 */
export async function nrtSequence(
  swing: boolean,
  script: (spawn: Thrower['spawn'], pause: Thrower['pause']) => Promise<unknown>,
): Promise<void> {
  const [entry] = battler.volatile;
  const notes = notesOn(entry);
  const { box } = battler;
  const shield = nrtCage.objects[0];
  const turns = [keys.upKey, keys.leftKey, keys.rightKey, keys.downKey];
  nrtState.time = nrtState.belltimer = 0;
  box.metadata.alpha = 1;
  renderer.on('tick', nrtTicker);
  notes.shield = 'up';
  shield.rotation.value = shieldAngles.up;
  await cageHeart();

  const turn = nrtKeyHandler(nrtCage);
  for (const key of turns) key.on('down', turn);
  const factor = paceOf(notes);
  const spears: Promise<boolean>[] = [];
  await script(
    (color, side, speed, damage) => {
      const spear = nrtSpear(color, side, speed * factor, damage);
      spears.push(spear);
      return spear;
    },
    ms => renderer.pause(ms / factor),
  );
  const isClean = (await Promise.all(spears)).every(Boolean);
  if (notes.phase === 0 && isClean) Object.assign(notes, { phase: 1, turns: 0 });
  for (const key of turns) key.off('down', turn);

  void nrtCage.alpha.modulate(renderer, 150, 0).then(() => renderer.detach('menu', nrtCage));
  if (swing) await strikeHeart();
  await openMenu();
  renderer.off('tick', nrtTicker);
  entry.container.tint = undefined;
  box.metadata.alpha = undefined;
}

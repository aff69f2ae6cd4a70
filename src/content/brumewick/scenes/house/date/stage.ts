// What happens around Osbrick on his date, and what he does with it.
import { content, sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { battler, choicer } from '#framework';
import { renderer } from '#game/core';

export const narrate = (lines: string[]): Promise<void> => battler.human(...lines);

/** Puts something on the stage that the end of the date takes away again, if nobody has before. */
export function bring(...things: KintarObject[]): void {
  renderer.attach('menu', ...things);
  for (const thing of things) battler.garbage.push(['menu', thing]);
}

/** Osbrick puts on one thing after the other, out of sight, and quickly. */
export async function rummage(): Promise<void> {
  for (const rate of [0.8, 1, 1.2, 1.4]) {
    sounds.equip.instance(renderer).rate.value = rate;
    await renderer.pause(850 / 4);
  }
}

/** Two people, four bites, while the song fades. */
export async function eat(): Promise<void> {
  for (let bite = 0; bite < 4; bite++) {
    sounds.swallow.instance(renderer).rate.value = bite % 2 ? 1 : 1.3;
    await renderer.pause(1500 / 4);
  }
}

export const moveBox = (place: PlainPoint, size: PlainPoint) =>
  Promise.all([battler.box.position.modulate(renderer, 1000, place), battler.box.size.modulate(renderer, 1000, size)]);

/** Asks the player, and tells whether they gave the first answer. */
export async function agrees(question: string[]): Promise<boolean> {
  await narrate(question);
  return choicer.result === 0;
}

/** The window of Osbrick's room doesn't shut. Gives what parts the fog again. */
export function letFogIn(): () => void {
  const banks = [-1, 1].map(side => {
    const bank = new KintarSprite({
      alpha: 0.8,
      anchor: 0,
      frames: [content.iooSFog],
      position: { x: 160 + 320 * side, y: 70 + 20 * side },
      scale: { x: side, y: 1 },
    });
    void bank.position.modulate(renderer, 1500, { x: 160 + 50 * side, y: bank.y });
    return bank;
  });
  bring(...banks);
  return () => {
    for (const bank of banks) void bank.position.modulate(renderer, 500, { x: 160 + 400 * bank.scale.x, y: bank.y });
  };
}

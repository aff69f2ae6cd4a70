import { battler } from '#framework';
import { typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { dummyNotes, isGlad } from './notes';
import { puppetOf } from './puppet';

/** For the codes in the mad dummy's lines: x1 to x6 change its face while it speaks. */
export function maddummyFaceHeader(code: string): void {
  const face = /^x([1-6])$/.exec(code);
  if (face) dummyNotes(battler.volatile[0]).face = Number(face[1]) - 1;
}

/** The glad one speaks from where it stands. */
const gladBubble = { x: 147.5, y: 67 };

/** The dummy has its say. The mad one comes to rest meanwhile. */
export async function say(entry: BattleEntry, lines: string[]): Promise<void> {
  const movement = puppetOf(entry)?.movement;
  if (isGlad() || !movement) {
    await battler.monster(false, gladBubble, battler.bubbles.dummy, ...lines);
    return;
  }
  const [center, { intensity }] = [movement.center.clone(), movement];
  movement.center.set(0);
  movement.intensity = 0;
  typer.magic = battler.ghost_magic;
  await battler.monster(false, entry.container.position.add(18, -53), battler.bubbles.sullimoop, ...lines);
  movement.center.set(center);
  movement.intensity = intensity;
  dummyNotes(entry).face = 0;
}

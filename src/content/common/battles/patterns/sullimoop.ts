import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import { sullCry } from '../../kit';

const falling = { cut: true, harmful: true };

/** Sullimoop weeps to the end of the turn. */
async function weep(): Promise<void> {
  for (let pair = 0; pair < 10; pair++) {
    if (pair > 0) await renderer.pause(550);
    sullCry(falling);
  }
  await battler.turnTimer(1500);
}

/** Sullimoop weeps a little, fades away and weeps elsewhere; the box follows him half the way. */
async function wander(): Promise<void> {
  const [{ container }] = battler.volatile;
  for (let pass = 1; pass <= 5; pass++) {
    for (let pair = 0; pair < 3; pair++) {
      sullCry(falling);
      await renderer.pause(400);
    }
    await container.alpha.modulate(renderer, 300, 0);
    const others = [100, 160, 220].filter(x => x !== container.x);
    container.position.x = pass < 5 ? others[rng.attack.int(others.length)] : 160;
    await battler.box.position.modulate(renderer, 500, { x: 160 + (container.x - 160) / 2 });
    await container.alpha.modulate(renderer, 300, 1);
  }
  await battler.turnTimer();
}

/** Sullimoop doesn't attack in this turn. A note with a sad face is shown instead. */
async function excuse(): Promise<void> {
  const note = new KintarSprite({ anchor: 0, frames: [content.ibcSullimoopSad], scale: 0.5 });
  const tremble = () => 160 + Math.random() * 2 - 1;
  note.on('tick', () => void note.position.set(tremble(), tremble()));
  renderer.attach('menu', note);
  await renderer.pause(3000);
  renderer.detach('menu', note);
}

/** Sullimoop has come from far above, and weeps on the heart below. */
async function flood(): Promise<void> {
  for (let pair = 0; pair < 15; pair++) {
    sullCry({ ...falling, y: -20 });
    await renderer.pause(200);
  }
  await battler.turnTimer(500);
}

/** What the ghost does for a turn, or in passing: to smile lets two tears rise, to sniff lets two fall. */
export const sullimoop = {
  excuse,
  weep,
  wander,
  smile: () => sullCry({ float: true }),
  sniff: () => sullCry(),
  flood,
};

// The choice between FIGHT and MERCY after Zimble's defeat, by the buttons that every battle has.
import { content, sounds } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { keys, renderer } from '#game/core';

const HEIGHT = 176;
/** Where the heart goes, seen from the middle, and how many ticks that takes. */
const ASIDE = 62;
const SLIDE = 3;

/** Waits until the player has chosen one of them, and tells whether it was mercy. Nothing is chosen beforehand. */
export async function chooseMercy(): Promise<boolean> {
  const button = (resources: KintarAnimation['resources'], side: -1 | 1) =>
    new KintarAnimation({
      alpha: 0,
      anchor: 0,
      metadata: { auto: false },
      position: { x: 160 + side * ASIDE, y: HEIGHT },
      resources,
      scale: 0.5,
    });
  const buttons = [button(content.ibuFight, -1), button(content.ibuMercy, 1)];
  const heart = new KintarAnimation({
    active: true,
    alpha: 0,
    anchor: 0,
    position: { x: 160, y: HEIGHT },
    resources: content.ibcZimbleHeart1,
    scale: 0.5,
    tint: 0xff0000,
  });
  let side = 0;
  let chosen = false;
  const go = (way: -1 | 1) => () => {
    if (side === way || chosen) return;
    side = way;
    sounds.menu.instance(renderer);
    for (const [index, button] of buttons.entries()) button.index = index === (way + 1) / 2 ? 1 : 0;
    void heart.position.modulate(renderer, SLIDE * (100 / 3), { x: 160 + way * ASIDE - 36 });
  };
  const [left, right] = [go(-1), go(1)];
  const confirm = () => {
    chosen ||= side !== 0;
  };
  renderer.attach('menu', ...buttons, heart);
  await Promise.all([...buttons, heart].map(({ alpha }) => alpha.modulate(renderer, 1200, 1)));
  keys.leftKey.on('down', left);
  keys.rightKey.on('down', right);
  keys.interactKey.on('down', confirm);
  await renderer.when(() => chosen);
  keys.leftKey.off('down', left);
  keys.rightKey.off('down', right);
  keys.interactKey.off('down', confirm);
  sounds.select.instance(renderer);
  await Promise.all([...buttons, heart].map(({ alpha }) => alpha.modulate(renderer, 600, 0)));
  renderer.detach('menu', ...buttons, heart);
  return side === 1;
}

import { type AnimationKey, content, sounds } from '#assets';
import { KintarAnimation, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { keys, renderer } from '#game/core';
import { SAVE } from '#game/save';

/** The strips; in one of them the pictures move by themselves. */
export const comics = {
  nebblerA: { pages: 'ieNebblerA', moves: false },
  nebblerB: { pages: 'ieNebblerB', moves: false },
  nebblerC: { pages: 'ieNebblerC', moves: true },
} as const satisfies Record<string, { pages: AnimationKey; moves: boolean }>;

export type Comic = keyof typeof comics;

export const holdsGum = (comic: Comic): boolean => comic === 'nebblerB' && !SAVE.data.b.stargum;

/** How far from the middle the arrows stand, and how far one springs aside when its page is turned to. */
const ARROW = 80;
const SPRING = 3;

/** Shows a comic until the player puts it away. */
export async function showComic(comic: Comic): Promise<void> {
  const { pages, moves } = comics[comic];
  const page = new KintarAnimation({ active: moves, anchor: 0, resources: content[pages] });
  const sheet = new KintarRectangle({
    anchor: 0,
    fill: 0xffffff,
    objects: [page],
    position: { x: 160, y: 120 },
    size: { x: 89, y: 206 },
  });
  const night = new KintarRectangle({ alpha: 0.7, fill: 0, size: { x: 320, y: 240 } });
  const viewer = new KintarObject({ objects: [night, sheet] });
  if (holdsGum(comic)) sheet.attach(gumOn(page));
  const close = moves ? undefined : addArrows(sheet, page);
  renderer.attach('menu', viewer);
  // These keys also work the menu that is still open, so they count only after it has closed.
  await renderer.post();
  await Promise.race([keys.interactKey, keys.specialKey].map(key => key.on('down')));
  close?.();
  renderer.detach('menu', viewer);
}

/** The gum sticks to the first page. */
function gumOn(page: KintarAnimation): KintarSprite {
  const gum = new KintarSprite({ anchor: 0, frames: [content.ieNebblerBGum] });
  return gum.on('tick', () => {
    gum.alpha.value = page.index === 0 ? 1 : 0;
  });
}

/** Lets the player turn the pages, until the returned function is called. */
function addArrows(sheet: KintarRectangle, page: KintarAnimation): () => void {
  const ends = ([-1, 1] as const).map(side => {
    const arrow = new KintarSprite({
      anchor: 0,
      frames: [content.ieNebblerArrow],
      position: { x: side * ARROW },
      scale: { x: side },
    });
    const leadsOn = () => page.frames[page.index + side] !== undefined;
    let sprung = false;
    arrow.on('tick', () => {
      arrow.alpha.value = leadsOn() ? 1 : 0.5;
      const way = side * (arrow.position.x - side * ARROW);
      if (sprung) arrow.position.x += side;
      else if (way > 0) arrow.position.x -= side;
      if (way + 1 >= SPRING) sprung = false;
    });
    const turn = () => {
      if (keys.altKey.active() || !leadsOn()) return;
      page.index += side;
      sprung = true;
      sounds.menu.instance(renderer);
    };
    const key = side < 0 ? keys.leftKey : keys.rightKey;
    key.on('down', turn);
    sheet.attach(arrow);
    return () => key.off('down', turn);
  });
  return () => {
    for (const end of ends) end();
  };
}

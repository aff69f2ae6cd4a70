// Everybody whom the player has met goes by, and between them a few who have got on with their lives.

import { ColorMatrixFilter } from 'pixi.js';
import { content, inventories, music } from '#assets';
import { sayBelow, wait, wakeRested } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { frontEnder, quickresume, teleport } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { citadelText } from '../../text';
import { sitTogether } from './bench';
import { drive } from './car';
import { comeHome } from './family';
import { celebrate } from './party';
import { assetsOf, Reel } from './reel';
import { brumewick, foundry, halcyra, outlands } from './roles';
import { PHRASE_1, PHRASE_2, PHRASE_3 } from './songs';
import { makeWindow } from './window';

const { extra } = systemsText;
const story = citadelText.a_citadel.story;

/** The name of the film, over the sky of the title. */
function showTitle({ page }: Reel): void {
  page.attach(
    frontEnder.createBackground(),
    new KintarSprite({ frames: [content.ieSplashForeground], position: { y: -20 } }),
    new KintarText({ anchor: 0, content: extra.final_frontier.header, fontSize: 24, position: { x: 160, y: 160 } }),
  );
}

/** Where in the third song its last line begins, and where it is over, in seconds. */
const LAST_LINE = 35.85;
const OVER = 47.72;
const LAST_PICTURE = 17;

/** The legend has one more picture. It grows old while one looks at it. */
async function showEnd(reel: Reel): Promise<void> {
  const { page } = reel;
  const old = new ColorMatrixFilter();
  old.sepia(false);
  // Makes the same picture in the same place, unseen at first, so that two of them can be laid
  // over each other with different filters.
  const paint = (filters: ColorMatrixFilter[] = []) =>
    new KintarAnimation({
      alpha: 0,
      anchor: { x: 0 },
      area: renderer.area,
      filters,
      index: LAST_PICTURE,
      position: { x: 160, y: 66.5 },
      resources: content.ieStory,
    });
  const picture = paint();
  page.attach(picture);
  await picture.alpha.modulate(renderer, 3000, 1);
  await wait(3000);
  const memory = paint([old]);
  page.attach(memory);
  await memory.alpha.modulate(renderer, 3000, 1);
  // The plain picture stays until the sepia one has fully covered it; taken away sooner, it would
  // let the black show through during the change.
  page.detach(picture);
  // The two fades and the pause before this take about 9 seconds. The family's scene aims to end
  // at 2 * PHRASE_3, about 24.9 seconds, so they are over at about 34, before the last line
  // begins.
  await reel.until(LAST_LINE);
  page.attach(
    new KintarText({
      anchor: 0,
      content: extra.end1,
      fontSize: 8,
      position: { x: 160, y: 275 },
      scale: { x: 6, y: 10 },
    }),
  );
  // The time is worked out from what is left of the song, so the page stops at OVER even if it set
  // out late. From 35.85 there are 11.87 seconds left, which makes 11870 milliseconds.
  await page.position.modulate(renderer, 1000 * (OVER - reel.seconds), { y: -120 });
  await wait(5000);
}

const voice = new KintarInventory(inventories.idcTavrinTrue, content.avTavrin);

/** The door of the new home. */
async function arrive({ cover }: Reel): Promise<void> {
  const talk = async () => {
    // Without the rescue the second entry is just false, which Promise.all takes as already done,
    // and no voice is loaded.
    await Promise.all([wait(2000), isRescue() && voice.load()]);
    if (!isRescue()) return;
    const { figure, view } = makeWindow();
    // The window hangs on the cover and not on the page, which rollCredits has detached by now.
    // The cover still hides the room that the teleport brings in.
    cover.attach(view);
    void view.alpha.modulate(renderer, 500, 1);
    const lines = [story.returnofveyra1, story.returnofveyra2, story.returnofveyra3, story.returnofveyra4];
    for (const [index, line] of lines.entries()) {
      await sayBelow(...line);
      if (index === 0) void figure.alpha.modulate(renderer, 1000, 1);
      // Three seconds of fading fit into the four seconds of waiting below, so the window is dark
      // before the talk ends.
      if (index === 3) void view.alpha.modulate(renderer, 3000, 0);
      await wait([1500, 1500, 1000, 4000][index]);
    }
    voice.unload();
  };
  await Promise.all([talk(), teleport('_frontier1', 'left', 233, 176, { cutscene: true, fade: false, fast: true })]);
}

/** From the black behind the hangar to the new home. */
export async function rollCredits(): Promise<void> {
  // The order of these inventories is that of the pages. Each is loaded before its page rolls and
  // unloaded after it, so a new page has to keep the indices below in step.
  const cast = [outlands, brumewick, foundry, halcyra].map((roles, index) => assetsOf(roles, `frAssets${index + 1}`));
  await Promise.all([content.ieSplashForeground.load(), content.amCredits1.load(), wait(4000)]);
  const reel = new Reel();
  showTitle(reel);
  renderer.alpha.value = 1;
  // The promise ends when the song stops, and it is kept for the roll of the second page. Since
  // play also sets the clock to zero, every time given to until counts from the song that was
  // started last.
  const first = reel.play(music.credits1);
  await Promise.all([cast[0].load(), reel.until(PHRASE_1)]);

  await reel.roll({ next: '_credits1', roles: outlands, speed: 0.875, x: 160, y: 280 }, reel.until(5 * PHRASE_1));
  cast[0].unload();
  content.ieSplashForeground.unload();
  await drive(reel, cast[1].load(), 7 * PHRASE_1);

  const second = content.amCredits2.load();
  // The turn waits until the page is above -790. The dog's name is at 900 on its page, so it then
  // stands at 110 on the screen.
  await reel.roll(
    {
      next: '_credits2',
      roles: brumewick,
      speed: 1.1,
      turns: [{ below: -790, isFor: true, key: 'lesserdog', mark: 'creditstretch' }],
      x: 160,
      y: 120,
    },
    Promise.all([second, first]),
  );
  // The first song has stopped, because the roll above waited for it; its sound and the page's
  // figures can go.
  cast[1].unload();
  content.amCredits1.unload();
  const middle = reel.play(music.credits2);
  await sitTogether(reel, cast[2].load(), 4 * PHRASE_2);

  await reel.roll({ next: '_credits3', roles: foundry, speed: 0.875, x: 160, y: 120 }, reel.until(8 * PHRASE_2));
  cast[2].unload();
  await celebrate(reel, cast[3].load(), 11.5 * PHRASE_2);

  const third = content.amCredits3.load();
  await reel.roll(
    {
      next: '_credits4',
      roles: halcyra,
      speed: 0.875,
      turns: [
        { below: -130, isFor: true, key: 'rg', mark: 'spew' },
        { below: -1375, isFor: false, key: 'yurvoel', mark: 'fade' },
      ],
      x: 160,
      y: 340,
    },
    Promise.all([third, middle]),
  );
  cast[3].unload();
  content.amCredits2.unload();
  const last = reel.play(music.credits3);
  // The pictures for the ending are loaded behind this scene, which doesn't end until they are
  // there.
  await comeHome(reel, content.ieStory.load(), 2 * PHRASE_3);

  await showEnd(reel);
  await Promise.all([reel.page.alpha.modulate(renderer, 5000, 0), last]);
  content.ieStory.unload();
  content.amCredits3.unload();
  renderer.detach('menu', reel.page);
  SAVE.data.b.freedom = true;
  await arrive(reel);
  wakeRested();
  quickresume(true);
  // This fade isn't awaited: the player is free again while the cover is still going, and it is
  // detached once it can't be seen.
  void reel.cover.alpha.modulate(renderer, 3000, 0).then(() => renderer.detach('menu', reel.cover));
}

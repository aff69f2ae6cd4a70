// Tindralo, on which everybody in Halcyra tells what has just happened.
import { content, sounds } from '#assets';
import { pms } from '#content/common';
import type { Scenes } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import { KintarText } from '#engine/text';
import { menuBox } from '#framework';
import { atlas, events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../states';
import { tessopPhoneDisplay } from '../story';
import { halcyraText } from '../text';

/** The most letters that fit the banner. */
const LENGTH = 33;
const SLIDE = 900;
const STAY = 2000;

type Post = keyof typeof halcyraText.m_halcyra.sidebarCellPms3;

/**
 * Own keys only, so an inherited name such as `toString` is no post.
 */
const isPost = (key: string): key is Post => Object.hasOwn(halcyraText.m_halcyra.sidebarCellPms3, key);

/** Adds a post to the feed, and announces it at the top of the screen. */
export async function notify(post: string): Promise<void> {
  const { b, n, s } = SAVE.data;
  const isOnline = !b.bad_lizard && n.plot < at.operaEnd && !hasTessopTurnedAway() && tessopPhoneDisplay();
  // A post that is listed already ends here, with neither sound nor banner.
  if (!isOnline || !isPost(post) || pms().includes(post)) return;
  // Keys are joined by commas, the first without one: `a`, then `a,b`. A key must therefore
  // contain no comma.
  s.pms = s.pms ? `${s.pms},${post}` : post;

  sounds.textnoise.instance(renderer);
  const memory = halcyraStates.script('notifier');
  // A newer post takes the place of a banner still on screen. The call that showed the old one
  // runs on until its own race ends.
  if (memory.infobox) renderer.detach('menu', memory.infobox);
  const author = KintarUtils.provide(halcyraText.m_halcyra.sidebarCellPms3[post].author);
  const words = new KintarText({
    content: halcyraText.a_halcyra.story.status.replace('$(x)', author).slice(0, LENGTH),
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 11, y: 9 },
    spacing: { y: 5 },
    stroke: -1,
  });
  const banner = menuBox(32, 10, 566, 64, 6, { objects: [words] });
  const rest = banner.position.y;
  // The banner starts higher than the screen by its own height, so its resting place is read
  // before that is overwritten.
  const above = -banner.size.y;
  banner.position.y = above;
  renderer.attach('menu', banner);
  memory.infobox = banner;

  let isOver = false;
  const show = async () => {
    await banner.position.modulate(renderer, SLIDE, { y: rest }, { y: rest });
    await renderer.pause(STAY);
    await banner.position.modulate(renderer, SLIDE, { y: rest }, { y: above });
  };
  // Undisturbed, the banner takes 900 + 2000 + 900 = 3800 ms. A teleport, a battle or opening a
  // sidebar cuts that short; `show()` then still runs to its end, on a banner already detached.
  await Promise.race([
    show(),
    events.on('teleport'),
    events.on('battle'),
    renderer.when(() => isOver || Boolean(atlas.target?.includes('sidebar'))),
  ]);
  // Makes the condition above come true, so that it isn't waited for any longer when something
  // else has won the race.
  isOver = true;
  renderer.detach('menu', banner);
  // By now a later post may have stored its own banner here, which must stay known so that the
  // next one can remove it.
  if (memory.infobox === banner) memory.infobox = undefined;
}

export const feed = { notifier: notify } satisfies Scenes;

// A player who leaves before the end flies home alone. Then the phone rings.
import { content, inventories } from '#assets';
import { commonText } from '#content/common';
import { atCues, fadeOut, inTheDark, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { dialogue_primitive, fader, shake } from '#framework';
import { game, reload, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { twAssets17 } from '../../battles/rewind';
import { citadelText } from '../../text';
import { Cabin } from './cabin';
import { mourn, review } from './dog';

const text = commonText.a_common;
const { story } = citadelText.a_citadel;

/** Who may have something to say, the ship, and Quenby, the dog. */
const assets = new KintarInventory(
  twAssets17,
  inventories.lazyAssets,
  content.avMorvena,
  content.avNereth,
  content.avOsbrick,
  content.ibbPomSad,
  content.ibbPombarkSad,
  content.ibbPomjump,
  content.ibbPomsleep,
  content.ibbPomwalkSad,
  content.iocNerethDownArmorSpear,
  content.iooShipCabin,
  content.iooShipOutpost,
  content.iooShipPursuer,
  content.iooShipWaymark,
);

const BEHIND = 1900;

const say = (...lines: string[]) => inTheDark(() => dialogue_primitive(...lines));

/** Two calls end in the ship. Tells whether this one has. */
async function hear(cabin: Cabin, isVisit: boolean, lines: string[]): Promise<boolean> {
  let isOver = false;
  const startle = () => {
    isOver = true;
    if (isVisit) cabin.showCaptain();
    else cabin.turn('down');
    void shake(3, 1000);
  };
  if (isVisit) cabin.pursue(lines.length);
  else cabin.listen(lines.length);
  await atCues({ x0: startle }, () => say(...lines));
  if (isOver) await cabin.breakHeart();
  return isOver;
}

/** The call that this run has earned, and what a dog has to say to it. Then the game begins anew. */
export async function neutral0(): Promise<void> {
  const { a, b, d, k, m } = text.neutral0();
  const { flag } = SAVE;
  const cover = fader({ alpha: 1, priority: BEHIND - 1 });
  // The field stays behind, and so does its hum.
  void fadeOut(game.music);
  await Promise.all([assets.load(), m.audio.load(), wait(2000)]);
  const cabin = new Cabin({ alpha: 0, priority: BEHIND });
  renderer.attach('menu', cabin);
  // A player who closes the program now has flown home all the same, and hears from Zimble why everything is back.
  flag.b.neutral_reload = true;
  await cabin.alpha.modulate(renderer, 3000, 1);
  await say(...story.aboard());
  await cabin.travel(() => say(...story.underway));
  await wait(2000);
  const [[ring, ...greeting], report] = a.length ? [a, b] : [b.slice(0, 1), b.slice(1)];
  await cabin.answer(() => say(ring, ...(d ? [] : story.unanswered)));
  if (greeting.length) await say(...greeting);
  const song = m.instance(renderer);
  const isOver = await hear(cabin, d, report);
  cabin.hangUp();

  const heard = flag.s.neutral_unique.split(',').filter(Boolean);
  if (!heard.includes(k)) flag.s.neutral_unique = [...heard, k].join(',');
  if (isOver) {
    // For a long time nobody comes.
    cabin.alpha.value = 0;
    await Promise.all([fadeOut(song, 6000), wait(8000)]);
    await cabin.alpha.modulate(renderer, 4000, 1);
    await wait(4000);
    await mourn(cabin, say);
  } else {
    await Promise.all([fadeOut(song, 3000), wait(1500)]);
    await review(cabin, say, k === 'light_dog');
  }
  await Promise.all([cabin.alpha.modulate(renderer, 3000, 0), wait(4000)]);
  renderer.detach('menu', cabin, cover);
  reload();
}

// A player who comes by a hole in the wall has done nothing on the way. So Gribb eats.
import { content, music } from '#assets';
import { fadeOut, sayAbove, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, type KintarCharacter } from '#engine/scene';
import { antifreeze } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;

/**
 * Order matters: the first sheet is put up before any bite, and the bite at index i is followed by
 * sheet i + 1, so this list and `bites` must stay equally long.
 */
const cones = [
  content.iocGribbIcecream1,
  content.iocGribbIcecream2,
  content.iocGribbIcecream3,
  content.iocGribbIcecream4,
  content.iocGribbIcecream5,
  content.iocGribbIcecream6,
  content.iocGribbIcecream7,
  content.iocGribbIcecream8,
];
const assets = new KintarInventory(content.amMuscle, ...cones);
assets.name = 'ultraAssets';

/** How long each bite takes Gribb, and how long he then looks at what is left. */
const bites = [
  { eats: 8000, rests: 2000 },
  { eats: 10_000, rests: 1000 },
  { eats: 9000, rests: 3000 },
  { eats: 10_000, rests: 3000 },
  { eats: 12_000, rests: 2000 },
  { eats: 14_000, rests: 1000 },
  { eats: 13_000, rests: 3000 },
  { eats: 14_000, rests: 0 },
];

/**
 * `judge` calls this before the camera sets out, so that loading overlaps the walk over to Gribb.
 */
export const loadIceCream = () => assets.load();

async function eat(cone: KintarAnimation): Promise<void> {
  const remarks = [
    ...[text.jspeechU2, text.jspeechU3, text.jspeechU4, text.jspeechU5, text.jspeechU6()],
    ...[text.jspeechU7, text.jspeechU8, text.jspeechU9],
  ];
  for (const [index, { eats, rests }] of bites.entries()) {
    await sayAbove(...remarks[index]);
    cone.enable();
    await wait(eats);
    cone.disable();
    // The last bite has no rest and must leave here: at index 7 the next line would ask for
    // `cones[8]`, past the end of eight.
    if (!rests) return;
    cone.use(cones[index + 1]);
    await wait(rests);
    cone.reset();
  }
}

export async function eatIceCream(
  judge: KintarCharacter,
  byWindows: boolean,
  loading: Promise<unknown>,
): Promise<void> {
  await antifreeze([loading, wait(10_000)]);
  // The greeting is counted in the flags once it has been spoken, so later visits skip it.
  if (SAVE.flag.n.meet3 < 1) {
    await sayAbove(...text.jspeech1());
    SAVE.flag.n.meet3++;
  }
  await wait(2500);
  await sayAbove(...text.jspeechU1());
  await wait(750);
  // The tick handler in `comeOut` sets Gribb's alpha anew each time, so he is hidden through this
  // flag; an alpha set here would be overwritten.
  judge.metadata.hidden = true;
  const cone = new KintarAnimation({ anchor: FEET, position: judge.position, resources: cones[0] });
  renderer.attach('main', cone);
  await wait(1750);
  const song = music.muscle.instance(renderer);
  await eat(cone);
  const wipeMouth = async () => {
    await wait(1000);
    cone.reset().use(content.iocGribbLeft);
    await wait(2000);
    renderer.detach('main', cone);
    judge.metadata.hidden = false;
  };
  // `wipeMouth` waits 1000 + 2000 = 3000 beside a fade of 5000, and the closing words need both
  // finished.
  await Promise.all([fadeOut(song, 5000), wipeMouth()]);
  await wait(1000);
  await sayAbove(...text.jspeechU10(byWindows));
  assets.unload();
}

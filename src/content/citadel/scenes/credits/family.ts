// Last comes the family, Morvena, Orvald, Tavrin and the child, that nobody has seen in one place for a hundred years.
import { content, ShaderFilter, shaders } from '#assets';
import { characters, figure } from '#content/common';
import { tripper, wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarCharacter, KintarObject } from '#engine/scene';
import { character } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import type { FriendCard } from './cards';
import { Interlude } from './interlude';
import type { Reel } from './reel';
import { PHRASE_3 } from './songs';

/** Only the right half of the picture shows them. */
const window = () =>
  new ShaderFilter(shaders.clipper, { minX: 320, medX: 480, maxX: 640, minY: 0, medY: 240, maxY: 480 });

/** What Morvena carries home she has carried before. */
function createMother(): KintarCharacter {
  const { c_state_secret1_used, c_state_secret5_used } = SAVE.data.b;
  // The plain pictures are for the rescue, or for a save in which both flags are set; one flag
  // alone still gives the sad ones. Both directions take the same suffix, so the mood can't change
  // when she turns.
  const mood = isRescue() || (c_state_secret1_used && c_state_secret5_used) ? '' : 'Sad';
  const walk = figure({ down: `iocMorvenaDownTavrin${mood}`, left: `iocMorvenaLeftTavrin${mood}` });
  const options = { area: renderer.area, filters: [window()] };
  return character('morvena', { talk: walk, walk }, { x: 400, y: 220 }, 'down', options, null);
}

async function passBy(scene: Interlude): Promise<void> {
  const mother = scene.add('main', createMother());
  await mother.walk(renderer, 1.5, { y: 420 });
  await wait(1000);
  await mother.walk(renderer, 1.5, { x: 300 });
  renderer.detach('main', mother);
}

export async function comeHome(reel: Reel, ready: Promise<unknown>, seconds: number): Promise<void> {
  const scene = new Interlude(reel, {
    axis: 'x',
    outside: 160,
    seen: 320,
    sky: { count: 35, strip: [0, 160], way: 'up' },
    unseen: 160,
  });
  const isSad = SAVE.data.b.f_state_bimm_betray;
  void passBy(scene);
  const cards: FriendCard[] = [];
  // The two cards come by timers of their own, about 1.5 and 2 seconds into the scene, while the
  // walking goes on. They are kept in the list so that they can be sent away together later.
  void wait(1500).then(() => cards.push(scene.show('morvena', { x: 80, y: 80 }, { x: 60 })));
  await wait(1000);

  const looks = isSad ? characters.bimmSad : characters.bimm;
  const bimm = scene.add(
    'main',
    character('bimm', looks, { x: 300, y: 440 }, 'right', { area: renderer.area, filters: [window()] }, null),
  );
  void wait(1000).then(() => cards.push(scene.show('pemberkin', { x: 80, y: 160 }, { x: 60 })));
  await bimm.walk(renderer, 4, { x: 382 });
  await tripper(bimm, isSad ? content.iocBimmRightTripSad : content.iocBimmRightTrip);
  await reel.until(PHRASE_3);

  const king = scene.add(
    'main',
    new KintarAnimation({
      active: isRescue(),
      anchor: FEET,
      position: { x: 400, y: 125 },
      resources: isRescue() ? content.iocOrvaldTavrinhug : content.iocOrvaldUp,
    }),
  );
  // The picture goes up with Orvald, and the names with the picture.
  const [min, max] = scene.region;
  const height = max.y - min.y;
  // Both heights are clamped to the region before they are compared, so whatever lies beyond an
  // edge counts as the edge. If camera and Bimm are both below max.y, the offset is 0 and the
  // follower keeps to Bimm's own height.
  const offset = game.camera.position.clamp(...renderer.region).subtract(bimm.position.clamp(...renderer.region)).y;
  const follower = new KintarObject();
  follower.on('tick', () => {
    follower.position.set(bimm.position.x, bimm.position.y + offset);
    // The page goes down by as much as the view goes up: by 0 while the follower is at max.y or
    // below, and by the full height once it reaches min.y.
    reel.page.position.y = max.y - follower.position.clamp(...renderer.region).y;
  });
  scene.add('main', follower);
  game.camera = follower;
  // These cards are placed one height too high, to be right when the page has come down. With a
  // height of 100, a card for 80 is attached at -20, and the page at 100 brings it to 80.
  const above = (key: 'orvald' | 'tavrin', y: number) => scene.show(key, { x: 80, y: y - height }, { x: 60 });
  cards.push(above('orvald', 80));
  if (isRescue()) cards.push(above('tavrin', 160));
  await bimm.walk(renderer, 1.5, { y: 180 });
  // The timed cards are in the list by now: the song has passed PHRASE_3, about 12.5 seconds, and
  // it began just before this scene.
  for (const card of cards) card.isLeaving = true;
  await wait(1000);
  if (isSad) {
    king.use(content.iocOrvaldDown);
    bimm.face = 'down';
  } else {
    if (!isRescue()) king.use(content.iocOrvaldDownHappy);
    // This last walk isn't awaited, so it goes on while the scene waits for its end.
    void bimm.walk(renderer, 0.5, { y: 140 });
  }
  await scene.end(ready, seconds);
}

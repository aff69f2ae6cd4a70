// Sullimoop, the mad dummy and Ghastrel, the family of Wendimoop inside the machine, have had tickets, too.
import { content, inventories } from '#assets';
import { characters } from '#content/common';
import { markSpeakers, sayAbove, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, type KintarCharacter, type KintarObject } from '#engine/scene';
import { character, player, sineWaver } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import type { Production } from './stage';

const text = halcyraText.a_halcyra.story;
/**
 * Takes a text entry as one array and spreads it into separate lines, so callers hand over
 * `text.wendi38` whole. An entry that is a function has to be called first.
 */
const say = (lines: readonly string[]) => sayAbove(...lines);

/**
 * The figure is detached only once the 300 ms fade is through. Detached earlier, it would vanish
 * at once instead of fading.
 */
const fadeOut = async (figure: KintarCharacter) => {
  await figure.alpha.modulate(renderer, 300, 0);
  renderer.detach('main', figure);
};

/** The mad dummy, who floats in as if he had bought all the towels. */
function createDummy(): KintarAnimation {
  // The time is taken once, at creation, so that every tick measures the same wave from the same
  // start.
  const start = renderer.time;
  // He is only built here. `talkThroughTheWall` attaches him to the stage when his entrance comes.
  const dummy = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: 150, y: 155 },
    // He flies behind all faces.
    priority: 155,
    resources: content.ionODummyMad,
    scale: { x: -1, y: 1 },
  });
  return dummy.on('tick', () => {
    // The hovering goes into the offset and leaves the position alone. That way the
    // `position.step` calls can move him across the stage while he bobs.
    dummy.offsets[0].y = sineWaver(start, 4000, -2, 0);
  });
}

/** Sullimoop recognizes a voice, and then another one comes out of the machine. */
async function recognize({ partner, robot }: Production, ghost: KintarCharacter): Promise<KintarCharacter> {
  await wait(1000);
  await say(text.wendi38);
  await wait(850);
  ghost.face = 'left';
  await say(text.wendi39);
  await wait(1250);
  await say(text.wendi40);
  await wait(450);
  ghost.face = 'down';
  await say(text.wendi41);
  await wait(650);
  // Not awaited, so Vexalon glides to the left while the next line is being spoken.
  void robot.position.modulate(renderer, 1000, { x: robot.x - 30 });
  await say(text.wendi42);
  // The elder is made transparent right after he is created, and then fades in at 470 before he
  // walks to 410. Without the zero there would be nothing to fade in from.
  const elder = character('finalghost', characters.finalghost, { x: 470, y: 205 }, 'left');
  elder.alpha.value = 0;
  await elder.alpha.modulate(renderer, 300, 1);
  await elder.walk(renderer, 3, { x: 410 });
  await wait(450);
  await say(text.wendi43);
  ghost.face = 'left';
  await say(text.wendi44);
  await wait(850);
  // She walks during the next two lines. Her face is set only after both, so that the walk doesn't
  // get in the way of it.
  void partner.walk(renderer, 3, { x: 185 });
  await say(text.wendi45);
  await say(text.wendi46);
  partner.face = 'up';
  return elder;
}

/** Sullimoop and Wendimoop talk about the locked door between their rooms at home. */
async function talkThroughTheWall(
  { partner, robot }: Production,
  ghost: KintarCharacter,
  elder: KintarCharacter,
  dummy: KintarAnimation,
): Promise<void> {
  renderer.attach('main', dummy);
  // He starts at 150, so this takes him to 210.
  void dummy.position.step(renderer, 2, { x: dummy.x + 60 });
  await say(text.wendi47);
  partner.face = 'down';
  await wait(850);
  await say(text.wendi48);
  await wait(1250);
  await say(text.wendi49a);
  // The line and the rolling start together, and both must end before the scene goes on. The
  // earlier glide of 1000 ms is over by now, since the pauses since then add up to more than that,
  // so `robot.x` is a resting value.
  await Promise.all([say(text.wendi49b), robot.position.step(renderer, 1, { x: robot.x - 50 })]);
  void ghost.walk(renderer, 2, { x: ghost.x - 40 });
  // Makes room, and keeps an eye on them.
  void elder.position.step(renderer, 2, { x: 440 });
  await say(text.wendi50);
  await say(text.wendi51a);
  partner.face = 'right';
  void robot.position.step(renderer, 1, { y: robot.y + 30 });
  await say(text.wendi51b);
  await wait(850);
  // Takes its goal from where Vexalon stands now. His last sideways move was awaited, and the one
  // that may still be running changes only `y`, so the goal is 50 to the right of his final place.
  void ghost.walk(renderer, 2, { x: robot.x + 50 });
  await say(text.wendi52);
  dummy.use(content.ionODummy);
  await wait(650);
  await say(text.wendi53);
  await wait(850);
  ghost.face = 'left';
  void elder.walk(renderer, 2, { x: 432 });
  await say(text.wendi54);
  ghost.face = 'down';
  await say(text.wendi55a);
  elder.face = 'down';
  await say(text.wendi55b);
  await wait(850);
  ghost.face = 'right';
  await say(text.wendi56);
  await wait(450);
  await say(text.wendi57a);
  ghost.face = 'down';
  await say(text.wendi57b);
  await wait(650);
  void elder.walk(renderer, 1, { x: 424 });
  await say(text.wendi58);
  ghost.face = 'left';
  await say(text.wendi59);
  await wait(850);
  await say(text.wendi60);
  // Halfway between the heights of the player and Tessop: with 160 and 180 he would go to 170.
  void dummy.position.step(renderer, 2, { y: (player.y + partner.y) / 2 });
  await say(text.wendi61);
  elder.face = 'down';
  await wait(1250);
  await say(text.wendi62);
  await wait(2250);
  ghost.face = 'down';
  await say(text.wendi63);
  dummy.use(content.ionODummyBlush);
  await wait(1250);
  await say(text.wendi64);
  elder.face = 'up';
  await wait(850);
  // Nobody waits for this turn. It happens 650 ms later, when `askForSupper` has already begun.
  void wait(650).then(() => {
    elder.face = 'left';
  });
}

/** Sullimoop asks Wendimoop home for supper. */
async function askForSupper(
  { robot }: Production,
  ghost: KintarCharacter,
  elder: KintarCharacter,
  dummy: KintarAnimation,
): Promise<void> {
  // Sullimoop paces 40 to the right during this line and 40 back during a later one. Both goals
  // are worked out from `ghost.x` at the moment of the call, so the first walk has to be finished
  // before the second is started.
  await Promise.all([say(text.wendi65a), ghost.walk(renderer, 1, { x: ghost.x + 40 })]);
  ghost.face = 'up';
  await say(text.wendi65b);
  void ghost.walk(renderer, 1, { x: ghost.x - 40 });
  await say(text.wendi65c);
  await wait(1250);
  await say(text.wendi66a);
  // `use` gives back the dummy himself, so picture and direction change in one go. Setting only
  // one of them would leave him with the old look or the old side.
  dummy.use(content.ionODummy).scale.x = 1;
  await say(text.wendi66b);
  await wait(650);
  ghost.face = 'down';
  await say(text.wendi67);
  await say(text.wendi68a);
  ghost.face = 'left';
  await say(text.wendi68b);
  dummy.use(content.ionODummyMad).scale.x = -1;
  await say(text.wendi68c);
  // Vexalon goes down or up to 160 first, then right to 470, fades and is detached. The talk goes
  // on meanwhile, so nothing after this may count on him still being on stage.
  void robot.position.step(renderer, 3, { y: 160 }, { x: 470 }).then(async () => {
    await robot.alpha.modulate(renderer, 300, 0);
    renderer.detach('main', robot);
  });
  await wait(650);
  // The elder has stood at 424 since his last walk, so the dummy stops at 374.
  void dummy.position.step(renderer, 2, { x: elder.x - 50 });
  await say(text.wendi69);
  await wait(1650);
  elder.face = 'down';
  await say(text.wendi70);
  await wait(650);
  void ghost.walk(renderer, 1, { x: 320 });
  await say(text.wendi71);
  await wait(650);
  dummy.scale.x = 1;
  await say(text.wendi72);
  // Back to 150, where he came in. As with Vexalon, the fade and the detaching hang on the end of
  // the movement and not on the dialogue.
  void dummy.position.step(renderer, 3, { x: 150 }).then(async () => {
    await dummy.alpha.modulate(renderer, 300, 0);
    renderer.detach('main', dummy);
  });
  await wait(350);
  elder.face = 'left';
  await say(text.wendi73);
  elder.face = 'down';
  await wait(650);
  void elder.walk(renderer, 3, { x: 470 }).then(() => fadeOut(elder));
  await wait(850);
}

/** Sullimoop never goes out, and would like to have that noticed. */
async function leaveMessage({ partner }: Production, ghost: KintarCharacter): Promise<void> {
  void ghost.walk(renderer, 2, { y: partner.y });
  await say(text.wendi74);
  // The flag decides who goes to whom. When it is set, Tessop walks up to 40 left of Sullimoop
  // here; when it isn't, there is only a pause, and Sullimoop walks to the player further down.
  if (SAVE.data.b.oops) {
    await wait(350);
    await partner.walk(renderer, 3, { x: ghost.x - 40 });
  } else await wait(850);
  await say(text.wendi75());
  await wait(850);
  ghost.face = 'left';
  if (!SAVE.data.b.oops) await ghost.walk(renderer, 3, { x: player.x + 40 });
  await say(text.wendi76);
  await wait(850);
  await say(text.wendi77);
}

/** `leave` lets Vexalon roll off when nothing comes of it. */
export async function meetCousins(production: Production, leave: () => unknown): Promise<void> {
  const { camera, robot } = production;
  const assets = new KintarInventory(
    inventories.iocSullimoop,
    inventories.iocSullimoopAlter,
    content.avSullimoop,
    content.ionODummy,
    content.ionODummyBlush,
    content.ionODummyMad,
    content.iocVexalonSeriouspose,
  );
  // Loading and the pause run side by side. If loading takes 200 ms, this lasts 850 ms; if it
  // takes 2000 ms, it lasts 2000 ms. The pictures below are used only after that.
  await Promise.all([assets.load(), wait(850)]);
  robot.use(content.iocVexalonSeriouspose);
  speech.emoters.vexalon = robot.animation;
  const ghost = character('sullimoop', characters.sullimoop, { x: 440, y: 180 }, 'left');
  // Two voices share one figure. The object is kept in a variable because the dummy is added to it
  // as `basic` while the scene is already running.
  const cast: Record<string, KintarObject> = { vexalon: robot, wendimoop: robot };
  await markSpeakers(cast, async () => {
    await camera.look(800, { x: 320 });
    await wait(1000);
    await say(text.wendi36());
    await wait(650);
    ghost.face = 'down';
    await say(text.wendi37());
    if (SAVE.data.b.killed_zeffa || SAVE.data.b.bad_lizard) {
      // Must be cleared before `leave`. `Exit.rollOff` reads this flag to choose between stopping
      // at the edge of the stage and leaving it for good.
      SAVE.data.b.a_state_wendimoop = false;
      leave();
      return;
    }
    const elder = await recognize(production, ghost);
    const dummy = createDummy();
    cast.basic = dummy;
    await talkThroughTheWall(production, ghost, elder, dummy);
    await askForSupper(production, ghost, elder, dummy);
    await leaveMessage(production, ghost);
  });
  // The early return above leaves only the callback, so everything from here on runs after the
  // short meeting as well as after the long one.
  delete speech.emoters.vexalon;
  await ghost.alpha.modulate(renderer, 500, 0);
  renderer.detach('main', ghost);
  await camera.look(1600, { x: player.x });
  assets.unload();
}

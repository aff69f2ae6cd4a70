// The family of the man inside the machine has had tickets, too.
import { content, inventories } from '#assets';
import { characters } from '#content/common';
import { markSpeakers, sayAbove } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarAnimation, type KintarCharacter, type KintarObject } from '#engine/scene';
import { character, choicer, player, sineWaver } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import type { Production } from './stage';

const text = halcyraText.a_halcyra.story;
const wait = (ms: number) => renderer.pause(ms);
const say = (lines: readonly string[]) => sayAbove(...lines);

const fadeOut = async (figure: KintarCharacter) => {
  await figure.alpha.modulate(renderer, 300, 0);
  renderer.detach('main', figure);
};

/** A dummy that floats in as somebody who has bought all the towels. */
function createDummy(): KintarAnimation {
  const start = renderer.time;
  const dummy = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: 1 },
    position: { x: 150, y: 155 },
    priority: 155,
    resources: content.ionODummyMad,
    scale: { x: -1, y: 1 },
  });
  return dummy.on('tick', () => {
    dummy.offsets[0].y = sineWaver(start, 4000, -2, 0);
  });
}

/** Somebody recognizes a voice, and then another one comes out of the machine. */
async function recognize({ partner, robot }: Production, ghost: KintarCharacter): Promise<KintarCharacter> {
  ghost.face = 'left';
  await say(text.wendi41);
  robot.position.modulate(renderer, 1000, { x: robot.x - 30 });
  const elder = character('finalghost', characters.finalghost, { x: 470, y: 205 }, 'left');
  elder.alpha.value = 0;
  elder.alpha.modulate(renderer, 300, 1);
  await elder.walk(renderer, 3, { x: 410 });
  await say(text.wendi43);
  await say(text.wendi44);
  await wait(650);
  await partner.walk(renderer, 4, { x: 185 });
  await say(text.wendi45);
  partner.face = 'up';
  return elder;
}

/** What has stood between two rooms for years is talked about, and it turns out to be a door. */
async function talkThroughTheWall(
  { partner, robot }: Production,
  ghost: KintarCharacter,
  elder: KintarCharacter,
  dummy: KintarAnimation,
): Promise<void> {
  renderer.attach('main', dummy);
  dummy.position.step(renderer, 2, { x: dummy.x + 60 });
  partner.face = 'down';
  robot.position.step(renderer, 1, { x: robot.x - 50 });
  await say(text.wendi49b);
  ghost.walk(renderer, 2, { x: ghost.x - 40 });
  await say(text.wendi50);
  partner.face = 'right';
  robot.position.step(renderer, 1, { y: robot.y + 30 });
  dummy.use(content.ionODummy);
  ghost.walk(renderer, 2, { x: robot.x + 50 });
  await say(text.wendi53);
  elder.walk(renderer, 2, { x: 370 });
  await wait(450);
  await say(text.wendi54);
  await wait(850);
  ghost.face = 'left';
  await say(text.wendi61);
  dummy.use(content.ionODummyBlush);
  await wait(1250);
}

/** One question has been written down at home, and somebody has to read it out: the player, if they like. */
async function askForSupper(
  { robot }: Production,
  ghost: KintarCharacter,
  elder: KintarCharacter,
  dummy: KintarAnimation,
): Promise<void> {
  elder.face = 'left';
  await say(text.wendi65a);
  ghost.face = 'up';
  await say(choicer.result === 0 ? text.wendi65b : text.wendi65c);
  ghost.face = 'left';
  await wait(1250);
  await say(text.wendi67);
  robot.position.step(renderer, 3, { y: 160 }, { x: 470 }).then(async () => {
    await robot.alpha.modulate(renderer, 300, 0);
    renderer.detach('main', robot);
  });
  await wait(450);
  ghost.face = 'down';
  await say(text.wendi69);
  dummy.use(content.ionODummyMad).scale.x = -1;
  await say(text.wendi72);
  dummy.position.step(renderer, 3, { x: 150 }).then(async () => {
    await dummy.alpha.modulate(renderer, 300, 0);
    renderer.detach('main', dummy);
  });
  elder.walk(renderer, 3, { x: 470 }).then(() => fadeOut(elder));
}

/** He never goes out, and would like to have that noticed. */
async function leaveMessage(ghost: KintarCharacter): Promise<void> {
  await ghost.walk(renderer, 3, { y: player.y }, { x: player.x + 32 });
  await say(text.wendi75);
  await wait(1250);
  await say(text.wendi76);
}

/** `leave` lets the host roll off when nothing comes of it. */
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
  await Promise.all([assets.load(), wait(850)]);
  robot.use(content.iocVexalonSeriouspose);
  speech.emoters.vexalon = robot.animation;
  const ghost = character('sullimoop', characters.sullimoop, { x: 440, y: 180 }, 'left');
  const cast: Record<string, KintarObject> = { vexalon: robot, wendimoop: robot };
  const endMarks = markSpeakers(cast);
  await camera.position.modulate(renderer, 800, { x: 320 });
  await say(text.wendi37());
  if (SAVE.data.b.killed_zeffa || SAVE.data.b.bad_lizard) {
    SAVE.data.b.a_state_wendimoop = false;
    leave();
  } else {
    const elder = await recognize(production, ghost);
    const dummy = createDummy();
    cast.basic = dummy;
    await talkThroughTheWall(production, ghost, elder, dummy);
    await askForSupper(production, ghost, elder, dummy);
    await leaveMessage(ghost);
  }
  endMarks();
  delete speech.emoters.vexalon;
  ghost.alpha.modulate(renderer, 500, 0).then(() => renderer.detach('main', ghost));
  await camera.position.modulate(renderer, 1000, { x: player.x });
  assets.unload();
}

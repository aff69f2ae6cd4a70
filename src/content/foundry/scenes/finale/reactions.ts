// What people say to it when Nereth, the captain, dies before their eyes.

import { content } from '#assets';
import { picture } from '#content/common';
import { lookAway, pictureWith, say, sayAs, sayBelow, still } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET } from '#engine/scene';
import { type ByRoom, forRoom, instance, player, quickresume, temporary } from '#framework';
import { game, renderer, speech } from '#game/core';
import { foundryText } from '../../text';

const text = foundryText.a_foundry.deathReaction;

const SILENCE = 1150;

/** Lets the camera look somewhere else while something is said. */
const lookTo = (place: Partial<PlainPoint>, play: () => Promise<unknown>): Promise<void> =>
  lookAway(async camera => {
    await camera.look(1000, place);
    await play();
    await camera.lookBack(1000);
  });

/**
 * Nothing happens unless f_npc86 stands in the main layer. For a player below y 200 the camera
 * first moves to 200; otherwise the lines come at once.
 */
async function readOut(): Promise<void> {
  if (!instance('main', 'f_npc86')) return;
  const read = () => sayAs('f_npc86', ...text.f_dummy);
  await (player.y > 200 ? lookTo({ y: 200 }, read) : read());
}

/** The two at the snail farm take turns. */
async function gossip(): Promise<void> {
  if (!instance('main', 'f_snail1') || !instance('main', 'f_snail2')) return;
  const talk = async () => {
    // Even indexes go to f_snail1 and odd ones to f_snail2, so the third line, index 2, is
    // f_snail1's again.
    for (const [index, line] of text.f_moopy.entries()) await sayAs(index % 2 ? 'f_snail2' : 'f_snail1', line);
  };
  await (player.x > 160 ? lookTo({ x: 160 }, talk) : talk());
}

/** The ferry bird flies away. */
async function flyOff(): Promise<void> {
  const bird = picture('ionFBirdFly', { active: true, anchor: FEET, position: { x: 1320, y: 80 } });
  bird.velocity.x = -2;
  // At 2 a tick the bird needs 110 ticks from 1320 to 1100, where it is detached. Nothing waits
  // for that, so the words below may come while it still flies.
  bird.on('tick', () => {
    if (bird.x <= 1100) renderer.detach('main', bird);
  });
  temporary(bird, 'main');
  await renderer.pause(SILENCE);
  await sayBelow(...text.f_bird);
}

/** A snail looks over the fence. */
async function lookUp(): Promise<void> {
  await renderer.pause(650);
  // It begins with no width and double height, so the first scaling makes it spring up, and the
  // last one takes it back to that shape.
  const snail = picture('iooFTronsnail2', {
    anchor: FEET,
    scale: { x: 0, y: 2 },
    position: { x: Math.min(player.x, 290), y: player.y - 60 },
  });
  renderer.attach('main', snail);
  await snail.scale.modulate(renderer, 200, { x: 1.2, y: 0.6 }, { x: 1, y: 1 });
  await renderer.pause(SILENCE);
  speech.targets.add(snail);
  await say(...text.f_snail());
  // What reset() returns is what gets deleted, so it has to hand back the snail itself, or the
  // entry would stay among the speech targets.
  speech.targets.delete(snail.reset());
  await renderer.pause(SILENCE);
  await snail.scale.modulate(renderer, 200, { x: 1.1, y: 0.8 }, { x: 0, y: 2 });
  renderer.detach('main', snail);
}

async function hearLate(): Promise<void> {
  game.music?.stop();
  await renderer.pause(SILENCE);
  await readOut();
  quickresume();
}

const reactions: ByRoom<() => unknown> = {
  f_bird: flyOff,
  /** The chute is empty, so the reaction follows in the room below it. */
  f_chute() {
    // This wait isn't awaited, so reactToDeath returns while the player is still in the chute. The
    // silence comes later, from hearLate, once the player can move in f_dummy.
    void renderer.when(() => game.room === 'f_dummy' && game.movement).then(() => still(hearLate));
  },
  f_dummy: readOut,
  async f_hub() {
    const listener = pictureWith('f_clamgirl');
    if (!listener) return;
    listener.use(content.ionFClamgirl2);
    await sayAs('f_clamgirl', ...text.f_hub);
    listener.use(content.ionFClamgirl1);
  },
  f_moopy: gossip,
  f_nereth: async () => {
    if (instance('main', 'f_dummynpc')) await sayAs('f_dummynpc', ...text.f_nereth);
  },
  f_snail: lookUp,
};

/** Rooms whose reactions begin without a silence. */
const prompt = ['f_bird', 'f_chute', 'f_snail'];

export async function reactToDeath(room: string): Promise<void> {
  // A room outside the prompt list gets its silence even if no reaction is found for it; the
  // optional call below then does nothing.
  if (!prompt.includes(room)) await renderer.pause(SILENCE);
  await forRoom(reactions, room)?.();
}

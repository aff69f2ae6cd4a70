// In Morvena's living room: her chair, and breakfast.

import { content, soundMixer, sounds } from '#assets';
import { characters } from '#content/common';
import {
  fadeOut,
  handsFull,
  held,
  instanceDestroy,
  lookAt,
  lookRound,
  pictureWith,
  type Scenes,
  sayBelow,
  still,
  talkerEngine,
  walkOff,
  walkRoute,
} from '#content/common/stage';
import { KintarValueLinked } from '#engine/core';
import { FEET, type KintarCharacter, KintarSprite } from '#engine/scene';
import { character, choicer, instance, player, saver, world } from '#framework';
import { atlas, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { BESIDE, getUp, sitDown } from '../stage/chair';
import { resumeHome } from '../stage/lamp';
import { spawnBreakfast } from '../stage/morvena';
import { outlandsStates } from '../states';
import { CHAIR, isMorvenaGrave, morvCheck, morvSV } from '../story/morvena';
import { outlandsText } from '../text';
import { drowse, passFirstNight, putToBed, sleepAtHome, wakeUp } from './night';

const text = outlandsText.a_outlands;

/** Morvena goes to see to the breakfast, and brings it when it is done. */
async function cook(stopTalking: () => void): Promise<void> {
  // The talker belongs to the picture of the chair, so it stops before Morvena gets up.
  // talkAtChair calls the same function again at its end, so it has to bear a second call.
  stopTalking();
  const morvena = await getUp();
  const { n } = SAVE.data;
  n.state_morvena_food = outcome.morvena_food.cooking;
  n.plot = at.cooking;
  // Not awaited, so that the conversation ends and the player can walk about while the food is
  // cooking.
  void serve(morvena);
}

/**
 * Walks Morvena out, lets the cooking time pass and then brings the food, if the player is there
 * to see it. Otherwise only the state tells that it is made.
 */
async function serve(morvena: KintarCharacter): Promise<void> {
  const { x } = instance('main', CHAIR)!.object.position;
  const { n } = SAVE.data;
  await walkOff(morvena, async () => {
    await walkRoute(morvena, 4, `right ${x + 30}`);
    await walkRoute(morvena, 3, 'down 120', 'left 105', 'up left 65', 'up 20');
  });
  // If the player has smashed the pie, Morvena has to cook for longer.
  await renderer.pause(n.state_wastelands_mash > outcome.wastelands_mash.whole ? 30000 : 20000);
  // The time may run out in the middle of another scene, so the delivery waits until the player
  // can move again.
  await renderer.when(() => game.movement);
  // Asked only after the waits, because the player may have changed rooms meanwhile.
  if (game.room === 'w_morvena_living') await still(deliver);
  n.state_morvena_food = outcome.morvena_food.made;
}

/** The child clears the way from the kitchen to the table, on which Morvena would hide them. */
async function makeRoom(): Promise<void> {
  // Only a player strictly between these two x values, and no lower than 160, is in the way. From
  // (66, 50) they go down to 64, left to 38 and down to 96; from (66, 120) they only go left.
  const [left, right] = [38, 108];
  if (player.x <= left || player.x >= right || player.y > 160) return;
  // They may stand in the kitchen's door, and then come to stand beside her.
  await player.walk(renderer, 3, { y: Math.max(player.y, 64) }, { x: left }, { y: Math.max(player.y, 96) });
}

async function deliver(): Promise<void> {
  typer.reset(true);
  const morvena = character('morvena', characters.morvena, { x: 66.5, y: 15 }, 'down');
  const breakfast = new KintarSprite({ anchor: FEET, frames: [content.iooOBreakfast], priority: 999 });
  // The breakfast is a separate object in the room, so it has to be moved along with Morvena on
  // every tick, 15 above her position.
  breakfast.on('tick', () => {
    breakfast.position.set(morvena.x, morvena.y - 15);
  });
  renderer.attach('main', breakfast);
  // Both set out at the same moment, and the talking waits for whoever arrives last.
  await Promise.all([walkRoute(morvena, 3, 'down 100'), makeRoom()]);
  lookAt(morvena);
  await sayBelow(...text.food());
  await walkRoute(morvena, 3, 'down right 90', 'down 155');
  await renderer.pause(350);
  // The carried picture gives way to the breakfast on the table without a wait between, so that no
  // frame shows neither.
  renderer.detach('main', breakfast);
  spawnBreakfast();
  await renderer.pause(650);
  await walkRoute(morvena, 3, 'up 135', 'right up 105', `right ${BESIDE.x}`, `up ${BESIDE.y}`);
  // Set before Morvena sits down, so that the kitchen's door is free as soon as the player can walk.
  SAVE.data.n.plot = at.breakfast;
  await sitDown(morvena);
}

/** Morvena has been asked for the way out, and goes ahead. */
async function goAhead(stopTalking: () => void): Promise<void> {
  stopTalking();
  const morvena = await getUp();
  SAVE.data.n.plot = at.homesick;
  const { x } = instance('main', CHAIR)!.object.position;
  // Not awaited, so that the scene ends and the player can follow while Morvena is still walking.
  void walkOff(morvena, async () => {
    await walkRoute(morvena, 3, `right ${x + 60}`);
    await walkRoute(morvena, 4, 'right down 173.5', 'right 300');
  });
}

async function askForFood(stopTalking: () => void): Promise<void> {
  const { n } = SAVE.data;
  // The comparison relies on the order of the outcomes: unknown and asked come before cooking, and
  // everything from cooking on means that there is nothing left to order.
  if (n.state_morvena_food >= outcome.morvena_food.cooking) return sayBelow(...text.chair2a4());
  const first = n.state_morvena_food === outcome.morvena_food.unknown;
  // Noted before the question, so that a player who declines still counts as having asked and
  // hears the other words next time.
  n.state_morvena_food = outcome.morvena_food.asked;
  await sayBelow(...(first ? text.chair2a1() : text.chair2a3()));
  if (choicer.result !== 0) return sayBelow(...text.chair2a5);
  await sayBelow(...(isMorvenaGrave() ? text.chair2a2x : text.chair2a2));
  return cook(stopTalking);
}

async function askForBook(): Promise<void> {
  const { n } = SAVE.data;
  if (n.state_morvena_book === outcome.morvena_book.read) {
    await sayBelow(...text.chair2c4());
    if (choicer.result === 0) await sayBelow(...text.chair2c5, ...text.chair2c6, ...text.chair2c8);
  } else {
    // Read before the state is overwritten in the next line, or the first offer would never be
    // recognised.
    const first = n.state_morvena_book === outcome.morvena_book.unknown;
    n.state_morvena_book = outcome.morvena_book.offered;
    await sayBelow(...(first ? text.chair2c1() : text.chair2c3()));
    if (choicer.result === 0) {
      n.state_morvena_book = outcome.morvena_book.read;
      await sayBelow(...text.chair2c2, ...text.chair2c6, ...text.chair2c7);
    }
  }
  // Serves both branches, as the result still holds the answer to whichever question was asked: 1
  // declines the book, read before or not.
  if (choicer.result === 1) await sayBelow(...text.chair1d);
}

/**
 * In every question here the answer 0 backs out. Any other leads on to the shared end, where
 * Morvena gets up and goes ahead.
 */
async function askForHome(stopTalking: () => void): Promise<void> {
  const { b } = SAVE.data;
  if (b.morvena_home) {
    await sayBelow(...text.chair2d4);
    if (choicer.result === 0) return sayBelow(...text.chair2d5);
  } else {
    await sayBelow(...text.chair2d1);
    if (choicer.result === 0) return sayBelow(...text.chair1c);
    // Set only once the player has insisted, so that backing out of the first question brings the
    // same question again.
    b.morvena_home = true;
    // The second line is spoken while the view is turned upwards, and the rest after it has
    // returned. Of five lines, three would be left for the answer.
    const [question, silence, ...answer] = text.chair2d2;
    await sayBelow(question);
    await lookRound('up', () => sayBelow(silence));
    await sayBelow(...answer);
    if (choicer.result === 0) return sayBelow(...text.chair2d3);
  }
  await sayBelow(...text.chair2d6);
  return goAhead(stopTalking);
}

/** Morvena reads, and the child falls asleep. */
async function fallAsleep(stopTalking: () => void): Promise<void> {
  SAVE.data.n.state_morvena_book = outcome.morvena_book.read;
  const story = text.chair2c6;
  await sayBelow(...text.chair2c2, ...story.slice(0, 2));
  atlas.attach(renderer, 'menu', 'dialoguerBottom');
  game.text = '';
  // The third line is typed without waiting for it, unlike the two before, so that the voice goes
  // on while the child drifts off. This needs a story of at least three lines.
  typer.text(story[2]);
  // Linked to the gain of the whole mixer, so this fades everything that passes through it. The
  // gain has to be raised again in getUp, or the game would stay mute.
  const hearing = new KintarValueLinked(soundMixer.input.gain);
  void hearing.modulate(renderer, 3000, 0);
  const song = game.music;
  // Started here but awaited in fallAsleep, so that the drowsiness and the dusk run side by side.
  const asleep = drowse(song);
  await sleepAtHome({
    dusk: 3000,
    async fallAsleep() {
      await asleep;
      // The talker and the text go only after the child is asleep, because the line typed above is
      // still on the screen until then.
      stopTalking();
      typer.reset(true);
      atlas.detach(renderer, 'menu', 'dialoguerBottom');
      await fadeOut(song, 1500);
      await renderer.pause(1500);
      await putToBed();
    },
    async getUp() {
      passFirstNight();
      hearing.value = 1;
      await wakeUp();
      await renderer.pause(2000);
      wakeMusic();
    },
  });
}

/** Starts the tune of the dark room again, with the other version silent beside it. */
function wakeMusic(): void {
  const { music } = outlandsStates.script('morvena_tavrin_lamp');
  if (music) {
    music.rate.value = world.ambiance;
    void music.gain.modulate(renderer, 300, world.level);
  }
  // The second version starts where the first one is, so that the two run in step. If there is no
  // tune, it starts at 0.
  resumeHome(music?.position ?? 0);
}

/** Offers to read to the child. */
async function offerStory(stopTalking: () => void): Promise<void> {
  const { n } = SAVE.data;
  const first = n.state_morvena_book === outcome.morvena_book.unknown;
  // A book that has been read must not fall back to merely offered, so the higher of the two
  // states is kept.
  n.state_morvena_book = Math.max(n.state_morvena_book, outcome.morvena_book.offered);
  await sayBelow(...(first ? text.chair1e() : text.chair2c3()));
  if (choicer.result !== 0) return sayBelow(...text.chair1d);
  return fallAsleep(stopTalking);
}

/** A child who comes from the kitchen may stop behind the chair, over which only their head would be seen. */
async function comeAround(): Promise<void> {
  const { x, y } = instance('main', CHAIR)!.object.position;
  // With the chair at (200, 100), a player at (210, 80) is led left to 163, down to 108 and turned
  // to the right. One at y 90, or at x 240, stays where they are.
  if (player.y > y - 12 || Math.abs(player.x - x) > 30) return;
  await walkRoute(player, 3, `left ${x - 37}`, `down ${y + 8}`, 'right');
}

async function talkAtChair(): Promise<void> {
  if (!morvCheck()) return sayBelow(...text.chair3());
  await comeAround();
  const { b, n } = SAVE.data;
  const { end } = talkerEngine('n1', pictureWith(CHAIR)!);
  // Every way out of the conversation passes through the finally block, so the talker is stopped
  // even if a scene throws.
  try {
    if (!morvSV() && (b.w_state_catnap || n.plot > at.gribb)) return await sayBelow(...text.chair1f());
    if (n.plot === at.bedroom) return await offerStory(end);
    // Taken before the flag is set, so that the longer acquaintance begins with the second talk.
    const first = !b.morvena_ask;
    b.morvena_ask = true;
    await sayBelow(...(first ? text.chair1a() : text.chair1b()));
    const answers = [askForFood, askForBook, askForHome, () => sayBelow(...text.chair1c)];
    // The await matters: without it the finally block would stop the talker while the chosen
    // answer had only begun. A result without an answer in the list does nothing.
    return await answers[choicer.result]?.(end);
  } finally {
    end();
  }
}

async function takeBreakfast(): Promise<void> {
  if (player.face !== 'down') return;
  // Asked before anything changes, so that with full hands the breakfast stays on the table and
  // can be taken later.
  if (handsFull()) return sayBelow(...text.breakslow);
  SAVE.data.n.state_morvena_food = outcome.morvena_food.taken;
  saver.add('snails');
  sounds.equip.instance(renderer);
  instanceDestroy(['aClassicVandrellBreakfast']);
  return sayBelow(...text.breakfast);
}

export const armchair = {
  benchora: held(talkAtChair),
  breakfast: held(takeBreakfast),
} satisfies Scenes;

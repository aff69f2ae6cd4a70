// Tessop has two tickets. There are a lift, and two guards who have been told who comes.
import { content, sounds } from '#assets';
import { characters } from '#content/common';
import {
  blackout,
  comesTo,
  pictureWith,
  say,
  sayAbove,
  sayBelow,
  still,
  talkWobbling,
  wait,
  walkOff,
} from '#content/common/stage';
import { hasTessopTurnedAway, isSuspectToTessop } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { character, elevate, instance, player, type TeleportOptions, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { operaShow } from './show';

const text = halcyraText.a_halcyra.story;

/** Tessop comes along into the next room, where figures don't go by themselves. */
async function move(tessop: KintarCharacter, ...way: Parameters<typeof teleport>): Promise<void> {
  // She is attached only after the change of rooms, because she has to stand in the new one.
  await teleport(...way);
  renderer.attach('main', tessop);
}

/**
 * Only makes her transparent and doesn't detach her. The same figure is placed anew and made
 * visible again in the next room.
 */
const fadeOut = (tessop: KintarCharacter) => tessop.alpha.modulate(renderer, 300, 0);

async function offerTicket(tessop: KintarCharacter): Promise<void> {
  tessop.alpha.value = 0;
  await tessop.alpha.modulate(renderer, 300, 1);
  // Comes level with the player first and then walks up from the left, stopping 50 away.
  await tessop.walk(renderer, 3, { y: player.y }, { x: player.x - 50 });
  await wait(850);
  await say(...text.opera1());
  await tessop.walk(renderer, 3, { x: 180 });
  await wait(850);
  tessop.face = 'right';
  await wait(1150);
  await say(...text.opera2);
  // Waits until both have reached the lift, but not for her fade, which is started with `void` and
  // runs on into the change of rooms.
  await Promise.all([
    tessop.walk(renderer, 3, { x: 160 }, { x: 160, y: 150 }).then(() => void fadeOut(tessop)),
    player.walk(renderer, 3, { x: 160 }, { x: 160, y: 150 }),
  ]);
}

async function ride(tessop: KintarCharacter, options: TeleportOptions): Promise<void> {
  await move(tessop, 'a_lift', 'up', 160, 230, options);
  tessop.position.set(160, 180);
  tessop.face = 'down';
  // She faded out on the way into the lift, so she has to be made visible again here. `passGuards`
  // does the same after the second change.
  tessop.alpha.value = 1;
  void player.walk(renderer, 3, { y: 215 });
  await wait(850);
  tessop.face = 'up';
  await wait(1150);
  // The ride starts here and is awaited only after the conversation, so the lift moves while they
  // talk. If the lines take longer than the ride, nothing more is waited for.
  const arrival = Promise.all([elevate(), wait(950)]);
  await wait(450);
  tessop.face = 'down';
  await wait(850);
  await say(...text.opera3);
  await arrival;
  await wait(800);
  await say(...text.opera4());
  await player.walk(renderer, 3, { y: 210 });
  // The player steps aside to 130, because Tessop leaves straight down along 160. Afterwards the
  // player returns to 160 and takes the same way.
  void player.walk(renderer, 3, { x: 130 }).then(() => {
    player.face = 'up';
  });
  await tessop.walk(renderer, 3, { y: 235 });
  void fadeOut(tessop);
  await player.walk(renderer, 3, { x: 160 }, { x: 160, y: 235 });
  // Stops the music only when it has faded. Nobody waits for this, so the next room can follow at
  // once.
  void game.music?.gain.modulate(renderer, 300, 0).then(() => game.music?.stop());
}

/** The field flickers, and is gone. */
async function lowerField(): Promise<void> {
  const field = instance('below', 'securityField');
  sounds.depower.instance(renderer);
  // The sound is heard even if there is no field. Only the flickering needs one.
  if (!field) return;
  await wait(280);
  // Pairs of visibility and duration. They add up to 400 ms, and with the 280 before them the
  // field is gone after about 680 ms. That is well within the 1450 ms that `showTickets` waits
  // before the next line.
  for (const [alpha, ms] of [
    [0, 100],
    [1, 150],
    [0, 80],
    [1, 70],
  ]) {
    field.object.alpha.value = alpha;
    await wait(ms);
  }
  field.destroy();
}

/** Tessop does the talking, and they let the field down. */
async function showTickets(): Promise<void> {
  await sayAbove(...text.opera5);
  await wait(150);
  await sayAbove(...text.opera6);
  await wait(850);
  await sayAbove(...text.opera7());
  await wait(1250);
  await sayAbove(...text.opera8);
  await wait(350);
  await sayAbove(...text.opera9);
  void lowerField();
  await wait(1450);
  await sayAbove(...text.opera10);
}

async function passGuards(tessop: KintarCharacter, options: TeleportOptions): Promise<void> {
  await move(tessop, 'a_elevator4', 'down', 60, 110, options);
  // 30 below the player, so that both stand in front of the lift without covering each other. It
  // has to come after the teleport, which moves the player.
  tessop.position.set(player.position.add(0, 30));
  tessop.face = 'down';
  tessop.alpha.value = 1;
  // Both go down to 260, the player to 150 and Tessop to 180. Only her walk is awaited.
  void player.walk(renderer, 3, { y: 260 }, { x: 150, y: 260 });
  await tessop.walk(renderer, 3, { y: 260 }, { x: 180, y: 260 });
  // Her tail would lie over the player's face.
  tessop.face = 'up';
  await wait(1400);
  const [first, second] = [pictureWith('securityGuard1'), pictureWith('securityGuard2')];
  // The dialogue with moving guards needs both pictures. If one is missing, a single text takes
  // its place and the remark behind their backs is left out, too.
  if (first && second) await talkWobbling(first, second, showTickets);
  else await sayAbove(...text.opera5b);
  // Walking off and fading run while the guards are still talking. The promise is awaited in the
  // dark below, so the room doesn't change before both are out of sight.
  const out = Promise.all(
    [tessop, player].map(async figure => {
      await figure.walk(renderer, 3, { x: 340, y: 260 });
      await figure.alpha.modulate(renderer, 300, 0);
    }),
  );
  await wait(1000);
  if (first && second) {
    first.use(content.ionARgdragonDown);
    await talkWobbling(first, second, () => sayAbove(...text.opera11));
    // The guard turns back on his own after 650 ms, while the screen is already getting dark.
    void wait(650).then(() => first.use(content.ionARgdragonLeft));
  }
  await blackout({ fall: 1250, goesOn: true, rise: 1250 }, async () => {
    await wait(1000);
    await Promise.all([
      sayBelow(...text.opera12),
      out.then(() => move(tessop, 'a_auditorium', 'down', 240, 180, { cutscene: true, fade: false, fast: true })),
    ]);
  });
}

/** Tessop has had the tickets for a year, and waits where the lift is. */
export async function awaitGuest(): Promise<void> {
  const memory = halcyraStates.room('a_elevator3');
  const { n } = SAVE.data;
  if (memory.active) return;
  memory.active = true;
  // A function and not a value, because it is asked twice: at once, and again after the wait,
  // during which the story may have moved on.
  const isOver = () => n.plot >= at.opera || hasTessopTurnedAway();
  if (isOver()) return;
  if (!(await comesTo(() => player.x < 280)) || isOver()) {
    // She hasn't been created yet, so clearing the mark is enough to let a later call wait anew.
    memory.active = false;
    return;
  }
  game.music?.stop();
  // Set before the scene begins, so that `isOver` holds from now on and the invitation can't start
  // a second time.
  n.plot = at.opera;
  player.face = 'left';
  const tessop = character('tessop', characters.tessop, { x: 160, y: 150 }, 'down');
  await still(async () => {
    await offerTicket(tessop);
    await ride(tessop, world);
    await passGuards(tessop, world);
  });
  // The show gets her as she stands, along with a way to send her off. The pace is decided only
  // when that is called: 4 if she is suspicious by then, otherwise 3.
  await operaShow(tessop, () => walkOff(tessop, () => tessop.walk(renderer, isSuspectToTessop() ? 4 : 3, { x: 10 })));
}

/*
 * Two separate stories around the bone house, each with its own game that the test opens and
 * closes. The first follows the plot from the street to Osbrick's room, where a door gives way
 * only after somebody has been spoken to. The second starts at a later plot with the key in hand,
 * and ends with the player upright again and a sword in the bag. Both wait for the room and for
 * `movement` together where a change of room or a scene has to be over before they go on.
 */
import { afterAll, expect, test } from 'vitest';
import { at, evening, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

const roomOf = ({ game }: Traveler) => game.ask(({ game }) => game.room);

test('Osbrick walks a friend home, finds somebody under his sink, and shows his room', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.osbrick }, s: { name: 'Ode', room: 's_town2' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.walk({ trigger: ['brumewick', 'bonehouse'] });
  await ode.read();
  expect(await roomOf(ode)).toBe('s_town2');

  // The same door has just left the player in s_town2. After this talk it leads inside.
  await ode.examine('brumewick', 'osbrdate');
  await ode.read();
  await ode.walk({ trigger: ['brumewick', 'bonehouse'] });
  await game.until(({ game }) => game.room === 's_bonehouse' && game.movement);

  // The gallery above the kitchen disappears while the player is in there, and comes back.
  const gallery = () => game.ask(({ instance }) => instance('main', 'bonetop')!.object.alpha.value);
  await ode.walk({ trigger: ['brumewick', 'kitchen'] });
  // The walk ends at the trigger, so a few more steps up carry the player in before the gallery is
  // looked at.
  await game.hold('ArrowUp', 15);
  expect(await gallery()).toBe(0);
  await ode.examine('brumewick', 'osbrsink');
  await ode.read();
  await ode.free();
  await ode.reach({ place: { x: 232, y: 160 } });
  // The gallery isn't back at once. It has 15 ticks to reach an alpha of 1.
  await game.ticks(15);
  expect(await gallery()).toBe(1);

  await ode.walk({ trigger: ['brumewick', 'osbrroom'] });
  await ode.read(0);
  // The first time the trigger brings a question, answered with 0, and the second time it opens
  // the room.
  await ode.walk({ trigger: ['brumewick', 'osbrroom'] });
  await game.until(({ game }) => game.room === 's_osbrickroom' && game.movement);
  const { b, n } = await game.ask(({ SAVE }) => SAVE.data);
  expect([b.s_state_osbrsink, n.plot_date]).toEqual([true, evening.inHisRoom]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the key to a small room turns the road upside down, and a dog gets out of the trash', async () => {
  const game = await openRun({
    b: { skeleton_key: true },
    n: { hp: 20, plot: at.judgement },
    s: { name: 'Ode', room: 's_gribbroom' },
  });
  const ode = new Traveler(game);
  await ode.free();
  await ode.examine('brumewick', 'gribbcabinet');
  await ode.read();
  await ode.enter('s_bonehouse');
  await game.skipTo('s_gribb', 'up', 400, 420);
  await ode.examine('brumewick', 'gravometric');
  await ode.read();

  // Whoever phones up there is seen above the words, also if they phone again at once, and is still in the picture afterwards.
  const below = () =>
    game.ask(({ game, player, renderer }) => player.y - game.camera.position.clamp(...renderer.region).y);
  const heights: number[] = [];
  // quickCall isn't awaited, so that the height can be taken 25 ticks into the call, while its
  // words still stand. ode.read then finishes the call before the next one begins.
  for (const _ of ['first', 'second']) {
    await game.ask(({ quickCall, text }) => void quickCall(false, ...text.c_call_common.nobody1));
    await game.ticks(25);
    heights.push(Math.round(await below()));
    await ode.read();
  }
  // The camera is clamped to the region first, as in what is seen, and the player has to be 8
  // below that point both times. A second call that started from a shifted camera would give
  // another number.
  expect(heights).toEqual([8, 8]);
  await game.ticks(15);
  // After the call the distance may be anything under 120, above or below.
  expect(Math.abs(await below())).toBeLessThan(120);

  await ode.walk({ trigger: ['brumewick', 'trashhunt'] });
  await game.walkOn('Up');
  // Seven lines are read and confirmed one at a time, and then come forty presses. These counts
  // are fixed, so a line more or less in the scene has to be matched here.
  for (let line = 0; line < 7; line++) {
    await game.read();
    await game.press('KeyZ');
  }
  await game.ticks(5);
  for (let shake = 0; shake < 40; shake++) await game.press('KeyZ');
  await ode.read();

  // Down is where the head is.
  await game.ask(({ player }) => void player.position.set(415, 190));
  await game.hold('ArrowDown', 5);
  await game.press('KeyZ');
  // Movement alone wouldn't do: the mark for being upside down has to be gone, too.
  await game.until(({ player, game }) => !player.metadata.reverse && game.movement);
  const found = await game.ask(({ player, SAVE }) => ({
    bag: SAVE.storage.inventory.contents,
    progress: SAVE.data.n.state_brumewick_trashprogress,
    stands: [player.x, player.y, player.rotation.value],
  }));
  // The player was put at 415, 190 and comes out at 415, 383 with a rotation of 0. The key was a
  // mark in b and not an item, so the sword is alone in the bag.
  expect(found).toEqual({
    bag: ['corndog_sword'],
    progress: outcome.brumewick_trashprogress.free,
    stands: [415, 383, 0],
  });
  expect(game.errors).toEqual([]);
  await game.close();
});

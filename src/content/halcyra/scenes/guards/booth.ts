// Gribb's booth on the walkway. What the player can't carry flies away.
import { content, sounds } from '#assets';
import { handsFull, held, pictureWith, type Scenes, say } from '#content/common/stage';
import { hasGribbLeftPosts, isKillingRoute, isOsbrickDoomed, isThreatToTessop } from '#content/common/story/run';
import { KintarSprite } from '#engine/scene';
import { type ByRoom, choicer, instance, player, saver } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { phoned } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra;

const PRICE = 5;
const GIFT = 100;

/** A corn dog rises from the player's head, and is gone. */
function launch(): void {
  // Gravity points up and each tick speeds the dog up further, so it leaves through the top of the
  // screen.
  const dog = new KintarSprite({
    acceleration: 1.05,
    anchor: 0,
    frames: [content.iooACorndog],
    gravity: { y: -0.05 },
    position: player.position.subtract(0, 28),
    priority: player.y + 1,
    spin: Math.random() < 0.5 ? -0.1 : 0.1,
  });
  dog.on('tick', () => {
    // A change of room also ends the flight, or a dog that is still rising would be seen in the
    // next room.
    if (dog.y <= -10 || game.room !== 'a_gribb') renderer.detach('main', dog);
  });
  renderer.attach('main', dog);
}

/** Lets a player without money have some, and later a dog. Tells whether there is something to sell. */
async function help(): Promise<boolean> {
  const { n } = SAVE.data;
  // With 2 or more on the counter the purse no longer matters, and buy takes no gold either.
  if (saver.gold >= PRICE || n.cornmoney > 1) return true;
  // Read before the talk, so the answer doesn't depend on what the counter does meanwhile. With 3
  // gold and a counter of 0 the purse rises to 103, but false comes back and nothing is sold yet.
  const isFirst = n.cornmoney === 0;
  await say(...text.corndog3, ...text.corndog3x());
  if (isFirst) saver.gold += GIFT;
  return !isFirst;
}

async function buy(): Promise<void> {
  const { n } = SAVE.data;
  if (!(await help())) return;
  if (n.cornmoney < 2) saver.gold -= PRICE;
  sounds.equip.instance(renderer);
  saver.add(n.state_halcyra_corngoat === 1 ? 'corngoat' : 'corndog');
  await say(...text.corndog4());
}

export const booth = {
  sentrystation: held(async () => {
    if (!instance('main', 'sentryskeleton')) return say(...text.corndog6());
    const memory = halcyraStates.room('a_gribb');
    // As soon as there is room in the bag, the usual question is asked again. Until then each
    // further visit sends up another dog without asking, and costs nothing.
    if (!handsFull()) memory.toppler = false;
    if (memory.toppler) {
      await say(...text.corndog2b);
      launch();
      return;
    }
    await say(...text.corndog1());
    if (choicer.result !== 0) return say(...text.corndog5);
    if (!handsFull()) return buy();
    memory.toppler = true;
    // Leaving the room forgets the joke, even if the bag is still full.
    void events.on('teleport').then(() => {
      memory.toppler = false;
    });
    await say(...text.corndog2);
    launch();
  }),
} satisfies Scenes;

/** Gribb phones once, after the price show. */
async function phone(): Promise<void> {
  const { b, n } = SAVE.data;
  const isDue = isOsbrickDoomed() ? !b.a_state_moneyfish : !isThreatToTessop();
  if (n.plot_call >= phoned.walkway || !isDue || isKillingRoute() || hasGribbLeftPosts()) return;
  // Noted before the talk, so that a later visit to the room finds the call made.
  n.plot_call = phoned.walkway;
  await held(() => say(...text.gribbcall1()))();
}

export const boothUpkeep: ByRoom<() => unknown> = {
  a_rg2() {
    const poster = pictureWith('signposter', 'below');
    if (poster) poster.index = 1;
    return phone();
  },
};

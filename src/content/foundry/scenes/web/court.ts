// Tibbra, the lady of the web, comes down to tea.
import { content, sounds, tints } from '#assets';
import { bimmo } from '#content/common';
import { aboveBox, say, sayAbove, sayBelow, still } from '#content/common/stage';
import { isKilled, isOver } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { apart, battler, instance, player, temporary, tracker } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, phoned } from '#game/story';
import { foundryGroups } from '../../battles';
import { foundryText } from '../../text';
import { hangWeb, MIDDLE, spinThreads } from './gum';
import { passUshers } from './ushers';

/**
 * Runs the meeting in the web from entry to departure. enterWeb sets up the room and goes on only
 * while the plot has not reached this point; holdCourt starts once the ushers have been passed. It
 * lowers the seat, holds the fight, records the plot and hands lady and seat to mourn or adjourn,
 * each of which sends the seat back up.
 */
const text = foundryText.a_foundry;
/** How high the small ones come along the wall when they want something on Tibbra's seat. */
const WALL = 106;

/** Tibbra's seat, and herself in it. Once she laughs she goes on laughing. */
function lower(): { lady: KintarAnimation; seat: KintarSprite } {
  const lady = new KintarAnimation({ anchor: FEET, position: { y: -31 }, resources: content.ionFTibbra });
  lady.on('tick', () => {
    // Pictures 4 and 5 repeat: on reaching 6 she is put back to 4. reset() in adjourn takes her
    // out of this loop.
    if (lady.index === 6) lady.index = 4;
  });
  const seat = new KintarSprite({
    anchor: FEET,
    frames: [content.iooFWeb3],
    objects: [lady],
    position: { x: MIDDLE },
    priority: 120,
  });
  return { lady, seat: temporary(seat, 'main') };
}

async function raise(seat: KintarSprite): Promise<void> {
  await seat.position.modulate(renderer, 2500, { y: 0 });
  renderer.detach('main', seat);
}

async function holdCourt(ushers: KintarObject[]): Promise<void> {
  const { n } = SAVE.data;
  // Loading starts before the entrance and is awaited only just before the fight, so the descent
  // and the talk cover the time it takes.
  const loading = battler.load(foundryGroups.tibbra);
  const { lady, seat } = lower();
  await seat.position.modulate(renderer, 2500, { y: 120 });
  await renderer.pause(1000);
  await aboveBox(() => sayBelow(...text.spider6()));
  sounds.spiderLaugh.instance(renderer);
  lady.enable();
  // Picture 4 is where the laughing loop begins, so the pause after it is spent inside the loop.
  await renderer.when(() => lady.index >= 4);
  await renderer.pause(1450);
  renderer.detach('main', ...ushers);
  await loading;
  await battler.encounter(player, foundryGroups.tibbra, { notify: false });
  battler.unload(foundryGroups.tibbra);

  // Keeps the player's height within 155 to 190: 140 becomes 155, 200 becomes 190, and 170 stays.
  player.position.y = Math.min(Math.max(player.y, 155), 190);
  player.face = 'right';
  // This also frees the walkers: the gum checks this value on each tick, removes itself and gives
  // the player full speed again. It keeps enterWeb from staging the meeting twice, too.
  n.plot = at.tibbra;
  tracker.supplant('right');
  bimmo.position.set(player.x - apart.pixels, player.y);
  if (isKilled('foundry_tibbra')) await mourn(lady, seat);
  else await adjourn(lady, seat);
}

async function adjourn(lady: KintarAnimation, seat: KintarSprite): Promise<void> {
  lady.reset();
  await aboveBox(() => sayBelow(...text.tibbra1()));
  lady.enable();
  sounds.spiderLaugh.instance(renderer);
  await raise(seat);
  await renderer.pause(850);
  tracker.supplant('right');
  await sayAbove(...text.tibbra2());
  if (!SAVE.data.b.oops) await say(...text.truetext.tibbra);
}

/** One of the small ones brings a flower. Bimm sees it. */
async function mourn(lady: KintarAnimation, seat: KintarSprite): Promise<void> {
  // Stays set until Bimm's line in the middle of the flower's fall has been spoken.
  bimmo.metadata.holdover = true;
  lady.alpha.value = 0;
  await say(...text.tibbraGeno1());
  const flower = new KintarSprite({
    anchor: { x: 0 },
    frames: [content.iooFSpiderflower],
    position: { x: -5, y: 1.5 },
  });
  const spider = new KintarAnimation({
    active: true,
    anchor: { x: 0 },
    objects: [flower],
    position: { x: MIDDLE + 170, y: WALL },
    priority: 1000,
    resources: content.ionFSpider,
  });
  temporary(spider, 'main');
  await spider.position.step(renderer, 2, { x: MIDDLE + 5, y: WALL });
  spider.reset();
  await renderer.pause(650);

  spider.detach(flower);
  // The flower changes parents, so its place is worked out anew relative to the seat. With the
  // spider at 505, 106 and the seat at 500, 120, it gets 0, -12.5 and does not jump on the screen.
  flower.position.set(spider.position.add(-5, 1.5).subtract(seat.position));
  seat.attach(flower);
  const { x, y } = flower.position.value();
  await Promise.all([
    flower.position.modulate(renderer, 700, { x: x - 5, y }, { x: x - 5, y: y + 3 }),
    renderer.pause(350).then(async () => {
      await sayAbove(...text.tibbraGeno1x);
      bimmo.metadata.holdover = false;
      await renderer.pause(650);
    }),
  ]);

  spider.enable();
  await spider.position.step(renderer, 2, { x: MIDDLE + 80, y: WALL });
  // Not awaited, so the seat rises while the spider hurries off.
  void raise(seat);
  await spider.position.step(renderer, 4, { x: MIDDLE + 170, y: WALL });
  renderer.detach('main', spider);
  await sayAbove(...text.tibbraGeno2);
  await renderer.pause(1350);
  await sayAbove(...text.tibbraGeno3);
}

/** Osbrick rings, whom the player was thought to have killed. */
async function takeSecretCall(): Promise<void> {
  const { b, n } = SAVE.data;
  // The call needs the secret flag and comes once, since the next line raises the value tested
  // here before anything is said.
  if (!b.osbrick_secret || n.plot_call >= phoned.web) return;
  n.plot_call = phoned.web;
  await sayBelow(...text.secretcallA);
}

export async function enterWeb(): Promise<void> {
  const { n } = SAVE.data;
  spinThreads();
  if (isOver()) {
    const lady = instance('main', 'grandtibbdarkened');
    if (lady) lady.object.tint = tints.dark02;
  }
  if (n.plot >= at.tibbra) return;
  hangWeb();
  await takeSecretCall();
  const ushers = await passUshers();
  // Without ushers the player has left the room, and no court is held.
  if (ushers) await still(() => holdCourt(ushers));
}

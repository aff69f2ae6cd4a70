// At the parting of the ways Sullimoop waits, who never goes out.
import { content, music, sounds } from '#assets';
import { characters } from '#content/common';
import {
  blackout,
  comesTo,
  endCall,
  markSpeakers,
  sayAbove,
  sayBelow,
  still,
  wait,
  walkOff,
  whiteout,
} from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { FEET, KintarAnimation, type KintarCharacter, type KintarObject } from '#engine/scene';
import { character, choicer, oops, player, quickresume, shake, sineWaver, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraStates } from '../../states';
import { halcyraText } from '../../text';
import { lightScreen } from '../lab/machines';

const text = halcyraText.a_halcyra.story;

/** Those who speak but aren't characters, by the name of their voice. */
type Cast = Record<string, KintarObject>;

/**
 * Fades first and detaches afterwards. Both walks off the path end with 500 ms, while the elder
 * goes with the default 300.
 */
const fadeAway = async (figure: KintarCharacter, ms = 300) => {
  await figure.alpha.modulate(renderer, ms, 0);
  renderer.detach('main', figure);
};

/** Round the corner there is a terminal that plays what has been on television. */
async function listen(ghost: KintarCharacter): Promise<void> {
  await blackout({ fall: 300 }, async () => {
    await wait(1000);
    quickresume(true);
  });
  await wait(1000);
  await sayBelow(...text.wendi2);
  await wait(650);
  ghost.face = 'down';
  await wait(850);
  await sayBelow(...text.wendi3a);
  ghost.face = 'left';
  await sayBelow(...text.wendi3b);
  // Two legs: along to `x` 160 first, then up to `y` 130. A single goal with both values would not
  // keep to this corner.
  await ghost.walk(renderer, 3, { x: 160 }, { x: 160, y: 130 });
  await wait(650);
  const screen = lightScreen({ x: 119, y: 68 });
  await wait(850);
  ghost.face = 'down';
  await sayBelow(...text.wendi4);
  // The player takes the same kind of path but stops at 130, 30 to the left of Sullimoop, so that
  // they stand side by side.
  await player.walk(renderer, 3, { x: 130 }, { x: 130, y: 130 });
  await wait(650);
  ghost.face = 'left';
  await sayBelow(...text.wendi5);
  // The song is held in a constant, so that the one that was silenced is also the one that is
  // brought back below. There may be none, hence the question marks.
  const song = game.music;
  void song?.gain.modulate(renderer, 1000, 0);
  await blackout({ fall: 300, rise: 1000 }, async () => {
    // The old rate is remembered before it is set to 0, which holds the song in place while the
    // recording is heard. Afterwards it goes on from there at its former rate, and its volume
    // rises to the level of the world.
    const rate = song?.rate.value;
    if (song) song.rate.value = 0;
    await wait(850);
    await sayBelow(...text.wendi6);
    // The lit screen goes away while it is still dark, so nobody sees it vanish.
    if (screen) renderer.detach('main', screen);
    player.face = 'down';
    if (song && rate) song.rate.value = rate;
    void song?.gain.modulate(renderer, 300, world.level);
  });
  await wait(850);
  await sayBelow(...text.wendi7);
}

/**
 * Stops the music of the room for good and brings in the elder. He is handed back because
 * `burstIn` and `makePlans` go on moving him.
 */
async function meetElder(ghost: KintarCharacter): Promise<KintarCharacter> {
  game.music?.stop();
  ghost.face = 'down';
  const elder = character('finalghost', characters.finalghost, { x: 20, y: 160 }, 'right');
  elder.alpha.value = 0;
  player.face = 'left';
  await elder.alpha.modulate(renderer, 300, 1);
  await sayBelow(...text.wendi8);
  await elder.walk(renderer, 3, { x: 50 });
  await sayBelow(...text.wendi9);
  // Goes past the other two to 194 and then up to 150. After that the player has to turn right to
  // face him.
  await elder.walk(renderer, 3, { x: 194 }, { x: 194, y: 150 });
  elder.face = 'left';
  player.face = 'right';
  await sayBelow(...text.wendi10);
  await wait(850);
  await sayBelow(...text.wendi11);
  await wait(650);
  elder.face = 'down';
  await sayBelow(...text.wendi12a());
  elder.face = 'up';
  await sayBelow(...text.wendi12b);
  await sayBelow(...text.wendi13);
  ghost.face = elder.face = 'left';
  return elder;
}

/** The mad dummy bursts in. */
async function burstIn(elder: KintarCharacter, cast: Cast): Promise<KintarAnimation> {
  const start = renderer.time;
  const dummy = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { x: -20, y: 160 },
    priority: 160,
    resources: content.ionODummyMad,
    scale: { x: -1, y: 1 },
  });
  dummy.on('tick', () => {
    dummy.offsets[0].y = sineWaver(start, 4000, -2, 0);
  });
  // `follow` has already given this same object to `markSpeakers`. The dummy has to be entered
  // before his first line so that his voice has a figure.
  cast.basic = dummy;
  renderer.attach('main', dummy);
  const song = music.predummy.instance(renderer);
  const { value } = song.gain;
  // Starts at an eighth of the usual volume and swells to the full value during the flash: 0.8
  // would begin at 0.1. The old value must be read first, or there would be nothing to return to.
  song.gain.value = value / 8;
  await whiteout({ fall: 500 }, () => {
    sounds.boom.instance(renderer);
    void shake(2, 800);
    void song.gain.modulate(renderer, 500, value);
    // He is put down at -20, outside the left edge, and shoots in to 40 within 500 ms, under cover
    // of the white.
    void dummy.position.modulate(renderer, 500, { x: 40 });
    player.face = 'left';
  });
  await wait(450);
  await sayBelow(...text.wendi14);
  elder.face = 'down';
  await sayBelow(...text.wendi15);
  await sayBelow(...text.wendi16);
  elder.face = 'left';
  await sayBelow(...text.wendi17);
  // This is the dummy's own song, started above and not kept in `game.music`, so it has to be
  // stopped here, where it can still be reached.
  song.stop();
  sounds.shatter.instance(renderer);
  dummy.use(content.ionODummy).scale.x = 1;
  await sayBelow(...text.wendi18);
  elder.face = 'down';
  await sayBelow(...text.wendi19);
  dummy.scale.x = -1;
  return dummy;
}

/**
 * A conversation in two boxes, one above and one below, which take turns until the call has ended.
 * Then the dummy and the elder leave one after the other, while the lines go on.
 */
async function makePlans(ghost: KintarCharacter, elder: KintarCharacter, dummy: KintarAnimation): Promise<void> {
  // Further down the box would lie over him.
  await elder.walk(renderer, 3, { y: 158 }, { x: 92, y: 158 });
  await wait(1150);
  elder.face = 'up';
  await sayAbove(...text.wendi20);
  await wait(650);
  await sayBelow(...text.wendi21);
  await sayAbove(...text.wendi22);
  await wait(850);
  ghost.face = 'right';
  await sayBelow(...text.wendi23);
  await wait(650);
  await sayAbove(...text.wendi24);
  await wait(850);
  sounds.phone.instance(renderer);
  await sayAbove(...text.wendi25);
  await wait(650);
  ghost.face = 'down';
  await sayBelow(...text.wendi26);
  await sayAbove(...text.wendi27);
  await wait(850);
  ghost.face = 'right';
  await sayBelow(...text.wendi28);
  await endCall('dialoguerBottom');
  ghost.face = 'down';
  await wait(650);
  dummy.scale.x = 1;
  await sayBelow(...text.wendi29);
  await sayAbove(...text.wendi30);
  await sayBelow(...text.wendi31);
  // The fade waits for the way out, but the dialogue doesn't wait for either. The elder's exit
  // below is built the same way.
  void dummy.position.step(renderer, 3, { x: 10 }).then(async () => {
    await dummy.alpha.modulate(renderer, 300, 0);
    renderer.detach('main', dummy);
  });
  await sayBelow(...text.wendi32());
  void elder.walk(renderer, 3, { x: 20, y: 160 }).then(() => fadeAway(elder));
  await wait(850);
  player.face = 'right';
  await sayBelow(...text.wendi34());
}

/** The player and the ghost leave the path, and nobody has to walk alone. */
async function follow(ghost: KintarCharacter): Promise<void> {
  await ghost.walk(renderer, 3, { x: 300 });
  // Both set off before the screen darkens, and the promise is kept for later. Awaited here, it
  // would hold the darkness back until they had arrived.
  const gone = Promise.all([
    player.walk(renderer, 3, { x: 420, y: 160 }),
    ghost.walk(renderer, 3, { x: 420, y: 160 }).then(() => fadeAway(ghost, 500)),
  ]);
  void game.music?.gain.modulate(renderer, 2000, 0);
  await blackout({ rise: 2000 }, async () => {
    // The room changes only when both have arrived, Sullimoop has faded and been detached, and at
    // least 1400 ms have gone by. Otherwise he would be taken out of a room that is no longer
    // there.
    await Promise.all([gone, wait(1400)]);
    await teleport('a_offshoot2', 'right', 20, 160, { cutscene: true, fade: false, fast: true });
  });
  // A new figure for the new room. The one from the path has been detached and isn't used again.
  const guide = character('sullimoop', characters.sullimoop, { x: 100, y: 160 }, 'left');
  const cast: Cast = {};
  await markSpeakers(cast, async () => {
    await listen(guide);
    const elder = await meetElder(guide);
    const dummy = await burstIn(elder, cast);
    await makePlans(guide, elder, dummy);
  });
  await fadeAway(guide, 500);
  player.face = 'down';
  if (!SAVE.data.b.oops) await sayBelow(...text.wendi35);
  quickresume();
}

/**
 * Asks the player, and goes on to `follow` if the first choice is taken. A refusal ends the matter
 * for the opera, too.
 */
async function invite(ghost: KintarCharacter): Promise<void> {
  await wait(650);
  ghost.face = 'down';
  await wait(850);
  await sayBelow(...text.wendi1());
  if (choicer.result === 0) {
    await sayBelow(...text.wendi1a);
    return follow(ghost);
  }
  oops();
  await sayBelow(...text.wendi1b);
  // With this cleared, `farewell` leaves out the meeting with the cousins after the show.
  SAVE.data.b.a_state_wendimoop = false;
  // Not awaited, so the player can move again while Sullimoop is still on his way out.
  void walkOff(ghost, () => ghost.walk(renderer, 3, { x: 300 }, { x: 420, y: 160 }), 500);
}

/** A player who comes to the parting of the ways is waited for there, if there is anything to tell. */
export async function awaitListener(): Promise<void> {
  const { b, n } = SAVE.data;
  const memory = halcyraStates.room('a_split');
  // Nothing happens while an earlier call is waiting or done, on the killing route, or once the
  // story has come this far.
  if (memory.active || isKillingRoute() || n.plot >= at.cousins) return;
  // Set before the first `await`, so that a second call during the wait turns back above instead
  // of putting a second ghost there.
  memory.active = true;
  if (!b.a_state_wendimoop) {
    // Without the cousins there is nothing to tell, but the story moves on all the same. The check
    // above has made sure that this doesn't set it back.
    n.plot = at.cousins;
    return;
  }
  const ghost = character('sullimoop', characters.sullimoop, { x: 250, y: 170 }, 'up');
  ghost.metadata.tags = ['moopishly'];
  // If the wait ends without the player coming above 240, the ghost is removed and the mark is
  // cleared, so that the next call can try again from the start.
  if (!(await comesTo(() => player.y < 240))) {
    renderer.detach('main', ghost);
    memory.active = false;
    return;
  }
  await still(() => invite(ghost));
  // Both answers lead here. The larger value wins, because the scene takes a while and the story
  // must not fall back: 30 stays 30 even if the cousins are at 25.
  n.plot = Math.max(n.plot, at.cousins);
}

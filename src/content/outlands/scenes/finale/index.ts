// The true ending: Tavrin and the double, who remember what they did, and a heart that gives itself away.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, inventories, music, sounds } from '#assets';
import {
  blackout,
  type Camera,
  comesTo,
  fadeOut,
  lookAway,
  runTo,
  saveEnding,
  sayAbove,
  sayBelow,
  still,
} from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { antifreeze, disengageDelay, engageDelay, fader, player, reached } from '#framework';
import { keys, renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { awakenSystem } from '../../states';
import { outlandsText } from '../../text';
import { AWAKEN } from './awaken';
import { Hill } from './hill';

const text = outlandsText.a_outlands.finaltext;

/** What Tavrin and the double tell each other, and how long each has to look for the words. */
const memories = [
  ['d4', 1650],
  ['d5', 450],
  ['d6', 1650],
  ['d7', 650],
  ['d8', 1450],
  ['d9', 1650],
  ['d10', 850],
  ['d11', 1450],
  ['d12', 1850],
  ['d13', 850],
  ['d14', 1650],
  ['d15', 1850],
  ['d16', 2450],
  ['d17', 1250],
  ['d18', 1450],
  ['d19', 2150],
  ['d20', 1850],
  ['d21', 650],
  ['d22', 1250],
  ['d23', 650],
  ['d24', 1650],
  ['d25', 850],
  ['d26', 650],
  ['d27', 1250],
  ['d28', 1850],
  ['d29', 2450],
  ['d30', 1450],
] as const;

/** Each act has its pictures and tunes, which load while the one before it is played. */
const acts = {
  memory: [content.amVeyracutscene, content.asWind, content.iocTavrinTrueRightSadTalk, content.iocTamselLeftVeyra],
  embrace: [content.amMemory, content.iocTavrinBow, content.iocTavrinHug3],
  heart: [content.amVeyrafinal, content.asRotate, content.ibuBossSOUL],
};

/** So far down the camera goes to see Tavrin above the box. */
const LOWEST = 265;

/**
 * Both actors stand with their feet at y 180, the same height as GROUND in hill.ts, so the two
 * numbers have to change together.
 */
const actor = (x: number, resources: KintarAnimation['resources']) =>
  new KintarAnimation({ anchor: FEET, position: { x, y: 180 }, resources });

/** Moves Tavrin's mouth while his own voice speaks. The function that it returns ends that. */
function voice(tavrin: KintarAnimation): () => void {
  const listen = () => {
    // `delete` tells whether he was still among the targets, so the reset comes once, when another
    // voice takes over, and not on each tick.
    if (speech.state.preset === speech.presets.of('tavrin1')) speech.targets.add(tavrin);
    else if (speech.targets.delete(tavrin)) tavrin.reset();
  };
  tavrin.on('tick', listen);
  // Both steps are needed: without the first the next tick could add him again, without the second
  // he would stay a target after the scene.
  return () => {
    tavrin.off('tick', listen);
    speech.targets.delete(tavrin);
  };
}

/**
 * Each pause comes before its line. The tune starts at half speed after d3 and begins to fade
 * after d27, so d28 to d30 are spoken as it dies away and over the wind, which has sunk to a fifth
 * of its usual gain.
 */
async function remember(wind: KintarInstance): Promise<void> {
  await sayAbove(...text.d3);
  const song = music.veyracutscene.instance(renderer);
  song.rate.value = 0.5;
  void wind.gain.modulate(renderer, 2000, wind.daemon.gain / 5);
  for (const [key, pause] of memories) {
    await renderer.pause(pause);
    await sayAbove(...text[key]);
    if (key === 'd27') void fadeOut(song, 3000);
  }
}

/** Tavrin and the double come together. What is said while they move isn't waited for. */
async function embrace(tavrin: KintarAnimation, child: KintarAnimation): Promise<KintarAnimation> {
  await renderer.pause(1250);
  tavrin.use(content.iocTavrinBow);
  for (const [key, pause] of [
    ['d32', 1650],
    ['d33', 1250],
    ['d34', 1450],
  ] as const) {
    await renderer.pause(pause);
    await sayAbove(...text[key]);
  }
  await renderer.pause(850);
  // Kept as a promise, since the child starts to run while this line is still being said. It is
  // awaited further down, together with the hold, so that d36 can't cut in.
  const said = sayAbove(...text.d35);
  await renderer.pause(650);
  child.extrapolate = false;
  child.enable(5);
  // Only full ticks move the child; the calls in between just check. From x 260 towards Tavrin at
  // 60 the limit is 64.5: after 65 steps the child is at 65, after 66 at 62, and there the run
  // ends.
  await renderer.when(subtick => {
    if (!subtick) child.position.x -= 3;
    return child.position.x <= tavrin.position.x + 4.5;
  });
  child.reset();
  await renderer.pause(233);
  // One picture of both takes the place of the two actors, at the x where Tavrin stood.
  renderer.detach('menu', tavrin, child);

  const pair = actor(60, content.iocTavrinHug3);
  // The last two frames go on for as long as they hold each other.
  pair.on('tick', () => {
    if (pair.index >= 10) pair.index = 8;
  });
  renderer.attach('menu', pair);
  await runTo(pair, 1);
  await Promise.all([said, renderer.pause(2000)]);
  await sayAbove(...text.d36);
  await renderer.pause(500);
  await sayAbove(...text.d37);
  await renderer.pause(1000);
  // The second part of the embrace: the picture goes on from frame 2, and the wait ends at frame
  // 8, where the tick handler above keeps it going.
  pair.index = 2;
  pair.enable();
  await renderer.when(() => reached(pair, 8));
  for (const [key, pause] of [
    ['d38', 1000],
    ['d39', 2000],
    ['d40', 1000],
  ] as const) {
    await renderer.pause(pause);
    await sayAbove(...text[key]);
  }
  await renderer.pause(1000);
  // A player who still holds the interact key down makes the embrace last. The curtain falls after
  // this function returns, so it waits for the key to be let go.
  if (keys.interactKey.active()) await keys.interactKey.on('up');
  return pair;
}

/** One half of the heart, so far from the middle. */
function half(side: 1 | -1, gap: KintarValue): KintarSprite {
  // Side 1 is the right half: its left part is cropped away and it is anchored by its inner edge.
  // That way both halves touch in the middle when the gap is 0.
  const sprite = new KintarAnimation({
    anchor: { x: -side, y: 0 },
    resources: content.ibuSOUL,
    subcrop: side === 1 ? { left: 8 } : { right: 8 },
  });
  // Both halves read the same gap on each tick, so changing that one value moves them apart
  // evenly. A gap of 20 puts them 40 apart, which is 20 on the screen at the heart's scale of 0.5.
  return sprite.on('tick', () => {
    sprite.position.x = side * gap.value;
  });
}

/** The heart opens, and another one takes its light. */
async function giveHeart(): Promise<KintarSprite> {
  const gap = new KintarValue();
  const heart = new KintarObject({
    alpha: 0,
    objects: [half(-1, gap), half(1, gap)],
    position: { x: 160, y: 100 },
    scale: 0.5,
  });
  renderer.attach('menu', heart);
  await Promise.all([
    heart.alpha.modulate(renderer, 3000, 1),
    heart.position.modulate(renderer, 3000, { y: 100 }, { y: 80 }, { y: 80 }),
  ]);
  await renderer.pause(2000);
  const other = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibuBossSOUL],
    position: { x: 160, y: 80 },
    scale: 0,
  });
  renderer.attach('menu', other);
  // Not awaited, because it outlasts this function: the steps below take 5, 2 and 3 seconds, and
  // the remaining 7 of the 17 run while the caller fades to white.
  void other.scale.modulate(renderer, 17000, { x: 2, y: 2 }, { x: 1, y: 1 });
  const turning = sounds.rotate.instance(renderer);
  await Promise.all([other.alpha.modulate(renderer, 5000, 1), gap.modulate(renderer, 5000, 20)]);
  turning.stop();
  await renderer.pause(2000);
  const fading = sounds.rotate.instance(renderer);
  fading.gain.value /= 2;
  // The halves draw closer again, from 20 to 12, but are gone before they meet.
  await Promise.all([gap.modulate(renderer, 3000, 12), heart.alpha.modulate(renderer, 3000, 0), fadeOut(fading, 3000)]);
  renderer.detach('menu', heart);
  // The other heart is still attached to the menu layer; the caller has to detach it.
  return other;
}

/**
 * Runs beside giveHeart and is timed by pauses alone, not by when a line ends. The lines start
 * after 2, 7 and 17 seconds. The heart is begun after 5 and starts to fade 12 seconds later, so
 * the last line falls on that moment. Changing a pause in one means adjusting the other.
 */
async function sayLastWords(): Promise<void> {
  await renderer.pause(2000);
  void sayBelow(...text.d43);
  await renderer.pause(5000);
  void sayBelow(...text.d44);
  await renderer.pause(10000);
  void sayBelow(...text.d45);
}

/** The wind on the hill, from nothing. */
async function raiseWind(): Promise<KintarInstance> {
  const wind = sounds.wind.instance(renderer);
  const { gain } = wind.daemon;
  wind.gain.value = gain / 10;
  wind.rate.value = 0.75;
  // The callback doesn't return the promise of the swell, so the wind rises while the picture
  // comes back.
  await blackout({ fall: 2000 }, () => void wind.gain.modulate(renderer, 2000, gain));
  return wind;
}

/** Plays the ending for a player who goes to Tavrin, who waits there. */
export async function playFinale(waiting: KintarObject): Promise<void> {
  // If comesTo answers false, nothing is played and nothing has been changed yet.
  if (await comesTo(() => player.y > 140)) await still(() => lookAway(camera => remind(waiting, camera)));
}

async function remind(waiting: KintarObject, camera: Camera): Promise<void> {
  // The tune has to stop before its content is unloaded.
  for (const song of music.reunited.instances) song.stop();
  content.amReunited.unload();
  const memory = new KintarInventory(...acts.memory);
  const embracing = new KintarInventory(...acts.embrace);
  const heart = new KintarInventory(...acts.heart);
  const loadingMemory = memory.load();
  await renderer.pause(1000);
  // Ahead to where Tavrin stands, at the far end of the room.
  const { region } = renderer;
  await camera.look(3000, { y: region[1].y });
  await renderer.pause(1650);
  const loadingEmbrace = embracing.load();
  // The region is widened first, so that the camera may go down to LOWEST. A new array is
  // assigned, which leaves the old one intact to be put back once the screen is dark.
  renderer.region = [region[0], { ...region[1], y: LOWEST }];
  void camera.look(350, { y: LOWEST });
  await sayBelow(...text.d1);
  await renderer.pause(1250);
  await sayBelow(...text.d2);

  const night = fader();
  await night.alpha.modulate(renderer, 2000, 1);
  renderer.region = region;
  renderer.detach('main', waiting);
  await antifreeze([loadingMemory, renderer.pause(2000)]);
  const tavrin = actor(60, content.iocTavrinTrueRightSadTalk);
  const child = actor(260, content.iocTamselLeftVeyra);
  // The hill reads the child's x on each tick, so the light comes along on the run to Tavrin. It
  // stays with the pair afterwards, as the detached child keeps its last position.
  const hill = new Hill(child);
  renderer.attach('menu', hill, tavrin, child);
  const silence = voice(tavrin);
  const wind = await raiseWind();
  await renderer.pause(2650);
  await remember(wind);
  await antifreeze([loadingEmbrace, renderer.pause(1850)]);
  const loadingHeart = heart.load();
  await sayAbove(...text.d31);
  const song = music.memory.instance(renderer);
  const pair = await embrace(tavrin, child);
  silence();

  // A second cover, over the hill. Behind it the first one and the scene are removed, and it
  // remains as the background for the heart.
  const curtain = fader();
  await Promise.all([curtain.alpha.modulate(renderer, 2000, 1), fadeOut(song, 2000), fadeOut(wind, 2000)]);
  renderer.detach('menu', night, hill, pair);
  const bloom = new AdvancedBloomFilter({ bloomScale: 0.25, brightness: 1, quality: 10, threshold: 0 });
  renderer.filters.push(bloom);
  void engageDelay();
  await renderer.pause(1250);
  await sayBelow(...text.d41);
  await antifreeze([loadingHeart, renderer.pause(1650)]);
  const loadingRest = inventories.svrAssets.load();
  await sayBelow(...text.d42);
  await renderer.pause(450);
  const finalSong = music.veyrafinal.instance(renderer);
  void sayLastWords();
  await renderer.pause(5000);
  const light = await giveHeart();

  const white = fader({ fill: 0xffffff });
  await white.alpha.modulate(renderer, 7000, 1);
  // Bloom and heart are taken away while white covers everything, so that neither is seen to
  // vanish.
  renderer.filters = renderer.filters.filter(filter => filter !== bloom);
  renderer.detach('menu', curtain, light);
  await renderer.pause(1000);
  await renderer.alpha.modulate(renderer, 3000, 0);
  // The cover turns black while the renderer is invisible. If the alpha came back first, the
  // screen would flash white. The same cover is later handed to AWAKEN, which fades and detaches
  // it.
  white.fill = 0;
  renderer.alpha.value = 1;
  void disengageDelay();
  await fadeOut(finalSong, 2500);
  // By now the pictures are detached and the last tune has faded out, so nothing on stage needs
  // these acts.
  for (const act of [memory, embracing, heart]) act.unload();
  await sayAbove(...text.d46);
  await antifreeze([loadingRest, renderer.pause(1500)]);
  await sayAbove(...text.d47);
  camera.position.set(160, 260);
  void engageDelay();
  await renderer.pause(1500);
  // Set before saveEnding, so that it is in the data when the ending is saved. The sound is heard
  // only if that call reports success.
  SAVE.data.b.svr = true;
  if (saveEnding('w_start')) sounds.save.instance(renderer);
  await renderer.pause(2000);
  void disengageDelay();
  // Else waking up would be shown again at the next visit.
  awakenSystem.state = true;
  await AWAKEN(white);
}

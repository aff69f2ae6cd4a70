// How Vexalon's last show begins: in the dark, under one lamp. Then there is a stage, and then there is no ground below
// it.
import { content, inventories, music, sounds } from '#assets';
import { characters } from '#content/common';
import { type Camera, fadeIn, fadeOut, sayBelow, wait, whiteout } from '#content/common/stage';
import { hasGoneOnKilling, isKilled } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { type KintarAnimation, KintarSprite } from '#engine/scene';
import { antifreeze, battler, character, player, shake } from '#framework';
import { renderer, speech } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraGroups, halcyraOpponents } from '../../battles';
import { halcyraText } from '../../text';
import { Stage } from './stage';

const text = halcyraText.a_halcyra.story;
const direct = { notify: false };

/** Where the camera is during the show, and how much further down while Vexalon speaks to the player, at the bottom. */
const VIEW = 140;
const SUNKEN = 16;

async function talk(camera: Camera, lines: readonly string[]): Promise<void> {
  void camera.look(350, { y: VIEW + SUNKEN });
  await sayBelow(...lines);
  void camera.look(350, { y: VIEW });
}

/** Whether more than two are gone of the dogs, Tibbra and others whom everybody knew. */
function isMissingViewers(): boolean {
  const { n } = SAVE.data;
  const { brumewick_dogs, brumewick_greatdog, brumewick_lesserdog, brumewick_vesto } = outcome;
  const gone = [
    isKilled('foundry_fexa'),
    isKilled('foundry_tibbra'),
    // Tarrak and Tarrelina are two.
    n.state_brumewick_dogs === brumewick_dogs.killed,
    n.state_brumewick_dogs === brumewick_dogs.killed,
    n.state_brumewick_greatdog === brumewick_greatdog.killed,
    n.state_brumewick_lesserdog === brumewick_lesserdog.killed,
    n.state_brumewick_vesto === brumewick_vesto.killed,
  ];
  return gone.filter(Boolean).length > 2;
}

/** All lights go out but one, and Vexalon stands in it, who thinks that nobody hears him. */
async function speakInTheDark(host: KintarAnimation, camera: Camera, isRetry: boolean): Promise<void> {
  const beat = isRetry ? 1000 : 2000;
  sounds.shake.instance(renderer);
  void shake(1, 400);
  await renderer.alpha.modulate(renderer, beat, 0);
  camera.position.y = VIEW;
  await wait(beat);
  renderer.alpha.value = 1;
  const spotlight = new KintarSprite({ blend: 'multiply', frames: [content.iooASpotlightAlt] });
  renderer.attach('menu', spotlight);
  host.alpha.value = 1;
  sounds.noise.instance(renderer);
  await wait(beat);
  speech.emoters.vexalon = host;
  if (hasGoneOnKilling()) await sayBelow(...(isRetry ? text.endX1x : text.endX1));
  else {
    const song = fadeIn(music.vexasuspense, 3000, music.vexasuspense.gain / 10);
    await sayBelow(...text.end1(isMissingViewers()));
    void fadeOut(song, 1500);
  }
  await spotlight.alpha.modulate(renderer, 750, 0);
  renderer.detach('menu', spotlight);
}

/** Eight cables, and Tessop, who puts them in and leaves. It gets brighter until nothing else is left. */
async function chargeUp(host: KintarAnimation, camera: Camera): Promise<void> {
  const loading = battler.load(halcyraGroups.vexalon4);
  await talk(camera, text.endX2);
  const tessop = character('tessop', characters.tessop, { x: 160, y: 20 }, 'down');
  await tessop.walk(renderer, 3, { y: 90 });
  await wait(650);
  host.use(content.iocVexalonAnimeChargeUpSequence).enable();
  const whirr = sounds.computer.instance(renderer);
  const { value: gain } = whirr.gain;
  for (const share of [16, 8, 4, 2, 1]) {
    whirr.gain.value = gain / share;
    sounds.equip.instance(renderer);
    if (share > 1) await wait(266);
  }
  await wait(850);
  void tessop.walk(renderer, 4, { y: 20 }).then(() => renderer.detach('main', tessop));
  const hiss = sounds.cymbal.instance(renderer);
  hiss.rate.value *= 5 / 8;
  const tremor = new KintarValue();
  const shiver = () => {
    host.offsets[0].set(tremor.value * (2 * Math.random() - 1), tremor.value * (2 * Math.random() - 1));
  };
  host.on('tick', shiver);
  void whirr.rate.modulate(renderer, 8000, 3);
  void renderer.shake.modulate(renderer, 8000, 4);
  void tremor.modulate(renderer, 8000, 1);
  await whiteout({ rise: 8000 }, async light => {
    host.off('tick', shiver);
    whirr.stop();
    hiss.stop();
    light.fill = 0;
    renderer.shake.value = 0;
    await antifreeze([loading, wait(2150)]);
  });
}

/** The fight on cables, without an audience. */
async function fightCabled(host: KintarAnimation, stage: Stage, camera: Camera, isRetry: boolean): Promise<void> {
  const group = isRetry ? halcyraGroups.vexalon5 : halcyraGroups.vexalon4;
  if (!isRetry) await chargeUp(host, camera);
  stage.remove();
  if (isRetry) await battler.encounter(player, group, direct);
  else await battler.start(group);
  battler.unload(group);
}

/** The heart needn't go to the menu where Vexalon speaks first. */
const meetHost = (isRetry: boolean) =>
  battler.encounter(player, isRetry ? halcyraGroups.vexalon3 : halcyraGroups.vexalon1, {
    ...direct,
    destination: isRetry ? null : { x: 160, y: 160 },
  });

async function fightOnAir(stage: Stage, camera: Camera, isRetry: boolean): Promise<void> {
  await talk(camera, text.end2);
  await stage.jolt();
  await wait(1300);
  await talk(camera, text.end3());
  if (!isRetry) {
    await stage.launch();
    await wait(1400);
    music.grandfinale.instance(renderer);
    await talk(camera, text.end4);
    await wait(1000);
    await battler.shatter(halcyraGroups.vexalon1);
  }
  battler.garbage.push(['below', stage]);
  await meetHost(isRetry);
}

/** The whole show, whether the player has left anybody alive to watch it or not. */
export async function playShow(host: KintarAnimation, camera: Camera): Promise<void> {
  const isDoomed = hasGoneOnKilling();
  const isRetry = SAVE.flag.b[isDoomed ? 'gloves' : 'legs'];
  // The fight begins with Vexalon as a box, but his second form has to be loaded, too.
  const assets = isDoomed
    ? [inventories.exAssets]
    : [inventories.exAssets, inventories.exMusicAssets, halcyraOpponents.vexalon2.assets];
  const loading = Promise.all(assets.map(asset => asset.load()));
  if (!isRetry) {
    await wait(850);
    await camera.look(2000, { y: VIEW });
    await wait(1400);
  }
  await speakInTheDark(host, camera, isRetry);
  const stage = new Stage(host);
  await stage.arrive();
  await antifreeze([loading, wait(1200)]);
  await (isDoomed ? fightCabled(host, stage, camera, isRetry) : fightOnAir(stage, camera, isRetry));
  delete speech.emoters.vexalon;
  for (const asset of assets) asset.unload();
}

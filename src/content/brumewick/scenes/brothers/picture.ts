// Behind the town the killing road has one more guard: Orvald, who isn't there.
import { content, inventories, music, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { faces } from '#content/common/portraits';
import { blackout, type Camera, say, vanish } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { KintarInstance } from '#engine/audio';
import type { KintarCharacter } from '#engine/scene';
import {
  antifreeze,
  apart,
  battler,
  character,
  notifier,
  player,
  quickresume,
  reachMilestone,
  teleport,
  world,
} from '#framework';
import { atlas, game, renderer, speech, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, milestone } from '#game/story';
import { brumewickGroups } from '../../battles';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick.genotext;

/**
 * What the scene needs besides the battle, which is loaded and unloaded on its own. It is held
 * until Orvald has vanished.
 */
const assets = new KintarInventory(
  content.iocOrvaldLeft,
  content.iocOrvaldLeftTalk,
  content.iocOrvaldRight,
  content.iocOrvaldRightTalk,
  inventories.idcOrvald,
  content.avOrvald,
  content.amPrebattle,
);
assets.name = 'orvaldAssets';

/** Tavrin comes up the road again. */
async function comeBack(): Promise<void> {
  // Stays set for the whole scene, until the blackout in leaveBrumewick clears it.
  hornkin.metadata.override = true;
  hornkin.position.set(renderer.position.x + 180, player.y);
  renderer.attach('main', hornkin);
  hornkin.alpha.value = 1;
  // His ears reach behind the child's head, not before it.
  hornkin.priority.value = player.y - 1;
  hornkin.face = 'left';
  await hornkin.walk(renderer, 3, { x: player.x + apart.pixels });
  await renderer.pause(650);
}

/** Osbrick is gone, and nobody is left on the road but a picture of Orvald. */
export async function meetPicture(camera: Camera): Promise<void> {
  const { flag } = SAVE;
  const loading = assets.load();
  await renderer.pause(650);
  flag.b._victory = true;
  reachMilestone(milestone.osbrickDead);
  // The battle loads while Tavrin comes back and talks; strikePicture waits for it before the
  // fight.
  const ready = battler.load(brumewickGroups.shockorvald);
  await comeBack();
  await say(...text.tavrin29());
  await antifreeze([loading, walkOn(camera.position.x)]);

  const orvald = character('orvald', characters.orvald, { x: 960, y: player.y }, 'left');
  game.camera = player;
  await walkOn(720);
  if (flag.n.ga_tavrin30++ < 1) void notifier(hornkin, false);
  await renderer.pause(850);
  // The scene's camera is put where the player is before it takes over, so the picture doesn't
  // jump. It then glides to 840, halfway between the player at 720 and Orvald at 960.
  camera.position.set(player.position);
  game.camera = camera;
  await camera.look(1350, { x: 840 });
  let song = startSong();
  await renderer.pause(1650);
  await say(...text.tavrin30());
  // The song is replaced here, because strikePicture stops the one it gets and returns a new one.
  // Without the fight the old song plays on, and the battle is unloaded unused.
  if (flag.n.ga_tavrin30x < 1) song = await strikePicture(song, ready);
  else {
    flag.n.ga_tavrin30x++;
    battler.unload(brumewickGroups.shockorvald);
  }
  await renderer.pause(650);
  await say(...text.tavrin30b);
  song.stop();

  // Not awaited: the lines run while everybody walks, and passThrough cuts them short.
  void say(...text.tavrin30c);
  const passes = passThrough(orvald);
  await player.walk(renderer, 3, { x: 980 });
  // Orvald must be gone and the plot moved on before his assets are unloaded and the room changes.
  await passes;
  assets.unload();
  await leaveBrumewick();
}

/**
 * Both walk at the same speed and end apart.pixels from each other, with Tavrin ahead. It is done
 * when both have arrived.
 */
const walkOn = async (x: number): Promise<void> => {
  await Promise.all([player.walk(renderer, 3, { x }), hornkin.walk(renderer, 3, { x: x + apart.pixels })]);
};

function startSong(): KintarInstance {
  const song = music.prebattle.instance(renderer);
  song.rate.value = 0.25;
  return song;
}

/** Tavrin strikes a picture, and so he strikes nothing. */
async function strikePicture(song: KintarInstance, ready: Promise<void>): Promise<KintarInstance> {
  song.stop();
  sounds.noise.instance(renderer);
  // The screen goes black at once and stays so for at least 300 milliseconds, or longer if the
  // battle is still loading.
  renderer.alpha.value = 0;
  speech.state.face = faces.orvaldPensive.reset();
  await antifreeze([ready, renderer.pause(300)]);
  battler.SOUL.alpha.value = 1;
  renderer.alpha.value = 1;
  sounds.noise.instance(renderer);
  await battler.start(brumewickGroups.shockorvald);
  battler.unload(brumewickGroups.shockorvald);
  const next = startSong();
  // The new song starts silent and rises to its usual gain. The caller has to keep it, since it
  // stops the song later.
  next.gain.value = 0;
  void next.gain.modulate(renderer, 300, music.prebattle.gain);
  await renderer.pause(1000);
  await say(...text.tavrin30a);
  return next;
}

/** Tavrin walks on as if nobody stood there, and then nobody does. */
async function passThrough(orvald: KintarCharacter): Promise<void> {
  // Tavrin's walk isn't awaited, so that Orvald can vanish while he is still moving: with Orvald
  // at 960, as soon as Tavrin is past 935.
  void hornkin.walk(renderer, 3, { x: 1000 });
  await renderer.when(() => hornkin.x > orvald.x - 25);
  atlas.switch(null);
  typer.reset(true);
  await vanish(orvald);
  SAVE.data.n.plot = at.brumewickEnd;
}

/** Out through the gate, and into the dark behind it. */
async function leaveBrumewick(): Promise<void> {
  game.camera = player;
  await teleport('s_exit', 'right', 20, 170, world);
  // Undoes the priority from comeBack, which was taken from the player's height on the old road.
  hornkin.priority.value = 0;
  hornkin.position.set(player.x + apart.pixels, player.y);
  hornkin.face = 'right';
  // Tavrin ends at 220, 110 and the player at 200, 120, so he has to turn left to face the child.
  await Promise.all([
    player.walk(renderer, 3, { x: 200 }, { y: 120 }),
    hornkin.walk(renderer, 3, { x: 200 }, { y: 110 }, { x: 220 }),
  ]);
  hornkin.face = 'left';
  await renderer.pause(1150);
  await say(...text.tavrin30d());
  // Not awaited, so the player is still walking as the dark falls.
  void player.walk(renderer, 1.5, { y: 100 });
  await blackout({ fall: 300, rise: 1000 }, async () => {
    hornkin.metadata.override = false;
    // The dark lasts at least a second, even if the next room is there sooner.
    await Promise.all([
      renderer.pause(1000),
      teleport('f_start', 'up', 160, 490, { cutscene: true, fade: false, fast: true }),
    ]);
    quickresume(true);
  });
}

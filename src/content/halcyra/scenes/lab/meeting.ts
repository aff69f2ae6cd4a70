// The first visit: Tessop in the dark, and nearly the thing that she wanted to say. On dark runs only Vexalon is there.
import { content, music, sounds, tints } from '#assets';
import { comesTo, lookAway, sayAbove, still } from '#content/common/stage';
import { isKilled, isSuspectToTessop, isThreatToTessop, killCount } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { antifreeze, notifier, player, quickresume, shake } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { updateObjects } from '../../stage/lab';
import { lizard } from '../../stage/lizard';
import { halcyraStates } from '../../states';
import { isCaptainMissed } from '../../story';
import { halcyraText } from '../../text';
import { callOff } from './phone-call';
import { sendOff } from './send-off';
import { breakIn } from './show';
import type { Visit } from './visit';

const text = halcyraText.a_halcyra.story;

/** Something on one wheel comes nearer, through a wall. */
function rumble(): void {
  sounds.metapproach.instance(renderer);
  void shake();
}

/** Tessop comes to see who is there, and the lights go on. */
async function meet({ camera, tessop }: Visit): Promise<void> {
  const { x, y } = player;
  void camera.look(1250, { x: Math.max(x - 50, 550) });
  const loading = content.amLab.load();
  tessop.tint = tints.dark02;
  await tessop.walk(renderer, 3, { x: Math.max(x + 50, 650), y });
  const fright = new KintarSprite({
    anchor: FEET,
    frames: [content.iocTessopFreaked],
    position: tessop,
    priority: y,
    tint: tints.dark02,
  });
  tessop.alpha.value = 0;
  renderer.attach('main', fright);
  await notifier(fright);
  await sayAbove(...text.tessop1());
  renderer.detach('main', fright);
  tessop.alpha.value = 1;
  if (isCaptainMissed()) {
    await renderer.pause(1650);
    await sayAbove(...text.tessop2());
  }
  await renderer.pause(550);
  tessop.face = 'down';
  await renderer.pause(350);
  sounds.noise.instance(renderer);
  updateObjects();
  player.tint = tessop.tint = undefined;
  await renderer.pause(850);
  tessop.face = 'left';

  await antifreeze([loading, renderer.pause(1150)]);
  const song = music.lab.instance(renderer);
  if (isCaptainMissed()) song.rate.value *= 0.8;
  else if (isSuspectToTessop()) song.rate.value *= 0.9;
  await sayAbove(...text.tessop3());
  rumble();
  song.stop();
  content.amLab.unload();
}

/** It takes Tessop some time to admit what that noise is. */
async function listen(): Promise<void> {
  await renderer.pause(1950);
  await sayAbove(...text.tessop4());
  await renderer.pause(1750);
  rumble();
  await renderer.pause(1550);
  await sayAbove(...text.tessop5());
  await renderer.pause(1350);
  rumble();
  await renderer.pause(1550);
  await sayAbove(...text.tessop6());
  await renderer.pause(1150);
  rumble();
  for (let step = 0; step < 3; step++) {
    await renderer.pause(550);
    rumble();
  }
  await renderer.pause(1950);
  await sayAbove(...text.tessop7());
}

const isWelcome = () => !isThreatToTessop() && !isKilled('foundry_nereth');

/**
 * A player who looks at what stands along the wall is left alone until they have passed all of it. The stairs don't
 * count.
 */
const isInTheMiddle = ({ x, y }: PlainPoint) => x > 450 && x < 760 && y >= (x > 700 ? 120 : 143) && y <= 200;

async function playVisit(): Promise<void> {
  const { n } = SAVE.data;
  n.plot = at.tessop;
  n.state_halcyra_basebully = n.bully;
  n.state_halcyra_basekill = killCount();
  game.music?.stop();
  player.face = 'right';
  await renderer.pause(850);
  await lookAway(async camera => {
    if (!isWelcome()) return callOff(camera);
    const tessop = lizard({ x: 800, y: player.y }, 'left');
    const visit = { camera, tessop };
    await meet(visit);
    await listen();
    await breakIn(visit);
    await sendOff(visit);
    await renderer.pause(450);
    return camera.look(1250, { x: player.x });
  });
  quickresume();
}

/** Waits for the player to come into the middle of the laboratory, once. */
export async function awaitVisitor(): Promise<void> {
  if (SAVE.data.n.plot >= at.tessop) return;
  if (await comesTo(() => isInTheMiddle(player))) await still(playVisit);
  else halcyraStates.room('a_lab_main').cutscene = false;
}

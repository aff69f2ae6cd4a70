// Osbrick's machine, which counts whatever he wants to know. It takes ten seconds, and everybody holds their breath.
import { content, music, sounds } from '#assets';
import { characters, hornkin } from '#content/common';
import { aboveBox, atCues, fadeAway, fadeOut, say, sayBelow, turn, turnInTalks } from '#content/common/stage';
import { isBrumewickWarned, isKillingRoute, isOver, isVexalonOffAir } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { type KintarCharacter, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { antifreeze, choicer, instance, notifier, temporary } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { interlude, nextFace, reaches } from '../../stage';
import { brumewickText } from '../../text';
import { enter, listen } from '../brothers/cast';
import { mourningSong } from '../brothers/maze';

/**
 * Entering the room plays one of three scenes as long as the plot is below `at.machine`, and
 * afterwards only restores what the scene left behind. Each scene loads its music early, waits for
 * the player to come close, moves the plot on and then takes over. Two of them can hand their song
 * to `smallScreenRoll`, which runs the count and ends the music. What a later visit shows follows
 * from the plot, the route and the flag for the note.
 */
const text = brumewickText.a_brumewick;

/** The machine's screen, with what it shows at the moment. */
function smallScreen(shown = ''): { screen: KintarSprite; count: KintarText } {
  // Attached to the screen, so its position counts from there. It is returned as well, because the
  // roll keeps changing its content.
  const count = new KintarText({
    alpha: 0.8,
    anchor: 0,
    content: shown,
    fill: 0xf0f0dd,
    fontFamily: content.fOsbrick,
    fontSize: 10,
    position: { x: 21, y: 7 },
    spacing: { x: -1 },
  });
  const screen = new KintarSprite({
    frames: [content.iooSSmallscreen],
    objects: [count],
    position: { x: 141, y: -29 },
    priority: 9999,
  });
  return { screen, count };
}

/** The instructions lie there if Osbrick has left them. */
function showNote(): void {
  const note = instance('main', 'puzzlenote')!.object;
  // Called on entry and again when the player refuses, as the flag is set only then. Picture and
  // interaction go together, so a hidden note can't be read.
  const isThere = SAVE.data.b.s_state_puzzlenote && !isOver();
  note.alpha.value = Number(isThere);
  for (const { metadata } of note.objects) if (metadata.name) metadata.interact = isThere;
}

export async function enterMachineRoom(): Promise<void> {
  showNote();
  // The killing route is asked first, so it wins over a warned Brumewick.
  if (SAVE.data.n.plot < at.machine)
    await (isKillingRoute() ? countForEverybody() : isBrumewickWarned() ? walkAway() : present());
  else if (!isVexalonOffAir() && (isKillingRoute() || (!isBrumewickWarned() && !SAVE.data.b.s_state_puzzlenote)))
    temporary(smallScreen('0').screen, 'main');
}

/** Osbrick shows his favorite machine, and asks it about the child. */
async function present(): Promise<void> {
  const loading = content.amOsbrick.load();
  const gribb = enter('gribb', [288, 72], 'left');
  listen(gribb);
  const osbrick = enter('osbrick', [250, 105], 'left');
  // If this gives false, the plot stays as it was, and the next visit sets the scene up again.
  if (!(await reaches(70))) return;

  // Set before anything is said, so that from here on another visit takes the branch for a
  // finished scene.
  SAVE.data.n.plot = at.machine;
  const show = async () => {
    await antifreeze([loading, renderer.pause(850)]);
    const song = music.osbrick.instance(renderer);
    await renderer.pause(650);
    await sayBelow(...text.osbrick6());
    if (choicer.result === 1) await sayBelow(...text.osbrick7());
    // Read anew, since `osbrick7` may have changed the result. Refusing takes a 1 here too, and
    // any other first answer skips the second talk and lets the machine run.
    const refuses = choicer.result === 1;
    if (refuses) {
      // Without a count nobody else ends the song, so it fades here, and its music is unloaded
      // only after that. Otherwise `smallScreenRoll` does both.
      void fadeOut(song, 1500).then(() => content.amOsbrick.unload());
      await sayBelow(...text.osbrick8);
      SAVE.data.b.s_state_puzzlenote = true;
      showNote();
    } else {
      await smallScreenRoll(osbrick, song);
      await sayBelow(...text.osbrick10());
    }
    gribb.face = 'right';
    await spinAway(osbrick);
    await renderer.pause(650);
    gribb.face = 'left';
    await renderer.pause(450);
    await gribb.walk(renderer, 3, { x: 160 }, { y: 47 });
    gribb.face = 'down';
    turnInTalks(gribb);
    if (!SAVE.data.b.oops) await sayBelow(...(refuses ? text.truetext.gribb8 : text.truetext.gribb7));
  };
  // The machine stands at the top of the picture.
  await interlude(() => aboveBox(show));
}

/** Osbrick has heard what has happened behind the child, and can't think of a puzzle for it. */
async function walkAway(): Promise<void> {
  const loading = content.amOsbrick.load();
  const osbrick = enter('osbrick', [250, 80], 'right', 'osbrickStark');
  if (!(await reaches(70))) return;

  SAVE.data.n.plot = at.machine;
  await interlude(async () => {
    await antifreeze([loading, renderer.pause(1250)]);
    osbrick.face = 'left';
    await say(...text.osbrick6x1);
    // He came in with the preset `osbrickStark` and changes to his usual one before the song
    // begins.
    osbrick.preset = characters.osbrick;
    const song = music.osbrick.instance(renderer);
    await renderer.pause(850);
    await say(...text.osbrick6x2);
    await renderer.pause(450);
    osbrick.face = 'right';
    await renderer.pause(650);
    osbrick.face = 'left';
    await renderer.pause(850);
    await say(...text.osbrick6x3);
    song.stop();
    content.amOsbrick.unload();
    void notifier(osbrick, false, 45);
    await say(...text.osbrick6x4);
    await renderer.pause(350);
    await osbrick.walk(renderer, 4, { x: 310 });
    await fadeAway(osbrick);
  });
}

/** Osbrick asks it how many have come back from meeting the player. */
async function countForEverybody(): Promise<void> {
  const loading = content.amOsbrick.load();
  const osbrick = enter('osbrick', [250, 80], 'right', 'osbrickStark');
  if (!(await reaches(70))) return;

  SAVE.data.n.plot = at.machine;
  await interlude(async () => {
    hornkin.face = 'right';
    // The machine is at the top, and is what they talk about.
    await aboveBox(async () => {
      await antifreeze([loading, sayBelow(...text.genotext.osbrickSolo3)]);
      const song = mourningSong();
      await renderer.pause(850);
      await atCues({ x1: turn(osbrick, 'left') }, () => sayBelow(...text.genotext.osbrickSolo3a()));
      // The last argument leaves out `osbrick9`, which belongs to the other scene.
      await smallScreenRoll(osbrick, song, false);
      await spinAway(osbrick);
      await renderer.pause(650);
      await sayBelow(...text.genotext.tavrin24());
    });
  });
}

/** Osbrick switches the machine on. It counts for ten seconds, and the answer is 0. */
export async function smallScreenRoll(keeper: KintarCharacter, song: KintarInstance, speaks = true): Promise<void> {
  // Takes over the song: it is stopped and its music unloaded in here, so callers mustn't use it
  // afterwards.
  const loading = content.asComputer.load();
  if (speaks) await sayBelow(...text.osbrick9);
  await keeper.walk(renderer, 4, { x: 160 });
  keeper.face = 'up';
  const back = keeper.sprite;
  back.alpha.value = 1;
  back.reset();
  await antifreeze([loading, renderer.pause(650)]);
  sounds.equip.instance(renderer).rate.value = 1.25;
  // Not awaited, so he steps back to 250 while the numbers are already running. `spinAway` later
  // sets off from there.
  void renderer.pause(950).then(async () => {
    await keeper.walk(renderer, 4, { x: 250 });
    keeper.face = 'left';
  });

  const { count, screen } = smallScreen();
  renderer.attach('main', screen);
  const noise = sounds.computer.instance(renderer);
  // Makes room for the machine's noise. The gain is never put back, because the song ends with the
  // count.
  song.gain.value /= 2;
  const start = renderer.time;
  for (;;) {
    const passed = (renderer.time - start) / 1000;
    if (passed >= 10) break;
    // Gives 0 to 998, just for show, as the result is written after the loop.
    count.content = String(Math.floor(Math.random() * 999));
    noise.rate.value = 1 + passed / 20;
    // The numbers change faster and faster: every 333 ms in the first second, every 67 ms after
    // five, and about every 33 ms near the end. Without the lower limit of 1, the first pause
    // would divide by zero.
    await renderer.pause(1000 / (Math.max(passed, 1) * 3));
  }
  noise.stop();
  content.asComputer.unload();
  count.content = '0';
  song.stop();
  content.amOsbrick.unload();
  // The screen keeps showing 0 for the rest of the scene and goes when the player leaves the room.
  // Waiting for that here would hold up the caller.
  void events.on('teleport').then(() => renderer.detach('main', screen));
  await renderer.pause(1650);
}

/**
 * Both the turning and the gliding end at this x, so it must lie to the right of where he starts.
 */
const GONE = 310;

/** Osbrick leaves without moving his legs, and turns around himself. */
async function spinAway(osbrick: KintarCharacter): Promise<void> {
  const spin = async () => {
    while (osbrick.x < GONE) {
      osbrick.face = nextFace[osbrick.face];
      await renderer.pause(100);
    }
  };
  // Runs beside the gliding, with a new face every 100 ms, and stops by itself once he has passed
  // `GONE`.
  void spin();
  // Moves him by velocity instead of `walk`, which leaves his face free for the turning. It has to
  // be set back to 0 by hand, or he would glide on while fading.
  osbrick.velocity.x = 2;
  await renderer.when(() => osbrick.x >= GONE);
  osbrick.velocity.x = 0;
  await fadeAway(osbrick);
}

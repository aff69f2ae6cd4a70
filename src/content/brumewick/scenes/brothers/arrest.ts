// Behind the last house Osbrick waits in the fog. He has to arrest a human whom he likes.
import { music } from '#assets';
import { characters } from '#content/common';
import { atCues, type Camera, fadeOut, lookAway, say, still, turn, whiteout } from '#content/common/stage';
import { haveAllDiedHere, isAfterRewind, isBrumewickWarned, isKilled, isKillingRoute } from '#content/common/story/run';
import type { KintarCharacter, KintarObject } from '#engine/scene';
import { battler, character, choicer, heal, player, teleport, temporary, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { brumewickGroups } from '../../battles';
import { osbrickOverride, reaches } from '../../stage';
import { osbrreal } from '../../story';
import { brumewickText } from '../../text';
import { raiseFog } from './noise';
import { meetPicture } from './picture';

const text = brumewickText.a_brumewick;

/** Where Osbrick stands, and where the camera sees them both. */
const POST = 490;
const VIEW = 400;

export async function enterArrest(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.osbrick) return;
  const fog = n.state_osbrick_capture < 1 ? raiseFog() : undefined;
  if (await comeCloser()) await still(() => arrest(fog));
}

async function arrest(fog?: KintarObject): Promise<void> {
  player.face = 'right';
  void battler.load(brumewickGroups.osbrick);
  const look = osbrreal() ? characters.osbrickStark : characters.osbrick;
  const osbrick = character('osbrick', look, { x: POST, y: player.y }, 'left', {}, null);
  for (const side of Object.values(look.walk)) side.reset();
  if (!fog) temporary(osbrick, 'main');
  const isCaptured = await lookAway(camera => confront(camera, osbrick, fog));
  if (isCaptured) await lockUp(osbrick);
}

/** Plays the meeting with Osbrick. Tells whether he has caught the child. */
async function confront(camera: Camera, osbrick: KintarCharacter, fog?: KintarObject): Promise<boolean> {
  const { n } = SAVE.data;
  // The road lies low in the picture, so that words are shown above it.
  camera.position.y = player.y;
  await camera.position.step(renderer, 3, { x: VIEW });
  await renderer.pause(650);

  if (fog) await challenge(osbrick, fog);
  const fights = fog !== undefined || (await meetAgain(n.state_osbrick_capture));
  let bullied = false;
  if (fights) {
    const ending = await fight();
    if (ending === 'captured') return true;
    bullied = ending === 'bullied';
  } else battler.unload(brumewickGroups.osbrick);
  n.plot = at.osbrick;

  if (isKilled('brumewick_osbrick')) {
    renderer.detach('main', osbrick);
    osbrickOverride();
    if (isKillingRoute()) await meetPicture(camera);
  } else {
    await makeFriends(osbrick, bullied);
    await camera.position.step(renderer, 3, { x: player.x });
  }
  return false;
}

/** Comments on the fog at three places on the way. Tells whether the player has come as far as Osbrick. */
async function comeCloser(): Promise<boolean> {
  const { b, n } = SAVE.data;
  const { osbrick3, osbrick4, osbrick5 } = text.truetext;
  for (const [x, point, lines] of [
    [100, at.firstThought, osbrick3],
    [185, at.secondThought, osbrick4],
    [270, at.thirdThought, osbrick5],
  ] as const) {
    if (b.oops || n.plot >= point) continue;
    if (!(await reaches(x))) return false;
    await say(...lines);
    n.plot = point;
  }
  return reaches(310);
}

/** The first time there is only an outline, and a voice. Then Osbrick switches off the fog. */
async function challenge(osbrick: KintarCharacter, fog: KintarObject): Promise<void> {
  const outline = character(
    'osbrick',
    osbrick.preset,
    renderer.projection(osbrick.position),
    'left',
    { alpha: 0, priority: 1000, tint: 0 },
    'menu',
  );
  await outline.alpha.modulate(renderer, 450, 1);
  await renderer.pause(650);
  await say(...text.osbrickFinal1, ...text.osbrickFinal2());

  await whiteout({ fall: 300, goesOn: true, priority: -1, rise: 300 }, () => {
    renderer.detach('menu', fog, outline);
    temporary(osbrick, 'main');
  });
  await renderer.pause(850);
  const relax = () => {
    osbrick.preset = characters.osbrick;
    osbrick.face = 'left';
  };
  await atCues({ x1: turn(osbrick, 'right'), x2: relax }, () => say(...text.osbrickFinal3()));
}

/** The child got out of Osbrick's cell and comes back. Tells whether they fight once more. */
async function meetAgain(captures: number): Promise<boolean> {
  await renderer.pause(450);
  if (captures < 3) {
    await say(...(captures === 1 ? text.osbrickFinal5 : text.osbrickFinal6));
    return true;
  }
  // Osbrick has given up asking, and arresting.
  if (captures > 4) return false;
  await say(...(captures === 3 ? text.osbrickFinal7() : text.osbrickFinal8()));
  const fights = choicer.result === 1;
  const answer = captures === 3 ? text.osbrickFinal7b : text.osbrickFinal8a;
  await say(...(fights ? answer : text.osbrickFinal7a));
  return fights;
}

async function fight(): Promise<'captured' | 'bullied' | 'over'> {
  const group = brumewickGroups.osbrick;
  heal(undefined, false);
  await battler.shatter(group);
  await renderer.pause(333);
  await battler.encounter(player, group, { notify: false });
  const [osbrick] = battler.volatile;
  if (osbrick.vars.fail) return 'captured';
  return battler.bullied.includes(osbrick) ? 'bullied' : 'over';
}

/** The child wakes up in Osbrick's shed. */
async function lockUp(osbrick: KintarCharacter): Promise<void> {
  renderer.detach('main', osbrick);
  renderer.alpha.value = 0;
  await teleport('s_capture', 'down', 182, 92, world);
  heal(undefined, false);
}

/** It is over, and Osbrick has to write a report about it. */
async function makeFriends(osbrick: KintarCharacter, bullied: boolean): Promise<void> {
  const isHard = isBrumewickWarned() || haveAllDiedHere();
  const isFlattered = SAVE.data.b.flirt_osbrick;
  await renderer.pause(650);
  osbrick.preset = characters.osbrick;
  osbrick.face = 'left';
  const play = () => music.osbrick.instance(renderer);
  let song = isHard ? play() : undefined;
  await say(...text.osbrickFinal4(bullied));
  if (!song) {
    song = play();
    await say(...(choicer.result === 0 ? text.osbrickFinal4a1(bullied) : text.osbrickFinal4a2(bullied)));
    await renderer.pause(1000);
    await say(...(isFlattered ? text.osbrickFinal4b2 : text.osbrickFinal4b1), ...text.osbrickFinal4c1);
  }
  await say(...text.osbrickFinal4c2);
  const { value: level } = song.gain;
  await song.gain.modulate(renderer, 750, 0);
  await renderer.pause(250);
  await say(...text.osbrickFinal4d);
  song.gain.value = level;
  const invitation = isHard ? text.osbrickFinal4f3 : isFlattered ? text.osbrickFinal4f2 : text.osbrickFinal4f1;
  await say(...text.osbrickFinal4e, ...invitation, ...text.osbrickFinal4g);
  if (isAfterRewind()) world.nootflags.add('osbrick');

  // Osbrick passes the child on whichever side there is room.
  const passesBelow = player.y < 50;
  osbrick.priority.value = passesBelow ? 100_000 : -100_000;
  void fadeOut(song, 1250);
  await osbrick.walk(renderer, 4, { x: player.x - 80, y: player.y + (passesBelow ? 20 : -20) });
  renderer.detach('main', osbrick);
}

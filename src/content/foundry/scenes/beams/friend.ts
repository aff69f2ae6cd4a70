// The player fell from the bridge, and finds out that Bimm has taken the stairs.
import { inventories } from '#assets';
import { characters } from '#content/common';
import { type Camera, lookAway, sayBelow, skipPuzzle, still, walkOff, walkRoute } from '#content/common/stage';
import { isBimmHushed, isKilled } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, notifier } from '#framework';
import { renderer } from '#game/core';
import { at } from '#game/story';
import { foundryText } from '../../text';
import { beams, hasHelp } from '.';
import { lean } from './lean';
import { pylonsHere } from './pylon';

const text = foundryText.a_foundry;

/** In front of the switch. */
const SWITCH = { x: 690, y: 158 };
/** So far down Bimm comes to talk, or the switch would sit on his head. */
const CLEAR = 196;
const VIEW = { x: 690, y: 190 };
/** Where both are seen: Bimm at the switch, and the player at the door. */
const BOTH = { x: 620, y: 190 };

/** Bimm pushes the last pylon into place, and has to jump for the switch. */
async function solve(bimm: KintarCharacter, camera: Camera): Promise<void> {
  await camera.look(900, { x: 700, y: 230 });
  await lean(bimm, pylonsHere(), '3H', 'left', 3);
  void camera.look(900, VIEW);
  await bimm.walk(renderer, 4, { x: 700, y: 280 }, SWITCH);
  bimm.face = 'up';
  for (const height of [8, 14]) {
    await bimm.position.modulate(renderer, 160, { ...SWITCH, y: SWITCH.y - height }, SWITCH);
    await renderer.pause(200);
  }
  await beams.puzzle3('cutscene');
}

/** Bimm is there first. A player who has seen the end finds the way open, and him beside the switch. */
export async function watchBimmSolve(): Promise<void> {
  if (!hasHelp('f_puzzle3')) return;
  const isOpen = skipPuzzle('f_puzzle3', at.thirdBeams);
  await still(async () => {
    const isSad = isKilled('foundry_tibbra');
    await antifreeze([inventories.bimmAssets.load()]);
    const look = isSad ? characters.bimmSad : characters.bimm;
    const bimm = character('bimm', look, isOpen ? SWITCH : { x: 782, y: 310 }, 'left');
    await lookAway(async camera => {
      await (isOpen ? camera.look(900, VIEW) : solve(bimm, camera));
      await renderer.pause(450);
      await Promise.all([camera.look(500, BOTH), walkRoute(bimm, 4, `down ${CLEAR}`, 'left')]);
      if (!isSad) await notifier(bimm);
      const usual = isBimmHushed() ? text.helpHushed : text.help;
      await sayBelow(...(isSad ? text.helpSad : usual));
      await walkOff(bimm, () => walkRoute(bimm, 4, `up ${SWITCH.y}`, 'right 870'));
      await camera.lookBack(700);
    });
    inventories.bimmAssets.unload();
  });
}

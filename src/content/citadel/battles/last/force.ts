// Three pairs of friends were beaten free. Then there is only Tavrin left to hit.
import type { KintarObject } from '#engine/scene';
import { battler, dialogue_primitive } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { beating } from '#game/story';
import { citadelText } from '../../text';
import { azSaveInvAndHP } from './checkpoint';
import { wakeInWhite } from './flash';
import { azMusicHyper } from './songs';

const text = citadelText.b_opponent_tavrin;

/** Types lines in a box before the darkness that covers the battle. */
export async function sayInTheDark(...lines: string[]): Promise<void> {
  const [box] = atlas.navigators.of('dialoguerBottom').objects;
  atlas.switch('dialoguerBottom');
  box.priority.value = 2001;
  await dialogue_primitive(...lines);
  box.priority.value = 0;
  atlas.switch(null);
}

/** In the dark, what has become of the player is said plainly. Behind it the fight begins that they have asked for. */
export async function azPreBullyScene(dark: KintarObject): Promise<void> {
  dark.priority.value = 2000;
  battler.music?.stop();
  await renderer.pause(2000);
  await sayInTheDark(...text.confrontation);
  await wakeInWhite(() => {
    SAVE.flag.n.pacifist_marker_bully = beating.tavrin;
    azSaveInvAndHP();
    renderer.detach('menu', dark);
  }, azMusicHyper);
}

// Sullimoop, who lies where the front door will be.
import { filters, sounds } from '#assets';
import type { KintarInstance } from '#engine/audio';
import type { KintarObject } from '#engine/scene';
import { choicer, directionalInput, disengageDelay, engageDelay, instance } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { whiteout } from '../../stage/blackout';
import { fadeAway } from '../../stage/leave';
import { say } from '../../stage/say';
import { commonText } from '../../text';
import { hasSecretToTell } from '../../text/home/ghost';
import { lieDown } from './lying-down';

/** Sullimoop's last two talks end with the offer to lie down on the floor beside him. */
const OFFERS = 2;

export async function talkToGhost(): Promise<void> {
  const ghost = instance('main', 'lastmoop')?.object;
  if (!ghost) return;
  const talks = commonText.a_common.lastmoop1;
  const turn = Math.min(SAVE.data.n.lastmoop, talks.length - 1);
  await say(...talks[turn]());
  SAVE.data.n.lastmoop++;

  if (hasSecretToTell()) await letHimIn(ghost);
  if (turn >= talks.length - OFFERS && choicer.result === 0) await lieDown(ghost);
  if (SAVE.data.b.ufokinwotm8) await fadeAway(ghost, 500);
}

/** Sullimoop shares the player's body until they move. Meanwhile the room shines and every sound comes back. */
async function letHimIn(ghost: KintarObject): Promise<void> {
  const text = commonText.a_common;
  SAVE.data.b.c_state_secret4_used = true;
  const wind = sounds.wind.instance(renderer);
  wind.gain.value /= 10;
  wind.rate.value = 1.5;

  await gust(wind, 1 / 3, () => {
    ghost.alpha.value = 0;
    renderer.filters.push(filters.bloomX);
    void engageDelay();
  });
  await renderer.pause(1500);
  await say(...text.lastmoop2);
  await renderer.pause(1500);
  await say(...text.lastmoop3);
  await renderer.pause(2000);
  await say(...text.lastmoop4);
  await directionalInput();

  await gust(wind, 0, () => {
    ghost.alpha.value = 1;
    renderer.filters = renderer.filters.filter(filter => filter !== filters.bloomX);
    void disengageDelay();
  });
  wind.stop();
  await renderer.pause(1500);
  await say(...text.lastmoop5);
}

/** The wind rises and all goes white, so that something can change unseen. Then it drops to a share of its strength. */
async function gust(wind: KintarInstance, share: number, change: () => void): Promise<void> {
  const { gain } = wind.daemon;
  void wind.gain.modulate(renderer, 1000, gain);
  await whiteout({ fall: 1000, rise: 1000 }, async () => {
    change();
    await renderer.pause(1000);
    void wind.gain.modulate(renderer, 1000, gain * share);
  });
}

// How the fight with Nereth, the captain, ends, or ought to.
import { AlphaFilter } from 'pixi.js';
import { content, music, sounds } from '#assets';
import { endMusic, helmetneth, helmetoverride, ulneth } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { events, game, renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { foundryText } from '../../text';
import { figureOf } from './figure';
import { notesOn } from './notes';
import { say } from './stage';

const text = foundryText.b_opponent_nereth;

/** Nereth's face when she refuses to fall. */
const REFUSING = 11;

/** Nereth is out of the player's way for good. */
export function leave(entry: BattleEntry): void {
  renderer.detach('menu', notesOn(entry).armholder);
  SAVE.data.n.plot = at.captain;
  events.fire('exit');
  renderer.detach('main', ulneth);
}

/** Nereth is dead, and it counts. */
export async function fall(entry: BattleEntry, figure: KintarSprite): Promise<void> {
  SAVE.data.n.exp += 1000;
  await battler.vaporize(figure);
  await renderer.pause(1000);
  SAVE.data.n.state_foundry_nereth = outcome.foundry_nereth.killed;
  helmetoverride.state = false;
  leave(entry);
}

/** Ends the fight in peace, for a player who beats everybody and kills nobody. */
export async function partAsRivals(entry: BattleEntry): Promise<void> {
  const { container } = entry;
  const { wt } = notesOn(entry);
  endMusic();
  await figureOf(entry).slowdown.modulate(renderer, 2000, 800 / 30);
  await renderer.pause(1000);
  await wt(text.respeccTalk1);
  await renderer.pause(1250);
  await wt(text.respeccTalk2);
  await renderer.pause(2450);
  await wt(text.respeccTalk3);
  // Nereth's parts lie on each other, and would shine through if each of them faded.
  const haze = new AlphaFilter({ alpha: 1 });
  container.filters.push(haze);
  const opacity = new KintarValue(1);
  container.on('tick', () => {
    haze.alpha = opacity.value;
  });
  await opacity.modulate(renderer, 2000, 0);
  SAVE.data.b.nereth_respecc = true;
  leave(entry);
}

/** Shakes Nereth by up to `strength` pixels, less and less. */
async function tremble({ container }: BattleEntry, strength: number): Promise<void> {
  const force = new KintarValue(strength);
  const offset = container.offsets[0];
  const shake = () => offset.set((Math.random() - 0.5) * force.value, (Math.random() - 0.5) * force.value);
  container.on('tick', shake);
  await force.modulate(renderer, 500, 0);
  container.off('tick', shake);
  offset.set(0);
}

/** The length of a bar of the song, and the part that repeats until Nereth is gone, in seconds. */
const BARS = (60 / 95) * 3;
const LOOP = [32 * BARS, 48 * BARS] as const;

/** Nereth strikes the heart green again, since the player needs the shield for her last turns. */
async function handShield(entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  const { SOUL, box } = battler;
  SOUL.metadata.color = 'red';
  await box.size.modulate(renderer, 300, { x: 36, y: 36 });
  await box.position.modulate(renderer, 150, { x: 160, y: 120 });
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  battler.dodging = true;
  Object.assign(notes, { armswing: true, idealcolor: 'green' });
  await renderer.when(() => !notes.armswing);
  await renderer.pause(850);
  await say(text.death4());
  battler.dodging = false;
  SOUL.alpha.value = 0;
  await box.position.modulate(renderer, 150, { x: 160, y: 160 });
  await box.size.modulate(renderer, 300, { x: 282.5, y: 65 });
}

/** A blow has taken Nereth's last HP. She refuses to fall, and goes on to her last phase. */
export async function refuse(entry: BattleEntry, damage: number): Promise<void> {
  const { container, opponent } = entry;
  const notes = notesOn(entry);
  const { c, fancygrid, wt } = notes;
  const figure = figureOf(entry);
  const isArmored = helmetneth();
  endMusic();
  const head = speech.emoters.nereth;
  const bared = new KintarAnimation({ anchor: FEET, position: 0.5, resources: content.ibcNerethHead });
  if (!isArmored) {
    head.index = REFUSING;
    bared.on('tick', () => {
      bared.index = head.index;
      bared.position.x = entry.figure.x + 0.5;
    });
    container.attach(bared);
  }
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'add', power: -damage });

  void c.modulate(renderer, 2000, 0.1, 0.1);
  await renderer.pause(1000);
  battler.flee = false;
  void fancygrid?.alpha.modulate(renderer, 3000, 0);
  if (isArmored) await renderer.pause(1000);
  else await wt(text.death1());
  await c.modulate(renderer, 2500, 0.6, 0.8);
  await renderer.pause(3000);
  void c.modulate(renderer, 2500, 0.3, 0.1);
  if (isArmored) {
    entry.figure = new KintarSprite({ anchor: FEET, frames: [content.ibcNerethMainPause] });
    sounds.grab.instance(renderer);
    await tremble(entry, 4);
  }
  await wt(text.death2());
  await renderer.pause(1000);
  container.objects = [figure];
  if (isArmored) speech.emoters.nereth = figure.bareHead(entry);
  if (game.room !== 'f_sullimoop' || SAVE.data.n.state_foundry_moopmusic === 0) {
    const song = music.endingexcerpt.instance(renderer);
    if (song.source) [song.source.loopStart, song.source.loopEnd] = LOOP;
    battler.music = song;
  }
  await say(text.death3());
  await handShield(entry);

  Object.assign(notes, { phase: 5, sb: renderer.time, speed: 1.46, turns: 0 });
  helmetoverride.state = true;
  entry.alive = true;
  opponent.dramatic = false;
  battler.status = () => text.neutralFinalStatus;
  container.on('tick', () => {
    notes.sb! += KintarMath.FRAME * notes.k.value;
  });
  void battler.resume();
}

/** After each of her last turns Nereth wavers more, and moves more slowly. Tells whether it was the last one. */
export async function dissolve(entry: BattleEntry, isLast: boolean): Promise<boolean> {
  const { container } = entry;
  const { c, k, wt } = notesOn(entry);
  void k.modulate(renderer, 500, 0.85 * k.value, 0.85 * k.value);
  const wavering = c.value + 0.3 / 9;
  void c.modulate(renderer, 1000, wavering, wavering);
  if (!isLast) return false;

  await renderer.pause(1000);
  endMusic();
  battler.music = null;
  await wt(text.death5());
  void c.modulate(renderer, 1000, 0.5, 0.5);
  await renderer.pause(450);
  await wt(text.death6());
  await c.modulate(renderer, 1500, 0.6, 0.6);
  await c.modulate(renderer, 1500, 1, 1);
  await wt(text.death7);
  await renderer.pause(2000);

  const last = new KintarAnimation({ anchor: FEET, resources: content.ibcNerethNeutralFinal });
  container.objects = [last];
  void c.modulate(renderer, 2000, -0.1);
  const pages = [text.death8a, text.death8b, text.death8c, text.death9];
  for (const [frame, lines] of pages.entries()) {
    last.index = frame;
    await wt(lines);
    if (frame < pages.length - 1) await renderer.pause(frame === 0 ? 2500 : 2000);
  }
  await fall(entry, last);
  return true;
}

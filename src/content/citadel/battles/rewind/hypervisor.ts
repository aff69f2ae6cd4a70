// The engine of Zimble's rounds. In every tick all is worked out from the time, so that it can be any time.

import { sounds } from '#assets';
import { KintarMath, Vow } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { battler, captureHeart, type HeartMoment, restoreHeart } from '#framework';
import { renderer } from '#game/core';
import { numbered } from '#game/texts';
import { citadelText } from '../../text';
import { hyper } from './arena';
import { hyper_bullet_storage, hyper_bullets } from './bullets';
import { clock, forget, LAST, play, playing, type Sound, silence } from './clock';
import { color_update, crack } from './heart';
import { hyper_phases } from './phases';
import { announce, color_fx, load_fx, rect_wf, zbf } from './screen';
import { sun } from './sky';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a picture in a round: its frame doesn't follow from the time. */
    auto?: boolean;
    /** The tick at which its first frame is due. Of the heart's flash: how old it is. */
    time?: number;
  }
}

const text = citadelText.a_citadel.hypertext;

/** A saved moment of a round. Colors and bullets aren't in it, since they follow from the time. */
interface SaveFile {
  heart: HeartMoment;
  instances: readonly Sound[];
  time: number;
}

const takeFile = (): SaveFile => ({ heart: captureHeart(), instances: playing(), time: clock.time });

function goOnFrom({ heart, instances, time }: SaveFile): void {
  restoreHeart(heart);
  clock.time = time;
  silence();
  for (const sound of instances) play(sound);
  void load_fx();
}

/** The saved moments that the first round can have. Each later round can have one less. */
const FILES = 6;
/** The distance from the sun from which on a heart can safely start again. */
const SAFE = 95;
/** How long before its end a round gives notice. */
const NOTICE = 90;

const { SOUL } = battler;

/** Puts every picture at the frame that it has at this time. */
function wind(objects: readonly KintarObject[]): void {
  for (const object of objects) {
    if (!object) continue;
    const { auto, time = 0 } = object.metadata;
    if (object instanceof KintarSprite && auto !== false && object.frames.length > 1) {
      const ticks = clock.time - time;
      const { duration, frames } = object;
      object.index = ((Math.floor(ticks / duration) % frames.length) + frames.length) % frames.length;
      object.step = ((ticks % duration) + duration) % duration;
    }
    if (object.children.length) wind(object.children);
  }
}

/** The bullets of the present tick. */
const shown = new Set<KintarObject>();

/** Shows the bullets of the moment and tells how much they shake the screen. */
function showBullets(): number {
  const { arena } = hyper;
  let quake = 0;
  shown.clear();
  for (const [index, { time, type }] of hyper_phases[clock.phase].pattern.entries()) {
    const age = clock.time - time;
    if (age < 0) continue;
    const { active, object, shake } = hyper_bullets[type](index, age);
    if (!active) continue;
    shown.add(object);
    quake = Math.max(quake, shake);
  }
  for (let index = arena.children.length - 1; index >= 0; index--)
    if (!shown.has(arena.children[index])) arena.detach(arena.children[index]);
  for (const object of shown) if (object.parent !== arena) arena.attach(object);
  return quake;
}

function showColor(): void {
  const { color: colors } = hyper_phases[clock.phase];
  const { time, type } = colors.find(({ time }) => time <= clock.time) ?? colors[colors.length - 1];
  SOUL.metadata.color = type;
  color_update(type);
  color_fx.tint = hyper.tints[type];
  color_fx.metadata.time = Math.min(clock.time - time, 15);
  if (clock.time === time) play({ daemon: sounds.bell });
}

/** Shows that a round is about to end. The last one turns white, and blurs more and more; the others show a notice. */
function showEnd(): void {
  const left = hyper_phases[clock.phase].duration - clock.time;
  if (clock.phase < LAST) {
    if (left <= NOTICE) announce(text.warn, (NOTICE - left) % 30);
    return;
  }
  rect_wf.alpha.value = left > NOTICE ? 0 : KintarMath.bezier(1 - left / NOTICE, 0, 0, 0, 1);
  const seconds = clock.time_total / 30;
  const eight = 8 * hyper.div246;
  const force = Math.min(Math.floor(Math.max(seconds / eight - 3, 0)) / 4, 4);
  zbf.strength = force * (0.03 + 0.02 * KintarMath.wave(seconds - force * eight));
}

/** Turns time back at the moment that Zimble has chosen, unless the round would get too long by that. */
function perhapsTurnBack(): void {
  const { duration, load_max, load_max_total } = hyper_phases[clock.phase];
  const { phase, random, slots, time, time_load, time_total } = hypervisor;
  if (slots === 0 || time !== time_load || time > load_max || time_total > load_max_total) return;
  const slot = phase + random.int(slots);
  if (time_total + duration - hypervisor.files[slot].time > load_max_total) return;
  hypervisor.time_load = Number.NaN;
  hypervisor.load(slot);
}

function keepTime(): void {
  const { load_max, load_next_max, load_next_min, save_times } = hyper_phases[clock.phase];
  const { phase, random, time } = hypervisor;
  if (load_max !== 0 && Number.isNaN(hypervisor.time_load))
    hypervisor.time_load = time + load_next_min + random.int(load_next_max - load_next_min);
  if (!save_times.includes(time) || hypervisor.save_times.includes(time)) {
    perhapsTurnBack();
    return;
  }
  hypervisor.save_times.push(time);
  const free = FILES - phase;
  hypervisor.save(phase + (hypervisor.slots < free ? hypervisor.slots++ : random.int(free)));
}

/** Keeps the time of the rounds, and turns it back. */
export const hypervisor = Object.assign(clock, {
  files: [] as SaveFile[],
  /** How many of them belong to this round, and the times at which they were due. */
  slots: 0,
  save_times: [] as number[],
  instance: play,
  instance_stop: forget,
  silence,
  /** The latest moment of the round that was saved in safety. A player whose heart breaks goes on from there. */
  held: null as SaveFile | null,

  /** How much the screen shakes all the time. */
  shake: () => Math.max(0.25 + clock.phase / 24, SOUL.metadata.orangeTick / 7.5),

  save(file: number): void {
    announce(numbered(text, 'file', file + 1, 'saved'));
    const moment = takeFile();
    hypervisor.files[file] = moment;
    // A heart that started again closer to the sun could be pulled into it at once.
    const isSafe = sun.position.extentOf(SOUL) > SAFE;
    if (isSafe && moment.time > (hypervisor.held?.time ?? 0)) hypervisor.held = moment;
  },

  load(file: number): void {
    announce(numbered(text, 'file', file + 1, 'loaded'));
    goOnFrom(hypervisor.files[file]);
  },

  /** Makes ready for the first tick of a round. Nothing has to be made anymore while it runs. */
  begin(phase: number): void {
    if (phase !== clock.phase) hyper_bullet_storage.entries.clear();
    for (const [index, { type }] of hyper_phases[phase].pattern.entries()) hyper_bullets[type](index, Infinity);
    Object.assign(hypervisor, {
      end: new Vow(),
      held: null,
      phase,
      save_times: [],
      slots: 0,
      time: 0,
      time_load: Number.NaN,
      time_total: 0,
    });
  },

  /**
   * Goes on with a round in which the heart has broken, from the latest moment that was saved in safety. Tells whether
   * there is one. Zimble can't turn time back to before it.
   */
  goOn(): boolean {
    const { held, phase } = hypervisor;
    if (!held) return false;
    const past = hyper_phases[phase].save_times.filter(time => time <= held.time);
    Object.assign(hypervisor, { end: new Vow(), save_times: past, slots: 0, time_load: Number.NaN });
    clock.time_total = held.time;
    goOnFrom(held);
    return true;
  },

  tick(): void {
    const { duration } = hyper_phases[clock.phase];
    if (clock.time === duration) {
      if (clock.phase === LAST) rect_wf.alpha.value = 1;
      clock.end?.confirm();
      return;
    }
    keepTime();
    crack();
    showColor();
    const quake = showBullets();
    renderer.shake.value = Math.max(hypervisor.shake(), quake);
    wind(renderer.layers.menu.list);
    showEnd();
    for (const { rotation } of sun.children.slice(0, 2)) rotation.value = (clock.time / duration) * 360;
    clock.time++;
    clock.time_total++;
  },
});

// Sullimoop, a ghost who has been recorded over. One helps him to a song: a sound, a tune, and the player, who turns
// the knobs.
import { content, sounds } from '#assets';
import { screenCheck, Turn } from '#content/common';
import { wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, shake, sineWaver } from '#framework';
import { events, renderer, rng } from '#game/core';
import { citadelText } from '../../text';
import { Beat, UNIT } from './beat';
import { archiveOpponent, at, LET_GO, linger, type Notes, release, speak } from './frame';
import { glitcher } from './glitch';

/**
 * Runs the musician's turns as a chain of stages. An act leads to sampling, composing or mixing;
 * `archive4` then plays that attack to one `Beat` and returns the stage that follows, which for
 * composing and mixing depends on whether the heart was hurt. At the stages in between, the same
 * wave or the same speakers appear for a shorter time and can't hurt. Drum and chord events drive
 * what is seen, so the beat has to last as long as the attack and is ended after it.
 */
const text = citadelText.b_opponent_archive4;

/**
 * `archive4` compares these numbers by size, so their order matters: what is above `mixed` is a
 * real attack, and what is below `composed` shows the wave. Stage 2 thus gives a harmless wave,
 * stage 4 harmless speakers, and 8 speakers that fire.
 */
const stage = {
  start: 0,
  sampled: 1,
  composedBadly: 2,
  composed: 3,
  mixedBadly: 4,
  mixed: 5,
  sampling: 6,
  composing: 7,
  mixing: 8,
};
/**
 * Needed twice: by the `Turn`, and by the dots of the wave, which are made without it.
 */
const DAMAGE = 4;
/** The drums can be told apart by eye, too. What only hums along has Sullimoop's own color. */
const tints = { hum: 0xd535d9, kick: 0xff9cf0, snare: 0xc4b0ff };
/** Four and eight sixteenths, in milliseconds. */
const BEAT = 4 * UNIT * 1000;
const BAR = 2 * BEAT;

/** Makes a container for the things of a turn. It glitches along with Sullimoop. */
function stageFor(priority = 0): KintarObject {
  // The caller has to detach this from 'menu' again when its turn is over.
  const place = new KintarObject({ priority });
  renderer.attach('menu', place);
  glitcher(place);
  return place;
}

/**
 * The offset is replaced on each tick, not added to, so the object trembles around its place and
 * never wanders off.
 */
const jitter = (object: KintarObject, width: () => number) =>
  object.on('tick', () => {
    const off = () => width() * (2 * Math.random() - 1);
    Object.assign(object.offsets[0], { x: off(), y: off() });
  });

/** Notes fall with the drums. */
async function sample(turn: Turn, beat: Beat): Promise<number> {
  const place = stageFor();
  beat.on('multipercussion', () => {
    const x = box.x1 + 3 + (box.sx - 6) * rng.attack.next();
    const start = renderer.time;
    const look = new KintarAnimation({ anchor: 0, index: Math.floor(4 * Math.random()), resources: content.ibbNote });
    const { bullet, detach } = turn.launch({
      objects: [look],
      place,
      position: { x, y: 0 },
      scale: 0.5,
      size: 10,
      tint: look.index % 2 ? tints.kick : tints.snare,
      velocity: { y: 8 },
    });
    bullet.on('tick', () => {
      const { velocity } = bullet;
      // Sways around the `x` of the launch. Adding to the current position instead would let the
      // note drift.
      bullet.position.x = x + sineWaver(start, BEAT, -2, 2);
      // A note starts at 8 and loses 0.2 a tick, so it brakes for about twenty ticks, leaving
      // shadows meanwhile, and then falls evenly at about 4.
      if (velocity.y > 4) {
        velocity.y -= 0.2;
        quickshadow(look, { parent: place, position: bullet.position });
      }
      if (screenCheck(bullet.position, 10)) detach();
    });
  });
  // Hits don't count here: after ten seconds the sound is sampled, however the heart fared.
  await wait(10_000);
  renderer.detach('menu', place);
  return stage.sampled;
}

/** How fast and how long the wave is, by chord. */
export const waves = [
  { speed: 2, wavelength: 35 },
  { speed: 1.5, wavelength: 40 },
  { speed: 2, wavelength: 45 },
  { speed: 2.5, wavelength: 20 },
  { speed: 2.5, wavelength: 25 },
  { speed: 2, wavelength: 30 },
  { speed: 1.5, wavelength: 20 },
  { speed: 2, wavelength: 45 },
];
const DOTS = 40;

/** A wave runs through the box, and now and then it can be touched. It changes with the chords. */
async function compose(beat: Beat, isReal: boolean, hurt: Promise<unknown>): Promise<void> {
  // Starts from the chord that the beat is on now; the listener below hears of later changes only.
  const { speed, wavelength } = waves[beat.chord];
  const pace = new KintarValue(speed);
  const length = new KintarValue(wavelength);
  let changed = renderer.time;
  beat.on('chord', chord => {
    changed = renderer.time;
    void pace.modulate(renderer, BEAT, waves[chord].speed);
    void length.modulate(renderer, BEAT, waves[chord].wavelength);
  });
  // Nearly transparent, so that it doesn't hide the wave.
  const headset = new KintarSprite({
    alpha: 0.3,
    anchor: 0,
    frames: [content.ibbHeadset],
    position: { x: box.x, y: box.y },
  });
  // No drum yet: the time since then is infinite, so the width below comes out as 0 and the
  // headset keeps still. After a hit it trembles by 1 pixel, after 150 ms by half of one, after
  // 300 ms no more.
  let struck = -Infinity;
  beat.on('multipercussion', () => {
    struck = renderer.time;
  });
  jitter(headset, () => Math.max(1 - (renderer.time - struck) / 300, 0));
  renderer.attach('menu', headset);
  glitcher(headset);
  const dots = Array.from({ length: DOTS }, (_, index) => {
    const offset = KintarMath.spread(55, index, DOTS);
    const dot = new KintarHitbox({
      anchor: 0,
      metadata: { bullet: false, damage: DAMAGE },
      objects: [new KintarAnimation({ anchor: 0, index: 1, resources: content.ibbFrogstar })],
      size: 4,
    });
    // Every dot counts for itself, but all add the same `half` per tick, so they stay parts of one
    // wave.
    let phase = 0;
    dot.on('tick', () => {
      const half = pace.value / 2;
      const span = 3 * length.value;
      phase += half;
      const height = KintarMath.wave((offset % span) / span + (phase * half) / span) - 0.5;
      dot.position.set(box.x + offset, box.y + height * box.sy);
      // Bars are counted from the last chord change, and the odd ones hurt. Half a bar after it
      // the count is 0 and the wave is harmless; after one and a half it is 1 and solid; after two
      // and a half harmless again. A new chord thus gives at least one bar to get used to it.
      const isSolid = isReal && Math.floor((renderer.time - changed) / BAR) % 2 === 1;
      dot.metadata.bullet = isSolid;
      dot.tint = isSolid ? undefined : tints.hum;
      // While harmless, a dot is faintest in the middle of the box: alpha is 0.1 at height 0, and
      // 0.5 at height 0.5.
      dot.alpha.value = isSolid ? 1 : 0.1 + 0.8 * Math.abs(height);
    });
    return dot;
  });
  battler.bullets.attach(...dots);
  await wait(1000);
  // A hit ends the wave early. One within the second before isn't lost: `hurt` is settled by then,
  // and the race is over at once.
  await Promise.race([hurt, wait(isReal ? 15_000 : 4000)]);
  battler.bullets.detach(...dots);
  renderer.detach('menu', headset);
}

/** Six rings leave a speaker, in two arcs. */
function burst(turn: Turn, place: KintarObject, { position }: KintarSprite, tint: number): void {
  const start = 360 * rng.attack.next();
  for (let slot = 0; slot < 12; slot++) {
    // Twelve slots, 30 degrees apart, in groups of three, of which every other one is left out.
    // Slots 0 to 2 and 6 to 8 remain: 0, 30, 60, 180, 210 and 240 degrees from `start`. The gaps
    // between are the way through.
    if (Math.floor(slot / 3) % 2) continue;
    let angle = start + 30 * slot;
    let distance = 8;
    const center = new KintarPoint(position);
    const { bullet, detach } = turn.launch({
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBoomboxRing] })],
      place,
      position,
      priority: 1,
      size: 6,
      tint,
    });
    bullet.on('tick', () => {
      angle += 0.1;
      distance += 3;
      // Placed anew from the center on each tick, by a distance that grows by 3 and an angle that
      // turns by a tenth of a degree.
      bullet.position.set(center.endpoint(Math.round(angle), distance));
      bullet.rotation.value = angle;
      if (screenCheck(bullet.position, 10)) detach();
    });
  }
}

/** The left speaker has the kicks, the right one the snares. */
async function mix(turn: Turn, beat: Beat, isReal: boolean, hurt: Promise<unknown>): Promise<void> {
  const place = stageFor();
  const trembling = new KintarValue(2);
  const speakers = [40, 280].map(x => {
    const speaker = new KintarSprite({ anchor: 0, frames: [content.ibbBoombox], position: { x, y: box.y } });
    let struck = -Infinity;
    jitter(speaker, () => trembling.value);
    speaker.on('tick', () => {
      // A struck speaker gets narrower and taller, and recovers within 300 ms: halfway, `squash`
      // is 0.05 and the scale 0.95 by 1.05.
      const squash = 0.1 * Math.max(1 - (renderer.time - struck) / 300, 0);
      speaker.scale.set(1 - squash, 1 + squash);
    });
    place.attach(speaker);
    // What the drum calls. In a harmless turn it still moves the speaker but sends no rings.
    return () => {
      struck = renderer.time;
      if (isReal) burst(turn, place, speaker, x < 160 ? tints.kick : tints.snare);
    };
  });
  beat.on('kick', speakers[0]);
  beat.on('snare', speakers[1]);
  beat.on('multipercussion', code => shake([0, 1, 0.5, 2][code], 100));
  sounds.landing.instance(renderer);
  // Half a second of trembling, then the rest: 15 seconds in all for a real attack, 4 for a
  // harmless one. `hurt` stands in both races, so that a hit in the first part skips the second as
  // well.
  await Promise.race([hurt, trembling.modulate(renderer, 500, 0)]);
  await Promise.race([hurt, wait(isReal ? 14_500 : 3500)]);
  renderer.detach('menu', place);
}

export async function archive4(now: number, done: Notes['x']): Promise<number | undefined> {
  // Leaves before a `Beat` exists, so there is none to end.
  if (now === stage.start || now === LET_GO) return linger();
  const beat = new Beat();
  const turn = new Turn(DAMAGE);
  try {
    // The `await` is needed: without it `finally` would end the beat as soon as `sample` had
    // begun, and no more notes would fall.
    if (now === stage.sampling) return await sample(turn, beat);
    let isHurt = false;
    // Listens before the attack starts. The flag is kept besides the promise because, after the
    // race, it tells whether a hit or the time ended it.
    const hurt = events.on('hurt').then(() => {
      isHurt = true;
    });
    const isComposing = now === stage.composing || now < stage.composed;
    const isReal = now > stage.mixed;
    await (isComposing ? compose(beat, isReal, hurt) : mix(turn, beat, isReal, hurt));
    if (!isReal) return undefined;
    if (isHurt) {
      const work = isComposing ? 'composing' : 'mixing';
      // Counts the failures under the names that the `talk` functions of the acts look up.
      done[work] = (done[work] ?? 0) + 1;
      await speak(isComposing ? text.composeFail : text.mixFail, CORNER);
      return isComposing ? stage.composedBadly : stage.mixedBadly;
    }
    if (!isComposing) release();
    return isComposing ? stage.composed : stage.mixed;
  } finally {
    // Reached on every way out of the `try`, also by an early return or an error.
    beat.end();
  }
}

/**
 * Has to stand above `musician`, which reads it while the module loads; `archive4` needs it only
 * when it runs.
 */
const CORNER = { x: 192.5, y: 33.5 };

export const musician = archiveOpponent({
  assets: new KintarInventory(
    content.ibcSullimoopBattle,
    content.avSullimoop,
    content.ibbBoombox,
    content.ibbBoomboxRing,
    content.asLanding,
    content.ibbHeadset,
    content.ibbFrogstar,
    content.ibbNote,
  ),
  acts: {
    mix: [
      {
        when: at(stage.composed, stage.mixedBadly),
        to: stage.mixing,
        // The count is missing until a mix has failed, so the first try gets 'mixTalk' and one
        // after a failure 'mixAgain'.
        talk: ({ x }) => (x.mixing ? 'mixAgain' : 'mixTalk'),
      },
      { when: at(stage.mixed), tells: 'act_mixX' },
      { tells: 'act_mixE' },
    ],
    sample: [{ when: at(stage.start), to: stage.sampling, talk: 'sampleTalk' }, { tells: 'act_sampleX' }],
    praise: [{ tells: 'act_praise' }],
    compose: [
      {
        when: at(stage.sampled, stage.composedBadly),
        to: stage.composing,
        talk: ({ x }) => (x.composing ? 'composeAgain' : 'composeTalk'),
      },
      { when: at(stage.start), tells: 'act_composeE' },
      { tells: 'act_composeX' },
    ],
    secret: [{ when: at(stage.mixed), tells: 'act_secretN', secret: 4 }, { tells: 'act_secretE' }],
  },
  box: { x: 100, y: 65 },
  bubble: CORNER,
  color: 0xd535d9,
  look: content.ibcSullimoopBattle,
  statuses: ['status1', 'sampleStatus', 'failStatus', 'composeStatus', 'mixStatus', 'successStatus'],
  text: () => citadelText.b_opponent_archive4,
  turn: archive4,
});

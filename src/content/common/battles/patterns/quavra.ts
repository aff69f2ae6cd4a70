import { content, sounds } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { battler, sineWaver, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { bulletSetup, screenCheck } from '../../kit';

declare module '#game/records/battle' {
  interface BattleVars {
    /** How often the player has hummed along with Quavra: the song grows with it. */
    encourage?: number;
    /** Whether Quavra is still singing. */
    singturn?: boolean;
  }
}

interface SongOptions {
  /** Where the singer's feet are; by default those of the first opponent. */
  origin?: PlainPoint;
  /** The notes fly in a direction between this one and `spread` degrees more. */
  angle?: number;
  spread?: number;
  /** When this promise completes, all notes are taken away. */
  stop?: Promise<unknown> | null;
  /** Leaves the player 1 HP at least. */
  osbrick?: boolean;
}

const treble = [
  sounds.singTreble1,
  sounds.singTreble2,
  sounds.singTreble3,
  sounds.singTreble4,
  sounds.singTreble5,
  sounds.singTreble6,
];
const bass = [sounds.singBass1, sounds.singBass2];
const croaks = [sounds.singBad1, sounds.singBad2, sounds.singBad3];
const croak = () => croaks[Math.floor(Math.random() * croaks.length)].instance(renderer);

/** What a fight has to load in which somebody sings. */
export const songAssets = [content.ibbNote, ...[...treble, ...bass, ...croaks].map(({ audio }) => audio)];

/** What Quavra dares to sing, by how often she was encouraged: the pitch of each note, how fast they fly and follow. */
const songs = [
  { pitches: '1545342432120', pace: 1, gap: 250 },
  { pitches: '0430202300302023', pace: 1, gap: 250 },
  { pitches: '00504003020100120050400302010021', pace: 1.1, gap: 240 },
  { pitches: '00005030201023040030210100302121', pace: 1.2, gap: 220 },
  { pitches: '', pace: 1.5, gap: 190 },
];

/** By the fifth time Quavra has forgotten that anybody listens. */
const improvise = () => Array.from({ length: 71 }, () => Math.floor(Math.random() * 6));

/** Sings one note: its place in the song, its pitch from 0 to 5, and a factor on its speed. */
export type Singer = (notes: unknown[], index: number, pitch: number, pace: number) => void;

/** For scenes that let Quavra sing as a part of something else. */
export function singer({
  angle = 45,
  origin = battler.volatile[0].container.position,
  osbrick = false,
  spread = 70,
  stop,
}: SongOptions = {}): Singer & { note: (pace?: number) => Promise<void> } {
  async function note(pace = 1): Promise<void> {
    const speed = KintarMath.remap(rng.attack.next(), 2, 4) * pace;
    const aside = () => KintarMath.remap(rng.attack.next(), -2, 2);
    const bullet = new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, damage: 4, osbrick },
      objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbNote, scale: 0.5 })],
      position: { x: origin.x + 0.5 + aside(), y: origin.y - 64.5 + aside() },
      size: 10,
      velocity: KintarMath.ray(angle + rng.attack.next() * spread, speed),
    });
    throwSpecks(bullet.position, { angle: bullet.velocity.angle, count: 3, speed: 1.5, tints: [0xd4b5f2] }, true);
    const start = renderer.time;
    const phase = rng.attack.next();
    const sway = new KintarObject({ objects: [bullet] });
    const { detach, detached } = bulletSetup(sway, true, bullet);
    sway.on('tick', () => {
      sway.position.x = sineWaver(start, 1000 / speed, -0.7, 0.7, phase);
      if (screenCheck(bullet.position, 10)) detach();
    });
    void stop?.then(detach);
    await detached;
  }

  const sing: Singer = (notes, index, pitch, pace) => {
    if (SAVE.data.b.bullied_quavra) croak();
    else {
      if (index % 8 === 0) bass[index % 16 === 0 ? 0 : 1].instance(renderer);
      treble[pitch].instance(renderer);
    }
    notes.push(note(pace));
  };
  return Object.assign(sing, { note });
}

/** Quavra sings what she dares to. Done when the last note has gone. */
export async function quavra(options: SongOptions = {}): Promise<void> {
  const sing = singer(options);
  const [{ vars }] = battler.volatile;
  const song = songs[Math.min(vars.encourage ?? 0, songs.length) - 1];
  if (!song) {
    croak();
    await sing.note(0.5);
    return;
  }
  const pitches = song.pitches ? [...song.pitches].map(Number) : improvise();
  await battler.sequence(pitches.length, async (notes, index) => {
    sing(notes, index, pitches[index], song.pace);
    await renderer.pause(song.gap);
    if (index === pitches.length - 1) vars.singturn = false;
  });
}

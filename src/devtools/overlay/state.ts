// The page of the overlay that tells where the game is, what is heard, who fights and who speaks.
import { musicRegistry } from '#assets';
import { AreaStates } from '#content/common/stage';
import { battler, player, portraits, shopper } from '#framework';
import { atlas, game, renderer, speech, typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { godhome } from '../godhome/godhome';
import { colored, contents, label, line, uncoded } from './lines';

/** The key that a registry has something under. */
function keyOf<Value>(registry: Iterable<readonly [key: string, value: Value]>, value: Value): string {
  // Compares by identity: an equal copy isn't found, and of several keys for the same value the
  // first is given.
  for (const [key, entry] of registry) if (entry === value) return key;
  return label('unknown');
}

/**
 * Follows the SOUL in battle and the player otherwise. The red pair is the same point after the
 * renderer's projection.
 */
function place(): string {
  const { x, y } = (battler.active ? battler.SOUL : player).position;
  const screen = renderer.projection({ x, y });
  return line('position', `${x}x ${y}y ${colored('red', `(${screen.x}x ${screen.y}y)`)}`);
}

function music(): string {
  // Entries without instances are left out; if none remain, a single label stands in for the list.
  const playing = [...musicRegistry].filter(([, daemon]) => daemon.instances.length);
  if (!playing.length) return label('none1');
  const lines = playing.flatMap(([name, { audio, gain, instances }]) => [
    ` ${name}:`,
    ...instances.map(instance => {
      // A stopped instance is written as 100% for both, without reading its rate and gain.
      // Otherwise volume is relative to the daemon's own gain: 0.25 under a gain of 0.5 shows as
      // 50%v.
      const [rate, volume] = instance.stopped ? [1, 1] : [instance.rate.value, instance.gain.value / gain];
      const seconds = instance.position.toFixed(3);
      return `  ${audio.name} -> ${seconds}s, ${(rate * 100).toFixed()}%p, ${(volume * 100).toFixed()}%v`;
    }),
  ]);
  return ['', ...lines].join('\n');
}

/**
 * White is for the living, green for one no longer alive with hp left, red for one with none.
 */
function opponent(entry: BattleEntry, index: number): string {
  const { alive, flirted, hp, opponent, sparable, vars } = entry;
  const marks = [
    alive && label('a'),
    battler.bullied.includes(entry) && label('b'),
    flirted && label('f'),
    sparable && label('s'),
  ];
  // Given a string, replace takes out only the first star and space; later ones stay.
  const name = uncoded(opponent.name()).replace('* ', '');
  const title = `< ${label('volatile')} ${index} - ${name} - ${label('hp')} ${hp} / ${opponent.hp} >`;
  const state = `[${marks.filter(Boolean).join(', ')}]`;
  return [
    '',
    colored(alive ? 'white' : hp > 0 ? 'green' : 'red', `${title} ${state}`),
    line('vars', contents(vars)),
  ].join('\n');
}

/**
 * Only the first of the groups is named, and one that isn't in godhome's list shows as unknown.
 */
const battle = (): string[] => [
  '',
  line('group', battler.groups.length ? keyOf(godhome.groups, battler.groups[0]) : label('none1')),
  line('music', music()),
  line('exp', battler.exp),
  `G: ${battler.g}`,
  line('target', atlas.navigators.of('battlerAdvancedTarget').selection()),
  ...battler.volatile.map(opponent),
];

function overworld(): string[] {
  // One entry for each area state, undefined where it has none for this room; the first that
  // exists is shown.
  const states = AreaStates.all.map(({ rooms }) => rooms[game.room]);
  return [
    line('room', game.room),
    line('music', music()),
    line('shopSelection', `[${shopper.index}, ${shopper.listIndex}]`),
    line('roomState', contents(states.find(state => state))),
  ];
}

function dialogue(): string {
  const { face, preset } = speech.state;
  const speaker = `p/${keyOf(speech.presets, preset)}`;
  // A face that isn't among the preset's own shows as f/-1, though it may still have a key among
  // the portraits.
  const portrait = `f/${preset.faces.indexOf(face)} (g/${keyOf(portraits, face)})`;
  const voice = `i/${typer.interval} - v/${preset.voices.indexOf(typer.sounds)}`;
  return `< ${label('text')} - ${speaker} - ${portrait} - ${voice} > [${typer.mode}]`;
}

/**
 * Everything is read afresh at each call. Empty strings become blank lines once the overlay joins
 * the list.
 */
export const gameState = (): string[] => [
  place(),
  ...(battler.active ? battle() : overworld()),
  '',
  dialogue(),
  game.text,
];

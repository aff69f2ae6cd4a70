// What an opponent does who suddenly understands what the player wants.
import { ZoomBlurFilter } from 'pixi-filters';
import { musicConvolver, ShaderFilter, shaders } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { KintarUtils, KintarValue, type Provider } from '#engine/core';
import { battler, choicer, fader, type OpponentAnswer, oops, saver, world } from '#framework';
import { atlas, events, renderer, typer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { flirtCount, isPlayerCruel } from '../story/run';
import type { Resident } from './resident';

/** What the player can have the opponent do, in the order of the choices that the item offers. */
const intents = ['spare', 'kind', 'kill', 'gold'] as const;

/** What the choice "kind" does depends on how the player has treated others so far. */
export function kindness(): 'bully' | 'flirt' | 'befriend' | 'hug' {
  if (isPlayerCruel()) return 'bully';
  if (!SAVE.data.b.oops) return 'hug';
  return flirtCount() > 9 ? 'flirt' : 'befriend';
}

const kindColors = { bully: 0x3f00ff, flirt: 0xcf7fff, befriend: 0x00ff5e, hug: 0xffee6d };

const colors = { spare: 0xffff00, kill: 0xff6969, gold: 0xffffff };

type Lines = readonly string[];

export interface EpiphanyOptions {
  /** What the opponent says: one text for all intents, or one for each, in their order. */
  lines: Lines | readonly Provider<Lines>[];
  /** Called when kindness has won it over, or charmed it. */
  befriend?: () => void;
  flirt?: () => void;
  /** Called when it is dead; a kill counts unless this is given. */
  kill?: () => void;
  /** The opponent speaks, but nothing else happens to it. */
  immune?: boolean;
  /** Where it stands meanwhile. */
  x?: number;
  /** Called while nothing can be seen: before it speaks, and when the others are back. */
  before?: () => void;
  after?: () => void;
}

/**
 * How an opponent who can be won over answers the item: it counts as spared, or charmed, from then on, and its death as
 * a kill unless `kill` counts it. For the item hooks of `battler.opponentHandler`.
 */
export const enlighten =
  (name: Resident, lines: () => EpiphanyOptions['lines'], kill?: () => void) =>
  (answer: Pick<OpponentAnswer, 'dialogue' | 'target' | 'volatile'> & { talk: unknown }): Promise<void> => {
    answer.talk = [];
    return epiphany(answer, {
      befriend() {
        SAVE.data.b[`spared_${name}`] = true;
      },
      flirt() {
        SAVE.data.b[`flirt_${name}`] = true;
      },
      kill,
      lines: lines(),
    });
  };

type Subject = Pick<OpponentAnswer, 'dialogue' | 'target' | 'volatile'>;

/** Plays the scene and carries out the chosen intent. If no opponent is left then, the battle ends. */
export async function epiphany(subject: Subject, options: EpiphanyOptions): Promise<void> {
  const { after, before, immune = false, lines, x = 160 } = options;
  const intent = intents[choicer.result];
  const { music } = battler;
  const entry = subject.volatile;
  const home = entry.container.x;
  const usual = { gain: music?.gain.value ?? 0, rate: music?.rate.value ?? 1, speed: renderer.speed.value };
  const haze = spreadHaze();

  const white = curtain(0xffffff);
  await Promise.all([
    musicConvolver.modulate(renderer, 1000, 0.7),
    renderer.shake.modulate(renderer, 1000, 0, 5),
    renderer.speed.modulate(renderer, 1000, 1, 0.75 * usual.speed),
    white.alpha.modulate(renderer, 1000, 1),
    haze.deepen(),
  ]);
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
  battler.alpha.value = 0;
  haze.clearUp();
  renderer.shake.value = 0;
  const showOthers = hideOthers(entry);
  entry.container.position.x = x;
  typer.reset();

  const black = curtain(0);
  await black.alpha.modulate(renderer, 1000, 1);
  renderer.detach('menu', white);
  renderer.tint = intent === 'kind' ? kindColors[kindness()] : colors[intent];
  before?.();
  await black.alpha.modulate(renderer, 1000, 0);
  await renderer.pause(1000);

  const answer =
    typeof lines[0] === 'string' ? (lines as Lines) : KintarUtils.provide(lines[choicer.result] as Provider<Lines>);
  await subject.dialogue(false, ...answer);
  if (intent === 'kill') oops();
  if (!immune) {
    if (intent === 'kill') await drain(entry, music, options.kill);
    else release(subject, intent, options);
    await renderer.pause(500);
  }

  if (!battler.alive.length) {
    renderer.detach('menu', black);
    endBattle(haze.lift);
    return;
  }
  void music?.gain.modulate(renderer, 1000, 0);
  void musicConvolver.modulate(renderer, 1000, 0);
  await black.alpha.modulate(renderer, 1000, 1);
  await renderer.pause(1000);
  showOthers();
  battler.alpha.value = 1;
  if (music) {
    music.rate.value = usual.rate;
    void music.gain.modulate(renderer, 1000, usual.gain);
  }
  haze.lift();
  entry.container.position.x = home;
  renderer.speed.value = usual.speed;
  after?.();
  await black.alpha.modulate(renderer, 1000, 0);
  renderer.detach('menu', black);
}

/** Leaves one opponent alone on the screen. Gives what shows the others again. */
function hideOthers(entry: BattleEntry): () => void {
  const others = battler.volatile
    .filter(other => other !== entry)
    .map(({ container: { alpha } }) => ({ alpha, value: alpha.value }));
  for (const { alpha } of others) alpha.value = 0;
  return () => {
    for (const { alpha, value } of others) alpha.value = value;
  };
}

/** Life leaves it in four strokes, and the music with it. */
async function drain(entry: BattleEntry, music: KintarInstance | null, kill = world.kill): Promise<void> {
  const stroke = (music?.rate.value ?? 0) / 4;
  while (entry.alive) {
    await renderer.pause(500);
    if (music) music.rate.value = Math.max(music.rate.value - stroke, 0);
    await battler.attack(entry, { noVictory: true, operation: 'add', power: -entry.opponent.hp / 4 });
  }
  kill();
}

function release(
  { target, volatile: entry }: Subject,
  intent: 'gold' | 'kind' | 'spare',
  { befriend, flirt }: EpiphanyOptions,
): void {
  const asBully = intent === 'kind' && isPlayerCruel();
  if (intent === 'kind' && !asBully) (flirtCount() > 9 ? flirt : befriend)?.();
  entry.sparable = true;
  battler.spare(target, { asBully, noVictory: true, triple: intent === 'gold' });
}

/** The rewards are paid without a word. */
function endBattle(liftHaze: () => void): void {
  renderer.speed.value = 1;
  const { n } = SAVE.data;
  if (n.exp <= 0 && battler.exp > 0) battler.exp = Math.max(battler.exp - n.exp, 10);
  n.exp += battler.exp;
  void events.on('battle-exit').then(() => {
    battler.alpha.value = 1;
    liftHaze();
    saver.gold += battler.g;
  });
  events.fire('exit');
}

/** Covers everything, once its opacity is raised. */
const curtain = (fill: number) =>
  fader({ anchor: 0, fill, position: { x: 160, y: 120 }, priority: fill ? 10_001 : 10_002, size: 1000 });

/** The picture wavers, and seems to come nearer. */
function spreadHaze() {
  const pace = new KintarValue(0.05);
  const width = new KintarValue();
  const zoom = new KintarValue();
  const waver = new ShaderFilter(shaders.waver, { size: 160 });
  const blur = new ZoomBlurFilter({ center: { x: 320, y: 240 }, innerRadius: 0, radius: 400, strength: 0 });
  const move = () => {
    waver.uniforms.phase += pace.value;
    waver.uniforms.widthTop = waver.uniforms.widthBottom = width.value;
    blur.strength = zoom.value;
  };
  const remove = (gone: unknown) => {
    renderer.filters = renderer.filters.filter(filter => filter !== gone);
  };
  renderer.filters.push(waver, blur);
  renderer.on('tick', move);
  return {
    deepen: () =>
      Promise.all([
        pace.modulate(renderer, 1000, 0.06),
        width.modulate(renderer, 1000, 0.01, 0.01, 0.03),
        zoom.modulate(renderer, 1000, 0, 0, 0, 0, 1),
      ]),
    clearUp() {
      pace.value = 0.03;
      width.value = 0.015;
      remove(blur);
    },
    lift() {
      renderer.off('tick', move);
      remove(waver);
      renderer.tint = undefined;
    },
  };
}

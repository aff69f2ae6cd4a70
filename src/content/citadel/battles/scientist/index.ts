// Tessop, the royal scientist, has had a day to build, and nobody left to be careful of.
import { content } from '#assets';
import { createOpponent, epiphany, resetBox } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { renderer, speech } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { citadelText } from '../../text';
import { citadelPatterns } from '../patterns';
import { fight } from './ending';
import { face, shadow, struck } from './figure';
import { type Answer, openingNotes } from './notes';
import { ambush, speakAt } from './opening';
import { play } from './spells';
import { nextStatus, noteStatus } from './status';
import { STANDSTILL } from './turns';

const text = citadelText.b_opponent_tessop;

/** The last turn with words of its own. */
const LAST = 22;

/** What Tessop says first depends on what the player has done first. */
const first = { act: 'turnTalk1c', fake: 'turnTalk1b', fight: 'turnTalk1a', item: 'turnTalk1d' } as const;
/**
 * Widened so that any type of choice can be looked up; one without an entry gives undefined, and
 * `words` falls back to the text for `act`.
 */
const answers = first as Partial<Record<Answer['choice']['type'], (typeof first)[keyof typeof first]>>;

function words({ choice, vars: { bonusTurns, turns } }: Answer): string[] {
  if (turns === LAST) {
    // `bonusTurns` is 1 when this is said for the first time, and that has to give the first text.
    const ways = [text.turnTalk23, ...text.lampTalk];
    // With `bonusTurns` at 2 the index is 1, the first of `lampTalk`. After the last of them the
    // round begins again with `turnTalk23`.
    return ways[(bonusTurns + ways.length - 1) % ways.length];
  }
  // Turn 0 answers the player's choice. From then on the number is one ahead: turn 1 says
  // `turnTalk2`, turn 21 says `turnTalk22`.
  return text[turns ? (`turnTalk${turns + 1}` as 'turnTalk2') : (answers[choice.type] ?? first.act)];
}

/** Tessop is immune to the epiphany. */
async function ponder(answer: Answer): Promise<void> {
  // The face is noted before the lines are spoken, as they may change it, and `after` puts it
  // back. The tunnel is hidden for just as long.
  const head = speech.emoters.tessop;
  const { index } = head;
  const { tunnel } = answer.vars;
  const show = (isDrawn: boolean) => {
    if (tunnel) tunnel.isDrawn = isDrawn;
  };
  await epiphany(answer, {
    immune: true,
    lines: text.epiphaNOPE,
    before: () => show(false),
    after() {
      head.index = index;
      show(true);
    },
  });
}

/**
 * Tessop's half of a turn: the pattern runs to its end, then the count goes up, the box returns
 * and the next status is noted. The flags read here were set by the player's choice in this same
 * turn.
 */
async function attack(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.dream1) battler.regen.time = 20;
  // Comes second, so 40 stands if both flags are set.
  if (vars.dream2) battler.regen.time = 40;
  await citadelPatterns.tessop(vars.turns);
  // Compared before the count goes up, so the broken words follow the attack of that very turn.
  if (vars.turns === STANDSTILL) {
    speech.emoters.tessop.index = face.broken;
    await renderer.pause(1000);
    await speakAt(25, -60, ...text.broken);
  }
  battler.dodging = false;
  // Stops at `LAST`, which keeps `words` in its cycle: 21 becomes 22, and 22 stays 22.
  vars.turns = Math.min(vars.turns + 1, LAST);
  await resetBox(true);
  // Has to follow the count, so that the status is noted for the turn to come.
  noteStatus(answer);
  // A song played twice in a row gives half as much, 5 instead of 10.
  if (vars.acted) battler.hpboost.direct += vars.repeat ? 5 : 10;
}

export const scientist = createOpponent({
  acts: [
    ['check', text.act_check],
    ['tavrin', []],
  ],
  assets: new KintarInventory(
    ...(['Feet', 'Ghost', 'Head', 'Melt', 'Torso'] as const).map(part => content[`ibcTessop${part}`]),
    ...(['', 'Final', 'Quiet'] as const).map(song => content[`amGalactomania${song}`]),
    content.asAppear,
    content.asArrow,
    content.asBomb,
    content.asElectropulsar,
    content.asFrypan,
    content.asLightningstrike,
    content.asNode,
    content.asPrebomb,
    content.avTessop,
    content.ibbArccircle,
    content.ibbBuzzlightning,
    content.ibbCirclestar,
    content.ibbFadeline,
    content.ibbLightningEmitter,
    content.ibbLinecarrier,
    content.ibbMobile,
    content.ibbVelkettbac,
    content.ibbVelkettgun,
    content.ibuCyanReticle,
    content.ibuCyanSOUL,
  ),
  dramatic: true,
  goodbye: struck,
  hp: 3000,
  metadata: { reactArtifact: true },
  name: () => text.name,
  sprite: shadow,
  answers: {
    act: { tavrin: play },
    bubble: ({ x, y }) => [{ x: x + 25, y: y - 60 }, battler.bubbles.zimble],
    defaultStatus: answer => nextStatus(answer),
    defaultTalk: words,
    fight,
    item: { artifact: () => battler.human(...text.artifact), epiphany: ponder },
    // A turn without a song forgets the last one, so the same song after a break doesn't count as
    // a repeat.
    postchoice({ vars }) {
      if (!vars.acted) vars.last_act = -1;
    },
    poststatus: answer => battler.resume(() => attack(answer)),
    // Clears what holds for one turn only. `last_act` is left out, because it must last into the
    // next turn for a repeat to be noticed.
    prechoice({ vars }) {
      Object.assign(vars, { acted: false, dream1: false, dream2: false, repeat: false });
    },
    vars: openingNotes,
  },
});

export const scientistGroup = new ZorvaneGroup({
  // What is heard in the hall before it begins.
  assets: new KintarInventory(content.asElectropulse, content.asPathway),
  flee: false,
  init: ambush,
  opponents: [[scientist, { x: 160, y: 120 }]],
});

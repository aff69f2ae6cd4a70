// The mad dummy, turn by turn. Nothing hurts it but what its own helpers throw.
import { sounds } from '#assets';
import { battler, nth, type OpponentAnswer } from '#framework';
import { events, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { resetBox, standardPos, standardSize } from '../../../kit';
import { commonText } from '../../../text';
import { epiphany } from '../../epiphany';
import { loneHandler } from '../../lone-handler';
import { endMusic } from '../../music';
import { maddummy } from '../../patterns/mad-dummy';
import { finale } from './finale';
import { first, type MadNotes } from './notes';
import { type Puppet, puppetOf } from './puppet';
import { maddummyFaceHeader, say } from './speech';

const text = commonText.b_opponent_maddummy;

export type MadAnswer = OpponentAnswer<MadNotes>;

/**
 * The assertion holds for a figure that carries a puppet in its metadata. With another figure, the
 * first access to the result would throw.
 */
const puppetFor = ({ volatile: entry }: MadAnswer): Puppet => puppetOf(entry)!;

/** Called in every turn, so the old listener is removed first: there must only be one. */
function followFaces(): void {
  typer.off('header', maddummyFaceHeader).on('header', maddummyFaceHeader);
  void events.on('battle-exit').then(() => typer.off('header', maddummyFaceHeader));
}

/** The dummy answers the player's act with these lines, in place of its usual talk. */
async function retort(answer: MadAnswer, lines: string[]): Promise<void> {
  answer.talk = [];
  await answer.dialogue(false, ...lines);
}

/**
 * In the third phase a hug changes nothing, and the usual rant stays in place. Otherwise the count
 * is read before it is raised, so the first hug asks for entry 0.
 */
async function hug(answer: MadAnswer): Promise<void> {
  const { vars } = answer;
  if (vars.phase === 3) return;
  vars.pauseact = true;
  await retort(answer, nth([text.hugTalk1(), text.hugTalk2, text.hugTalk3, text.hugTalk4], vars.hugs++));
}

async function slap(answer: MadAnswer): Promise<void> {
  const { vars } = answer;
  if (vars.phase === 3) return;
  // In the first phase `turns` counts towards boredom, and a slap starts that count again. From 3
  // it falls to 0, and `postchoice` then makes it 1.
  if (vars.phase === 1) vars.turns = 0;
  vars.pauseact = true;
  await retort(answer, nth([text.slapTalk1, text.slapTalk2, text.slapTalk3, text.slapTalk4], vars.slaps++));
}

/** A blow goes right through it, and its body to the floor. */
async function collapse(answer: MadAnswer): Promise<boolean> {
  const { vars, volatile: entry } = answer;
  const { music } = battler;
  const puppet = puppetFor(answer);
  // Read before `attacked` is set further down, since it decides three things: whether the music
  // halts, how long the dummy lies there, and whether it has something to say.
  const isFirst = !vars.attacked;
  if (vars.phase === 1) vars.turns = 0;
  puppet.ragdolled = true;
  puppet.mode = 'ragdoll';
  sounds.strike.instance(renderer);
  // Rate 0 holds the music where it is. The rate returns to 1 after the early return below, which
  // is sound because a later blow never stops it.
  if (isFirst && music) music.rate.value = 0;
  await battler.attack(entry, { operation: 'add', power: 0 });
  await renderer.pause(isFirst ? 2000 : 500);
  puppet.mode = 'restore';
  puppet.ragdolled = false;
  if (!isFirst) return false;

  // `retort` takes the place of the rant, which would otherwise count the turn. So the third phase
  // counts it here, while the second sets `semiTurn` instead and leaves `turns` alone.
  vars.attacked = true;
  void music?.rate.modulate(renderer, 500, 1);
  await renderer.pause(1500);
  await retort(answer, text.fightFail);
  if (vars.phase === 2) vars.semiTurn = true;
  if (vars.phase === 3) vars.turns++;
  return false;
}

/** The `epiphany` item doesn't work on it. */
async function refuse(answer: MadAnswer): Promise<void> {
  const { movement } = puppetFor(answer);
  const { figure } = answer.volatile;
  // Copies are needed: `before` sets these very points to 0, and without `clone()` the `after`
  // hook would write the zeros back.
  const [place, way] = [figure.position.clone(), figure.velocity.clone()];
  await epiphany(answer, {
    immune: true,
    lines: text.epiphaNOPE1,
    x: 108,
    before() {
      movement.pov = true;
      figure.position.set(0);
      figure.velocity.set(0);
    },
    after() {
      movement.pov = false;
      figure.position.set(place);
      figure.velocity.set(way);
    },
  });
}

/** After five turns without a blow in phase 1 the dummy is bored, and lets the player go. */
async function giveUp(answer: MadAnswer): Promise<void> {
  endMusic();
  await answer.dialogue(false, ...text.boredTalk);
  SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy.bored;
  answer.volatile.sparable = true;
  battler.spare();
}

function rant({ vars }: MadAnswer): string[] | string[][] {
  if (vars.phase === 1) return [text.randTalk1, text.randTalk2, text.randTalk3, text.randTalk4];
  // From the second phase on, `turns` counts rants and is raised here. In the first phase the
  // return above skips this, because `postchoice` does the counting there.
  const count = vars.turns++;
  if (vars.phase === 3) return nth([text.phase3Talk1, text.phase3Talk2, text.phase3Talk3, text.phase3Talk4], count);
  const lines = [
    ...[text.phase2Talk1, text.phase2Talk2, text.phase2Talk3, text.phase2Talk4],
    ...[text.phase2Talk5, text.phase2Talk6, text.phase2Talk7],
  ];
  // Once the seven single rants are used up, this list goes round: count 6 still gives
  // `phase2Talk7`, count 7 gives entry 0 here, count 8 entry 1.
  const rest = text.phase2Talk8;
  return lines[count] ?? rest[(count - lines.length) % rest.length];
}

/** From its fourth rant in phase 2 on, the dummy floats faster and farther. */
function seethe(answer: MadAnswer): void {
  const { phase, turns } = answer.vars;
  // A hug, a slap or a first blow replaces `talk`, so the comparison tells whether the dummy
  // really ranted. The rant has already raised `turns`, which is therefore 4 after the fourth one.
  if (answer.talk !== rant || phase !== 2 || turns < 4) return;
  const puppet = puppetFor(answer);
  puppet.movement.intensity = 2;
  puppet.movement.sineRate.y = 2;
  puppet.movement.sinePower.y = 10;
  Object.assign(puppet, { multiplier: 1.5, speed: 2 });
}

const furious = [
  ...[() => text.randStatus1, () => text.randStatus2, () => text.randStatus3, () => text.randStatus4],
  ...[() => text.randStatus5, () => text.randStatus6, () => text.randStatus7, () => text.randStatus8],
];
const delivered = [() => text.robotStatus1, () => text.robotStatus2, () => text.robotStatus3];

async function attack(answer: MadAnswer): Promise<void> {
  const { vars } = answer;
  await standardSize({ x: 90, y: 92.5 }, true);
  standardPos();
  await maddummy.attack();
  // `turns` went back to 0 when the third phase began, and each rant since has added one. The
  // finale takes over the rest of the battle, so the box isn't reset afterwards.
  if (vars.phase === 3 && vars.turns === 4) return finale(answer);
  const news = await change(answer);
  if (news) answer.status = () => [() => news];
  await resetBox(true);
}

export const answerMadly = loneHandler<MadNotes>({
  vars: first,
  say,
  // Clears the mark of last turn's hug or slap, so that its gentler attack lasts for one turn.
  prechoice({ vars }) {
    vars.pauseact = false;
    followFaces();
  },
  act: {
    flirt() {
      SAVE.data.b.flirt_maddummy = true;
    },
    hug,
    slap,
    talk({ vars }) {
      vars.talks++;
    },
  },
  item: { epiphany: refuse },
  fight: collapse,
  async postchoice(answer) {
    // The phase is tested first, so later phases, where `rant` counts, aren't counted twice. A
    // slap or a blow sets the count back to 0, so the dummy gives up on the fifth turn in a row
    // without either.
    if (answer.vars.phase === 1 && ++answer.vars.turns === 5) await giveUp(answer);
  },
  defaultTalk: rant,
  posttalk: seethe,
  attack,
  defaultStatus({ vars: { pauseact, phase, turns } }) {
    // Phase 2 begins with the hint that missiles from below can hit the dummy.
    if (phase === 2 && turns === 1 && !pauseact) return () => text.randStatus3;
    return phase === 3 ? delivered : furious;
  },
});

/** Goes over into the next phase when it has been hit often enough; gives what the menu tells then. */
async function change(answer: MadAnswer): Promise<string[] | undefined> {
  const notes = answer.vars;
  const puppet = puppetFor(answer);
  const { movement } = puppet;
  // Hides the imported `say` within this function: these lines go through the answer's own
  // dialogue.
  const say = (lines: string[]) => answer.dialogue(false, ...lines);
  if (notes.phase === 1 && notes.hits > 0) {
    notes.turns = 0;
    notes.phase = 2;
    Object.assign(puppet, { multiplier: 0.5, speed: 1.5 });
    await say(text.phaseChange1);
    return text.changeStatus1;
  }
  if (notes.phase !== 2) return undefined;
  // `hits` isn't reset when the second phase begins, so both limits also count the hits of the
  // first: the rate changes at 11 in all, the phase at 41.
  if (notes.hits > 10) movement.rate = 0.325;
  if (notes.turns > 3) movement.intensity = 2;
  if (notes.hits <= 40) return undefined;

  notes.turns = 0;
  notes.phase = 3;
  // Adding to -Infinity leaves it unchanged, so no number of further hits can reach a limit again.
  notes.hits = -Infinity;
  // Has to be read before the next lines set it to 0; it is put back after the last speech. The
  // center isn't kept, and stays at 0.
  const { intensity } = movement;
  movement.center.set(0);
  movement.intensity = 0;
  await say(text.phaseChange2a);
  maddummy.gather();
  await renderer.pause(2000);
  await say(text.phaseChange2b1);
  notes.dudShock = true;
  // The wild swaying lasts for one speech. The old values are kept here and restored right after
  // it.
  const { multiplier, speed } = puppet;
  Object.assign(puppet, { multiplier: 2, speed: 4 });
  await say(text.phaseChange2b2);
  Object.assign(puppet, { multiplier, speed });
  notes.dudSad = true;
  await renderer.pause(2000);
  await say(text.phaseChange2c);
  movement.intensity = intensity;
  return text.changeStatus2;
}

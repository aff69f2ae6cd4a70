// Royal guards 01 and 02, each of whom loves the other, and neither has said so. A bare hand and a whisper help.
import { music, sounds } from '#assets';
import { epiphany } from '#content/common';
import { wait } from '#content/common/stage';
import { isTavrinAlong } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { battler, bubbleTo, type StatusLines } from '#framework';
import { renderer, rng } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isWarned } from '../../story';
import { halcyraText } from '../../text';
import { countRound, inTurn } from '../opponents/rounds';
import { halcyraPatterns } from '../patterns';
import { Guard, HAND, REACH } from './figure';

const left = halcyraText.b_opponent_rg01;
const right = halcyraText.b_opponent_rg02;
const { rg: together } = halcyraText.b_group_halcyra;

/** How far the two have come, on the first one's notes. */
export interface Pair {
  progress: 0 | 1 | 2;
  glove1: boolean;
  glove2: boolean;
  totalTugScore: number;
}

type Lines = Provider<string[]>;

/** What a choice leads to: what they say, what the menu tells, and what the turn is like. */
interface Reaction {
  line01?: Lines;
  line02?: Lines;
  status?: StatusLines;
  confess?: boolean;
  grab?: boolean;
  killedNow?: boolean;
}

const pair = () => battler.volatile[0].vars as object as Pair;
const figure = (guard: 0 | 1) => battler.volatile[guard].figureAs(Guard);
const isPair = () => battler.alive.length === 2;
const areTogether = () => isPair() && pair().progress === 2;

/** Which of the guards is dead, or -1. */
const killed = (): -1 | 0 | 1 => {
  const [first, second] = battler.volatile;
  if (first.alive && second.alive) return -1;
  return first.alive ? 1 : 0;
};

const tell = (lines: Lines): Promise<void> => battler.human(...KintarUtils.provide(lines));

/** A glove comes off, and there is a hand. */
function bare(guard: 0 | 1): void {
  const notes = pair();
  if (!(guard ? notes.glove2 : notes.glove1)) return;
  if (guard) notes.glove2 = false;
  else notes.glove1 = false;
  sounds.grab.instance(renderer);
  figure(guard).bare();
  const { fist } = figure(guard);
  fist.position.x = guard ? -37.5 : -40;
  fist.metadata.iY = guard ? -27 : -23;
}

/** The loose glove slides off, a little further each time. */
function slip(share: number): void {
  figure(1).fist.position.x = -38 - 9 * share;
}

/** The one who is tickled can't help laughing, and all of his armor laughs with him. */
function tickle(): void {
  const { metadata } = figure(1);
  metadata.timefactor = 4;
  void renderer.pause(1600).then(() => {
    if (metadata.timefactor === 4) metadata.timefactor = 1;
  });
}

/** How near two come to each other whose hands have met. */
const HALFWAY = 43;

/** They put their swords away, step together, and each has a hand free for the other one. */
async function joinHands(): Promise<void> {
  const steps = battler.volatile.map(({ container }, guard) => {
    const { falchion, fist } = figure(guard as 0 | 1);
    void falchion.alpha.modulate(renderer, 450, 0);
    // The left guard has held his hand out to nobody so far.
    void fist.position.modulate(renderer, 450, { x: guard ? -REACH : REACH });
    fist.metadata.iY = HAND;
    return container.position.modulate(renderer, 850, { x: 160 + (guard ? HALFWAY : -HALFWAY) });
  });
  await Promise.all(steps);
  sounds.grab.instance(renderer);
}

/** What both say about a blow: the one who is hit, and the one who has to watch. */
function cry(target: 0 | 1, { hp, opponent }: BattleEntry): Reaction {
  const wound = Math.min(Math.floor(6 * (1 - hp / opponent.hp)), 5);
  const sight = Math.floor(wound / 2);
  if (!isPair()) return target ? { line02: right.hurtTalkLone[wound] } : { line01: left.hurtTalkLone[wound] };
  return target
    ? { line01: left.watchTalk[wound], line02: right.hurtTalk[wound], status: right.hurtStatus[sight] }
    : { line01: left.hurtTalk[wound], line02: right.watchTalk[wound], status: left.hurtStatus[sight] };
}

/** Hits one of them. After they have found each other, the one who is hit doesn't defend himself. */
async function fight(score: number, target: 0 | 1, entry: BattleEntry): Promise<Reaction> {
  const { opponents, volatile } = battler;
  if (entry.sparable) battler.music?.stop();
  const isOpen = entry.sparable || pair().progress === 2;
  const dies = await battler.attack(entry, isOpen ? { operation: 'multiply', power: 0 } : { power: score });
  const setBullyable = (value: boolean) => {
    for (const { opponent } of volatile) opponent.bullyable = value;
  };
  if (!dies) {
    if (opponents.length === 2 && battler.hurt.length === 2) setBullyable(true);
    return cry(target, entry);
  }
  setBullyable(false);
  SAVE.data.n.state_halcyra_royalguards = outcome.halcyra_royalguards.killed;
  for (const survivor of battler.alive) survivor.sparable = false;
  return { killedNow: true };
}

async function flirt(target: 0 | 1, entry: BattleEntry): Promise<Reaction> {
  const text = target ? right : left;
  if (isWarned()) {
    await tell(text.act_flirt_nada);
    return {};
  }
  if (entry.sparable) {
    SAVE.data.b[target ? 'flirt_rg04' : 'flirt_rg03'] = entry.flirted = true;
    await tell(text.act_flirt_happy);
    return {};
  }
  await tell(text.act_flirt);
  if (!isPair()) return target ? { line02: right.flirtTalkLone } : { line01: left.flirtTalkLone };
  const second = rng.dialogue.int(2) === 1;
  if (pair().progress === 1)
    return {
      line01: second ? left.flirtTalk2 : left.flirtTalk1,
      line02: second ? right.flirtTalk2 : right.flirtTalk1,
      status: left.flirtStatus,
    };
  return {
    line01: second ? left.flirtTalkNervy2 : left.flirtTalkNervy1,
    line02: second ? right.flirtTalkNervy2 : right.flirtTalkNervy1,
    status: left.flirtStatusNervy,
  };
}

async function tug(target: number, entry: BattleEntry): Promise<Reaction> {
  const notes = pair();
  const { glove2, progress } = notes;
  if (entry.sparable) {
    await tell((target ? right : left).act_tug_happy);
    return {};
  }
  const unlessHappy = (status: StatusLines) => (progress < 2 ? status : undefined);
  if (!isPair()) {
    if (!target) {
      await tell(left.act_tug_lone);
      return { line01: left.tugTalkLone, status: unlessHappy(left.tugStatusLone) };
    }
    await tell(glove2 ? right.act_tug_lone : right.act_tug_hold_lone);
    if (!glove2) return { line02: right.holdTalkLone, status: unlessHappy(right.holdStatusLone) };
    bare(1);
    return { line02: right.tugTalkLone, status: unlessHappy(right.tugStatusLone) };
  }
  if (!target) {
    await tell(left.act_tug);
    // He speaks of the other one's loose glove as long as that is on.
    const line01 = inTurn([left.tugTalk1, left.tugTalk2, glove2 ? left.tugTalk3 : left.nervyTalk2, left.tugTalk4]);
    return { line01, line02: right.tugTalkLone, status: glove2 ? left.tugStatus : left.nervyStatus };
  }
  if (!glove2) {
    await tell(right.act_tug_hold);
    return { line01: left.holdTalk, line02: right.holdTalk, status: right.holdStatus };
  }
  await tell(notes.totalTugScore > 0 ? right.act_tug_more(notes.totalTugScore) : right.act_tug);
  const line01 = left.gloveTalk(notes.totalTugScore);
  const line02 = inTurn([right.tugTalk1, right.tugTalk2, right.tugTalk3, right.tugTalk4]);
  return { grab: true, line01, line02, status: () => right.tugStatus(notes.totalTugScore) };
}

async function whisper(target: 0 | 1): Promise<Reaction> {
  const { progress } = pair();
  if (!isPair()) await tell((target ? right : left).act_whisper_alt);
  else if (target) await tell(progress < 2 ? right.act_whisper : right.act_whisper_alt);
  else {
    await tell(progress === 1 ? left.act_whisper : left.act_whisper_alt);
    return { confess: progress === 1 };
  }
  return {};
}

async function react(choice: BattleChoice, target: 0 | 1, entry: BattleEntry): Promise<Reaction> {
  switch (choice.type) {
    case 'fight':
      return fight(choice.score, target, entry);
    case 'act':
      if (choice.act === 'flirt') return flirt(target, entry);
      if (choice.act === 'tug') return tug(target, entry);
      return choice.act === 'whisper' ? whisper(target) : {};
    case 'item':
      if (choice.item !== 'epiphany') return {};
      await epiphany(
        {
          target,
          volatile: entry,
          dialogue: (keepMenu, ...lines) =>
            battler.monster(keepMenu, entry.container.position.add(30, -52), battler.bubbles.zimble, ...lines),
        },
        { immune: true, lines: (target ? right : left).epiphaNOPE() },
      );
      return {};
    case 'spare':
      if (battler.alive.some(({ sparable }) => sparable) || battler.bullied.length) battler.spare();
      return {};
    default:
      return {};
  }
}

/** What they say when nothing has been said to them: one begins, the other ends it. */
function smallTalk(): Reaction {
  const line = inTurn([1, 2, 3, 4]);
  const { progress } = pair();
  const of = (text: Record<string, unknown>, topic: string) => text[`${topic}${line}`] as Lines;
  const dead = killed();
  if (dead < 0) {
    const topic = (['randTalk', 'nervyTalk', 'happyTalk'] as const)[progress];
    return { line01: of(left, topic), line02: of(right, topic) };
  }
  const topic = progress === 2 ? 'horrorTalk' : 'randTalkLone';
  return dead ? { line01: of(left, topic) } : { line02: of(right, topic) };
}

function watch({ killedNow = false, status }: Reaction, target: number): StatusLines {
  const { progress } = pair();
  const dead = killed();
  const survivor = dead === 0 ? right : left;
  const hurt = battler.hurt.includes(battler.volatile[target]) && (target ? right : left).dangerStatus;
  // Nothing is told twice in a row, as long as there is something else to see.
  if (status && (hurt || `${status()}` !== `${battler.status()}`)) return hurt || status;
  if (dead >= 0) {
    if (progress === 2) return left.horrorStatus;
    const { randStatusLone, randStatusLone2, randStatusLone3 } = survivor;
    if (killedNow) return randStatusLone;
    return hurt || inTurn([randStatusLone, randStatusLone2, randStatusLone3]);
  }
  if (progress === 2) return left.happyStatus;
  if (hurt) return hurt;
  if (progress === 1) return left.nervyStatus;
  if (isTavrinAlong()) return together;
  // Once somebody has tugged at the glove, it isn't news that it is loose.
  const glove = pair().totalTugScore > 0 ? left.slippedStatus : left.randStatus2;
  return inTurn([left.randStatus1, glove, left.randStatus3, left.randStatus4, left.randStatus5]);
}

const said = (guard: 0 | 1, lines: Lines) => {
  const words = KintarUtils.provide(lines);
  if (areTogether()) {
    // Their words stay at the sides, so that their hands can be seen between them.
    const { x } = battler.volatile[guard].container.position;
    const edge = guard ? 200 : 6;
    return battler.monster(false, { x: edge, y: 122 }, bubbleTo({ x: x - edge, y: -14 }), ...words);
  }
  const { sullimoop, sullimoop2 } = battler.bubbles;
  return battler.monster(false, { x: guard ? 100 : 120, y: 12 }, guard ? sullimoop2 : sullimoop, ...words);
};
const say01 = (lines: Lines) => said(0, lines);
const say02 = (lines: Lines) => said(1, lines);

const stretch = (height: number) =>
  Promise.all([
    battler.box.size.modulate(renderer, 450, { y: height }),
    battler.box.position.modulate(renderer, 450, { y: height > 65 ? 100 : 160 }),
  ]);

/** Both guards have seen the bare hand, and get nervous. */
async function unsettle(): Promise<StatusLines> {
  await say02(right.tugShock);
  await renderer.pause(850);
  bare(1);
  await renderer.pause(850);
  await say01(left.tugShock);
  pair().progress = 1;
  Object.assign(figure(0).metadata, { spew: true, timefactor: 1.5 });
  void battler.music?.rate.modulate(renderer, 500, 1.15);
  return right.tugSuccessStatus;
}

/** The guards confess their love to each other. */
async function confess(): Promise<StatusLines> {
  const [cat, bug] = [figure(0).metadata, figure(1).metadata];
  await battler.music?.rate.modulate(renderer, 1500, 1.4);
  battler.music?.stop();
  await wait(1000);
  Object.assign(cat, { spew: false, timefactor: 1 });
  await say01(left.confess1);
  await wait(1000);
  await say02(left.confess2);
  await wait(1200);
  await say01(left.confess3);
  await wait(650);
  bare(0);
  await wait(1350);
  await say02(left.confess4);
  await say01(left.confess5);
  battler.music = music.confession.instance(renderer);
  Object.assign(bug, { spew: true, timefactor: 1.5 });
  await wait(1650);
  await say02(left.confess6);
  await wait(850);
  Object.assign(bug, { spew: false, timefactor: 1 });
  await say01(left.confess7);
  bug.timefactor = 0.5;
  await wait(950);
  await say02(left.confess8);
  cat.timefactor = 0.5;
  await wait(1650);
  await say01(left.confess9);
  await say02(left.confess10);
  await say01(left.confess11);
  for (const entry of battler.volatile) entry.sparable = true;
  pair().progress = 2;
  await joinHands();
  return left.happyStatus;
}

/** All that happens after a choice of the player. */
export async function takeTurn(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  const notes = pair();
  const reaction = await react(choice, target === 1 ? 1 : 0, entry);
  if (!battler.alive.length) {
    battler.music?.stop();
    return;
  }
  const { line01, line02 } = reaction.line01 || reaction.line02 ? reaction : smallTalk();
  let status = watch(reaction, target);
  if (line01) await say01(line01);
  if (line02) await say02(line02);

  const { box, SOUL } = battler;
  await box.size.modulate(renderer, 300, { x: 80, y: 65 });
  await stretch(160);
  SOUL.position.set(box.position);
  SOUL.alpha.value = 1;
  battler.dodging = true;
  const { grab = false } = reaction;
  countRound();
  const gain = await halcyraPatterns.rg({
    grab,
    killed: killed(),
    progress: notes.progress,
    sparable: entry.sparable,
    tickle,
    tugged: notes.totalTugScore,
  });
  SOUL.alpha.value = 0;
  battler.dodging = false;
  await stretch(65);

  if (grab) {
    notes.totalTugScore += gain;
    slip(Math.min(notes.totalTugScore, 1));
  }
  if (notes.progress < 1 && notes.totalTugScore >= 0.999) status = await unsettle();
  else if (reaction.confess) status = await confess();
  await box.size.modulate(renderer, 300, { x: 282.5 });
  battler.status = status;
  await battler.resume();
}

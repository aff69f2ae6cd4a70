// The fight with Tarrak and Tarrelina, who share an axe: they trust their noses, and a human who smells like the road.
import { AlphaFilter } from 'pixi.js';
import { content } from '#assets';
import { endMusic, enemyTurn, idleTurn, isHere } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type StatusLines, sayNext } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleEntry, BattleHandler, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { brumewickText } from '../text';
import { active0S } from './opponents';
import { tarrak, tarrelina } from './opponents/couple';
import { brumewickPatterns } from './patterns';

const outcomes = outcome.brumewick_dogs;
const { b_opponent_tarrak: his, b_opponent_tarrelina: hers } = brumewickText;

declare module '#game/records/battle' {
  interface BattleVars {
    /** On the first of the couple: 1 when the player has rolled in the rime, 2 when they have smelled that. */
    sequence?: number;
  }
}

/** Notes on both dogs. */
interface Notes {
  /**
   * Starts at 0 and never falls during a fight. It also picks the row of `sights`, so it must stay
   * within 0 to 2.
   */
  sequence: number;
  /** There is a spanner to run after. */
  fetch: boolean;
  /** Who has been petted. */
  tarrak: boolean;
  /**
   * Both petting notes together disarm the couple and make them sparable; one alone does neither.
   */
  tarrelina: boolean;
  tarrakaxe: KintarSprite;
}

/**
 * Copied into the entry's vars for each fight, so this object itself never changes. The axe is
 * missing because it has to be made anew.
 */
const start: Omit<Notes, 'tarrakaxe'> = { sequence: 0, fetch: false, tarrak: false, tarrelina: false };

/** Tarrak's entry keeps what both know, even when he has gone. */
const notesOf = () => battler.volatile[0].vars as Notes;

/**
 * Also true when nobody is left, so code that needs a survivor has to check for one.
 */
const isAlone = () => battler.alive.length < 2;
const pictureOf = (entry: BattleEntry) => entry.figureAs(KintarAnimation);

/** The axe lies in the paws of both. It goes along when Tarrak is shaken. */
export function bringAxe(): void {
  battler.multitext.active = true;
  const [holder] = battler.volatile;
  // A copy of the starting place. On each tick only the sideways shift of Tarrak's figure is added
  // to it, so shaking can't add up.
  const place = holder.container.position.clone();
  const axe = new KintarSprite({
    anchor: { x: -1, y: 1 },
    frames: [content.ibcDogsAxe],
    position: place,
    priority: 200,
  });
  axe.on('tick', () => {
    axe.position.x = place.x + holder.figure.x;
  });
  // From here on `notesOf` finds the notes. The handler relies on them, so this must run before
  // the first turn.
  Object.assign(holder.vars, start, { tarrakaxe: axe });
  battler.overlay.attach(axe);
  battler.garbage.push([battler.overlay, axe]);
}

/**
 * One turn's reply. `begin` fills in what the dogs do unprompted, the player's deed overwrites
 * parts of it, and `couple` then plays story, talk and status in that order.
 */
interface Answer {
  target: BattleEntry;
  notes: Notes;
  story: string[];
  /** What each of them says, out of several things. A dog with nothing to say is silent. */
  his: string[][];
  hers: string[][];
  status: StatusLines[];
}

const isHis = ({ target }: Answer) => target.opponent === tarrak;
const textOf = (answer: Answer) => (isHis(answer) ? his : hers);
const arePetted = ({ notes }: Answer) => notes.tarrak && notes.tarrelina;
/**
 * They don't attack while the spanner is out or once both are petted. A kill resets those notes,
 * which arms the survivor again.
 */
const isArmed = (answer: Answer) => !answer.notes.fetch && !arePetted(answer);
/**
 * The spanner lifts the wariness even at sequence 0, so after a throw both can be petted without
 * rolling or sniffing.
 */
const isWary = ({ notes }: Answer) => !notes.fetch && notes.sequence < 2;

/**
 * Replaces all choices with a single talk for each dog, so both lists have the same length and
 * `talk` finds the pair at index 0.
 */
const say = (answer: Answer, ...[he, she]: [string[], string[]]) => Object.assign(answer, { his: [he], hers: [she] });

/** What there is to see of them: before they smell the road on the player, when they could, and when they have. */
const sights: readonly StatusLines[][] = [
  [his.status1, his.status2, his.status3, his.status4],
  [his.rollStatus, his.status1, his.status2],
  [his.neighborStatus1, his.neighborStatus2, his.neighborStatus3],
];

/** What they say and do of their own accord. */
function begin(target: BattleEntry): Answer {
  const notes = notesOf();
  const answer: Answer = { target, notes, story: [], his: [], hers: [], status: [] };
  // The usual lines speak of two dogs, so a survivor gets its own set.
  if (isAlone()) {
    mourn(answer);
    return answer;
  }
  const petted = arePetted(answer);
  if (notes.fetch || petted) say(answer, his.otherPet, hers.otherPet);
  else {
    // The lists run in parallel: his third talk belongs with her third. Keep their order and
    // length alike.
    answer.his = [his.randTalk1(), his.randTalk2(), his.randTalk3(), his.randTalk4()];
    answer.hers = [hers.randTalk1(), hers.randTalk2(), hers.randTalk3(), hers.randTalk4()];
  }
  // The spanner goes before petting here, and `petted` is fixed for the turn when the status is
  // made.
  if (notes.fetch) answer.status = [() => (petted ? his.fetchStatusX : his.fetchStatus)];
  else answer.status = petted ? [his.petStatus] : sights[notes.sequence];
  return answer;
}

/** One dog is left. The menu tells of the empty place beside it. */
function mourn(answer: Answer): void {
  const isHe = battler.alive.some(({ opponent }) => opponent === tarrak);
  answer.his = isHe ? [his.loneTalk1, his.loneTalk2, his.loneTalk3] : [];
  answer.hers = isHe ? [] : [hers.loneTalk1, hers.loneTalk2, hers.loneTalk3, hers.loneTalk4];
  // Crossed on purpose of the scene: the survivor talks from its own text, but the status comes
  // from the text of the one who is gone.
  const { loneStatus, loneStatus2, loneStatus3 } = isHe ? hers : his;
  answer.status = [loneStatus, loneStatus2, loneStatus3];
}

const trustBoth = () => {
  for (const entry of battler.alive) entry.sparable = true;
};

/** They have smelled a stranger's hand. */
function shy(answer: Answer): void {
  if (isHis(answer)) say(answer, his.petTalk1, hers.petTalk1);
  else say(answer, his.petTalk3, hers.petTalk3);
}

/** One of them has been hit. */
function complain(answer: Answer): void {
  // Only a Tarrak who is no longer wary has a special reply. Tarrelina, or a wary Tarrak, leads to
  // one of three paired complaints.
  if (isHis(answer) && !isWary(answer)) say(answer, his.petTalk1x, hers.hitTalk3);
  else {
    answer.his = [his.hitTalk1, his.hitTalk2, his.hitTalk3];
    answer.hers = [hers.hitTalk1, hers.hitTalk2, hers.hitTalk3];
  }
}

/**
 * Looked up by the name of the act. A name without an entry leaves the reply from `begin` as it
 * was.
 */
const acts: Readonly<Record<string, (answer: Answer) => void>> = {
  roll(answer) {
    const { notes } = answer;
    if (isAlone()) {
      answer.story = textOf(answer).rollTextLone();
      return;
    }
    answer.story = notes.sequence === 0 ? his.rollText() : his.rollText2;
    // Lifts 0 to 1 and leaves 1 and 2 alone, so rolling again can't undo what they have smelled.
    notes.sequence ||= 1;
    if (!notes.fetch) answer.status = [his.rollStatus];
  },

  // The cases exclude each other, in this order: a lone dog, a spanner in play, a player who
  // hasn't rolled, a petted couple, and last the sniff that counts. Rolling takes the sequence
  // from 0 to 1, and sniffing then takes it to 2.
  resniff(answer) {
    const { notes } = answer;
    if (isAlone()) {
      answer.story = textOf(answer).resmellTextLone;
      if (isHis(answer)) answer.his = [his.otherPet];
      else answer.hers = [hers.resmellTalkLone];
    } else if (notes.fetch) answer.story = his.resmellTextFetch;
    else if (notes.sequence === 0) {
      say(answer, his.smellTalk1, hers.smellTalk1);
      answer.story = his.resmellText1;
    } else if (arePetted(answer)) say(answer, his.smellTalk3, hers.smellTalk3);
    else {
      say(answer, his.smellTalk2, hers.smellTalk2);
      // The story has to be chosen before the next line sets 2. A first sniff at 1 tells
      // `resmellText2`, and a later one at 2 tells `resmellText3`.
      answer.story = notes.sequence < 2 ? his.resmellText2 : his.resmellText3;
      notes.sequence = 2;
      answer.status = sights[2];
    }
  },

  // Petting counts only when they aren't wary. At sequence 2, petting Tarrak sets his note and
  // asks for the other dog; petting Tarrelina next completes the pair and makes both sparable.
  // Petting Tarrak twice gets no further than once.
  pet(answer) {
    const { notes } = answer;
    if (isAlone()) answer.story = textOf(answer).petTextLone;
    else if (isWary(answer)) {
      shy(answer);
      answer.story = his.susText;
    } else if (arePetted(answer)) say(answer, his.petTalk5, hers.petTalk5);
    else {
      // The partner's line depends on whether the partner has been petted already, so this must be
      // read before the note below is set.
      if (isHis(answer)) say(answer, his.petTalk2, notes.tarrelina ? hers.otherPet : hers.petTalk2);
      else say(answer, notes.tarrak ? his.otherPet : his.petTalk4, hers.petTalk4);
      notes[isHis(answer) ? 'tarrak' : 'tarrelina'] = true;
      answer.story = textOf(answer).petText;
      answer.status = [textOf(answer).petNeedStatus];
      if (!arePetted(answer)) return;
      answer.status = [his.petStatus];
      trustBoth();
    }
  },

  flirt(answer) {
    const { notes, target } = answer;
    if (isAlone()) {
      answer.story = textOf(answer).flirtTextLone;
      return;
    }
    answer.story = textOf(answer).flirtText;
    const [first, second] = isHis(answer)
      ? (['flirtTalk1', 'flirtTalk2'] as const)
      : (['flirtTalk3', 'flirtTalk4'] as const);
    const talk = notes.sequence < 2 ? first : second;
    say(answer, his[talk], hers[talk]);
    // A flirt is noted only at sequence 2. Unlike petting, it gains nothing from the spanner.
    if (notes.sequence < 2) return;
    target.flirted = SAVE.data.b[isHis(answer) ? 'flirt_tarrak' : 'flirt_tarrelina'] = true;
  },
};

function fetch(answer: Answer): void {
  const { notes } = answer;
  // A lone dog or a killer's throw wins no trust: the spanner leaves the inventory, and neither
  // the notes nor the saved outcome change.
  if (isAlone() || isKillingRoute()) {
    answer.story = textOf(answer).fetchTextLone();
    SAVE.storage.inventory.remove('spanner');
    return;
  }
  const petted = arePetted(answer);
  answer.story = his.fetchText;
  answer.status = [() => (petted ? his.fetchStatusX : his.fetchStatus)];
  if (petted) say(answer, his.fetchTalkX, hers.fetchTalkX);
  else say(answer, his.fetchTalk, hers.fetchTalk);
  notes.fetch = true;
  // Saved at the throw, not at the end of the fight. A later kill or a beaten couple overwrites
  // it.
  SAVE.data.n.state_brumewick_dogs = outcomes.fetched;
  trustBoth();
}

/** A blow at the last one takes twice as much from Tarrak, and half as much from Tarrelina. */
async function strike(answer: Answer, score: number): Promise<void> {
  const { notes, target } = answer;
  // Gathered before the blow, because a dog that dies is no longer among the living afterwards.
  const pictures = battler.alive.map(pictureOf);
  for (const picture of pictures) picture.reset();
  // A dog that trusts the player is struck with a multiplication by 0 in place of the score, so
  // the blow is deadly however well it was aimed. For Tarrak, vaporizing and victory are held
  // back, because the axe has to vanish with him first.
  const killed = await battler.attack(target, {
    ...(target.sparable ? { operation: 'multiply', power: 0 } : { power: score }),
    multiplier: isAlone() ? (isHis(answer) ? 2 : 0.5) : 1,
    noVaporize: isHis(answer),
    noVictory: isHis(answer),
  });
  if (killed) {
    for (const { opponent } of battler.volatile) opponent.bullyable = false;
    if (isHis(answer)) {
      await Promise.all([target.figureAs(KintarSprite), notes.tarrakaxe].map(part => battler.vaporize(part)));
      // Stands in for the victory held back above, and only if Tarrak was the last one.
      if (!battler.alive.length) events.fire('victory');
    }
    // The sequence stays, but trust won by petting or by the spanner is lost. With these notes
    // cleared, the survivor attacks again.
    Object.assign(notes, { fetch: false, tarrak: false, tarrelina: false });
    SAVE.data.n.state_brumewick_dogs = outcomes.killed;
    for (const entry of battler.alive) entry.sparable = false;
    // `begin` wrote this reply while both were alive, so it has to be replaced with the
    // survivor's.
    mourn(answer);
    return;
  }
  const { hurt } = battler;
  // Beating them into leaving becomes possible only once both have been hurt. Hitting one alone
  // isn't enough.
  if (battler.volatile.every(entry => hurt.includes(entry)))
    for (const { opponent } of battler.volatile) opponent.bullyable = true;
  if (!isAlone()) complain(answer);
  for (const picture of pictures) picture.enable();
}

/** Lets both dogs go, if the player has won them over or beaten both. Tells whether they have gone. */
function leave({ target }: Answer): boolean {
  const { alive, bullied } = battler;
  if (!target.sparable) {
    // Without trust, every dog still alive must be beaten. Otherwise the spare fails and the turn
    // goes on. Only this way out is saved as bullied; a couple won over by petting leaves the
    // saved outcome alone.
    if (!alive.every(entry => bullied.includes(entry))) return false;
    SAVE.data.n.state_brumewick_dogs = outcomes.bullied;
  }
  // The axe pales with them.
  battler.overlay.area = renderer.area;
  battler.overlay.filters = [new AlphaFilter({ alpha: 0.5 })];
  battler.spare(-1, { noFade: true });
  endMusic();
  return true;
}

/** Both talk at once, and about the same thing. */
async function talk({ hers, his }: Answer): Promise<void> {
  const { bubbles, monster, volatile } = battler;
  // He leads if he has lines, otherwise she does. The position of the chosen talk then picks the
  // partner's answer: if he says `his[2]`, she says `hers[2]`. This works only because `indexOf`
  // finds the very array that was chosen.
  const first = his.length ? sayNext(volatile[0], his) : sayNext(volatile[1], hers);
  const number = (his.length ? his : hers).indexOf(first);
  if (isAlone()) for (const entry of battler.alive) pictureOf(entry).metadata.alt = true;
  // A silent or absent dog leaves 0 or false in this list, which `Promise.all` lets through at
  // once.
  await Promise.all([
    his.length && isHere(tarrak) && monster(false, { x: 6, y: 32 }, bubbles.sullimoop2, ...his[number]),
    hers.length && isHere(tarrelina) && monster(false, { x: 210, y: 32 }, bubbles.sullimoop, ...hers[number]),
  ]);
}

function attack(answer: Answer, variant: 0 | 1): Promise<void> {
  // An unarmed couple still takes its turn, just without a pattern.
  if (!isArmed(answer)) return idleTurn();
  // Nobody waits for the pattern itself; the timer below sets how long the turn lasts.
  brumewickPatterns.dogs(variant, isAlone() ? active0S() : undefined);
  return battler.turnTimer(7000);
}

/**
 * Runs one turn: prepare the reply, let the player's deed change it, tell and say it, then attack.
 * A spare that succeeds ends the turn at once, while one that fails goes on with the unprompted
 * reply.
 */
export const couple: BattleHandler<ZorvaneGroup> = async (choice, _, target) => {
  const answer = begin(target);
  if (choice.type === 'act') acts[choice.act]?.(answer);
  else if (choice.type === 'item' && choice.item === 'spanner') fetch(answer);
  else if (choice.type === 'fight') await strike(answer, choice.score);
  else if (choice.type === 'spare' && leave(answer)) return;
  // Checked right after the deed, since only a blow can empty the field, and then nobody is left
  // to talk or attack.
  if (!battler.alive.length) {
    endMusic();
    return;
  }
  if (answer.story.length) await battler.human(...answer.story);
  // Asked after the blow, so a dog that has just lost its partner fights with variant 1 this very
  // turn. The variant also sets the place given to `enemyTurn`.
  const variant = isAlone() ? 1 : battler.pattern('dogs', [0, 1] as const);
  await talk(answer);
  battler.tellNext(answer.status);
  await enemyTurn(variant === 0 ? { x: 120, y: 85 } : { x: 150, y: 65 }, true, () => attack(answer, variant));
};

// Quavra, a singer who turns her back. A player who hums along five times hears how the song ends.
import { content } from '#assets';
import {
  bimmHandler,
  bimmReaction,
  bimmReactionBully,
  commonPatterns,
  commonText,
  createOpponent,
  idleTurn,
  playInBox,
  songAssets,
  takeNotes,
} from '#content/common';
import { afterBattle, sayBelow } from '#content/common/stage';
import { isKilled, isPlayerCruel } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, oops, type StatusLines } from '#framework';
import { events, renderer, rng } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';

const text = foundryText.b_opponent_quavra;

/**
 * These values are also the type of the notes and the starting vars of the opponent, so a new note
 * has to be added here. While singturn is set, the figure shows her singing; kidskip turns one
 * attack into an idle turn. Both are cleared at the end of perform.
 */
const start = {
  /** How often the player has hummed along, and whether they have flirted too early. */
  encourage: 0,
  creep: false,
  singturn: false,
  /** Whether Quavra is dead. Her agent changes his face then. */
  what: false,
  kidskip: false,
  /** Whether the player hadn't hummed yet when this turn began. */
  isFirst: true,
};

type Notes = typeof start;
type Answer = OpponentAnswer<Notes>;

/**
 * For code that is handed only the entry and no answer, such as the figures and the texts of the
 * acts.
 */
const notesOn = (entry: BattleEntry): Notes => takeNotes(entry, start);

/** The song ends with this hum. */
const ENOUGH = 5;

/** Quavra leaves in a hurry. */
function scare({ target, volatile: entry }: Answer): void {
  oops();
  entry.sparable = true;
  battler.spare(target);
}

/** Notes that Quavra is dead. */
function die({ vars }: Answer): void {
  vars.what = true;
  SAVE.data.b.killed_quavra = true;
}

/** Bimm reacts to Quavra's death: at once, or after the battle if the player has heard much of her song. */
async function grieve(answer: Answer): Promise<void> {
  // Comes before the returns below, so that the death is noted whichever reaction follows.
  die(answer);
  if (answer.vars.encourage < 2) return bimmReaction('quavra');
  if (isKilled('foundry_tibbra')) return;
  void afterBattle(() => {
    events.fire('tick');
    SAVE.data.n.state_foundry_bimmdeath++;
    return sayBelow(...commonText.b_party_bimm.mkQuavraDeath);
  });
}

/**
 * The count goes up only after the text, so the text goes by the old count and the talk, status
 * and attack of the turn by the new one. The fifth hum finds 4, shows humX4 and leaves 5, which is
 * ENOUGH.
 */
async function hum(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.creep) {
    // Back to 0 here and up by one below: a hum after a flirt that came too early counts as the
    // first.
    Object.assign(vars, { creep: false, encourage: 0 });
    answer.talk = text.awkwardtoot;
    await battler.human(...text.hum4);
  } else {
    const verses = [text.humX1, text.humX2, text.humX3, text.humX4];
    // Picked even if a verse is going to be used, so a hum by a player who isn't cruel takes a
    // number from rng.dialogue each time. A count of 0 looks up index -1, finds no verse and falls
    // back to this.
    const first = isPlayerCruel() ? text.hum0 : [text.hum1, text.hum2, text.hum3][rng.dialogue.int(3)];
    await battler.human(...(verses[vars.encourage - 1]?.() ?? first));
  }
  vars.encourage++;
}

/**
 * The first flirt before two hums costs all progress, and a second one drives her off. Here creep
 * is set together with a count of 0, and hum clears it before it counts, so the two don't overlap.
 */
async function flirt(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (vars.creep) {
    await battler.human(...text.creepText2);
    scare(answer);
  } else if (vars.encourage < 2) {
    Object.assign(vars, { creep: true, encourage: 0 });
    answer.status = () => [text.creepStatus];
    await battler.human(...text.creepText1);
  } else {
    answer.talk = text.flirttoot;
    SAVE.data.b.flirt_quavra = entry.flirted = true;
    await battler.human(...text.flirtText1);
  }
}

async function letGo({ volatile: entry }: Answer): Promise<void> {
  // Read before the sparing, so that nothing battler.spare does to the list can change the answer.
  const isScared = battler.bullied.includes(entry);
  battler.spare();
  if (isScared) await bimmReactionBully('quavra');
}

const isHumming = ({ choice }: Answer): boolean => choice.type === 'act' && choice.act === 'hum';

/** In the middle of her song Quavra has a little more to say to a player who has stopped humming. */
function words(answer: Answer): string[][] {
  // The verses begin at a count of 1, so 0 needs lines of its own. A count of 1 gives talk3, and 5
  // gives talk7.
  const { encourage } = answer.vars;
  if (encourage === 0) return [text.sadtalk1, text.sadtalk2, text.sadtalk3, text.sadtalk4];
  const verse = [text.talk3, text.talk4, text.talk5, text.talk6, text.talk7][encourage - 1];
  return isHumming(answer) ? [verse] : [verse, text.holdTalk1, text.holdTalk2];
}

function look(answer: Answer): StatusLines[] {
  const { vars, volatile: entry } = answer;
  if (battler.hurt.includes(entry)) return [() => text.hurtStatus];
  // Only counts from 1 to 4 find praise. Both 0 and 5 miss the list and end up with the ordinary
  // statuses.
  const praise = [text.encourage1, text.encourage2, text.encourage3, text.encourage4][vars.encourage - 1];
  if (praise) return isHumming(answer) ? [praise] : [praise, text.holdStatus, text.holdStatus2];
  return [text.randStatus1, text.randStatus2, text.randStatus3, text.randStatus4, text.randStatus5];
}

/** Quavra's song is her attack. The music of the battle makes room for it. */
async function perform({ vars, volatile: entry }: Answer): Promise<void> {
  const { music } = battler;
  // Has to happen before poststatus, which spares her at the same count.
  if (vars.encourage === ENOUGH) entry.sparable = SAVE.data.b.spared_quavra = true;
  // Without music the ?. skips the whole call, its arguments included.
  void music?.gain.modulate(renderer, 600, music.daemon.gain / 10);
  await playInBox({ x: 150, y: 47.5 }, false, async () => {
    if (vars.kidskip) await idleTurn();
    else {
      // Set before the pattern starts, because the figure looks at it on each tick while the song
      // runs.
      vars.singturn = !vars.creep && vars.encourage > 0;
      await commonPatterns.quavra();
    }
    vars.singturn = vars.kidskip = false;
    void music?.gain.modulate(renderer, 600, music.daemon.gain);
  });
}

const PLACE = { x: -19.5, y: -45 };

function figure(entry: BattleEntry): KintarAnimation {
  const singer = new KintarAnimation({
    anchor: { x: -1, y: 1 },
    position: PLACE,
    resources: content.ibcQuavraBattleBack,
  });
  // Changes the animation only when another one is due. With her back turned she stands still;
  // otherwise the animation runs.
  singer.on('tick', () => {
    const { creep, encourage, singturn } = notesOn(entry);
    const isShy = encourage < 1 || creep;
    const song = singturn ? content.ibcQuavraBattleWave : content.ibcQuavraBattleFront;
    const look = isShy ? content.ibcQuavraBattleBack : song;
    if (singer.resources !== look) singer.use(look).active = !isShy;
  });
  const agent = new KintarAnimation({ anchor: FEET, objects: [singer], resources: content.ibcQuavraBattleAgent });
  const begin = renderer.time;
  agent.on('tick', () => {
    // The remainder starts the wave again every 4000 ms: after 5000 ms it stands at 0.25. When
    // nobody is left alive, the agent stays where he is.
    if (battler.alive.length) agent.position.y = -4 * KintarMath.wave(((renderer.time - begin) % 4000) / 4000);
  });
  return agent;
}

/** Quavra, hurt or leaving, on her agent, who only changes his face if she is dead. */
function farewell(entry: BattleEntry): KintarSprite {
  // Here the agent hangs on the singer, the reverse of the battle figure. The negated place
  // cancels hers, -19.5 + 19.5 and -45 + 45, so he stands where he stood before.
  const agent = new KintarAnimation({
    anchor: FEET,
    position: { x: -PLACE.x, y: -PLACE.y },
    resources: content.ibcQuavraBattleAgent,
  });
  agent.on('tick', () => {
    if (notesOn(entry).what) agent.index = 1;
  });
  return new KintarSprite({
    anchor: { x: -1, y: 1 },
    frames: [content.ibcQuavraBattleHurt],
    objects: [agent],
    position: PLACE,
  });
}

/**
 * What weighs most is asked first: being hurt hides a flirt, and a flirt hides the humming. From
 * the third hum on, Math.min stays with act_check4.
 */
function check(entry: BattleEntry): string[] {
  const { creep, encourage } = notesOn(entry);
  if (battler.hurt.includes(entry)) return text.act_check5;
  if (entry.flirted) return text.act_check7;
  if (encourage > 0) return [text.act_check2, text.act_check3, text.act_check4][Math.min(encourage - 1, 2)];
  return creep ? text.act_check6 : text.act_check;
}

function boo(entry: BattleEntry): string[] {
  const { creep, encourage } = notesOn(entry);
  if (creep) return text.act_boo2;
  return encourage > 0 ? [text.act_boo3, text.act_boo4, text.act_boo5][Math.min(encourage - 1, 2)] : text.act_boo1;
}

/**
 * The acts with an empty list have their text shown by their handlers below, since it depends on
 * the notes or changes them.
 */
export const quavra = createOpponent({
  acts: [
    ['check', check],
    ['hum', []],
    ['flirt', []],
    ['dance', []],
    ['boo', boo],
  ],
  assets: new KintarInventory(
    content.ibcQuavraBattleAgent,
    content.ibcQuavraBattleBack,
    content.ibcQuavraBattleFront,
    content.ibcQuavraBattleWave,
    content.ibcQuavraBattleHurt,
    ...songAssets,
  ),
  bullied: () => SAVE.data.b.bullied_quavra,
  bully() {
    SAVE.data.b.bullied_quavra = true;
    SAVE.data.n.bully++;
  },
  bullyable: true,
  df: 2,
  exp: 52,
  flirted: () => SAVE.data.b.flirt_quavra,
  g: 44,
  goodbye: farewell,
  hp: 66,
  metadata: { noEpiphany: true },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: start,
    bubble: ({ x, y }) => [{ x: x + 40, y: y - 85 }, battler.bubbles.dummy],
    // Taken before the choice, because hum has already raised the count when postchoice asks. In
    // the turn of the first hum this is still true, though the count is 1.
    prechoice({ vars }) {
      vars.isFirst = vars.encourage < 1;
    },
    act: {
      boo: scare,
      dance: ({ vars }) => battler.human(...(vars.encourage > 1 ? text.wave2() : text.wave1)),
      flirt,
      hum,
    },
    kill: grieve,
    spare: letGo,
    // Nothing is left to do for an opponent who is gone. A death is looked for after bimmHandler,
    // so that one which comes about there is noted too.
    async postchoice(answer) {
      const { vars, volatile: entry } = answer;
      if (!entry.alive) return;
      await bimmHandler(answer, 'quavra', vars.isFirst || vars.creep);
      if (answer.dead) die(answer);
    },
    defaultTalk: words,
    attack: perform,
    defaultStatus: look,
    // She has sung to the end, and bows.
    poststatus({ vars }) {
      if (vars.encourage === ENOUGH) battler.spare();
    },
  },
});

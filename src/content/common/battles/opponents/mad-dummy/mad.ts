// The mad dummy, turn by turn. Nothing hurts it but what its own helpers throw.
import { sounds } from '#assets';
import { battler, nth, selectElement } from '#framework';
import { events, renderer, typer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { resetBox, standardPos, standardSize } from '../../../kit';
import { commonText } from '../../../text';
import { epiphany } from '../../epiphany';
import { maddummy } from '../../patterns/mad-dummy';
import { finale } from './finale';
import { dummyNotes, type MadNotes } from './notes';
import { type Puppet, puppetOf } from './puppet';
import { maddummyFaceHeader, say } from './speech';

const text = commonText.b_opponent_maddummy;

export interface MadTurn {
  entry: BattleEntry;
  notes: MadNotes;
  puppet: Puppet;
  say: (...lines: string[]) => Promise<void>;
}

export async function answerMadly(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  const puppet = puppetOf(entry);
  if (!puppet) return;
  const notes = dummyNotes(entry);
  const turn: MadTurn = { entry, notes, puppet, say: (...lines) => say(entry, ...lines) };
  notes.pauseact = false;
  // Subscribed anew in each turn, and so only once.
  typer.off('header', maddummyFaceHeader).on('header', maddummyFaceHeader);
  void events.on('battle-exit').then(() => typer.off('header', maddummyFaceHeader));

  const spoken = await react(turn, choice, target);
  if (notes.phase === 1 && ++notes.turns === 5) {
    battler.music?.stop();
    await turn.say(...text.boredTalk);
    SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy.bored;
    entry.sparable = true;
    battler.spare();
    return;
  }
  if (!spoken) await rant(turn);
  await battler.resume(async token => {
    await standardSize({ x: 90, y: 92.5 }, true);
    standardPos();
    await maddummy.attack();
    if (notes.phase === 3 && notes.turns === 4) {
      await finale(turn);
      return token;
    }
    const news = await change(turn);
    if (news) battler.status = () => news;
    else battler.tellNext(grumbles);
    await resetBox(true);
    return undefined;
  });
}

const grumbles = [
  () => text.randStatus1,
  () => text.randStatus2,
  () => text.randStatus3,
  () => text.randStatus4,
  () => text.randStatus5,
];

/** What it does about the player's choice; tells whether that was all it has to say. */
async function react(turn: MadTurn, choice: BattleChoice, target: number): Promise<boolean> {
  const { notes } = turn;
  if (choice.type === 'fight') return collapse(turn);
  if (choice.type === 'item' && choice.item === 'epiphany') await refuse(turn, target);
  if (choice.type !== 'act') return false;
  if (choice.act === 'flirt') SAVE.data.b.flirt_maddummy = true;
  if (choice.act === 'slap' && notes.phase === 1) notes.turns = 0;
  if (notes.phase === 3 || (choice.act !== 'hug' && choice.act !== 'slap')) return false;
  notes.pauseact = true;
  const lines =
    choice.act === 'hug'
      ? nth([text.hugTalk1(), text.hugTalk2, text.hugTalk3, text.hugTalk4], notes.hugs++)
      : nth([text.slapTalk1, text.slapTalk2, text.slapTalk3, text.slapTalk4], notes.slaps++);
  await turn.say(...lines);
  return true;
}

/** A blow goes right through it, and its body to the floor. */
async function collapse({ entry, notes, puppet, say }: MadTurn): Promise<boolean> {
  const { music } = battler;
  const isFirst = !notes.attacked;
  if (notes.phase === 1) notes.turns = 0;
  puppet.ragdolled = true;
  puppet.mode = 'ragdoll';
  sounds.strike.instance(renderer);
  if (isFirst && music) music.rate.value = 0;
  await battler.attack(entry, { operation: 'add', power: 0 });
  await renderer.pause(isFirst ? 2000 : 500);
  puppet.mode = 'restore';
  puppet.ragdolled = false;
  if (!isFirst) return false;

  notes.attacked = true;
  void music?.rate.modulate(renderer, 500, 1);
  await renderer.pause(1500);
  await say(...text.fightFail);
  if (notes.phase === 2) notes.semiTurn = true;
  if (notes.phase === 3) notes.turns++;
  return true;
}

async function refuse({ entry, puppet, say }: MadTurn, target: number): Promise<void> {
  const { figure } = entry;
  const [place, way] = [figure.position.clone(), figure.velocity.clone()];
  await epiphany(
    { dialogue: (_, ...lines) => say(...lines), target, volatile: entry },
    {
      immune: true,
      lines: text.epiphaNOPE1,
      x: 108,
      before() {
        puppet.movement.pov = true;
        figure.position.set(0);
        figure.velocity.set(0);
      },
      after() {
        puppet.movement.pov = false;
        figure.position.set(place);
        figure.velocity.set(way);
      },
    },
  );
}

async function rant({ notes, puppet, say }: MadTurn): Promise<void> {
  const { movement } = puppet;
  switch (notes.phase) {
    case 1:
      await say(...selectElement([text.randTalk1, text.randTalk2, text.randTalk3, text.randTalk4]));
      return;
    case 2: {
      const lines = [
        ...[text.phase2Talk1, text.phase2Talk2, text.phase2Talk3, text.phase2Talk4],
        ...[text.phase2Talk5, text.phase2Talk6, text.phase2Talk7],
      ];
      const rest = text.phase2Talk8;
      const turn = notes.turns++;
      const late = turn > 2;
      await say(...(lines[turn] ?? rest[(turn - lines.length) % rest.length]));
      if (!late) return;
      movement.intensity = 2;
      movement.sineRate.y = 2;
      movement.sinePower.y = 10;
      Object.assign(puppet, { multiplier: 1.5, speed: 2 });
      return;
    }
    default:
      await say(...nth([text.phase3Talk1, text.phase3Talk2, text.phase3Talk3, text.phase3Talk4], notes.turns++));
  }
}

/** Goes over into the next phase when it has been hit often enough; gives what the menu tells then. */
async function change({ notes, puppet, say }: MadTurn): Promise<string[] | undefined> {
  const { movement } = puppet;
  if (notes.phase === 1 && notes.hits > 0) {
    notes.turns = 0;
    notes.phase = 2;
    Object.assign(puppet, { multiplier: 0.5, speed: 1.5 });
    await say(...text.phaseChange1);
    return text.changeStatus1;
  }
  if (notes.phase !== 2) return undefined;
  if (notes.hits > 10) movement.rate = 0.325;
  if (notes.turns > 3) movement.intensity = 2;
  if (notes.hits <= 40) return undefined;

  notes.turns = 0;
  notes.phase = 3;
  notes.hits = -Infinity;
  const { intensity } = movement;
  movement.center.set(0);
  movement.intensity = 0;
  await say(...text.phaseChange2a);
  maddummy.gather();
  await renderer.pause(2000);
  await say(...text.phaseChange2b1);
  notes.dudShock = true;
  const { multiplier, speed } = puppet;
  Object.assign(puppet, { multiplier: 2, speed: 4 });
  await say(...text.phaseChange2b2);
  Object.assign(puppet, { multiplier, speed });
  notes.dudSad = true;
  await renderer.pause(2000);
  await say(...text.phaseChange2c);
  movement.intensity = intensity;
  return text.changeStatus2;
}

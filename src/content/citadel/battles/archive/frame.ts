// The five who are only remembered: Morvena, Drogmel, Quellan, Sullimoop and Orvald. No blow reaches them. They want a
// few things done once more, in their order, and then they can be let go.
import { content, music, sounds } from '#assets';
import { resetBox, standardPos, standardSize } from '#content/common';
import type { KintarAnimationResources, KintarImage } from '#engine/assets';
import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { battler, type OpponentAnswer } from '#framework';
import { events, renderer } from '#game/core';
import { ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { glitcher, recall } from './glitch';

const vars = {
  /** How far the player has come with them. */
  p: 0,
  /** How often something has been done, or tried in vain. */
  x: {} as Record<string, number>,
  isDone: false,
  /** What the menu has told last. */
  told: '',
};
export type Notes = typeof vars;
type Answer = OpponentAnswer<Notes>;

/** What is said, and the name. */
export interface Words {
  name: () => string;
}
type Key<Text> = Exclude<keyof Text, 'name'> & string;

/** A text, which may depend on what has been done. */
type Choice<Text> = Key<Text> | ((notes: Notes) => Key<Text>);
const choose = <Text>(choice: Choice<Text>, notes: Notes): Key<Text> =>
  typeof choice === 'function' ? choice(notes) : choice;

/** One thing that an act can do, and the condition for it. */
export interface Step<Text> {
  /** Without it, it is always time. */
  when?: (notes: Notes) => boolean;
  /** The stage that follows. */
  to?: number;
  /** What is noted as done. */
  mark?: string;
  /** What the memory says, or what is told. */
  talk?: Choice<Text>;
  tells?: Key<Text>;
  /** What is learned, with which the memory ends. */
  secret?: 1 | 2 | 3 | 4 | 5;
}

/** A condition for `when`: the memory is at one of these stages. */
export const at =
  (...stages: number[]) =>
  ({ p }: Notes): boolean =>
    stages.includes(p);

/** The stage of a memory that can be let go: it only waits. */
export const LET_GO = -999;

/** One turn of a memory. Gives the stage that it leads to, if it leads anywhere. */
export type Recollection = (stage: number, done: Notes['x']) => Promise<number | undefined>;

interface Memory<Text extends Words> {
  assets: KintarInventory;
  /** The acts in the order of the menu. Each plays the first of its steps whose `when` holds. */
  acts: Readonly<Record<string, readonly Step<Text>[]>>;
  /** What the menu tells, by stage. */
  statuses: readonly Key<Text>[];
  text: () => Text;
  look: KintarImage | KintarAnimationResources;
  color: number;
  /** Where the bubble's corner is on the screen. */
  bubble?: PlainPoint;
  /** The box of a turn, if it is the same for all. */
  box?: PlainPoint;
  turn: Recollection;
}

/** Lets a memory speak. */
export const speak = (lines: string[], corner: PlainPoint = { x: 192.5, y: 17.5 }): Promise<void> =>
  battler.monster(false, corner, battler.bubbles.memory, ...lines);

async function letGo({ volatile: entry }: Answer): Promise<void> {
  battler.music?.stop();
  entry.alive = false;
  SAVE.data.n.xm++;
  sounds.xm.instance(renderer, 0.108);
  await entry.container.alpha.modulate(renderer, 1000, 0);
  events.fire('exit');
}

export function archiveOpponent<Text extends Words>(memory: Memory<Text>): ZorvaneOpponent {
  const { acts, assets, box, bubble, color, look, statuses, text, turn: recollect } = memory;
  const say = (key: Key<Text>): string[] => text()[key] as string[];

  /** While the stage stays the same, its line alternates with the variant "…Again", which has more of a hint. */
  const tellOf = (key: Key<Text>, notes: Notes) => {
    const again = `${key}Again` as Key<Text>;
    notes.told = notes.told === key && again in text() ? again : key;
    return notes.told as Key<Text>;
  };

  const act = (steps: readonly Step<Text>[]) => async (answer: Answer) => {
    const notes = answer.vars;
    const step = steps.find(({ when }) => !when || when(notes));
    if (!step) return;
    const { mark, secret, talk, tells, to } = step;
    const said = talk && choose(talk, notes);
    if (mark) notes.x[mark] = 1;
    if (to !== undefined) notes.p = to;
    if (tells) await battler.human(...say(tells));
    if (said) await speak(say(said), bubble);
    if (!secret) return;
    notes.isDone = true;
    SAVE.data.b[`c_state_secret${secret}`] = true;
  };

  return new ZorvaneOpponent({
    acts: Object.keys(acts).map(key => [key, []]),
    assets,
    bullyable: false,
    df: 0,
    exp: 0,
    handler: battler.opponentHandler<Notes>({
      vars,
      act: Object.fromEntries(Object.entries(acts).map(([key, steps]) => [key, act(steps)])),
      spare({ vars, volatile: entry }) {
        vars.isDone = entry.sparable;
      },
      async postchoice(answer) {
        if (answer.vars.isDone) await letGo(answer);
      },
      async prestatus({ vars, volatile: entry }) {
        battler.dodging = true;
        if (box) {
          await standardSize(box, true);
          standardPos(true);
        }
        const hold = glitcher(battler.bullets, 1);
        vars.p = (await recollect(entry.sparable ? LET_GO : vars.p, vars.x)) ?? vars.p;
        hold();
        battler.dodging = false;
        await resetBox(true);
      },
      defaultStatus({ vars }) {
        const key = tellOf(statuses[vars.p] ?? statuses[0], vars);
        return () => say(key);
      },
      poststatus: () => battler.resume(),
    }),
    hp: Infinity,
    metadata: { nootexempt: true },
    name: () => text().name(),
    sparable: false,
    sprite: () => recall(look, color),
  });
}

export const archiveGroup = (status: () => string[], opponent: ZorvaneOpponent, y = 120): ZorvaneGroup =>
  new ZorvaneGroup({
    assets: new KintarInventory(content.amAmalgam, content.ibuBubbleMoopyInverted),
    flee: false,
    music: music.amalgam,
    music_tracked: true,
    opponents: [[opponent, { x: 160, y }]],
    status,
  });

/** A turn in which nothing comes, since it is time to let go. */
export async function linger(box?: PlainPoint): Promise<undefined> {
  if (box) {
    await standardSize(box);
    standardPos(true);
  }
  await renderer.pause(450);
  return undefined;
}

export const release = (): void => {
  battler.volatile[0].sparable = true;
};

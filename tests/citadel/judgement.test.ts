import { afterAll, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

interface Hearing {
  /**
   * What the player has done in this run. `heard` counts this slot's hearings of killers, and of those who have killed
   * nobody. The first hearing of all always counts as one of a killer, too.
   */
  state: Record<string, number>;
  heard?: readonly [number, number];
  /** A line that only this player hears, and what the save keeps of it. */
  words: RegExp;
  marks: object;
}

/** Walks down the long hall and hears him out. */
async function hear({ heard = [0, 0], state }: Hearing) {
  // Gallomere, the gunner on the bridge, counts as killed unless the save says that he was spared.
  const b = { oops: true, spared_gallomere: true };
  const game = await openRun({ b, n: { plot: at.kingWalks, ...state } });
  await game.ask(({ SAVE }, [meet1, meet2]) => void Object.assign(SAVE.flag.n, { meet1, meet2 }), heard);
  await game.skipTo('c_courtroom', 'right', 760, 170);
  await game.walkOn('Right', ({ SAVE }, plot) => SAVE.data.n.plot === plot, at.judgement);
  const you = new Traveler(game);
  await you.read();
  const marks = await game.ask(({ SAVE: { data, flag } }) => ({
    goesOn: data.b.choiceloop,
    hasKey: data.b.skeleton_key,
    heard: [flag.n.meet1, flag.n.meet2],
    remarked: flag.b.meet3_2,
    responsible: data.n.state_citadel_responsibility,
  }));
  await game.close();
  return { marks, said: you.lines.join(' ') };
}

test.concurrent.for<[story: string, hearing: Hearing]>([
  [
    'who has killed nobody is thanked',
    {
      state: {},
      words: /killed, nobody\..*you kept it small\./,
      marks: { goesOn: true, hasKey: false, heard: [1, 1] },
    },
  ],
  [
    'who has done so three times gets a key',
    { heard: [1, 2], state: {}, words: /Skeleton Key/, marks: { goesOn: true, hasKey: true, heard: [1, 3] } },
  ],
  [
    'who comes again after a murder is asked whose it was, and hears the gravest',
    {
      heard: [1, 0],
      state: {
        exp: 100,
        state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
        state_foundry_nereth: outcome.foundry_nereth.killed,
      },
      words: /a form ready/,
      marks: { goesOn: false, heard: [2, 0], responsible: 1 },
    },
  ],
  [
    'who comes back and back gets a remark on the number',
    {
      heard: [2, 0],
      state: { exp: 100 },
      words: /getting used to this/,
      marks: { goesOn: false, heard: [3, 0], remarked: true },
    },
  ],
  [
    'who is past asking hears little',
    { state: { exp: 99_999 }, words: /he's made tea/, marks: { goesOn: false, heard: [0, 0] } },
  ],
])('%s', async ([, hearing]) => {
  const { marks, said } = await hear(hearing);
  expect(said).toMatch(hearing.words);
  expect(marks).toMatchObject(hearing.marks);
});

// A scene that looks for a thing by a misspelled tag finds nothing and goes on without it, and no type can tell.
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const read = (suits: RegExp): string[] =>
  readdirSync('src/content', { encoding: 'utf8', recursive: true })
    .filter(path => suits.test(path))
    .map(path => readFileSync(`src/content/${path}`, 'utf8'));

/** What finds things by their tags, and what it is given. */
const lookups =
  /\b(?:behind|instances?|instanceDestroy|pictureWith|sayBelowAs|tagged|talkInTurn)\((?:[^()]|\([^()]*\))*\)/g;

interface Room {
  layers?: Record<string, { tags?: string[] }[]>;
}

test('scenes look for things that a room has, or that other code puts there', () => {
  const sources = read(/(?<!\.test)\.ts$/).join('\n');
  const rooms = read(/rooms.\w+\.json$/).map((text): Room => JSON.parse(text));
  const tags = new Set(
    rooms.flatMap(({ layers = {} }) =>
      Object.values(layers)
        .flat()
        .flatMap(thing => thing.tags ?? []),
    ),
  );
  const others = sources.replace(lookups, '');
  const wanted = [...sources.matchAll(lookups)].flatMap(([lookup]) => lookup.match(/(?<=')\w+(?=')/g) ?? []);
  expect(wanted.length).toBeGreaterThan(0);
  expect(wanted.filter(tag => !tags.has(tag) && !others.includes(`'${tag}'`))).toEqual([]);
});

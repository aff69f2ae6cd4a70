// Writes the names of tags, scenes and shops in the room files down as types, so that code with a misspelt one doesn't
// compile.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { root } from './packages.mjs';

const content = `${root}src/content/`;
const file = `${content}room-names.d.ts`;

const ROOM = /(\w+)[\\/]rooms[\\/]\w+\.json$/;
export const isRoom = path => ROOM.test(path);

function read(path) {
  try {
    return JSON.parse(readFileSync(content + path, 'utf8'));
  } catch (error) {
    throw new Error(`${path}: ${error.message}`);
  }
}

const union = (names, indent) =>
  [...names]
    .sort()
    .map(name => `\n${indent}| '${name}'`)
    .join('') || ' never';

/** Brings room-names.d.ts in line with the room files. */
export function nameRooms() {
  const tags = new Set();
  const calls = {};
  const note = (area, kind, name) => {
    calls[area] ??= { scene: new Set(), shop: new Set(), trivia: new Set() };
    calls[area][kind].add(name);
  };
  for (const path of readdirSync(content, { encoding: 'utf8', recursive: true })) {
    const [, area] = path.match(ROOM) ?? [];
    if (!area) continue;
    const { layers = {} } = read(path);
    for (const { interacts = [], tags: own = [], triggers = [] } of Object.values(layers).flat()) {
      for (const tag of own) tags.add(tag);
      for (const { args = [], name } of [...interacts, ...triggers]) {
        if (name === 'shop' || name === 'trivia') note(area, name, args[0]);
        else if (/^(save|teleport|_.*)$/.test(name)) note('common', 'scene', name);
        // Any other name is that of an area, and its first argument is the scene to play.
        else if (name) note(name, 'scene', args[0]);
      }
    }
  }
  const areas = Object.entries(calls).map(([area, kinds]) => {
    const members = Object.entries(kinds).map(([kind, names]) => `    ${kind}:${union(names, '      ')};\n`);
    return `  ${area}: {\n${members.join('')}  };\n`;
  });
  const text = `// How the rooms call their things, and what they call for. \`npm start\` and \`npm test\` write it.
declare module '#game/core/room-keys' {
  interface Tags
    extends Record<${union(tags, '      ')},
      unknown
    > {}
}

/** What rooms call for, by area: its scenes, which any room may want, and the shops and texts of its own rooms. */
export interface Calls {
${areas.sort().join('')}}
`;
  if (readFileSync(file, { encoding: 'utf8', flag: 'a+' }) !== text) writeFileSync(file, text);
}

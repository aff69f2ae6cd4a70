/*
 * Runs the asset plugin on a tiny throwaway game, through Vite's development server and through
 * its build, and compares the names and contents of the files that come out. A new project is
 * written to `root` before each test and deleted after it. `write` and `settings` look at that
 * shared variable when they are called, so the tests can't run side by side. The last two tests
 * call `pack` and `baseName` directly and use nothing from the folder.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { build, createServer, type InlineConfig } from 'vite';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { baseName } from './names.ts';
import { pack } from './pack.ts';
import { assetFiles } from './plugin.ts';

let root: string;
const write = (path: string, text: string) => {
  mkdirSync(dirname(join(root, path)), { recursive: true });
  writeFileSync(join(root, path), text);
};
/**
 * A function, since `root` is another folder in each test.
 */
const settings = (): InlineConfig => ({ root, configFile: false, logLevel: 'silent', plugins: [assetFiles()] });

// A small game: two buttons that look the same, one of which has German letters, and a tune.
beforeEach(() => {
  // Windows shortens this folder's name, and Vite writes it out.
  root = realpathSync.native(mkdtempSync(join(tmpdir(), 'game-')));
  write(
    'src/assets/catalog/works.ts',
    `const work = (id: string, kind: string, ending: string) => ({ key: id, kind, files: [{ id, ending }] });
    export const works = () => [
      work('ibuFight', 'image', 'png'), work('ibuItem', 'image', 'png'), work('de_DE/ibuFight', 'image', 'png'),
      work('amTitle', 'audio', 'mp3'),
    ];`,
  );
  // Only 'de_DE/ibuFight' begins with a "d". The two plain buttons both become 'box', and the
  // build test needs such a pair.
  write('art/make/pictures.ts', `export const make = ({ key }) => [Buffer.from(key[0] === 'd' ? 'Kampf' : 'box')];`);
  write('art/make/fonts.ts', 'export const make = () => [];');
  // The build copies this folder, and would fail if it didn't exist.
  write('art/fonts/licenses/letters.txt', 'Free to pass on with this text');
  write('art/make/sounds.ts', `export const make = () => [Buffer.from('tune')];`);
  write('main.js', `import { base, files } from 'virtual:asset-files'; globalThis.found = [base, files];`);
  write('index.html', `<script type="module" src="./main.js"></script>`);
});
afterEach(() => rmSync(root, { recursive: true, force: true }));

test('the development server makes files on request and follows their sources', async () => {
  // With 'mpa' Vite doesn't answer unknown paths with index.html, which would hide the 404
  // expected below.
  const server = await createServer({ ...settings(), appType: 'mpa', server: { port: 0 } });
  await server.listen();
  const address = server.resolvedUrls!.local[0];
  const files = async (): Promise<Record<string, string>> => {
    const { code } = (await server.transformRequest('virtual:asset-files'))!;
    // The table is cut out of the module's text, so it has to be JSON on a single line.
    return JSON.parse(/files = (.*?);?$/m.exec(code)![1]);
  };
  const get = async (name: string) => {
    const response = await fetch(`${address}files/${name}`);
    return response.ok ? response.text() : response.status;
  };
  try {
    const first = await files();
    const names = [first.ibuFight, first['de_DE/ibuFight'], first.amTitle, 'ibuLost-12345678.png'];
    expect(await Promise.all(names.map(get))).toEqual(['box', 'Kampf', 'tune', 404]);

    write('art/make/pictures.ts', `export const make = () => [Buffer.from('better box')];`);
    // `waitUntil` gives back the first truthy result, so the callback returns the new table itself
    // once the name has changed.
    const second = await vi.waitUntil(async () => {
      const changed = await files();
      return changed.ibuFight !== first.ibuFight && changed;
    }, 900_000);
    expect(await get(second.ibuFight)).toBe('better box');
    expect(second.amTitle).toBe(first.amTitle);

    write('art/make/pictures.ts', 'export const make = (');
    write('art/finished/mine.png', 'drawn by hand');
    write('art/finished/index.json', '{ "ibuItem": "mine.png" }');
    // Only ibuItem can show that the change has arrived, as ibuFight is expected to keep its
    // contents.
    const third = await vi.waitUntil(async () => {
      const changed = await files();
      return changed.ibuItem !== second.ibuItem && changed;
    }, 900_000);
    // The broken source is reported, and the files that it made before are kept.
    expect(await Promise.all([third.ibuItem, third.ibuFight].map(get))).toEqual(['drawn by hand', 'better box']);
  } finally {
    await server.close();
  }
});

test('sources that are saved together are looked at together', async () => {
  const counter = globalThis as unknown as { looks: number };
  // Needs a number to start from: `undefined++` gives NaN, and no comparison with NaN holds.
  counter.looks = 0;
  const list = (works: string) =>
    write('src/assets/catalog/works.ts', `export const works = () => (globalThis.looks++, ${works});`);
  list('[]');
  const server = await createServer({ ...settings(), server: { port: 0 } });
  const index = async () => (await server.transformRequest('virtual:asset-files'))!.code;
  try {
    await server.listen();
    const first = await index();
    // With the catalog that makes 21 writes in a row. A look for each of them would go far beyond
    // the limit of 10.
    for (let part = 0; part < 20; part++) write(`art/parts/${part}.ts`, '');
    list(`[{ kind: 'font', files: [{ id: 'new' }] }]`);
    await vi.waitUntil(async () => (await index()) !== first, 900_000);
    expect(counter.looks).toBeLessThan(10);
  } finally {
    await server.close();
  }
});

test('the build packages what is the same once, under names that tell the contents', async () => {
  await build(settings());
  const assets = join(root, 'dist/assets');
  const packaged = readdirSync(assets).filter(name => !name.endsWith('.js'));
  // Four works give three files: ibuFight and ibuItem share one, and the German button loses its
  // folder, so it is called "fight" as well. The hash may contain dashes itself, hence the fixed
  // length of eight.
  expect(packaged.map(name => name.replace(/-[\w-]{8}(?=\.\w+$)/, '')).sort()).toEqual([
    'fight.png',
    'fight.png',
    'title.mp3',
  ]);
  // Sorting goes by character codes, which puts the capital K first.
  expect(packaged.map(name => readFileSync(join(assets, name), 'utf8')).sort()).toEqual(['Kampf', 'box', 'tune']);
  expect(readdirSync(join(root, 'dist/licenses'))).toEqual(['letters.txt']);
});

test('small files that are needed together are sent as one', () => {
  const contents: Record<string, string> = {
    idcZimbleGrin: 'grin',
    idcZimbleEvil: 'evil',
    idcZimbleTwin: 'grin',
    'colored/idcZimbleGrin': 'green grin',
    'colored/idcZimbleEvil': 'evil',
    idcZimbleMural: 'mural'.repeat(5000),
  };
  // `pack` takes the bytes from its second argument, matched by position. The empty `hash` and
  // `contents` are only there for the type.
  const files = Object.keys(contents).map(id => ({
    id,
    ending: 'png',
    hash: '',
    pack: id.replace(/Zimble.*/, 'Zimble'),
    contents: async () => new Uint8Array(),
  }));
  const { names, packaged } = pack(
    files,
    Object.values(contents).map(text => Buffer.from(text)),
  );
  // The plain pack is 'grinevil': Grin and Twin both have the place "0-4", and Evil has "4-8". A
  // name without a place stands for the whole file, as `slice()` without arguments takes
  // everything.
  const read = (id: string) => {
    const [name, place] = names[id].split('#');
    return Buffer.from(packaged.get(name)!)
      .toString()
      .slice(...(place?.split('-').map(Number) ?? []));
  };
  // The colored Evil equals the plain one and gets no name. The others are compared in order,
  // parcel by parcel.
  expect(Object.keys(names).map(id => [id, read(id)])).toEqual(
    Object.entries(contents).filter(([id]) => id !== 'colored/idcZimbleEvil'),
  );
  // The colored pack is left with one file, so it stays a .png. The mural has 25,000 bytes, more
  // than `SMALL`, and travels alone.
  expect([...packaged.keys()].map(name => name.replace(/-[\w-]{8}\./, '.'))).toEqual([
    'zimble.bin',
    'zimble.png',
    'mural.png',
  ]);
});

// In iooSMailbox a capital follows the S, so the S belongs to the prefix. In iooSavePoint a small
// letter follows, so it belongs to the name.
test.each([
  ['ibcNerethArm2Helmet', 'arm2Helmet'],
  ['iooSMailbox', 'mailbox'],
  ['iooSavePoint', 'savePoint'],
  ['iooACOREOverlay', 'COREOverlay'],
  ['ibcSebbly', 'sebbly'],
  ['fKorrimono$info', 'Korrimono'],
])('the file of %s is called %s', (key, name) => expect(baseName(key)).toBe(name));

// Which files travel together. Most are so small that asking for each by itself would take longer than to bring them all.
import { each, family } from './families';
import { fonts } from './fonts';
import type { Key } from './keys';

const ways = ['Down', 'Left', 'Right', 'Up'] as const;
const gaits = ['', 'Run'] as const;

/** The files for the screens that can be the first one of the program. */
const greeting = (): Key[] => [...fonts, 'asMenu', 'asSelect', 'ieSplashBackground'];

/** The title with its story and the dance of the credits. */
export const title = (): Key[] => [
  'amStory',
  ...each('as', ['Cymbal', 'Impact']),
  'avMythwright',
  ...family('ieStory'),
  ...family('ieSplash'),
  ...family('iocHumans').filter(key => key.endsWith('Down')),
  'iocBimmDown',
  'iocGribbWink',
  'iocMorvenaDown',
  'iocNerethDateFlex',
  'iocOrvaldDownHappy',
  'iocOsbrickCape',
  'iocSullimoopBody',
  'iocTavrinDown',
  'iocTavrinTrueDown',
  'iocTessopDown',
  'iocVexalonWave',
  'iocVexalonWaveWendimoop',
  'iooSippy',
];

/** What is needed everywhere, loaded behind the title. */
export const everywhere = (): Key[] => [
  ...each('iocTamsel', gaits, ways, ['', 'Water']),
  ...each('as', [
    'Battlefall',
    'Break',
    'Dimbox',
    'Dog',
    'Equip',
    'Heal',
    'Hero',
    'Hurt',
    'Menu',
    'Noise',
    'Notify',
    'Phone',
    'Select',
    'Speed',
    'Spooky',
    'Swallow',
    'Textnoise',
  ]),
  ...each('av', ['Morvena', 'Mythwright', 'Narrator', 'Nereth', 'Orvald', 'Osbrick']),
  ...each('ib', ['Blue', 'Galaxy', 'Grey']),
  ...each('ibu', ['Break', 'Notify', 'SOUL']),
  ...family('idcOsbrick'),
  ...family('idcMorvena'),
  ...family('idcNereth'),
  ...family('ieNebbler'),
  ...each('ie', ['Punchcard', 'SOUL', 'SplashBackground']),
  'ibcPobbetBody',
  ...each('idcZimble', ['Broken', 'Nice']),
];

/** Tells the pack that a key's small files are in: that of the screens which need it first, or of the figure it shows. */
export function sortIntoPacks(): (key: string) => string | undefined {
  const scenes = Object.entries({ greeting: greeting(), title: title(), everywhere: everywhere() });
  return key => scenes.find(([, keys]) => keys.includes(key as Key))?.[0] ?? /^i[bdo]c[A-Z][a-z]+/.exec(key)?.[0];
}

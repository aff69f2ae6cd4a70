// The first thing that a new player sees: the languages, each in its own letters, and a word of warning.
import { content, fontTransformer, sounds } from '#assets';
import { fonts } from '#assets/catalog';
import { KintarImage, KintarInventory, KintarStringData } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { KintarRenderer } from '#engine/scene';
import { KintarFont, KintarText, type TextOptions } from '#engine/text';
import { game, keys, launch } from '#game/core';
import { SAVE } from '#game/save';
import type { systemsText } from '#game/texts';
import { translator } from '#game/translator';
import { gamepadder } from '../controls/pad/gamepadder';
import { earlySound } from './early-sound';
import { legendAssets } from './title/loading';

type Words = typeof systemsText;

/** What the selector says in one language, before the game speaks any. */
interface Speaker {
  code: string;
  font: KintarFont;
  /** The word for "language", and the language's own name. */
  title: string;
  name: string;
  prompt: string;
  notice: string;
  keys: string;
}

const ROWS = 9;
const MIDDLE = 4;

function createSpeaker(code: string): Speaker {
  const systems = translator.registry.of('systems');
  const english = systems.defaults as Words;
  const own = systems.getLanguage(code) as Partial<{ [Branch in keyof Words]: Partial<Words[Branch]> }>;
  const menu = { ...english.menu, ...own.menu };
  const extra = { ...english.extra, ...own.extra };
  return {
    code,
    font: content.fKorrimono,
    title: menu.settings3,
    name: menu.settings3a,
    prompt: extra.langPrompt,
    notice: extra.epilepsyInfo,
    keys: extra.epilepsyKeys,
  };
}

/** The font of a language that the game's own can't write, as one from a modification may be. */
function fontFor({ code, font, title, name, prompt, notice, keys }: Speaker): KintarFont {
  const { glyphs } = font.info!;
  const said = title + name + prompt + notice + keys;
  if ([...said].every(sign => sign === '\n' || glyphs.has(sign.charCodeAt(0)))) return font;
  const files = { ...translator.content.defaults, ...translator.content.getLanguage(code) };
  return new KintarFont(
    new KintarImage(files.fKorrimono),
    new KintarStringData(files.fKorrimono$info, fontTransformer),
  );
}

/**
 * Lets the player choose a language, which is then stored.
 * @param onChoice called when that is done, and a notice is being read
 */
export async function langSelector(onChoice = () => {}): Promise<void> {
  const first = new KintarInventory(content.fKorrimono, content.asMenu);
  first.name = 'langSelectorAssets';
  await first.load();
  const speakers = translator.langs.map(createSpeaker);
  for (const speaker of speakers) speaker.font = fontFor(speaker);
  const fonts = new KintarInventory(...new Set(speakers.map(({ font }) => font)));
  fonts.name = first.name;
  await fonts.load();

  const renderer = new KintarRenderer<'menu'>({
    auto: false,
    height: 480,
    layers: { menu: [] },
    position: { x: 160, y: 120 },
    scale: 2,
    width: 640,
    wrapper: '#wrapper',
  });
  renderer.on('tick', { priority: -Infinity, listener: () => gamepadder.update() });
  renderer.start();

  let chosen = speakers[0];
  if (speakers.length > 1) {
    chosen = await choose(renderer, speakers);
    await renderer.pause(1000);
  }
  await warn(renderer, chosen, () => {
    fetchAhead(chosen);
    onChoice();
  });

  renderer.stop();
  fonts.unload();
  first.unload();
  SAVE.flag.s.$option_language = chosen.code;
}

/** On a small screen the hint grows as far as there is room, to be as high as on others. */
function hintSize({ font, prompt }: Speaker): number {
  const widest = (304 * font.info!.size) / font.metrics(prompt).x;
  return Math.max(8, Math.min(8 / game.ratio, widest));
}

/** What comes after the notice is fetched while that is read: the letters and words of the language, and the legend. */
function fetchAhead({ code }: Speaker): void {
  const files = translator.content.getLanguage(code);
  const letters = fonts.flatMap(font => [files[font], files[`${font}$info`]]);
  const words = Object.values(translator.words[code] ?? {});
  // A file that fails here is asked for again when it is needed, and reported then.
  void Promise.allSettled([...letters.map(file => KintarUtils.xhr(file, 'blob')), ...words.map(fetch => fetch())]);
  if (launch.intro) void legendAssets.load();
}

const createText = (y: number, options: TextOptions) =>
  new KintarText({ anchor: 0, fill: 0xffffff, fontSize: 16, position: { x: 160, y }, stroke: -1, ...options });

/** Turns a wheel of names until the player confirms the one in the middle. */
async function choose(renderer: KintarRenderer<'menu'>, speakers: readonly Speaker[]): Promise<Speaker> {
  const click = earlySound(sounds.menu, '$option_sfx');
  const title = createText(23, { fontSize: 32 });
  const prompt = createText(226, { fill: 0x808080 });
  const wheel = Array.from({ length: ROWS }, (_, row) => {
    const distance = Math.abs(row - MIDDLE);
    return createText(128 + 20 * (row - MIDDLE), distance ? { alpha: 0.7 - distance / 8 } : { fill: 0xffff00 });
  });

  let chosen = 0;
  const speakerAt = (place: number) => speakers[(place + ROWS * speakers.length) % speakers.length];
  const write = (text: KintarText, { font }: Speaker, words: string) => {
    text.content = words;
    text.fontFamily = font;
  };
  const show = () => {
    const speaker = speakerAt(chosen);
    write(title, speaker, speaker.title);
    write(prompt, speaker, speaker.prompt);
    prompt.fontSize = hintSize(speaker);
    for (const [row, text] of wheel.entries()) {
      const neighbor = speakerAt(chosen + row - MIDDLE);
      write(text, neighbor, neighbor.name);
    }
  };
  const turn = (way: number) => () => {
    chosen = speakers.indexOf(speakerAt(chosen + way));
    click.instance(renderer);
    show();
  };
  const [up, down] = [turn(-1), turn(1)];

  show();
  renderer.attach('menu', title, ...wheel, prompt);
  keys.upKey.on('down', up);
  keys.downKey.on('down', down);
  await keys.interactKey.on('down');
  keys.upKey.off('down', up);
  keys.downKey.off('down', down);
  renderer.clear('menu');
  return speakerAt(chosen);
}

/**
 * Tells of the flashing pictures, and after a while how to go on.
 * @param shown called when there is something to read. It may hold up the screen, on which nothing moves
 */
async function warn(
  renderer: KintarRenderer<'menu'>,
  { font, keys: hint, notice }: Speaker,
  shown: () => void,
): Promise<void> {
  const text = createText(128, { content: notice, fontFamily: font, spacing: { x: 0, y: 2 } });
  renderer.attach('menu', text);
  await renderer.pause(100);
  shown();
  await renderer.pause(2900);
  text.content += hint;
  await keys.interactKey.on('down');
}

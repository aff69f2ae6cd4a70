// Yimmy and Pellox, two keepers who talk at once, each in half of the box.
import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import { KintarRectangle } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import {
  addMenu,
  dialogue_primitive,
  formatter,
  hurry,
  menuBox,
  menuText,
  pseudoHeaderer,
  shopper,
  skipLine,
} from '#framework';
import { atlas, events, game, keys, renderer, speech, typer } from '#game/core';

/** What the left and the right keeper say: both at once, or the left one first. */
export interface GossipLine {
  b: string;
  c: string;
  s: boolean;
}

const PAIR = 'shopTextGossip';

/** Each speaks in the color of her feathers. */
const PINK = 0xffbbdc;
const VIOLET = 0xd4bbff;

const usual = () => speech.presets.of('basic');
/** Both keepers' lines use the same variables as all other texts. */
const { variables } = typer;

function createTyper(name: string, column: 'text1' | 'text2'): KintarTyper {
  const typer = new KintarTyper({ formatter, name, renderer, variables });
  typer.on('read', () => {
    events.fire('read', typer, typer.lines);
  });
  typer.on('header', pseudoHeaderer);
  typer.on('text', text => {
    if (!text) return;
    gossiper[column] = text;
    if (typer.mode === 'read') gossiper.sfx(text);
  });
  return typer;
}

export const gossiper = {
  typer1: createTyper('gossiper1', 'text1'),
  typer2: createTyper('gossiper2', 'text2'),
  text1: '',
  text2: '',
  /** Whether one of them has just been heard. They have one voice between them. */
  cooldown: false,

  /** Says plain lines in the usual box, and those of both in one with two halves. */
  async dialogue(...lines: readonly (GossipLine | string)[]): Promise<void> {
    if (lines.length === 0) return;
    const { target } = atlas;
    for (const line of lines) {
      const box = typeof line === 'string' ? 'shopText' : PAIR;
      if (atlas.target !== box) atlas.switch(box);
      await (typeof line === 'string' ? dialogue_primitive(line) : gossip(line));
    }
    if (atlas.target !== target) atlas.switch(target);
  },

  sfx(text: string): void {
    const voice = usual().voices[0]?.[0];
    if (gossiper.cooldown || !voice || !text.at(-1)?.trim()) return;
    voice.instance(renderer);
    gossiper.cooldown = true;
    void renderer.post().then(() => {
      gossiper.cooldown = false;
    });
  },

  /** Empties both halves. */
  clear(): void {
    gossiper.text1 = gossiper.text2 = '';
  },
};
const { typer1, typer2 } = gossiper;
const both = [typer1, typer2];

async function gossip({ b, c, s }: GossipLine): Promise<void> {
  gossiper.clear();
  for (const typer of both) typer.interval = usual().interval;
  if (s) {
    await Promise.all([typer1.text(b), typer2.text(c)]);
    return;
  }
  // A player who skips the first half skips the second one, too.
  let isSkipped = false;
  const notice = () => {
    isSkipped = true;
  };
  typer1.on('skip', notice);
  await typer1.text(`${b}{%}`);
  typer1.off('skip', notice);
  const end = typer2.text(c);
  if (isSkipped) skipLine(typer2);
  await end;
}

const font = { fontFamily: content.fKorrimono, fontSize: 16 };
const spacing = { spacing: { x: 0, y: 5 } };
const box = menuBox(-2, 240, 628, 226, 8, {
  ...font,
  objects: [
    menuText(26, 16, () => gossiper.text1, { ...spacing, fill: PINK }),
    menuText(346, 16, () => gossiper.text2, { ...spacing, fill: VIOLET }),
  ],
});
box.on('tick', () => {
  if (keys.menuKey.active() && game.interact && game.input && atlas.target === PAIR) both.forEach(hurry);
});
const divider = new KintarRectangle({
  anchor: { x: 0 },
  fill: 0xffffff,
  position: { x: 160, y: 120 },
  size: { x: 4, y: 120 },
});

const pair = new KintarNavigator({
  next() {
    for (const typer of both) typer.read();
    return undefined;
  },
  prev() {
    both.forEach(skipLine);
    return undefined;
  },
  objects: [box, divider],
});

export function addGossip(): void {
  addMenu(PAIR, pair, { shown: true });
  pair.on('to', next => {
    both.forEach(skipLine);
    if (next !== null) return;
    atlas.detach(renderer, 'menu', 'shop');
    if (shopper.value) shopper.value.vars = {};
  });
}

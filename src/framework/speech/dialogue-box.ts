import { content } from '#assets';
import { KintarNavigator } from '#engine/input';
import type { KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { game, speech, typer } from '#game/core';
import { addMenu } from '../widgets/add-menu';
import { menuBox } from '../widgets/menu-box';
import { Portrait } from './portrait';
import { skipLine } from './reading';

/** The fonts that are set closer or higher than the others. Capitals without a star keep away from the portrait. */
const settings = new Map([
  [content.fOsbrick, { left: 5, top: 7, x: -0.375, y: 3 }],
  [content.fComicSans, { left: 0, top: 9, x: 0, y: 3 }],
]);
const standard = { left: 0, top: 9, x: 0, y: 5 };

/** What a dialogue box holds: the portrait, and the text beside it. */
export function dialogueObjects(): [portrait: KintarObject, text: KintarText] {
  const text = new KintarText({ fill: 0xffffff, stroke: -1 });
  text.on('tick', () => {
    const { face, fontFamily1 } = speech.state;
    const { left, top, x, y } = (fontFamily1 && settings.get(fontFamily1)) ?? standard;
    text.content = game.text;
    text.position.set(face ? 69 + left : 11, top);
    text.spacing.x = x;
    text.spacing.y = y;
  });
  return [new Portrait({ position: { x: 34, y: 35 } }), text];
}

/** For menus in which text is read: goes on to the next line when this one is complete. */
export function readOn(): undefined {
  typer.read();
}

/** For menus in which text is read: shows the rest of the line at once. */
export function skip(): undefined {
  skipLine(typer);
}

function addDialogueBox(name: string, y: number): void {
  const box = menuBox(32, y, 566, 140, 6, { objects: dialogueObjects() });
  box.on('tick', () => {
    box.fontFamily = speech.state.fontFamily1 ?? undefined;
    box.fontSize = speech.state.fontSize1;
  });
  addMenu(name, new KintarNavigator({ next: readOn, prev: skip, objects: [box] }), { shown: true });
}

addDialogueBox('dialoguerBottom', 320);
addDialogueBox('dialoguerTop', 10);

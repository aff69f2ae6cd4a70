// Osbrick's tower, which wants to know how much a very long sum comes to.
import { content, sounds } from '#assets';
import { depower, held, say, unlockPuzzle } from '#content/common/stage';
import { isVexalonOffAir } from '#content/common/story/run';
import { FEET, KintarSprite } from '#engine/scene';
import { KintarText } from '#engine/text';
import { menuBox, menuText } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { navscript } from '../../stage';
import { brumewickText } from '../../text';

const text = brumewickText.a_brumewick;

const isOpen = () => SAVE.data.b.s_state_mathpass || isVexalonOffAir();

export function enterMathRoom(): void {
  if (isOpen()) unlockPuzzle();
}

/** The lit screen, above the tower's head. */
const screen = new KintarSprite({
  anchor: FEET,
  frames: [content.iooSScreenon],
  position: { x: 130, y: 34 },
  priority: 71,
});

/** Asks until the answer is right, or the player has had enough. */
export const answerTower = held(async () => {
  if (isOpen()) return say(...text.towerAsleep());
  sounds.equip.instance(renderer);
  renderer.attach('main', screen);
  await say(...text.mathTower());
  const answer = await dial();
  if (answer === 0) {
    SAVE.data.b.s_state_mathpass = true;
    await say(...text.mathRight());
    await depower();
  } else if (answer === undefined) await say(...text.mathLater());
  renderer.detach('main', screen);
  return undefined;
});

/** The number on the dial at first, as far from the answer as possible. */
const first = [9, 9, 9];

/** Lets the player set a number, digit by digit, until it is 0. Gives nothing if they leave before that. */
function dial(): Promise<0 | undefined> {
  const digits = [...first];
  let chosen = 0;
  let verdict = '';
  const figure = (index: number) => {
    const sign = new KintarText({ anchor: 0, fontSize: 32, position: { x: 106 + 24 * index, y: 42 } });
    return sign.on('tick', () => {
      sign.content = String(digits[index]);
      sign.fill = index === chosen ? 0xffff00 : 0xffffff;
    });
  };
  const panel = menuBox(52, 290, 524, 156, 6, {
    fontFamily: content.fKorrimono,
    fontSize: 16,
    objects: [
      menuText(18, 14, text.mathSum),
      ...first.map((_, index) => figure(index)),
      menuText(18, 118, () => verdict),
    ],
  });

  return new Promise(resolve => {
    const end = (answer?: 0) => {
      navscript.disable();
      atlas.switch(null);
      renderer.detach('menu', panel);
      resolve(answer);
    };
    navscript.enable(key => {
      sounds.menu.instance(renderer);
      if (key === 'prev') end();
      else if (key === 'next') {
        if (digits.every(digit => digit === 0)) end(0);
        else verdict = text.mathLess;
      } else {
        verdict = '';
        if (key === 'up' || key === 'down') digits[chosen] = (digits[chosen] + (key === 'up' ? 1 : 9)) % 10;
        else chosen = (chosen + (key === 'right' ? 1 : digits.length - 1)) % digits.length;
      }
    });
    renderer.attach('menu', panel);
    atlas.switch('navscript');
  });
}

// The legend that is told before the title: pictures in a window, and a line under each.
import { AlphaFilter } from 'pixi.js';
import { content, music, ShaderFilter, shaders } from '#assets';
import { KintarMath, KintarValueLinked } from '#engine/core';
import { KintarNavigator } from '#engine/input';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { atlas, game, renderer, typer } from '#game/core';
import { numbered, systemsText } from '#game/texts';
import { dialogue_primitive } from '../../speech/dialogue';
import { addMenu } from '../../widgets/add-menu';
import { menuText } from '../../widgets/menu-text';
import { frontEnd } from '../state';

const LAST = 11;
const FADE = 500;

/** The layers of the last picture from back to front: how high each hangs before the view rises, and after. */
const view = [
  [content.ieStoryParallax1, -17, 0],
  [content.ieStoryParallax2, -47, 0],
  [content.ieStoryParallax3, -77, 0],
  [content.ieStoryParallax4, -107, 0],
  [content.ieStoryParallax5, -107, 60],
] as const;

// One for the whole picture: faded by themselves, the layers would show through each other.
const veil = new AlphaFilter({ alpha: 0 });

/** How bright the picture is. */
export const light = new KintarValueLinked({
  get value() {
    return veil.alpha;
  },
  set value(alpha) {
    veil.alpha = alpha;
  },
});

const picture = new KintarAnimation({
  anchor: { x: 0 },
  area: renderer.area,
  filters: [
    new ShaderFilter(shaders.clipper, { minX: 121, medX: 320, maxX: 519, minY: 62, medY: 169, maxY: 276 }),
    veil,
  ],
  objects: view.map(([layer, low, high]) => {
    const sprite = new KintarSprite({ anchor: { x: 0 }, frames: [layer] });
    return sprite.on('tick', () => {
      sprite.alpha.value = frontEnd.index === LAST ? 1 : 0;
      sprite.position.y = KintarMath.remap(frontEnd.scroll.value, low, high);
    });
  }),
  position: { x: 160, y: 31 },
  resources: content.ieStory,
});
picture.on('tick', () => {
  picture.index = frontEnd.index;
});

const legend = new KintarNavigator({
  next: 'frontEndLanding',
  objects: [
    picture,
    menuText(120, 324, () => game.text, { fontFamily: content.fKorrimono, fontSize: 16, spacing: { x: 1, y: 5 } }),
  ],
});
addMenu('frontEnd', legend);

legend.on('from', () => {
  atlas.attach(renderer, 'menu', 'frontEnd');
  void tell();
});

/** How often it has been told. */
let times = 0;

async function tell(): Promise<void> {
  const time = ++times;
  // A player who skips the story may be back for it before a line of it has ended.
  const heard = () => atlas.target === 'frontEnd' && times === time;
  void accompany(heard);

  while (heard()) {
    void light.modulate(renderer, FADE, 1);
    const told = typer.on('idle');
    void dialogue_primitive(...numbered(systemsText.menu, 'story', frontEnd.index));
    await told;
    if (!heard()) return;
    if (frontEnd.index === LAST) break;
    await light.modulate(renderer, FADE, 0);
    if (heard()) frontEnd.index++;
  }
  await frontEnd.scroll.modulate(renderer, 4000, 1);
  await renderer.pause(4000);
  if (heard()) atlas.switch('frontEndLanding');
}

/** The music joins in as soon as it is there. */
async function accompany(heard: () => boolean): Promise<void> {
  await music.story.audio.load();
  if (!heard()) return;
  const song = music.story.instance(renderer);
  frontEnd.introMusic = song;
  const { value } = song.gain;
  song.gain.value = 0.75 * value;
  void song.gain.modulate(renderer, 300, value);
}

// Zimble, the flower, has waited for a heart like Morvena's. It makes Tavrin of it.
import { content, sounds } from '#assets';
import { faces, Head } from '#content/common';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarSprite } from '#engine/scene';
import { battler, bubbleTo, fader, reached, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_morvena;

/** Where Tavrin stands, and where his words are. */
const PLACE = { x: 160, y: 120 };
const BUBBLE = { x: 180.5, y: 50 };
/** His ears and hands are so near his words that they lie before the bubble; the white screen still hides them. */
const BEFORE_BUBBLE = 0.5;
/** Before he gets up, his words come from lower down. */
const fromFloor = bubbleTo({ x: 3.5, y: 41 });

/** His ear would hide the tail of his bubble, so that his picture moves aside while he speaks. */
async function speakAside(picture: KintarObject, talk: () => Promise<void>): Promise<void> {
  const aside = picture.offsets[0];
  void aside.modulate(renderer, 250, { x: -14 });
  await talk();
  void aside.modulate(renderer, 250, { x: 0 });
}

const show = (...objects: KintarObject[]) => {
  renderer.attach('menu', ...objects);
  for (const object of objects) battler.garbage.push(['menu', object]);
};

/** Zimble appears between two flickers of the screen, and takes the heart. Everything turns white while he laughs. */
async function snatch(heart: KintarSprite, loading: unknown): Promise<KintarObject> {
  const blink = (alpha: number) => {
    renderer.alpha.value = alpha;
    sounds.noise.instance(renderer);
  };
  battler.SOUL.alpha.value = 0;
  blink(0);
  const start = renderer.time;
  const flower = new Head('zimbleCapping');
  flower.position.x = 160;
  flower.on('tick', () => {
    flower.position.y = sineWaver(start, 2500, 80, 85);
  });
  renderer.detach('menu', heart);
  show(flower);
  await renderer.pause(300);
  blink(1);
  await renderer.pause(1000);
  await flower.say({ x: 188.5, y: 58 }, 'zimble', text.theft);

  flower.wear(faces.zimbleLaugh);
  flower.picture.enable();
  sounds.zimbleLaugh.instance(renderer);
  const cymbal = sounds.cymbal.instance(renderer);
  const white = fader({ anchor: 0, fill: 0xffffff, position: { x: 160, y: 120 }, priority: 1, size: 1000, stroke: -1 });
  battler.garbage.push(['menu', white]);
  await Promise.all([white.alpha.modulate(renderer, 5000, 1), loading]);
  cymbal.stop();
  renderer.detach('menu', flower);
  return white;
}

/** How high his clothes are with each step of Tavrin's getting up. */
const heights = [13, 21, 31, 39];

/** Tavrin gets up. How much he says depends on how often he has done so. */
async function awaken(white: KintarObject): Promise<KintarAnimation> {
  const { b, n } = SAVE.flag;
  const head = new Head('tavrinPlainClosed');
  head.position.x = -0.5;
  head.alpha.value = 0;
  const tavrin = new KintarAnimation({
    anchor: FEET,
    objects: [head],
    position: PLACE,
    priority: BEFORE_BUBBLE,
    resources: content.ibcTavrinCutscene1,
  });
  const say = (lines: string[]) => speakAside(tavrin, () => head.say(BUBBLE, 'zimble', lines));
  show(tavrin);
  await renderer.pause(1000);
  await white.alpha.modulate(renderer, 3000, 0);
  renderer.detach('menu', white);
  if (n.ga_tavrinAwaken++ < 1) {
    await renderer.pause(1750);
    await head.say(BUBBLE, fromFloor, text.precrime);
    await renderer.pause(1650);
  } else {
    await renderer.pause(500);
  }

  head.wear(faces.tavrinPlainClosed);
  tavrin.on('tick', () => {
    const step = Math.min(tavrin.index, heights.length - 1);
    head.position.y = -17.5 - heights[step];
    if (step > 0) head.alpha.value = 1;
    if (reached(tavrin, 3)) tavrin.disable();
  });
  tavrin.enable();
  await renderer.when(() => !tavrin.active);
  await renderer.pause(1250);
  head.wear(faces.tavrinPlain);
  const isKnown = b.reveal_zimble;
  b.reveal_zimble = true;
  await say([text.criminal1(isKnown), text.criminal2, text.criminal3][Math.min(n.ga_tavrinIntro++, 2)]);
  return tavrin;
}

/** Tavrin takes the MERCY button, and its life. */
async function breakMercy(tavrin: KintarAnimation): Promise<void> {
  const jitter = new KintarValue(2);
  const button = new KintarAnimation({ anchor: 0, resources: content.ibuMercy, scale: 0.5 });
  const dud = new KintarSprite({ alpha: 0, anchor: 0, frames: [content.ibuMercydud], scale: 0.5 });
  const pair = new KintarObject({ objects: [button, dud], position: { x: 160, y: 160 } });
  const offset = pair.offsets[0];
  pair.on('tick', () => {
    offset.set((Math.random() * 2 - 1) * jitter.value, (Math.random() * 2 - 1) * jitter.value);
  });
  show(pair);
  sounds.landing.instance(renderer);
  await jitter.modulate(renderer, 300, 0);
  await renderer.pause(1300);

  const magic = new KintarSprite({
    anchor: FEET,
    frames: [content.ibcTavrinMagic],
    position: PLACE,
    priority: BEFORE_BUBBLE,
  });
  renderer.detach('menu', tavrin);
  show(magic);
  await jitter.modulate(renderer, 1000, 1);
  await renderer.pause(1000);
  await Promise.all([dud.alpha.modulate(renderer, 400, 1), jitter.modulate(renderer, 600, 0)]);
  button.alpha.value = 0;
  await renderer.pause(1700);
  await battler.vaporize(dud, { filter: () => true });
  if (SAVE.flag.n.ga_tavrinIntro >= 2) return;
  await renderer.pause(1000);
  await speakAside(magic, () => battler.monster(false, BUBBLE, battler.bubbles.zimble, ...text.magic1));
}

export async function stealHeart(heart: KintarSprite, loading: unknown): Promise<void> {
  SAVE.data.b.genocide = true;
  SAVE.flag.b.reset_zimble = true;
  const white = await snatch(heart, loading);
  SAVE.flag.n.genocide_zimble++;
  await breakMercy(await awaken(white));
}

// The evening at Sullimoop's place: something from the fridge, and then the floor.
import { content } from '#assets';
import { picture } from '#content/common';
import {
  currentMusic,
  fadeAway,
  ground,
  lieStill,
  say,
  stretchOut,
  tagged,
  VISION,
  walkRoute,
} from '#content/common/stage';
import type { KintarImage } from '#engine/assets';
import { type KintarCharacter, KintarSprite } from '#engine/scene';
import { antifreeze, choicer, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { foundryStates } from '../../states';
import { isEvening } from '../../story/host';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;
const PACE = 3;

/** The middle of its lower edge. */
const FRIDGE = { x: 92, y: 80 };

const home = () => foundryStates.room('f_sullimoop');

/** The first answer is the yes to each of these questions. */
const isAgreed = () => choicer.result === 0;

/**
 * The evening runs from the fridge through two questions to his leaving. Without him, or when the
 * evening isn't running, only the first words are said.
 */
export async function openFridge(): Promise<void> {
  await say(...text.moopdate2x());
  const host = home().moopie;
  if (!host || !isEvening('running')) return;

  await comeOver(host);
  await say(...text.moopdate3());
  // The answer is kept at once, because the next question reuses choicer.result. It also decides
  // later, as isOpen, how the rest on the floor goes.
  const hasEaten = isAgreed();
  if (!hasEaten) host.face = 'right';
  await say(...(hasEaten ? text.moopdate4a : text.moopdate4b));
  await renderer.pause(1350);
  host.face = 'down';
  await say(...text.moopdate5());
  const staysOn = isAgreed();
  if (!staysOn) host.face = 'right';
  await say(...(staysOn ? text.moopdate6a : text.moopdate6b));
  if (staysOn) await lieDown(host, hasEaten);

  // On his way out he neither blocks the player nor can be spoken to.
  host.metadata.barrier = host.metadata.interact = false;
  await walkRoute(host, PACE, host.x > 90 ? 'left 90' : 'right 90', 'down 235');
  SAVE.data.n.state_foundry_moopdate = outcome.foundry_moopdate.over;
  // The room forgets him before he has faded, so that home().moopie no longer leads to a host who
  // is leaving.
  home().moopie = undefined;
  void fadeAway(host, 500);
}

async function comeOver(host: KintarCharacter): Promise<void> {
  await renderer.pause(350);
  host.face = 'left';
  await renderer.pause(650);
  await say(...text.moopdate2());
  await walkRoute(host, PACE, 'left 130');
  // Beside him, or his tassel would hang on their head.
  void player.walk(renderer, PACE, { y: FRIDGE.y + 25 }, { x: FRIDGE.x - 18, y: FRIDGE.y + 25 }).then(() => {
    player.face = 'up';
  });
  // The player's walk above isn't awaited, so both move to the fridge at the same time.
  await walkRoute(host, PACE, 'left 100', 'up 85');
  await renderer.pause(2650);
  host.face = 'down';
  await renderer.pause(350);
}

/** Sullimoop lies as he floats, only sideways. */
function layDown(host: KintarCharacter): KintarSprite {
  // The host stays in place but invisible, and a sprite lies there for him. lieDown must later
  // detach the sprite and set this alpha back to 1.
  host.alpha.value = 0;
  const lying = new KintarSprite({
    anchor: 0,
    frames: host.sprite.frames.slice(0, 1) as KintarImage[],
    priority: VISION + 1,
    rotation: 90,
    position: { x: host.x, y: host.y - 5 },
  });
  renderer.attach('main', lying);
  return lying;
}

async function lieDown(host: KintarCharacter, hasEaten: boolean): Promise<void> {
  // Neither walk is awaited here. They run alongside the loading, and the scene goes on when the
  // slowest of them is done.
  const joining = renderer.pause(350).then(() => player.walk(renderer, PACE, { x: 160, y: 135 }));
  const lyingDown = host.walk(renderer, PACE, { x: 140 }, { x: 160, y: 105 }).then(async () => {
    await renderer.pause(450);
    host.face = 'left';
  });
  await antifreeze([
    content.amSullichords.load(),
    content.ieHomeworld.load(),
    Promise.all([joining, lyingDown, renderer.pause(1250)]),
  ]);

  // This has to follow the walks, because the lying sprite copies the host's position and the
  // first frame of the way he faces by then.
  const lying = layDown(host);
  const getUp = stretchOut();
  // The player is drawn above the lying host, at VISION + 1, and below the double, at VISION + 3.
  // The priority returns to 0 when they get up.
  player.priority.value = VISION + 2;
  await renderer.pause(850);
  await say(...text.moopdate7);
  await renderer.pause(500);

  const double = picture('iocTamselLeftVeyra', {
    alpha: 0,
    anchor: 0,
    position: { x: 160, y: 160 },
    priority: VISION + 3,
    rotation: 90,
  });
  const rest = await lieStill(getUp, {
    guests: SAVE.data.b.oops ? [] : [[double, 0.2]],
    isOpen: hasEaten,
    room: [ground()!, ...tagged('f_mooppc'), ...tagged('eobject'), ...renderer.layers.base.list],
    songs: [home().customs ?? currentMusic()],
  });
  content.ieHomeworld.unload();
  await renderer.pause(1000);
  player.priority.value = 0;
  renderer.detach('main', lying);
  host.face = 'down';
  host.alpha.value = 1;
  await renderer.pause(850);

  // Having seen something counts before having waited, so a player who did both hears moopdate8.
  await say(...(rest.hasSeen ? text.moopdate8 : rest.hasWaited ? text.moopdate8y : text.moopdate8x));
  host.face = 'up';
  await renderer.pause(850);
  host.face = 'down';
  await renderer.pause(1000);
  await say(...text.moopdate9);
}

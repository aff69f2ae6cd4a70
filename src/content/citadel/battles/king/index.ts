// Orvald, the king, doesn't fight. One blow, a few words, and the player's heart goes up to his.
import { content } from '#assets';
import { saveEnding, wait } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, dropShake, fader } from '#framework';
import { events, renderer, speech } from '#game/core';
import { ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { at, loneFlight } from '#game/story';
import { citadelText } from '../../text';

const text = citadelText.b_opponent_finalorvald;

/** The experience that the highest level takes. */
const ALL_EXP = 65_535;

/** The x of both hearts, and the y: of the player's heart, of the same when everything is white, and of Orvald's. */
const HEARTS = { x: 160, theirs: 123, white: 96, his: 83 };

/**
 * The heart is attached before its fade of 2500 ms is over, and nobody waits for that fade: `rise`
 * pauses only 500 ms, so the player's heart sets out while this one is still faint.
 */
function showHeart(): KintarSprite {
  const heart = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibuBossSOUL],
    position: { x: HEARTS.x, y: HEARTS.his },
    scale: 0.5,
  });
  // From -2 up to just under 2. It goes into the offsets, so the heart's position stays at
  // `HEARTS`.
  const tremble = () => 4 * Math.random() - 2;
  heart.on('tick', () => {
    Object.assign(heart.offsets[0], { x: tremble(), y: tremble() });
  });
  void heart.alpha.modulate(renderer, 2500, 1);
  renderer.attach('menu', heart);
  return heart;
}

/** The two hearts meet, and nothing else can be seen. */
async function rise(): Promise<void> {
  const { SOUL } = battler;
  const heart = showHeart();
  SOUL.position.set(HEARTS.x, HEARTS.theirs);
  SOUL.alpha.value = 1;
  const white = fader({ fill: 0xffffff, priority: 18_359_135 });
  white.on('pre-render', () => {
    // 0 at y 123 and 1 at y 96; halfway, at 109.5, it is 13.5 / 27 = 0.5. Above 96 it would exceed
    // 1, hence the clamp: the screen stays white for the last 13 pixels.
    const share = (HEARTS.theirs - SOUL.y) / (HEARTS.theirs - HEARTS.white);
    white.alpha.value = Math.min(Math.max(share, 0), 1);
  });
  await wait(500);
  await SOUL.position.step(renderer, 0.3, { y: HEARTS.his });
  await wait(500);
  SAVE.data.n.plot = at.archiveEnd;
  saveEnding('c_exit', () => {
    SAVE.flag.n.lv20 = loneFlight.kingDead;
  });
  renderer.alpha.value = 0;
  // Both are still attached to the menu layer here; `rise` doesn't detach them itself.
  battler.garbage.push(['menu', white], ['menu', heart]);
  battler.instafade = true;
  events.fire('exit');
}

/**
 * The blow neither vaporizes nor ends in victory, because the last words have to come first and
 * `rise` takes over afterwards.
 */
async function fall(): Promise<void> {
  const [entry] = battler.volatile;
  const king = entry.figureAs(KintarAnimation);
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'multiply', power: 0 });
  await wait(350);
  king.index = 1;
  void dropShake(entry.container);
  // Not awaited: it still runs when the words begin, 350 ms later.
  void battler.alpha.modulate(renderer, 850, 0);
  await wait(350);
  await battler.monster(false, { x: 220, y: 10 }, battler.bubbles.sullimoop, ...text.death1);
  SAVE.data.n.exp = ALL_EXP;
  await battler.vaporize(king, { rate: 2 });
  await rise();
}

export const finalorvald = new ZorvaneOpponent({
  assets: new KintarInventory(content.ibcOrvaldDeath),
  hp: 3500,
  dramatic: true,
  name: () => text.name,
  // `fall` sets the `index` of this same figure, so it has to be a `KintarAnimation`.
  sprite: () => (speech.emoters.orvald = new KintarAnimation({ anchor: FEET, resources: content.ibcOrvaldDeath })),
});

export const kingGroups = {
  finalorvald: new ZorvaneGroup({
    assets: new KintarInventory(content.ibuBossSOUL),
    opponents: [[finalorvald, { x: 160, y: 122.5 }]],
    // The player's heart stays hidden until `rise` shows it.
    init() {
      battler.SOUL.alpha.value = 0;
      battler.alpha.value = 1;
      void events.on('battle').then(fall);
      return false;
    },
  }),
};

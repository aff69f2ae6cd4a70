// Three times on the killing road the player meets Orvald, who is only a picture. The third time it comes out that
// Tessop has made it.
import { content, inventories, music, musicConvolver, musicFilter, tints } from '#assets';
import { bimmo, characters, hornkin } from '#content/common';
import { comesTo, fadeOut, fillOut, lookAway, lookRound, say, still, vanish } from '#content/common/stage';
import { isBimmAlong, isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, header, player, quickresume, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryText } from '../../text';

const text = foundryText.a_foundry.genotext;

/** What Orvald's picture is made of: his pictures, his voice, and the music that is never quite his. */
export const orvaldAssets = new KintarInventory(
  inventories.iocOrvald,
  inventories.idcOrvald,
  content.avOrvald,
  content.amPrebattle,
);
orvaldAssets.name = 'orvaldAssets';

interface Apparition {
  /** The plot value that is set when the picture appears. */
  plot: number;
  isThere: () => boolean;
  king: PlainPoint;
  /** Where Orvald's picture looks, and where those look who see it. */
  face: Facing;
  seen: Facing;
  /** Who sees the picture besides the player. */
  friend: KintarCharacter;
  /** The way to where the player stands, if the box would hide them otherwise. Its last part leads away from the friend. */
  stand?: readonly Partial<PlainPoint>[];
  tint?: number;
  /** Where the camera goes to. */
  view: Partial<PlainPoint>;
  /** What is said to the picture, and, when it has gone, about it. */
  words: () => readonly string[];
  after: () => readonly string[];
  /** What comes of it, as soon as the picture is gone. */
  unmask?: (place: PlainPoint) => Promise<void>;
}

async function appear({
  after,
  face,
  friend,
  isThere,
  king,
  plot,
  seen,
  stand = [],
  tint,
  unmask,
  view,
  words,
}: Apparition): Promise<void> {
  const { n } = SAVE.data;
  if (!isKillingRoute() || n.plot >= plot) return;
  const loading = orvaldAssets.load();
  if (!(await comesTo(isThere))) return orvaldAssets.unload();
  n.plot = plot;
  await still(async () => {
    game.music?.stop();
    player.face = seen;
    await antifreeze([loading, renderer.pause(850), player.walk(renderer, 4, ...stand)]);
    // Whoever has come the other way has walked back.
    player.face = seen;

    const effects = [musicConvolver, musicFilter].map(effect => [effect, effect.value] as const);
    for (const [effect] of effects) effect.value = 0;
    const orvald = character('orvald', characters.orvald, king, face, { tint });
    friend.face = seen;
    await lookAway(async camera => {
      const song = music.prebattle.instance(renderer);
      song.rate.value = 0.25;
      await camera.look(1500, view);
      await renderer.pause(650);
      await say(...words());
      await vanish(orvald);
      await unmask?.(king);
      await renderer.pause(850);
      await Promise.all([fadeOut(song, 1000), camera.lookBack(1500)]);
    });
    // Whoever saw the picture stands behind the player, and Bimm behind Tavrin.
    const looksBack = friend === hornkin && isBimmAlong();
    friend.face = ultimaFacer(friend, looksBack);
    // Turned round, he would lean on the player.
    if (looksBack) hornkin.offsets[0].x = -6;
    await lookRound(ultimaFacer(friend, true), () => say(...after()));
    friend.face = seen;
    friend.offsets[0].x = 0;

    for (const [effect, value] of effects) effect.value = value;
    quickresume();
  });
  orvaldAssets.unload();
}

export const seeKingOnStairs = () =>
  appear({
    plot: at.kingSeen,
    isThere: () => player.y < 185,
    king: { x: 160, y: 60 },
    face: 'down',
    seen: 'up',
    friend: hornkin,
    // Round the flower on the left.
    stand: [{ x: 180 }, { y: 134 }, { x: 150 }],
    view: { y: 120 },
    words: () => text.tavrin32,
    // The flag belongs to the save slot, so Tavrin only says this in its first run.
    after: () => (SAVE.flag.n.ga_tavrin33++ < 1 ? text.tavrin33 : []),
  });

export const seeKingInAbyss = () =>
  appear({
    plot: at.abyss,
    isThere: () => player.x > 200,
    king: { x: 410, y: 290 },
    face: 'left',
    seen: 'right',
    tint: tints.dark02,
    friend: bimmo,
    view: { x: 300 },
    words: () => text.orvaldMK1,
    after: () => text.orvaldMK2,
  });

export const seeThroughKing = () =>
  appear({
    plot: at.kingTessop,
    isThere: () => player.x > 210,
    king: { x: 420, y: 110 },
    face: 'left',
    seen: 'right',
    friend: hornkin,
    view: { x: 300 },
    words: hearStammer,
    unmask: showTessop,
    after: () => text.orvaldFinal3(),
  });

/** Orvald has never stammered. Once Tavrin has heard it, he knows in every run who speaks. */
function hearStammer(): readonly string[] {
  const { n } = SAVE.flag;
  if (n.ga_tavrinStutter < 1)
    void header('x1').then(() => {
      n.ga_tavrinStutter = 1;
    });
  return text.orvaldFinal1();
}

/** Behind the picture stands Tessop, who has made it. */
async function showTessop(place: PlainPoint): Promise<void> {
  const tessop = character('tessop', characters.tessopSad, place, 'left', { scale: { x: 0, y: 1 } });
  await fillOut(tessop);
  await renderer.pause(850);
  await say(...text.orvaldFinal2());
  await vanish(tessop);
}

// A window on everything that there is, and Orvald, Morvena and all the others, who have come to look out of it once
// more.
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, inventories } from '#assets';
import { characters } from '#content/common';
import { fadeOut, sayAbove, wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { antifreeze, character, notifier, player, quickresume, teleport, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { raiseLanterns } from '../../stage';
import { citadelText } from '../../text';

const text = citadelText.a_citadel.story;

/** Those who come later are loaded while the others talk. */
const parts = {
  queen: new KintarInventory(
    content.iocMorvenaDown,
    content.iocMorvenaUp,
    content.iocMorvenaLeft,
    content.iocMorvenaRight,
    content.iocMorvenaUpTalk,
    content.iocMorvenaLeftTalk,
    content.iocMorvenaRightTalk,
    content.iocMorvenaDownTalk,
    content.iocOrvaldDown,
  ),
  friends: new KintarInventory(
    inventories.iocOsbrick,
    inventories.iocGribb,
    inventories.idcGribb,
    inventories.iocNerethDate,
    inventories.iocTessop,
    inventories.idcTessop,
    content.avGribb,
    content.avTessop,
  ),
  cousins: new KintarInventory(
    inventories.iocSullimoop,
    inventories.avVexalon,
    inventories.iocBimm,
    inventories.idcBimm,
    content.avSullimoop,
    content.avBimm,
    content.iocVexalonRollup1,
    content.iocVexalonRollup2,
  ),
};

// The numbers follow the order in which the parts are written above: queen is 1, friends 2 and
// cousins 3.
for (const [index, part] of Object.values(parts).entries()) part.name = `part${index + 1}assets`;

/** The door lies behind those who look out of the window. */
const DOOR = 320;

/**
 * Everybody enters from the line of the door, facing the window, and is then walked to a place.
 * The pictures must be loaded by then, which is why the parts are awaited between the meetings.
 */
const guest = (key: string, preset: keyof typeof characters, x: number) =>
  character(key, characters[preset], { x, y: DOOR }, 'up');

type Walk = Partial<PlainPoint>;
const go = (who: KintarCharacter, speed: number, ...way: Walk[]) => who.walk(renderer, speed, ...way);

/** Lines with pauses between them, in milliseconds. */
async function talk(...beats: (string[] | number)[]): Promise<void> {
  // Beats go strictly one after another: a number is a pause, and a list is handed to sayAbove as
  // its lines.
  for (const beat of beats) await (typeof beat === 'number' ? wait(beat) : sayAbove(...beat));
}

/** Orvald hasn't seen Morvena for years. */
async function meetQueen(king: KintarCharacter): Promise<KintarCharacter> {
  const queen = guest('morvena', 'morvena', 215);
  await go(queen, 3, { y: 240 });
  void notifier(king, true, 66);
  await talk(text.hangar3());
  // She walks up while the line is spoken, and whichever takes longer decides when she turns to
  // the window.
  await Promise.all([go(queen, 1.5, { x: 230 }, { y: 215 }), talk(text.hangar4)]);
  queen.face = 'up';
  await talk(2000, text.hangar5, 4000, text.hangar6(), 3000, text.hangar7(), 1500, text.hangar8());
  return queen;
}

async function meetBrothers(king: KintarCharacter, queen: KintarCharacter): Promise<KintarCharacter[]> {
  const osbrick = guest('osbrick', 'osbrick', 170);
  await go(osbrick, 4, { y: 240 });
  king.face = queen.face = 'down';
  void notifier(king, true, 66);
  void notifier(queen, false);
  await talk(text.hangar9);
  await go(osbrick, 3, { x: 115 });
  king.face = queen.face = 'up';
  await go(osbrick, 3, { y: 215 });
  await talk(2500, text.hangar10);
  const gribb = guest('gribb', 'gribb', 260);
  await go(gribb, 3, { y: 230 });
  await talk(text.hangar11, 500, text.hangar12, 1000, text.hangar13, 3000, text.hangar14);
  return [osbrick, gribb];
}

async function meetCaptain(): Promise<KintarCharacter[]> {
  const nereth = guest('nereth', 'nerethDate', 140);
  await go(nereth, 3, { y: 240 });
  await talk(text.hangar15);
  // Nereth makes way without being waited for, so that Tessop can come in meanwhile. The walk is
  // awaited further down, before both of them turn to the window.
  const aside = go(nereth, 2, { x: 90 }, { y: 215 });
  const tessop = guest('tessop', 'tessop', 140);
  await go(tessop, 3, { y: 240 });
  await talk(text.hangar16);
  await Promise.all([aside, go(tessop, 1.5, { x: 65 }, { y: 230 }), talk(text.hangar17)]);
  nereth.face = tessop.face = 'up';
  await talk(1000, text.hangar18, 500, text.hangar19(), 3000, text.hangar20, 1500, text.hangar21, 7500, text.hangar22);
  return [nereth, tessop];
}

/** Vexalon has no legs: his pictures move, and not his feet. */
async function roll(vexalon: KintarCharacter, y: number): Promise<void> {
  // The picture is set going for the length of the move and put back afterwards, so that he
  // doesn't seem to roll while he stands.
  vexalon.sprite.enable();
  await vexalon.position.step(renderer, 3, { y });
  vexalon.sprite.reset();
}

async function meetCousins(): Promise<KintarCharacter[]> {
  const sullimoop = guest('sullimoop', 'sullimoop', 240);
  await go(sullimoop, 2, { y: 240 });
  await talk(text.hangar23, 1000);
  await go(sullimoop, 1, { x: 290 }, { y: 230 });
  sullimoop.face = 'up';
  await talk(5000, text.hangar24, 3000, text.hangar25, 1000, text.hangar26);
  // No speaker has this name, so that Vexalon doesn't roll whenever he speaks.
  const vexalon = guest('vexalon on wheels', 'vexalon4C', 30);
  await roll(vexalon, 230);
  await talk(text.hangar27, 500, text.hangar28, 1000, text.hangar29, 3000, text.hangar30, 4000, text.hangar31);
  return [sullimoop, vexalon];
}

/** One after the other they go on board. The last one has been told to put out the light. */
async function leave(king: KintarCharacter, friends: KintarCharacter[]): Promise<void> {
  // The names are taken by position, so they rely on the order in which meetEverybody gathers the
  // guests: the brothers, then the captain with Tessop, then the cousins. Another order would send
  // the wrong one away.
  const [osbrick, gribb, nereth, tessop, sullimoop, vexalon] = friends;
  // The walks to the door aren't awaited, here and below, so somebody is still leaving while the
  // next line is spoken. The pauses in between set the distance from one to the next.
  void go(king, 3, { y: DOOR });
  await wait(1000);
  // The player first steps into Orvald's column and then follows him down. Orvald is moving only
  // downwards, so his x is still that of his place at the window.
  void player.walk(renderer, 3, { x: king.x }, { y: DOOR });
  await talk(1500, text.hangar32);
  void go(osbrick, 4, { y: DOOR });
  await talk(500, text.hangar33);
  void go(gribb, 3, { y: DOOR });
  await talk(1500, text.hangar34);
  void go(nereth, 3, { y: DOOR });
  await talk(500, text.hangar35);
  void go(tessop, 3, { y: DOOR });
  await talk(2000, text.hangar36);
  // He is turned before he rolls, because roll takes his sprite when it starts and again when it
  // ends.
  vexalon.face = 'right';
  void roll(vexalon, DOOR);
  await talk(1500, text.hangar37);
  void go(sullimoop, 2, { y: DOOR });
  // Bimm is made in either case, and without the scene below simply stays at the door. That way
  // the detach at the end holds for both.
  const bimm = guest('bimm', 'bimm', 160);
  if (!SAVE.data.b.f_state_bimm_betray) {
    await wait(3000);
    await go(bimm, 4, { y: 235 });
    // The ship lies there, outside.
    bimm.face = 'left';
    await talk(text.hangar38, 1500);
    void go(bimm, 4, { y: DOOR });
  }
  // The long pause gives whoever set out last the time to reach the door before all of them are
  // detached.
  await talk(4000, text.hangar39, 500, text.hangar40);
  // Orvald and Morvena aren't among these: meetInHangar keeps them in its own list and takes them
  // away when the screen is dark.
  renderer.detach('main', ...friends, bimm);
}

async function meetEverybody(king: KintarCharacter): Promise<KintarCharacter> {
  const queen = await meetQueen(king);
  // The friends' load was begun before the first meeting, and they can't come in until it is done.
  // The pause holds for at least 2.5 seconds even if everything is there.
  await antifreeze([parts.friends.load(), wait(2500)]);
  // Begun early, so that the cousins can load behind the next two meetings.
  void parts.cousins.load();
  const friends = [...(await meetBrothers(king, queen)), ...(await meetCaptain())];
  await antifreeze([parts.cousins.load(), wait(3000)]);
  friends.push(...(await meetCousins()));
  await leave(king, friends);
  return queen;
}

/** Plays the last evening of the outpost, and leaves the screen dark. */
export async function meetInHangar(): Promise<void> {
  // With the rescue the player stands at 149.5 and Tavrin at 170.5, which puts the pair evenly
  // about 160, where Orvald stands alone otherwise.
  await Promise.all([
    wait(2000),
    teleport('_hangar', 'up', isRescue() ? 149.5 : 200, 215, { cutscene: true, fade: false, fast: true }),
  ]);
  for (const sprite of Object.values(characters.tavrinTrue.walk)) sprite.reset();
  const { container } = renderer.layers.base;
  // The filter sits on the renderer's own layer and not on the room, so it has to be taken off at
  // the end or it would stay for whatever is drawn there next.
  container.filters = [new AdvancedBloomFilter({ bloomScale: 1, brightness: 1, quality: 10, threshold: 0 })];
  const host = isRescue()
    ? character('tavrin1', characters.tavrinTrue, { x: 170.5, y: 215 }, 'up')
    : character('orvald', characters.orvald, { x: 160, y: 215 }, 'up');
  raiseLanterns();
  quickresume();
  const { music } = game;
  // Silenced first, so that the music rises from nothing together with the picture.
  music?.gain.set(0);
  // With the rescue none of the parts is needed, and the wait further down is just its four
  // seconds.
  const loading = isRescue() ? Promise.resolve() : parts.queen.load();
  await Promise.all([renderer.alpha.modulate(renderer, 3000, 1), music?.gain.modulate(renderer, 3000, world.level)]);
  await talk(2000, text.hangar1());
  await antifreeze([loading, wait(4000)]);
  if (!isRescue()) void parts.friends.load();
  await talk(text.hangar2());

  // Those who are still there at the end: the host, and Morvena if she came. The friends are
  // detached in leave.
  const others = [host];
  if (isRescue()) await talk(2000, text.hangar3());
  else others.push(await meetEverybody(host));

  await Promise.all([renderer.alpha.modulate(renderer, 5000, 0), fadeOut(music, 5000)]);
  game.music = null;
  container.filters = [];
  renderer.detach('main', ...others);
  // Unloaded after the figures are gone from the dark screen, and just in the case in which the
  // parts were loaded.
  if (!isRescue()) for (const part of Object.values(parts)) part.unload();
}

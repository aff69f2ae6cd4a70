// A blow that was meant for Bimm, and what Nereth makes of it.
import { content, music } from '#assets';
import { bimmo } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { antifreeze, battler, fader } from '#framework';
import { events, renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { helping } from '#game/story';
import { foundryText } from '../../../text';
import { Captain } from '../figure';
import { notesOn } from '../notes';
import { explain } from './tavrin';

const text = foundryText.b_opponent_nereth;

const HP = 23_000;
const DEFENSE = 5;
/** Where the song of the fight comes in after its opening, in seconds. */
const ENTRY = 21.81;

/** Frames of Bimm's picture. */
const STANDING = 2;
const RUNNING = 9;
/** Nereth's pictures, from the fallen ones to the one that stands. */
const RISING = [9, 10, 11];
const RISEN = 16;
/** The face that Nereth fights with. */
const UNDYING = 23;

/** Needed once, before the fight itself begins. */
export const pregenoAssets = new KintarInventory(content.amNerethpregeno, content.amNerethgeno);
pregenoAssets.name = 'pregenoAssets';

/** Where the two stand, so that there is room for what they say, to Nereth's left and to Bimm's right. */
const HER_PLACE = 152;
const HIS_PLACE = 202;

const bimmSays = (lines: readonly string[]) =>
  battler.monster(false, { x: HIS_PLACE + 30, y: 61.5 }, battler.bubbles.dummy, ...lines);
const sheSays = (lines: readonly string[]) =>
  battler.monster(false, { x: HER_PLACE - 25, y: 17.5 }, battler.bubbles.zimble2, ...lines);

/** Who speaks, which text, and the pause after it in milliseconds. */
const farewell = [
  [bimmSays, 'genoCutscene2', 1450],
  [sheSays, 'genoCutscene3', 1350],
  [bimmSays, 'genoCutscene4', 850],
  [sheSays, 'genoCutscene5', 750],
  [bimmSays, 'genoCutscene6', 1250],
  [bimmSays, 'genoCutscene7', 650],
  [sheSays, 'genoCutscene8', 1450],
  [sheSays, 'genoCutscene9', 850],
  [bimmSays, 'genoCutscene10', 450],
  [sheSays, 'genoCutscene11', 650],
] as const;

async function partWithBimm(bimm: KintarAnimation, isFirst: boolean): Promise<void> {
  if (isFirst) {
    await bimmSays(text.genoCutscene1);
    await renderer.pause(100);
    bimm.index = STANDING;
    await renderer.pause(1150);
    for (const [tell, key, ms] of farewell) {
      await tell(text[key]);
      await renderer.pause(ms);
    }
  } else {
    await bimmSays(text.genoCutscene2);
    await renderer.pause(450);
    await sheSays(text.genoCutscene3x);
  }
  bimm.index = RUNNING;
  await renderer.pause(850);
  const { x } = bimm;
  if (isFirst) {
    // Bimm looks back once.
    await bimm.position.modulate(renderer, 600, { x: x + 20 });
    await renderer.pause(1150);
    await bimm.position.modulate(renderer, 600, { x: x + 160 });
  } else {
    await bimm.position.modulate(renderer, 720, { x: x + 160 });
  }
  renderer.detach('menu', bimm);
  // Bimm doesn't follow anybody anymore.
  renderer.detach('main', bimmo);
}

/** Nereth talks herself up from the ground. */
async function resolve(entry: BattleEntry): Promise<void> {
  const { c, wt } = notesOn(entry);
  const growing = [
    ['genoCutscene12a', 0.2],
    ['genoCutscene12b', 0.3],
    ['genoCutscene12c', 0.4],
    ['genoCutscene12d', 0.5],
  ] as const;
  for (const [key, strength] of growing) {
    void c.modulate(renderer, 300, strength, strength);
    await wt(text[key]);
  }
  await c.modulate(renderer, 3000, 0.8, 0.8);
  await c.modulate(renderer, 1450, 0.6);
  void c.modulate(renderer, 1650, 0.2, 0.2);
  for (const index of RISING) {
    speech.emoters.nereth.index = index;
    await renderer.pause(66);
  }
  await wt(text.genoCutscene13);
  await renderer.pause(1250);
  music.nerethpregeno.instance(renderer);
  await wt(text.genoCutscene14);
}

async function transform(entry: BattleEntry, fallen: KintarAnimation, isFirst: boolean): Promise<void> {
  const { c } = notesOn(entry);
  const light = fader({ fill: 0xffffff });
  const dawn = isFirst ? 4500 : 2500;
  await Promise.all([light.alpha.modulate(renderer, dawn, 1, 1), c.modulate(renderer, dawn, 1, 1)]);
  entry.hp = entry.opponent.hp = HP;
  entry.alive = true;
  fallen.index = RISEN;
  await renderer.pause(850);
  const clearing = isFirst ? 1500 : 600;
  void light.alpha.modulate(renderer, clearing, 1, 0).then(() => renderer.detach('menu', light));
  await c.modulate(renderer, clearing, -0.1);
  await renderer.pause(isFirst ? 1150 : 750);
}

/** The opening of the song runs into the song, unless the fight has lost its music by then. */
function startMusic(): void {
  // A player who skims Nereth's last words is faster than what plays to them.
  music.nerethpregeno.stop();
  const opening = music.nerethgenoStart.instance(renderer);
  battler.music = opening;
  void opening.on('stop').then(() => {
    if (battler.music === opening) battler.music = music.nerethgeno.instance(renderer, ENTRY);
  });
}

async function open(entry: BattleEntry, bimm: KintarAnimation, loading: Promise<unknown>): Promise<void> {
  const { container } = entry;
  const notes = notesOn(entry);
  const isFirst = SAVE.flag.n.undying === 0;
  renderer.attach('menu', bimm, notes.armholder);
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'multiply', power: 0 });
  await renderer.pause(450);
  const fallen = entry.figureAs(KintarAnimation);
  Object.assign(speech.emoters, { bimm, nereth: fallen });
  void events.on('battle-exit').then(() => {
    delete speech.emoters.bimm;
  });

  await partWithBimm(bimm, isFirst);
  // Nobody is to get past Nereth.
  void container.position.modulate(renderer, 850, { x: 160 }, { x: 160 });
  await antifreeze([loading, renderer.pause(isFirst ? 1250 : 850)]);
  if (isFirst) await resolve(entry);
  else await notes.wt(text.genoCutscene14x);
  await transform(entry, fallen, isFirst);
  SAVE.flag.n.undying++;
  await notes.wt(isFirst ? text.genoCutscene15 : text.genoCutscene15x);

  notes.genostrike = false;
  battler.stat.invulnerability.modifiers.push(['multiply', 2 / 3, Infinity]);
  const figure = new Captain(entry);
  entry.figure = figure;
  figure.head.index = UNDYING;
  speech.emoters.nereth = figure.head;
  notes.speed = 1.46;
  notes.tavyAssist = SAVE.flag.n.tavy_assist;
  if (notes.tavyAssist === helping.none) {
    SAVE.flag.n.tavy_assist = helping.due;
    battler.status = () => text.genoStatus1;
  } else if (notes.tavyAssist === helping.due) await explain(entry);
  else battler.status = () => text.trueGenoStatusX(helping.given);
  notes.c.value = -1;
  startMusic();
  void content.amNerethgenoFinal.load();
  void battler.resume();
}

/** Called when the battle is set up: Nereth stands where the blow fell. */
export function meetLastStand(entry: BattleEntry): void {
  const { SOUL } = battler;
  entry.opponent.df = DEFENSE;
  entry.container.position.x = HER_PLACE;
  notesOn(entry).genostrike = true;
  SOUL.alpha.value = 0;
  SOUL.metadata.color = 'green';
  battler.flee = false;
  const bimm = new KintarAnimation({
    anchor: FEET,
    position: { x: HIS_PLACE, y: 120 },
    resources: content.ibcBimmBody,
  });
  if (SAVE.flag.n.undying > 0) {
    void renderer.pause(1600).then(() => {
      bimm.index = STANDING;
    });
  }
  const loading = pregenoAssets.load();
  void events.on('battle').then(() => open(entry, bimm, loading));
}

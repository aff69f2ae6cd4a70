// The date with Osbrick, who follows a book that is about something else than he thinks.
import { content, inventories, music, sounds } from '#assets';
import { faces } from '#content/common';
import { fadeOut, say } from '#content/common/stage';
import { KintarInventory } from '#engine/assets';
import type { KintarCharacter } from '#engine/scene';
import { KintarText } from '#engine/text';
import { antifreeze, battler, battleScreens, choicer, dialogue_primitive, fader, heal, player } from '#framework';
import { atlas, events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { brumewickText } from '../../../text';
import { drawPulse, glide, Meter, REACH } from './instruments';
import { searchClothes } from './search';
import { agrees, bring, eat, letFogIn, moveBox, narrate, rummage } from './stage';
import { Statistics } from './statistics';
import { Suitor } from './suitor';

const text = brumewickText.a_brumewick;

/** What the first chapters need, and the rest, which comes while they are read. */
const firstAssets = new KintarInventory(
  inventories.ibcOsbrickHead,
  content.amDatingstart,
  content.asGrab,
  content.asStrike,
  content.asSwallow,
  content.ibcOsbrickBattle,
  content.ibcOsbrickBattleBlackoutA,
  content.ibcOsbrickDateSwipe,
  content.ibuBubbleZimble,
  content.ibuHP,
  content.ibuSOUL,
  content.iooSFog,
);
firstAssets.name = 'dateAssets';
const laterAssets = new KintarInventory(
  content.amDatingfight,
  content.amDatingtense,
  content.asBell,
  content.ibcOsbrickBattleBlackoutB,
  content.ibcOsbrickCoolhat,
  content.ibcOsbrickCoolhatUnder,
  content.ibcOsbrickDateOMG,
  content.ibcOsbrickDateRead,
  content.ibcOsbrickSecretStyle,
  content.ibcOsbrickSpagbox,
);
laterAssets.name = 'dateStyleAssets';

/** Asks whether there shall be a date, and has it. */
export async function date(host: KintarCharacter): Promise<void> {
  // Beside him, so that neither hides the other.
  const side = player.x < host.x ? -1 : 1;
  // A player on the left gives side -1: with the host at x 200 they walk to 168 and then look
  // right, towards him.
  await player.walk(renderer, 3, { x: host.x + 32 * side }, { y: host.y + 2 });
  player.face = side < 0 ? 'right' : 'left';
  await say(...text.osbrdate5());
  if (choicer.result !== 0) return say(...text.osbrdate5b);
  SAVE.data.n.plot_date = evening.osbrick;
  // Both loads start before he speaks, so his lines cover the wait. Only the first is awaited
  // below; the second is handed to readBook.
  const loading = firstAssets.load();
  const loadingRest = laterAssets.load();
  await say(...text.osbrdate5a());
  await antifreeze([loading, battler.battlefall(player, { x: 160, y: 160 })]);
  heal(Infinity, false);
  battler.reset();
  // The heart stays hidden until searchClothes shows it for the search and hides it again.
  battler.SOUL.alpha.value = 0;
  renderer.detach('main', host);

  // The battle's promise is only kept here. It is awaited after the chapters, once 'exit' has been
  // fired; waiting at this point would hold up the chapters themselves.
  const over = battler.simple(() => {});
  const osbrick = new Suitor();
  bring(osbrick);
  const meter = new Meter(text.osbrdate41.a());
  // Nothing is told in the dark, which takes so long to lift.
  await renderer.pause(600);
  // The chapters depend on this order, because the meter's value and place and Osbrick's clothes
  // carry over from one to the next.
  await readBook(osbrick, loadingRest);
  await getSmitten(osbrick, meter);
  await dressUp(osbrick, meter);
  await sharePresent(osbrick, meter);
  await readLastPage(osbrick, meter);
  await partAsFriends(osbrick);
  events.fire('exit');
  await over;
  // Nothing is unloaded before the battle is over, since the date's sprites and songs come from
  // these two inventories.
  laterAssets.unload();
  firstAssets.unload();
  if (SAVE.data.b.oops) return undefined;
  await renderer.pause(1000);
  return say(...text.truetext.osbrdate());
}

/** Chapters one to four. One of them has the player look at how Osbrick is. */
async function readBook(osbrick: Suitor, loadingRest: Promise<unknown>): Promise<void> {
  await narrate(text.osbrdate6());
  const song = music.datingstart.instance(renderer);
  const partFog = letFogIn();
  // The second inventory has to be there from here on: expectBlow, for one, starts a song out of
  // it.
  await antifreeze([loadingRest, osbrick.say(text.osbrdate7())]);

  sounds.grab.instance(renderer);
  osbrick.gesture('swipe');
  partFog();
  const statistics = new Statistics();
  // First of three spells in which the menu key can open the window. It lasts until 850 ms after
  // Osbrick has struck; between the spells the key opens nothing.
  await statistics.unlock(renderer.when(() => osbrick.hasStruck).then(() => renderer.pause(850)));
  await osbrick.say(text.osbrdate8());
  await statistics.unlock(renderer.pause(350));
  osbrick.gesture('read');
  // Noted before he asks, to tell three cases apart: opened unasked gives osbrdate10, opened on
  // request osbrdate12, and still shut after the wait osbrdate11.
  const isAhead = statistics.isOpen;
  const chapter = text.osbrdate9();
  await osbrick.say(chapter.slice(0, -1));
  // Only the last line of the chapter is spoken with the key unlocked. If the window is open
  // already, waitForKey doesn't use up its five seconds after that line.
  await statistics.unlock(waitForKey(osbrick, chapter.slice(-1), statistics));
  // The window takes 1000 ms for its heading and then 2000 ms for its graphs, so one opened at the
  // last moment is still sliding in when he goes on.
  if (statistics.isOpen) await renderer.pause(1250);
  await osbrick.say(isAhead ? text.osbrdate10() : statistics.isOpen ? text.osbrdate12 : text.osbrdate11);

  await renderer.pause(500);
  await osbrick.say(text.osbrdate13());
  osbrick.rest();
  await osbrick.say(text.osbrdate13a());
  if (await agrees(text.osbrdate14())) {
    osbrick.gesture('gasp');
    await osbrick.say(text.osbrdate15a);
    osbrick.rest();
    await osbrick.say(text.osbrdate15a1);
  } else {
    await osbrick.say(text.osbrdate15b);
    await renderer.pause(1000);
    await osbrick.say(text.osbrdate15c);
  }
  osbrick.gesture('read');
  await osbrick.say(text.osbrdate16);
  await fadeOut(song, 850);
  osbrick.rest();
  await renderer.pause(450);
  await osbrick.say(text.osbrdate16a);
  await expectBlow(osbrick, statistics);
}

/** Asks the player to open the statistics. Waits until they have, or for five seconds. */
async function waitForKey(osbrick: Suitor, request: string[], statistics: Statistics): Promise<void> {
  await osbrick.say(request);
  // Counted from the end of the request: if that comes at 20000, the wait is over at 25000 at the
  // latest.
  const patience = renderer.time + 5000;
  await renderer.when(() => statistics.isOpen || renderer.time >= patience);
}

/** "Smitten" can only mean one thing to Osbrick, who throws bones for a living. */
async function expectBlow(osbrick: Suitor, statistics: Statistics): Promise<void> {
  const song = music.datingtense.instance(renderer);
  await osbrick.say(text.osbrdate17());
  osbrick.gesture('gasp');
  await osbrick.say(text.osbrdate17a());
  const isWilling = await agrees(text.osbrdate14());
  osbrick.rest();
  song.stop();
  if (isWilling) {
    // The blow takes the window with it.
    statistics.remove();
    await osbrick.suffer();
    await osbrick.say(text.osbrdate18a);
  } else {
    // Closing takes 1500 ms whether or not there is anything to be seen, so a window that was
    // never opened is passed over.
    if (statistics.isOpen) await statistics.close();
    await osbrick.say(text.osbrdate18b);
  }
}

async function getSmitten(osbrick: Suitor, meter: Meter): Promise<void> {
  bring(meter);
  await meter.rise(25);
  await osbrick.suffer();
  await renderer.pause(450);
  // At -75 the frame, 73 wide around its middle, ends at -38.5 and is off the screen. The value of
  // 25 stays for dressUp.
  await glide(meter, -75);
  await renderer.pause(250);
  await osbrick.say(text.osbrdate19);
}

/** Osbrick comes back in all that he could find, and has hidden something in it. */
async function dressUp(osbrick: Suitor, meter: Meter): Promise<void> {
  const battleSong = music.datingfight.instance(renderer);
  const pulse = drawPulse(text.osbrdate41.f);
  bring(pulse);
  await glide(pulse, pulse.x + REACH);
  await osbrick.say(text.osbrdate20());
  // The change of clothes has to lie between leave and comeBack, while he is out of sight.
  await osbrick.leave();
  osbrick.dress(true);
  await rummage();
  await osbrick.comeBack();
  await Promise.all([osbrick.turn(), osbrick.say(text.osbrdate21)]);
  const isPraised = await agrees(text.osbrdate22());
  if (isPraised) await osbrick.suffer();
  await osbrick.say(isPraised ? text.osbrdate23a : text.osbrdate23b);

  await glide(meter, 54);
  await Promise.all([meter.rise(50), glide(pulse, pulse.x - REACH)]);
  renderer.detach('menu', pulse);
  await Promise.all([osbrick.suffer(), fadeOut(battleSong, 2500)]);
  await osbrick.say(text.osbrdate24);
}

async function sharePresent(osbrick: Suitor, meter: Meter): Promise<void> {
  const song = music.datingtense.instance(renderer);
  // What rise takes is a target, not a step: the meter stands at 50 from dressUp, so it sinks to
  // 40 here.
  await meter.rise(40, 1000);
  await osbrick.say(text.osbrdate24a());
  await glide(meter, -75);
  await renderer.pause(250);

  // The box grows over everything but the HP, which can be looked at, too.
  const { hud } = battleScreens.simple;
  hud.priority.value = 1;
  await moveBox({ x: 160, y: 120 }, { x: 325, y: 245 });
  // Returns only when the hat has been found; the other finds and the wall just bring a remark.
  // That is why the hat can be lifted next.
  await searchClothes(osbrick);
  await osbrick.say(text.osbrdate25);
  await Promise.all([osbrick.liftHat(), moveBox({ x: 160, y: 160 }, { x: 282.5, y: 65 })]);
  hud.priority.value = 0;

  await osbrick.say(text.osbrdate26());
  if (!(await agrees(text.osbrdate27()))) await osbrick.say(text.osbrdate28);
  osbrick.openPresent();
  await renderer.pause(850);
  await osbrick.say(text.osbrdate29);
  osbrick.offerFork(true);
  const isHungry = await agrees(text.osbrdate30());
  osbrick.offerFork(false);
  // Four bites of 375 ms last as long as the fade of 1500 ms. Without hunger the list holds false,
  // which Promise.all doesn't wait for.
  await Promise.all([fadeOut(song, 1500), isHungry && eat()]);
  await osbrick.say(isHungry ? text.osbrdate31a : text.osbrdate31b);
}

/** The last chapter has only one question, and then a last page. */
async function readLastPage(osbrick: Suitor, meter: Meter): Promise<void> {
  const song = music.datingfight.instance(renderer);
  // Since glide keeps the y it finds, the new height has to be set before it.
  meter.position.set(300, 100);
  await glide(meter, 260);
  await osbrick.say(text.osbrdate32());
  const isSure = (await agrees(text.osbrdate33())) && (await agrees(text.osbrdate33a()));
  await osbrick.say(isSure ? text.osbrdate34a : text.osbrdate34b);

  // Osbrick's cries are not awaited.
  await meter.rise(50, 1000);
  void osbrick.strike();
  void osbrick.say(text.osbrdate35);
  await renderer.pause(1650);
  await meter.rise(60, 1000);
  void osbrick.strike();
  void osbrick.say(text.osbrdate36);
  // The bar is as wide as its value, so at 100 it sticks out of a frame that has room for 70.
  await meter.rise(100, 4000);
  await renderer.pause(1650);
  void osbrick.strike();
  void osbrick.say(text.osbrdate37);
  // The fade starts with this call and runs on while confess turns the screen white, 3500 ms
  // against 4500.
  await confess(osbrick, meter, fadeOut(song, 3500));
}

/** Everything turns white, and Osbrick says what the book is about. */
async function confess(osbrick: Suitor, meter: Meter, silence: Promise<void>): Promise<void> {
  const words = new KintarText({
    fill: 0,
    fontFamily: content.fOsbrick,
    fontSize: 14,
    position: { x: 70, y: 100 },
    spacing: { x: 1, y: 2 },
    stroke: -1,
  });
  const white = fader({ fill: 0xffffff, objects: [words], priority: 2, stroke: -1 });
  await Promise.all([silence, white.alpha.modulate(renderer, 4500, 1)]);
  // The words copy game.text on each tick further down, so what the last cry left there is wiped
  // first.
  game.text = '';
  await renderer.pause(500);
  // Face and meter change while the white covers them.
  osbrick.head.wear(SAVE.data.b.flirt_osbrick ? faces.osbrickBattleNooo : faces.osbrickBattleSide);
  renderer.detach('menu', meter);

  words.on('tick', () => {
    words.content = game.text;
  });
  atlas.switch('dialoguerBase');
  await dialogue_primitive(...text.osbrdate38());
  atlas.switch(null);
  white.detach(words);
  osbrick.finishPresent();
  void osbrick.liftHat(false);
  await white.alpha.modulate(renderer, 3000, 0);
  renderer.detach('menu', white);
  await renderer.pause(500);
}

async function partAsFriends(osbrick: Suitor): Promise<void> {
  await osbrick.say(text.osbrdate39());
  const song = music.datingstart.instance(renderer);
  await osbrick.say(text.osbrdate39a());
  await fadeOut(song, 1500);
  await osbrick.leave();
  // Changed back out of sight, as in dressUp.
  osbrick.dress(false);
  sounds.phone.instance(renderer);
  await renderer.pause(850);
  await osbrick.comeBack();
  await osbrick.say(text.osbrdate40());
  await osbrick.leave();
}

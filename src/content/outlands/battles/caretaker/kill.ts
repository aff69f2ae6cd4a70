// A blow that Morvena can't take.

import { content, inventories, sounds } from '#assets';
import { atCues } from '#content/common/stage';
import { KintarSprite } from '#engine/scene';
import { battler, dropShake, outlandsKills, resetThreshold, shardsOf } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { outlandsText } from '../../text';
import { Caretaker } from './figure';
import { type Notes, notesOn } from './notes';
import { morvenaKillState } from './outcomes';
import { stealHeart } from './theft';

const text = outlandsText.b_opponent_morvena;

/**
 * Whether Zimble comes for Morvena's heart: everybody else is dead, or was in an earlier run, and he hasn't had enough
 * of such runs yet.
 */
function isWaitedFor(): boolean {
  // Sixteen kills or an earlier run will do, but the threshold binds both. With 15 kills and a
  // count of 0 nobody comes; with a count of 1 no kills are needed, as long as the threshold is
  // above 1.
  const { genocide_zimble } = SAVE.flag.n;
  return (outlandsKills() >= 16 || genocide_zimble > 0) && genocide_zimble < resetThreshold();
}

/** Morvena says what is left to say, and sinks down further with it. */
async function speakLast({ head }: Caretaker, notes: Notes): Promise<void> {
  const sink = (cue: string) => {
    // `struck` reads `fall` on each tick. The cue "x2" sets it to 3, which lowers the head by 30
    // pixels. "x4" gives 5, the last index of `falls`, so a higher cue would need a longer list.
    if (/^x\d$/.test(cue)) notes.fall = Number(cue[1]) + 1;
  };
  const others = outlandsKills() > 10 ? text.death2 : text.death3;
  const words = notes.vulnerable ? text.death1 : others;
  await atCues(sink, () => head.say({ x: 192.5, y: 47.5 }, 'sullimoop', words));
}

/** What is left of Morvena stands in the dark for a while. The child can hardly move. */
async function showHeart(): Promise<KintarSprite> {
  const heart = new KintarSprite({ alpha: 0, anchor: 0, frames: [content.ibuBossSOUL], scale: 0.5 });
  heart.on('tick', () => {
    // Trembles by up to 2 pixels around (160, 83). `Math.random` keeps this out of the game's own
    // random streams.
    heart.position.set(160 + Math.random() * 4 - 2, 83 + Math.random() * 4 - 2);
  });
  renderer.attach('menu', heart);
  battler.garbage.push(['menu', heart]);

  const { SOUL, box, stat } = battler;
  box.position.set(160, 120);
  box.size.set(1000);
  SOUL.position.set(160, 123);
  SOUL.alpha.value = 1;
  stat.speed.modifiers.push(['multiply', 0.15, Infinity]);
  battler.dodging = true;
  await heart.alpha.modulate(renderer, 2500, 1);
  await renderer.pause(500);
  battler.dodging = false;
  return heart;
}

async function shatter(heart: KintarSprite): Promise<void> {
  const { position } = heart;
  const broken = new KintarSprite({ anchor: 0, frames: [content.ibuBossbreak], position, scale: 0.5 });
  renderer.detach('menu', heart);
  renderer.attach('menu', broken);
  sounds.break.instance(renderer);
  await renderer.pause(1250);
  renderer.detach('menu', broken);
  // The shards stay on screen after this returns, so they go to `battler.garbage`; the broken
  // heart was detached by hand.
  for (const shard of shardsOf(position, content.ibuBossshatter)) {
    renderer.attach('menu', shard);
    battler.garbage.push(['menu', shard]);
  }
  sounds.shatter.instance(renderer);
  await renderer.pause(2000);
}

export async function strikeDown(entry: BattleEntry): Promise<void> {
  // Decided before the blow, so that nothing the blow changes can sway it.
  const isStolen = isWaitedFor();
  // False, or a promise that runs on during the scene until `stealHeart` takes it.
  const loading = isStolen && inventories.tavrinAssets.load();
  const notes = notesOn(entry);
  morvenaKillState();
  // Set before the attack, because `struck` picks the face when it is made: 0 would give the
  // shocked one.
  notes.fall = 1;
  battler.music?.stop();
  // Multiplying by 0 leaves no HP, however much there was. Vaporizing and victory are held back
  // because the lines below end the fight themselves, after her last words.
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'multiply', power: 0 });
  await renderer.pause(350);
  notes.fall = 2;
  void dropShake(entry.container);
  await battler.alpha.modulate(renderer, 850, 0);
  SAVE.data.n.state_wastelands_morvena = outcome.wastelands_morvena.killed;
  await renderer.pause(350);

  // Fetched after the blow, when `struck` has taken the place of `standing`.
  const figure = entry.figureAs(Caretaker);
  await speakLast(figure, notes);
  SAVE.data.n.exp += 200;
  await Promise.all([figure, figure.head.picture].map(part => battler.vaporize(part)));
  const heart = await showHeart();
  if (isStolen) await stealHeart(heart, loading);
  else await shatter(heart);
  events.fire('exit');
}

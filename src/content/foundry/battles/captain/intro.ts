// How a meeting with Nereth, the captain, begins.
import { music } from '#assets';
import { helmetneth } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import { events, game, renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { foundryStates } from '../../states';
import { isGrieving, UNCAGED } from '../../story';
import { foundryText } from '../../text';
import { figureOf } from './figure';
import { meetLastStand } from './last-stand';
import { notesOn } from './notes';
import { besideCage, hangGrid, say, setStage } from './stage';

const text = foundryText.b_opponent_nereth;

const HP = 1500;
/** The HP that it has cost Nereth to save Bimm, whom the player had left hanging. */
const STRAIN = 100;

function face(): number {
  const { nereth_phase } = SAVE.data.n;
  if (nereth_phase >= UNCAGED) return nereth_phase > UNCAGED ? 22 : 6;
  return isGrieving() ? 2 : 0;
}

function greeting(): string[] {
  const { again, intro1, intro2, intro3, intro4, intro5 } = text;
  const { nereth_phase } = SAVE.data.n;
  const firsts = [intro1, intro2, intro3, intro4, intro5];
  if (nereth_phase < firsts.length - 1) return firsts[nereth_phase]();
  // `nereth_phase` rises no further, so these catches are counted here.
  const memory = foundryStates.script('nerethboss');
  memory.catches = (memory.catches ?? 0) + 1;
  return [intro5, ...again][(memory.catches - 1) % (again.length + 1)]();
}

function startMusic(): void {
  // In this house, Sullimoop's music plays on.
  if (game.room === 'f_sullimoop' && SAVE.data.n.state_foundry_moopmusic !== 0) return;
  const song = (helmetneth() ? music.nerethhelmet : music.nerethboss).instance(renderer);
  if (!helmetneth() && isGrieving()) song.rate.value *= 0.9;
  battler.music = song;
}

async function open(entry: BattleEntry): Promise<void> {
  const { box } = battler;
  const notes = notesOn(entry);
  const { head } = figureOf(entry);
  head.index = face();
  speech.emoters.nereth = head;
  await renderer.pause(650);
  if (SAVE.data.n.nereth_phase < UNCAGED) {
    notes.armswing = true;
    await renderer.when(() => !notes.armswing);
  }
  if (helmetneth()) {
    await renderer.pause(450);
  } else {
    await renderer.pause(850);
    await besideCage(() => say(greeting()));
  }
  // Nereth has wavered like something seen over a fire. Now she stands still.
  notes.c.value = -1;
  startMusic();
  battler.SOUL.alpha.value = 0;
  await box.position.modulate(renderer, 150, { x: 160, y: 160 });
  await box.size.modulate(renderer, 300, { x: 282.5, y: 65 });
  battler.status = () => text.status1();
}

/** Called when the battle is set up. Nereth opens the menu herself, when she has spoken. */
export function meet(): boolean {
  const [entry] = battler.volatile;
  const notes = setStage(entry);
  // Nereth's last fight may have changed the record.
  Object.assign(entry.opponent, { df: 0, dramatic: true, hp: HP });
  battler.alpha.value = 1;
  if (isKillingRoute()) {
    meetLastStand(entry);
    return false;
  }
  const { SOUL, box } = battler;
  notes.fancygrid = hangGrid();
  box.position.set(160, 120);
  box.size.set(36);
  SOUL.position.set(box.position);
  entry.hp = SAVE.data.n.nereth_hp || HP - (SAVE.data.b.f_state_bimm_betray_wait ? STRAIN : 0);
  void events.on('battle').then(() => {
    renderer.attach('menu', notes.armholder);
    void battler.resume(() => open(entry));
  });
  return false;
}

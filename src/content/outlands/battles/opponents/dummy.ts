import { content, sounds } from '#assets';
import { commonText, takeNotes } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { KintarSprite } from '#engine/scene';
import { battler, oops } from '#framework';
import { events, renderer } from '#game/core';
import { type BattleChoice, type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

const text = commonText.b_opponent_dummy;

/** How the practice went, as Morvena and every later dummy will hear of it. */
const outcomes = outcome.wastelands_dummy;

const note = (way: keyof typeof outcomes) => {
  SAVE.data.n.state_wastelands_dummy = outcomes[way];
};

interface Notes {
  hugs: number;
  slaps: number;
  /** Turns in which nothing much has happened. */
  turns: number;
}

const ENOUGH = 3;

/** What the choice does to the dummy, and what there is to tell about it. */
async function suffer(choice: BattleChoice, entry: BattleEntry, notes: Notes): Promise<string[]> {
  const deed = choice.type === 'act' ? choice.act : choice.type;
  switch (deed) {
    case 'fight':
      note('struck');
      await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'multiply', power: 0 });
      notes.slaps = ENOUGH;
      return [];
    case 'talk':
    case 'flirt':
      note(deed === 'talk' ? 'talked' : 'flattered');
      entry.sparable = true;
      return [];
    case 'hug':
      if (++notes.hugs !== ENOUGH) break;
      note('hugged');
      entry.sparable = true;
      entry.figureAs(KintarSprite).frames = [content.ibcDummyHugged];
      return text.hugged;
    case 'slap':
      if (++notes.slaps !== ENOUGH) break;
      note('slapped');
      return text.slapped;
  }
  if (++notes.turns !== 10) return [];
  note('bored');
  entry.sparable = true;
  return text.bored;
}

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  if (choice.type === 'flee') {
    note('fled');
    events.fire('escape');
    battler.music?.stop();
    return;
  }
  const notes = takeNotes(entry, { hugs: 0, slaps: 0, turns: 0 });
  const story = await suffer(choice, entry, notes);
  if (story.length) await battler.human(...story);

  if (notes.slaps === ENOUGH) {
    oops();
    battler.music?.stop();
    sounds.slidewhistle.instance(renderer);
    await entry.container.position.modulate(renderer, 1250, { y: -80 });
    await renderer.pause(650);
    entry.sparable = true;
  }
  if (entry.sparable) {
    battler.music?.stop();
    events.fire('exit');
    return;
  }
  await battler.monster(false, entry.container.position.add(40, -2), battler.bubbles.dummy, ...text.talk);
  battler.tellNext([() => text.status2, () => text.status3, () => text.status4]);
  await battler.resume();
}

/** The practice dummy. He is Ghastrel, but he doesn't let on. */
export const dummy = new ZorvaneOpponent({
  acts: [
    ['check', () => text.act_check],
    ['talk', () => text.act_talk],
    ['hug', () => text.act_hug],
    ['slap', () => text.act_slap],
    ['flirt', () => text.act_flirt],
  ],
  assets: new KintarInventory(content.ibcDummy, content.ibcDummyHugged, content.asSlidewhistle),
  flirted: () => SAVE.data.n.state_wastelands_dummy === outcomes.flattered,
  ghost: true,
  handler: answer,
  hp: 1,
  name: () => text.name,
  sprite: () => new KintarSprite({ frames: [content.ibcDummy] }),
});

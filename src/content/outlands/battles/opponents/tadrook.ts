/*
 * Builds Tadrook's battle entry, in which speeches count for nothing until they are translated.
 * After an act, postact stores it in vars.lastact, and a following translate reads that record to
 * decide whether the frog is befriended, charmed, frightened or let go. The translate handler
 * therefore needs postact to run after it, not before. The status lines draw on the same record,
 * so they hint at a speech that still waits for its translation. The figure is a pair of legs that
 * carries the wandering head as a child object.
 */
import { content, sounds } from '#assets';
import { befriend, charm, isPerishing, resident } from '#content/common';
import { KintarPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, oops, world } from '#framework';
import { renderer } from '#game/core';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_tadrook;

const vars = {
  /** What the player did in the turn before, which Tadrook hasn't understood yet. */
  lastact: null as string | null,
  /** Whether it has understood a threat. */
  afraid: false,
};

/** The acts that Tadrook only understands once they have been translated. */
const speeches: ReadonlySet<string | null> = new Set(['compliment', 'flirt', 'threaten']);

/** Its head wanders around its place, by a pixel or two. */
function wanderingHead(): KintarAnimation {
  const home = new KintarPoint(-2, -20);
  const head = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: home,
    resources: content.ibcTadrookHead,
  });
  // Picks one of four diagonals: 0 to 3 stand for 45, 135, 225 and 315 degrees.
  let quarter = 0;
  return head.on('tick', () => {
    const next = head.position.endpoint(quarter * 90 + 45, 0.05);
    // The limit is drawn anew on each tick, between 0.5 and 2.5, which keeps the path irregular.
    // With a draw of 0.2 it is 0.9, so a step that would end 1 away from home is dropped and the
    // head turns by 90 degrees instead.
    if (home.extentOf(next) > 1.5 + (Math.random() - 0.5) * 2) quarter = (quarter + 1) % 4;
    else head.position.set(next);
  });
}

/**
 * Tadrook, a frog whose croak is politer in translation: whatever has been done to it, it has to be told once more in
 * Croak.
 */
export const tadrook = resident('tadrook', {
  acts: [
    [
      'check',
      entry => {
        // Perishing is tested before sparable, so a frog that is both gets the perishing text. The
        // status lines below test in the opposite order.
        if (isPerishing(entry)) return entry.flirted ? text.act_check4 : text.act_check3;
        if (entry.sparable) return entry.flirted ? text.act_check5 : text.act_check2;
        return text.act_check;
      },
    ],
    ['compliment', () => text.act_compliment],
    ['translate', []],
    ['flirt', () => text.act_flirt],
    ['threaten', ({ vars }) => (vars.afraid ? text.act_threat2 : text.act_threat)],
  ],
  assets: [
    content.ibcTadrookBody,
    content.ibcTadrookGone,
    content.ibcTadrookHead,
    content.ibcTadrookLegs,
    content.ibbFroglegs,
    content.ibbFrogfly,
    content.ibbFrogstop,
    content.ibbHypno,
    content.ibbLily,
    content.ibbTongue,
    content.asZimbleHurt,
  ],
  df: 4,
  exp: 3,
  g: 4,
  hp: 30,
  hurt: sounds.zimbleHurt,
  name: () => text.name,
  mouth: { x: 22, y: -54 },
  // After a blow the frog looks startled. When it is let go, it has already hopped away.
  goodbye: ({ alive }) =>
    alive
      ? new KintarAnimation({ anchor: FEET, index: 1, resources: content.ibcTadrookBody })
      : new KintarSprite({ anchor: FEET, frames: [content.ibcTadrookGone] }),
  sprite() {
    const legs = new KintarAnimation({
      anchor: FEET,
      metadata: { size: { y: 55 } },
      objects: [wanderingHead()],
      resources: content.ibcTadrookLegs,
    });
    return legs.on('tick', async () => {
      // Index 0 is the resting picture. Testing it also keeps a second pause from starting while
      // the first still runs, since the handler is called again on each tick.
      if (legs.index !== 0 || Math.random() >= 1 / 300) return;
      legs.index = 1;
      await renderer.pause(650);
      legs.index = 0;
    });
  },
  answers: {
    vars,
    defaultTalk: () => [text.idleText1, text.idleText2, text.idleText3, text.idleText4],
    defaultStatus({ vars, volatile: entry }) {
      if (entry.sparable) return [() => text.mercyStatus, () => text.mercyStatus2];
      if (isPerishing(entry)) return () => text.perilStatus;
      // A null or an act such as translate isn't in the set, so the hint goes away once something
      // else has been done.
      if (speeches.has(vars.lastact)) return [() => text.heardStatus, () => text.heardStatus2];
      return [() => text.status2, () => text.status3, () => text.status4];
    },
    // Acts leave the record alone here, because translate still has to read it. Other choices
    // clear it, so a speech can't be translated after a turn spent on something else.
    prechoice({ choice, vars }) {
      if (choice.type !== 'act') vars.lastact = null;
    },
    act: {
      async translate(answer) {
        const { vars, volatile: entry } = answer;
        // Translating twice in a row reaches the default case, since by then the last act is
        // translate itself.
        switch (vars.lastact) {
          case 'compliment':
            befriend('tadrook', entry);
            await battler.human(...text.act_translate1);
            answer.talk = text.niceText;
            break;
          case 'flirt':
            befriend('tadrook', entry);
            charm('tadrook', entry);
            await battler.human(...text.act_translate2);
            answer.talk = text.flirtText;
            break;
          case 'threaten':
            // The order of these cases matters. An unhurt frog at a population of 20 ignores the
            // threat; at 29 of 30 hp it becomes afraid and sparable; a further translated threat
            // then finds it afraid and ends in spare.
            if (vars.afraid || isPerishing(entry)) {
              await battler.human(...text.act_translate1y);
              oops();
              entry.sparable = true;
              battler.spare(answer.target);
            } else if (world.population < 15 || entry.hp < entry.opponent.hp) {
              entry.sparable = vars.afraid = true;
              await battler.human(...text.act_translate1x);
              answer.talk = text.meanText;
            } else {
              await battler.human(...text.act_translate1z);
            }
            break;
          default:
            await battler.human(...text.act_translate0);
        }
      },
    },
    postact({ vars }, act) {
      vars.lastact = act;
    },
  },
});

// The hall of judgement, the throne, and the machines behind it.
import {
  isAfterRewind,
  isKillingRoute,
  isOver,
  isRescue,
  isTessopGrieving,
  isVexalonOffAir,
} from '#content/common/story/run';
import { calcLV, instance, nth, pager, player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { areSleepersGone } from '../../story';
import { dark, gribb, sight, sights, tell, tessop, think } from '../lines';

/**
 * Each pillar has only two texts of its own. The words for the empty city are the same as the
 * first of the usual lines, so a caller gives just the second line and the rescued one. The first
 * seven pillars below pass their own property name as the key, so rename both together.
 */
const pillar = (key: string, turn: string, rescued: string) =>
  sight(key, { rescued, empty: 'A pillar.', usual: ['A pillar.', turn] });

/** Gribb is hiding from the king's crumbs, between two of the pillars. By the gap in which he stands. */
const hidden = [
  gribb(['normal', "i'm not here, customer. i'm between pillars."]),
  gribb(['wink', 'still not here. different pillars.']),
  gribb(['blink', 'eight of them. i could do this all day.']),
  gribb(['normal', "last gap. after that it's a wall. walls are hard work."]),
];
/** Within this distance one means Gribb and not the window, and farther off neither. */
const NEAR = 15;
/**
 * Both limits are compared with a strict "less than", so a distance of 14 is Gribb, 15 to 29 is
 * nobody and 30 is the window again. This has to stay larger than NEAR, or the silent strip
 * between the two is gone.
 */
const BESIDE = 30;

/** Whether Tessop still has a reason to look after the sleepers. */
const isWatched = () => SAVE.data.n.plot < at.archiveEnd && !SAVE.data.b.killed_vexalon && !isTessopGrieving();

/** The pane takes its time, and nobody can hurry it. */
const read = (line: string, pause = 0) => `<32>{*}{#p/basic}* ${line}${pause ? `{^${pause}}` : ''}{%}`;

/**
 * The index of the streets spreads both groups into larger ones, with the trivia of the picnic and
 * of the roads coming after these. A key that is used again there would replace the one here
 * without a word. Whatever depends on the save sits inside a function, so that it is asked when
 * somebody looks and not once when the module loads.
 */
export const halls = {
  overworld: {
    // The empty list comes first and wins over both texts, even if the sleepers are gone, because
    // the screen can't be read past her. isWatched also decides whether she speaks up at the lids
    // below, so a change to it moves her in both places.
    bastionTerm: () => {
      // Tessop stands before it.
      if (isWatched()) return [];
      return areSleepersGone()
        ? tell('The screen is dark.', 'Somebody wrote on it with a finger: THEY ARE NOT HERE.')
        : tell('Six lines run across the screen, side by side.', 'Each of them is a child, breathing.');
    },
  },
  trivia: {
    cr_pillar1: pillar('cr_pillar1', 'It has heard both sides.', 'The first pillar. It knows you.'),
    cr_pillar2: pillar('cr_pillar2', 'The king polishes it, as far up as he can reach.', 'You pat the second pillar.'),
    cr_pillar3: pillar('cr_pillar3', 'It leans a little, to hear better.', 'The third one still leans.'),
    cr_pillar4: pillar(
      'cr_pillar4',
      "It's hollow. It has been called as a witness.",
      'You knock on the fourth. Still hollow.',
    ),
    cr_pillar5: pillar(
      'cr_pillar5',
      'Two children were measured on it. They grew at the same speed.',
      'Two rows of marks. You are as tall as the last ones.',
    ),
    cr_pillar6: pillar(
      'cr_pillar6',
      'On everything that matters, it agrees with the fourth one.',
      'The sixth pillar has nothing to add.',
    ),
    cr_pillar7: pillar('cr_pillar7', 'It has always wanted to be last.', 'Seven. You count them aloud.'),
    // This one weighs more than a pillar() can, so it asks in order and the first match wins. At
    // LV 2 the player is looked at, whatever b.oops says. At LV 1 b.oops decides between the bare
    // line and the one in the player's favor. A rescue goes before all of that, even at a high LV.
    cr_pillar8() {
      if (isRescue()) return think('The last pillar. It is off duty.');
      if (calcLV() > 1) return tell('The last pillar. It has no eyes. It looks at you anyway.');
      return tell(SAVE.data.b.oops ? 'The last pillar.' : 'The last pillar. It rules in your favor.');
    },
    // Only the x positions count here, not how far up or down anybody stands. With the player at
    // 100, a Gribb at 110 speaks, one at 120 leaves the window silent, and one at 130 is too far
    // off to matter.
    cr_window() {
      const somebody = instance('main', 'gribber')?.object;
      // Without a Gribb in the room the distance is Infinity, which fails both checks below and
      // leaves just the window.
      const distance = somebody ? Math.abs(player.x - somebody.x) : Infinity;
      // Being this near means that somebody exists, but TypeScript can't tell that from a number,
      // hence the question mark. A Gribb without a location counts as standing in gap 0.
      if (distance < NEAR) return nth(hidden, somebody?.metadata.location ?? 0);
      if (distance < BESIDE) return [];
      return isRescue()
        ? think('You can see the whole way back from here.')
        : tell("There's nothing behind this window but night. It shines anyway.");
    },

    ...sights({
      c_tr_wall: {
        beside: ['plain', 'Touch the glass beside it. We have never needed a key here.'],
        usual: ['The carpet stops at a wall, by a glowing pane of glass.', 'The handprint is your size.'],
      },
      throne: {
        remarks: [
          ['smirk', 'He sat on the edge, so that there was room for us.'],
          ['cocky', 'I was king for one afternoon. I abolished soup.'],
          ['smirkHappy', 'There is a caramel under the left arm. It has seniority.'],
          ['plainClosed', 'No. I shall stand.'],
        ],
        empty: 'A throne.',
        usual: ['A throne.', 'Only its front edge is worn.'],
      },
    }),
    // The order of these checks is the order of precedence. A dead screen beats everything, then
    // comes the rescue, and the glass asks for a hand only if neither those nor an end, a rewind
    // or b.backdoor has settled the matter.
    warningsign() {
      const { b } = SAVE.data;
      if (isVexalonOffAir()) return tell('OUT OF SERVICE.');
      if (isRescue()) return think('It has been unlocked.');
      if (isOver() || isAfterRewind() || b.backdoor)
        return tell('ACCESS GRANTED.', 'THERE IS NOTHING ELSE TO DO HERE.');
      // A pause of 50 puts {^50} before the closing {%}, so this line ends in
      // "READING...{^50}{%}". A pause of 0 leaves that tag out altogether. Both kinds of visitor
      // get this same beginning, and what follows depends on the route.
      const request = [...tell('ACCESS PENDING.', 'PLEASE PUT A HAND ON THE GLASS.'), read('READING...', 50)];
      if (!isKillingRoute())
        return [...request, read('ONE HUMAN.', 50), ...tell('{#c.backdoor}THE KING SAYS YES TO HUMANS.')];
      // The name breaks off at TAVR and has no pause, so that the override cuts in mid-word; don't
      // complete it. The counter goes up each time this list is built, and the value from before
      // is compared: 0 brings the remark, 1 and more do not. Merely calling this function
      // therefore uses the remark up. It is kept in SAVE.flag, apart from the SAVE.data that the
      // other checks here read.
      return [
        ...request,
        read('$(nameu). PRINCE TAVR'),
        ...tell('{#c.backdoor}OVERRIDE. FAMILY DOES NOT NEED A KEY.'),
        ...(SAVE.flag.n.ga_tavrinOverride++ < 1 ? dark(['furrow', 'He n-never took us off the list.']) : []),
      ];
    },
    /** One lid stands open. */
    bastionOpen: pager.create(0, tell('An open lid. Somebody made the bed behind it.'), tell('It is your size.')),
    bastion: pager.create(
      0,
      () => [
        ...tell(
          areSleepersGone()
            ? 'A glass lid. The pillow behind it still has a dent.'
            : SAVE.data.n.plot >= at.archiveEnd
              ? 'A glass lid. The child behind it yawns and feels for the handle.'
              : 'A glass lid. A child sleeps behind it and smiles.',
        ),
        ...(isWatched() && !areSleepersGone()
          ? tessop(['neutralSweat', "P-please don't knock. They'd hear it as thunder."])
          : []),
      ],
      tell('A name is written on the lid, by hand, and very neatly.'),
    ),
  },
};

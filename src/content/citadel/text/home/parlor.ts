// The rooms in which a family would be together.
import {
  hasGoneOnKilling,
  hasTooMuchGoneWrong,
  haveAllFled,
  isKillingRoute,
  isRescue,
} from '#content/common/story/run';
import { calcLV } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { isAlone } from '../../story';
import { look, plain, sight, sights, tavrin, tell, think } from '../lines';
import { bookshelf } from './books';

/** A seat at the table, and what it is when nobody can sit there anymore. */
const seat = (rescued: string, alone: string, thing: string, turn: string) => () => {
  // The run is asked when the chair is looked at, not when `parlor` is built, since `seat` hands
  // back a function. A rescue is tested first, so its words win even if `isAlone()` holds as well.
  if (isRescue()) return think(rescued);
  // Alone, the player gets a single line and `turn` is left out. For the first chair `alone` and
  // `thing` are the same words, 'A small chair.', so the remark about leaning back on two legs is
  // all that differs.
  return isAlone() ? tell(alone) : look(thing, turn);
};

/**
 * Kept apart from the other kitchen sights because `c_ak_teacheck` decides first whether the
 * ordinary teapot is shown at all. That is why it has no `empty` words, as the sink and the stove
 * do: the killing cases are answered before `pot` is called.
 */
const pot = sight('c_ak_teacheck', {
  remarks: [
    ['smirkHappy', 'Its lid rattles like a waltz. I wrote a whole song on that.'],
    ['plain', 'He pours the first cup for whoever is late.'],
    ['furrow', 'I was l-late. He must have made a great many.'],
    ['plainClosed', 'It is still warm. Do not tell me how.'],
  ],
  moving: ['The teapot.', 'It gets to come along and steams with pride.'],
  usual: ['A teapot, full enough for four.', 'He has never learned to make less.'],
});

/** The lid is a switch. */
const turn = plain('human}{#c.switch2', '(', ')');

/**
 * Entries are either finished lines or functions that read the save when called. No function uses
 * `this`, so they still work after being spread into `home.trivia`. There `bedrooms` and the
 * visitors are spread later, and would replace an entry of the same name.
 */
export const parlor = {
  c_af_window() {
    if (isRescue()) return think('The city is dark. Nobody forgot a lamp.');
    // Has to stand before the next test, which also matches a killing route and would swallow it.
    // On that route with `armaloop` set the lamps blink; without it, nobody is out.
    if (isKillingRoute() && SAVE.data.b.armaloop) return tell('The city. Every lamp is blinking.');
    if (isKillingRoute() || hasGoneOnKilling() || haveAllFled()) return tell('The city. Nobody is out.');
    return look('A window over the city.', 'He counts the lamps from here and is pleased every time.');
  },
  c_af_couch: tell('A couch. It faces the rug, as if a film were about to start.'),

  c_al_bookshelf: bookshelf,
  c_al_chair1: seat(
    "His chair. He doesn't sit down.",
    'A small chair.',
    'A small chair.',
    'Somebody leaned back in it until two legs were enough.',
  ),
  // Not made with `seat`, because this chair has one case more. `isAlone()` comes before the
  // killing route, so Tavrin claims the chair only on a killing route where the player is not
  // alone.
  c_al_chair2() {
    if (isRescue()) return think('Her chair. She took the cushion.');
    if (isAlone()) return tell('A chair with a cushion. Nobody sits there now.');
    if (isKillingRoute()) return tell('A chair with a cushion. Tavrin says it is his now.');
    return look('A chair with a cushion.', "It's pulled out a little, as if she'd just gone for flour.");
  },
  c_al_chair3: seat(
    "The king's chair. Your feet don't reach the floor.",
    "The king's chair. It faces the others.",
    "The king's chair.",
    'It is as small as the others. He sits very still.',
  ),
  c_al_chair4: seat(
    'The fourth chair. You know whose it is.',
    'The fourth chair.',
    'The fourth chair.',
    'The others are dusted every day. This one is dusted twice.',
  ),

  c_ak_teacheck() {
    const { b } = SAVE.data;
    // A rescue settles it at once, whatever the other two tests would say. Otherwise either kind
    // of killing leads past the ordinary teapot to the lid below.
    if (isRescue() || (!isKillingRoute() && !hasGoneOnKilling())) return pot();
    // The flag is only read here. While it is unset, the answer is one flat list: first the
    // teapot, then the turning of the lid, whose line carries the `c.switch2` mark from `turn`.
    // Once it is set, that mark is no longer handed out.
    return b.c_state_switch2
      ? tell('The lid is on backward. It stays that way.')
      : [...tell('A teapot. The lid turns the wrong way.'), ...turn('You turn it. It clicks.')];
  },
  ...sights({
    c_ak_sink: {
      remarks: [
        ['smirk', 'We had a ladder for this. It was a drawer.'],
        ['cocky', 'I did the dishes once. It was discussed for weeks.'],
        ['plain', 'You may wash. I shall conduct.'],
      ],
      empty: 'One cup, still in the water.',
      moving: ['The sink.', 'For once there are eleven cups in it.'],
      usual: ['The sink.', 'One cup, washed, dried, and put back where it will be needed.'],
    },
    c_ak_stove: {
      remarks: [
        ['smirkHappy', 'She taught him one dish. He keeps improving it.'],
        () =>
          SAVE.flag.n.genocide_milestone < milestone.tessopFound
            ? ['ohReallyClosed', 'It needed no improving.']
            : ['furrow', 'I have s-seen this flame go out. So have you.'],
        ['smirk', 'You could put the kettle on. I could watch.'],
      ],
      empty: 'The smallest flame is burning.',
      moving: ['The stove.', 'Osbrick has taken command of it.'],
      usual: ['The stove.', 'The smallest flame is on, in case you come in cold.'],
    },
    c_ak_trash: {
      rescued: 'The trash can is empty. No tea last night. He slept.',
      usual: ['Tea leaves, in the trash.', 'He reads them before he throws them out. They say: tea.'],
    },
    c_ah_door: {
      rescued: 'It is open. Behind it there is one chair, and the view.',
      remarks: [
        ['plain', 'It was hers. She sang in there when she thought we were asleep.'],
        ['smirkHappy', 'We were never asleep.'],
        ['plainClosed', 'Leave it open.'],
      ],
      empty: 'A locked door.',
      moving: ['This door is open, for the first time.', 'The king is airing the room. He knocked first.'],
      usual: ['A locked door.', 'The carpet in front of it is worn, and so is the spot where he knocks.'],
    },
  }),

  // The first test that fits gives the answer, so the order is a ranking: rescue, killing route, a
  // high level, a run gone wrong, a shortcut, and then the plain reflection.
  c_ah_mirror() {
    if (isRescue()) return tavrin(['hmmOkayICanKindaSeeWhereYouCominFrom', 'There. That is what I was looking for.']);
    if (isKillingRoute()) return tell('...');
    // Level 15 is the first to get this. At 14 the test fails and the mirror goes on to ask how
    // the run has gone.
    if (calcLV() > 14) return tell('You know that face.', 'It looks away first.');
    if (hasTooMuchGoneWrong()) return tell('A mirror.');
    if (SAVE.data.b.ultrashortcut || SAVE.data.b.ubershortcut) return tell("It's you. You were quick.");
    return tell("It's you. The mirror hangs low, for a prince.");
  },
};

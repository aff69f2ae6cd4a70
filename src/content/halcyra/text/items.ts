/*
 * Gives the items of Halcyra their names, notes and the words for using and dropping them. Small
 * builders at the top wrap the common ones for food, weapons and armor, and the table of items is
 * put together from both. Many words are functions, so the save, the room and the fight are looked
 * at when an item is used and not at loading. An empty list means that somebody else does the
 * talking: an opponent, or b_use, which speaks for the things from the armory once a target is
 * picked. Dropping the doll is the exception among all these words, since it can also write to the
 * save.
 */
import {
  hasTooMuchGoneWrong,
  isCaptainMissed,
  isKillingRoute,
  isPlayerCruel,
  isRescue,
} from '#content/common/story/run';
import {
  armor,
  edible,
  food,
  isBleak,
  isNear,
  item,
  minds,
  slowing,
  type Words,
  weapon,
} from '#content/common/text/items';
import { battler, instance } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { sullimoop, tavrin, tell, tessop, think } from './lines';

/** When there is nobody left to be pleased, things are only used up. */
const isGrim = () => isBleak() || hasTooMuchGoneWrong();

/**
 * Returns one string, while think and tell return lists. It goes into a list as it is, and
 * spreading it would take it apart into letters.
 */
const inStory = (line: string) => `<32>{#p/story}* ${line}`;

/** It is eaten, and the narration says what of it stays. */
const devour = (use: string, after: string) => () => [...think(use), ...(isGrim() ? [] : tell(after))];

/**
 * The words come without effect and use, because roll supplies use itself. The last parameter is
 * not the effect of Words but the line shown in a fight. With the fight active, Hero Roll gives
 * the shield line and then "DF up for this turn!", and outside of one only the bite. This is text
 * alone: the DF has to be changed elsewhere.
 */
const roll = (words: Omit<Words, 'effect' | 'use'>, bite: string, raise: string, effect: string) =>
  edible({ ...words, use: () => (battler.active ? [...think(raise), inStory(effect)] : think(bite)) });

/** Five bites of light, each of them a little weaker. */
const filament = (name: string, note: string, use: string, drop: string) =>
  food({ name, short: 'Filament', note, use, spare: `${use} You glow anyway.`, drop });

/** Something out of the armory, for one opponent. */
const relic = (name: string, note: string, bleak: string, take: string, idle: string, drop: string) =>
  item({
    name,
    effect: 'Old',
    bleak,
    note: `${note} It only works in a fight.`,
    // In a fight this stays silent, because an opponent has to be picked first and the words then
    // come from b_use. Words here as well would tell the same thing twice. Outside a fight the
    // item is just taken out and put away.
    use: () => (battler.active ? [] : think(take, idle)),
    drop,
  });

/** No words, if the picked opponent has an answer of its own. */
const aim = (take: string, idle: string) => () =>
  battler.volatile[battler.targetOverride ?? 0]?.opponent.metadata.reactOld ? [] : think(take, idle);

/** Whether an opponent wants to have the item, and has words of its own for it. */
const isWanted = (...marks: string[]) => !isKillingRoute() && marks.some(minds);

/**
 * The rooms in which the radio plays. The names are compared exactly with game.room, so a renamed
 * room would only make the radio hiss.
 */
const docks = ['a_lookout', 'f_taxi', 's_taxi', 'w_wonder'];

/** The dummy in Nereth's yard doesn't want a doll. */
const hasDummy = () => game.room === 'f_nereth' && instance('main', 'f_dummynpc');

/** Everybody has a word for the doll. */
function showDoll(): string[] {
  // The first place that fits speaks, and the rest are skipped. Tessop comes before the dummy, the
  // dummy before Sullimoop's machine, and the last line is for everywhere else. These words follow
  // "You look at the doll.", so an empty list is a fine answer.
  const { b, n } = SAVE.data;
  if (isNear('tessop')) return tessop(['FR', 'You brought HER?']);
  if (hasDummy()) return tell("The dummy looks away. It looks back. It's not looking.");
  // All three have to hold for the machine to answer: no killing route, no a_state_sullidecline,
  // and a plot that isn't exactly captainHunts. The plot is compared for being that one value, not
  // for being before or after it.
  const isIn = !isKillingRoute() && n.plot !== at.captainHunts && !b.a_state_sullidecline;
  if (game.room === 'f_moopy' && isIn)
    return sullimoop("This is Sullimoop's answering machine. If you brought a doll: I'm not jealous.");
  // When things are grim, the look at the doll ends without a feeling. The empty list leaves just
  // the line that came before.
  return isGrim() ? [] : tell('You hold it a little longer than you meant to.');
}

function leaveDoll(): string[] {
  // Tessop takes precedence over the dummy here, just as in showDoll, so the doll goes to the same
  // one who spoke about it.
  if (isNear('tessop')) {
    // Fetching these words changes the save. So the drop text of the doll may only be asked for
    // when she is really being put down, and asking early, for a preview, would already mark her
    // as given. The dummy in the yard gets no such mark.
    SAVE.data.b.mewget = true;
    return tessop(
      ['cutscene3', 'You put her down. Here. Next to me.'],
      ['WTF2', 'Is that... is she for me? Ninety percent say no. I say yes!'],
      ['cutscene2', "Th-thank you. I'll keep her in the box. I'll look at the box."],
    );
  }
  // Anywhere else nobody takes the doll, and only the line about putting her down remains.
  if (!hasDummy()) return [];
  // The dummy talks itself into it line by line, so the order carries the joke. Only the last line
  // depends on the save, because it would make no sense to keep a secret from a captain who is
  // gone.
  return tell(
    "The dummy says it doesn't want that.",
    "It says it's a fighter. It has no use for a doll.",
    'It asks whether the doll blinks.',
    'It says it was just asking.',
    'It says dolls take up room.',
    'It moves over a little.',
    isCaptainMissed()
      ? "It says fine, she's sweet. This yard has been too quiet."
      : "It says fine, she's sweet. Don't tell the captain.",
  );
}

/** Tessop sees it happen to her own drink. */
const aghast = (line: string) => `<25>{#p/tessop}{#g/tessopOhGodNo}* ${line}`;

/** Tessop has strong feelings about drinks and floors. */
const soda = {
  ...edible({
    name: 'Orange Soda',
    note: 'Out of a fridge full of it.',
    // Replaces nothing but the mood of drinking: a player who isn't cruel gets one line, wherever
    // they are, and Tessop keeps quiet.
    use() {
      if (!isPlayerCruel()) return think('You drink the soda. It tickles behind the eyes.');
      // The crushed can has up to three parts. In a fight the second one shows the gain: with an
      // at_bonus of 2 it says "AT up by 10!", but the number is only shown here, not added to
      // anything. Outside a fight the remark comes from think, whose first line is picked because
      // this place in the list takes a single string. Tessop's lines follow only if she is near.
      return [
        ...think('You drink the soda. You crush the can.'),
        battler.active ? inStory(`AT up by ${8 + battler.at_bonus}!`) : think("There's nobody here to see it.")[0],
        ...(isNear('tessop')
          ? [
              aghast('That was a can. It was round.'),
              ...tessop(
                ['smileSweat', 'It was a very round can. That was the good thing about it.'],
                ['uhButHeresTheDeal', "I'll just stand way over here."],
              ),
            ]
          : []),
      ];
    },
    drop: '',
  }),
  // Stands after the spread of edible, so it replaces the drop given there. In front of the spread
  // it would be lost. It is a function because Tessop may or may not be near when the can is put
  // down.
  drop: () => [
    ...think('You put the soda down. It rolls to the lowest spot in the room.'),
    ...(isNear('tessop')
      ? tessop(['FR', "You're leaving it? Full?"], ['FR', "I'll come back for it. I know where it rolls."])
      : []),
  ],
};

/**
 * The keys are the items' own ids and end up at the top level of the Halcyra text, not under
 * a_halcyra. The filament is five items, one for each number of licks left, so its name and note
 * are never worked out from a counter. Those ending in _x are separate items as well and share no
 * words with their namesakes. A use given as think(...) is fixed at loading, while devour and the
 * arrow functions decide when it happens.
 */
export const items = {
  i_qox_radio: item({
    name: 'VXO Radio',
    short: 'Radio',
    effect: 'First prize',
    note: 'It only works where the boat stops.',
    bleak: 'A radio. It waits for a boat.',
    // An opponent who wants the radio comes first and gets an empty list, so that its own words
    // stand alone. Next comes the room: outside the docks the radio only hisses. The starting and
    // stopping sounds are left for a dock where no opponent has claimed it.
    use() {
      if (isWanted('reactQOX')) return [];
      if (!docks.includes(game.room))
        return think('You turn the radio on.', 'It just hisses. Try it again where the boat stops.');
      return [...think('You turn the radio on.'), '<32>{#p/event}{#a.radiostart}* ...', '{*}{#a.radiostop}{%}'];
    },
    drop: 'You put the radio down. It thanks you for listening.',
  }),
  i_qox_fireworks: item({
    name: 'VXO Fireworks',
    short: 'Fireworks',
    effect: 'Second prize',
    note: 'Do not use indoors, outdoors or here.',
    bleak: 'Fireworks. It takes two to watch.',
    // Shares the mark reactQOX with the radio, so an opponent who answers to one answers to both.
    // Otherwise the fireworks are put away again, and they are not used up in these words.
    use: () =>
      isWanted('reactQOX')
        ? []
        : [...think('You look for the end to light.'), '<32>* (There are three. You put them away again.)'],
    drop: 'You put the fireworks down. You take a few steps back.',
  }),
  i_qox_purrla: {
    ...item({
      name: 'Purrla Doll',
      short: 'Purrla',
      effect: 'Third prize',
      note: '',
      // Either mark is enough: an opponent with reactPurrla and no reactQOX still silences the
      // usual words. On the killing route isWanted is false for everyone, so the player's own look
      // at the doll is told instead.
      use: () => (isWanted('reactQOX', 'reactPurrla') ? [] : [...think('You look at the doll.'), ...showDoll()]),
      drop: '',
    }),
    battle: { name: 'Purrla', description: 'Third prize. Everybody wants it.' },
    info: tell('"Purrla Doll" (Third prize)\n* Everybody wants it. Nobody says why.'),
    // Like battle and info above, this comes after the spread and so wins over what item was
    // given. It has to be a function, because leaveDoll can write to the save and must not run
    // while the table is being built.
    drop: () => [...think('You put the doll down. It keeps smiling at you.'), ...leaveDoll()],
  },

  i_galaxelle: food({
    name: 'Galaxelle',
    note: 'A cake with a night sky on it.',
    use: 'You eat the sky first.',
    spare: 'You just wanted the stars. You eat the rest to be fair.',
    drop: 'You put the cake down. It gets dark there.',
  }),
  i_legendary_hero: roll(
    {
      name: 'Hero Roll',
      note: 'In a fight it shields you, too.',
      drop: 'You lay the roll to rest.',
    },
    'You eat the roll. It would have wanted that.',
    'You hold the roll up like a shield.',
    'DF up for this turn!',
  ),
  i_dazzlebun: {
    ...edible({
      name: 'Dazzlebun',
      note: 'It has been polished.',
      use: devour('You eat the bun. You can see yourself do it.', 'Your teeth are very clean now.'),
      drop: '',
    }),
    // The moth is left out when things are grim, as is the second line of eating the bun in
    // devour. Both ask isGrim() at the time, so the bun can be cheerful early on and silent later.
    drop: () => [...think('You put the bun down.'), ...(isGrim() ? [] : tell('It dazzles a moth.'))],
  },
  i_face_steak: food({
    name: 'Portrait Steak',
    short: 'Steak',
    note: 'It looks like Vexalon. His best side.',
    use: 'You eat the steak. It smiles to the last bite.',
    spare: 'You eat the steak. You did it for the look on its face.',
    drop: 'You put the steak down, face up.',
  }),
  i_galaxelle_x: edible({
    name: 'Galaxelle?',
    note: 'A cake with a night sky on it. No stars.',
    use: think('You eat the cake. It was cold in the middle.'),
    drop: 'You put the cake down and take your wish with you.',
  }),
  i_legendary_hero_x: roll(
    {
      name: 'Hero Roll?',
      note: 'It runs away from fights.',
      drop: 'You put the roll down. It makes a run for it.',
    },
    'You eat the roll. It fights back.',
    'You hold the roll up. It hides behind you.',
    'DF down for this turn!',
  ),
  i_dazzlebun_x: edible({
    name: 'Dazzlebun?',
    note: 'It has been polished. With polish.',
    use: think('You eat the bun. It tastes like table.'),
    drop: 'You put the bun down. It reflects on you.',
  }),
  i_face_steak_x: edible({
    name: 'Portrait Steak?',
    short: 'Steak?',
    note: "It isn't smiling.",
    use: think('You eat the steak. It watches you do it.'),
    drop: 'You put the steak down, face down.',
  }),
  i_trash: item({
    name: 'Trash',
    effect: '?? HP',
    note: 'Some of it is lunch.',
    use: devour("You eat the part that's lunch.", "It wasn't lunch. It was good, though."),
    drop: 'You throw the trash away.',
  }),

  i_laser: weapon({
    name: 'Laser',
    note: 'Six beams. You aim them one by one.',
    use: think('You take the laser. It aims at you first, to be fair.'),
    drop: 'You put the laser down. It lights up a good piece of floor.',
  }),
  i_laser_x: weapon({
    name: 'Laser?',
    note: "It's a lamp with a grudge.",
    use: think('You take the laser. It takes a while to get angry.'),
    drop: 'You put the laser down. It sulks in red.',
  }),
  i_visor: armor({
    name: 'Visor',
    note: 'You get twice as long to aim.',
    use: think('You put the visor on. The world turns orange.'),
    drop: 'You take the visor off. The world turns back.',
  }),
  i_visor_x: armor({
    name: 'Visor?',
    note: 'Orange foil, and a strong will.',
    use: think('You put the visor on. The world turns orange, and blurry.'),
    drop: 'You take the visor off. It keeps your eyebrow.',
  }),

  i_filament: filament(
    'Filament (5)',
    'A candy that glows. Five licks left.',
    'You lick the filament. Your tongue lights up.',
    'You put the filament down. Moths take an interest.',
  ),
  i_filament_use1: filament(
    'Filament (4)',
    'A candy that glows. Four licks left.',
    'You lick the filament. You could read in the dark.',
    'You put the filament down. It flickers after you.',
  ),
  i_filament_use2: filament(
    'Filament (3)',
    'A candy that glows a little. Three licks left.',
    'You lick the filament. It hums along.',
    'You put the filament down. The hum goes on.',
  ),
  i_filament_use3: filament(
    'Filament (2)',
    'A candy that remembers glowing. Two licks left.',
    'You lick the filament. It gives you a spark.',
    'You put the filament down. It keeps one spark for itself.',
  ),
  i_filament_use4: filament(
    'Filament',
    "It's mostly wire now. One lick left.",
    'You lick the wire clean. It goes out.',
    'You put the wire down. It was almost done.',
  ),
  i_tablaphone: weapon({
    name: 'Tablaphone',
    note: 'As big as a pan. Gives back a few lost HP.',
    use: think('You pick the tablaphone up with both hands. It needs a third one.'),
    drop: 'You put the tablaphone down. That was a loud goodbye.',
  }),
  i_sonic: armor({
    name: 'Sonic Scarf',
    note: 'Now and then a hit heals you.',
    use: think('You put the scarf on. It seems to be in a hurry.'),
    drop: 'You take the scarf off. It waves goodbye.',
  }),
  i_mystery_food: food({
    name: 'Mystery Dish',
    short: 'Mystery',
    note: 'The cook would like to know, too.',
    use: 'You eat the dish. It was soup all along. Or a napkin.',
    spare: 'You eat the dish, out of curiosity. It was curious, too.',
    drop: 'You put the dish down. It stays a mystery.',
  }),
  i_super_pop: edible({
    name: 'Super Pop',
    note: "Slows a fight way down. Outside of one, it's pop.",
    use: slowing({
      drink: 'You drink the pop. It takes the long way around.',
      idle: "It would slow a fight down. There's no fight.",
      begins: 'Time slows to a stroll and looks at the view.',
      effect: '<32>{#p/story}* FOCUS up for two turns!',
      slowed: 'Time can go no slower. It would have to sit down.',
    }),
    drop: 'You put the pop down. It will get there.',
  }),

  i_old_gun: relic(
    'Old Gun',
    'Its label says LAST RESORT.',
    'It is less handy than it looks.',
    "You take the gun out. It's heavier than it looks.",
    'You put it away again.',
    'You put the gun down. Your hand stays curled for a while.',
  ),
  i_old_bomb: relic(
    'Old Bomb',
    'The fuse has been knitted.',
    'It is less calm than it looks.',
    "You take the bomb out. It's round, and a little sorry.",
    'You put it away, right side up.',
    'You put the bomb down, very slowly.',
  ),
  i_old_spray: relic(
    'Old Spray',
    'For walls and bad moods.',
    'It is less sweet than it smells.',
    'You shake the spray. It rattles. You like the rattle.',
    'You spray the air. The air was fine.',
    'You put the spray down. It sneezes.',
  ),

  i_corndog: food({
    name: 'Corn Dog',
    note: 'Gribb said it was the last one. He always says that.',
    use: 'You eat the corn dog down to the stick.',
    spare: 'You eat the corn dog. You were just going to hold it.',
    drop: 'You put the corn dog down. It stays. Good dog.',
  }),
  i_corngoat: {
    ...edible({
      name: 'Corn Goat',
      note: "It's a corn dog that's been places.",
      // Tavrin's remark is added only when he is along. In all other cases beside returns an empty
      // list, and the line about eating stands by itself.
      use: () => [
        ...think('You eat the corn goat. It ate some of you first.'),
        ...beside(['ohReally', 'It had horns. I have horns. I shall not think about it.']),
      ],
      drop: '',
    }),
    // The same pattern for putting it down. The empty list from beside disappears in the spread,
    // so no check is needed here.
    drop: () => [
      ...think('You put the corn goat down. It climbs something.'),
      ...beside(['furrow', 'Let it go. It knows the mountains.']),
    ],
  },
  i_moon_pie: food({
    name: 'Moon Pie',
    note: 'It came on a drone. Somebody saved it for a big day.',
    use: 'You eat the moon pie. You save the wrapper.',
    spare: 'You eat the moon pie. It was a big day anyway.',
    drop: 'You put the moon pie back on the floor. Somebody will have a big day.',
  }),
  i_orange_soda: soda,
  i_demise: edible({
    name: 'Last Order',
    note: 'On the house. The house insists.',
    use: think('You eat what you were given.'),
    drop: 'You leave the tray. You keep the receipt.',
  }),
};

/** Tavrin comments on goats, on the way back through the empty rooms. */
function beside(line: Parameters<typeof tavrin>[0]): string[] {
  // Both conditions have to hold: the rescue is on and freedom is not yet set. Once freedom is set
  // he stops commenting, even though isRescue() may still be true. The result is always a list,
  // which the corn goat relies on when it spreads it.
  return isRescue() && !SAVE.data.b.freedom ? tavrin(line) : [];
}

/** What the player does with things out of the armory, once an opponent has been picked for them. */
export const b_use = {
  old_spray: aim('You spray until it hisses.', 'The air smells like pine. The fight goes on.'),
  old_gun: aim('You pull the trigger. It says PLEASE RENEW YOUR LICENSE.', 'You put it away.'),
  old_bomb: aim("You light the fuse. It's good wool. It goes out.", 'You put the bomb away.'),
};

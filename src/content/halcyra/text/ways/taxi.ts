/*
 * Asks where the boat should go and holds the ferryman's talk for the trip. The menu is put
 * together from `docks` whenever it is called, because it depends on the room that the player is
 * in at that moment. The remarks are different: they go into a single pager that is created as the
 * module loads, so whatever place it keeps is shared by everyone who uses it. The remaining lines
 * are fixed, apart from the prepaid ride, which asks again on each call.
 */
import { pager } from '#framework';
import { game } from '#game/core';
import { ask, resident } from '../lines';

/** Where the boat docks, in the order of the answers. */
const docks = { w_wonder: 'Outlands', s_taxi: 'Brumewick', f_taxi: 'Foundry', a_lookout: 'Halcyra' };

/** What Pirran, the ferryman, says to nobody in particular. He knows something about every dock. */
const remarks = [
  resident('The Outlands are damp behind the ears.', 'You get used to it. The ears never do.'),
  resident('The dock in the Outlands leaks. No one has found out what.'),
  resident('Brumewick is nine parts fog.', 'The tenth part is wet socks.'),
  resident("I hung up my umbrella to dry in Brumewick. It's been there since spring."),
  resident('The Foundry drips upward.', "I've stopped asking."),
  resident("At the Foundry the planks are warm. That's the steam. Or someone sat there."),
  resident('Halcyra is the driest dock of all.', "It's only damp with applause."),
  resident("In Halcyra they clap when I dock. I think there's a sign for it."),
  resident('The umbrella is for the lantern. It catches cold so easily.'),
  resident('I used to row.', 'Then they took the water away.'),
  resident('A boat, a ferryman and a river. Two out of three is a living.'),
  resident('Are you seasick?', "That's too bad. There's no sea."),
  resident('Once I had a fare who talked the whole way.', 'It was me. I had the day off.'),
  resident('That star over there is wet. You can tell by the shine.'),
  resident("Don't lean out. I don't know what's down there. I never looked."),
  resident('My mother was a ferry captain.', 'My father got off at every stop.'),
  resident("On your left there's nothing.", 'On your right is the good side of it.'),
  resident("It's a fixed price.", 'It was broken for years.'),
  resident("If it ever rains, I'm the one who was right."),
  resident("Your boots squeak. That's the nicest thing I've heard all week."),
  resident('I counted the stars once. One of them was my lantern.'),
  resident('There was a fish here. I threw it bread.', "I think it's bread now."),
  resident('Other people bring an umbrella.', 'I bring the weather.'),
  resident('The best dock is always the next one.', "Then you get there, and it's this one."),
  resident("You'll have damp feet for a day.", "That's part of the service."),
  resident('I used to hum around the bends. Then they straightened the river.'),
  resident('No one waves from a dock anymore.', 'You could start.'),
];

/** Pirran and his boat. */
export const taxi = {
  // The answers follow the order in which `docks` is written, since string keys like these keep
  // their insertion order. In `f_taxi` they read Outlands, Brumewick, Cancel, Halcyra: the current
  // dock gives up its name but keeps its place, so the others don't move. In a room that isn't a
  // key of `docks`, all the names appear and there is no Cancel. Moving an entry in `docks`
  // therefore moves the answer too, and whoever reads the answer by its position has to follow.
  riverboi1: () =>
    ask(
      resident('Pirran, river taxi. The river is late.', "Mind the gap. It's most of the trip."),
      'Where to?',
      ...Object.entries(docks).map(([room, name]) => (room === game.room ? 'Cancel' : name)),
    ),
  riverboi2: pager.create(2, ...remarks),
  /** For a player who has been left behind by everybody. */
  riverboi2x: resident("You're my only fare this year.", 'I could have gone, too. But then who would have been late?'),
  /** Somebody has paid Pirran to take the player past Nereth. */
  riverboi3: () =>
    ask(resident('Someone already paid for you. In very small coins.', "I can't stop on the way."), 'Get in?'),
  riverboi4: resident('The river has closed. I heard it click.', 'I stay with the boat. It gets damp on its own.'),
};

/*
 * Carries the choice of a drink from the offer to the first sip. The drinks are known by their
 * position alone: the labels, the remarks in `nrtdate20`, the acceptances in `nrtdate22` and the
 * talk in `nrtdate23` are parallel lists and must keep one order. Their entries differ in kind:
 * those of `nrtdate20` and `nrtdate23` are functions to be called, while those of `nrtdate22` are
 * finished lines. Of all the drinks, water alone reads `nereth_respecc`, since it recalls how the
 * fight ended.
 */
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { nereth, osbrick } from '../lines';

/** In the order of the drinks: water, punch, cocoa, tea, and the sugar that nobody can drink. */
export const drinks = {
  nrtdate15: nereth(
    ['beingAwesomeForTenMinutesStraight', 'You SAT! First verse, done! You were born for this!'],
    ['imOntoYouPunk', 'Second verse: a DRINK! No, stay there. A guest never fetches.'],
    ['laughcrazy', 'A guest POINTS! Here! Catch!'],
  ),
  nrtdate16: nereth(['wtfbro', '...'], ['sweating', 'The table is fine. BOTH halves are fine.']),
  nrtdate17: nereth(['theHell', 'The CUP! I have it! I HAVE it!']),
  nrtdate18: nereth(['whatevs', 'I had it.'], ['imOntoYouPunk', 'So! Take the spear. Whatever you point at is YOURS.']),
  nrtdate19x: 'Left and right turn the spear.',
  // Position 2 is cocoa here, and so `nrtdate20[2]`, `nrtdate22[2]` and `nrtdate23[2]` are about
  // cocoa, too. Sugar has to stay last: it has a label and a remark, but the other two lists stop
  // after four, and index 4 would give undefined there. A new drink therefore goes in before it,
  // at the same place in all four lists.
  nrtdate19y: () => ['[Z] Water', '[Z] Punch', '[Z] Cocoa', '[Z] Tea', '[Z] Sugar'],
  nrtdate20: [
    () =>
      SAVE.data.b.nereth_respecc
        ? nereth(
            ['sus', 'Water. After a fight like OURS?'],
            ['pensive', 'I put that one on the floor, for whoever falls over first.'],
          )
        : nereth(
            ['sweating', 'Water. Like the one you brought me.'],
            ['pensive', 'I put it by itself. It looked strange next to the others.'],
          ),
    () =>
      nereth(
        ['laughcrazy', 'PUNCH! I make it myself, and the name is a DESCRIPTION!'],
        ['whatevs', 'The cup is dented on the inside.'],
      ),
    () =>
      nereth(['uwu', 'Cocoa. With the small marshmallows.'], ['grr', 'My guards think I drink hot GRAVEL. Let them.']),
    () =>
      nereth(
        ['pensive', "Tea. I don't like tea. Someone else likes it, so I always have some."],
        ['sweating', "She's never been here. It's just in CASE."],
      ),
    () => nereth(['dafuq', 'That is SUGAR.'], ['whatevs', "You can't drink it. I've tried. I was a cadet."]),
  ],
  // The question names no drink, so one text does for whatever the spear points at; the remark
  // from `nrtdate20` has to come first to say what "this one" is. A yes has an acceptance to go
  // with it for the first four drinks, not for the sugar.
  nrtdate21: () => [choicer.create('* (Ask for this one?)', 'Yes', 'No')],
  nrtdate22: [
    nereth(['uwu', "Water it IS! And I'M the one who carries it!"]),
    nereth(['laughcrazy', 'PUNCH it is! Hold on to your chair!']),
    nereth(['happyTomato', 'COCOA it is! And I have one, too, because no one is LOOKING!']),
    nereth(['beingAwesomeForTenMinutesStraight', "Tea it IS! I know how it's done! I read the box! OFTEN!"]),
  ],

  /** For once nothing flies. */
  nrtdate23: [
    () =>
      SAVE.data.b.nereth_respecc
        ? nereth(
            ['pensive', "It tastes like nothing. I've had it all my life and never noticed."],
            ['uwu', "This is the first time I've had it WITH someone."],
          )
        : nereth(
            ['pensive', 'I lay there and thought: so this is the last line. It was BAD.'],
            ['uwu', 'And then it was wet.'],
          ),
    () =>
      nereth(
        ['whatevs', "You're crying. Everyone cries. That's the ginger."],
        ['uwu', "Osbrick can't even SWALLOW. He had three cups, for me."],
      ),
    () =>
      nereth(
        ['uwu', 'You hold it with both hands. So do I, when the door is locked.'],
        ['pensive', 'I forgot to lock it today.'],
      ),
    () =>
      nereth(
        ['pensive', 'She lets hers get cold. She has to explain something first.'],
        ['uwu', 'I never understand a word. I could listen all DAY.'],
        ['angryTomato', 'As a friend! As a friend of TEA!'],
      ),
  ],
  nrtdate24: [
    ...nereth(['sus', "It's quiet."]),
    ...osbrick(['nyeh', 'THIS IS NOBODY. IS IT GOING WELL?']),
    ...nereth(['uwu', "It's going well, Nobody!"], ['sweating', "It's... What do people DO, after it goes well?"]),
    ...nereth(['laughcrazy', 'THIRD VERSE! DINNER!']),
  ],
};

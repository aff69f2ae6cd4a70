import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { think } from '../lines';

/** On the way home: before the phone rings, and when a dog has come in. */
export const calls = {
  story: {
    aboard: () => [
      ...think('It is a small ship. The king packed a blanket.'),
      ...(SAVE.data.b.oops ? [] : think('It smells like tea.')),
      ...think('Behind the ship, the outpost gets smaller. You do not see its last light go out.'),
    ],
    /** Those who call have had time to get used to who is missing. */
    underway: think('It is a long way home. After a while you stop counting the nights.'),
    /** Whoever calls has a message to leave. */
    unanswered: think('You let it ring. The machine picks up.'),
    /** How Quenby, the dog, comes in if he is king. */
    majesty: [
      '<25>{#p/basic}* It is His Majesty the King. He has come in through the airlock.',
      "<25>* He isn't wearing his crown. It slides over his nose.",
    ],
    /** What Quenby looks like from the side. */
    brush: '<25>* You could sweep a floor with him. He has heard that one before.',
    /** Where one of the dogs who guarded the road is dead. */
    otherDog: "<25>{#p/basic}* One line is about a dog. He doesn't read it out.",
    /** Where too many are missing, Quenby has nothing to praise. */
    namesOnly: [
      '<25>{#p/event}{#x1}* Woof.',
      '<25>{#p/basic}* A small white dog has come in through the airlock.',
      '<25>* He has kept a list since the crash. By now it is mostly names.',
      "<25>* He doesn't read them out.",
    ],
    /** Somebody else has been there first. */
    tooLate: [
      '<25>{#p/event}{#x1}* Woof?',
      '<25>{#p/basic}* A small white dog has come in through the airlock.',
      '<25>* He has brought his list of everything you did.',
      '<25>* There is nobody left to read it to.',
    ],
    petDog: () => [choicer.create('* (He looks at you. Pet him?)', 'Yes', 'No')],
    /** By whether Quenby was petted. */
    settled: [
      ...think('He leans against your leg. He stays there all the way.'),
      ...think('He lies down beside you anyway.'),
    ],
  },
};

// Osbrick and Nereth have taken a few days off, and don't know how that is done.
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { childEvac, iRespeccYourVilliany } from '../../story';
import { nereth, osbrick } from '../lines';

/** Whether a guest who should be at breakfast isn't. */
const areMissing = () => world.population_area('s') < 6 || world.population_area('f') < 6 || childEvac();
/**
 * Goes by the plot alone and includes at.coreEnd itself. Both parts of Nereth's talk ask it first.
 */
const isShowOver = () => SAVE.data.n.plot >= at.coreEnd;
/** Whether Osbrick has had to hear something about the player. */
const isHurt = () => SAVE.data.b.a_state_fishbetray;
/**
 * A function and not a constant, since the flag can still change after the module has loaded.
 */
const isHostDead = () => SAVE.data.b.killed_vexalon;

/**
 * Needs no state, so it is built once and handed out as it is. The spreads follow the
 * conversation: Osbrick's "HER" answers Nereth's "In white", and his report answers her shout.
 * They can't be moved on their own.
 */
const holiday = [
  ...osbrick(['ayoo', 'FRIEND! WE ARE ON VACATION!'], ['nervousLaugh', 'NERETH SAYS IT IS A PATROL.']),
  ...nereth(
    ['whatevs', "It IS a patrol! I'm guarding the CARPET!"],
    ['sus', 'He brought his own towel. It has his name on it. On BOTH sides.'],
  ),
  ...osbrick(
    ['isThatSo', 'REGULATION 310: A GUEST BRINGS SOMETHING.'],
    ['whatchaGonnaDo', 'MY ROAD IS CLOSED FOR TWO DAYS. I LEFT IT A NOTE.'],
    ['AYAYA', 'WE SAW YOU AT THE OPERA! I STOOD UP!'],
  ),
  ...nereth(
    ['laughcrazy', 'He stood up on the SEAT! I had to hold his cape!'],
    ['sweating', "I was on DUTY. I didn't see who came with you. In white."],
  ),
  ...osbrick(['isThatSo', 'SHE DID NOT SEE HER FOR TWO HOURS.']),
  ...nereth(['angryTomato', 'OSBRICK!']),
  ...osbrick(['nyeh', 'IT IS IN MY REPORT.']),
];

/**
 * Finishes the list that Osbrick breaks off at "THREE: THE ROOM." With the host alive, "IT" is
 * that room. With him dead, Osbrick leaves the room unexplained and talks about his letters.
 */
const silence = (): string[] =>
  isHostDead()
    ? osbrick(['sad', 'I WROTE TO HIS SHOW EVERY WEEK.'], ['sadSweat', 'THE LAST LETTER CAME BACK.'])
    : osbrick(['isThatSo', 'IT HAS TWO CHAIRS. I TAKE TURNS ON THEM.'], ['sad', 'THAT IS ONLY FAIR.']);

/**
 * Osbrick's moods have an order: being hurt comes before missing guests, and missing guests before
 * a good mood. The first part of osbrinter1 asks only whether he is hurt, so the happy holiday
 * talk is heard even when guests are missing.
 */
export const friends = {
  osbrinter1: pager.create(
    0,
    () =>
      isHurt()
        ? [
            ...osbrick(
              ['isThatSo', 'FRIEND. I AM STILL ON VACATION.'],
              ['whatchaGonnaDo', 'THERE IS A LIST OF THINGS TO DO.'],
              ['nervousSweat', 'ONE: SLEEP LATE. I DID NOT SLEEP.'],
              ['nervousSweat', 'TWO: BREAKFAST. I SET TWO PLATES.'],
              ['sadSweat', 'THREE: THE ROOM.'],
            ),
            ...silence(),
          ]
        : holiday,
    () => {
      // Returns in both cases, so a hurt Osbrick never gets to the count at breakfast.
      if (isHurt())
        return isHostDead()
          ? osbrick(['sad', 'I DO NOT KNOW WHAT TO WATCH NOW.'])
          : osbrick(['isThatSo', 'YOU COULD STILL SAY IT WAS A MISTAKE.'], ['sadSweat', 'I HAVE A FORM FOR THAT.']);
      // Fewer than six in either area is enough, and so is childEvac(). With 5 in 's' and 6 in 'f'
      // he is done early; with 6 in both and no evacuation he talks about the mint.
      return areMissing()
        ? osbrick(
            ['isThatSo', 'I COUNT PEOPLE AT BREAKFAST. IT IS A HABIT.'],
            ['nervousSweat', 'TODAY I WAS DONE VERY EARLY.'],
          )
        : osbrick(
            ['ayoo', 'THERE IS A MINT ON MY PILLOW EVERY DAY!'],
            ['AYAYA', 'I LEFT ONE FOR THE MAID. SHE SAID THANK YOU!'],
          );
    },
    () => {
      // Follows on from the part before. With the host alive he has just mentioned a form, and now
      // it is a short one. With the host dead no form came up, so all that is left is "...".
      if (isHurt()) return osbrick(['sad', isHostDead() ? '...' : 'IT IS A SHORT FORM.']);
      // "THEY" are the guests he didn't count at breakfast, so this has to use the same check as
      // the part before.
      return areMissing()
        ? osbrick(['nervousSweat', 'PERHAPS THEY ARE ON VACATION, TOO.'])
        : osbrick(['nyeh', 'VACATION IS HARD WORK. I APPROVE.']);
    },
  ),
  /** Osbrick has heard of a death, and Nereth hasn't come. */
  osbrinter2: () => [
    ...osbrick(
      ['nervousSweat', 'FRIEND. NERETH WAS GOING TO COME.'],
      ['isThatSo', 'SHE READ A REPORT AT THE DOOR, AND TURNED AROUND.'],
    ),
    ...(isHostDead()
      ? osbrick(['sadSweat', 'IT WAS ABOUT THE LAST SHOW.'], ['sad', 'I STAYED UP FOR IT.'])
      : osbrick(['sadSweat', 'IT SAID SOMEBODY IS DEAD.'], ['sad', 'IT SAID YOU WERE THERE.'])),
    ...osbrick(
      ['whatchaGonnaDo', 'I TOLD HER THERE IS A REASON.'],
      ['sadSweat', 'THEN I LOOKED FOR IT. I AM STILL LOOKING.'],
    ),
  ],
  nrtinter: pager.create(
    0,
    () => {
      // Comes before the question of villainy, so after the core both kinds of player hear the
      // same praise.
      if (isShowOver())
        return nereth(
          ['laughcrazy', 'I watched it! Standing UP! You take a good BOW!'],
          ['sus', 'He went home? For SUPPER?'],
          ['pensive', '...I threw a spear at that man. Through my own screen.'],
          ['uwu', "I'll send him a new one. A screen."],
        );
      // The two speeches differ in tone but carry the same directions: the core, the Citadel, the
      // gunner on the bridge, and something to drink. If the way changes, both need changing. The
      // part after this one doesn't ask about villainy, so its words about the lift have to suit
      // either speech.
      return iRespeccYourVilliany()
        ? nereth(
            ['beingAwesomeForTenMinutesStraight', 'There you ARE! The terror of four areas!'],
            ['laughcrazy', 'They hide when you come! And there is NO ONE missing!'],
            ['pensive', "I've shouted at people all my life. They never RAN like that."],
            ['imOntoYouPunk', 'You have a verse now! You come in with the THUNDER!'],
            ['sus', 'Next is the core. It leads to the Citadel.'],
            ['whatevs', "There's a gunner on the bridge. He's seen BIG. He hasn't seen MEAN."],
            ['uwu', "Be terrible. And drink something. It's hot down there."],
          )
        : nereth(
            ['beingAwesomeForTenMinutesStraight', 'Second voice! You were on STAGE!'],
            ['sus', 'Your left foot came in late. The rest was GOOD.'],
            ['pensive', "So. You're going on, through the core. It leads to the Citadel."],
            ['whatevs', "There's a gunner on the bridge. Big. Grumpy. No one ever visits him."],
            ['imOntoYouPunk', 'Walk right UP to him! Everyone else stops halfway!'],
            ['sweating', "I'd come along, but the carpet..."],
            ['uwu', "Drink something first. It's hot down there. I KNOW about hot."],
          );
    },
    () =>
      isShowOver()
        ? nereth(['whatevs', 'Go on! The king is tall. Look UP when you talk!'])
        : nereth(
            ['whatevs', "The lift's at the end of the hall."],
            ['sus', 'It plays the flute. I had a WORD with it.'],
            ['sweating', 'It still plays the flute.'],
          ),
  ),
};

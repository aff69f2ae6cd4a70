/*
 * Chooses what is on Morvena's mind during the Halcyra part of the story by walking down a ladder
 * of plot bounds and returning at the first one that fits. The bounds must rise from top to
 * bottom, because each test names only its upper end and relies on the ones above for its lower
 * end. Where one stretch of the story has several versions, the special ones stand before the
 * plain one. The helpers on killing and on the boat are asked anew at each call, so the talk
 * follows the save as it is now.
 */
import { hasGoneOnKilling, isKilled, isThreatToTessop } from '#content/common/story/run';
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { morvena } from '../lines';

/** Whether the talent show was called off: Tessop wants nobody on it who has killed too many, or Nereth. */
const isCalledOff = () => isThreatToTessop() || isKilled('foundry_nereth');

/** Whether nobody sees the last show: it is a fight to the death, or Tessop has called it off for a child who came by boat. */
export const isFinaleOff = (): boolean => hasGoneOnKilling() || SAVE.data.b.ubershortcut;

/** What Morvena has on her mind while the child is in Halcyra, from whichever room they call. */
export function halcyraNews(): string[] {
  // Nothing is kept between calls: the save is read afresh each time, so the same stretch of plot
  // gives the same talk until a flag changes.
  const { b, n } = SAVE.data;
  // With no lower bound, this also answers for any plot from before Halcyra. At exactly at.tessop
  // it no longer applies.
  if (n.plot < at.tessop)
    return morvena(
      ['cutscene2', 'Have they shown you the blue fluid? It calms electricity down.'],
      ['cutscene1', 'One spoonful, and a toaster takes a nap.'],
      ['cutscene2', 'If I gave you a cup of it, how far would you carry it?'],
      ['cutscene2', 'To the next fuse box? To the end of the street?'],
      ['cutscene2', "You mustn't spill any. Where it drips, the lights go out."],
      ['cutscene1', 'I got as far as the door. We had supper in the dark.'],
    );
  // Must stand before the next test, which has the same bound and would praise a dance that was
  // never shown. Either reason in isCalledOff is enough.
  if (n.plot < at.firstGuards && isCalledOff())
    return morvena(
      ['cutscene2', 'What would you say if I became a teacher?'],
      ['cutscene1', 'I own a bell, and I can wait until it is quiet.'],
      ['cutscene1', 'First I would take the class to the royal lab.'],
      ['cutscene2', 'Would Tessop let us in? I would ask her nicely, with a cake.'],
      ['cutscene1', 'Everybody holds hands. Nobody touches a jar.'],
    );
  // Reached only if the talent show took place. Exactly 0 fails earns the praise for not missing a
  // step; a single one already gives the lines from the floor.
  if (n.plot < at.firstGuards)
    return morvena(
      ['cutscene1', 'You were on television! I sat so close that the screen fogged up.'],
      ['cutscene1', 'A talent show! I never knew you could dance.'],
      ['cutscene2', 'I held on to a cushion, and now it has a waist.'],
      n.state_halcyra_talentfails === 0
        ? ['everythingisfine', "And you didn't miss a single step! I looked for one."]
        : ['smallXD', "And those moves! I tried one. I'm calling from the floor."],
    );
  // No flag is asked here, so every child hears of the soup between the first guards and the end
  // of the craft show.
  if (n.plot < at.craftShowEnd)
    return morvena(
      ['cutscene2', 'Are the guards nice?\n* Do you know their favorite food?'],
      ['cutscene1', 'Noodle soup. It was noodle soup in my day, too.'],
      ['cutscene2', "It comes out of a replicator now. You say soup, and it's soup."],
      ['everythingisfine', "I'm sure it's very good soup."],
      ['cutscene1', 'But who tastes it first? Who says: more salt?'],
      ['cutscene2', 'If one of them looks hungry, tell him I have a pot on.'],
    );
  // She says "again" only if she could have seen the talent show. For the bomb, iFancyYourVilliany
  // is asked first and wins whatever the result was; then "never" means facing it, and any other
  // result means flying off.
  if (n.plot < at.secondCorridorEnd)
    return morvena(
      ['cutscene1', isCalledOff() ? 'I saw you on television!' : 'I saw you on television again!'],
      ['cutscene2', 'It was about baking, so I sat there with a pencil.'],
      [
        'everythingisfine',
        iFancyYourVilliany()
          ? 'And then you made a bomb out of the ingredients.'
          : n.state_halcyra_crafterresult === outcome.halcyra_crafterresult.never
            ? 'And then it was a bomb, and you stood there and faced it.'
            : 'And then it was a bomb, and you flew off to stop it. Alone.',
      ],
      ['WTF', 'Do you go looking for danger?'],
      ['WTF2', "Or does it have your number? Don't tell me. I'm sitting down first."],
    );
  // The same for everybody, so it needs no version for a show that was called off.
  if (n.plot < at.priceShowEnd)
    return morvena(
      ['cutscene2', 'Who thinks up all those puzzles in Halcyra?'],
      ['cutscene2', 'Who has to solve them on the way to work?'],
      ['cutscene2', 'Is there a puzzle in front of the bathroom, too?'],
      ['cutscene2', 'And what if you are in a hurry?'],
      ['cutscene1', 'So many questions!\n* Just say yes to all of them.'],
      ['cutscene2', 'Yes? Good. That was my puzzle, and you solved it.'],
    );
  // Of guards who are dead she tells nothing.
  if (n.plot < at.secondGuards || (n.plot < at.cousins && isKilled('halcyra_royalguards')))
    return morvena(
      ['cutscene2', 'That Vexalon is a robot, and he thinks for himself.'],
      ['cutscene1', 'But programs that think were banned long ago. I signed the ban.'],
      ['cutscene2', 'Tessop built him, and she has never broken a rule in her life.'],
      ['concern', 'So who is doing the thinking in there?'],
      ['cutscene1', "I don't want to pry.\n* I only wonder if he gets supper."],
    );
  // Only living guards get this far, as the test above has already taken the dead ones up to the
  // same bound.
  if (n.plot < at.cousins)
    return morvena(
      ['cutscene2', 'Have you seen the new royal guards?\n* They just got promoted.'],
      ['cutscene1', 'They were allowed to choose any weapon in the armory.'],
      ['cutscene2', 'The first one took the longest thing on the wall.'],
      ['concern', 'The second one took the same, so the first would not feel silly.'],
      ['cutscene1', 'After that they got stuck in every door, side by side.'],
      ['everythingisfine', "I don't think either of them minded."],
    );
  // Shares its bound with the next test and must come first, or the help the child gave would go
  // unmentioned.
  if (n.plot < at.operaEnd && b.a_state_wendimoop)
    return morvena(
      ['cutscene2', 'Ghastrel spoke to me! He used a whole sentence.'],
      ['concern', 'There was some trouble in his family.'],
      ['cutscene1', 'It will soon be settled, he says. Because you helped.'],
      ['cutscene2', 'I told him that sounds like you.'],
      ['cutscene1', "I'm proud of you.\n* Now it's said, and you can't hang up on it."],
    );
  // The remainder of that stretch: a_state_wendimoop isn't set, so she speaks of help that was
  // hoped for and didn't come.
  if (n.plot < at.operaEnd)
    return morvena(
      ['cutscene2', "Ghastrel isn't in his dummy today."],
      ['concern', 'There is some trouble in his family.'],
      ['cutscene2', 'His cousin had hoped for some help with it.'],
      ['concern', 'Nothing has come of that. It is hard to ask people.'],
      ['cutscene2', "Don't worry. They're ghosts. They have all evening."],
    );
  // Starts exactly at at.operaEnd, since the tests above are strict and let that value through.
  if (n.plot < at.hotel)
    return morvena(
      ['cutscene2', 'That robot recorded a new song. They play it every hour.'],
      ['cutscene1', 'I was humming it over the dishes. Then I heard the words.'],
      ['cutscene2', 'He wants to chop somebody up, in three verses.'],
      ['concern', "He doesn't mean you, does he?"],
      ['cutscene1', "No. It's only a song.\n* People in songs never mean it."],
    );
  // Whether the finale is off isn't asked yet; up to at.lastShow she talks of the hotel either
  // way.
  if (n.plot < at.lastShow)
    return morvena(
      ['cutscene1', 'Are you at that big hotel? The frog told me about it.'],
      ['cutscene2', 'He says there is a pool, a buffet and a climbing wall.'],
      ['concern', 'A pool beside a buffet! Who thinks of that?'],
      ['WTF', 'And the wall is for children. It is as high as four of them.'],
      ['everythingisfine', 'There is no pool? Then who told the frog?'],
    );
  // First of three versions between the last show and at.kingWalks. It stands before the
  // killed_vexalon test because she can't have watched him die in a show nobody saw, even if both
  // hold.
  if (n.plot < at.kingWalks && isFinaleOff())
    return morvena(
      ['cutscene1', 'They canceled the grand finale. It says so on every channel.'],
      ['cutscene1', 'I had already cut the sandwiches.'],
      ['cutscene2', 'It may only be a cable.'],
      ['concern', 'What comes next, traveler? The rest of the program is blank.'],
    );
  // By now the finale is known to have been shown, so she can speak as somebody who watched it to
  // the end.
  if (n.plot < at.kingWalks && b.killed_vexalon)
    return morvena(
      ['cutscene1', 'I saw the grand finale. The robot gave his life for it.'],
      ['cutscene2', 'And he was still smiling at the camera.'],
      ['cutscene1', "But he's a robot. Robots can be repaired."],
      ['cutscene2', "Can't they? I'll leave the set on."],
    );
  // What is left once the other two are ruled out: the show was on, and killed_vexalon isn't set.
  if (n.plot < at.kingWalks)
    return morvena(
      ['cutscene1', 'What a grand finale! Everybody liked it.'],
      ['cutscene1', "I clapped so hard that I'm holding the phone with my elbow."],
      ['cutscene2', 'So that went well.'],
      ['concern', "Then why can't I sit down? What comes next, traveler?"],
    );
  // Without a condition, so that any plot from at.kingWalks on gets an answer and the function
  // can't end without lines.
  return morvena(
    ['cutscene2', 'Are you all right? You sound so far up.'],
    ['concern', 'The line is humming, the way it did at the palace.'],
    ['compassion', "So you've been to the Citadel, and brought the hum back with you."],
    ['compassionSmile', "Mind the third step up there. It's loose. I only told you."],
  );
}

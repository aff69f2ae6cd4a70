// What is heard aboard the ship for Tamsel and Tavrin, on its way from the outpost.
import { bimm, orvald, osbrick } from './lines';

/** An announcement for those who are still in the building. Nobody can hurry it. */
const announced = (...lines: string[]): string[] =>
  lines.map((line, index) => `<25>{*}${index ? '' : '{#p/orvald}{#f/6}'}* ${line}{^20}{%}`);

/**
 * Shared by both announcements and passed first in each, which matters because announced puts the
 * voice and face tags on the line at index 0 and on no other. This text comes out as
 * <25>{*}{#p/orvald}{#f/6}* This is the outpost, while the line after it starts with <25>{*} and
 * goes straight to its star. The tags go by position and not by text, so if another line is put in
 * front, that one takes them over. Each line, this one included, gets the same ending tags.
 */
const attention = 'This is the outpost. I am sorry to disturb you.';

/**
 * All three entries are built once when the module loads and read nothing from the save, so every
 * reader gets the same arrays and must not change them in place. The radio talk is one flat list:
 * each speaker's lines are spread in the order in which they are heard, and only the ring at the
 * start and the click at the end are written out as raw text. The tags {#x1} and {#x2} stand on
 * the lines where Orvald turns to Tavrin and then to the small one, so they have to move along
 * with those lines.
 */
export const cockpit = {
  end1: announced(attention, 'The outpost will now destroy itself. Please mind the step.'),
  end2: announced(
    attention,
    'The countdown has been stopped from below. Thank you, below.',
    'All engines will rest now. So should you.',
  ),

  /**
   * What Orvald has said into his radio, and who else was in his kitchen. In the cabin Tamsel and Tavrin hear their
   * names.
   */
  neutral2: [
    '<32>{#s/phone}{#p/event}* Ring...',
    ...orvald(
      ['contemplative', 'Hello. This is the radio in my kitchen.'],
      ['pensive', 'I do not know if it reaches anybody. It never answers.'],
      ['hopeful', 'The core is quiet. Somebody is singing in it.'],
      ['pensiveSmile', 'So there is still an outpost. You may look back. Everybody does.'],
      ['pensive', 'I went through the houses today. I turned off the lamps.'],
      ['side', 'It took until evening. I never knew there were so many.'],
      ['contemplative', 'At the last one I stopped.'],
      ['pensive', 'I thought: then how will anybody find it?'],
      ['pensiveSmile', 'So that one is still on.'],
      ['pensiveSmile', 'Bimm is here. He is holding the microphone. My arms are tired.'],
    ),
    ...bimm(['neutral', 'I was asked to say how I am.'], ['neutral', 'I am well, thank you.']),
    ...orvald(['pensive', 'He talks like that now.']),
    ...bimm(
      ['side', 'I still walk through town every day.'],
      ['neutral', "There's no one to say hello to. So it's faster."],
      ['serene', 'I say hello anyway.'],
      ['neutral', 'On Friday I fell over. No one laughed.'],
      ['side', "I tried to laugh myself. It doesn't work like that."],
      ['neutral', 'I used to write down all my firsts.'],
      ['neutral', 'Then there were too many of the wrong ones.'],
    ),
    ...orvald(
      ['pensive', 'I gave him soup. I asked if it was too hot.'],
      ['pensive', 'He said: it is very kind of you.'],
    ),
    ...bimm(['neutral', 'It was too hot.']),
    ...orvald(['pensiveSmile', 'There. That was the truth. We are getting somewhere.']),
    ...bimm(['serene', "Excuse me, sir. There's someone at the door."], ['huh', "He says he's expected."]),
    ...orvald(['hopeful', 'He is. Come in. Mind the...']),
    ...osbrick(['nyeh', 'I MINDED IT!'], ['isThatSo', 'IS THAT THE RADIO? IS IT THEM?']),
    ...bimm(['shocked', "You're dead."], ['huh', 'Everyone said you were dead.'], ['starstruck', "You're NOT dead!"]),
    ...osbrick(['nervousLaugh', 'I WAS ONLY VERY QUIET. IT WAS HARD.']),
    ...bimm(['determined', 'First time someone came back.']),
    ...orvald(['contemplative', 'Write that down.']),
    ...osbrick(
      ['isThatSo', 'I HAVE A REPORT FOR THE TWO IN THE SHIP.'],
      ['cutscene1', 'ITEM ONE. THE OUTPOST IS STILL HERE. APPROVED.'],
      ['nervousLaugh', 'ITEM TWO. A DUMMY LIVES WITH ME.'],
      ['nyeh', 'HE SAYS MY PASTA IS AN INSULT. HE TAKES SECONDS.'],
      ['isThatSo', 'A SPIDER BRINGS THE TEA. SHE CHARGES FOR IT.'],
      ['cutscene1', 'SO THERE ARE THREE OF US. IT IS LOUD.'],
      ['isThatSo', 'ITEM THREE. GRIBB.'],
      ['nervousSweat', '...'],
      ['nervousSweat', 'I LEFT THAT PAGE BLANK.'],
      ['isThatSo', 'HE WOULD HAVE LIKED THAT. LESS TO READ.'],
      ['cutscene1', 'ITEM FOUR. MY PUZZLES.'],
      ['isThatSo', 'I HID IN ONE. NOBODY COULD SOLVE IT.'],
      ['isThatSo', 'I SAW YOU WALK DOWN MY ROAD.'],
      ['nervousSweat', 'YOU HAD ALREADY WON. YOU KEPT GOING.'],
      ['isThatSo', 'I HAVE THOUGHT ABOUT THAT A LOT.'],
      ['cutscene1', 'I THINK NOBODY EVER TOLD YOU TO STOP.'],
      ['cutscene1', 'SO I AM TELLING YOU. YOU CAN STOP NOW.'],
      ['isThatSo', 'IT IS A REGULATION. I WROTE IT FOR YOU.'],
      ['disbeef', 'ITEM FIVE. IF YOU COME BACK, I SHALL ARREST YOU.'],
      ['nervousLaugh', 'THE CELL HAS A CHAIR. AND A RUG.'],
      ['isThatSo', 'I SHALL SIT IN FRONT OF IT AND ASK YOU THINGS.'],
      ['cutscene1', 'I WROTE THEM DOWN. THERE ARE NINE PAGES.'],
      ['nervousSweat', 'THE FIRST ONE IS: WHAT SCARED YOU SO MUCH?'],
      ['isThatSo', 'ITEM SIX IS FOR THE ONE WITH THE HORNS.'],
      ['whatchaGonnaDo', 'HELLO! WE HAVE NEVER MET!'],
      ['isThatSo', 'YOU WALKED BESIDE THE HUMAN ALL THE WAY.'],
      ['cutscene1', 'SOMEBODY SHOULD. IT IS A LONG ROAD.'],
      ['nervousSweat', 'BUT YOU COULD HAVE PULLED THEIR SLEEVE.'],
      ['isThatSo', 'THAT IS WHAT WALKING TOGETHER IS FOR.'],
      ['cutscene1', 'END OF REPORT.'],
      ['nyeh', 'APPROVED? NOT YET.'],
    ),
    ...orvald(['hopeful', 'That was a good report.']),
    ...osbrick(['nervousSweat', 'IT HAD NO JOKES IN IT. HE ALWAYS DID THE JOKES.']),
    ...orvald(['pensive', 'I know.']),
    ...osbrick(['isThatSo', 'CAN THEY HEAR IT IF I WAVE?'], ['nyeh', 'I AM WAVING.']),
    ...orvald(['pensiveSmile', 'They will hear it.']),
    ...osbrick(['cutscene1', 'NOW BIMM IS WAVING, TOO.']),
    ...orvald(
      ['cutscene1', '{#x1}Tavrin.'],
      ['pensive', 'You skipped the third step. I knew it was you before you spoke.'],
      ['contemplative', 'I had a hundred years to prepare something.'],
      ['pensive', 'I said: take a coat.'],
      ['pensiveSmile', 'It was what I meant.'],
      ['pensive', 'Did you take one?'],
    ),
    ...osbrick(['isThatSo', 'I CAN BRING HIM ONE!']),
    ...orvald(
      ['contemplative', '{#x2}And you, the small one.'],
      ['contemplative', 'He calls you by a name. I do not think it is yours.'],
      ['mad', 'I am angry with you. I say it so that nobody has to guess.'],
      ['pensive', 'It is a door, not a wall. You can knock on it.'],
      ['pensive', 'When you are tired of that name, come and tell me the right one.'],
    ),
    ...osbrick(['nervousLaugh', 'AND THEN I SHALL ARREST YOU!']),
    ...orvald(
      ['hopefulSide', 'After supper.'],
      ['contemplative', 'Bimm fell asleep. He wrote something down first.'],
      ['pensiveSmile', 'It says: someone came back.'],
      ['pensiveSmile', 'There is no hurry. I will leave the radio on.'],
      ['hopeful', "Light's on."],
    ),
    '<32>{#s/equip}{#p/event}* Click...',
  ],
};

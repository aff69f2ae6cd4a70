// What is heard aboard the ship for two, on its way from the outpost.
import { choicer } from '#framework';
import { bimm, orvald, osbrick } from './lines';

/** An announcement for whoever is still in the building. Nobody can hurry it. */
const announced = (...lines: string[]): string[] =>
  lines.map((line, index) => `<25>{*}${index ? '' : '{#p/orvald}{#f/6}'}* ${line}{^20}{%}`);

const attention = 'This is the outpost. I am sorry to disturb you.';

export const cockpit = {
  end1: announced(attention, 'The outpost will now destroy itself. Please mind the step.'),
  end2: announced(
    attention,
    'The countdown has been stopped from below. Thank you, below.',
    'All engines will rest now. So should you.',
  ),

  /** What the king has said into his radio, and who else was in his kitchen. The cabin answers to the cues. */
  neutral2: [
    '<32>{#s/phone}{#p/event}* Ring...',
    ...orvald(
      ['contemplative', 'Hello. This is the radio in my kitchen.'],
      ['pensive', 'I do not know if it reaches you. It never answered.'],
      ['hopeful', 'The core is quiet. Somebody is singing in it.'],
      ['pensiveSmile', 'So there is still an outpost. You may look back. Everybody does.'],
      ['pensiveSmile', 'Bimm is here. He is holding the microphone. My arms are tired.'],
    ),
    ...bimm(['neutral', 'I was asked to say how I am. I am well, thank you.']),
    ...orvald(['pensive', 'He talks like that now.']),
    ...bimm(
      ['side', 'I still walk through town every day.'],
      ['neutral', "There's no one to say hello to. So it's faster."],
      ['serene', 'I say hello anyway.'],
    ),
    choicer.create('* (He cannot hear you. Say hello?)', 'Yes', 'No'),
    ...bimm(['huh', "{#x5}There's a skeleton at the door. He says he's expected."]),
    ...orvald(['hopeful', 'He is. Come in. Mind the...']),
    ...osbrick(
      ['nyeh', 'I MINDED IT!'],
      ['isThatSo', 'IS THAT THE RADIO? IS IT THEM? I HAVE A REPORT.'],
      ['isThatSo', 'ITEM ONE. THE OUTPOST EXISTS. APPROVED.'],
      ['nervousLaugh', 'ITEM TWO. A DUMMY LIVES WITH ME.'],
      ['nyeh', 'HE COMPLAINS ABOUT THE PASTA. THEN HE EATS IT.'],
      ['isThatSo', 'ITEM THREE. GRIBB.'],
      ['sad', '...'],
      ['sad', 'I LEFT THAT PAGE EMPTY.'],
      ['isThatSo', 'ITEM FOUR. MY PUZZLES.'],
      ['isThatSo', 'YOU LOOKED AT THEM FOR A LONG TIME.'],
      ['isThatSo', 'I THINK NOBODY EVER TOLD YOU THAT YOU MAY STOP.'],
      ['isThatSo', 'SO I AM TELLING YOU. YOU MAY STOP.'],
      ['disbeef', 'ITEM FIVE. IF YOU COME BACK, I SHALL ARREST YOU.'],
      ['nervousLaugh', 'THE CELL HAS A CHAIR. I COOK FOR TWO ANYWAY.'],
    ),
    ...orvald(['hopeful', 'That was a good report.']),
    ...osbrick(['sad', 'IT HAD NO JOKES IN IT. HE ALWAYS DID THE JOKES.']),
    ...orvald(['pensive', 'I know.']),
    ...osbrick(['isThatSo', 'CAN THEY HEAR IT IF I WAVE?'], ['nyeh', 'I AM WAVING.']),
    choicer.create('* (Nobody can see you. Wave back?)', 'Yes', 'No'),
    ...orvald(
      ['pensiveSmile', '{#x4}They will hear it.'],
      ['itsHim', '{#x1}Tavrin.'],
      ['pensive', 'You skipped the third step. I knew it was you before you spoke.'],
      ['contemplative', 'I had a hundred years to prepare something.'],
      ['pensive', 'I said: take a coat.'],
      ['pensiveSmile', 'It was what I meant.'],
      ['contemplative', '{#x2}And you, the small one.'],
      ['contemplative', 'He calls you by a name. I do not think it is yours.'],
      ['pensive', 'When you are tired of it, come and tell me the right one.'],
      ['hopeful', '{#x3}The left lever turns the ship around. I had it built that way.'],
      ['pensiveSmile', 'There is no hurry. I will leave the radio on.'],
      ['hopeful', "Light's on."],
    ),
    '<32>{#s/equip}{#p/event}* Click...',
  ],
};

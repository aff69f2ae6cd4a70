import { lookTwice } from '#content/common/text/sights';
import { look, sights, tell } from './lines';

/** What there is to look at in the streets. */
const streets = sights({
  s_town_sign: {
    rescued: 'WE ARE ALL OUT, says the sign. You leave it as it is.',
    remark: ['smirkHappy', 'They voted on that sentence. It took three evenings, and cake.'],
    beside: ['evil', 'It says that they are all in. Good.'],
    empty: 'WE ARE ALL IN, says the sign. The windows are dark.',
    moving: ["BRUMEWICK. WE'RE ALL OUT, says the sign.", 'The paint is wet.'],
    usual: ['BRUMEWICK. WE ARE ALL IN, says the sign.', 'Below, smaller: KNOCK LOUDER.'],
  },
  s_town_sign2: {
    rescued: 'STRAIGHT ON, says the sign. You have had supper.',
    beside: ['focus', 'Straight on. At last somebody agrees with me.'],
    empty: 'TO THE FOUNDRY, says the sign. STRAIGHT ON.',
    dead: 'TO THE FOUNDRY, says the sign. Nobody has added anything.',
    moving: ['TO THE FOUNDRY, says the sign. STRAIGHT ON.', 'Below: WE WENT THE OTHER WAY!'],
    usual: ['TO THE FOUNDRY, says the sign. STRAIGHT ON.', 'Below: OR STAY FOR SUPPER?'],
  },
  s_town_tree: {
    rescued: 'You hang up a button.',
    remark: ['grateful', 'The blue glove is mine. I came at night. Somebody had left me a hook.'],
    beside: ['plainClosed', 'Things that they did not need. And they lit them up.'],
    empty: "The lights on the town's tree are still on.",
    moving: ["The town's tree is staying.", 'Somebody has given it a blanket.'],
    usual: ["The town's tree. Everybody hangs up one thing they can spare.", 'There are nine left gloves.'],
    again: 'You look for something you can spare. You hang up a button.',
  },
  s_bimmhouse: {
    rescued: 'The doorframe is gone. They took the marks along.',
    beside: ['plainClosed', 'Somebody small lives here.'],
    empty: 'There are marks on the doorframe. They stop at your shoulder.',
    moving: ['The doorframe is gone.', 'They are taking it along, because of the marks.'],
    usual: ['The marks on the doorframe show how tall BIMM is.', 'The highest one says: ON TIPTOE.'],
    again: 'You stand against the doorframe. You come to about next winter.',
  },
  s_shed: {
    rescued: 'WAITING ROOM, says the door. You knock. Nobody is waiting.',
    remark: ['kawaii', 'He practiced on me once. I got soup, and a receipt.'],
    beside: ['ohReally', 'He built a prison, and calls it a waiting room.'],
    dead: 'WAITING ROOM, says the door. There is nobody left to wait for.',
    moving: ['WAITING ROOM, says the door. It is full of suitcases.', 'They are waiting.'],
    usual: ['WAITING ROOM, says the door of this shed.', 'PLEASE WAIT TO BE CAPTURED.'],
  },
});

/** What Osbrick has put into his cell, so that nobody is bored in it. */
const cell = {
  s_trapnote: () => look('"DEAR PRISONER, DO NOT WALK OUT BETWEEN THE POLES."', '"I RAN OUT OF POLES."'),
  s_chew: lookTwice(
    'A chewy candy, for the first hour.',
    "It's bigger than your mouth.",
    'You chew. You are still chewing.',
  ),
  s_slew: () => look('A slew of buns, for the second hour.', 'A note says: IF YOU NEED MORE, SHOUT!'),
  mousehole: lookTwice(
    'A mouse hole. The mouse has hung out a sign: FULLY BOOKED.',
    'It does good business in here.',
    'The mouse turns the sign around: STILL FULL.',
  ),
};

/** What says so at a door that stays shut. */
const shut = { s_shut: () => tell('The door is shut. A note says: BACK IN A MINUTE.') };

export const streetTrivia = { ...streets, ...cell, ...shut };

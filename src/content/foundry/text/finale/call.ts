import { tessop } from '../lines';

/** Tessop rings, and wants to keep the player and Nereth from meeting. She says it is for Nereth. */
export const tessopCall = [
  '<32>{#p/event}* Ring...',
  ...tessop(
    ['theFactIs', "You don't know me. I have been counting. You know what I count."],
    ['neutralSweat', 'There is a bridge ahead of you. The captain is on it.'],
    ['theFactIs', 'She has put her helmet on. She only does that when she means it.'],
    ['thatSucks', 'If you keep going, she will kill you. That is a fact. I checked it.'],
    ['worried', 'There is another way past her.'],
    ['theFactIs', 'Go back the way you came, to the three signs on the wall.'],
    ['theFactIs', 'The door above them leads to a dock. A boat stops there.'],
    ['neutralSweat', 'It goes past her. It goes past everyone.'],
    ['sideSad', 'It ends up here. In the city. I live in the city.'],
    ['sideSad', '...'],
    ['worried', 'I know what I am saying.'],
    ['thatSucks', "No. I'm not calling for your sake."],
    ['sideSad', 'She hums to that helmet. She thinks no one hears it.'],
    ['whyOhWhy', 'Please go back.'],
    ['whyOhWhy', 'Please take the boat.'],
  ),
  '<32>{#s/equip}{#p/event}* Click...',
];

// What Tessop says on the phone, and what Tavrin says when there is nobody left to phone.
import { isTessopGlad } from '../../story';
import { call, dark, tessop } from '../lines';

export const calls = {
  /** To a player who has come by boat, and whom Tessop would have liked to keep away from here. */
  escape: [
    '<32>{#s/phone}{#p/event}* Ring, ring...',
    ...tessop(
      ['garboCenter', "You took the boat. I didn't think of the boat."],
      ['cutscene3', "You're in the hotel. People live there. They eat toast."],
      ['sideSad', "The captain was waiting for you. She's still standing on that hill."],
      ['cutscene3', 'I turned off the lifts. All but one: at the end of the last hall.'],
      ['garboCenter', "It goes to the core, and out. That's where you want to go. So go."],
      ['cutscene3', "Don't stop to talk to anyone."],
    ),
    '<32>{#s/equip}{#p/event}* Click...',
  ],
  /** Beside the last lift. */
  core1: () =>
    isTessopGlad()
      ? call(
          ['nervousLaugh', "It's me! Did you sleep? Did you eat? I ate a pen. Just the end."],
          ['uhButHeresTheDeal', 'The lift in this hall goes down to the core. It powers our lights.'],
          ['cutscene2', "Behind the core there's a lift to the Citadel. That's your way home."],
          ['smileSweat', "It's safe! I turned it all off! Ninety percent of it!"],
          ['side', "When you're down there, I'll call again. With the other ten."],
        )
      : call(
          ['cutscene3', 'The lift in this hall goes down to the core. It powers our lights.'],
          ['cutscene2', "Behind the core there's a lift to the Citadel. That's your way home."],
          ['theFactIs', "I'll call when you're down there. Just to tell you the way."],
        ),
};

export const hotelNotes = {
  hotel2: () => dark(['plain', 'A hotel. Nobody asks for our names.'], ['plainClosed', 'We are not staying.']),
  tavySwick: dark(['ohReally', 'He smiled at us until we had left. It must have hurt.']),
  hotelElectrics: dark(
    ['focusSide', 'They left the coats and took the gossip with them.'],
    ['plain', 'We would have done it the other way around.'],
  ),
};

import { nth } from '#framework';
import { SAVE } from '#game/save';
import { ask, dark, morvena, onTheSpot, tavrin } from './lines';

/** Counts a hearing, and picks the words for it: the last ones are for all that follow. */
const hear = (times: number, ...hearings: string[][]) => nth(hearings, times);

/** Tavrin, who has got up with his mother's heart; and later both of them, where it all began. */
export const companion = {
  // At the way out, with Tavrin's back to the child.
  tavrin0: dark(['focusClosed', 'There is a draft up here.'], ['plainClosed', 'We had forgotten drafts.']),
  tavrin1: () =>
    hear(
      SAVE.flag.n.ga_tavrinNegative1++,
      dark(
        ['plain', 'The caretaker stood in the door. Now there is only the door.'],
        ['focusSide', 'It is warm in here. It knocks.\n* Ignore that. We do.'],
        ['smirk', 'Out there, nobody hides. You have seen to it in here.'],
      ),
      dark(['plainClosed', 'The door. The draft.\n* The warm part we skip.']),
      dark(['plainClosed', 'Da capo.']),
    ),
  tavrin2: () =>
    ask(
      dark(
        ['plain', 'A hundred years in the dark, $(name). Nobody said "ready."'],
        ['smirk', 'So we stopped asking.\n* Here we come.'],
      ),
      'Walk out with him?',
    ),
  tavrin2b: () => ask(dark(['smirk', 'The door has not moved. Have you?']), 'Walk out with him?'),
  tavrin3: dark(['plain', 'They left a lamp on\n  for us.'], ['plainClosed', 'Do not look at it.']),
  tavrin4: dark(['plainClosed', 'We waited a century. You may have a minute.']),

  // Back in old places, later.
  noticereturn: dark(['focusSide', 'Cinnamon.\n* W-we do not stop here.']),
  noticestart: dark(
    ['focusSide', 'There is a hole in this floor. We lived in it.'],
    ['plainClosed', 'No, you may not see\n  the rooms.'],
  ),
  noticedummy: dark(
    ['huh', 'There was a doll here. We told it everything.'],
    ['furrow', 'It has left. With everything.'],
  ),

  // After an ending that has left Tavrin behind: he has gone back to the first room, to hide where he was sought.
  latetavrin: () =>
    hear(
      SAVE.data.n.latetavrin++,
      tavrin(
        ['sade1', "You don't have to whisper. I'm not hiding."],
        ['sade2', 'I gave all those hearts back. It is getting rather quiet in here.'],
        ['sade1', 'So I stand where you can see me from the door.'],
        ['grateful', 'And you saw me.\n* That makes one.'],
      ),
      tavrin(
        ['sade2', 'Somebody might come who knows the game.'],
        ['sade1', 'I have counted to ninety. I get slow at ninety.'],
      ),
      tavrin(['sade1', 'Ninety-one.']),
    ),
  // Morvena has gone to where the child landed. First visit, and any other.
  latemorvena1: onTheSpot(
    ['sad', "The drone came. I thought I'd keep it company for a page."],
    ['lowConcern', 'Is there anybody in it? No. I looked under the flour.'],
    ['sincere', 'And here you come, on foot. So far I have mostly seen you leave.'],
    ['compassionSmile', 'Do keep standing there. I shall say when.'],
  ),
  latemorvena2: onTheSpot(['dreamworks', "I haven't said when."]),
  // Morvena is called while she sits in the dark, an arm's length away.
  darkmorvenacall: morvena(
    ['concern', "That's my phone. Who would call me in here?"],
    ['compassion', "It's you. You're standing next to me."],
    ['compassionSmile', "Then I needn't speak up. I was about to call somebody, too."],
  ),
};

import { SAVE } from '#game/save';
import { ask, dark, morvena, onTheSpot, tavrin } from './lines';

/** Counts a hearing, and picks the words for it: the last ones are for all that follow. */
const hear = (times: number, ...hearings: string[][]) => hearings[Math.min(times, hearings.length - 1)];

/** Tavrin, who has got up with his mother's heart; and later both of them, where it all began. */
export const companion = {
  // At the way out, with his back to the child.
  tavrin0: dark([7, 'There is a draft.'], [4, 'We had forgotten drafts.']),
  tavrin1: () =>
    hear(
      SAVE.flag.n.ga_tavrinNegative1++,
      dark(
        [3, 'The caretaker stood in the door. Now there is only the door.'],
        [8, 'It is warm in here. It knocks.\n* Ignore that. We do.'],
        [5, 'Out there, nobody hides. You have seen to it in here.'],
      ),
      dark([4, 'The door. The draft.\n* The warm part we skip.']),
      dark([4, 'Da capo.']),
    ),
  tavrin2: () =>
    ask(
      dark([3, 'A hundred years in the dark, $(name). Nobody said "ready".'], [5, 'So we stopped asking.\n* We come.']),
      'Walk out with him?',
    ),
  tavrin2b: () => ask(dark([5, 'The door has not moved. Have you?']), 'Walk out with him?'),
  tavrin3: dark([3, 'They left a lamp on\n  for us.'], [4, 'Do not look at it.']),
  tavrin4: dark([4, 'We waited a century. You may have a minute.']),

  // Back in old places, later.
  noticereturn: dark([8, 'Cinnamon.\n* W-we do not stop here.']),
  noticestart: dark([8, 'There is a hole in this floor. We lived in it.'], [4, 'No, you may not see\n  the rooms.']),
  noticedummy: dark([10, 'There was a doll here. We told it everything.'], [15, 'It has left. With everything.']),

  // After an ending that has left him behind: he has gone back to the first room, to hide where he was sought.
  latetavrin: () =>
    hear(
      SAVE.data.n.latetavrin++,
      tavrin(
        [25, "You needn't whisper. I'm not hiding."],
        [26, 'I gave all those hearts back. It is getting rather quiet in here.'],
        [25, 'So I stand where one can see me from the door.'],
        [23, 'And you saw me.\n* That makes one.'],
      ),
      tavrin([26, 'Somebody might come who knows the game.'], [25, 'I have got to ninety. I am slow, at ninety.']),
      tavrin([25, 'Ninety-one.']),
    ),
  // She has gone to where the child landed. First visit, and any other.
  latemorvena1: onTheSpot(
    [18, "The drone came. I thought I'd keep it company for a page."],
    [17, 'Is there anybody in it? No. I looked under the flour.'],
    [14, 'And here you come, on foot. So far I have mostly seen you leave.'],
    [10, 'Do go on standing there. I shall say when.'],
  ),
  latemorvena2: onTheSpot([15, "I haven't said when."]),
  // She is called while she sits in the dark, an arm's length away.
  darkmorvenacall: morvena(
    [5, "That's my phone. Who would call me in here?"],
    [9, "It's you. You're standing next to me."],
    [10, "Then I needn't speak up. I was about to call somebody, too."],
  ),
};

// The finale of a player who has said yes to Orvald: Zimble turns time back. It can be broken off anywhere, and goes on
// from there.
import { still } from '#content/common/stage';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { rewound } from '#game/story';
import { askToPlay } from './again';
import { find, returnToKing } from './end';
import { walkToLight, walkToSun } from './journey';
import { playRounds } from './rounds';
import { seize } from './seizure';
import { keepWorld, reach, showRoom } from './stage';

export { sendHome } from './end';
export { playQuiet } from './quiet';

/** Runs the finale from where it is, or from its beginning. Everybody is back in their place afterwards. */
export const bad = (): Promise<void> => still(playFinale);

async function playFinale(): Promise<void> {
  const { data, flag } = SAVE;
  const { hp } = data.n;
  const now = () => flag.n.neutral_zimble_stage;
  const isFirst = flag.n.neutral_repeat === 0;
  if (now() >= rewound.over && !(await askToPlay())) return;
  game.music?.stop();
  if (now() === rewound.none || now() >= rewound.over) {
    keepWorld();
    flag.n.neutral_zimble_loop1 = 0;
    reach(isFirst ? rewound.seized : rewound.road);
  }
  if (now() < rewound.road) {
    await seize();
    reach(rewound.road);
  }
  showRoom(false);
  if (now() < rewound.rounds[0]) {
    await walkToSun(isFirst);
    reach(rewound.rounds[0]);
  }
  if (now() < rewound.light) {
    await playRounds();
    reach(rewound.light);
  }
  if (now() < rewound.found) {
    await walkToLight();
    reach(rewound.found);
  }
  await find();
  data.n.hp = hp;
  flag.n.neutral_repeat++;
  await returnToKing();
}

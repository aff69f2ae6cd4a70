import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { tell, think } from '../lines';
import { host, sullimoop } from './lines';

/** What is said when the stage is dark again. */
export const ending = {
  moneyOutro1: host(
    ['flies', 'And that was "WHO KNOWS WHAT IT COSTS!" Now WE know! It cost us EVERYTHING!'],
    ['laughs', 'GOOD NIGHT!'],
  ),
  sullchat0: [
    ...think('You give Sullimoop the doll.'),
    ...sullimoop('You kept your promise. I had a sad song ready, just in case. It can wait.'),
  ],
  /** Purrla is Sullimoop's now: the player has given her to him, or he has won her. */
  sullchat1: () => [
    ...(SAVE.data.n.state_wastelands_sullimoop === outcome.wastelands_sullimoop.awkward
      ? sullimoop("Hello again. I've moved one chair closer. I thought I'd mention it.")
      : sullimoop('The show is over. I can talk better now.')),
    ...sullimoop(
      "Purrla will get the good chair. I've never played to a face before.",
      "I'll start with a short song.",
    ),
  ],
  sullchat2a: sullimoop("Well. I'll go home now. You needn't wave. You can, though."),
  sullchat2b: sullimoop(
    'That host shouts so nobody can hear who he is.',
    'My cousin lived next door. He left because it was quiet.',
    'I think I was just on his show.',
    "I'll leave my door open a little. In case he needs sugar.",
  ),
  truevxo3: tell('Somebody sweeps backstage. He hums the theme song and gets it wrong.'),
};

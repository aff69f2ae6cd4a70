import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { tell, think } from '../lines';
import { host, sullimoop } from './lines';

/** What is said when the stage is dark again. */
export const ending = {
  moneyOutro1: host(['laughs', 'Now WE know what it costs! EVERYTHING! Good NIGHT!']),
  /** The doll is his: the player has given it to him, or he has won it. */
  sullchat1: (isGiven: boolean) => [
    ...(SAVE.data.n.state_wastelands_sullimoop === outcome.wastelands_sullimoop.awkward
      ? sullimoop("I've moved one chair nearer. I thought I'd mention it.")
      : []),
    ...(isGiven
      ? [...think('You give Sullimoop the doll.'), ...sullimoop('I had a sad song ready, in case. It can wait.')]
      : sullimoop("I've won her. By being the least silly.")),
    ...sullimoop("She gets the good chair. I've never played to a face before."),
  ],
  sullchat2a: sullimoop("I'll go home now. You don't have to wave. You can, though."),
  sullchat2b: sullimoop(
    'My cousin lived next door. He left because it was quiet.',
    "I think I was on his show. I'll leave my door open. In case he needs sugar.",
  ),
  truevxo3: tell('Somebody sweeps the stage, and hums the tune wrong.'),
};

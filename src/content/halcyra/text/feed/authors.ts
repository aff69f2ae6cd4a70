import { isKilled, isOver } from '#content/common/story/run';
import type { Provider } from '#engine/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** A post of the feed, or a message. */
export interface FeedPost {
  author: Provider<string>;
  pm: Provider<string>;
}

const from =
  (author: Provider<string>) =>
  (pm: Provider<string>): FeedPost => ({ author, pm });

/** Whether Tessop is away, at the bed of Nereth, whom she has carried out of the heat. */
export const isNursing = (): boolean => SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying;

/** After the story the star writes under his own name, if his cousins have found him. */
const host = () => (isOver() && SAVE.data.b.a_state_wendimoop ? '_wendimoop_' : '_VEXALON_');

/** The network itself. */
export const tindralo = from('TINDRALO');
export const tessop = from('tessop');
export const gribb = from('gribb');
export const sullimoop = from('sullimoop22');
export const vexalon = from(host);
/** The ghost speaks up while Tessop is away. */
export const tessopOrGhost = from(() => (isNursing() ? 'sullimoop22' : 'tessop'));
/** If Osbrick is there, it is Osbrick's turn. */
export const newcomer = from(() => {
  if (isNursing()) return 'sullimoop22';
  return isKilled('brumewick_osbrick') ? 'tessop' : 'OSBRICK95';
});

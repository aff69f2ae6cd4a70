import { isKilled, isOver } from '#content/common/story/run';
import type { Provider } from '#engine/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';

/** A post of the feed, or a message. */
export interface FeedPost {
  author: Provider<string>;
  pm: Provider<string>;
}

/** The names under which they write. */
const names = {
  gribb: 'gribb',
  osbrick: 'OSBRICK95',
  sullimoop: 'SULLIMOOP22',
  tessop: 'TESSOP',
  tindralo: 'TINDRALO',
  vexalon: '_VEXALON_',
  wendimoop: '_wendimoop_',
};

const from =
  (author: Provider<string>) =>
  (pm: Provider<string>): FeedPost => ({ author, pm });

/** Whether Tessop is away, at the bed of Nereth, whom she has carried out of the heat. */
export const isNursing = (): boolean => SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.leftLying;

/** After the story the star writes under his own name, if his cousins have found him. */
const host = () => (isOver() && SAVE.data.b.a_state_wendimoop ? names.wendimoop : names.vexalon);

/** The network itself. */
export const tindralo = from(names.tindralo);
export const tessop = from(names.tessop);
export const gribb = from(names.gribb);
export const sullimoop = from(names.sullimoop);
export const vexalon = from(host);
/** The ghost speaks up while Tessop is away. */
export const tessopOrGhost = from(() => (isNursing() ? names.sullimoop : names.tessop));
/** If Osbrick is there, it is Osbrick's turn. */
export const newcomer = from(() => {
  if (isNursing()) return names.sullimoop;
  return isKilled('brumewick_osbrick') ? names.tessop : names.osbrick;
});

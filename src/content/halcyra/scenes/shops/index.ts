// The two shops of the hotel: Snelliwick's, and that of Yimmy and Pellox.
import { music } from '#assets';
import { currentMusic, keepShop, keepShopWith, receive, type Shops, say } from '#content/common/stage';
import { hasTessopTurnedAway, haveAllFled, isKillingRoute, isOver, isRescue } from '#content/common/story/run';
import { player, shopper } from '#framework';
import { atlas, game, renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { adultEvac } from '../../story';
import { burgerWares, isFeared, thriftWares } from '../../story/wares';
import { halcyraText } from '../../text';
import { clerk } from './clerk';
import { gossiper } from './gossiper';
import { parrots, poseParrots } from './parrots';

const { a_halcyra: text, n_shop_gossip: gossip, n_shop_swick: burgers } = halcyraText;

/** A player whom Snelliwick is afraid of gets one thing from him, as soon as they have a hand free. */
function handOver(): Promise<void> | undefined {
  if (haveAllFled() || !isFeared()) return undefined;
  const { b } = SAVE.data;
  if (b.a_state_freesell) return shopper.text(...burgers.sell2());
  return shopper.text(...burgers.sell1()).then(() => {
    if (receive('demise')) b.a_state_freesell = true;
  });
}

/** Sets how loud the shop's music is, which may stop during a story. */
function setLoudness(part: number): void {
  const song = isOver() ? currentMusic() : music.thriftShop.instances[0];
  if (song) song.gain.value = song.daemon.gain * part;
}

export const halcyraShops = {
  swick: keepShop({
    background: 'isSwickBackground',
    keeper: clerk,
    music: music.shop,
    words: burgers,
    wares: burgerWares,
    isDeserted: () => haveAllFled(),
    till: 2048,
    stolen: 'steal_swick',
    isAfraid: () => isKillingRoute(),
    isCurt: () => hasTessopTurnedAway(),
    refuse: handOver,
  }),
  gossip: keepShopWith(
    {
      room() {
        gossiper.clear();
        return hasTessopTurnedAway() && adultEvac(true) ? 'shopText' : 'shopTextGossip';
      },
      say: gossiper.dialogue,
    },
    {
      background: 'isGossipBackground',
      keeper: parrots,
      pose(left, right, loudness = -1) {
        poseParrots(left, right);
        if (loudness >= 0) setLoudness(loudness);
      },
      music: music.thriftShop,
      words: gossip,
      wares: thriftWares,
      isDeserted: () => adultEvac(true),
      till: 5,
      stolen: 'steal_gossip',
      isCurt: () => hasTessopTurnedAway(),
      afterNote: () => (SAVE.flag.n.genocide_milestone < milestone.tessopFound ? remark('gossip') : undefined),
    },
  ),
} satisfies Shops<'halcyra'>;

const isKept = {
  gossip: () => !adultEvac(true),
  swick: () => !haveAllFled(),
};

/** What Tavrin says about each of them once he is outside again, the first time that he sees it. */
const remarks = { gossip: ['tavrin_electrics', 'hotelElectrics'], swick: ['tavrin_swick', 'tavySwick'] } as const;

async function remark(key: keyof typeof remarks): Promise<void> {
  const [mark, words] = remarks[key];
  if (!isKillingRoute() || SAVE.flag.b[mark]) return;
  SAVE.flag.b[mark] = true;
  await renderer.when(() => atlas.target === null && game.movement);
  await say(...text.genotext[words]);
}

/** Opens a shop. A player who leaves it looks that way then, and stands there. */
export async function enterShop(key: string, face: string, x: string, y: string): Promise<void> {
  if (!Object.hasOwn(halcyraShops, key) || !game.movement) return;
  const shop = key as keyof typeof halcyraShops;
  if (isRescue()) {
    await say(...text.shopclosed);
    player.position.y += 3;
    player.face = 'down';
    return;
  }
  await shopper.open(halcyraShops[shop], face as Facing, Number(x), Number(y), isKept[shop]());
  if (shop === 'swick') await remark(shop);
}

// What Zimble's finale brings along, part by part. A pack is let go when nobody else holds what is in it.
import { content, inventories } from '#assets';
import { KintarInventory } from '#engine/assets';

/** What Zimble does at the end of the road. */
export const twAssets1 = new KintarInventory(
  content.amIdiot,
  content.iocOrvaldBound,
  content.iocOrvaldBreak,
  content.iocOrvaldDeath,
  content.iocOrvaldDeathAlt,
  inventories.zimbleAssets,
  content.idcZimbleBroken,
  content.idcZimbleCrazed,
  content.idcZimbleDead,
  content.ibuBossSOUL,
  content.asLightningstrike,
  content.asBoom,
  content.asStrike,
  content.asSuperstrike,
  content.asShatter,
  content.asCackle,
  content.asSwing,
);

/** The way to the sun. */
export const twAssets2 = new KintarInventory(
  content.iocTamselUpVeyraFake,
  content.iocTamselLeftVeyraFake,
  content.iocTamselRightVeyraFake,
  content.iocTamselDownVeyraFake,
  content.amTerror,
  content.iooCArchiveLightInverted,
  content.asStep,
  content.asDeeploop2,
  content.avZimble2,
  inventories.iocHumansAll,
  content.asGoodbye,
  content.ibcZimbleUnderlay,
  content.ibcZimbleOverlay,
  content.ibcZimbleSun1,
);

/** The first of seven rounds. */
export const twAssets3 = new KintarInventory(content.amSng1);

/** What every round is fought with. */
export const twAssets3a = new KintarInventory(
  content.ibcZimbleUnderlay,
  content.ibcZimbleOverlay,
  content.ibcZimbleSun1,
  content.ibcZimbleSun2,
  content.ibcZimbleSun3,
  content.ibcZimbleHeart1,
  content.ibcZimbleHeart2,
  content.ibcZimbleHeart3,
  content.ibcZimbleHeart4,
  content.ibcZimbleHeart5,
  content.ibcZimbleHeart6,
  content.ibcZimbleHeart7,
  content.ibcZimbleHeartRim,
  content.ibcZimbleSunbeam,
  content.ibcZimbleSunball,
  content.ibcZimbleSunringBlue,
  content.ibcZimbleSunringOrange,
  content.asSpecout,
  content.avTavrin3,
  content.asBreak,
  content.ibuBossSOUL,
  content.ibuBossbreak,
  content.ibuBossshatter,
  content.asShatter,
  content.amSaved,
  content.iooSNoise,
  content.asStatic,
  content.ibuDefeat,
  content.asSword,
  content.asIndicator,
);

/** Before the second round. */
export const twAssets4 = new KintarInventory(content.amSng2, content.ibcZimbleJusant, content.ibcZimbleSpoon);

/** The second round, and what is new in it. */
export const twAssets5 = new KintarInventory(content.amSng3);

export const twAssets5a = new KintarInventory(
  content.ibuCyanReticle,
  content.asArrow,
  content.asBell,
  content.ibcZimbleDiamondboltArc,
  content.ibcZimbleDiamondboltRay,
  content.asLightningstrike,
);

/** Before the third round. */
export const twAssets6 = new KintarInventory(
  content.amSng4,
  content.ibcZimbleItssobad,
  content.ibcZimbleStanleycolumn,
  content.ibcZimbleStanleyparable,
  content.asPathway,
);

/** The third round, and what is new in it. */
export const twAssets7 = new KintarInventory(content.amSng5);

export const twAssets7a = new KintarInventory(content.asBoom, content.ibcZimbleWarpstar, content.asBomb);

/** Before the fourth round. */
export const twAssets8 = new KintarInventory(
  content.ibcZimbleGeodash,
  content.ibcZimbleGeoplatform,
  content.ibcZimbleGeoring,
  content.amSng6,
  content.ibcZimbleShoes,
);

/** The fourth round, and what is new in it. */
export const twAssets9 = new KintarInventory(content.amSng7);

export const twAssets9a = new KintarInventory(content.ibcZimblePlatform, content.ibcZimbleWormhole);

/** Before the fifth round. */
export const twAssets10 = new KintarInventory(
  content.ibcZimbleCheckpoint,
  content.ibcZimbleBrastelow,
  content.ibcZimblePadd,
  content.amSng8,
);

/** The fifth round, and what is new in it. */
export const twAssets11 = new KintarInventory(content.amSng9);

export const twAssets11a = new KintarInventory(content.ibcZimbleOrbiterMid, content.ibcZimbleOrbiterExtra);

/** Before the sixth round. */
export const twAssets12 = new KintarInventory(
  content.amSng10,
  content.ibcZimbleFunkin,
  content.ibcZimbleBeatsaber,
  content.ibcZimbleNotebar,
  content.ibcZimbleXylo,
  content.ibcZimbleRestraint,
);

/** The sixth round, and what is new in it. */
export const twAssets13 = new KintarInventory(content.amSng11);

export const twAssets13a = new KintarInventory(content.ibcZimbleRotater, content.ibcZimbleRotaterBeam);

/** Before the last round. */
export const twAssets14 = new KintarInventory(content.amSng12);

/** The last round. */
export const twAssets15 = new KintarInventory(
  content.ibcZimbleShotstar,
  content.amSng13,
  content.asHeartshot,
  content.ibuYellowShot,
  content.asNode,
  content.asHit,
);

/** What is left of Zimble. */
export const twAssets16 = new KintarInventory(
  content.iooCArchiveLight,
  content.asStep,
  content.iooSNoise,
  content.ibuFight,
  content.ibuMercy,
  content.asWind,
  content.asDeeploop2,
  content.avZimble1,
  content.avZimble2,
  content.asRun,
  content.asBoom,
);

/** The friends who call when it is over. */
export const twAssets17 = new KintarInventory(
  inventories.idcTessop,
  inventories.idcGribb,
  content.avTessop,
  content.avGribb,
  content.avSullimoop,
  inventories.avVexalon,
  content.ibcZimbleUnderlay,
  content.ibuSOUL,
  content.ibuBreak,
  content.asBreak,
  content.asBark,
  content.ibuBubbleZimble,
  content.ibbPomwag,
  content.ibbPomwalk,
  content.ibbPombark,
  content.asSpiderLaugh,
);

const packs = {
  twAssets1,
  twAssets2,
  twAssets3,
  twAssets3a,
  twAssets4,
  twAssets5,
  twAssets5a,
  twAssets6,
  twAssets7,
  twAssets7a,
  twAssets8,
  twAssets9,
  twAssets9a,
  twAssets10,
  twAssets11,
  twAssets11a,
  twAssets12,
  twAssets13,
  twAssets13a,
  twAssets14,
  twAssets15,
  twAssets16,
  twAssets17,
};
for (const [name, pack] of Object.entries(packs)) pack.name = name;

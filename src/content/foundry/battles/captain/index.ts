/*
 * Joins the parts of Nereth's fight into one opponent record. The sprite is a `Captain`, the
 * choices go to `answers`, and `struck` supplies the picture for a hit. These share the notes kept
 * for the battle entry, so a phase changed during a turn also changes the next hit picture. The
 * `hp` here isn't final: `meet` writes it again, because the last stand raises it on this same
 * record.
 */
import { content } from '#assets';
import { createOpponent } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isGrieving } from '../../story';
import { foundryText } from '../../text';
import { answers } from './fight';
import { Captain, formOf } from './figure';
import { notesOn } from './notes';

const text = foundryText.b_opponent_nereth;

/** How Nereth looks when she is hit. */
function struck(entry: BattleEntry): KintarSprite {
  const look = { anchor: FEET, metadata: { size: { y: 80 } } };
  const notes = notesOn(entry);
  switch (formOf()) {
    case 'Helmet':
      return new KintarSprite({ ...look, frames: [content.ibcNerethMainHelmet] });
    case 'Ex':
      // An animation, since the last stand picks frames by index: up to 16 while `genostrike` is
      // set and she rises, then 1 and 2 as she dies.
      return new KintarAnimation({
        ...look,
        resources: notes.genostrike ? content.ibcNerethFatal : content.ibcNerethMainEx,
      });
    default: {
      const usual = isGrieving() ? content.ibcNerethMainSad : content.ibcNerethMain;
      // Phase 5 wins over grief, so a grieving Nereth shows pain there too.
      return new KintarSprite({ ...look, frames: [notes.phase === 5 ? content.ibcNerethMainPain : usual] });
    }
  }
}

/**
 * Endings of `ibcNereth` keys. `as const` keeps them literal, so that the joined keys still
 * type-check.
 */
const pictures = [
  ...(['Main', 'MainPain', 'MainSad', 'MainEx', 'MainHelmet', 'MainPause', 'Fatal', 'NeutralFinal'] as const),
  ...(['Arm1', 'Arm1Ex', 'Arm1Helmet', 'Arm2', 'Arm2Ex', 'Arm2Helmet', 'Boots', 'BootsEx', 'BootsHelmet'] as const),
  ...(['Chestplate', 'ChestplateEx', 'ChestplateHelmet', 'Hair', 'HairEx', 'HairHelmet'] as const),
  ...(['Sheath', 'SheathEx', 'SheathHelmet', 'Head', 'Helmet', 'Laugh', 'Eyebeam'] as const),
  ...(['Arrow', 'Cage', 'Shield', 'Smear'] as const),
];

/** Nereth, the captain of the guard, who wants a fight worth singing about. */
export const nereth = createOpponent({
  acts: [
    ['check', () => text.act_check()],
    ['challenge', []],
    ['plead', []],
  ],
  assets: new KintarInventory(
    ...pictures.map(name => content[`ibcNereth${name}`]),
    ...(['Nerethboss', 'NerethgenoStart', 'Nerethgeno', 'Nerethhelmet', 'Endingexcerpt'] as const).map(
      name => content[`am${name}`],
    ),
    ...(
      [
        'Superstrike',
        'Node',
        'Bell',
        'Bomb',
        'Appear',
        'Arrow',
        'Stab',
        'Swing',
        'Landing',
        'Grab',
        'Purchase',
      ] as const
    ).map(name => content[`as${name}`]),
    content.avNereth,
    content.avNerethex,
    content.ibbArrow,
    content.ibbArrowportal,
    content.ibbRedspear,
    content.ibcBimmBody,
    content.ibcTavrinAssist,
    content.ibuGreenSOUL,
    content.ibuGrid3,
  ),
  dramatic: true,
  // A function, so that the save is read when asked, not once at import.
  flirted: () => SAVE.data.b.flirt_nereth,
  goodbye: struck,
  hp: 1500,
  metadata: { reactArtifact: true },
  name: () => text.name(),
  sprite: entry => new Captain(entry),
  answers: answers,
});

export { meet as meetCaptain } from './intro';

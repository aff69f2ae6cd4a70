import { type CharacterPreset, FEET, type KintarSprite } from '#engine/scene';
import { keepActive, sineWaver } from '#framework';
import { SAVE } from '#game/save';
import { figure, picture, type Sides, sides } from './pictures';

interface Look {
  talk: Sides;
  /** The same pictures as for talking, unless there are others. */
  walk?: Sides;
  /** Whether the talking pictures also show them standing. */
  idle?: boolean;
  /** Whether the frames of the steps are advanced by whoever moves the character, instead of playing by themselves. */
  paced?: boolean;
  /** Whether the pictures move from the start. */
  active?: boolean;
  /** What else is done to each picture. */
  dress?: (sprite: KintarSprite) => void;
}

/** Ghosts rise and sink a little. */
function hover(sprite: KintarSprite): void {
  sprite.on('tick', () => {
    sprite.position.y = sineWaver(0, 4000, 0, -2);
  });
}

/** A Yibbie whose college is paid for wears a sign that says so. */
function graduate(sprite: KintarSprite): void {
  const sign = picture('iocYibbieSkolarships', { anchor: FEET, position: { y: -21 } });
  sign.on('tick', () => {
    sign.alpha.value = SAVE.data.b.colleg ? 1 : 0;
  });
  sprite.attach(sign);
}

/** Nobody sees Bimm's face from behind. */
const bimmUp = { up: 'iocBimmUp' } as const;
const bimmUpTalk = { up: 'iocBimmUpTalk' } as const;
const tavrinUp = { up: 'iocTavrinUp' } as const;
const tavrinUpTalk = { up: 'iocTavrinUpTalk' } as const;

const armored = <Name extends 'dragon' | 'rabbit'>(name: Name) => {
  const walk = { down: `ionARg${name}Down`, left: `ionARg${name}Left`, right: `ionARg${name}Right` } as const;
  return { talk: walk, walk };
};

const looks = {
  vexalon1C: {
    talk: {
      down: 'iocVexalonMicrophone',
      left: 'iocVexalonWave',
      right: 'iocVexalonLaugh',
      up: 'iocVexalonPoint',
    },
  },
  vexalon2C: {
    talk: {
      down: 'iocVexalonClap',
      left: 'iocVexalonRollLeft',
      right: 'iocVexalonRollRight',
      up: 'iocVexalonPointthree',
    },
  },
  vexalon3C: {
    talk: {
      down: 'iocVexalonText',
      left: 'iocVexalonDotdotdot',
      right: 'iocVexalonConfused',
      up: 'iocVexalonOmg',
    },
  },
  vexalon4C: {
    talk: {
      down: 'iocVexalonShrug',
      left: 'iocVexalonBackhands',
      right: 'iocVexalonRollup2',
      up: 'iocVexalonRollup1',
    },
  },
  // Guards are never seen from behind: they wouldn't allow it.
  rgdragon: armored('dragon'),
  rgrabbit: armored('rabbit'),
  tessop: { talk: sides('Tessop', 'Talk'), walk: sides('Tessop') },
  tessopSad: {
    talk: { ...sides('Tessop', 'SadTalk'), up: 'iocTessopUpTalk' },
    walk: { ...sides('Tessop', 'Sad'), up: 'iocTessopUp' },
  },
  orvald: { talk: sides('Orvald', 'Talk'), walk: sides('Orvald'), paced: true },
  orvaldHappy: {
    talk: { ...sides('Orvald', 'TalkHappy'), up: 'iocOrvaldUpTalk' },
    walk: { ...sides('Orvald', 'Happy'), up: 'iocOrvaldUp' },
    paced: true,
  },
  tavrin: { talk: sides('Tavrin', 'Talk'), walk: sides('Tavrin'), paced: true },
  tavrinTrue: {
    talk: { ...sides('TavrinTrue', 'Talk'), ...tavrinUpTalk },
    walk: { ...sides('TavrinTrue'), ...tavrinUp },
    paced: true,
  },
  /** Tavrin looks at the floor, whomever he talks to. */
  tavrinBow: { talk: { down: 'iocTavrinBow' } },
  tavrinTrueHome: {
    talk: { ...sides('TavrinTrue', 'HomeTalk'), up: 'iocTavrinUpHome' },
    walk: { ...sides('TavrinTrue', 'Home'), up: 'iocTavrinUpHome' },
  },
  tavrinTrueSad: {
    talk: {
      down: 'iocTavrinTrueDownTalkSad',
      left: 'iocTavrinTrueLeftSadTalk',
      right: 'iocTavrinTrueRightSadTalk',
      ...tavrinUpTalk,
    },
    walk: { ...sides('TavrinTrue', 'Sad'), ...tavrinUp },
    paced: true,
  },
  finalghost: { talk: sides('Sullimoop', 'Alter'), dress: hover },
  bimm: { talk: sides('Bimm', 'Talk'), walk: sides('Bimm'), paced: true },
  bimmSad: {
    talk: { ...sides('Bimm', 'TalkSad'), ...bimmUpTalk },
    walk: { ...sides('Bimm', 'Sad'), ...bimmUp },
    paced: true,
  },
  bimmSlave: {
    talk: { ...sides('Bimm', 'TalkSlave'), ...bimmUpTalk },
    walk: { ...sides('Bimm', 'Slave'), ...bimmUp },
    paced: true,
  },
  sullimoop: { talk: sides('Sullimoop'), dress: hover },
  /** Somebody who can't be seen. */
  none: { talk: {} },
  osbrick: { talk: sides('Osbrick', 'Talk'), walk: sides('Osbrick'), paced: true },
  osbrickMad: {
    talk: { ...sides('Osbrick', 'MadTalk'), up: 'iocOsbrickUpTalk' },
    walk: { ...sides('Osbrick', 'Mad'), up: 'iocOsbrickUp' },
    paced: true,
  },
  osbrickSpecial: {
    talk: { down: 'iocOsbrickStomp', left: 'iocOsbrickCape', right: 'iocOsbrickCakeStarp' },
    active: true,
  },
  osbrickStark: {
    talk: {
      down: 'iocOsbrickDoknStarwTalk',
      left: 'iocOsbrickLektStarfTalk',
      right: 'iocOsbrickRikhtStargTalk',
      up: 'iocOsbrickUpTalk',
    },
    walk: {
      down: 'iocOsbrickDoknStarw',
      left: 'iocOsbrickLektStarf',
      right: 'iocOsbrickRikhtStarg',
      up: 'iocOsbrickUp',
    },
  },
  gribb: { talk: sides('Gribb', 'Talk'), walk: sides('Gribb'), paced: true },
  gribbSpecial: { talk: { down: 'iocGribbWink', up: 'iocGribbShrug' }, active: true },
  gribbTomato: {
    talk: sides('Gribb', 'Talk'),
    walk: { ...sides('Gribb'), down: 'iocGribbDownTomato', left: 'iocGribbLeftTomato' },
    paced: true,
  },
  /** Yibbies are only ever seen from the side. */
  yibb: {
    talk: {
      down: 'iocYibbieRightTalk',
      left: 'iocYibbieLeftTalk',
      right: 'iocYibbieRightTalk',
      up: 'iocYibbieLeftTalk',
    },
    walk: { down: 'iocYibbieRight', left: 'iocYibbieLeft', right: 'iocYibbieRight', up: 'iocYibbieLeft' },
    dress: graduate,
  },
  morvena: { talk: sides('Morvena', 'Talk'), walk: sides('Morvena') },
  morvenaHandhold: { talk: sides('Morvena', 'Handhold') },
  morvenaSpecial: {
    talk: { down: 'iocMorvenaPhoneTalk', up: 'iocMorvenaMad' },
    walk: { down: 'iocMorvenaPhone', up: 'iocMorvenaMad' },
  },
  nereth: { talk: sides('Nereth', 'Talk'), walk: sides('Nereth') },
  nerethArmor: { talk: sides('Nereth', 'Armor'), walk: sides('Nereth', 'ArmorWalk'), idle: true, paced: true },
  nerethArmorJetpack: {
    talk: { ...sides('Nereth', 'ArmorJetpack'), down: 'iocNerethDownArmor' },
    dress: sprite => void sprite.on('tick', keepActive),
  },
  nerethDate: { talk: sides('Nereth', 'DateTalk'), walk: sides('Nereth', 'Date') },
  nerethDateSpecial: {
    talk: {
      down: 'iocNerethDateNamaste',
      left: 'iocNerethDateFlex',
      right: 'iocNerethDateThrowTalk',
      up: 'iocNerethDateSit',
    },
    active: true,
  },
  nerethStoic: {
    talk: { ...sides('Nereth', 'StoicTalk'), up: 'iocNerethUpTalk' },
    walk: { ...sides('Nereth', 'Stoic'), up: 'iocNerethUp' },
  },
} satisfies Record<string, Look>;

function build({ active, dress, idle, paced, talk, walk }: Look): CharacterPreset {
  const show = (pictures: Sides, extrapolate: boolean) => {
    const sprites = figure(pictures, { active, extrapolate });
    if (dress) Object.values(sprites).forEach(dress);
    return sprites;
  };
  const talking = show(talk, true);
  return { idle, talk: talking, walk: walk ? show(walk, !paced) : talking };
}

/** How the people of the story look in the overworld. Two who look the same at once share their pictures. */
export const characters = Object.fromEntries(
  Object.entries<Look>(looks).map(([name, look]) => [name, build(look)]),
) as Record<keyof typeof looks, CharacterPreset>;

// The file may be a whole sheet, of which this is the first picture.
characters.morvena.talk.up.crop.right = -25;

// Held by Tavrin's will, Bimm has lost his colors. From behind he has no pictures of his own for that.
for (const back of [characters.bimmSlave.talk.up, characters.bimmSlave.walk.up]) back.tint = 0x604eff;

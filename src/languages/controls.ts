import { languageControls } from '#game/texts';
import { letterGrid } from '#game/texts/letter-grid';
import { simplifiedNames, simplifiedReplies, traditionalNames, traditionalReplies } from './chinese-names';
import { wideFormat, wideSign } from './wide-format';

export type Controls = Partial<typeof languageControls>;

const grid = (columns: number, capitals: string, small = capitals.toLowerCase()): Controls =>
  letterGrid(columns, capitals.split(' '), small.split(' '));

/** Slips that are as common as the names, where these are foreign. */
const slips = new Map([
  ['gbrib', 'grib'],
  ['girb', 'girbb'],
  ['glimmy', 'gwyrm'],
  ['rimey', 'rwyrm'],
  ['tamsal', 'tams'],
  ['tamse', 'tams'],
  ['tamsk', 'tams'],
  ['tamsl', 'tams'],
  ['vexo', 'vexa'],
]);

const { nameChoiceFonts: fonts, nameChoiceRestrictions: taken, nameValueTranslator: english } = languageControls;

/** The key of a name in letters. */
const keyOf = (name: string) => slips.get(english(name)) ?? english(name);

/** The room that a text takes beside labels, in letters. */
const lengthBy = (sign: number) => (text: string) =>
  [...text].reduce((length, character) => length + (wideSign.test(character) ? sign : 1), 0);

/** Without a grid the browser asks for the name. Labels move to where their words in signs end. */
const wideControls: Controls = {
  cellInventoryX: 9,
  cellBoxX: -2,
  cellFinishX: 24,
  itemInfoX_equip: -3,
  itemInfoX_use: 4,
  loadObserveX: 4,
  loadLVX: 8,
  loadResetX: 13,
  loadSettingsX: 1,
  loadTrueResetX: 16,
  // One slip of Zimble's name is taken, too, and nobody says why.
  nameChoiceRestrictions: [...taken, 'zmble'],
  nameLetterMap: [],
  nameBackspaceX: 28,
  nameDoneX: 14,
  nameConfirmX: -4,
  nameNoX: 4,
  nameYesX: 3,
  saveLVX: 8,
  saveReturnX: 18,
  saveSaveX: 14,
  statBoxSizeX: 22.5,
  textFormat: wideFormat,
};

/** Names are looked up in hiragana, whichever kana they are written in. */
const hiraganaOf = (name: string): string =>
  name
    .replace(/[\uff66-\uff9f]+/g, kana => kana.normalize('NFKC'))
    .replace(/[\u30a1-\u30f6]/g, kana => String.fromCharCode(kana.charCodeAt(0) - 0x60));

const lineFormat =
  (names: RegExp): typeof wideFormat =>
  (text, width, plain) =>
    wideFormat(text, width, plain, names);

const japanese: Controls = {
  ...wideControls,
  nameChoiceFonts: { ...fonts, gbrib: fonts.gribb },
  nameValueTranslator: name => english(hiraganaOf(name)),
  nameValueY: 14,
  nameLetterValidation: text => /[A-Za-z\u3040-\u30ff\uff66-\uff9f]/.test(text),
  textLength: lengthBy(1.5),
  textLengthPrecise: lengthBy(2),
};

/** Finds names, the longest first, since some are the beginning of others. */
const anyOf = (names: Iterable<string>) =>
  new RegExp([...names].toSorted((a, b) => b.length - a.length).join('|'), 'g');

/** Words that no dictionary has, or that dictionaries take apart, in both kinds of signs. */
const ownWords = [
  ...'外緣 外缘 霧芯鎮 雾芯镇 鑄造廠 铸造厂 哈熙樂 哈熙乐 力場 霧莓 雾莓 燈絲糖 灯丝糖 熱狗棒 热狗棒 三明治'.split(' '),
  ...'夜光堇 咕嚕拉 咕噜拉 咕嚕噗 咕噜噗 睡眠艙 睡眠舱 管理員 管理员 守路人 候客室 史萊姆 史莱姆'.split(' '),
  ...'人類 人类 客人 假人 機器人 机器人 水電工 水电工 陸龜 陆龟 盤子 盘子 脆片 嚼嚼糖 義大利麵 意大利面'.split(' '),
  ...'說明書 说明书 敘事歌 叙事歌 點唱機 点唱机 吐司機 吐司机 無人機 无人机 機庫 机库 太空衣 衣帽架'.split(' '),
  ...'回收桶 餐巾紙 餐巾纸 污漬 污渍 瘀青 毋須 毋须 夢到 梦到 [看聽听]得[見见到]'.split(' '),
  // A number stays with what it counts.
  '(?:百分之)?[第另每]?[零一二三四五六七八九十百千兩两幾几]+[一-龥]',
  // So does what somebody stammers.
  String.raw`(?<stammered>[一-龥])-\k<stammered>`,
];

const chinese = (names: ReadonlyMap<string, string>, nameChoiceCameos: Record<string, string>): Controls => ({
  ...wideControls,
  textFormat: lineFormat(anyOf([...names.keys(), ...ownWords])),
  nameChoiceCameos,
  nameChoiceFonts: { ...fonts, girbb: fonts.grib, osbrick: fonts.osbric },
  nameValueTranslator: name => names.get(name) ?? keyOf(name),
  namePromptX: 20,
  nameLetterValidation: text => /\S/.test(text),
  textLength: text => [...text].length,
  textLengthPrecise: lengthBy(2),
});

/** What else differs between languages than words and pictures. All the rest is as in English. */
export const controls: Readonly<Record<string, Controls>> = {
  // In a fifth row the hooks would touch the letters above.
  cs_CZ: grid(11, 'A Á B C Č D Ď E É Ě F G H Ch I Í J K L M N Ň O Ó P Q R Ř S Š T Ť U Ú Ů V W X Y Ý Z Ž'),
  es_ES: grid(7, 'A B C D E F G H I J K L M N Ñ O P Q R S T U V W X Y Z'),
  de_DE: grid(8, 'A Ä B C D E F G H I J K L M N O Ö P Q R S ẞ T U Ü V W X Y Z'),
  it_IT: grid(8, 'A B C D E F G H I J K L M N O P Q R S T U V W X Y Z À È É Ì Ò Ù'),
  pt_BR: grid(9, 'A B C D E F G H I J K L M N O P Q R S T U V W X Y Z Ã Õ Ç Á É Í Ó Ú'),
  tr_TR: {
    ...grid(
      8,
      'A B C Ç D E F G Ğ H I İ J K L M N O Ö P R S Ş T U Ü V Y Z',
      'a b c ç d e f g ğ h ı i j k l m n o ö p r s ş t u ü v y z',
    ),
    itemInfoX_use: 12,
    statBoxSizeX: 24,
  },
  ja_JP: japanese,
  zh_CN: chinese(simplifiedNames, simplifiedReplies),
  'zh_CN-alt': chinese(simplifiedNames, simplifiedReplies),
  zh_TW: chinese(traditionalNames, traditionalReplies),
  'zh_TW-alt': chinese(traditionalNames, traditionalReplies),
};

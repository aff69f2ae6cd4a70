/*
 * Records the text drawn into each picture, and thereby decides which languages get a picture file
 * of their own. `works()` asks only whether a language stands in the entry of a lettered key, not
 * what its text is, so adding one asks for a new file such as "es_ES/ibuFight", and removing one
 * drops that file. Fonts don't depend on this table; their languages are chosen by script. The
 * closing `as const satisfies` checks each key against `Key` and each entry against `Words`, so a
 * misspelled key or a missing `plain` doesn't compile, while the literal texts stay visible in the
 * type.
 */
import type { Key } from './keys';
import type { Language } from './variants';

/** What a picture says: in English, and in each language that has a picture of its own. */
export type Words = Readonly<Partial<Record<Language, string>> & { plain: string }>;

/**
 * Shared by `ibuMercy` and `ibuMercydud`, so a new wording here applies to both, though each
 * remains a picture with files of its own. The two Chinese texts are equal and still both listed,
 * because each language is looked up by itself: without `zh_TW` no file would be made for it.
 */
const mercy: Words = { plain: 'MERCY', es_ES: 'PAZ', ja_JP: '慈悲', zh_CN: '仁慈', zh_TW: '仁慈' };
/**
 * One object for the three `ieNebbler` pictures. It has no `ja_JP`, so the lookup with `in` is
 * false for Japanese and no Japanese file is asked for, whereas both Chinese scripts get one.
 */
const late: Words = { plain: 'LATE!', es_ES: '¡TARDE!', zh_CN: '迟到!', zh_TW: '遲到!' };

/**
 * All words that are drawn into pictures. Where a language isn't listed, it shows the English picture; one with names in
 * Chinese signs ("-alt") the picture of its sister. A slash parts the words of two signs.
 */
export const pictureWords = {
  ibbBark: { plain: 'YAP', es_ES: 'GUAU', zh_CN: '汪', zh_TW: '汪' },
  ibbBlimpstrat: { plain: 'LOOK UP', es_ES: 'MIRA ARRIBA', zh_CN: '抬头看', zh_TW: '抬頭看' },
  ibbFulgrinbom: { plain: 'BOOM', zh_CN: '砰', zh_TW: '砰' },

  ibuFight: { plain: 'FIGHT', es_ES: 'LUCHA', ja_JP: '戦う', zh_CN: '战斗', zh_TW: '戰鬥' },
  ibuAct: { plain: 'ACT', es_ES: 'ACTO', ja_JP: '行動', zh_CN: '行动', zh_TW: '行動' },
  ibuItem: { plain: 'ITEM', es_ES: 'COSAS', ja_JP: '道具', zh_CN: '物品', zh_TW: '物品' },
  ibuMercy: mercy,
  ibuMercydud: mercy,
  ibuSave: { plain: 'SAVE', es_ES: 'SALVA', ja_JP: '救う', zh_CN: '拯救', zh_TW: '拯救' },
  ibuDefeat: {
    plain: 'THE LIGHT/WENT OUT',
    es_ES: 'LA LUZ/SE APAGÓ',
    ja_JP: '灯が消えた',
    zh_CN: '灯灭了',
    zh_TW: '燈滅了',
  },
  ibuPressz: { plain: 'PRESS', es_ES: 'PULSA', zh_CN: '按', zh_TW: '按' },

  iePunchcard: {
    plain: 'GOOD FOR ONE PUNCH',
    es_ES: 'VALE POR UN GOLPE',
    zh_CN: '凭此卡出拳一次',
    zh_TW: '憑此卡出拳一次',
  },
  ieNebblerA: late,
  ieNebblerB: late,
  ieNebblerC: late,

  iooAArtsncrafts: { plain: 'LET US TINKER', es_ES: 'A FABRICAR', zh_CN: '动手时间', zh_TW: '動手時間' },
  iooABomburst: { plain: 'BOOM', zh_CN: '轰', zh_TW: '轟' },
  iooAFakeFireStation: { plain: 'FIRE', es_ES: 'FUEGO', zh_CN: '消防', zh_TW: '消防' },
  iooAKittyemu2: { plain: 'KITTY ORBIT', es_ES: 'GATO ORBITAL', zh_CN: '喵星轨道', zh_TW: '喵星軌道' },
  iooALabtext: { plain: 'LABORATORY', zh_CN: '实验室', zh_TW: '實驗室' },
  iooAProgresser: { plain: 'DONE', es_ES: 'HECHO', zh_CN: '完成', zh_TW: '完成' },
  iooAScreen1: { plain: 'NOTES', es_ES: 'NOTAS', zh_CN: '笔记', zh_TW: '筆記' },
  iooAScreen1alt: { plain: 'PLAN', zh_CN: '计划', zh_TW: '計劃' },
  iooAScreen2: { plain: 'VEXALON', 'zh_CN-alt': '维萨隆', 'zh_TW-alt': '維薩隆' },
  iooAShowtext: { plain: 'WHO/KNOWS', es_ES: 'QUIÉN/SABE', zh_CN: '谁/知道', zh_TW: '誰/知道' },
  iooASignposter: {
    plain: 'TONIGHT/VEXALON',
    es_ES: 'ESTA NOCHE/VEXALON',
    zh_CN: '今晚/VEXALON',
    'zh_CN-alt': '今晚/维萨隆',
    zh_TW: '今晚/VEXALON',
    'zh_TW-alt': '今晚/維薩隆',
  },
  iooASnellies: { plain: "SNELLY'S", zh_CN: '史奈利汉堡', zh_TW: '史奈利漢堡' },
  iooAThrift: { plain: 'GOOD AS NEW', es_ES: 'COMO NUEVO', zh_CN: '几乎全新', zh_TW: '幾乎全新' },
  iooATimer: { plain: 'TIME', es_ES: 'TIEMPO', zh_CN: '时间', zh_TW: '時間' },

  iooCArchiveStrut: { plain: 'WHO IS IT', es_ES: 'QUIÉN ES', zh_CN: '是谁', zh_TW: '是誰' },
  iooCTerminal: { plain: 'WAKE', es_ES: 'ARRIBA', zh_CN: '唤醒', zh_TW: '喚醒' },
  iooFSullister: { plain: 'SONGS', es_ES: 'CANCIONES', zh_CN: '歌曲', zh_TW: '歌曲' },
  iooFrontierDrusk: { plain: 'SIT DOWN', zh_CN: '请坐', zh_TW: '請坐' },

  iooSCrosswordScreen: { plain: 'LIGHT', es_ES: 'LUZ', zh_CN: '灯光', zh_TW: '燈光' },
  iooSDrusk: { plain: 'INN', ja_JP: '宿屋', zh_CN: '旅店', zh_TW: '旅店' },
  iooSFoundry: { plain: 'FOUNDRY', es_ES: 'FUNDICIÓN', zh_CN: '铸造厂', zh_TW: '鑄造廠' },
  iooSTownInnshop: { plain: 'INN/SHOP', es_ES: 'POSADA/TIENDA', zh_CN: '旅店/商店', zh_TW: '旅店/商店' },
  iooSTownMoopshop: { plain: 'OPEN', es_ES: 'ABIERTO', zh_CN: '营业中', zh_TW: '營業中' },
  iooSTownPolice: { plain: 'POLICE', es_ES: 'POLICÍA', zh_CN: '警察', zh_TW: '警察' },
  iooSTownTomery: { plain: 'BOOKS', es_ES: 'LIBROS', ja_JP: '本', zh_CN: '图书', zh_TW: '圖書' },
  iooSTownTorvashs: { plain: 'TORVASH', 'zh_CN-alt': '托瓦什', 'zh_TW-alt': '托瓦什' },
  isYibbBox: { plain: 'YIBB', 'zh_CN-alt': '伊卜', 'zh_TW-alt': '伊卜' },
} as const satisfies Partial<Record<Key, Words>>;

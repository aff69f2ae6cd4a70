// What players in Chinese call the child, by the key of the English name with the same answer. Each row has the
// simplified signs; the traditional ones follow a slash where they differ.

const deeds = {
  bully:
    '创伤/創傷 击败/擊敗 伤害/傷害 调情/調情 屠杀/屠殺 杀戮/殺戮 动乱/動亂 仁慈 饶恕/饒恕 谋杀/謀殺 和平 创伤线/創傷線 调情线/調情線 屠杀线/屠殺線 动乱线/動亂線 和平线/和平線',
};

/** First the name that the story goes by in signs, then how else it may be written by its sound. */
const people = {
  kesmund: '凯斯蒙/凱斯蒙 凯斯蒙德/凱斯蒙德',
  quellan: '奎岚/奎嵐 奎兰/奎蘭',
  ivenhal: '伊文翰 伊文哈',
  veyra: '薇拉',
  tamsel: '谭瑟/譚瑟 塔姆瑟尔/塔姆瑟爾',
  moopy: '慕慕 慕皮',
  dummy: '假人 人偶',
  ghasky: '加斯崔 加斯特雷尔/加斯特雷爾',
  pobbet: '炮比特/砲比特',
  sulli: '苏里慕/蘇里慕 苏利慕普/蘇利慕普',
  morve: '茉薇 莫维/莫維',
  morvena: '茉薇娜 莫维娜/莫維娜',
  zimbl: '欣葩 津布尔/津布爾',
  astro: '旋萝拉/旋蘿拉',
  rwyrm: '霜嘻龙/霜嘻龍',
  tarrak: '塔乐克/塔樂克 塔拉克',
  vesto: '维视托/維視托 维斯托/維斯托',
  burlo: '步洛 布尔洛/布爾洛',
  major: '大石',
  minor: '小石',
  osbric: '奥斯布/奧斯布',
  osbrick: '奥斯布克/奧斯布克 奥斯布里克/奧斯布里克',
  grib: '葛里 格里',
  gribb: '葛里布 格里布',
  gwyrm: '闪嘻龙/閃嘻龍',
  vop: '沃噗 沃普',
  fexa: '菲克莎 菲克萨/菲克薩',
  jellora: '蛤洛拉 杰洛拉/傑洛拉',
  drogmel: '卓格迈/卓格邁 德罗格梅尔/德羅格梅爾',
  mdummy: '暴怒假人 疯人偶/瘋人偶',
  pemkin: '宾姆/賓姆 彭伯金',
  tibbra: '蒂卜萝/蒂卜蘿 蒂布拉',
  bloxn: '布洛砖/布洛磚 布洛克森',
  bloxe: '布洛',
  quavra: '葵芙拉 夸芙拉',
  rinsw: '拉维洁/拉維潔',
  rinswe: '拉维/拉維',
  yibb: '伊卜',
  yibbie: '伊卜人 伊比',
  neret: '聂瑞/聶瑞 涅瑞',
  nereth: '聂瑞丝/聶瑞絲 涅瑞丝/涅瑞絲',
  tesso: '黛索 泰索',
  tessop: '黛索普 泰索普',
  swick: '史奈利维克/史奈利維克 史维/史維 斯威克',
  snelly: '史奈利',
  zaffy: '扎菲',
  yimmy: '伊咪 伊米',
  pellox: '沛洛 佩洛克斯',
  zeffa: '啧菲/嘖菲 泽法/澤法',
  wendi: '温迪慕/溫迪慕 温迪慕普/溫迪慕普',
  vexa: '维萨/維薩',
  vxo: '维萨隆/維薩隆',
  pirran: '庇澜/庇瀾 皮兰/皮蘭',
  torvas: '托瓦什',
  scorvin: '斯科文',
  trunzo: '特伦佐/特倫佐',
  fumarel: '弗烟瑞/弗煙瑞 富马雷尔/富馬雷爾',
  ixmere: '伊克斯米尔/伊克斯米爾',
  orval: '奥瓦/奧瓦',
  orvald: '奥瓦铎/奧瓦鐸 奥瓦尔德/奧瓦爾德',
  tavri: '塔弗',
  tavrin: '塔弗林 塔夫林',
  // Nearly right: jumbled, cut short, or written with another sign.
  girbb: '葛布里 布里葛 里布葛',
  tams: '谭/譚 塔姆',
  veyr: '薇 薇儿/薇兒 维拉/維拉',
};

/** Only players of simplified Chinese get answers to these. */
const moods = {
  afraid: '恐惧 胆怯 惊恐 怯懦',
  amused: '滑稽 有趣 兴奋 开心 活力 傻气 古怪 欣然 振奋 轻狂 戏谑 怡然 朝气 离奇',
  angry: '愤怒 恼怒 激愤 怒火 戾气 怒意 火气',
  angsty: '焦虑 情绪 幽怨 阴郁',
  antsy: '不安 紧张 浮躁 忐忑',
  bored: '无聊 倦怠',
  brainy: '聪慧 风趣 睿智 诙谐',
  brave: '勇敢 无畏 大胆 莽撞',
  calm: '平静 宁静 安宁 恬静',
  clever: '机智 狡猾 灵思 诡诈',
  cocky: '自负 自豪 自满 傲然 傲气',
  crazy: '疯狂 眩晕 癫狂 躁动 恍惚 疯癫',
  dumb: '愚钝 愚蠢 愚拙',
  edgy: '前卫 凌厉',
  empty: '空虚 虚无 荒凉',
  flirty: '俏皮 泼辣 风情',
  greedy: '贪婪',
  guilty: '内疚 惭愧 愧疚 歉意',
  humble: '谦逊 温顺 谦虚 谦恭 谦卑 内敛',
  hungry: '饥饿 饥馑',
  jaded: '冷漠 麻木 漠然 茫然',
  lazy: '懒惰 懒散',
  lonely: '孤独 孤寂',
  lucky: '幸运 吉祥',
  rowdy: '喧闹 叛逆 喧嚣 放荡',
  sad: '悲伤 悲凉',
  sane: '理智 稳重 禅意 清醒 坚定',
  sated: '满足 知足',
  shy: '害羞 羞涩',
  sleepy: '困倦 疲惫 倦意 疲倦',
  spry: '精神 灵动',
};

/** What players of simplified Chinese type before they have thought about it, and the answers. */
const words = {
  嗯: '嗯？',
  名字: '好。你的名字叫名字。',
  好: '好？',
  坏: '坏？',
  是: '是什么？',
  啥: '啥？',
  不是: '不是什么？',
  还行: '还行？',
  否: '否？',
  不行: '什么不行？',
  行: '行。',
};

const index = (table: Readonly<Record<string, string>>, script: 0 | 1): [name: string, key: string][] =>
  Object.entries(table).flatMap(([key, names]) =>
    names.split(' ').map((name): [string, string] => [name.split('/')[script] ?? name, key]),
  );

export const simplifiedNames = new Map([...index(deeds, 0), ...index(people, 0), ...index(moods, 0)]);
export const traditionalNames = new Map([...index(deeds, 1), ...index(people, 1)]);

/** What English doesn't answer to: names that are nearly right, his whole name, for which it has no room, and such words. */
export const simplifiedReplies = {
  girbb: '啥？',
  osbrick: '本人的全名。\n一个字都没少。\n核准！',
  tams: '这个名字不正确？',
  veyr: '有人替你留着这个名字？',
  ...words,
};
export const traditionalReplies = {
  girbb: '啥？',
  osbrick: '本人的全名。\n一個字都沒少。\n核准！',
  tams: '這個名字不正確？',
  veyr: '有人替你留著這個名字？',
};

// What players in Chinese call the child, by the key of the English name with the same answer. Each row has the
// simplified signs; the traditional ones follow a slash where they differ.

const deeds = {
  bully:
    '创伤/創傷 击败/擊敗 伤害/傷害 调情/調情 屠杀/屠殺 杀戮/殺戮 动乱/動亂 仁慈 饶恕/饒恕 谋杀/謀殺 和平 创伤线/創傷線 调情线/調情線 屠杀线/屠殺線 动乱线/動亂線 和平线/和平線',
};

const people = {
  kesmund: '凯斯蒙德/凱斯蒙德',
  quellan: '奎兰/奎蘭 伊文哈',
  veyra: '薇拉',
  tamsel: '塔姆瑟尔/塔姆瑟爾',
  moopy: '慕皮 苏利慕普/蘇利慕普',
  dummy: '人偶 假人',
  ghasky: '加斯特雷尔/加斯特雷爾',
  morve: '莫维/莫維',
  morvena: '莫维娜/莫維娜',
  zimbl: '津布尔/津布爾',
  tarrak: '塔拉克',
  vesto: '维斯托/維斯托',
  burlo: '布尔洛/布爾洛',
  major: '大狗',
  minor: '小狗',
  osbric: '奥斯布里克/奧斯布里克 奥斯布/奧斯布',
  grib: '格里',
  gribb: '格里布',
  vop: '沃普',
  fexa: '菲克萨/菲克薩',
  jellora: '杰洛拉/傑洛拉',
  drogmel: '德罗格梅尔/德羅格梅爾',
  mdummy: '疯人偶/瘋人偶',
  pemkin: '彭伯金 宾姆/賓姆',
  tibbra: '蒂布拉',
  bloxe: '布洛克森',
  quavra: '夸芙拉',
  rinswe: '林斯韦林/林斯韋林',
  yibbie: '伊卜 伊比',
  neret: '涅瑞',
  nereth: '涅瑞丝/涅瑞絲',
  tesso: '泰索',
  tessop: '泰索普',
  swick: '斯威克',
  zaffy: '扎菲',
  yimmy: '伊米',
  pellox: '佩洛克斯',
  zeffa: '泽法/澤法',
  wendi: '温迪慕普/溫迪慕普',
  vexal: '维萨隆/維薩隆 维萨/維薩',
  pirran: '皮兰/皮蘭',
  torvas: '托瓦什',
  scorvin: '斯科文',
  trunzo: '特伦佐/特倫佐',
  fumarel: '富马雷尔/富馬雷爾',
  ixmere: '伊克斯米尔/伊克斯米爾',
  orval: '奥瓦/奧瓦',
  orvald: '奥瓦尔德/奧瓦爾德',
  tavrin: '塔夫林',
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

const index = (table: Readonly<Record<string, string>>, script: 0 | 1): [name: string, key: string][] =>
  Object.entries(table).flatMap(([key, names]) =>
    names.split(' ').map((name): [string, string] => [name.split('/')[script] ?? name, key]),
  );

export const simplifiedNames = new Map([...index(deeds, 0), ...index(people, 0), ...index(moods, 0)]);
export const traditionalNames = new Map([...index(deeds, 1), ...index(people, 1)]);

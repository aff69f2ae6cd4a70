/** What stands around and between sentences. It goes into the frames that English texts share. */
export interface Signs {
  /** Before what is said, and before what is told. */
  star: string;
  brackets: string;
  quotes: string;
  /** At the end of a sentence, of one that is shouted, and between two. */
  stop: string;
  shout: string;
  gap: string;
}

const english: Signs = { star: '* ', brackets: '()', quotes: '""', stop: '.', shout: '!', gap: ' ' };

export const signs: Readonly<Record<string, Signs>> = {
  cs_CZ: { ...english, quotes: '„“' },
  es_ES: { ...english, quotes: '«»' },
  de_DE: { ...english, quotes: '„“' },
  it_IT: english,
  ja_JP: { star: '＊', brackets: '()', quotes: '「」', stop: '。', shout: '！', gap: '\u3000' },
  pt_BR: { ...english, quotes: '“”' },
  tr_TR: { ...english, quotes: '‘’' },
  zh_CN: { ...english, brackets: '（）', quotes: '“”', stop: '。', shout: '！' },
  'zh_CN-alt': { ...english, brackets: '（）', quotes: '“”', stop: '。', shout: '！' },
  zh_TW: { ...english, brackets: '（）', quotes: '「」', stop: '。', shout: '！' },
  'zh_TW-alt': { ...english, brackets: '（）', quotes: '「」', stop: '。', shout: '！' },
};

/** What stands around and between sentences. It goes into the frames that English texts share. */
export interface Signs {
  /** Before what is said, and before what is told. */
  star: string;
  brackets: string;
  quotes: string;
  /** Between two sentences. */
  gap: string;
}

const english: Signs = { star: '* ', brackets: '()', quotes: '""', gap: ' ' };

export const signs: Readonly<Record<string, Signs>> = {
  cs_CZ: { ...english, quotes: '„“' },
  es_ES: { ...english, quotes: '«»' },
  de_DE: { ...english, quotes: '„“' },
  it_IT: english,
  ja_JP: { star: '＊', brackets: '()', quotes: '「」', gap: '\u3000' },
  pt_BR: { ...english, quotes: '“”' },
  tr_TR: { ...english, quotes: '‘’' },
  zh_CN: { ...english, brackets: '（）', quotes: '“”' },
  'zh_CN-alt': { ...english, brackets: '（）', quotes: '“”' },
  zh_TW: { ...english, brackets: '（）', quotes: '「」' },
  'zh_TW-alt': { ...english, brackets: '（）', quotes: '「」' },
};

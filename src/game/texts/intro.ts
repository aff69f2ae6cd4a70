/** The legend before the title: a line for each picture, which stays until the line has ended. Its rows hold 22 letters. */
export const intro = {
  story1: ['<24>{#p/mythwright}Once, humans and\nmonsters shared one\nharbor, and one lamp.{^35}{}'],
  story2: ['<24>One night, in fear,\nthey took up torches,\nand the lamp went out.{^35}{}'],
  story3: ['<24>By morning they had\nan agreement. It was\nkinder than a war.{^35}{}'],
  story4: ['<24>The monsters got a\nhome among the stars.\nIt locks from outside.{^35}{}'],
  story5: ['<24>It will open when\nseven human guests\nhave been kept.{^35}{}'],
  story6: ['<24>Six came, and stayed.\nThe seventh.{^8}.{^8}.{^35}{}'],
  story7: ['<#24>      TARN HARBOR,\n          2841{^35}{}'],
  story8: ['<24>A supply drone left\non time. A child was\nstill fixing its door.{^35}{}'],
  story9: ['<24>{^100}{}'],
  story10: ['<24>{^100}{}'],
  story11: ['<24>{^35}{}'],
};

import type { languageControls } from '#game/texts';
import { letterGrid } from '#game/texts/letter-grid';

export type Controls = Partial<typeof languageControls>;

const grid = (columns: number, capitals: string, small = capitals.toLowerCase()): Controls =>
  letterGrid(columns, capitals.split(' '), small.split(' '));

/** What else differs between languages than words and pictures. All the rest is as in English. */
export const controls: Readonly<Record<string, Controls>> = {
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
};

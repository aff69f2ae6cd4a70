/** The legend before the title: a line for each picture, which stays until the line has ended. */
export const intro = {
  story1: ['<24>{#p/mythwright}Once, humans and monsters shared one harbor, and one lamp.{^35}{}'],
  story2: ['<24>In one night of fear they took up torches, and put down the lamp.{^35}{}'],
  story3: ['<24>In the morning they signed an agreement. It was kinder than a war.{^35}{}'],
  story4: ['<24>The monsters were given a home among the stars. It came with a lid.{^35}{}'],
  story5: ['<24>It shall open when seven human guests have been kept.{^35}{}'],
  story6: ['<24>Six came, and stayed. The seventh.{^8}.{^8}.{^35}{}'],
  story7: ['<#24>      TARN HARBOR,\n          2841{^35}{}'],
  story8: ['<24>A supply drone leaves on time. Somebody is still mending its door.{^35}{}'],
  story9: ['<24>{^100}{}'],
  story10: ['<24>{^100}{}'],
  story11: ['<24>{^35}{}'],
};

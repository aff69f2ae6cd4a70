import type { Plugin } from 'vite';

/** Tells the built page where the script of the areas lies. The game says when to fetch it. */
export const linkAreas = (): Plugin => ({
  name: 'link-areas',
  apply: 'build',
  transformIndexHtml(_page, { bundle = {} }) {
    const areas = Object.values(bundle).filter(file => file.name === 'areas');
    return areas.map(({ fileName }) => ({
      tag: 'link',
      injectTo: 'head',
      attrs: { id: 'areas', crossorigin: true, href: `./${fileName}` },
    }));
  },
});

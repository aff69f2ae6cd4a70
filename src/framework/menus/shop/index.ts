import { typer } from '#game/core';
import './screens';
import { shop } from './shop';
import { open, text } from './visit';

/** The keeper takes poses as they talk. */
typer.on('header', header => {
  const [code, ...pose] = header.split('/');
  if (code === 'k') shop.value?.preset(...pose.map(Number));
});

/** Runs the visits of shops: the state of the present one, together with what can be done in it. */
export const shopper = Object.assign(shop, { open, text });

// Loads the modules in their fixed order, then starts the boot.
import '#engine';
import '#game/records';
import '#game/translator';
import '#assets';
import '#game/core';
import '#game/save';
import '#framework';
import '#languages';
import { greet, isModified } from '#boot/greeting';
import { fetchPart } from '#engine/core';

/** The page says so, as it does when this script is missing. */
const complain = () => document.querySelector('script[type="module"]')?.dispatchEvent(new Event('error'));

const goOn = () => void fetchPart(() => import('./areas')).then(({ start }) => start(), complain);

// To start the areas takes a moment in which nothing moves. They are fetched before, and start while nobody sees it.
document.getElementById('areas')?.setAttribute('rel', 'modulepreload');
if (isModified()) goOn();
else void greet(goOn);

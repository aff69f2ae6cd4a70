// The areas, which the first screen does without, join the game here: listeners of the same event run in this order.
import { wireBrumewick } from '#content/brumewick/wiring';
import { wireCitadel } from '#content/citadel/wiring';
import { wireCommon } from '#content/common/wiring';
import { wireFoundry } from '#content/foundry/wiring';
import { wireHalcyra } from '#content/halcyra/wiring';
import { wireOutlands } from '#content/outlands/wiring';
import { wireDevtools } from '#devtools/wiring';

export { start } from '#boot';

wireCommon();
wireOutlands();
wireBrumewick();
wireFoundry();
wireHalcyra();
wireCitadel();
// Lists what all areas have brought.
wireDevtools();

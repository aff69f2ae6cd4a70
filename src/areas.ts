// The modules that the first screen does without, in their fixed order.
import '#content/common';
import '#content/outlands';
import '#content/brumewick';
import '#content/foundry';
import '#content/halcyra';
import '#content/citadel';
// Lists what all areas have brought.
import '#devtools';

export { start } from '#boot';

/**
 * An empty list for something that is made and dropped by the thousand, as bullets are.
 *
 * The browser watches what becomes of every `[…]` and `{…}` in the source. Once it has seen a volley of them survive, it
 * puts all later ones straight among its old objects, and there a dead one keeps what it points to alive until the next
 * great clean-up: each small one then has to move thousands of bullets that are gone, and a frame is lost. What comes
 * from `new` or from here isn't watched. So whatever a bullet owns that points back at it is one of these or has a class.
 */
export const fleetingList = <Item>(): Item[] => Array.of<Item>();

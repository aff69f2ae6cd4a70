/**
 * An empty list for objects that are made and dropped by the thousand, such as bullets.
 *
 * The browser watches what becomes of every `[…]` and `{…}` in the source. Once a volley of them has survived, it puts
 * all later ones straight among its old objects. There, a dead one keeps alive what it points to until the next full
 * garbage collection: each small collection has to move thousands of dropped bullets, and a frame is lost. Objects made
 * by `new` or by this function aren't watched. So every object that a bullet owns and that points back at the bullet
 * comes from here or has a class.
 */
export const fleetingList = <Item>(): Item[] => Array.of<Item>();

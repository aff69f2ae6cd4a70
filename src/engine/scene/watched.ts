/**
 * A proxy of the array that may be edited in any way: it calls `joined` and `left` for every item that comes and goes,
 * and both for one that only moves. Code that reads often reads the original array, which is faster.
 */
export function watchArray<Item>(array: Item[], joined: (item: Item) => void, left: (item: Item) => void): Item[] {
  const set: ProxyHandler<Item[]>['set'] = (_, key, value) => {
    if (key === 'length') {
      array.splice(value).forEach(left);
      array.length = value;
      return true;
    }
    const index = Number(key);
    const replaced = array[index];
    array[index] = value;
    if (replaced !== undefined && replaced !== value) left(replaced);
    if (value !== undefined) joined(value);
    return true;
  };
  const deleteProperty: ProxyHandler<Item[]>['deleteProperty'] = (_, key) => {
    const index = Number(key);
    const removed = array[index];
    delete array[index];
    if (removed !== undefined) left(removed);
    return true;
  };
  return new Proxy(array, { deleteProperty, set });
}

const INDEX = /^\d+$/;

/** The array as a proxy without gaps: reading a missing index makes the item. */
export function fillArray<Item>(array: Item[], make: () => Item): Item[] {
  const get: ProxyHandler<Item[]>['get'] = (_, key, reader) => {
    if (typeof key === 'string' && !(key in array) && INDEX.test(key)) array[Number(key)] = make();
    return Reflect.get(array, key, reader);
  };
  return new Proxy(array, { get });
}

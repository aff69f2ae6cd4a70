/** Gives an object a member that is made when it is first read, unless it is set before. */
export function defineLazy<Owner extends object, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  make: () => Owner[Name],
): void {
  const shown = { configurable: true, enumerable: true };
  const settle = (value: Owner[Name]) => {
    Object.defineProperty(owner, name, { ...shown, value, writable: true });
    return value;
  };
  Object.defineProperty(owner, name, { ...shown, get: () => settle(make()), set: settle });
}

/** Takes over the options that are given; what is left out keeps the default that the record begins with. */
export function applyOptions<Fields extends object>(record: Fields, options: Partial<Fields>): void {
  for (const [name, value] of Object.entries(options)) if (value !== undefined) Reflect.set(record, name, value);
}

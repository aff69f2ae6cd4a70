// A desktop host whose list has been cut off. It stands in the page before the game loads, and the report of it is silent.
export const kept = '[["DEDUZOREV",{"s":{"name":"Ode"}}],["DEDU';
export const written: string[] = [];
Reflect.set(globalThis, '___deduzorev___', { data: () => kept, writeSave: (text: string) => written.push(text) });
Reflect.set(globalThis, 'reportError', () => {});

/**
 * What game code notes on a display object. Each mark is declared once, where it belongs:
 * `declare module '#engine/scene/metadata' { interface Metadata { barrier?: boolean } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the engine itself marks nothing
export interface Metadata {}

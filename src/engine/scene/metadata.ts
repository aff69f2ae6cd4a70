/**
 * What game code notes on a display object. Marks that several places use are declared once where they belong:
 * `declare module '#engine/scene/metadata' { interface Metadata { barrier?: boolean } }`.
 */
export interface Metadata {
  [mark: string]: unknown;
}

/** What rooms get when the player comes in, those of other areas too, before the scenes of the room begin. */
export function dressRoom(): void {}

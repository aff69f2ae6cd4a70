// Stands in for lines until they are written.
export const none: string[] = [];
export const later = (): string[] => none;

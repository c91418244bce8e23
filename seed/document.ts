/** A document's path and its fields. */
export type Document = [path: string, data: Record<string, unknown>];

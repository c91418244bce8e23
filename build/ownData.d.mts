export const CLIENTS: readonly string[];
export const OWN_DATA: readonly string[];

/** Only Keldo's own staff write under this name; the access rules refuse it to everybody else. */
export const isKeldosName = (name: string) => /^[^a-z0-9]*keldo/.test(name.toLowerCase());

// Also part of the preload script, where only the runtime's own module can be loaded.

export const LOCAL_PORT = 47832;
/** Owns everything that the interface keeps in the browser engine, the sign-in included: never change it. */
export const LOCAL_ORIGIN = `http://localhost:${LOCAL_PORT}`;

export const isOwnAddress = (address: string | undefined) =>
  address !== undefined && URL.canParse(address) && new URL(address).origin === LOCAL_ORIGIN;

const FOR_THE_SYSTEM = new Set(['http:', 'https:', 'mailto:', 'tel:']);

/** Whether the system's own programs may be asked to open the address. */
export const opensInSystem = (address: string) =>
  URL.canParse(address) && FOR_THE_SYSTEM.has(new URL(address).protocol);

/** Ends every sound and gives its file free, before the page goes. There are no sounds yet. */
export async function unloadAllSounds(): Promise<void> {}

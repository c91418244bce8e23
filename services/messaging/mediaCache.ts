/** Where a device would keep copies of photos and recordings. A browser keeps them itself. */
export const getCachedMediaUri = async (link: string, _key?: string) => link;
export const getCachedMediaUriIfExists = async (_link: string, _key?: string): Promise<string | null> => null;
export async function preCacheMediaList(_links: readonly string[]): Promise<void> {}

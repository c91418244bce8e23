/** A file's name as a storage path may hold it. */
export const storedFileName = (name: string) => name.replace(/[^\w.-]/g, '_');

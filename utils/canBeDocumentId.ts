/** For an id out of an address, which anybody can write: a slash in it would lead to another document. */
export const canBeDocumentId = (id: string) => /^(?!\.{1,2}$|__.*__$)[^/]{1,128}$/.test(id);

/** Stands where others keep a record that names somebody whose account is gone. */
export const NOBODY = { uid: 'deleted', name: 'Silinmiş hesap' } as const;

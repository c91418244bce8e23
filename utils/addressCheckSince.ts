/** Accounts created since this moment need a verified e-mail address. The access rules know it too. */
export const ADDRESS_CHECK_SINCE = '2026-09-17T13:00:00.000Z';

/** The id of a document about an e-mail address, as the access rules make it too. */
export const addressKey = (email: string) => email.toLowerCase().replaceAll('/', ' ');

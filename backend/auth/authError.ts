/**
 * A refusal that the client library understands: the code, then after " : " a text for people.
 * It signs a client out only on TOKEN_EXPIRED, USER_NOT_FOUND and USER_DISABLED.
 */
export class AuthError extends Error {}

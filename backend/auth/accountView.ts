import type { Account, LinkedProvider } from './accounts.js';

/** An account as the client libraries read it: never its password hash, only whether there is one. */
export function accountView(account: Account): Record<string, unknown> {
  const { providers, passwordHash, sessionGeneration, lastingSession, ...rest } = account;
  return {
    ...rest,
    providerUserInfo: providersOf(account),
    // Without any text here the client takes the account for an anonymous one.
    ...(passwordHash && { passwordHash: 'UkVEQUNURUQ=' }),
  };
}

function providersOf(account: Account): (LinkedProvider & { phoneNumber?: string })[] {
  const { email, displayName, photoUrl, phoneNumber, passwordHash } = account;
  return [
    ...account.providers,
    ...(passwordHash && email
      ? [{ providerId: 'password', rawId: email, federatedId: email, email, displayName, photoUrl }]
      : []),
    ...(phoneNumber ? [{ providerId: 'phone', rawId: phoneNumber, phoneNumber }] : []),
  ];
}

type Account = {
  role?: string;
  status?: string;
  companyUid?: string;
};
export type SignInClaims = { companyUid?: string; banned?: true };

/** Staff whose company is approved. Their account follows its status; older ones have none. */
export const isActiveStaff = ({ role, status = 'Chosen' }: Account) =>
  role === 'sub-user' && status === 'Chosen';

/**
 * What the sign-in says of an account: the rules for files and the realtime tree cannot read account documents. It says
 * so for up to an hour after a change, unless it is renewed.
 */
export const signInClaimsOf = (uid: string, account: Account): SignInClaims => ({
  ...(isActiveStaff(account) && { companyUid: account.companyUid }),
  ...(account.role === 'company' && account.status === 'Chosen' && { companyUid: uid }),
  ...(account.status === 'banned' && { banned: true }),
});

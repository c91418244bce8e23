/**
 * `companyAccess/{companyUid}_{uid}`: what a company may do with a seafarer's account. Access rules look here, because
 * they cannot search applications and crews. Kept by the backend.
 */
export type AccessToSeafarer = {
  companyUid: string;
  uid: string;
  /** Read it: while the seafarer applies there or is in the crew. */
  open: boolean;
  /** Link it to a crew record: it came to the company in a way that counts, and stays known. */
  known: boolean;
};

/** What a company can open or close to each of its staff. */
export type CompanyModule = 'fleet' | 'crew' | 'jobs' | 'ai' | 'profile';

/** Of a company, and of its staff. */
export type AccountFields = {
  companyName?: string;
  /** Older accounts have the logo under one of these. */
  logo?: string;
  logoURL?: string;
  description?: string;
  sector?: string;
  foundedYear?: string;
  address?: string;
  website?: string;
  isAuthorizedRepresentative?: boolean | null;
  /** ISO text. */
  isAuthorizedRepresentativeAt?: string | null;

  /** Proof that it exists: paths of the stored files; older accounts have addresses. */
  documentPath?: string;
  documentPath2?: string;
  documentUrl?: string;
  documentUrl2?: string;
  /** What Keldo's staff found wrong with them. */
  rejectionNote?: string;
  testRequest?: boolean;
  testRequestNote?: string;
  /** ISO text. */
  testRequestAt?: string;

  /** Of older companies, until the server has put it away into `companies/{uid}`. */
  favoriteCandidates?: string[];

  /** Of staff: the owner it acts for, and what it may do there. */
  companyUid?: string;
  permissions?: { [module in CompanyModule]?: boolean };
  /** They are banned only for as long as their company is. */
  bannedWithCompany?: boolean;
};

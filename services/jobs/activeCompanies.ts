export type ActiveCompany = { uid: string; name: string; logo?: string };

/** `metadata/active_companies`: who has published posts. Kept by the backend. */
export type ActiveCompanies = { companies: ActiveCompany[] };

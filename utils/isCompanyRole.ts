/** A company's own account, or its staff's. */
export const isCompanyRole = (role: string | undefined) => role === 'company' || role === 'sub-user';

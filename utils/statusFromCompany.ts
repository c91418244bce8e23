type Status = 'Pending' | 'Revision' | 'Chosen' | 'banned';

/** Where staff stand by their company's account; without one they are out, as with a banned one. */
export function statusFromCompany(company: { status?: Status } | undefined) {
  const status = company ? (company.status ?? 'Pending') : 'banned';
  return { status, bannedWithCompany: status === 'banned' };
}

import { asName } from '@/utils/text/asName';

/** Older posts have the name in the second field. */
export const companyNameOf = ({ companyName, company }: { companyName?: string; company?: string }) =>
  asName(companyName) || asName(company);

export const isPublished = ({ status }: { status?: string }) => status === 'active';

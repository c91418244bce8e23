import type { FoundDetails } from '@/services/company/profile/analyzeCompanyProfile';
import type { CompanyCard } from '@/services/company/profile/companyCard';

const TAKEN_OVER = ['companyName', 'email', 'phone', 'address', 'description', 'foundedYear'] as const;

/** What was found goes before what stands there. `url` is the address that was read. */
export const filledCard = (card: CompanyCard, found: FoundDetails, url: string): Partial<CompanyCard> => ({
  ...Object.fromEntries(TAKEN_OVER.map((field) => [field, textOf(found[field]) || card[field]])),
  website: textOf(found.website) || card.website || url,
  sector: textOf(found.services) || card.sector,
});

/** Lists and figures too. */
export const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

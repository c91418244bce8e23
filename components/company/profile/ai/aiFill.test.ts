/*
 * Pins down the two pure helpers behind the AI filling: which message and address remain after a
 * refusal, and how findings merge into a card.
 */
import { expect, test } from 'vitest';
import type { CompanyCard } from '@/services/company/profile/companyCard';
import { aiFillMessage } from './aiFillMessage';
import { filledCard } from './filledCard';

const SITE = 'https://maviufuk.example';

// A row holds the test's name, the address, the error, the expected message and the address left.
// The first two errors both match the unreachable pattern, but without an address the second is
// passed on as it came.
test.each([
  ['takes an address away that cannot be reached', SITE, 'getaddrinfo ENOTFOUND', /^Web sitesine/, ''],
  ['tells the reason itself where only a text was read', '', 'Web sitesine erişilemedi', /erişilemedi$/, ''],
  ['keeps the address when the allowance is used up', SITE, 'Hakkınız doldu.', /^Hakkınız doldu\.$/, SITE],
  ['has words where no reason is given', SITE, undefined, /^AI bilgi çıkaramadı/, SITE],
])('%s', (_, url, error, message, left) => {
  const answer = aiFillMessage(url, { success: false, error });
  expect(answer.message).toMatch(message);
  expect(answer.url).toBe(left);
});

const card: CompanyCard = {
  ...{ companyName: 'Mavi Ufuk', email: 'eski@ornek.com', phone: '', address: 'İzmir', website: '' },
  ...{ description: '', sector: 'Denizcilik', foundedYear: '', photoURL: 'logo' },
};

test('what was found goes before what stands there, and the read address fills an empty website', () => {
  // The blank `address` must not wipe out İzmir. No website was found and the card has none, so
  // SITE goes in, and `services` replaces the old sector.
  const found = { email: 'yeni@ornek.com', phone: '+90 212', address: '', services: 'Tanker' };
  expect({ ...card, ...filledCard(card, found, SITE) }).toEqual({
    ...card,
    ...{ email: 'yeni@ornek.com', phone: '+90 212', website: SITE, sector: 'Tanker' },
  });
});

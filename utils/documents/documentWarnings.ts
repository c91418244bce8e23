/*
 * Turns expiry dates from an account's documents and its registry record into one sorted list of
 * warnings. Required documents come first, then registry certificates that no document type
 * covers, then competences. Each goes through `warn`, which gives an empty list when there is
 * nothing to tell, so `flatMap` drops it.
 */
import { getDaysRemaining } from '@/utils/dates/trDate';
import { foldTurkish } from '@/utils/text/foldTurkish';
import type { DocumentEntries } from './documentEntry';
import { DOCUMENT_TITLES, REQUIRED_DOCUMENTS } from './documentTypes';
import { type RegistryRecord, registryExpiryFor } from './registryExpiryFor';

/** Most urgent first; each with the last day that still counts. */
const STATUSES = [
  ['expired', -1],
  ['critical', 30],
  ['warning', 90],
  ['warning_120', 120],
  ['warning_180', 180],
] as const;
export type WarningStatus = (typeof STATUSES)[number][0];

export type DocumentWarning = {
  /**
   * A document type, or "official_cert_" or "official_comp_" with the index in the registry's
   * list; the latter two change when that list is reordered.
   */
  id: string;
  title: string;
  expiryDate: string;
  /** Negative once expired. */
  daysRemaining: number;
  status: WarningStatus;
};

/** Registry certificates that one of those types already stands for. */
const COVERED =
  /yangin|fire|ilkyardim|first aid|kisisel emniyet|pssr|cankurtarma|pscr|kisisel can kurtarma|survival/;
/**
 * The pattern is written in plain lower-case letters, so the name has to be folded before the
 * test.
 */
export const isOwnType = (certificate: string) => COVERED.test(foldTurkish(certificate));

/**
 * The place in `STATUSES` is the rank, 0 for "expired".
 */
const urgency = ({ status }: DocumentWarning) => STATUSES.findIndex(([name]) => name === status);

function warn(id: string, title: string, expiryDate: string | null | undefined): DocumentWarning[] {
  const daysRemaining = getDaysRemaining(expiryDate);
  // The first limit that is not exceeded wins, so the limits must ascend: 31 days fail -1 and 30
  // and stop at 90, "warning". Beyond 180 none is found.
  const status = STATUSES.find(([, lastDay]) => daysRemaining !== null && daysRemaining <= lastDay)?.[0];
  // Compared with null because 0 days, the last day itself, is a valid count.
  return expiryDate && daysRemaining !== null && status
    ? [{ id, title, expiryDate, daysRemaining, status }]
    : [];
}

type Account = { documents?: DocumentEntries | null; gemiadamiData?: RegistryRecord | null };

/** What has expired or will within 180 days, most urgent first. */
export function getDocumentWarnings(account: Account | null | undefined): DocumentWarning[] {
  const registry = account?.gemiadamiData;
  const entries: DocumentEntries = account?.documents ?? {};
  // The order matters: of two equal titles the one built first stays, so a required document goes
  // before a registry entry. For its date, though, the registry's comes before the stored one.
  const warnings = [
    ...REQUIRED_DOCUMENTS.flatMap((id) =>
      warn(id, DOCUMENT_TITLES[id], registryExpiryFor(id, registry) ?? entries[id]?.expiryDate),
    ),
    ...(registry?.trainingCertificates ?? []).flatMap(({ name, internationalName, dateOfExpiry }, index) => {
      const title = name || internationalName || '';
      return isOwnType(title) ? [] : warn(`official_cert_${index}`, title, dateOfExpiry);
    }),
    ...(registry?.competences ?? []).flatMap(({ stcwRule, validity }, index) =>
      warn(`official_comp_${index}`, stcwRule || 'Yetkinlik Belgesi', validity),
    ),
  ];
  const titles = warnings.map(({ title }) => title);
  // `filter` makes a new array, so sorting leaves `warnings` alone and its indexes in step with
  // `titles`.
  return warnings
    .filter(({ title }, index) => titles.indexOf(title) === index)
    .sort((a, b) => urgency(a) - urgency(b) || a.daysRemaining - b.daysRemaining);
}

/** Browsers can't plan a notice for a later day, so there is nothing to schedule on this platform. */
export function scheduleOfflineDocumentNotifications(_account: Account) {}

import { getDaysRemaining } from '@/utils/dates/trDate';
import type { RegistryRecord } from './registryExpiryFor';

/** `key` stays the same as long as the registry keeps its order. */
type RegistryPaper = { key: string; name: string; daysLeft: number };

/** Every paper to which the state registry gives an end, with the calendar days left. */
export function registryPapers(record: RegistryRecord | null | undefined): RegistryPaper[] {
  const { walletInfo, competences = [], trainingCertificates = [] } = record ?? {};
  const papers = [
    { key: 'wallet', name: 'Gemiadamı Cüzdanı', end: walletInfo?.dateOfExpiry },
    ...competences.map(({ stcwRule, validity }, at) => ({
      key: `comp_${at}`,
      name: stcwRule || 'Yetkinlik',
      end: validity,
    })),
    ...trainingCertificates.map(({ name, dateOfExpiry }, at) => ({
      key: `cert_${at}`,
      name: name || 'Sertifika',
      end: dateOfExpiry,
    })),
  ];
  return papers.flatMap(({ end, ...paper }) => {
    const daysLeft = getDaysRemaining(end);
    return daysLeft === null ? [] : { ...paper, daysLeft };
  });
}

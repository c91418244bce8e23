import type { GemiadamiData } from '@/utils/documents/gemiadami';
import { cleanText as clean } from '@/utils/text/cleanText';
import { joinFilled } from '@/utils/text/joinFilled';
import { type ExperienceEntry, readExperience } from './experience';

/** One contract at sea, whichever source tells of it. What is not known is an empty text. */
export type ContractRow = {
  pozisyon: string;
  gemi: string;
  sirket: string;
  /** Ship type, tonnage, flag. */
  detay: string;
  /** "03.2024 – 09.2024" */
  donem: string;
  /** Months. */
  ay: number;
};
export type CertificateRow = { ad: string; bitis: string };

export type SeaService = {
  /** Number of contracts. */
  deneyim: number;
  /** Months at sea. */
  ay: number;
  /** Number of certificates. */
  sertifika: number;
  /** The state registry knows this seafarer. */
  dogrulanmis: boolean;
  /** There is anything to show. */
  doluMu: boolean;
  kontratlar: ContractRow[];
  sertifikalar: CertificateRow[];
  kaynak: 'cv' | 'form' | null;
  sertifikaKaynagi: 'bakanlik' | 'cv' | null;
};

type CvContract = {
  [Field in 'pozisyon' | 'gemi' | 'sirket' | 'gemiTipi' | 'tonaj' | 'donem']?: string;
} & { sureAy?: number | string };
/** Other editors than ours add the last three. */
type FormContract = ExperienceEntry & { vesselDwt?: string; vesselFlag?: string; period?: string };

/** What the summary reads of an account. */
export type SeaServiceAccount = {
  cvExtract?: { denizDeneyimi?: readonly CvContract[]; sertifikalar?: readonly string[] } | null;
  cvToplamAy?: number | string | null;
  experience?: unknown;
  gemiadamiData?: Partial<Pick<GemiadamiData, 'trainingCertificates'>> | null;
};

/** Months of a typed duration: "6", "6 ay" and "6-9 ay" are 6. */
export const ayaCevir = (duration: unknown): number => Number(/\d+/.exec(clean(duration))?.[0] ?? 0);

/** 40 months are "3 yıl 4 ay". */
export function sureMetni(months: number): string {
  if (months <= 0) return '';
  const years = Math.floor(months / 12);
  const rest = months % 12;
  return joinFilled([years ? `${years} yıl` : '', rest ? `${rest} ay` : ''], ' ');
}

const fromCv = (contract: CvContract): ContractRow => ({
  pozisyon: clean(contract.pozisyon),
  gemi: clean(contract.gemi),
  sirket: clean(contract.sirket),
  detay: joinFilled([clean(contract.gemiTipi), clean(contract.tonaj)], ' · '),
  donem: clean(contract.donem),
  ay: Number(contract.sureAy) || 0,
});

function fromForm(contract: FormContract): ContractRow {
  const flag = clean(contract.vesselFlag);
  return {
    pozisyon: clean(contract.position),
    gemi: clean(contract.vesselName),
    sirket: clean(contract.company) || clean(contract.lastCompany),
    detay: joinFilled(
      [clean(contract.vesselType), clean(contract.vesselDwt), flag && `${flag} bayrak`],
      ' · ',
    ),
    donem: clean(contract.period),
    ay: ayaCevir(contract.duration),
  };
}

/** The longer list alone: most contracts stand in both, and would count twice. */
function contractsOf({ cvExtract, experience }: SeaServiceAccount) {
  const read = cvExtract?.denizDeneyimi ?? [];
  const typed: FormContract[] = Array.isArray(experience) ? readExperience(experience) : [];
  if (typed.length > read.length) return { kaynak: 'form', kontratlar: typed.map(fromForm) } as const;
  return { kaynak: read.length ? 'cv' : null, kontratlar: read.map(fromCv) } as const;
}

function certificatesOf({ cvExtract, gemiadamiData }: SeaServiceAccount) {
  const isNamed = ({ ad }: CertificateRow) => ad !== '';
  const official = (gemiadamiData?.trainingCertificates ?? [])
    .map(({ name, internationalName, dateOfExpiry }) => ({
      ad: clean(name) || clean(internationalName),
      bitis: clean(dateOfExpiry),
    }))
    .filter(isNamed);
  if (official.length) return { sertifikaKaynagi: 'bakanlik', sertifikalar: official } as const;
  const read = (cvExtract?.sertifikalar ?? [])
    .map((name) => ({ ad: clean(name), bitis: '' }))
    .filter(isNamed);
  return { sertifikaKaynagi: read.length ? 'cv' : null, sertifikalar: read } as const;
}

/** What companies see of a seafarer's service. */
export function denizOzetiHesapla(account: SeaServiceAccount | null | undefined): SeaService {
  const contracts = contractsOf(account ?? {});
  const certificates = certificatesOf(account ?? {});
  const deneyim = contracts.kontratlar.length;
  const sertifika = certificates.sertifikalar.length;
  const dogrulanmis = Boolean(account?.gemiadamiData);
  const toldByCv = contracts.kaynak === 'cv' && Number(account?.cvToplamAy);
  return {
    ...contracts,
    ...certificates,
    deneyim,
    sertifika,
    ay: toldByCv || contracts.kontratlar.reduce((sum, { ay }) => sum + ay, 0),
    dogrulanmis,
    doluMu: deneyim > 0 || sertifika > 0 || dogrulanmis,
  };
}

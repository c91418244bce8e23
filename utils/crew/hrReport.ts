/** The figures that one report compares with the one before. */
export type ReportFigures = {
  toplamPersonel: number;
  gemide: number;
  izinde: number;
  kritikPersonel: number;
  toplamGemi: number;
  acikIlan: number;
  toplamBasvuru: number;
};

export type RankShare = { rutbe: string; adet: number; yuzde: number };
export type CriticalMember = {
  name: string;
  rank: string;
  vessel: string;
  /** A Turkish text that the interface translates. */
  issue: string;
};
export type ReportMetrics = ReportFigures & {
  sirket: string;
  /** Of all crew, in percent. */
  kritikOran: number;
  rutbeDagilimi: RankShare[];
  /** "tam" when every rank is in the list, else a note for the reader. */
  rutbeKapsami: string;
  kritikListe: CriticalMember[];
  filo: { name: string; type: string; crewCount: number }[];
  personelsizGemiler: string[];
  basvurusuzIlanlar: string[];
};

export type ReportChange = {
  anahtar: string;
  /** A Turkish text that the interface translates. */
  etiket: string;
  eski: number;
  yeni: number;
  fark: number;
  /** Whether the change is good or bad news; neither when empty. */
  yorum: 'iyi' | 'kotu' | '';
};

export type ReportRisk = { severity: string; risk: string; affected: string; mitigation: string };
export type ReportAdvice = { area: string; recommendation: string; priority: string; timeline: string };

/** What the server function answers. Viewer and printed page leave out what is missing. */
export type HRReport = Partial<{
  reportTitle: string;
  reportType: 'monthly' | 'quarterly' | 'annual' | 'compliance';
  period: string;
  previousPeriod: string;
  generatedAt: string;
  metrics: Partial<ReportMetrics>;
  changes: ReportChange[];

  /** Written by a language model. */
  executiveSummary: string;
  highlights: string[];
  riskAssessment: Partial<ReportRisk>[];
  recommendations: Partial<ReportAdvice>[];
  nextPeriodFocus: string;
}>;

/** `month` is the first moment of it, in milliseconds. */
export type KeptReport = { month: number; figures: ReportFigures };
/** `hrReports/{companyUid}`, for the server only. */
export type KeptReports = {
  latest: KeptReport;
  /** The last one of an earlier month. */
  earlier?: KeptReport;
};

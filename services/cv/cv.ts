/** Parts of a CV as the backend writes it; the preview and the printed page leave out what is missing. */
export type CvPaper = { status?: string; number?: string; dateOfIssue?: string; dateOfExpiry?: string };
export type CvTraining = {
  name?: string;
  internationalName?: string;
  number?: string;
  stcwRule?: string;
  dateOfIssue?: string;
  dateOfExpiry?: string;
};
export type CvCompetency = {
  stcwRule?: string;
  accessNo?: string;
  dateOfCompetency?: string;
  validity?: string;
  approvedBy?: string;
  function?: string;
  level?: string;
};
export type CvService = {
  vesselName?: string;
  company?: string;
  vesselType?: string;
  rank?: string;
  period?: string;
  vesselGT?: string;
  engineKW?: string;
  mainEngineType?: string;
};
export type CvExperience = {
  position?: string;
  company?: string;
  duration?: string;
  responsibilities?: string[];
};
export type CvSchool = { institution?: string; degree?: string; field?: string; year?: string };
export type CvSkills = { technical?: string[]; soft?: string[]; languages?: string[] };

/** The answer of `generateCV`. It is shown and printed, and stored nowhere. */
export type Cv = {
  /** The state registry has to be asked before a CV can be written. */
  requiresGemiadami?: true;
  personalInfo?: {
    name?: string;
    summary?: string;
    contact?: { email?: string; phone?: string; location?: string };
  };
  targetPosition?: string;
  cvTitle?: string;
  missingFields?: string[];
  documents?: {
    seamansBook?: string | CvPaper;
    passport?: string | CvPaper;
    stcwCertValidity?: string;
    healthReport?: string;
    usVisa?: string;
    schengenVisa?: string;
  };
  stcwCertifications?: { name?: string; standard?: string; expiry?: string }[];
  approvedTrainingCertificates?: CvTraining[];
  competencyDocuments?: CvCompetency[];
  seaService?: CvService[];
  experience?: CvExperience[];
  education?: CvSchool[];
  certifications?: { name?: string; issuer?: string; expiry?: string }[];
  skills?: CvSkills;
};

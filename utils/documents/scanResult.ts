/** What the document scanner read. Whatever is missing was not there to read. */
export type ScanResult = {
  /** "qr": a criminal record's code; "photo": a passport. */
  mode: 'qr' | 'photo';
  /** The code's whole text. */
  rawValue?: string;
  /** Identity number, of a code. */
  tcNo?: string;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  /** Address of the passport's picture; missing when the reading failed. */
  imageUri?: string;
  /** Of a passport, "DD.MM.YYYY". */
  expiryDate?: string;
  issueDate?: string;
  documentNumber?: string;
};

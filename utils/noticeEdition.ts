/** Date of the information notice on personal data that new accounts are shown. */
export const NOTICE_EDITION = '2026-10-07';

/*
 * Lists the fields of a post that hold a letter from the scripts below; one is enough, and a
 * missing field counts as empty text.
 */
import { type CheckedPost, textIn } from './checkedPost';

export const LATIN_ALANLARI = [
  'title',
  'description',
  'requirements',
  'location',
  'vesselName',
] as const satisfies (keyof CheckedPost)[];

/** Greek, Cyrillic, Armenian, Hebrew, Arabic, Georgian. */
const FOREIGN =
  /[\u0370-\u052f\u0531-\u058f\u05d0-\u05f4\u0620-\u06ff\u10a0-\u10ff\u1c80-\u1cbf\u2d00-\u2d2f]/;

export const latinDisiAlanlar = (post: CheckedPost) =>
  LATIN_ALANLARI.filter((field) => FOREIGN.test(textIn(post[field])));

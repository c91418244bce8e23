import { type FieldMask, pickFields } from './fieldPath.js';
import { toIso } from './time.js';
import type { Doc } from './types.js';

/** The document as the protocol shows it, on request with the fields of the mask only. */
export const docJson = (doc: Doc, mask?: FieldMask) => ({
  name: doc.name,
  fields: mask ? pickFields(doc.fields, mask) : doc.fields,
  createTime: toIso(doc.created),
  updateTime: toIso(doc.updated),
});

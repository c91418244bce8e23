import { asFields, asFlag, asMap } from '../shapes';

/** A seafarer's papers. One that cannot be shown counts as missing, so that it can be sent anew. */
export const asDocuments = asMap(asFields({ hasFile: asFlag, autoExpiry: asFlag }));

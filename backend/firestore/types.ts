/** A field value in the protocol's JSON form: exactly one key is set. */
export interface Value {
  nullValue?: null;
  booleanValue?: boolean;
  integerValue?: string;
  doubleValue?: number | 'NaN' | 'Infinity' | '-Infinity';
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  geoPointValue?: { latitude?: number; longitude?: number };
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Fields };
}
export type Fields = Record<string, Value>;

/** Never changed in place: a new version is a new object. */
export interface Doc {
  name: string;
  fields: Fields;
  created: number;
  updated: number;
}

export interface Change {
  name: string;
  before: Doc | null;
  after: Doc | null;
  version: number;
}

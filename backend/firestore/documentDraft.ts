import { documentSize } from './documentSize.js';
import { getField, parseFieldPath } from './fieldPath.js';
import { FieldsDraft } from './fieldsDraft.js';
import { RpcError } from './rpcError.js';
import { storedFields } from './storedValue.js';
import { applyTransforms, type Transform } from './transforms.js';
import type { Doc, Fields, Value } from './types.js';

// Limits of the hosted backend
const MAX_BYTES = 1_048_576;
const MAX_TRANSFORMS = 500;

/** One document while the writes of a commit go over it; however many they are, it is gone through only once. */
export class DocumentDraft {
  private fields: FieldsDraft | null;
  private created: number;
  private transforms = 0;
  /** Undefined from a change on until somebody asks. */
  private finished: Doc | null | undefined;

  constructor(
    private readonly name: string,
    private readonly stored: Doc | null,
    private readonly version: number,
  ) {
    this.fields = stored && new FieldsDraft(stored.fields);
    this.created = stored?.created ?? version;
    this.finished = stored;
  }

  /** The version of the last change; null when there is no document. */
  get updated(): number | null {
    return this.fields && (this.finished?.updated ?? this.version);
  }

  /** Without a mask the document is replaced; with one, a masked field without a value is removed. */
  update(fields: Fields, mask: readonly string[] | undefined): void {
    const given = storedFields(fields);
    if (mask) this.fields ??= new FieldsDraft({});
    else this.fields = new FieldsDraft(given);
    for (const path of (mask ?? []).map(parseFieldPath)) this.fields.set(path, getField(given, path));
    this.finished = undefined;
  }

  /** Gives one result for each transform. */
  transform(transforms: readonly Transform[], serverTime: string): Value[] {
    this.transforms += transforms.length;
    if (this.transforms > MAX_TRANSFORMS)
      throw invalid(`A commit may transform at most ${MAX_TRANSFORMS} fields of one document.`);
    this.fields ??= new FieldsDraft({});
    this.finished = undefined;
    return applyTransforms(this.fields, transforms, serverTime);
  }

  delete(): void {
    this.fields = null;
    this.created = this.version;
    this.finished = null;
  }

  /** The document as the commit leaves it. Without a change it is the stored one: no listener and no trigger hears. */
  finish(): Doc | null {
    if (this.finished !== undefined) return this.finished;
    const { name, stored, created, version } = this;
    const doc = { name, fields: storedFields(this.fields!.fields), created, updated: version };
    const size = documentSize(doc);
    if (size > MAX_BYTES)
      throw invalid(
        `Document '${name}' cannot be written because its size (${size.toLocaleString('en')} bytes) exceeds the ` +
          `maximum allowed size of ${MAX_BYTES.toLocaleString('en')} bytes.`,
      );
    const isSame = stored?.created === created && sameFields(stored.fields, doc.fields);
    this.finished = isSame ? stored : doc;
    return this.finished;
  }
}

const sameFields = (a: Fields, b: Fields) => JSON.stringify(a) === JSON.stringify(b);
const invalid = (message: string) => new RpcError('INVALID_ARGUMENT', message);

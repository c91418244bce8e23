import { type Path, RuleError, type RuleMap } from './values.js';

/** Functions with which a condition reads other documents, and whether it sees them after the request's writes. */
export const LOOKUPS = new Map([
  ['get', { after: false }],
  ['exists', { after: false }],
  ['getAfter', { after: true }],
  ['existsAfter', { after: true }],
]);

type FindDocument = (path: Path, after: boolean) => RuleMap | null;

/** The documents that the conditions of one request look up. Each is read once and counts once. */
export class Lookups {
  private readonly found = new Map<string, RuleMap | null>();

  constructor(
    private readonly findDocument: FindDocument,
    /** The hosted backend allows 10 for a single document or query and 20 for several documents. */
    private readonly limit: number,
  ) {}

  read(path: Path, after: boolean): RuleMap | null {
    const key = `${after ? 'after' : 'now'}/${path.segments.join('/')}`;
    const known = this.found.get(key);
    if (known !== undefined) return known;
    if (this.found.size >= this.limit)
      throw new RuleError(`the conditions of a request may look up ${this.limit} documents`);
    const document = this.findDocument(path, after);
    this.found.set(key, document);
    return document;
  }

  /** The documents that were looked up, found or not, without "now" or "after". */
  get paths(): string[] {
    return [...this.found.keys()].map((key) => key.slice(key.indexOf('/') + 1));
  }
}

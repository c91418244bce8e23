import { isDeepStrictEqual } from 'node:util';
import type { Access } from './access.js';
import { settledFields } from './filters.js';
import type { Query } from './query.js';

/** One index, as the hosted backend is told of it. */
export interface Index {
  collectionGroup: string;
  queryScope: string;
  fields: IndexField[];
}
interface IndexField {
  fieldPath: string;
  order?: string;
  arrayConfig?: string;
  searchConfig?: object;
}

/** A client may ask for anything: the log says so a few times. */
const MOST_TOLD = 100;

/**
 * The indexes of the hosted project. This backend needs none. The hosted one reads the whole collection where one is
 * missing, which nobody notices before there are many accounts: so the log tells of it here.
 */
export class Indexes {
  private readonly told = new Set<string>();

  constructor(private readonly all: readonly Index[] = []) {}

  /** What a text search looks at; in a collection without such an index, at every field. */
  searchedFields(collection: string): string[] | undefined {
    const index = this.all.find(
      ({ collectionGroup, fields }) => collectionGroup === collection && fields[0]?.searchConfig,
    );
    return index?.fields.map(({ fieldPath }) => fieldPath);
  }

  /** Looks at every query that the access rules let pass. */
  watching(access: Access): Access {
    if (this.all.length === 0) return access;
    return {
      get: (name) => access.get(name),
      write: (...writes) => access.write(...writes),
      list: (query) => {
        const restsOn = access.list(query);
        const missing = this.missingFor(query);
        if (missing) this.tell(JSON.stringify(missing));
        return restsOn;
      },
    };
  }

  private tell(index: string): void {
    if (this.told.has(index) || this.told.size === MOST_TOLD) return;
    this.told.add(index);
    console.error(`No index in firestore.indexes.json for a query: ${index}`);
  }

  /**
   * An index serves a query when it begins with fields of which the query names the values, and goes on with the whole
   * order. Any of those fields may be the one that narrows the search, hence each needs its index.
   */
  private missingFor({ scope, source, order }: Query): Index | null {
    const settled = source.where ? settledFields(source.where) : [];
    const isSettled = (field: IndexField) => settled.some((one) => isSame(one.field, field));
    const sorted = order
      .filter(({ path }) => path !== '__name__' && !settled.some(({ field }) => field.fieldPath === path))
      .map(({ path, sign }) => ({ fieldPath: path, order: sign === 1 ? 'ASCENDING' : 'DESCENDING' }));
    const collectionGroup = scope.collectionId ?? '';
    const queryScope = scope.allDescendants ? 'COLLECTION_GROUP' : 'COLLECTION';

    const serving = this.all
      .filter((index) => index.collectionGroup === collectionGroup && index.queryScope === queryScope)
      .map(({ fields }) => {
        const others = fields.findIndex((field) => !isSettled(field));
        const length = others === -1 ? fields.length : others;
        return { leading: fields.slice(0, length), rest: fields.slice(length) };
      })
      .filter(({ rest }) => sorted.length === 0 || isDeepStrictEqual(rest, sorted));
    const telling = settled.filter(({ isVague }) => !isVague);
    const lacking = (telling.length > 0 ? telling : settled).find(
      ({ field }) => !serving.some(({ leading }) => leading.some((other) => isSame(field, other))),
    );
    if (!lacking && (serving.length > 0 || sorted.length === 0)) return null;
    return { collectionGroup, queryScope, fields: [...(lacking ? [lacking.field] : []), ...sorted] };
  }
}

/** In which direction values are sorted does not matter to whoever looks for one of them. */
const isSame = (one: IndexField, other: IndexField) =>
  one.fieldPath === other.fieldPath && one.arrayConfig === other.arrayConfig && !other.searchConfig;

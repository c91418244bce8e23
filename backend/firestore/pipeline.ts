import type { CallContext } from './calls.js';
import { checkParent, idOf, parentOf } from './documentName.js';
import { Query } from './query.js';
import { RpcError } from './rpcError.js';
import { searchText } from './textSearch.js';
import type { Doc, Value } from './types.js';

type Expression = Value & { functionValue?: { name: string; args?: Expression[] } };

interface Stage {
  name: string;
  args?: Expression[];
  options?: Record<string, Expression>;
}
export interface StructuredPipeline {
  pipeline?: { stages?: Stage[] };
}

/**
 * The one form of pipeline that this backend runs is full-text search in a collection, best matches first:
 * `db.pipeline().collection('jobs').search({ query: 'text', sort: score().descending(), limit: 60 })`.
 */
export function runPipeline(
  { store, database, access, indexes }: CallContext,
  pipeline: StructuredPipeline | undefined,
): Doc[] {
  const [source, search, ...more] = pipeline?.pipeline?.stages ?? [];
  if (source?.name !== 'collection' || search?.name !== 'search' || more.length)
    throw unsupported('a pipeline other than a text search in one collection');
  const { query, sort, limit, offset, language_code, ...others } = search.options ?? {};
  if (Object.keys(others).length) throw unsupported(`the search option "${Object.keys(others)[0]}"`);
  if (sort && !isBestFirst(sort)) throw unsupported('an order other than score().descending()');

  const path = source.args?.[0]?.referenceValue?.replace(/^\/+/, '') ?? '';
  const collection = `${database}/documents/${path}`;
  checkParent(parentOf(collection), database);
  const whole = new Query(parentOf(collection), {
    from: [{ collectionId: idOf(collection) }],
    ...(limit && { limit: Number(limit.integerValue) }),
  });
  access.list(whole);
  const start = Number(offset?.integerValue ?? 0);
  const docs = store.documents(whole.scope);
  const found = searchText(docs, searchedText(query), indexes.searchedFields(idOf(collection)));
  return found.slice(start, whole.limit === undefined ? undefined : start + whole.limit);
}

function searchedText(query: Expression | undefined): string {
  const call = query?.functionValue;
  const text = call?.name === 'document_matches' ? call.args?.[0]?.stringValue : query?.stringValue;
  if (text === undefined) throw unsupported('a search query other than a text or documentMatches(text)');
  return text;
}

function isBestFirst(sort: Expression): boolean {
  const [ordering, ...more] = sort.arrayValue?.values ?? [sort];
  const { direction, expression } = ordering?.mapValue?.fields ?? {};
  const by = (expression as Expression | undefined)?.functionValue?.name;
  return more.length === 0 && by === 'score' && direction?.stringValue === 'descending';
}

const unsupported = (what: string) =>
  new RpcError('UNIMPLEMENTED', `The local backend does not support ${what}.`);

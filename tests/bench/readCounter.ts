// Loaded into a local backend before it starts: counts the documents that the hosted one would bill.
import { createServer } from 'node:http';
import { CALLS, type CallContext } from '../../backend/firestore/calls';
import { ListenStream } from '../../backend/firestore/listen';
import { DocStore } from '../../backend/firestore/store';
import type { Transport } from '../../backend/firestore/stream';
import { Lookups } from '../../backend/rules/lookups';

/** Whom a document was read for, an open page, the access rules or a server function; or that it was written. */
export type Reader = 'page' | 'rules' | 'functions' | 'written';

/** By reader and collection, as "page users/notifications". */
let counts: Record<string, number> = {};

/** "…/documents/users/ada/notifications/n1" lies in "users/notifications". */
const collectionOf = (name: string) =>
  name
    .replace(/^.*?\/documents\//, '')
    .split('/')
    .filter((_, at) => at % 2 === 0)
    .join('/');

function count(reader: Reader, name: string | undefined) {
  if (!name) return;
  const place = `${reader} ${collectionOf(name)}`;
  counts[place] = (counts[place] ?? 0) + 1;
}

const { receive } = ListenStream.prototype;
const followed = new WeakSet<Transport>();
ListenStream.prototype.receive = function (read) {
  const { out } = this as unknown as { out: Transport };
  if (!followed.has(out)) {
    followed.add(out);
    const { send } = out;
    out.send = (message) => {
      count(
        'page',
        (message as { documentChange?: { document: { name: string } } }).documentChange?.document.name,
      );
      send.call(out, message);
    };
  }
  receive.call(this, read);
};

type Found = { found?: { name: string }; document?: { name: string } };
for (const call of [CALLS.batchGet, CALLS.runQuery, CALLS.executePipeline] as { handle: unknown }[]) {
  const handle = call.handle as (
    context: CallContext,
    request: unknown,
  ) => (Found & { results?: { name: string }[] })[];
  call.handle = (context: CallContext, request: unknown) => {
    const answer = handle(context, request);
    for (const { found, document, results = [] } of answer)
      for (const read of [found, document, ...results])
        count(context.admin ? 'functions' : 'page', read?.name);
    return answer;
  };
}

type Judged = { stillAllowed(...target: unknown[]): boolean };
const { stillAllowed } = ListenStream.prototype as unknown as Judged;
let isRepeated = false;
/** A listener that goes on is asked about again when an account changes: nobody bills that. */
(ListenStream.prototype as unknown as Judged).stillAllowed = function (...target) {
  isRepeated = true;
  try {
    return stillAllowed.apply(this, target);
  } finally {
    isRepeated = false;
  }
};

const { commit } = DocStore.prototype;
DocStore.prototype.commit = function (changes, version) {
  for (const { name } of changes) count('written', name);
  commit.call(this, changes, version);
};

const { read: lookUp } = Lookups.prototype;
Lookups.prototype.read = function (path, after) {
  const known = this.paths.length;
  const document = lookUp.call(this, path, after);
  if (!isRepeated && this.paths.length > known)
    count('rules', `/documents/${path.segments.slice(3).join('/')}`);
  return document;
};

/** Each answer tells of what was read since the last one. The process of the server functions loads this as well. */
if (process.argv[1]?.endsWith('main.ts'))
  createServer((_, answer) => {
    answer.end(JSON.stringify(counts));
    counts = {};
  }).listen(Number(process.env.KELDO_READS_PORT), '127.0.0.1');

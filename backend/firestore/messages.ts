import type { Aggregation } from './aggregate.js';
import type { StructuredPipeline } from './pipeline.js';
import type { StructuredQuery } from './query.js';
import type { Write } from './writes.js';

export interface AddTarget {
  targetId: number;
  resumeToken?: string;
  readTime?: string;
  documents?: { documents?: string[] };
  query?: { parent: string; structuredQuery?: StructuredQuery };
}
interface InTransaction {
  transaction?: string;
  newTransaction?: TransactionOptions;
}
export interface TransactionOptions {
  readOnly?: object;
}

/** What each request may carry, as far as this backend reads it. */
export interface Requests {
  ListenRequest: { addTarget?: AddTarget; removeTarget?: number };
  WriteRequest: { writes?: Write[] };
  CommitRequest: { writes?: Write[]; transaction?: string };
  BatchWriteRequest: { writes?: Write[] };
  BatchGetDocumentsRequest: InTransaction & { documents?: string[]; mask?: { fieldPaths?: string[] } };
  RunQueryRequest: InTransaction & { parent?: string; structuredQuery?: StructuredQuery };
  RunAggregationQueryRequest: InTransaction & {
    parent?: string;
    structuredAggregationQuery?: { structuredQuery?: StructuredQuery; aggregations?: Aggregation[] };
  };
  ExecutePipelineRequest: { structuredPipeline?: StructuredPipeline };
  BeginTransactionRequest: { options?: TransactionOptions };
  RollbackRequest: { transaction?: string };
  ListCollectionIdsRequest: { parent?: string };
  ListDocumentsRequest: {
    parent?: string;
    collectionId?: string;
    pageSize?: number;
    pageToken?: string;
    showMissing?: boolean;
    mask?: { fieldPaths?: string[] };
  };
}

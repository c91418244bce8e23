import { report } from '../report.js';

/** The protocol's error names with their gRPC numbers and, for plain calls, their HTTP status. */
const STATUSES = {
  INVALID_ARGUMENT: [3, 400],
  DEADLINE_EXCEEDED: [4, 504],
  NOT_FOUND: [5, 404],
  ALREADY_EXISTS: [6, 409],
  PERMISSION_DENIED: [7, 403],
  RESOURCE_EXHAUSTED: [8, 429],
  FAILED_PRECONDITION: [9, 400],
  ABORTED: [10, 409],
  OUT_OF_RANGE: [11, 400],
  UNIMPLEMENTED: [12, 501],
  INTERNAL: [13, 500],
  UNAVAILABLE: [14, 503],
  UNAUTHENTICATED: [16, 401],
} as const;

export type Status = keyof typeof STATUSES;

export class RpcError extends Error {
  constructor(
    readonly status: Status,
    message: string,
  ) {
    super(message);
  }
  get code(): number {
    return STATUSES[this.status][0];
  }
  get http(): number {
    return STATUSES[this.status][1];
  }
  /** Bodies of plain calls carry the HTTP number in `code`; stream messages carry the gRPC number. */
  toRest() {
    return { error: { code: this.http, message: this.message, status: this.status } };
  }
  toStream() {
    return { error: { code: this.code, message: this.message, status: this.status } };
  }
}

/** What a client may learn of any failure: an unexpected one goes to the log, not over the wire. */
export function asRpcError(error: unknown, unexpected: Status = 'INTERNAL'): RpcError {
  if (error instanceof RpcError) return error;
  report(error);
  return new RpcError(unexpected, 'The local backend failed on this request; its log says why.');
}

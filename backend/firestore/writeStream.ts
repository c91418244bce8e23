import type { ReadMessage, Stream, Transport } from './stream.js';
import type { CommitResponse, Write } from './writes.js';

export class WriteStream implements Stream {
  private answers = 0;

  constructor(
    private readonly out: Transport,
    private readonly commit: (writes: Write[]) => CommitResponse,
  ) {}

  receive(read: ReadMessage): void {
    const { writes } = read('WriteRequest');
    if (this.answers === 0) this.out.send({ streamId: '1', streamToken: this.nextToken() });
    // An empty list comes just before the client closes.
    else if (writes?.length) this.out.send({ ...this.commit(writes), streamToken: this.nextToken() });
  }
  close(): void {}

  private nextToken(): string {
    return Buffer.from(String(this.answers++)).toString('base64');
  }
}

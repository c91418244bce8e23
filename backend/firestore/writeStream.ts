import { RpcError } from './types.js';
import type { Stream, Transport } from './webchannel.js';
import type { Write, WriteResult } from './writes.js';

export class WriteStream implements Stream {
  private count = 0;
  constructor(
    private out: Transport,
    private commit: (writes: Write[]) => { writeResults: WriteResult[]; commitTime: string },
  ) {}
  private token() {
    return Buffer.from(String(this.count++)).toString('base64');
  }

  receive(message: { writes?: Write[]; streamToken?: string }) {
    if (this.count === 0) {
      this.out.send({ streamId: '1', streamToken: this.token() });
      return;
    }
    if (!message.writes?.length) return; // sent by the client just before it closes
    try {
      const { writeResults, commitTime } = this.commit(message.writes);
      this.out.send({ streamToken: this.token(), writeResults, commitTime });
    } catch (e) {
      // Not INTERNAL: the client would repeat the batch for ever and hold back every later write.
      if (!(e instanceof RpcError)) console.error(e);
      const err = e instanceof RpcError ? e : new RpcError('INVALID_ARGUMENT', String(e));
      this.out.send(err.toStream());
      this.out.end();
    }
  }
  close() {}
}

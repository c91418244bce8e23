import { text } from 'node:stream/consumers';
import { expect, it, onTestFinished } from 'vitest';
import { fixture } from '../testing/runningBackend.js';
import { WorkerProcess } from './workerProcess.js';

it('is answered also when the process has just closed the connection of the call before', async () => {
  const worker = new WorkerProcess(fixture('functions.mjs'), { NODE_OPTIONS: '--import tsx' }, () => {});
  onTestFinished(() => worker.stop());
  const ask = async () => {
    const headers = { 'content-type': 'application/json' };
    return text(await worker.ask('/request/who', 'POST', headers, Buffer.from('{"data":1}')));
  };
  const answer = '{"result":{"uid":null,"data":1}}';
  expect(await ask()).toBe(answer);
  // Busy for longer than an unused connection stays open, and so not told of its end.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 6_500);
  expect(await ask()).toBe(answer);
});

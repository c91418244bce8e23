import { createServer } from 'node:http';
import { createServer as createHttp2Server } from 'node:http2';
import { connect } from 'node:net';
import { expect, it, vi } from 'vitest';
import { listenOnePort } from './onePort.js';

it('cuts off clients that read nothing before they fill the memory, and goes on answering others', async () => {
  const door = await listenOnePort(0);
  const large = Buffer.alloc(16 * 1024 * 1024);
  const http = createServer((_, res) => void door.room().then(() => res.end(large)));
  let cut = 0;
  http.on('connection', (socket) => socket.on('close', () => cut++));
  door.serve(http, createHttp2Server());
  const idle = Array.from({ length: 40 }, () => {
    const client = connect(door.port, '127.0.0.1').pause();
    client.on('error', () => {});
    client.write('GET / HTTP/1.1\r\nHost: localhost\r\n\r\n');
    return client;
  });
  await vi.waitFor(() => expect(cut).toBeGreaterThan(10), 10_000);
  expect(cut).toBeLessThan(idle.length);
  const answer = await fetch(`http://127.0.0.1:${door.port}`);
  expect((await answer.arrayBuffer()).byteLength).toBe(large.length);
  for (const client of idle) client.destroy();
  door.close();
  door.cut();
});

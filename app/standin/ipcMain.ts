/*
 * Keeps one handler per channel and runs it for a request that comes from the preload script. The
 * reply repeats the request's id and holds either the value or an error text, since a failure is
 * caught here and not passed on as a rejection.
 */
import type { WebContents } from './webContents';

type Handler = (event: object, ...args: unknown[]) => unknown;
const handlers = new Map<string, Handler>();

export const ipcMain = {
  handle(channel: string, handler: Handler) {
    handlers.set(channel, handler);
  },
};

/** Runs the program's handler for a request of the preload script. */
export async function answerPreload(
  sender: WebContents,
  { id, channel, args }: { id: number; channel: string; args: unknown[] },
) {
  try {
    const handler = handlers.get(channel);
    if (!handler) throw new Error(`No handler registered for '${channel}'`);
    // Asked of the page at each request, so the handler sees the address that is current then.
    const senderFrame = { url: String(await sender.executeJavaScript('location.href')) };
    return { id, value: await handler({ sender, senderFrame }, ...args) };
  } catch (error) {
    return { id, error: `Error invoking remote method '${channel}': ${error}` };
  }
}

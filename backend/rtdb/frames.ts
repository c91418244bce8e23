import type { WebSocket } from 'ws';

const FRAME = 16_384;
/** The largest write that the hosted service takes is 16 MB. */
export const MAX_MESSAGE = 16 * 1024 * 1024;
/** The interface sends a few kilobytes; reading much more would keep everybody else waiting. */
export const MAX_CLIENT_MESSAGE = 1024 * 1024;

/** Sends a message; a long one goes in several frames, after their number. */
export function sendMessage(socket: WebSocket, message: unknown): void {
  if (socket.readyState !== socket.OPEN) return;
  const text = JSON.stringify(message);
  if (text.length > FRAME) socket.send(String(Math.ceil(text.length / FRAME)));
  for (let at = 0; at < text.length; at += FRAME) socket.send(text.slice(at, at + FRAME));
}

/** Puts messages together again. A lone "0" only keeps the line alive. */
export class FrameReader {
  private missing = 0;
  private text = '';

  /** The message that this frame completes, or null. */
  read(frame: string, longest: number): string | null {
    if (this.missing === 0 && /^\d{1,6}$/.test(frame)) {
      this.missing = Number(frame);
      return null;
    }
    this.text += frame;
    if (this.text.length > longest) throw new Error('This message is too long.');
    if (this.missing > 0 && --this.missing > 0) return null;
    const message = this.text;
    this.text = '';
    return message;
  }
}

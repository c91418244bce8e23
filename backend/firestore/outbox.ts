/** Messages for a client until it confirms them, numbered from 1 on. */
export class Outbox {
  lastId = 0;
  /** Characters of all messages in it. */
  size = 0;
  private texts: string[] = [];

  add(payload: unknown): void {
    const text = `[${++this.lastId},${JSON.stringify(payload)}]`;
    this.texts.push(text);
    this.size += text.length;
  }

  after(id: number): string[] {
    return this.texts.slice(this.placeAfter(id));
  }

  confirm(id: number): void {
    for (const text of this.texts.splice(0, this.placeAfter(id))) this.size -= text.length;
  }

  private placeAfter(id: number): number {
    return Math.max(0, this.texts.length - (this.lastId - id));
  }
}

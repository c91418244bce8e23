import type { AdminServices } from './connect';

/** One thing that Keldo's own staff do. */
export interface Command {
  does: string;
  /** Names of the arguments, in order. */
  takes: string[];
  /** Name of a last argument that may be repeated. */
  andMore?: string;
  /** The arguments as one would type them. */
  example: string;
  /** Returns what is printed. */
  run(args: string[], services: AdminServices): Promise<string>;
}

/** A mistake of the person at the keyboard, told in one sentence. */
export class UsageError extends Error {}

export const usageOf = (name: string, { takes, andMore }: Command) =>
  [name, ...takes.map((argument) => `<${argument}>`), andMore && `[<${andMore}> …]`]
    .filter(Boolean)
    .join(' ');

export const exampleOf = (name: string, { example }: Command) =>
  `npm run operator -- ${name} ${example}`.trimEnd();

/** A list to print, a line for each: what strangers wrote in it begins no line of its own. */
export const listed = (lines: readonly string[], none: string) =>
  lines.map((line) => line.replace(/\s+/g, ' ')).join('\n') || none;

export const oneOf = <Value extends string>(value: string, allowed: readonly Value[], what: string) => {
  const found = allowed.find((known) => known === value);
  if (!found) throw new UsageError(`The ${what} must be ${allowed.join(', ')}, not "${value}".`);
  return found;
};

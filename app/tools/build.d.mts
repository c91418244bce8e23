export const APP: string;
export function buildProgram(options?: { out?: string; web?: string }): Promise<void>;
export function buildStandin(options?: { out?: string }): Promise<unknown>;

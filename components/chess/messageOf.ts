import { FunctionCallError } from '@/services/backend/callFunction';

/** What an error says to the user. Errors of the backend's client have a code, and speak English. */
export function messageOf(error: unknown, otherwise: string): string {
  const isReadable =
    error instanceof FunctionCallError
      ? error.code !== 'functions/unavailable'
      : error instanceof Error && !('code' in error);
  return (isReadable && (error as Error).message) || otherwise;
}

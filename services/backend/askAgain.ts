import { checkConnection } from './connection';

/** What fails while the backend answers may be over in a moment: it is asked for once more before anybody hears of it. */
export const askAgain = <Answer>(ask: () => Promise<Answer>) =>
  ask().catch(async (error) => {
    if (await checkConnection()) return ask();
    throw error;
  });

/** Conversation and composer share their edges. */
export const COLUMN = 'mx-auto w-full max-w-[1008px] px-5 lg:px-6';

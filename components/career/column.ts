/** Head, conversation and composer share their edges; the profile has room for two columns. */
export const COLUMN = 'mx-auto w-full max-w-[944px] px-5 lg:px-8';
export const WIDE_COLUMN = 'mx-auto w-full max-w-[1120px] px-5 lg:px-8';

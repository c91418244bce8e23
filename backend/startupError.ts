/** Something the person who starts the backend can put right: shown as one sentence, without a stack. */
export class StartupError extends Error {}

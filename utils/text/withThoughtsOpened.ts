const CLOSED_ONLY = /^(?:(?!<think>)[\s\S])*?<\/think>/i;

/** Some models close their thoughts without having opened them: then these began with the text. */
export const withThoughtsOpened = (text: string) => (CLOSED_ONLY.test(text) ? `<think>${text}` : text);

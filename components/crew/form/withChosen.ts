/** The choices, each once, and what an older record holds although it is none of them any more. */
export const withChosen = (choices: readonly string[], chosen: string) => [
  ...new Set([...choices, ...(chosen ? [chosen] : [])]),
];

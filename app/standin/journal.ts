/** What a person would have seen of the program outside its page; a test reads it. */
export interface Entry {
  kind: 'tooltip' | 'notification' | 'error-box' | 'save-dialog' | 'message-box' | 'open-external';
  [detail: string]: unknown;
}

export const journal: Entry[] = [];

export function note(kind: Entry['kind'], details: object) {
  const entry = { kind, ...details };
  journal.push(entry);
  process.send?.({ event: entry });
}

/** What a test answers to the next dialogs of each kind. */
export const answers: { save: Electron.SaveDialogReturnValue[]; message: Electron.MessageBoxReturnValue[] } =
  {
    save: [],
    message: [],
  };

/** Answers that have not been sent yet. They stay on this device, for whoever writes them over several days. */
export type Answers = Record<string, string>;

const keyOf = (applicationId: string) => `keldo_interview_${applicationId}`;

export function readDraft(applicationId: string): Answers | null {
  try {
    const draft: unknown = JSON.parse(localStorage.getItem(keyOf(applicationId)) ?? 'null');
    const isDraft =
      typeof draft === 'object' && draft && Object.values(draft).every((a) => typeof a === 'string');
    return isDraft ? (draft as Answers) : null;
  } catch {
    return null;
  }
}

/** Null forgets it. */
export function writeDraft(applicationId: string, answers: Answers | null): void {
  try {
    if (answers) localStorage.setItem(keyOf(applicationId), JSON.stringify(answers));
    else localStorage.removeItem(keyOf(applicationId));
  } catch {
    // They stay on the screen.
  }
}

import { deviceStore } from '@/services/deviceStore';

/** Answers that have not been sent yet. They stay on this device, for whoever writes them over several days. */
export type Answers = Record<string, string>;

const keyOf = (applicationId: string) => `keldo_interview_${applicationId}`;

export function readDraft(applicationId: string): Answers | null {
  const draft = deviceStore.readValue(keyOf(applicationId));
  const isDraft =
    typeof draft === 'object' && draft && Object.values(draft).every((a) => typeof a === 'string');
  return isDraft ? (draft as Answers) : null;
}

/** Null forgets it. */
export function writeDraft(applicationId: string, answers: Answers | null): void {
  if (answers) deviceStore.writeValue(keyOf(applicationId), answers);
  else deviceStore.remove(keyOf(applicationId));
}

import { tx } from '@/i18n/tx';
import { MovedOn } from '@/services/applications/moveApplication';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';

/**
 * For forms over an applicant. `send` resolves to what the company is told, or to nothing while a question is open.
 * Answers whether the form has served: it stays, with all that was typed, where another try can help.
 */
export async function tellOutcome(
  send: () => Promise<string | undefined>,
  wordFailure = (mesaj: string) => tx('Hata: {mesaj}', { mesaj }),
): Promise<boolean> {
  try {
    const told = await send();
    if (told !== undefined) tellInBox(told);
    return told !== undefined;
  } catch (error) {
    const isTooLate = error instanceof MovedOn;
    tellInBox(isTooLate ? tx('Bu başvurunun durumu bu arada değişti.') : wordFailure(failureText(error)));
    return isTooLate;
  }
}

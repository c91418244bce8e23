/*
 * Shows the kept letters, oldest first, followed by sign-in links that the local sign-in service
 * holds. The two sources are merged so that a link appears once.
 */
import type { Command } from '../command';
import { type AdminServices, LOCAL_PROJECT } from '../connect';

interface SignInLink {
  email: string;
  oobLink: string;
}

export const outbox: Command = {
  does: 'shows the letters that a machine without a mail server kept',
  takes: [],
  example: '',
  async run(_, services) {
    const kept = await services.db.collection('outbox').orderBy('createdAt').get();
    const letters = kept.docs.map((letter) => {
      const { to, subject, text, createdAt } = letter.data();
      return `${createdAt.toDate().toLocaleString()} · to ${to} · ${subject}\n\n${text}`;
    });
    // A link that already stands in a letter is not shown a second time.
    const links = (await signInLinks(services)).filter(
      ({ oobLink }) => !letters.some((text) => text.includes(oobLink)),
    );
    return (
      [...letters, ...links.map(({ email, oobLink }) => `to ${email}\n\n${oobLink}`)].join(
        '\n\n––––––––\n\n',
      ) || 'The outbox is empty.'
    );
  },
};

/** The sign-in service writes letters of its own when the interface asks it directly. */
async function signInLinks({ local }: AdminServices): Promise<SignInLink[]> {
  // This list of links exists only in the emulator; on a hosted backend just the kept letters
  // remain.
  if (!local) return [];
  const answer = await fetch(`http://${local}/emulator/v1/projects/${LOCAL_PROJECT}/oobCodes`, {
    headers: { Authorization: 'Bearer owner' },
  });
  // If the emulator refuses, the letters are still shown, without links.
  return answer.ok ? ((await answer.json()) as { oobCodes: SignInLink[] }).oobCodes : [];
}

import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody } from '../../http/respond.js';
import { AuthError } from '../authError.js';
import type { AuthContext } from '../context.js';
import { newPasswordOf } from '../input.js';
import { setForgottenPassword, verifyEmail } from '../useLetter.js';
import { escapeHtml, sendPage } from './layout.js';
import { type LetterTexts, textsFor } from './letterTexts.js';

/** What the link in the letter says. */
type Visit = { code: string; language: string; texts: LetterTexts; back: string };

/** Behind the links in letters: "address confirmed" and "type a new password". */
export async function serveLetterPage(
  auth: AuthContext,
  req: IncomingMessage,
  res: ServerResponse,
  query: URLSearchParams,
): Promise<void> {
  const { language, texts } = textsFor(query.get('lang'));
  const back = backToInterface(auth, query.get('continueUrl'), texts);
  const visit: Visit = { code: query.get('oobCode') ?? '', language, texts, back };
  try {
    if (query.get('mode') === 'verifyEmail') confirmAddress(auth, res, visit);
    else if (req.method === 'POST') await takeNewPassword(auth, req, res, visit);
    else askNewPassword(res, visit, auth.outbox.find(visit.code, 'PASSWORD_RESET').email);
  } catch (error) {
    if (!(error instanceof AuthError)) throw error;
    sendPage(res, {
      language,
      status: 410,
      title: texts.expired,
      body: `${mark('bad', '<path d="M18 6 6 18M6 6l12 12"/>')}
<h1>${texts.expiredTitle}</h1>
<p>${texts.expiredText}</p>
${back}`,
    });
  }
}

function confirmAddress(auth: AuthContext, res: ServerResponse, { code, language, texts, back }: Visit) {
  const letter = auth.outbox.find(code, 'VERIFY_EMAIL', true);
  // Opened again, the page says the same: some mail programs open every link once before the reader does.
  const account = letter.used ? auth.accounts.get(letter.localId) : verifyEmail(auth, code);
  if (!account?.emailVerified || account.email !== letter.email) throw new AuthError('INVALID_OOB_CODE');
  sendPage(res, {
    language,
    title: texts.confirmed,
    body: `${mark('ok', CHECK)}
<h1>${texts.confirmedTitle}</h1>
<p>${texts.confirmedText(escapeHtml(letter.email))}</p>
${back}`,
  });
}

async function takeNewPassword(auth: AuthContext, req: IncomingMessage, res: ServerResponse, visit: Visit) {
  const { code, language, texts, back } = visit;
  const { email } = auth.outbox.find(code, 'PASSWORD_RESET');
  const form = new URLSearchParams((await readBody(req, 16_384)).toString('utf8'));
  const password = form.get('password') ?? '';
  const complaint = complaintAbout(password, form.get('repeated') ?? '', texts);
  if (complaint) return askNewPassword(res, visit, email, complaint);
  await setForgottenPassword(auth, code, password);
  sendPage(res, {
    language,
    title: texts.changed,
    body: `${mark('ok', CHECK)}
<h1>${texts.changedTitle}</h1>
<p>${texts.changedText}</p>
${back}`,
  });
}

function complaintAbout(password: string, repeated: string, texts: LetterTexts): string | undefined {
  try {
    newPasswordOf({ password });
  } catch {
    return password.length > 6 ? texts.tooLong : texts.tooShort;
  }
  return password === repeated ? undefined : texts.notTheSame;
}

function askNewPassword(
  res: ServerResponse,
  { language, texts }: Visit,
  email: string,
  complaint?: string,
): void {
  sendPage(res, {
    language,
    status: complaint ? 400 : 200,
    title: texts.newPassword,
    body: `<h1>${texts.newPasswordTitle}</h1>
<p>${texts.forAccount(escapeHtml(email))}</p>
<form method="post">
<input type="hidden" name="username" autocomplete="username" value="${escapeHtml(email)}">
<label>${texts.newPassword}<input type="password" name="password" autocomplete="new-password" minlength="6" required autofocus placeholder="${texts.atLeast}"></label>
<label>${texts.repeated}<input type="password" name="repeated" autocomplete="new-password" minlength="6" required></label>
${complaint ? `<p role="alert">${complaint}</p>` : ''}
<button class="button">${texts.save}</button>
</form>`,
  });
}

/** Only ever leads to the interface, whatever the link says. */
function backToInterface({ settings }: AuthContext, wanted: string | null, { back }: LetterTexts): string {
  const known = wanted && URL.canParse(wanted) && settings.origins.includes(new URL(wanted).origin);
  const address = known ? wanted : settings.origins[0];
  return address ? `<a class="button" href="${escapeHtml(address)}">${back}</a>` : '';
}

const CHECK = '<path d="m5 12 5 5L20 7"/>';
const mark = (kind: 'ok' | 'bad', path: string) =>
  `<span class="mark ${kind}"><svg viewBox="0 0 24 24" aria-hidden="true">${path}</svg></span>`;

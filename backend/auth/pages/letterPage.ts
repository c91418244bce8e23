import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody } from '../../http/respond.js';
import { AuthError } from '../authError.js';
import type { AuthContext } from '../context.js';
import { newPasswordOf } from '../input.js';
import { setForgottenPassword, verifyEmail } from '../useLetter.js';
import { escapeHtml, sendPage } from './layout.js';

/** Behind the links in letters: "address confirmed" and "type a new password". */
export async function serveLetterPage(
  auth: AuthContext,
  req: IncomingMessage,
  res: ServerResponse,
  query: URLSearchParams,
): Promise<void> {
  const code = query.get('oobCode') ?? '';
  const back = backToInterface(auth, query.get('continueUrl'));
  try {
    if (query.get('mode') === 'verifyEmail') confirmAddress(auth, res, code, back);
    else if (req.method === 'POST') await takeNewPassword(auth, req, res, code, back);
    else askNewPassword(res, auth.outbox.find(code, 'PASSWORD_RESET').email);
  } catch (error) {
    if (!(error instanceof AuthError)) throw error;
    sendPage(res, {
      status: 410,
      title: 'Geçersiz bağlantı',
      body: `${mark('bad', '<path d="M18 6 6 18M6 6l12 12"/>')}
<h1>Bu bağlantı artık geçerli değil</h1>
<p>Bağlantının süresi dolmuş veya daha önce kullanılmış. Giriş ekranından yenisini isteyebilirsiniz.</p>
${back}`,
    });
  }
}

function confirmAddress(auth: AuthContext, res: ServerResponse, code: string, back: string): void {
  const letter = auth.outbox.find(code, 'VERIFY_EMAIL', true);
  // Opened again, the page says the same: some mail programs open every link once before the reader does.
  const account = letter.used ? auth.accounts.get(letter.localId) : verifyEmail(auth, code);
  if (!account?.emailVerified || account.email !== letter.email) throw new AuthError('INVALID_OOB_CODE');
  sendPage(res, {
    title: 'Adres doğrulandı',
    body: `${mark('ok', CHECK)}
<h1>E-posta adresiniz doğrulandı</h1>
<p>${escapeHtml(letter.email)} adresiyle artık giriş yapabilirsiniz.</p>
${back}`,
  });
}

async function takeNewPassword(
  auth: AuthContext,
  req: IncomingMessage,
  res: ServerResponse,
  code: string,
  back: string,
): Promise<void> {
  const { email } = auth.outbox.find(code, 'PASSWORD_RESET');
  const form = new URLSearchParams((await readBody(req, 16_384)).toString('utf8'));
  const password = form.get('password') ?? '';
  const complaint = complaintAbout(password, form.get('repeated') ?? '');
  if (complaint) return askNewPassword(res, email, complaint);
  await setForgottenPassword(auth, code, password);
  sendPage(res, {
    title: 'Şifre değişti',
    body: `${mark('ok', CHECK)}
<h1>Şifreniz değişti</h1>
<p>Yeni şifrenizle giriş yapabilirsiniz. Açık kalan diğer oturumlarınız kapatıldı.</p>
${back}`,
  });
}

function complaintAbout(password: string, repeated: string): string | undefined {
  try {
    newPasswordOf({ password });
  } catch {
    return password.length > 6 ? 'Şifre çok uzun.' : 'Şifre en az 6 karakter olmalıdır.';
  }
  return password === repeated ? undefined : 'İki şifre aynı değil.';
}

function askNewPassword(res: ServerResponse, email: string, complaint?: string): void {
  sendPage(res, {
    status: complaint ? 400 : 200,
    title: 'Yeni şifre',
    body: `<h1>Yeni şifrenizi belirleyin</h1>
<p>${escapeHtml(email)} hesabı için</p>
<form method="post">
<input type="hidden" name="username" autocomplete="username" value="${escapeHtml(email)}">
<label>Yeni şifre<input type="password" name="password" autocomplete="new-password" minlength="6" required autofocus placeholder="En az 6 karakter"></label>
<label>Yeni şifre, tekrar<input type="password" name="repeated" autocomplete="new-password" minlength="6" required></label>
${complaint ? `<p role="alert">${complaint}</p>` : ''}
<button class="button">Şifreyi kaydet</button>
</form>`,
  });
}

/** Only ever leads to the interface, whatever the link says. */
function backToInterface({ settings }: AuthContext, wanted: string | null): string {
  const known = wanted && URL.canParse(wanted) && settings.origins.includes(new URL(wanted).origin);
  const address = known ? wanted : settings.origins[0];
  return address ? `<a class="button" href="${escapeHtml(address)}">Uygulamaya dön</a>` : '';
}

const CHECK = '<path d="m5 12 5 5L20 7"/>';
const mark = (kind: 'ok' | 'bad', path: string) =>
  `<span class="mark ${kind}"><svg viewBox="0 0 24 24" aria-hidden="true">${path}</svg></span>`;

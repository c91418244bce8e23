import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { HttpError } from '../../http/httpError.js';
import { readBody } from '../../http/respond.js';
import type { AuthContext } from '../context.js';
import { escapeHtml, sendPage } from './layout.js';

const PEOPLE = [
  { name: 'Deniz Yalçın', email: 'deniz.yalcin@gmail.example', colour: '#0369a1' },
  { name: 'Ece Korkmaz', email: 'ece.korkmaz@gmail.example', colour: '#0f766e' },
  { name: 'Mert Can Aksoy', email: 'mertcan.aksoy@gmail.example', colour: '#b45309' },
];

/**
 * Stands in for Google's own page in the sign-in popup. The popup's address says who opened it; the answer goes to
 * that window only, and only when it shows the interface.
 */
export async function serveTestSignIn(
  { settings }: AuthContext,
  req: IncomingMessage,
  res: ServerResponse,
  query: URLSearchParams,
): Promise<void> {
  const redirect = query.get('redirectUrl') ?? '';
  const opener = URL.canParse(redirect) ? new URL(redirect).origin : '';
  if (!settings.origins.includes(opener)) throw new HttpError(403, 'This page may not open a sign-in.');
  const answer = { type: query.get('authType'), eventId: query.get('eventId'), sessionId: 'local' };
  if (!settings.googleTestSignIn) {
    const error = { code: 'auth/operation-not-allowed', message: 'Sign-in with Google is not active here.' };
    return report(res, opener, { ...answer, error });
  }
  if (req.method !== 'POST') return choosePerson(res);
  const form = new URLSearchParams((await readBody(req, 16_384)).toString('utf8'));
  report(res, opener, {
    ...answer,
    urlResponse: googleAnswer(form.get('email') ?? '', form.get('name') ?? ''),
  });
}

function googleAnswer(typedEmail: string, typedName: string): string {
  const email = typedEmail.trim().toLowerCase();
  const name = typedName.trim() || email.split('@')[0]!;
  const person = PEOPLE.find((known) => known.email === email);
  const account = {
    // The same address is the same account at every sign-in.
    sub: BigInt(`0x${createHash('sha256').update(email).digest('hex').slice(0, 16)}`).toString(),
    email,
    name,
    ...(person && { picture: portrait(person) }),
  };
  const query = new URLSearchParams({ providerId: 'google.com', id_token: JSON.stringify(account) });
  return `http://localhost/?${query}`;
}

function report(res: ServerResponse, opener: string, event: Record<string, unknown>): void {
  const authEvent = { urlResponse: null, postBody: null, tenantId: null, error: null, ...event };
  const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
  sendPage(res, {
    title: 'Google test girişi',
    body: '<h1>Bu pencereyi kapatabilirsiniz</h1>',
    script: `window.opener?.postMessage(${literal({ type: 'authEvent', authEvent })}, ${literal(opener)}); window.close();`,
  });
}

function choosePerson(res: ServerResponse): void {
  const people = PEOPLE.map(
    (person) => `<form method="post"><input type="hidden" name="email" value="${person.email}">
<input type="hidden" name="name" value="${escapeHtml(person.name)}">
<button class="person"><img src="${portrait(person)}" alt=""><span><b>${escapeHtml(person.name)}</b><small>${person.email}</small></span></button></form>`,
  ).join('');
  sendPage(res, {
    title: 'Google test girişi',
    body: `<span class="test">TEST GİRİŞİ</span>
<h1>Bir Google hesabı seçin</h1>
<p>Bu sayfa Google'a bağlanmaz ve hiçbir şeyi doğrulamaz. Hesaplar uydurmadır.</p>
<div class="people">${people}</div>
<form method="post">
<label>Başka bir hesap<input type="email" name="email" required placeholder="ad.soyad@gmail.example"></label>
<label>Ad Soyad<input name="name" maxlength="100" autocomplete="off"></label>
<button class="button">Bu hesapla devam et</button>
</form>`,
  });
}

function portrait({ name, colour }: (typeof PEOPLE)[number]): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" fill="${colour}"/><text x="48" y="64" font-family="Arial" font-size="44" font-weight="700" text-anchor="middle" fill="#fff">${name[0]}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

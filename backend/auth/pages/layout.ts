import { randomBytes } from 'node:crypto';
import type { ServerResponse } from 'node:http';

/** Text that is safe inside HTML and between quotes. */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

interface Page {
  title: string;
  /** HTML of the card; whatever comes from outside has gone through `escapeHtml`. */
  body: string;
  script?: string;
  language?: string;
  status?: number;
}

export function sendPage(
  res: ServerResponse,
  { title, body, script, language = 'tr', status = 200 }: Page,
): void {
  const nonce = randomBytes(16).toString('base64');
  res.writeHead(status, {
    'Content-Type': 'text/html; charset=utf-8',
    'Content-Security-Policy': [
      "default-src 'none'",
      "style-src 'unsafe-inline'",
      'img-src data:',
      `script-src 'nonce-${nonce}'`,
      "form-action 'self'",
      "frame-ancestors 'none'",
      "base-uri 'none'",
    ].join('; '),
    'Cache-Control': 'no-store',
    // The address holds a one-time code; without any referrer the forms of these pages would have no origin.
    'Referrer-Policy': 'same-origin',
    'X-Content-Type-Options': 'nosniff',
  });
  res.end(`<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} | Keldo</title>
<link rel="icon" href="data:,">
<style>${STYLE}</style>
<body>
${SEA}
<header>${ICON}<p class="name">KELDO PORT</p></header>
<main>
${body}
</main>
${script ? `<script nonce="${nonce}">${script}</script>` : ''}
</body>
</html>`);
}

const ICON = `<svg class="icon" viewBox="0 0 100 100" aria-hidden="true"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#0f2a44"/><stop offset="1" stop-color="#061423"/></linearGradient></defs><rect width="100" height="100" fill="url(#g)"/><path d="M27 22h11v56H27Z" fill="#fff"/><path d="M43 50 76 20 62 50Z" fill="#f97316"/><path d="M43 50 76 80 62 50Z" fill="#fff"/></svg>`;

const SEA = `<svg class="sea" viewBox="0 0 1440 1000" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${Array.from(
  { length: 24 },
  (_, line) => {
    const bend = 24 + ((line * 37) % 41);
    return `<path d="M-40 ${line * 44}c180-${bend} 320 ${bend} 520 0s340-${bend} 520 0 340 ${bend} 520 0"/>`;
  },
).join('')}</svg>`;

const STYLE = `
:root { --card: #fff; --ink: #0f172a; --sub: #475569; --line: #cbd5e1; --soft: #f1f5f9; --top: #0c4a6e; --mid: #0369a1; --end: #0ea5e9; --danger: #b42318; --ok: #0f766e; color-scheme: light dark; }
@media (prefers-color-scheme: dark) { :root { --card: #0f172a; --ink: #e8eef7; --sub: #9db0c9; --line: #334155; --soft: #17213a; --top: #061c2c; --mid: #082f49; --end: #075985; --danger: #f27a72; --ok: #34d3ac; } }
* { box-sizing: border-box; margin: 0; }
html { background: var(--end); }
body { min-height: 100dvh; padding: 48px 16px; background: linear-gradient(180deg, var(--top), var(--mid) 46%, var(--end)) fixed; color: var(--ink); font: 16px/24px Inter, "Helvetica Neue", Arial, system-ui, sans-serif; -webkit-font-smoothing: antialiased; }
.sea { position: fixed; inset: 0; z-index: -1; width: 100%; height: 100%; fill: none; stroke: #fff; stroke-opacity: .09; stroke-width: 1.5; }
header { text-align: center; color: #fff; }
.icon { display: block; width: 88px; height: 88px; margin: 0 auto; border-radius: 24px; box-shadow: 0 0 0 4px rgba(255, 255, 255, .22), 0 20px 40px -12px rgba(2, 20, 40, .6); }
.name { margin-top: 16px; font-size: 22px; line-height: 28px; font-weight: 800; letter-spacing: -.3px; }
main { max-width: 440px; margin: 24px auto 0; padding: 28px 24px; border-radius: 28px; background: var(--card); box-shadow: 0 32px 64px -24px rgba(2, 20, 40, .6); }
h1 { font-size: 22px; line-height: 28px; letter-spacing: -.3px; }
h1 + p { margin-top: 8px; color: var(--sub); overflow-wrap: anywhere; }
.mark { display: grid; place-items: center; width: 64px; height: 64px; margin-bottom: 20px; border-radius: 50%; background: color-mix(in srgb, currentColor 12%, transparent); }
.mark svg { width: 32px; height: 32px; fill: none; stroke: currentColor; stroke-width: 2.4; stroke-linecap: round; stroke-linejoin: round; }
.ok { color: var(--ok); } .bad { color: var(--danger); }
form { display: grid; gap: 16px; margin-top: 24px; }
label { display: grid; gap: 6px; color: var(--sub); font-size: 14px; line-height: 20px; font-weight: 500; }
input { width: 100%; height: 52px; padding: 0 16px; border: 1px solid var(--line); border-radius: 12px; background: transparent; color: var(--ink); font: inherit; font-size: 16px; font-weight: 400; outline: none; }
input:focus { border-color: #2563eb; box-shadow: 0 0 0 4px rgba(37, 99, 235, .15); }
.button { display: grid; place-items: center; width: 100%; min-height: 56px; margin-top: 8px; border: 0; border-radius: 16px; background: #0369a1; color: #fff; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer; }
.button:hover { background: #075985; }
.button:focus-visible, .person:focus-visible { outline: 2px solid #3b82f6; outline-offset: 2px; }
h1 + p + .button { margin-top: 24px; }
[role=alert] { color: var(--danger); font-size: 14px; line-height: 20px; }
.people { margin: 20px -12px 0; } .people form { margin: 0 0 4px; }
.person { display: flex; align-items: center; gap: 12px; width: 100%; padding: 10px 12px; border: 0; border-radius: 12px; background: none; color: var(--ink); font: inherit; text-align: left; cursor: pointer; }
.person:hover { background: var(--soft); }
.person img { width: 44px; height: 44px; border-radius: 50%; }
.person b { display: block; font-weight: 600; } .person small { color: var(--sub); font-size: 14px; }
.test { display: inline-block; margin-bottom: 12px; padding: 2px 10px; border-radius: 8px; background: #f97316; color: #431407; font-size: 12px; line-height: 20px; font-weight: 700; }
`;

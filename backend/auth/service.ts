import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Db } from '../db.js';
import { json, readBody } from '../http/respond.js';
import { wire } from '../http/wire.js';
import { gapiScript, handlerPage } from './pages.js';
import { Tokens } from './tokens.js';
import { hashPassword, type User, Users } from './users.js';

class AuthError extends Error {}
const fail = (message: string): never => {
  throw new AuthError(message);
};
interface Oob {
  oobCode: string;
  requestType: string;
  email: string;
  newEmail?: string;
  oobLink: string;
}

export class Auth {
  readonly users: Users;
  readonly tokens: Tokens;
  readonly outbox: Oob[] = [];
  constructor(
    db: Db,
    private projectId: string,
  ) {
    this.users = new Users(db);
    this.tokens = new Tokens(db, projectId);
  }

  async handle(req: IncomingMessage, res: ServerResponse, url: URL): Promise<void> {
    const p = url.pathname;
    if (p === '/emulator/auth/gapi.js') {
      res.writeHead(200, { 'Content-Type': 'text/javascript' }).end(gapiScript);
      return;
    }
    if (p === '/emulator/auth/handler') {
      res.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(handlerPage(this.users.all()));
      return;
    }
    if (p.endsWith('/oobCodes')) return json(res, 200, { oobCodes: this.outbox });
    const text = (await readBody(req)).toString('utf8');
    try {
      const body = p.endsWith('/v1/token')
        ? Object.fromEntries(new URLSearchParams(text))
        : text
          ? JSON.parse(text)
          : {};
      const answer = this.call(p, body, req, url);
      wire('auth', { method: req.method, path: p, body, answer });
      json(res, 200, answer);
    } catch (e) {
      const message = e instanceof AuthError ? e.message : `INTERNAL : ${(e as Error).stack}`;
      const answer = {
        error: { code: 400, message, errors: [{ message, reason: 'invalid', domain: 'global' }] },
      };
      wire('auth-error', { path: p, body: text, answer });
      json(res, 400, answer);
    }
  }

  private call(path: string, b: any, req: IncomingMessage, url: URL): unknown {
    const method = path.split('/').at(-1)!;
    const admin = /\/v1\/projects\/[^/]+\//.test(path);
    if (path.endsWith('/v1/token')) return this.refresh(b.refresh_token);
    if (path.endsWith('/v1/projects'))
      return { projectId: this.projectId, authorizedDomains: ['localhost', '127.0.0.1'] };
    if (path.endsWith('/recaptchaConfig')) return { recaptchaEnforcementState: [] };
    if (path.endsWith('/passwordPolicy'))
      return {
        customStrengthOptions: { minPasswordLength: 6 },
        schemaVersion: 1,
        enforcementState: 'OFF',
        allowedNonAlphanumericCharacters: [],
      };
    if (admin && method === 'accounts' && req.method === 'POST') return this.adminCreate(b);
    switch (method) {
      case 'accounts:signUp':
        return this.signUp(b);
      case 'accounts:signInWithPassword':
        return this.signInWithPassword(b);
      case 'accounts:signInWithIdp':
        return this.signInWithIdp(b);
      case 'accounts:signInWithCustomToken': {
        const claims = JSON.parse(Buffer.from(b.token.split('.')[1], 'base64url').toString());
        const u = this.users.get(claims.uid) ?? this.users.create({ localId: claims.uid });
        return { isNewUser: false, ...this.session(u, 'custom', claims.claims) };
      }
      case 'accounts:lookup': {
        const found = admin
          ? [
              ...(b.localId ?? []).map((id: string) => this.users.get(id)),
              ...(b.email ?? []).map((e: string) => this.users.byEmail(e)),
            ].filter(Boolean)
          : [this.who(b)];
        return found.length
          ? { kind: 'identitytoolkit#GetAccountInfoResponse', users: found.map((u) => account(u as User)) }
          : { kind: 'identitytoolkit#GetAccountInfoResponse' };
      }
      case 'accounts:update':
        return this.update(b, admin);
      case 'accounts:delete':
        this.users.remove(admin ? b.localId : this.who(b).localId);
        return { kind: 'identitytoolkit#DeleteAccountResponse' };
      case 'accounts:batchGet':
        return { users: this.users.all().map(account) };
      case 'accounts:sendOobCode':
        return this.sendOob(b, url, req);
      case 'accounts:resetPassword':
        return this.resetPassword(b);
      case 'accounts:createAuthUri': {
        const u = this.users.byEmail(b.identifier);
        return {
          registered: !!u,
          signinMethods: u?.providers.map((p) => p.providerId) ?? [],
          sessionId: randomBytes(8).toString('hex'),
        };
      }
      default:
        return fail(`OPERATION_NOT_ALLOWED : no handler for ${path}`);
    }
  }

  private session(u: User, provider: string, extra?: object) {
    u.lastLoginAt = String(Date.now());
    this.users.save(u);
    const now = Math.floor(Date.now() / 1000);
    return {
      localId: u.localId,
      email: u.email,
      idToken: this.tokens.idToken(u, provider, now, extra),
      refreshToken: this.tokens.refreshToken(u.localId, provider, now),
      expiresIn: '3600',
    };
  }
  private who(b: { idToken?: string }): User {
    const claims = b.idToken ? this.tokens.verify(b.idToken) : null;
    if (!claims) return fail('TOKEN_EXPIRED');
    const u = this.users.get(claims.user_id) ?? fail('USER_NOT_FOUND');
    if (u.disabled) fail('USER_DISABLED');
    if (claims.auth_time < Number(u.validSince)) fail('TOKEN_EXPIRED');
    return u;
  }
  private refresh(token: string) {
    const r =
      this.tokens.readRefresh(token) ??
      fail('TOKEN_EXPIRED') /* the only kind of answer that signs the client out */;
    const u = this.users.get(r.uid) ?? fail('USER_NOT_FOUND');
    if (u.disabled) fail('USER_DISABLED');
    if (r.authTime < Number(u.validSince)) fail('TOKEN_EXPIRED');
    const id = this.tokens.idToken(u, r.provider, r.authTime);
    return {
      access_token: id,
      id_token: id,
      expires_in: '3600',
      token_type: 'Bearer',
      refresh_token: token,
      user_id: u.localId,
      project_id: this.projectId,
    };
  }
  private checkEmail(email: string) {
    if (!/^[^@\s]+@[^@\s]+$/.test(email ?? '')) fail('INVALID_EMAIL');
    if (this.users.byEmail(email)) fail('EMAIL_EXISTS');
    return email.toLowerCase();
  }
  private checkPassword(p: string) {
    if (!p) fail('MISSING_PASSWORD');
    if (p.length < 6) fail('WEAK_PASSWORD : Password should be at least 6 characters');
    return p;
  }

  private signUp(b: any) {
    if (b.idToken) return this.update(b, false); // linking a password
    if (!b.email && !b.password) {
      const u = this.users.create({});
      return { ...this.session(u, 'anonymous') };
    }
    const email = this.checkEmail(b.email);
    this.checkPassword(b.password);
    const u = this.users.create({ email, emailVerified: false, displayName: b.displayName });
    this.users.setPassword(u, b.password);
    return { kind: 'identitytoolkit#SignupNewUserResponse', ...this.session(u, 'password') };
  }
  private signInWithPassword(b: any) {
    const u = this.users.byEmail(b.email ?? '');
    if (!u?.passwordHash || u.passwordHash !== hashPassword(b.password ?? '', u.salt!))
      return fail('INVALID_LOGIN_CREDENTIALS');
    if (u.disabled) fail('USER_DISABLED');
    return {
      kind: 'identitytoolkit#VerifyPasswordResponse',
      registered: true,
      displayName: u.displayName ?? '',
      ...this.session(u, 'password'),
    };
  }
  private signInWithIdp(b: any) {
    const post = new URLSearchParams(b.postBody ?? new URL(b.requestUri).search.slice(1));
    const providerId = post.get('providerId') ?? 'google.com';
    const raw = post.get('id_token') ?? fail('INVALID_IDP_RESPONSE : no id_token');
    const claims = raw.startsWith('{')
      ? JSON.parse(raw)
      : JSON.parse(Buffer.from(raw.split('.')[1], 'base64url').toString());
    const info = {
      providerId,
      rawId: String(claims.sub),
      federatedId: String(claims.sub),
      email: claims.email?.toLowerCase(),
      displayName: claims.name,
      photoUrl: claims.picture,
    };
    const known = this.users.byProvider(providerId, info.rawId);
    let u: User | undefined,
      isNewUser = false;
    if (b.idToken) {
      // linkWithPopup, linkWithCredential
      u = this.who(b);
      if (known && known !== u) return fail('FEDERATED_USER_ID_ALREADY_LINKED');
      if (info.email && !u.email) u.email = info.email;
    } else {
      u = known ?? (info.email ? this.users.byEmail(info.email) : undefined); // Google vouches for the address: same account
      if (!u) {
        if (b.autoCreate === false) return fail('USER_NOT_FOUND');
        isNewUser = true;
        u = this.users.create({ email: info.email, emailVerified: !!info.email });
      }
    }
    if (u.disabled) fail('USER_DISABLED');
    u.displayName ??= info.displayName;
    u.photoUrl ??= info.photoUrl;
    if (u.email === info.email) u.emailVerified = true;
    u.providers = [...u.providers.filter((p) => p.providerId !== providerId), info];
    return {
      kind: 'identitytoolkit#VerifyAssertionResponse',
      federatedId: `https://accounts.google.com/${info.rawId}`,
      providerId,
      emailVerified: u.emailVerified,
      displayName: info.displayName,
      fullName: info.displayName,
      photoUrl: info.photoUrl,
      isNewUser,
      ...this.session(u, providerId),
      email: info.email,
      oauthIdToken: raw,
      oauthAccessToken: `local-${info.rawId}`,
      rawUserInfo: JSON.stringify({
        ...claims,
        verified_email: true,
        granted_scopes: 'openid email profile',
      }),
    };
  }
  private update(b: any, admin: boolean) {
    if (b.oobCode) return this.applyCode(b.oobCode);
    const u = admin ? (this.users.get(b.localId) ?? fail('USER_NOT_FOUND')) : this.who(b);
    if (b.email && b.email.toLowerCase() !== u.email) {
      u.email = this.checkEmail(b.email);
      u.emailVerified = false;
    }
    if (b.displayName !== undefined) u.displayName = b.displayName;
    if (b.photoUrl !== undefined) u.photoUrl = b.photoUrl;
    for (const a of b.deleteAttribute ?? []) {
      if (a === 'DISPLAY_NAME') delete u.displayName;
      if (a === 'PHOTO_URL') delete u.photoUrl;
    }
    if (b.deleteProvider) {
      u.providers = u.providers.filter((p) => !b.deleteProvider.includes(p.providerId));
      if (b.deleteProvider.includes('password')) delete u.passwordHash;
    }
    if (admin) {
      if (b.customAttributes !== undefined) u.customAttributes = b.customAttributes;
      if (b.disableUser !== undefined) u.disabled = b.disableUser;
      if (b.emailVerified !== undefined) u.emailVerified = b.emailVerified;
      if (b.validSince) u.validSince = b.validSince;
    }
    if (b.password) this.users.setPassword(u, this.checkPassword(b.password));
    else this.users.syncPassword(u);
    this.users.save(u);
    return {
      kind: 'identitytoolkit#SetAccountInfoResponse',
      ...account(u),
      ...(b.returnSecureToken || b.password ? this.session(u, 'password') : {}),
    };
  }
  private adminCreate(b: any) {
    const u = this.users.create({
      ...(b.localId && { localId: b.localId }),
      email: b.email && this.checkEmail(b.email),
      displayName: b.displayName,
      photoUrl: b.photoUrl,
      emailVerified: !!b.emailVerified,
      disabled: !!b.disabled,
    });
    if (b.password) {
      this.users.setPassword(u, b.password);
      this.users.save(u);
    }
    return { localId: u.localId };
  }
  private sendOob(b: any, url: URL, req: IncomingMessage) {
    const email =
      (b.requestType === 'VERIFY_EMAIL' || b.requestType === 'VERIFY_AND_CHANGE_EMAIL'
        ? this.who(b).email
        : b.email?.toLowerCase()) ?? fail('MISSING_EMAIL');
    if (b.requestType === 'PASSWORD_RESET' && !this.users.byEmail(email))
      return { kind: 'identitytoolkit#GetOobConfirmationCodeResponse', email }; // says nothing about who exists
    const oobCode = randomBytes(24).toString('base64url');
    const mode = (
      {
        PASSWORD_RESET: 'resetPassword',
        VERIFY_EMAIL: 'verifyEmail',
        EMAIL_SIGNIN: 'signIn',
        VERIFY_AND_CHANGE_EMAIL: 'verifyAndChangeEmail',
      } as Record<string, string>
    )[b.requestType];
    const oobLink = `http://${req.headers.host}/emulator/auth/action?mode=${mode}&lang=en&oobCode=${oobCode}&apiKey=${url.searchParams.get('key') ?? 'local'}${b.continueUrl ? `&continueUrl=${encodeURIComponent(b.continueUrl)}` : ''}`;
    this.outbox.push({ oobCode, requestType: b.requestType, email, newEmail: b.newEmail, oobLink });
    return {
      kind: 'identitytoolkit#GetOobConfirmationCodeResponse',
      email,
      ...(b.returnOobLink && { oobLink, oobCode }),
    };
  }
  private code(c: string) {
    return this.outbox.find((o) => o.oobCode === c) ?? fail('INVALID_OOB_CODE');
  }
  private applyCode(c: string) {
    const o = this.code(c),
      u = this.users.byEmail(o.email) ?? fail('USER_NOT_FOUND');
    if (o.newEmail) u.email = o.newEmail.toLowerCase();
    u.emailVerified = true;
    this.users.syncPassword(u);
    this.users.save(u);
    this.outbox.splice(this.outbox.indexOf(o), 1);
    return { kind: 'identitytoolkit#SetAccountInfoResponse', ...account(u) };
  }
  private resetPassword(b: any) {
    const o = this.code(b.oobCode);
    if (b.newPassword) {
      const u = this.users.byEmail(o.email) ?? fail('USER_NOT_FOUND');
      this.users.setPassword(u, this.checkPassword(b.newPassword));
      u.emailVerified = true;
      this.users.save(u);
      this.outbox.splice(this.outbox.indexOf(o), 1);
    }
    return {
      kind: 'identitytoolkit#ResetPasswordResponse',
      email: o.email,
      requestType: o.requestType,
      newEmail: o.newEmail,
    };
  }
}

function account(u: User) {
  const { providers, salt, passwordHash, ...rest } = u;
  return { ...rest, providerUserInfo: providers, ...(passwordHash && { passwordHash: 'UkVEQUNURUQ=' }) };
}

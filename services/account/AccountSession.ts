import type { User } from 'firebase/auth';
import { tx } from '@/i18n/tx';
import { checkConnection, subscribeConnection } from '@/services/backend/connection';
import { forgottenDocuments } from '@/services/backend/forgottenDocuments';
import { deviceStore } from '@/services/deviceStore';
import { tellInBox } from '@/services/messageBox';
import { afterFirstData } from '@/utils/afterFirstData';
import { untilLoaded } from '@/utils/keepTrying';
import { Listeners } from '@/utils/Listeners';
import { quietly } from '@/utils/quietly';
import {
  type AccountDocument,
  comparisonForm,
  createOfflineUser,
  mergeProfile,
  needsVerification,
  type Profile,
  type SessionUser,
} from './accountDocument';
import type { AccountSnapshot } from './accountStore';
import { readCachedProfile, writeCachedProfile } from './cachedProfile';
import { isLoginFlowInProgress, subscribeLoginFlow } from './loginFlow';
import { wantedPage } from './wantedPage';

export type AuthError = 'missing_profile' | 'listener_error' | null;
export type SessionState = {
  user: SessionUser | null;
  userData: Profile | null;
  /** The backend itself has told it, not the device's memory. */
  isConfirmed: boolean;
  authError: AuthError;
  isCacheRead: boolean;
  /** Whether the sign-in service has told who is signed in. */
  isUserKnown: boolean;
  /** The last account's page is about to go: nothing of it shows any more. */
  isLeaving: boolean;
};
const START: SessionState = {
  user: null,
  userData: null,
  isConfirmed: false,
  authError: null,
  isCacheRead: false,
  isUserKnown: false,
  isLeaving: false,
};

/** The backend's two products, loaded when first needed: no page waits for them before its first paint. */
export type SessionBackend = {
  signIn: () => Promise<typeof import('./signInService')>;
  store: () => Promise<typeof import('./accountStore')>;
};
export const SESSION_BACKEND: SessionBackend = {
  signIn: () => import('./signInService'),
  store: () => import('./accountStore'),
};

/** The sign-in client remembers somebody, who most likely still is signed in. */
const hasSignedIn = () => deviceStore.keysOf('firebase:authUser:').length > 0;

/** Sign-in and documents' client get ready while the page comes to life. */
export function prepareSession({ signIn, store } = SESSION_BACKEND) {
  if (hasSignedIn()) for (const load of [signIn, store]) load().catch(quietly);
}

const isRefusal = ({ code, message }: Error & { code?: string }) =>
  code === 'permission-denied' ||
  code === 'unauthenticated' ||
  /Missing or insufficient permissions|UNAUTHENTICATED/.test(message);

/** Nothing waits for it, and a failure is nobody's trouble. */
function recordVisit(uid: string, store: typeof import('./accountStore')) {
  store.stampActivity(uid).catch(quietly);
  import('@/services/logging/logger').then((logger) => logger.logActivity(uid, 'login')).catch(quietly);
}

/** Who is signed in on this page, and the live account document. */
export class AccountSession {
  #state = START;
  #listeners = new Listeners();
  #service: typeof import('./signInService') | null = null;
  #store: typeof import('./accountStore') | null = null;
  #isStarted = false;
  #stops: (() => void)[] = [];
  /** The user last acted on; undefined when the next report counts whatever it says. */
  #reportedUid: string | null | undefined;
  /** Counts those reports, so that answers for an earlier one are dropped. */
  #turn = 0;
  #stopWatching = () => {};
  #publishedForm = '';
  /** This page still holds what somebody has read who is not signed in any more. */
  #isSpent = false;

  /** `onAccount` is called with every account document that arrives: what other subjects make of it. */
  constructor(
    private readonly backend: SessionBackend = SESSION_BACKEND,
    private readonly onAccount: (account: Profile) => void = () => {},
  ) {}

  getState = () => this.#state;
  subscribe = this.#listeners.subscribe;

  /** Shows the profile of the last visit until the live one arrives. */
  readCache() {
    const cached = readCachedProfile();
    if (cached && !this.#state.user) this.#publish({ userData: cached });
    this.#publish({ isCacheRead: true });
  }

  /** Begins to follow the sign-in service; further calls do nothing. */
  async start() {
    if (this.#isStarted) return;
    this.#isStarted = true;
    // The documents' client gets ready while the sign-in is being confirmed.
    if (hasSignedIn() || forgottenDocuments.areThere())
      this.backend.store().then((store) => {
        this.#store = store;
      }, quietly);
    const service = await untilLoaded(this.backend.signIn);
    this.#service = service;
    const stopUser = await service.watchUser(this.#report);
    this.#stops.push(stopUser, subscribeLoginFlow(this.#followLoginFlow));
    if (!this.#isStarted) this.stop();
  }

  stop() {
    this.#isStarted = false;
    this.#reportedUid = undefined;
    this.#nextTurn();
    for (const stop of this.#stops.splice(0)) stop();
  }

  /** Never fails, and never waits long for a backend that does not answer. */
  signOut = async () => {
    this.#nextTurn();
    if (this.#last()) this.#publish({ isLeaving: true });
    try {
      const service = this.#service ?? (await this.backend.signIn());
      const user = service.currentUser();
      if (user) {
        const store = await this.backend.store().catch(() => null);
        await service.forgetAccount(
          user.uid,
          !(await store?.takeLeave(user.uid, this.#state.userData?.role)),
        );
      }
      await service.signOut();
    } catch (error) {
      // The page forgets the account all the same.
      quietly(error);
    }
    this.#showGuest();
  };

  #publish(change: Partial<SessionState>) {
    const next = { ...this.#state, ...change };
    const fields = Object.keys(change) as (keyof SessionState)[];
    if (fields.every((field) => Object.is(next[field], this.#state[field]))) return;
    this.#state = next;
    this.#listeners.tell();
  }

  #nextTurn() {
    this.#stopWatching();
    this.#stopWatching = () => {};
    this.#publishedForm = '';
    return ++this.#turn;
  }

  /** While a flow runs, nothing is reported: it may yet sign the account out. Afterwards the state of that moment counts. */
  #followLoginFlow = () => {
    if (isLoginFlowInProgress()) this.#nextTurn();
    else this.#reportAgain();
  };

  #reportAgain() {
    this.#reportedUid = undefined;
    this.#report();
  }

  #report = () => {
    if (!this.#service || isLoginFlowInProgress()) return;
    const user = this.#service.currentUser();
    const isBarred = user !== null && needsVerification(user);
    // Only a restored session is ended here: another tab may be in the middle of this account's registration.
    if (isBarred && !this.#state.isUserKnown) void this.#service.signOut().catch(quietly);
    const uid = isBarred ? null : (user?.uid ?? null);
    if (uid === this.#reportedUid) return;
    this.#reportedUid = uid;
    if (user && !isBarred) void this.#follow(user);
    else void this.#leave();
  };

  /** Cut off from the account: as soon as the backend answers again, everything starts anew. */
  #awaitBackend() {
    this.#stopWatching();
    this.#stopWatching = subscribeConnection((isConnected) => {
      if (isConnected) this.#reportAgain();
    });
  }

  async #follow(user: User) {
    const turn = this.#nextTurn();
    const last = this.#last()?.uid;
    if (this.#isSpent || (last && last !== user.uid)) {
      if (await this.#beginAnew()) return;
      if (turn !== this.#turn) return;
    }
    const { userData } = this.#state;
    this.#publish({
      user,
      // The profile of the device's last account is nobody else's.
      userData: userData?.uid === user.uid ? userData : null,
      isConfirmed: false,
      authError: null,
      isUserKnown: true,
    });
    try {
      // At once where it is here: the documents' client does one thing after the other, and the screens begin theirs now.
      const store = this.#store ?? (await this.backend.store());
      if (turn !== this.#turn) return;
      const stopAccount = store.watchAccount(
        user.uid,
        (snapshot) => this.#receive(user, snapshot),
        (error) => void this.#fail(error),
      );
      const cancelRecord = afterFirstData(() => recordVisit(user.uid, store));
      this.#stopWatching = () => {
        stopAccount();
        cancelRecord();
      };
    } catch (error) {
      if (turn === this.#turn) void this.#fail(error as Error);
    }
  }

  /** Nobody is signed in: a guest, or offline the owner of the cached profile. */
  async #leave() {
    const turn = this.#nextTurn();
    const cached = readCachedProfile();
    const isOffline = cached !== null && !(await checkConnection());
    if (turn !== this.#turn) return;
    if (cached && isOffline) this.#showOffline(cached, null);
    else this.#showGuest();
  }

  #endSession() {
    void this.#service?.signOut().catch(quietly);
    this.#showGuest();
  }

  #showGuest() {
    if (this.#last()) void this.#endVisit();
    this.#publish({ user: null, userData: null, authError: null, isUserKnown: true });
  }

  /** Whose things this page or the device holds. */
  #last = () => this.#state.userData ?? readCachedProfile();

  /** Where the last one was to go on, as after the company's approval, is nothing for the next person. */
  #endVisit() {
    wantedPage.forget();
    return this.#beginAnew();
  }

  /** Loads the page again, because the running one still holds what `#last` has read. False when it would not come. */
  async #beginAnew() {
    this.#isSpent = true;
    this.#publish({ isLeaving: true });
    const last = this.#last();
    if (last) await this.#service?.forgetAccount(last.uid);
    const isGoing = (await this.#service?.loadAnew(last?.role)) ?? false;
    if (!isGoing) this.#publish({ isLeaving: false });
    return isGoing;
  }

  #showOffline(cached: Profile, authError: AuthError) {
    this.#publish({ user: createOfflineUser(cached), userData: cached, authError, isUserKnown: true });
    this.#awaitBackend();
  }

  #receive(user: User, { document, fromCache }: AccountSnapshot) {
    if (!document) return this.#receiveMissing(fromCache);
    if (document.status === 'banned') return void this.#refuseBanned(document, fromCache);
    const profile = mergeProfile(user, document);
    const form = comparisonForm(profile);
    const isConfirmed = this.#state.isConfirmed || !fromCache;
    if (form === this.#publishedForm) this.#publish({ isConfirmed, authError: null });
    else {
      this.#publishedForm = form;
      this.#publish({ userData: profile, isConfirmed, authError: null });
      writeCachedProfile(profile);
    }
    this.onAccount(profile);
  }

  #receiveMissing(fromCache: boolean) {
    this.#publishedForm = '';
    const cached = readCachedProfile();
    if (cached && fromCache) return this.#publish({ userData: cached, authError: null });
    // It was deleted elsewhere.
    if (cached) void this.#endVisit();
    this.#publish({ userData: null, authError: 'missing_profile' });
  }

  async #refuseBanned({ bannedWithCompany }: AccountDocument, isRemembered: boolean) {
    const turn = this.#turn;
    // What this device remembers may be over: it counts only where nobody can be asked.
    if (isRemembered && (await checkConnection())) return;
    // On a slow line the backend may have answered before the question about the line gave up.
    if (turn !== this.#turn || (isRemembered && this.#state.isConfirmed)) return;
    this.#nextTurn();
    tellInBox(
      bannedWithCompany
        ? tx('Erişim Engellendi: Şirketinizin hesabı sistem yöneticileri tarafından askıya alınmıştır.')
        : tx('Erişim Engellendi: Hesabınız sistem yöneticileri tarafından askıya alınmıştır.'),
    );
    this.#endSession();
  }

  async #fail(error: Error) {
    const turn = this.#turn;
    const isOnline = await checkConnection();
    if (turn !== this.#turn) return;
    if (isOnline && isRefusal(error)) {
      this.#nextTurn();
      return this.#endSession();
    }
    const cached = isOnline ? null : readCachedProfile();
    if (cached) return this.#showOffline(cached, 'listener_error');
    this.#publish({ authError: 'listener_error' });
    this.#awaitBackend();
  }
}

import type { Db } from '../db.js';
import { type DataChange, isObject, type Path, parsePath, Refusal, readData, withChanges } from './data.js';
import { hashOf } from './hash.js';
import { LastWills } from './lastWills.js';
import type { WireQuery } from './query.js';
import { RealtimeTree } from './realtimeTree.js';
import type { RealtimeRules } from './rules.js';

/** The server library may do everything; everybody else has the claims of a token or nothing. */
export type Rights = 'server' | Record<string, unknown> | null;

/** Of one client, in one write or waiting for the end of its line; the interface needs 100. */
const MOST_PLACES = 500;

/** Changes with the time that they were made at: rules compare the two. */
interface Plan {
  changes: DataChange[];
  now: number;
}

/** The tree behind its rules. */
export class Realtime {
  readonly tree: RealtimeTree;
  readonly wills: LastWills;

  constructor(
    db: Db,
    projectId: string,
    private readonly rules: RealtimeRules,
  ) {
    this.tree = new RealtimeTree(db, projectId);
    this.wills = new LastWills(db);
    // Whoever was connected when the backend died is not any more.
    for (const session of this.wills.sessions()) this.executeWills(session);
  }

  checkRead(path: Path, query: WireQuery | undefined, rights: Rights): void {
    if (rights !== 'server' && !this.rules.mayRead(path, this.tree.read(), authOf(rights), query))
      throw denied();
  }

  /** With a hash it is a transaction, which must start from the present value. */
  set(path: Path, data: unknown, rights: Rights, hash?: string): void {
    if (hash !== undefined) {
      this.checkRead(path, undefined, rights);
      // By now the client has been sent the newer value and begins again.
      if (hash !== hashOf(this.tree.read(path))) throw new Refusal('datastale');
    }
    this.write(this.plan(path, data, false), rights);
  }

  merge(path: Path, data: unknown, rights: Rights): void {
    this.write(this.plan(path, data, true), rights);
  }

  /** Refused at once when the rules would not allow the write now. */
  addWill(session: string, path: Path, data: unknown, merge: boolean, rights: Rights): void {
    const plan = this.plan(path, data, merge);
    this.checkWrite(plan, rights);
    if (!merge) this.wills.cancel(session, path); // the new value takes their place
    if (rights !== 'server') checkNumber(this.wills.countPlaces(session) + plan.changes.length);
    this.wills.add(session, { path, data, merge, rights });
  }

  executeWills(session: string): void {
    this.wills.execute(session, ({ path, data, merge, rights }) => {
      try {
        this.write(this.plan(path, data, merge), rights);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error; // the rules may have come to refuse it
      }
    });
  }

  private plan(path: Path, data: unknown, merge: boolean): Plan {
    const now = Date.now();
    if (!merge) return { now, changes: [[path, readData(data, now, this.tree.read(path))]] };
    if (!isObject(data)) throw new Refusal('invalid_data');
    const changes = Object.entries(data).map(([key, value]): DataChange => {
      const place = [...path, ...parsePath(key)];
      return [place, readData(value, now, this.tree.read(place))];
    });
    return { now, changes };
  }

  private write(plan: Plan, rights: Rights): void {
    this.checkWrite(plan, rights);
    this.tree.write(plan.changes);
  }

  private checkWrite({ changes, now }: Plan, rights: Rights): void {
    if (rights === 'server') return;
    checkNumber(changes.length);
    const before = this.tree.read();
    const after = withChanges(before, changes);
    const paths = changes.map(([path]) => path);
    if (!this.rules.mayWrite(paths, before, after, authOf(rights), now)) throw denied();
  }
}

const denied = () => new Refusal('permission_denied');

function checkNumber(places: number): void {
  if (places > MOST_PLACES) throw new Refusal('write_too_big');
}

/** The variable `auth` of the rules. */
function authOf(claims: Exclude<Rights, 'server'>): unknown {
  const firebase = claims?.firebase as { sign_in_provider?: string } | undefined;
  return claims && { uid: claims.user_id, provider: firebase?.sign_in_provider ?? null, token: claims };
}

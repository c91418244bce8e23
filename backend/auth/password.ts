import { randomBytes, type ScryptOptions, scrypt, timingSafeEqual } from 'node:crypto';

/** 32 MiB and some 80 ms for each try: guessing a stolen list of hashes stays slow. */
const COST: ScryptOptions = { N: 2 ** 15, r: 8, p: 1, maxmem: 64 * 1024 * 1024 };
const HASH_BYTES = 32;

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const hash = await derive(password, salt);
  return `scrypt$${COST.N}$${salt.toString('base64')}$${hash.toString('base64')}`;
}

/** Takes as long for a missing account as for a wrong password, so that the time does not tell who exists. */
export async function passwordFits(password: string, stored: string | undefined): Promise<boolean> {
  const [, , salt = '', hash = ''] = stored?.split('$') ?? [];
  const given = await derive(password, Buffer.from(salt, 'base64'));
  const wanted = Buffer.from(hash, 'base64');
  return wanted.length === given.length && timingSafeEqual(wanted, given);
}

function derive(password: string, salt: Buffer): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    scrypt(password.normalize('NFKC'), salt, HASH_BYTES, COST, (error, key) =>
      error ? reject(error) : resolve(key),
    );
  });
}

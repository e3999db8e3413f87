import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const keyLength = 32;

/** "cost:salt:hash". The passwords of demo accounts are no secret: a low cost lets the server start at once. */
export function hashPassword(password: string, cost = 16384) {
  const salt = randomBytes(16);
  return `${cost}:${salt.toString('hex')}:${scryptSync(password, salt, keyLength, { cost }).toString('hex')}`;
}

export function isPassword(password: string, stored: string) {
  const [cost, salt, hash] = stored.split(':');
  const own = scryptSync(password, Buffer.from(salt, 'hex'), keyLength, { cost: Number(cost) });
  return timingSafeEqual(own, Buffer.from(hash, 'hex'));
}

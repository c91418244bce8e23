/*
 * Checks what may be appended to the error and activity logs: guests may report errors within size
 * limits, and a sign-in may be logged only under one's own uid.
 */
import { serverTimestamp } from 'firebase/firestore';
import { add, type Cases, type Fields, list } from '../deeds';

/**
 * Additions come last, so a case can replace a field or add an unknown one; the latter is refused.
 */
const error = (more: Fields = {}) =>
  add('error_logs', {
    context: 'email_auth',
    errorMessage: 'Ağ hatası',
    errorCode: 'UNKNOWN_CODE',
    userId: 'unauthenticated',
    extraData: { mode: 'login', email: 'biri@keldo.example' },
    platform: 'web',
    createdAt: serverTimestamp(),
    appVersion: '1.3.0',
    status: 'new',
    ...more,
  });
/**
 * The uid is fixed to the seafarer, so the same entry passes for the seafarer and is refused for
 * guest and colleague.
 */
const signIn = (details: Fields | null) =>
  add('activity_logs', {
    userId: 'seafarer',
    action: 'login',
    details,
    platform: 'web',
    createdAt: serverTimestamp(),
  });

/**
 * Tried both as errorMessage and nested inside extraData, because a limit on the top-level text
 * alone would miss the second.
 */
const LONG = 'x'.repeat(6000);

export const logs: Cases = {
  'guest may': { 'report a failed sign-in': error() },
  'guest may not': {
    'fill the log': error({ errorMessage: LONG }),
    'hide a long text in it': error({ extraData: { stack: LONG } }),
    'add other fields': error({ more: 1 }),
    'log a sign-in': signIn(null),
  },
  'seafarer may': {
    'report a crash': error({ severity: 'fatal', extraData: { stack: null } }),
    'log the own sign-in': signIn(null),
    'say where it was': signIn({ context: 'app_layout_init' }),
  },
  'colleague may not': { "log another's sign-in": signIn(null) },
  'banned may not': { 'report anything': error() },
  'company may not': { 'read the log': list('error_logs') },
};

/*
 * Describes the two messages that store and fetch the savepoint, and adds them to the shared
 * Messages interface under the key newer.
 */
import { int, messages, user } from '../../net/messages';

const newer = messages({
  NET_NEWER_SAVEPOINT_SET: { request: [user, int('nPoint'), int('nStep1'), int('nStep2')] },
  NET_NEWER_SAVEPOINT_GET: { asks: true, request: [user], reply: { nPoint: int, nStep1: int, nStep2: int } },
});

export default newer;
declare module '../../net/messages' { interface Messages { newer: typeof newer } }

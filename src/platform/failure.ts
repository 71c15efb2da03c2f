import { Logger } from './Logger';
import { getClassName } from './registry';

/**
 * Reports an error that one listener, timer or view has thrown, with the name of what failed, and lets the others go
 * on. It reaches the page's error capture like one that nobody caught.
 */
export function reportFailure(what: string, owner: unknown, error: unknown): void {
  const name = (owner && typeof owner === 'object' && getClassName(owner)) || '';
  Logger.error(`${name && `${name}: `}${what} failed: ${error}`);
  if (typeof reportError === 'function') reportError(error);
  else queueMicrotask(() => {
    throw error;
  });
}

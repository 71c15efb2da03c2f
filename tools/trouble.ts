/** What went wrong: in one line what whoever typed the command can mend, anything else with its stack. */
export function troubleOf(error: unknown): string {
  const { message, stack, code, syscall, port } = error as NodeJS.ErrnoException & { port?: number };
  if (syscall === 'listen') return `Port ${port} ${code === 'EADDRINUSE' ? 'is taken' : `cannot be had (${code})`}. The variable PORT chooses others.`;
  // The bundler has its own words for a full disk.
  return /(ENOSPC|EDQUOT): .*|No space left on device|Disk quota exceeded/.exec(message)?.[0] ?? stack ?? message;
}

export function fail(error: unknown): never {
  console.error(troubleOf(error));
  process.exit(1);
}

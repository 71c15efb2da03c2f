import { onPhone } from './host';

export enum LogLevelEnum {
  ALL = -4294967295,
  TRACE = 0,
  DEBUG = 200,
  INFO = 400,
  WARN = 600,
  ERROR = 800,
  FATAL = 1000,
  OFF = 4294967295,
}

/** The one way to log. A phone pays nothing for it: there nothing is written. */
export class Logger {
  static trace(...args: unknown[]): void {
    this.log(LogLevelEnum.TRACE, args);
  }

  static debug(...args: unknown[]): void {
    this.log(LogLevelEnum.DEBUG, args);
  }

  static info(...args: unknown[]): void {
    this.log(LogLevelEnum.INFO, args);
  }

  static warn(...args: unknown[]): void {
    this.log(LogLevelEnum.WARN, args);
  }

  static error(...args: unknown[]): void {
    this.log(LogLevelEnum.ERROR, args);
  }

  static fatal(...args: unknown[]): void {
    this.log(LogLevelEnum.FATAL, args);
  }

  static log(level: LogLevelEnum, args: unknown[]): void {
    if (onPhone()) return;
    const write = level >= LogLevelEnum.ERROR ? console.error : level >= LogLevelEnum.WARN ? console.warn : console.log;
    write(args.map(String).join(' '));
  }
}

export { Logger, LogLevelEnum } from '../platform/Logger';

import { CongratulationIntroWnd } from './CongratulationIntroWnd';

/** Tells a newcomer what to do next. It does not count as one of the other cards. */
export class NewerIntroWnd extends CongratulationIntroWnd {}

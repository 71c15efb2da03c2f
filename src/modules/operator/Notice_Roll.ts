import { UserInfoModel } from '../../models/UserInfoModel';
import { sentence } from '../../rules/LangPack2';

/** A notice that shows as long as something holds of the current city. */
export class Notice_Roll {
  constructor(readonly NOTICE_CONTENT = '') {}

  check(): boolean {
    return false;
  }

  /** The notice, or '' when it does not apply. */
  getNotice(): string {
    return this.check() ? this.NOTICE_CONTENT : '';
  }
}

export class Notice_Roll_Rice extends Notice_Roll {
  constructor() {
    super(sentence('Notice_Roll_Rice'));
  }

  /** A city without people is one of which the server has not told yet. */
  override check(): boolean {
    const { nRice, nPopulation } = UserInfoModel.objCity;
    return nRice <= 0 && nPopulation > 0;
  }
}

/** Too many people without work. */
export class Notice_Roll_FreeUp extends Notice_Roll {
  constructor() {
    super(sentence('Notice_Roll_FreeUp'));
  }

  override check(): boolean {
    return idleShare() >= 0.25;
  }
}

/** Too few people for new work. */
export class Notice_Roll_FreeDown extends Notice_Roll {
  constructor() {
    super(sentence('Notice_Roll_FreeDown'));
  }

  override check(): boolean {
    return idleShare() <= 0.01;
  }
}

/** Not a number in an empty city, which then calls for neither notice. */
function idleShare(): number {
  const { nPopulatSpare, nPopulation } = UserInfoModel.objCity;
  return nPopulatSpare / nPopulation;
}

/** Kinds of battle. Most stand for the first of a range. */
export class FightBattleType {
  static readonly TYPE_BATTLE = 100;
  static readonly TYPE_ZHENGBA = 150;
  static readonly TYPE_MINGCHENG = 200;
  static readonly TYPE_ROMA = 300;
  static readonly TYPE_VIEN = 1000;
  static readonly TYPE_GODEVIL = 1500;
  static readonly TYPE_FIELD = 2000;
  static readonly TYPE_COMPETE = 2100;
  static readonly TYPE_WORLD_COMPETE = 2500;
  static readonly TYPE_ESCORTROB = 2600;
  static readonly TYPE_JEWELTOWER = 2700;
  static readonly TYPE_TUNTIAN = 2800;
  static readonly TYPE_UNIONWAR = 3200;
  static readonly TYPE_DOMIN = 3700;
  static readonly TYPE_PERSON = 4300;
  static readonly TYPE_PERSON_XIYU = 4440;
  static readonly TYPE_FREEFIGHT = 12000;
}

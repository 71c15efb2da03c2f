/** What the codes of a refusal mean, for the page around the client. */
export class ErrorCode {
  static readonly CODE_1000 = '密码错误';
  static readonly CODE_100 = '黄金不足';
  static readonly CODE_101 = '鱼位置不足，已经满了';
  static readonly CODE_102 = '鱼正在游动，不能操作';
  static readonly CODE_103 = '位置非法，无法操作';
  static readonly CODE_104 = '鱼到达最高等级，无法合成';
  static readonly CODE_105 = '鱼无法收回，没在泳道';
  static readonly CODE_106 = '泳道的鱼已经满了';
  static readonly CODE_107 = '没有元宝';
  static readonly CODE_108 = '障碍等级非法';
  static readonly CODE_109 = '三消已经超过最大等级';
  static readonly CODE_110 = '三消超过最大步数';
}

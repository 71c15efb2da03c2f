/** The buttons that take part in the red dots. */
export class OperatorDefine {
  static readonly button = {
    btnLi: 'btnLi',
    btnFu: 'btnFu',
    btnGong: 'btnGong',
    btnXinjian: 'btnXinjian',
    btnZhanbao: 'btnZhanbao',
    btnRenwu: 'btnRenwu',
    btnJuntuan: 'btnJuntuan',
    btnBiwu: 'btnBiwu',
    btnZhanshen: 'btnZhanshen',
    btnLingshou: 'btnLingshou',
    btnZhengting: 'btnZhengting',
  } as const;
}

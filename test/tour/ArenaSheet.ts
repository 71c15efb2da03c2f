/*
 * Shows a contest of forty lords on one field: all gather at first, the first 32 are called to
 * compete after half a second, and timers then report the winners of five rounds.
 */
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { Component } from '../../src/platform/display/Component';
import '../../src/modules/compete/views/CompeteScene';
import '../../src/modules/compete/views/CompeteVictoryLogo';
import '../../src/modules/compete/views/KnockoutTree';
import '../../src/modules/compete/views/OrderControler';
import '../../src/ui/field/FieldGates';
import { CompeteField } from '../../src/modules/compete/views/CompeteField';

const lords = (
  '江东小霸王 锦马超 荀文若 常胜将军 董仲颖 黄汉升 夏侯妙才 西凉李文侯 刘玄德 公孙伯圭 甘兴霸 颜良 庞士元 燕人张翼德 张文远 邓士载 ' +
  '曹孟德 鲁子敬 白马将军 周公瑾 孙仲谋 徐公明 太史子义 袁本初 诸葛孔明 典韦 魏文长 陆伯言 司马仲达 姜伯约 许仲康 吕奉先 严白虎 士威彦 高览 文丑 糜子仲 陈元龙 张燕 杨奉'
).split(' ');

/** The arena with forty armies, from their gathering on; behind `#` the second of the contest at which it begins. */
export class ArenaSheet extends Component {
  protected override childrenCreated(): void {
    UserInfoModel.strNickName = '刘玄德';
    const field = new CompeteField();
    Object.assign(field, { width: 1000, height: 600, watchSports: true });
    field.create();
    this.addChild(field);
    field.setFieldData(lords.map((strName, i) => ({ strName, nType: 1 + ((i * 7) % 21), nArms: 9000 - 100 * i })));
    const names = lords.slice(0, 32);
    // Halves the field each round: 16, 8 and 4 names for rounds 1 to 3. From round 4 the remainder
    // is 8 instead of 0, leaving indexes 8 and 24, then 8 alone, so that 刘玄德, the player himself,
    // wins.
    const winners = (round: number) => names.filter((_, i) => i % 2 ** round === (round > 3 ? 8 : 0) % 2 ** round).map((strName) => ({ strName, nArms: 5000 }));
    setTimeout(() => field.competeTeam(names), 500);
    // Round 1 is decided at 10.5 seconds, each later one 90 seconds on, the fifth at 370.5.
    for (const round of [1, 2, 3, 4, 5]) setTimeout(() => field.fieldBattle(winners(round)), 500 + 1000 * (10 + 90 * (round - 1)));
    this.element.dataset.ready = '';
  }
}

import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { KING_CITY } from '../../../models/MarvelModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { KingCityEventType } from '../KingCityEventType';
import { KingCityModel } from '../KingCityModel';
import { KingCityWinType } from '../KingCityWinType';
import { stepOf } from '../miracles';
import { KingCityGrade } from './KingCityGrade';

const FIRST = 3;

/** The grades to which the king city can rise. */
export class KingCityUpgradeWnd extends NormalWnd {
  declare btnMarvel: Button;
  private grades!: KingCityGrade[];

  protected override initView(): void {
    super.initView();
    this.grades = this.btnMarvel.parent!.parent!.children.filter((banner) => banner instanceof KingCityGrade);
    for (const grade of this.grades) grade.btnUpgrade.on('tap', this.onUpgrade, this);
    this.btnMarvel.on('tap', () => WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_marvelWnd));
    this.listen(KingCityEventType.MSG_SHOW_UPGRADE, () => {
      this.display();
      this.grades[KingCityModel.instance.getKingCitKind() - FIRST]?.blessing.play();
    });
  }

  protected override updateWindow(): void {
    this.display();
  }

  private display(): void {
    this.grades.forEach((banner, i) => banner.show(FIRST + i, KingCityModel.instance.getKingCitKind()));
  }

  private onUpgrade(): void {
    const { nGold, nMoney } = stepOf(KING_CITY, KingCityModel.instance.getKingCitKind() + 1)!;
    if (UserInfoModel.objCity.nGold < Math.floor(Number(nGold))) return hint('practice_4');
    Alert.confirm(sentence('kingcity_up2', nMoney + sentence('command_40')), () => {
      if (UserInfoModel.nMoney < Number(nMoney)) return hint('godhorse_3');
      ask('NET_COMM_KINGCITY_UPGRADE');
    });
  }
}

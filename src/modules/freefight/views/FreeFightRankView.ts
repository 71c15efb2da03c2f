import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { FreeFightEventType as E } from '../FreeFightEventType';
import { FreeFightModel } from '../FreeFightModel';
import { FreeFightWinType } from '../FreeFightWinType';

const TITLES = Array.from({ length: 12 }, (_, i) => i + 1);

/** The titles of the last tournament with their holders, each on a banner. */
export class FreeFightRankView extends Component {
  declare list: List<number>;

  display(): void {
    this.list.dataProvider = TITLES;
  }
}

/** A title. Who does not hold it pays his respects and is given gold; the holder chooses his portrait. */
export class FreeFightRankItem extends ItemRenderer<number> {
  declare imgGen: Picture;
  declare imgLevel: Picture;
  declare txtTitle: Label;
  declare txtName: Label;
  declare btnAward: Button;

  protected override childrenCreated(): void {
    this.btnAward.on('tap', () => {
      const { nTitle, nRank } = FreeFightModel.instance.getObjByTitle(this.data)!;
      ask('NET_COMM_TOURNAMENT_RANK_AWARD', { nTitle, nRank });
    });
    this.imgGen.on('tap', () => this.isOwn && WndUtils.openByEvent(E.OPEN_FREEFIGHT, FreeFightWinType.FreeFight_ChooseHeadWnd));
  }

  private get isOwn(): boolean {
    return FreeFightModel.instance.getNameByTitle(this.data) === UserInfoModel.strNickName;
  }

  protected override dataChanged(): void {
    const holder = FreeFightModel.instance.getObjByTitle(this.data);
    const { classList } = this.element;
    classList.toggle('mine', this.isOwn);
    classList.toggle('vacant', !holder);
    this.txtTitle.text = FreeFightModel.instance.getTitle(this.data);
    this.txtName.text = holder?.strName ?? '';
    this.imgLevel.source = `freeFight_level_${this.data}`;
    this.imgGen.source = holder ? `general_general_${Ini_Rules.ruleGeneralDict[holder.nGen]?.nGenPic ?? holder.nGen}_1` : '';
    this.imgGen.touchEnabled = this.isOwn;
    this.btnAward.visible = !!holder && !this.isOwn && !holder.nAward;
  }
}

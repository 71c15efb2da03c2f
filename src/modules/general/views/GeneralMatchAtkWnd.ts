import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { GeneralDataCache } from '../GeneralDataCache';
import { MATCH_ATK, joinMatch, readMatch } from '../match';

type Prize = ReturnType<typeof readMatch>['prizes'][number];

/** What a rank wins. Its picture is that of the thing which comes with the gold. */
export class MatchPrizeItem extends ItemRenderer<Prize> {
  declare frame: PictureFrame;
  declare lblRank: Label;
  declare lblPrize: Label;

  protected override dataChanged(): void {
    const { rank, prize } = this.data;
    const [type] = Object.entries(Ini_Rules.rulePropDict).find(([, rule]) => rule && prize.endsWith(rule.strName)) ?? [];
    this.frame.good = type ? itemGood(Number(type), '') : { picture: 'icon_buy_gold', name: '' };
    this.lblRank.text = rank;
    this.lblPrize.text = prize;
  }
}

/** The match of force alone, with its rules and prizes, for the current general, or for one who is still to be chosen. */
export class GeneralMatchAtkWnd extends NormalWnd {
  declare btnJoin: Button;
  declare lblTip: Label;
  declare lstPrizes: List<Prize>;

  protected override initView(): void {
    super.initView();
    const { rules, prizes } = readMatch(sentence('Widget_MatchAtk_intro'));
    this.lblTip.text = rules;
    this.lstPrizes.dataProvider = prizes;
    this.btnJoin.on('tap', () => joinMatch(MATCH_ATK, GeneralDataCache.instance.currentGenId, () => this.close()));
  }
}

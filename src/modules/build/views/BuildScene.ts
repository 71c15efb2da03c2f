import { WndUtils } from '../../../core/WndUtils';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { InsideDataCache } from '../../inside/InsideDataCache';
import { InsideEventType } from '../../inside/InsideEventType';
import { CityScene } from '../../inside/views/CityScene';
import '../../inside/views/InsideView';
import { upgradeIdle } from '../../inside/upgradeIdle';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { OutsideEventType } from '../../outside/OutsideEventType';
import { OutsideWinType } from '../../outside/OutsideWinType';

/** The inner city. */
export class BuildScene extends CityScene {
  declare _btnLv: Button;
  declare _btnOutside: Button;
  declare _moveNotice: Group;
  declare _txtMoving: Label;
  declare _btnStay: Button;
  protected override readonly start = [569, 392] as const;

  protected override initView(): void {
    super.initView();
    this._btnLv.on('tap', () => upgradeIdle((type) => type > ConstantGlobal.BUILDING_COLLECT));
    this._btnStay.on('tap', () => InsideDataCache.instance.endMove());
    this.listen(InsideEventType.MSG_START_MOVE_BUILDING, this.showMove);
    this.listen(InsideEventType.MSG_END_MOVE_BUILDING, this.showMove);
    this._btnOutside.on('tap', () => WndUtils.openByEvent(OutsideEventType.OPEN_OUTSIDE, OutsideWinType.Outside_Scene));
  }

  protected override updateWindow(): void {
    super.updateWindow();
    MusicPlayer.playBGM(MusicAsc.INSIDE);
    if (NewerDataCache.instance.isFirstEnterInside()) NewerDataCache.instance.onShowInsideDlgNewerTalk();
    this.greet(7, 'Inside_addIntro_1');
    this.showMove();
  }

  /** While a building looks for another place, the player is told so, and can leave it where it is. */
  private showMove(): void {
    const { isBuildingMove, nMoveDBId } = InsideDataCache.instance;
    const building = isBuildingMove ? BuildingArrModel.getInstance().getBuildingById(nMoveDBId) : undefined;
    this._moveNotice.visible = !!building;
    if (building) this._txtMoving.text = sentence('MoveBuilding_where', Ini_Rules.ruleBuilding[building.nBuildingType]?.strName ?? '');
  }
}

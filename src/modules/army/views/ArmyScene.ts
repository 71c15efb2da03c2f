/*
 * Draws the generals posted in the current city and keeps two counters above them: the soldiers
 * they lead and the orders left. The refresh event runs `draw`, which repaints the places and
 * counts again, while a change of stocks only needs `count`. A tap on a general goes through
 * `open`, which puts his id and place into the shared `ArmyDataCache` before the army window
 * opens, because that window looks its general up there.
 */
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { ordersLeft } from '../../../models/orders';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { FormationScene } from '../../../ui/formation/FormationScene';
import type { PostedGeneral } from '../../../ui/formation/PostedGeneral';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ArmyDataCache } from '../ArmyDataCache';
import { ArmyEventType } from '../ArmyEventType';
import { ArmyWinType } from '../ArmyWinType';
import { ArmyPositionItem } from './ArmyPositionItem';

/**
 * Top and bottom of the four rows. Crossed with the left edges 577, 397 and 217 they give twelve
 * areas, each 180 wide and listed column by column: the first is [577, 757, 123, 227], the fifth
 * [397, 577, 123, 227].
 */
const ROWS = [[123, 227], [227, 331], [331, 437], [437, 542]] as const;
/** The first column is a line shorter at the top of its last row. */
const AREAS = [577, 397, 217].flatMap((left) => ROWS.map(([top, bottom], row) => [left, left + 180, left === 577 && row === 3 ? 438 : top, bottom] as const));

/** The troops of the current city: who leads which soldiers, and where he stands. */
export class ArmyScene extends FormationScene {
  declare lblSoldiers: Label;
  declare lblFlags: Label;
  declare btnSup: Button;
  declare btnOut: Button;
  protected readonly heading = 'hall_btnDianbing';
  protected readonly grounds = ['login_training_square', 'login_commanding_room1'] as const;
  protected readonly yard = { areas: AREAS, feet: { x: -44, y: 44 }, grip: { x: -14, y: 0 }, Item: ArmyPositionItem };
  /**
   * Keeps the introduction to one showing per scene object, however often the window is updated.
   */
  private introduced = false;

  protected get state(): ArmyDataCache {
    return ArmyDataCache.instance;
  }

  protected override initView(): void {
    super.initView();
    // Builds the tap handler for either request. `isHouse` is read only when the request goes out,
    // so a change made after the buttons were wired still counts; true is sent as 1.
    const order = (request: 'NET_COMM_SOLDIERSUPPLY' | 'NET_COMM_SOLDIERALLOUT') => (): void =>
      this.whenSettled(() => ask(request, { nAssist: Number(this.state.isHouse) }));
    this.btnSup.on('tap', order('NET_COMM_SOLDIERSUPPLY'));
    this.btnOut.on('tap', order('NET_COMM_SOLDIERALLOUT'));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.listen(ArmyEventType.REFRESH_ARMY_SCENE, this.draw);
    whenStocksChange(this, this.count);
  }

  protected override updateWindow(): void {
    super.updateWindow();
    MusicPlayer.playBGM(MusicAsc.TRAINING);
    if (UserInfoModel.nLogCount >= 3 || this.introduced) return;
    CongratulationIntroWnd.show(1, sentence('TrainingSquare_addIntro_1'));
    this.introduced = true;
  }

  protected override draw(): void {
    super.draw();
    this.count();
  }

  private count(): void {
    // The sum starts from 0, so a city without generals shows 0.
    const soldiers = GeneralArrModel.getCurrentCityGens().reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
    this.lblSoldiers.text = sentence('TrainingSquare_SoldiersNum') + soldiers;
    this.lblFlags.text = `${sentence('TrainingSquare_NpcFlag')}${ordersLeft()}`;
  }

  protected open({ genId, genPos }: PostedGeneral): void {
    this.state.addCurrentArmy(genId, genPos);
    WndUtils.openByEvent(ArmyEventType.OPEN_ARMY, ArmyWinType.Army_Wnd);
  }
}

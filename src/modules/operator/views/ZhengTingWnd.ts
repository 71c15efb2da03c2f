import { GlobalModel } from '../../../core/GlobalModel';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ChatServer } from '../../../net/ChatServer';
import { Server } from '../../../net/Server';
import { Button } from '../../../platform/controls/Button';
import { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import { storage } from '../../../platform/storage';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../../ui/alerts/hints';
import { openBuilding } from '../../../ui/utils/openBuilding';
import { EscortEventType } from '../../escort/EscortEventType';
import { DataCtrl_Escort } from "../../../models/DataCtrl_Escort";
import { FieldDataCache } from '../../field/FieldDataCache';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { NewerEventType } from '../../newer/NewerEventType';
import { hallButtons, type ButtonTarget } from '../buttons';
import { hallRows, type HallButton } from '../hall';
import { OperatorDefine } from '../OperatorDefine';
import { OperatorManager } from '../OperatorManager';
import { ZhengTingRedView } from './ZhengTingRedView';

const targets: Partial<Record<string, ButtonTarget>> = hallButtons;
const RELOAD_DELAY = 50;
/** Who tells of a contest, at the second to the fourth login. */
const INTROS: Partial<Record<number, readonly [portrait: number, text: string]>> = {
  2: [14, 'scene_newaddIntro'],
  3: [13, 'scene_newaddIntro_1'],
  4: [10, 'scene_newaddIntro_2'],
};

/** The hall: a door to every module of the game. */
export class ZhengTingWnd extends Scene<undefined> {
  declare _rows: Group;
  declare _btnBack: Button;
  private firstTap = false;
  private readonly buttons = new Map<HallButton, Button>();

  protected override initView(): void {
    this._btnBack.on('tap', () => {
      this.close();
      WndOpenUtils.showLastScene();
    });
    for (const { title, look, buttons } of hallRows) {
      const row = this._rows.addChild(new Group());
      row.look = look;
      row.layout = 'row';
      const label = row.addChild(new Label());
      label.text = sentence(title);
      for (const name of buttons) row.addChild(this.makeButton(name));
    }
    const { btnJuntuan, btnBiwu, btnZhanshen, btnLingshou } = OperatorDefine.button;
    for (const name of [btnJuntuan, btnBiwu, btnZhanshen, btnLingshou]) {
      const button = this.buttons.get(name)!;
      button.addChild(new ZhengTingRedView(name));
      this.on('added', () => OperatorManager.instance.regist(button, name));
    }
    this.listen(EscortEventType.ESCORT_SHINE_BTN, this.shine);
    this.listen(NewerEventType.NEWER_SHINER, this.shine);
  }

  private makeButton(name: HallButton): Button {
    const button = new Button();
    button.look = 'module';
    button.icon = `operator_${name}`;
    button.label = sentence(`hall_${name}`);
    button.element.dataset.part = name;
    button.on('tap', () => {
      OperatorManager.instance.trigger(button);
      if (name === 'btnRestart') this.logOut();
      else this.open(targets[name]!);
    });
    this.buttons.set(name, button);
    return button;
  }

  protected override updateWindow(): void {
    this.shine();
    const intro = INTROS[UserInfoModel.nLogCount];
    if (this.firstTap || !intro) return;
    this.firstTap = true;
    CongratulationIntroWnd.show(intro[0], sentence(intro[1]));
  }

  private open({ event, winType, data, building, notOnField }: ButtonTarget): void {
    if (notOnField && (FieldDataCache.instance.joinSports || FieldDataCache.instance.watchSports)) return hint('hall_on_field');
    if (building === undefined) WndUtils.openByEvent(event, winType, data);
    else openBuilding(building);
  }

  /** Shows that a convoy has arrived, and a newcomer where to go on. */
  private shine(): void {
    const to = NewerDataCache.instance;
    for (const [name, button] of this.buttons) to.newerShiner(button, to.lights.includes(name) || (name === 'btnYunshu' && DataCtrl_Escort.instance.isUnDisposed));
  }

  private logOut(): void {
    Alert.confirm(sentence('GameOut_Sure'), () => {
      Server.instance.forceCloseSocket();
      ChatServer.instance.forceCloseSocket();
      storage.set(`${GlobalModel.instance.spName}reloadState`, '1');
      TimerManager.instance.doOnce(RELOAD_DELAY, () => location.reload(), this);
    });
  }
}

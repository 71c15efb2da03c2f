import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import type { MakingBar } from '../../../ui/controls/MakingBar';
import type { Workshop } from '../../../ui/effects/Workshop';
import { PET_MAKER, SECRET_MAKER, SKILL_MAKER } from '../makers';
import { TownEventType } from '../TownEventType';
import { TownWinType } from '../TownWinType';
import { MakeItem, type MakeTexts } from './MakeItem';

/** A workshop of the town: in each of its slots something better is made of several lesser things. */
export abstract class MakeWnd extends NormalWnd {
  declare workshop: Workshop;
  declare txtcontent: Label;
  declare slots: Group;
  declare progressBar: MakingBar;
  private items: MakeItem[] = [];

  protected abstract readonly maker: number;
  /** Who stands behind the anvil. */
  protected abstract readonly master: string;
  protected abstract readonly title: string;
  protected abstract readonly about: string;
  protected abstract readonly texts: readonly MakeTexts[];

  protected override initView(): void {
    super.initView();
    this.workshop.master = this.master;
    this.progressBar.workshop = this.workshop;
    this._title!.text = sentence(this.title);
    this.txtcontent.text = sentence(this.about);
    this.items = this.texts.map((texts, i) => this.slots.addChild(new MakeItem(this.maker, i + 1, texts)));
    this.progressBar.labelFunction = () => sentence('DlgBronzeMake9');
    this.listen(TownEventType.MSG_MAKE_SELECT, (choice) => {
      WndUtils.closeByEvent(TownEventType.OPEN_TOWN, TownWinType.MakeSelect_Wnd);
      this.items[choice.kindId - 1]?.addEquip(choice);
    });
  }

  protected override updateWindow(): void {
    this.progressBar.clear();
    for (const item of this.items) item.clear();
  }

  /** The server has told what became of an order. `used` says which, where the product does not; what nobody expected came of the oldest. */
  protected present(product: number, used = product): void {
    const waiting = this.items.filter((slot) => slot.isWaiting).sort((a, b) => a.since - b.since);
    const item = waiting.find((slot) => slot.awaits(used)) ?? waiting[0];
    if (item) this.progressBar.make(item.mixSuccess(Math.max(product, 0)));
  }
}

export class PetMakeWnd extends MakeWnd {
  protected readonly maker = PET_MAKER;
  protected readonly master = 'tamer';
  protected readonly title = 'DlgPetMake_2';
  protected readonly about = 'DlgPetMake_1';
  protected readonly texts = [3, 4, 5, 6].map((n) => ({ strMix: `DlgPetMake_${n}`, strSelect: 'DlgPetMake_7', strAct: 'DlgPetMake_8' }));

  protected override initView(): void {
    super.initView();
    this.listen(TownEventType.NET_COMM_PET_MIX_REPLAY, ({ nPetType }) => this.present(nPetType));
  }
}

export class SkillMakeWnd extends MakeWnd {
  protected readonly maker = SKILL_MAKER;
  protected readonly master = 'scholar';
  protected readonly title = 'DlgSkillMake_2';
  protected readonly about = 'DlgSkillMake_1';
  protected readonly texts = [4, 5, 6, 7, 8].map((n) => ({ strMix: `DlgSkillMake_${n}`, strSelect: 'DlgSkillMake_3', strAct: 'DlgSkillMake_9' }));

  protected override initView(): void {
    super.initView();
    this.listen(TownEventType.NET_COMM_SKILL_MIX_REPLAY, ({ nSkillType }) => this.present(nSkillType));
  }
}

export class SecretMakeWnd extends MakeWnd {
  protected readonly maker = SECRET_MAKER;
  protected readonly master = 'stranger';
  protected readonly title = 'DlgSecretMake_2';
  protected readonly about = 'DlgSecretMake_1';
  protected readonly texts = [[3, 4], [5, 6], [7, 8], [9, 10], [0, 11]].map(([select, mix]) => ({ strMix: `DlgSecretMake_${mix}`, strSelect: select ? `DlgSecretMake_${select}` : 'DlgSecretMake' }));

  protected override initView(): void {
    super.initView();
    this.listen(TownEventType.NET_COMM_MYSTERY_TOBLEND_REPLAY, ({ nMaterial, nProduct }) => this.present(nProduct, nMaterial));
  }
}

import { MarvelModel } from '../../../models/MarvelModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { CostList } from '../../../ui/controls/CostList';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { bonusOf, costsOf, isAtTop, levelsAhead, miracleName } from '../miracles';
import { buildMiracle, raiseMiracle, showMap } from '../raising';

type Level = ReturnType<typeof levelsAhead>[number];

/** One of the five great works: what it gives, what comes next, and what that takes. */
export class MiracleBanner extends Component {
  declare work: Picture;
  declare lblName: Label;
  declare txtTotal: Label;
  declare txtMarvel: List<Level>;
  declare costs: CostList;
  declare btnCreate: Button;
  declare btnUpgrade: Button;
  declare btnCheck: Button;
  private kind = 0;

  protected override childrenCreated(): void {
    this.txtMarvel.selectable = false;
    this.btnCreate.on('tap', () => buildMiracle(this.kind));
    this.btnUpgrade.on('tap', () => raiseMiracle(this.kind));
    this.btnCheck.on('tap', () => {
      const { x: xPos, y: yPos } = MarvelModel.instance.getMarvelPoint(this.kind);
      showMap({ xPos, yPos });
    });
  }

  show(kind: number, attribute: number): void {
    this.create();
    this.kind = kind;
    const level = MarvelModel.instance.getMarvelLevel(kind);
    this.work.source = `map_miracle${kind}`;
    this.element.classList.toggle('unbuilt', !level);
    this.lblName.text = miracleName(kind, level);
    this.txtTotal.text = level ? `${sentence('command_34_1', level)} ${bonusOf(kind, level)}` : '';
    this.txtTotal.included = !!level;
    this.txtMarvel.dataProvider = levelsAhead(kind, attribute, level);
    this.costs.dataProvider = isAtTop(kind) ? [] : costsOf(kind, level + 1);
    this.btnCreate.included = !level;
    this.btnUpgrade.included = !!level;
    this.btnUpgrade.enabled = !isAtTop(kind);
    this.btnCheck.enabled = !!level;
  }
}

export class MiracleLevel extends TextRow<Level> {
  declare level: Label;
  declare gain: Label;
  protected readonly texts: Texts<Level> = { level: 'level', gain: 'gain' };
}

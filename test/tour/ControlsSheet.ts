/*
 * Fills the parts of a sheet of controls with sample values, so that their looks can be seen side
 * by side without a player. `ControlsSheet` first copies the theme's pointer rules to plain
 * classes, `ControlsHalf` supplies bars, tabs, frames and a list, and `SheetRow` writes one entry
 * of that list into its labels.
 */
import type { ProgressBar } from '../../src/platform/controls/bars';
import type { Label } from '../../src/platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../src/platform/controls/List';
import type { Group } from '../../src/platform/controls/Group';
import { Component } from '../../src/platform/display/Component';
import type { ComboBox } from '../../src/ui/controls/ComboBox';
import type { NormalWndBasePart } from '../../src/ui/controls/NormalWndBasePart';
import { PictureFrame } from '../../src/ui/controls/PictureFrame';

interface Row {
  name: string;
  level: number;
  state: string;
  troops: number;
  style?: string;
}

/** Lets parts stand there as if the pointer were over them or pressed them: the theme's own rules, for a class instead. */
function showStates(rules: CSSRuleList, parent: CSSStyleSheet | CSSGroupingRule): void {
  // `cssRules` is live and grows with each insertion below; the copy keeps the new rules out of
  // the walk.
  for (const rule of [...rules]) {
    if (rule instanceof CSSGroupingRule) showStates(rule.cssRules, rule);
    if (rule instanceof CSSStyleRule && /:(hover|active|focus)/.test(rule.selectorText)) {
      // `.a:hover` becomes `.a.hovered`, added at the end of the same parent, so a rule inside a
      // media query stays bound to its condition.
      parent.insertRule(rule.cssText.replaceAll(':hover', '.hovered').replaceAll(':active', '.pressed').replaceAll(':focus', '.focused'), parent.cssRules.length);
    }
  }
}

const places = ['赤壁', '官渡', '街亭'];

/** All controls in all their states, on both grounds. */
export class ControlsSheet extends Component {
  /**
   * `declare` gives types only. A real field could be set to undefined during construction and
   * wipe out a part already put there.
   */
  declare openCombo: ComboBox;
  declare box: NormalWndBasePart;
  declare small: NormalWndBasePart;

  protected override childrenCreated(): void {
    // Reading `cssRules` throws for a sheet from another origin, so the styles must come from the
    // page's own.
    for (const sheet of document.styleSheets) showStates(sheet.cssRules, sheet);
    this.small._title.size = 28;
    this.box.btnClose.visible = false;
    this.openCombo.dataProvider = places;
    this.openCombo.selectedIndex = 0;
    // The list is opened only when the box has been added, not while the sheet is still being
    // built.
    this.openCombo.on('added', () => this.openCombo.open(true));
  }
}

export class ControlsHalf extends Component {
  declare list: List<Row>;
  declare bar: ProgressBar;
  declare blood: ProgressBar;
  declare combo: ComboBox;
  declare frames: Group;
  declare tabs: TabBar;

  protected override childrenCreated(): void {
    this.bar.labelFunction = (value) => `${value}%`;
    this.bar.value = 62;
    this.blood.labelFunction = (value, maximum) => `${value}/${maximum}`;
    this.blood.value = 1140;
    if (this.element.classList.contains('lac')) this.tabs.look = 'dark';
    this.combo.prompt = '请选择';
    this.combo.dataProvider = places.map((label, i) => ({ label: `${i + 1}区 ${label}` }));
    this.combo.selectedIndex = 0;
    for (let i = 1; i <= 6; i++) {
      const frame = this.frames.addChild(new PictureFrame());
      // Six frames cover the cases: qualities 1 to 5 and then 0, a count on the second, the third
      // selected, the sixth disabled.
      Object.assign(frame, { source: `horse_${i}_1`, width: 48, height: 48, quality: i % 6, selected: i === 3, count: i === 2 ? 12 : '', enabled: i < 6 });
    }
    this.list.dataProvider = [
      { name: '张飞', level: 40, state: '守城', troops: 3000 },
      { name: '关羽', level: 42, state: '出征', troops: 3200, style: 'warn' },
      { name: '赵云', level: 41, state: '受伤', troops: 0, style: 'defaulth5_33' },
      { name: '黄忠', level: 38, state: '守城', troops: 2600 },
    ];
    // Selects 关羽, whose row also has a style, so both looks meet in one row.
    this.list.selectedIndex = 1;
  }
}

export class SheetRow extends ItemRenderer<Row> {
  declare name: Label;
  declare level: Label;
  declare state: Label;
  declare troops: Label;

  protected override dataChanged(): void {
    this.name.text = this.data.name;
    this.level.text = this.data.level;
    this.state.text = this.data.state;
    // The empty fallback clears the style when a renderer that showed a `warn` row is given one
    // without any.
    this.state.style = this.data.style ?? '';
    this.troops.text = this.data.troops;
  }
}

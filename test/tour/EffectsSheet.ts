/*
 * Sets small controls and visual effects going on one component, with made-up values in place of
 * game data. The sheet declares its parts without creating them; childrenCreated gives the
 * controls their content and ties taps on three parts to effects of the EffectManager. The effects
 * in begin wait until the component reports that it was added. Beside the sheet stands an item
 * renderer that turns a number into a picture.
 */
import { ItemRenderer } from '../../src/platform/controls/List';
import type { Group } from '../../src/platform/controls/Group';
import type { Picture } from '../../src/platform/controls/Picture';
import type { Scroller } from '../../src/platform/controls/Scroller';
import { Component } from '../../src/platform/display/Component';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import { ConstantGlobal } from '../../src/rules/ConstantGlobal';
import type * as kit from '../../src/ui/controls';
import { PictureFrame } from '../../src/ui/controls';
import type { AnimateGlisten } from '../../src/ui/effects/AnimateGlisten';
import { AnnularProgressEffect } from '../../src/ui/effects/AnnularProgressEffect';
import type { Coins } from '../../src/ui/effects/Coins';
import { EffectManager } from '../../src/ui/effects/EffectManager';
import { ArrowEffer, CircleEffer } from '../../src/ui/effects/pointers';
import type { ShineLabel } from '../../src/ui/effects/ShineLabel';
import { Shiner } from '../../src/ui/effects/Shiner';
import { TouchEffer } from '../../src/ui/effects/TouchEffer';
import { UIEffectManager } from '../../src/ui/effects/UIEffectManager';

/** The smaller controls and the effects, all at work. */
export class EffectsSheet extends Component {
  /**
   * Fields marked declare emit no code, so a part already put on the instance by the base class is
   * not reset to undefined by a field of the subclass.
   */
  declare pages: kit.PageTurning<number>;
  declare menu: kit.ButtonManager;
  declare colors: kit.ColorPikList;
  declare head: kit.HeadImage;
  declare stars: kit.StarList;
  declare awake: kit.StarEffect;
  declare inlay: kit.Inlay;
  declare stones: kit.InlayEffect;
  declare digits: kit.NumberClip;
  declare grid: kit.DataGrid;
  declare clock: Picture;
  declare glowing: DisplayObject;
  declare glowing2: DisplayObject;
  declare pointed: DisplayObject;
  declare ringed: DisplayObject;
  declare coins: Coins;
  declare shining: ShineLabel;
  declare glisten: AnimateGlisten;
  declare gold: Group;
  declare framed: kit.Progress;
  declare scrolled: Scroller;
  declare scrollBar: kit.QuenlorVScrollBar;
  declare blaze: kit.Fire;
  declare rain: DisplayObject;
  declare bubbles: DisplayObject;
  declare unite: DisplayObject;

  protected override childrenCreated(): void {
    // Nineteen entries that repeat after twelve: index 11 gives 12, index 12 gives 1 again and
    // index 18 gives 7.
    this.pages.dataProvider = Array.from({ length: 19 }, (_, i) => (i % 12) + 1);
    this.menu.refreshButton([{ label: '查看' }, { label: '私聊' }, { label: '拉黑', enabled: false }]);
    this.colors.updateList(ConstantGlobal.UNION_FLAG_COLORS.map((color, index) => ({ color, index, event: '' })));
    this.head.imgSource('head_1');
    this.stars.updateList(7, 3);
    this.awake.setGenStars(10, 8);
    this.inlay.setHole(3, 3, [1203, 1207, -1]);
    this.stones.setHole(1, 3, [1203, 0]);
    this.scrollBar.viewport = this.scrolled;
    this.framed.setContent('thems_progressBarTrack_green_2', 'thems_progressBarBar_green_2', 170, 20, 0, 0);
    this.framed.setBar('map_ctrl_coin', -8);
    this.framed.value = 0.5;
    this.digits.source = 'number';
    this.digits.cellWidth = 22;
    this.grid.rowWidths = [80, 60];
    this.grid.rowHeight = 30;
    new AnnularProgressEffect(this.clock).progressValue = 70;
    // Goes through direct children only and picks them by having a play member, whatever their
    // class.
    for (const movie of this.children) if ('play' in movie) (movie as kit.BitmapMovie).play();
    this.rain.on('tap', () => EffectManager.instance.createEffect('RAINGOLD', 3));
    this.bubbles.on('tap', () => EffectManager.instance.createEffect('BUBBLE'));
    this.unite.on('tap', () => {
      // New frames are made on each tap, so no two runs share display objects; 3 and 4 give the
      // pictures horse_3_1 and horse_4_1.
      const horses = [3, 4].map((n) => Object.assign(new PictureFrame(), { source: `horse_${n}_1`, width: 66, height: 66 }));
      EffectManager.instance.createEffect('COMPOSE', 0.6, horses, { sourceX: 700, sourceY: 500, toX: 700, toY: 300, moveDistance: 120, enlargeScale: 1.5 });
    });
    // The method is passed unbound, so the sheet goes along as the last argument for begin to find
    // its parts through this.
    this.on('added', this.begin, this);
  }

  private begin(): void {
    Shiner.start(this.glowing);
    Shiner.start(this.glowing2, 30, 0x00ff00);
    ArrowEffer.start(this.pointed, 50, -28);
    CircleEffer.start(this.ringed, 33, 33);
    // 9980 has four digits and 10005 has five, so the effect is given a change of length as well
    // as of value.
    this.digits.showNumEffect(9_980, 10_005, 400, 5);
    this.coins.show();
    this.blaze.display();
    this.shining.startShine();
    this.glisten.setImg('map_ctrl_coin');
    this.glisten.start();
    UIEffectManager.instance.uiEff(this.gold, 1, 0);
    TouchEffer.show();
  }
}

export class SheetTile extends ItemRenderer<number> {
  private readonly frame = this.addChild(new PictureFrame());

  protected override dataChanged(): void {
    this.width = this.height = 66;
    // The remainder keeps the quality within 0 to 5: data 7 gives horse_7_1 with quality 1, data
    // 12 gives quality 0.
    Object.assign(this.frame, { source: `horse_${this.data}_1`, width: 66, height: 66, quality: this.data % 6 });
  }
}

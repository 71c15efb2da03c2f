import { GEventDispatcher } from '../../src/core/GEventDispatcher';
import { RankEventType } from '../../src/modules/rank/RankEventType';
import '../../src/modules/rank/views/items';
import * as items from '../../src/modules/rank/views/items';
import { RankWnd } from '../../src/modules/rank/views/RankWnd';
import { registerClass } from '../../src/platform/registry';

for (const [name, type] of Object.entries(items)) if (typeof type === 'function') registerClass(name, type as never);
registerClass('RankWnd', RankWnd);

const names = ['刘备', '曹孟德', '江东小霸王', '卧龙先生', '常山赵子龙', '燕人张翼德', '锦马超', '凤雏庞士元', '陆伯言', '夏侯元让', '司马仲达', '周郎', '甘兴霸', '太史子义', '吕奉先', '貂蝉', '黄汉升', '姜伯约', '邓士载', '钟士季'];
const unions = ['桃园结义', '虎豹骑', '江东子弟', '西凉铁骑', ''];

export class RankSheet extends RankWnd {
  protected override updateWindow(): void {
    super.updateWindow();
    const arr = names.map((strName, i) => ({ nRank: i + 1, strName, strUnionName: unions[i % 5], nMark: 9284512 - i * 312840 }));
    GEventDispatcher.instance.dispatchEvent(RankEventType.REFRESH_USER_LIST as never, { arr, pageId: 1, pageNum: 128 } as never);
    const titles = ['大将军', '骠骑将军', '车骑将军', '卫将军', '镇东将军', '镇西将军', '征南将军', '安北将军'];
    this._listUser.children.forEach((row, i) => ((row as never as { colLv: { text: string } }).colLv.text = titles[Math.min(i, 7)]));
  }
}

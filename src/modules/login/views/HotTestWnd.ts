import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { storage } from '../../../platform/storage';
import { TextRow } from '../../../ui/controls/TextRow';

const LOG = 'hopupdatemsg';

function messages(): string[] {
  try {
    const { arr } = JSON.parse(storage.get(LOG) ?? '') as { arr: unknown };
    return Array.isArray(arr) ? arr.map(String) : [];
  } catch {
    return [];
  }
}

/** What the app around the client reported while it updated itself. Reading it empties it. */
export class HotTestWnd extends NormalWnd {
  declare _list: List<{ msg: string }>;
  declare _title: Label;

  protected override updateWindow(): void {
    const arr = messages();
    this._list.dataProvider = arr.map((msg) => ({ msg }));
    this._title.text = `${arr.length}个文件`;
  }

  protected override removeEvents(): void {
    super.removeEvents();
    storage.set(LOG, JSON.stringify({ arr: [] }));
  }
}

export class HotTestItem extends TextRow<{ msg: string }> {
  protected readonly texts = { lbl: 'msg' } as const;
}

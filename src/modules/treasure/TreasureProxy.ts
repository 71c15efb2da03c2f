/*
 * Applies the server's messages about treasures to the places in PropDictModel and to the bonus
 * totals. The full list rebuilds all places; later messages change single ones, and some announce
 * an event so that open views follow.
 */
import { announce } from '../../core/GEventDispatcher';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { PropDictModel } from '../../models/PropDictModel';
import { TreasureData } from '../../models/TreasureData';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { cellText } from '../../rules/cells';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { changeForCities, countTreasures } from './treasureBonus';
import { TreasureEventType } from './TreasureEventType';

/** Keeps the treasure pavilion. */
export class TreasureProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_TREASURE_INFO: furnish,
      NET_COMM_TREASURE_LOCKON: ({ nProp, nLocker, nResult }) => {
        // Anything not above 0 is a failure; -2 has a text of its own. Nothing is changed or used
        // up in that case.
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_329' : 'quenlor_data_249_3');
        const place = PropDictModel.getTreasure(nProp);
        // The strength of the trap comes from the item's rule; an item without a rule gives 0.
        if (place) place.bLock = Math.trunc(Number(Ini_Rules.rulePropDict[nLocker]?.nOutput ?? 0));
        PropDictModel.propReduce(nLocker);
        announce(TreasureEventType.UPDATE_TREASURE_ITEM);
        hint('quenlor_data_76');
      },
      NET_COMM_TREASURE_SEARCH: ({ arr }) => {
        // The talisman is taken off when the answer arrives, not when the question is sent.
        PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
        announce(TreasureEventType.UPDATE_TREASURE_WATCH, { arr });
      },
      NET_COMM_TREASURE_LOST: ({ nProp, strThief, pos, nActType }) => {
        const place = PropDictModel.getTreasure(nProp);
        if (!place) return;
        place.num = (place.num ?? 0) - 1;
        // With two held, losing one leaves 1 and no trace. Losing the last marks the place as
        // stolen; the added 1 keeps an nActType of 0 from looking like no theft.
        if (place.num <= 0) Object.assign(place, { bTreasure: false, nStoled: nActType + 1, strThief, strPos: cellText(pos) });
        changeForCities(nProp, -1);
      },
      NET_COMM_TREASURE_LOCKOFF: ({ nType }) => {
        const place = PropDictModel.getTreasure(nType);
        if (place) place.bLock = (place.bLock ?? 0) - 1;
      },
    });
  }
}

/** Seven shelves of sixteen places. What was lost leaves its trace where nothing of the kind is left. */
function furnish({ arr, arr2 }: Reply<'NET_COMM_TREASURE_INFO'>): void {
  // Position 17 is on the second shelf and gets 8001 + 100 + 1 = 8102. New objects also clear away
  // old traps and traces.
  PropDictModel.arrTreasure = Array.from({ length: 7 * 16 }, (_, i) => new TreasureData(8001 + 100 * Math.floor(i / 16) + (i % 16)));
  for (const { nType, nNum, bLock } of arr) {
    const place = PropDictModel.getTreasure(nType);
    if (place) Object.assign(place, { bTreasure: true, num: nNum, bLock });
  }
  // Must follow the loop over the held ones, because a place that has a number by now gets no
  // trace.
  for (const { nType, nActType, strThief, pos } of arr2) {
    const place = PropDictModel.getTreasure(nType);
    if (place && !place.num) Object.assign(place, { nStoled: nActType + 1, strThief, strPos: cellText(pos) });
  }
  countTreasures(arr);
  Data_CommandingRoom.instance.updateTreasures();
}

/*
 * Answers the requests that put one general under another as his adjutant, release him, and open
 * the slots for it. A slot comes as a single bit, which is marked in `nAdjutant` when opened and
 * in `nHasAdjutant` when filled, while its number is the index in `nAdjArr`. The last two have to
 * change together. A refused change is answered with an empty object.
 */
import { openingCost } from '../../src/rules/adjutants.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { generalOf, generalsOf, take, type General } from '../lords/estate.ts';
import { mainOf, serviceOf, strengthOf } from '../lords/strength.ts';
import type { Player } from '../world/player.ts';

/** These have to be opened. */
const SLOTS = [0, 1, 2, 3, 4];

/**
 * Bit 1 is slot 0, bit 16 is slot 4 and bit 512 is slot 9. A number that is no power of two gives
 * no whole slot.
 */
const slotOf = (bit: number): number => Math.log2(bit);

/** The last five slots open as he awakens, one at every second level. */
const isOpen = ({ nAdjutant, nAwakenLevel }: General, bit: number): boolean => (slotOf(bit) < 5 ? (nAdjutant & bit) > 0 : nAwakenLevel >= 2 * (slotOf(bit) - 4));

/** Whether one stands under another, or is himself. */
function isUnder(player: Player, general: General, chief: General): boolean {
  // Climbs from a general to the one he serves, and so on to the top. It ends because
  // `NET_COMM_ADJUTANT_ADORN` refuses whatever would close a circle.
  const main = mainOf(player, general);
  return general === chief || (!!main && isUnder(player, main, chief));
}

export default {
  NET_COMM_ADJUTANT_SELECT_CITY: (player, { id: city }) => ({
    cityId: city,
    arr: generalsOf(player).filter((general) => general.nCity === city && !general.nState && !general.trained && !mainOf(player, general))
      .map((general) => ({ nGenId: general.nId, nTypeId: general.nType, strName: general.strName, nLevel: general.nLevel, nPos: general.nPos, ...strengthOf(player, general) })),
  }),
  NET_COMM_ADJUTANT_ADORN: (player, { tieGen, assistId, addType }) => {
    const [main, adjutant] = [tieGen, assistId].map((general) => generalOf(player, general));
    // Nobody can serve himself or someone who stands below him: if A serves B, B cannot become
    // adjutant of A. The adjutant must also be idle, and the slot open and empty.
    if (!main || !adjutant || isUnder(player, main, adjutant) || adjutant.nState || !isOpen(main, addType) || main.nHasAdjutant & addType) return {};
    main.nHasAdjutant |= addType;
    main.nAdjArr[slotOf(addType)] = assistId;
    // Any state but 0 counts as busy, so he cannot be given to a second general until he is
    // released.
    adjutant.nState = 3;
    const { nAddNum: added, nAssistArm: addedArm } = serviceOf(player, adjutant);
    return { cityId: main.nCity, genId: tieGen, propertyType: addType, added, addedArm };
  },
  NET_COMM_ADJUTANT_UNLOAD: (player, { city, tieGen, adjutantType }) => {
    const main = generalOf(player, tieGen);
    const adjutant = main && generalOf(player, main.nAdjArr[slotOf(adjutantType)]);
    // The item is taken after the adjutant has been found, so a request that finds none costs
    // nothing.
    if (!adjutant || !take(player, C.PROP_CHUANYINFU)) return {};
    main.nHasAdjutant &= ~adjutantType;
    main.nAdjArr[slotOf(adjutantType)] = -1;
    adjutant.nState = 0;
    return { cityId: city, genId: tieGen, propertyType: adjutantType };
  },
  NET_COMM_ADJUTANT_OPEN: (player, { city, tieGen, adjutantType }) => {
    const general = generalOf(player, tieGen);
    const slot = slotOf(adjutantType);
    // Slots past the fifth open by awakening and are not for sale. The check also stops bits that
    // give no whole slot.
    if (!general || !SLOTS.includes(slot) || general.nAdjutant & adjutantType) return {};
    // The price depends on how many of the five are open and on which one is wanted, counted from
    // 1. With slots 0 and 2 open, slot 3 costs `openingCost(2, 4)`.
    const price = openingCost(SLOTS.filter((each) => general.nAdjutant & (1 << each)).length, slot + 1);
    if (!take(player, C.PROP_YGBH, price)) return {};
    general.nAdjutant |= adjutantType;
    return { nCity: city, nGenId: tieGen, nAddType: adjutantType, nPropNum: price };
  },
} satisfies Answers;

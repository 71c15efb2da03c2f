import type { Answers } from '../answers.ts';
import { citiesOf } from '../cities.ts';

export default {
  NET_COMM_COLLECTIONINFO: (player) => {
    const { id } = citiesOf(player)[0];
    const [x, y] = [id & 4095, id >> 12];
    return { arr: [
      { nId: 1, nPosX: x + 12, nPosY: y + 9, strName: '虎牢关', bIsNPC: 1, strMemo: '董卓的前哨' },
      { nId: 2, nPosX: x - 7, nPosY: y + 4, strName: '平原', bIsNPC: 0, strMemo: '' },
    ] };
  },
} satisfies Answers;

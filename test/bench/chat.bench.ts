/*
 * Adds a line to a ChatTextArea every 20 milliseconds, which makes fifty a second, and takes three
 * texts in turn.
 */
import { spoken } from '../../src/modules/chat/lines';
import { ChatTextArea } from '../../src/modules/chat/views/ChatTextArea';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Motion } from './bench';

const words = ['西凉马队护送运粮，一趟两万金，不丢一车 \\50', '许都收铁十万，价高者得，先到先谈 \\44', '亥时三刻在我城下会齐，右路带弓弩，左路带骑兵，迟了不候！'];

export const moving = (stage: DisplayObject): Motion[] => [
  {
    name: 'a chat of 50 lines a second', warmUp: 3,
    ours: () => {
      const area = stage.addChild(new ChatTextArea());
      Object.assign(area, { x: 0, y: 40, width: 800, height: 505 });
      let said = 0;
      const talk = setInterval(() => area.appendText(spoken({ way: 'world', title: '中郎将', name: '马孟起', text: words[said++ % 3] })), 20);
      // The timer is cleared before the area goes, or lines would still be appended to an area
      // that has left the stage.
      return () => {
        clearInterval(talk);
        area.removeFromParent();
      };
    },
  },
];

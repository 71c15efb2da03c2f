import { GlobalMessage } from '../../core/GlobalMessage';
import { LangPack2, type TextArgument } from '../../rules/LangPack2';
import { Alert } from './Alert';

/** Tells the player something in passing: a text by its key. */
export const hint = (key: string, ...args: TextArgument[]): void => GlobalMessage.getInstance().showText(LangPack2.sentence(key, ...args));

/** Tells him in a box that he has to close. */
export const tell = (key: string, ...args: TextArgument[]): void => Alert.showMsg(LangPack2.sentence(key, ...args));

import { GlobalMessage } from '../../core/GlobalMessage';
import { sentence, type TextArgument } from '../../rules/LangPack2';
import { Alert } from './Alert';

/** Tells the player something in passing: a text by its key. */
export const hint = (key: string, ...args: TextArgument[]): void => GlobalMessage.getInstance().showText(sentence(key, ...args));

/** Tells him in a box that he has to close. */
export const tell = (key: string, ...args: TextArgument[]): void => Alert.showMsg(sentence(key, ...args));

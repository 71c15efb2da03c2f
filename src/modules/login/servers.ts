import { GlobalModel } from '../../core/GlobalModel';
import type { ServerListVo } from '../../core/ServerListVo';

/** A server as the player knows it: one edition names it by its number as well. */
export const serverText = ({ id, name }: ServerListVo): string => (GlobalModel.instance.spName === 'corveth' ? `${id} ${name}` : name);

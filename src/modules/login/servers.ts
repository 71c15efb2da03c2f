import { GlobalModel } from '../../core/GlobalModel';
import { ServerConfig } from '../../core/ServerConfig';
import type { ServerListVo } from '../../core/ServerListVo';

/** The server that the player would log in to. */
export const chosenServer = (): ServerListVo | undefined => ServerConfig.instance.getRecentServer() ?? ServerConfig.instance.currentSelectedServer;

/** A server as the player knows it: one edition names it by its number as well. */
export const serverText = ({ id, name }: ServerListVo): string => (GlobalModel.instance.spName === 'corveth' ? `${id} ${name}` : name);

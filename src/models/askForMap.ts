import { ask } from './ask';
import { UserInfoModel } from './UserInfoModel';

/** Asks anew for the part of the map that the player sees. */
export const askForMap = (): void => ask('NET_COMM_MAPDATA', { xPos: UserInfoModel.nXCenter, yPos: UserInfoModel.nYCenter });

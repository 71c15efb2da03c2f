import { int, messages, short, string, user } from '../../net/messages';

const cityMessages = messages({
  NET_COMM_MAPCREATCITY: { request: [user, int('cityId')], reply: { nCityId: int, nTerra: short, strName: string } },
});

export default cityMessages;
declare module '../../net/messages' { interface Messages { city: typeof cityMessages } }

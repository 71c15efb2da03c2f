import { city, int, messages, short, user } from '../../net/messages';

const caught = { nCityId: int, nResult: short, nFish: short, nType: short, nSubType: short, nNum: int };

const fish = messages({
  /** How often the player has fished today, extra lines not counted. */
  NET_COMM_GARDENFISHINGTIMES: { asks: true, request: [user], reply: short },
  NET_COMM_GARDENFISHINGBEGIN: { request: [user, city], reply: short },
  NET_COMM_GARDENFISHINGEND: { request: [user], reply: caught },
  NET_COMM_GARDENFISHINGEXBEGIN: { request: [user, city], reply: short },
  NET_COMM_GARDENFISHINGEXEND: { request: [user], reply: caught },
});

export default fish;
declare module '../../net/messages' { interface Messages { fish: typeof fish } }

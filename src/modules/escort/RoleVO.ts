import { Vector2D } from '../../core/utils/Vector2D';

/** A figure that walks beside a cart. */
export class RoleVO {
  id = '';
  name = '';
  /** His war picture. */
  type = 0;
  horse = 0;
  hp = 0;
  assists: unknown[] = [];
  isRobot = false;
  isNpc = false;

  postion = new Vector2D();
  target = new Vector2D();
  /** Pixels of a step. */
  speed = 15;
}

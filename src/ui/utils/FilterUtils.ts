const glow = (color: string, size: number, strength = 1): string => Array(strength).fill(`drop-shadow(0 0 ${size}px ${color})`).join(' ');

/** What sets a display object apart, for its `filter`. The empty text takes it off again. */
export class FilterUtils {
  /** As light as the colours were. */
  static readonly GRAY = 'grayscale(1)';
  /** Disabled, locked, not owned, out of reach. */
  static readonly GRAY_FILTER_ARRAY = this.GRAY;
  static readonly grayFiltersdFilters = this.GRAY;
  /** Too few of a material. */
  static readonly blackFiltersdFilters = 'opacity(.5)';
  /** Not met yet: only the outline is known. */
  static readonly bookShadowFilters = 'brightness(0)';

  /** Figures under the pointer. */
  static readonly bodyFilter = `brightness(1.2) ${glow('#fff', 2)}`;
  /** A building under the pointer. */
  static readonly HilightFilter = 'brightness(1.25)';
  /** Land that is free, or where somebody builds. */
  static readonly buildingFilters = glow('#2fc4cc', 1, 3);

  /** The chosen one of several buttons. */
  static readonly goldFilters = glow('#ffd67a', 3, 3);
  /** A ruled city under the pointer. */
  static readonly battleFilters = glow('#ffd67a', 3, 3);
  /** The city in which the player is. */
  static readonly cityFiltersdFilters = glow('#8de6f0', 4, 2);
  static readonly rednameFiltersdFilters = glow('#ff5a36', 4, 2);
  static readonly redFilters = glow('#ff5a36', 3, 2);
  /** A soft light round a figure. */
  static readonly ROLE_IMAGE_FILTER = glow('#ffd67a80', 7, 2);

  /** Names over pictures. */
  static readonly nameFilters = glow('#120a07', 1, 2);
  static readonly btnFilter = glow('#120a07', 1, 3);
  static readonly jewelTowerFilters = glow('#120a07', 1, 2);
  static readonly jewelFilters = glow('#120a07', 1);
  /** Buttons and labels that stand out from their ground. */
  static readonly DEFAULT_SHADOW_FILTER = Array(2).fill('drop-shadow(.7px .7px 1px #120a07)').join(' ');
}

import { Picture } from '../../platform/controls/Picture';

/** Rays that burst twice behind somebody who has risen, and are gone. */
export class Blessing extends Picture {
  constructor() {
    super();
    this.source = 'ui_rare';
    this.visible = false;
  }

  play(): void {
    this.visible = true;
    const rays = [{ transform: 'scale(.3)', opacity: 0 }, { opacity: 1, offset: 0.3 }, { transform: 'scale(1.5) rotate(40deg)', opacity: 0 }];
    this.element.animate(rays, { duration: 800, iterations: 2, easing: 'ease-out' }).onfinish = () => (this.visible = false);
  }
}

import { Picture } from '../../platform/controls/Picture';
import { PictureFrame } from './PictureFrame';

/** The framed head of a general or a player, cut to the frame. */
export class HeadImage extends PictureFrame {
  protected static override readonly css: string = 'd frame head';
  private border?: Picture;

  imgSource(name: string, width?: number, height?: number): void {
    this.source = name;
    if (width) this.width = width;
    if (height) this.height = height;
  }

  imgDefaultSource(name: string, width = 66, height = 82): void {
    this.imgSource(name, width, height);
  }

  /** A picture as the frame, instead of the theme's. */
  borderSource(name: string): void {
    this.border ??= this.addChild(new Picture());
    this.border.source = name;
    Object.assign(this.element.style, { border: '0', outline: '0' });
  }
}

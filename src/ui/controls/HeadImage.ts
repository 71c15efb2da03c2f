import { PictureFrame } from './PictureFrame';

/** The framed head of a general or a player, cut to the frame. */
export class HeadImage extends PictureFrame {
  protected static override readonly css: string = 'd frame head';

  imgSource(name: string, width?: number, height?: number): void {
    this.source = name;
    if (width) this.width = width;
    if (height) this.height = height;
  }
}

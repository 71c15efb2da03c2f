import type { CSSOptions } from 'vite';

/** From this size on a text is legible on every screen. */
const LARGE = 22;

const atLeast = (text: string, units: string): string => (Number(units) < LARGE ? `max(${units}px, var(--legible))` : text);

/** The theme names the sizes of a desktop. Where a screen shows them smaller than can be read, `--legible` holds. */
export const legible: CSSOptions['postcss'] = {
  plugins: [
    {
      postcssPlugin: 'legible',
      Declaration: {
        'font-size': (size) => void (size.value = size.value.replace(/^([\d.]+)px$/, atLeast)),
        font: (font) => void (font.value = font.value.replace(/(?<= )([\d.]+)px(?=\/)/, atLeast)),
      },
    },
  ],
};

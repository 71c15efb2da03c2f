import { clipTo, disc, drawn, fill, type Drawing } from '../paint.ts';
import { cinnabar, ink, orpiment, shell, soot, tone } from '../palette.ts';
import { stroke } from '../pen.ts';
import { turtle } from './animals.ts';
import { ball, bold } from './bold.ts';

interface Fish {
  colour: string;
  belly?: string;
  fins?: string;
  /** Half its length and half its height. */
  long?: number;
  high?: number;
  tail?: 'fork' | 'veil' | 'round';
  marks?: Drawing;
  barbels?: boolean;
}

/** A fish that swims to the left, in a box of 96. */
function swimmer({ colour, belly = shell, fins = tone(colour, -0.2), long = 42, high = 19, tail = 'fork', marks = '', barbels = false }: Fish): Drawing {
  const [nose, root, end] = [48 - long, 48 + long * 0.5, 48 + long];
  const body = `M${nose} 50Q${nose + long * 0.35} ${50 - high * 1.2} 46 ${50 - high}Q${root - 6} ${50 - high * 0.8} ${root + 5} 50Q${root - 6} ${50 + high * 0.8} 46 ${50 + high}Q${nose + long * 0.35} ${50 + high * 1.2} ${nose} 50Z`;
  const tails = {
    fork: `M${root} 50L${end + 3} ${50 - high - 3}Q${end - 8} 50 ${end + 3} ${50 + high + 3}Z`,
    round: `M${root} 50Q${end - 6} ${50 - high} ${end} ${50 - high * 0.5}Q${end + 4} 50 ${end} ${50 + high * 0.5}Q${end - 6} ${50 + high} ${root} 50Z`,
    veil: `M${root} 50Q${end - 6} 14 ${end + 6} 20Q${end - 4} 38 ${end + 8} 48Q${end - 4} 60 ${end + 4} 82Q${end - 10} 80 ${root} 50Z`,
  };
  const scales = [0, 1, 2, 3].map((i) => `M${44 + i * 7 - long * 0.1} ${44 - high * 0.25}q5 5 0 10M${47 + i * 6 - long * 0.1} ${53 - high * 0.1}q5 5 0 9`).join('');
  return (
    bold(tails[tail], fins) +
    bold(`M${nose + long * 0.62} ${52 - high}Q44 ${50 - high * 1.9} ${48 + long * 0.3} ${54 - high}Z`, fins, 2.2) + bold(`M40 ${48 + high}Q46 ${50 + high * 1.6} 56 ${52 + high}L54 ${46 + high}Z`, fins, 2.2) +
    bold(body, colour) + clipTo([body], fill(`M0 54Q40 ${54 + high * 0.4} 96 52V96H0Z`, belly, 0.8) + marks) + drawn(body, ink, 2.6) +
    drawn(scales, tone(colour, -0.45), 1.6) + drawn(`M${nose + long * 0.5} ${50 - high * 0.7}q7 ${high * 0.7} 0 ${high * 1.4}`, ink, 2.2) +
    (barbels ? drawn(`M${nose + 2} 52q-7 4 -6 14M${nose + 5} 54q-3 7 1 14`, ink, 2) : '') +
    ball(nose + long * 0.26, 46, 4, shell, 1.5) + disc(nose + long * 0.26 - 0.6, 46, 2, ink)
  );
}

const spots = (colour: string, ...places: [x: number, y: number, r: number][]): Drawing => places.map(([x, y, r]) => disc(x, y, r, colour)).join('');

const shrimp = (): Drawing =>
  drawn('M22 44Q6 30 4 8M24 42Q16 22 26 6M30 62l-6 14M40 66l-4 16M50 66v16M60 62l6 14', '#7a3a24', 2.2) +
  bold('M70 58Q90 58 92 78Q82 80 76 74Q72 86 62 84Q62 70 70 58Z', '#d9744a') +
  bold('M14 50Q20 30 46 30Q78 32 80 62Q72 70 62 64Q50 56 36 62Q20 62 14 50Z', '#e89a6a') +
  drawn('M40 31Q34 46 40 61M54 32Q48 46 52 58M67 39Q58 50 62 63', '#8a3a24', 2.2) + disc(24, 44, 3.2, ink);

const crab = (): Drawing =>
  drawn('M24 58L6 62L2 78M26 66L12 74L10 88M72 58L90 62L94 78M70 66L84 74L86 88', ink, 6.4) + drawn('M24 58L6 62L2 78M26 66L12 74L10 88M72 58L90 62L94 78M70 66L84 74L86 88', '#6f8a5c', 3) +
  bold('M28 44Q12 40 12 26Q8 10 24 8Q20 18 28 20Q34 12 32 6Q44 18 30 30ZM68 44Q84 40 84 26Q88 10 72 8Q76 18 68 20Q62 12 64 6Q52 18 66 30Z', '#7d9a62') +
  bold('M20 56Q24 34 48 34Q72 34 76 56Q72 78 48 80Q24 78 20 56Z', '#5f7f58') + drawn('M34 56q6 8 14 0q8 8 14 0M48 66v6', '#2c4030', 2.6) + ball(40, 33, 4, shell, 1.6) + ball(56, 33, 4, shell, 1.6) + disc(40, 32, 1.8, ink) + disc(56, 32, 1.8, ink);

const eel = (): Drawing =>
  bold(stroke('8 34 11, 26 30 14, 46 44 14, 58 62 13, 76 64 10, 92 46 2'), '#5d5a3c') + fill(stroke('14 40 2, 28 36 3, 42 50 3, 56 68 3, 76 68 2'), '#d9c98a') + ball(12, 32, 3, shell, 1.3) + disc(12, 32, 1.5, ink);

/** What lives in rivers and ponds, by its name. */
export const fishes: Readonly<Record<string, () => Drawing>> = {
  鲫鱼: () => swimmer({ colour: '#8d9a94', long: 38, high: 20 }),
  鲤鱼: () => swimmer({ colour: '#c9853c', fins: cinnabar, barbels: true }),
  草鱼: () => swimmer({ colour: '#7f9058', long: 45, high: 15 }),
  鳜鱼: () => swimmer({ colour: '#c2a24a', high: 21, tail: 'round', marks: spots('#4a3a1c', [40, 40, 5], [52, 46, 6], [62, 40, 4], [46, 56, 4], [30, 36, 3]) }),
  鲈鱼: () => swimmer({ colour: '#a8b5b8', long: 44, high: 16, marks: spots('#3c4a50', [40, 40, 2], [50, 38, 2], [58, 42, 2], [46, 46, 2], [64, 46, 2]) }),
  黑鱼: () => swimmer({ colour: '#3f4a44', belly: '#9aa38c', long: 45, high: 13, tail: 'round', marks: spots(soot, [38, 46, 4], [50, 48, 5], [62, 47, 4]) }),
  鲶鱼: () => swimmer({ colour: '#5a6a70', long: 44, high: 15, tail: 'round', barbels: true }),
  河虾: shrimp,
  大闸蟹: crab,
  甲鱼: () => turtle('#6f7f4a'),
  金鱼: () => swimmer({ colour: '#e0602c', belly: orpiment, long: 34, high: 20, tail: 'veil' }),
  锦鲤: () => swimmer({ colour: '#f6ead8', fins: '#f0d8c4', marks: spots(cinnabar, [38, 40, 9], [60, 44, 8]) + spots(soot, [49, 54, 3]), barbels: true }),
  鳗鱼: eel,
  鲟鱼: () => swimmer({ colour: '#6a7480', long: 46, high: 12, marks: drawn('M24 45L34 41L44 45L54 41L64 45', shell, 2.4), barbels: true }),
  红尾大鲤: () => swimmer({ colour: '#7a8a86', fins: '#d0342a', high: 20, barbels: true }),
  金龙鱼: () => swimmer({ colour: '#e2ab3a', belly: '#f8dc8a', fins: '#c2521f', long: 45, high: 16, barbels: true }),
};

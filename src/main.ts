import '../theme/theme.css';
import './platform/controls';
import './ui/controls';
import { Main } from './app/Main';
import { ask } from './models/ask';
import { hand } from './platform/hand';
import { getClassByName } from './platform/registry';

new Main(document.body);

// In the build that the tests play, they reach every class by its name, can ask the server, and know the player's hand.
if (import.meta.env.MODE === 'test') Object.assign(window, { classOf: getClassByName, ask, hand });

import '../theme/theme.css';
import './platform/controls';
import './ui/controls';
import { Main } from './app/Main';
import { ask } from './models/ask';
import { getClassByName } from './platform/registry';

new Main(document.body);

// In the build that the tests play, they reach every class by its name, and can ask the server.
if (import.meta.env.MODE === 'test') Object.assign(window, { classOf: getClassByName, ask });

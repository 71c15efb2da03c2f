import '../theme/theme.css';
import './platform/controls';
import './ui/controls';
import { Main } from './app/Main';
import { getClassByName } from './platform/registry';

new Main(document.body);

// In the build that the tests play, they reach every class by its name.
if (import.meta.env.MODE === 'test') Object.assign(window, { classOf: getClassByName });

import '../theme/theme.css';
import './platform/controls';
import './ui/controls';
import { Main } from './app/Main';

new Main(document.body);

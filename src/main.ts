import '../theme/theme.css';
import './platform/controls';
import './ui/controls/NormalWndBasePart';


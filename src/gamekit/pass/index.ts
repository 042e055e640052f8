import { defineWidgets } from '../../engine/view';
import { ThemeBarItem } from './ThemeBarItem';

defineWidgets({ 'module/yunying/themeToken/ThemeBarItem': ThemeBarItem });

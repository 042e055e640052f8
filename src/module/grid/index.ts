import { defineWidgets } from '../../engine/view';
import { toastCell } from '../../uikit/toast';
import { Grid } from './Grid';

defineWidgets({ 'module/grid/Grid': Grid });
toastCell(() => new Grid());

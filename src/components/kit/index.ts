import { registerRootComponent } from 'expo';
// The first page asks for texts before any module names the texts.
import '../../i18n/i18n';
import { KitPage } from './KitPage';

registerRootComponent(KitPage);

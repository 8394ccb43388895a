/*
 * Starts the 'light-switch' slideshow under the light switch demo's title.
 */
import { items } from '../../lang/lang.ts';
import { startSlideshow } from './slideshow.ts';

startSlideshow(items.demoLightSwitch, 'light-switch');

/*
 * Runs the setup slideshow for a switch, with the plug icon.
 */
import { items } from '../../lang/lang.ts';
import { startSlideshow } from './slideshow.ts';

startSlideshow(items.demoSwitchorMotion, 'plug');

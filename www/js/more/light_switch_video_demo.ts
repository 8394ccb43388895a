/*
 * Puts the light switch demo video into its holder and starts the page without a menu.
 */
import { items } from '../../lang/lang.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { showVideo } from '../page/web.ts';

showVideo(element('video_holder'), items.SetupLightSwitchDemoVideoUrl);
startPage({ title: items.demoLightSwitch, menu: false, onResume: stay });

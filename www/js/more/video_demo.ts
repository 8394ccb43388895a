import { items } from '../../lang/lang.ts';
import { element } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { showSite, showVideo } from '../page/web.ts';

// The bulbs have a video of their own; the general one comes with the player of its site.
if (location.search === '?led') showVideo(element('content'), items.LedSetupDaluDemoVideoUrl);
else showSite(element('content'), 'video', items.SetupDaluDemoVideoUrl, items.SetupInstructions_Demo);
startPage({ title: items.SetupInstructions_Demo, menu: false, onResume: stay });

/** A camera is set up with its own app. The start page leads here for as long as the phone is on the camera's network. */
import { startSlides } from '../../components/slides.ts';
import { items } from '../../lang/lang.ts';
import { exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { reportError } from '../util/log.ts';
import { startOver } from '../util/navigation.ts';

startSlides(element('slides'), element('dots'), element('next'), startOver);
// Without the app its store page opens. The camera has no name on the network yet.
element('get_app').onclick = () =>
  exec(null, reportError, plugins.DEVICE, actions.LAUNCH_TAVREL_APP, ['null', '', 1]);
startPage({ title: items.Tavrel_Showmehow, back: false, menu: false });

import '../dalu.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { element } from '../page/element.ts';
import { startOver } from '../page/notice.ts';
import { startScreen } from '../page/screen.ts';
import { startSlides } from '../page/slides.ts';
import { reportError } from '../util/log.ts';
import { loadExternalUrl } from '../util/navigation.ts';

/** The store that the phone has; the camera's own app is there too. */
const getApp = () =>
  ask<string>(plugins.NATIVE_UTIL, actions.GET_PLAY_STORE_URL).then(loadExternalUrl, reportError);

startSlides(element('slides'), element('dots'), element('next'), startOver);
element('back').addEventListener('click', startOver);
element('get_app').addEventListener('click', getApp);
startScreen({ onBackPress: startOver });

import '../dalu.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startOver } from '../page/notice.ts';
import { startScreen } from '../page/screen.ts';
import { startSlides } from '../page/slides.ts';

/** The store that the phone has; the camera's own app is there too. */
const getApp = () =>
  ask<string>(plugins.NATIVE_UTIL, actions.GET_PLAY_STORE_URL).then(
    daluUtil.loadExternalUrl,
    daluUtil.reportError,
  );

startSlides(element('slides'), element('dots'), element('next'), startOver);
element('back').addEventListener('click', startOver);
element('get_app').addEventListener('click', getApp);
startScreen({ onBackPress: startOver });

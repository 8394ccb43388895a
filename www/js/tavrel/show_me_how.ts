import '../dalu.ts';
import { startSlides } from '../../components/slides.ts';
import { storeAddress } from '../common/more_menu.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startOver } from '../page/notice.ts';
import { startScreen } from '../page/screen.ts';

/** The store that the phone has; the camera's own app is there too. */
const getApp = () => storeAddress().then(daluUtil.loadExternalUrl, daluUtil.reportError);

startSlides(element('slides'), element('dots'), element('next'), startOver);
element('back').addEventListener('click', startOver);
element('get_app').addEventListener('click', getApp);
startScreen({ onBackPress: startOver });

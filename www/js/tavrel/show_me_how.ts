/** A camera is set up with its own app. The start page leads here for as long as the phone is on the camera's network. */
import { startSlides } from '../../components/slides.ts';
import { items } from '../../lang/lang.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { openStore, startOver } from '../util/navigation.ts';

startSlides(element('slides'), element('dots'), element('next'), startOver);
element('get_app').addEventListener('click', openStore);
startPage({ title: items.Tavrel_Showmehow, back: false, menu: false });

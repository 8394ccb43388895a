import { dataInterface } from '../../extensions/dataInterface.ts';
import { globalsettings } from '../../extensions/globalsettings.ts';
import { i18n } from '../../extensions/i18n.ts';
import { rulesEngine } from '../../extensions/rulesEngine.ts';
import { serializationTracking } from '../../extensions/serializationTracking.ts';
import { storageExtension } from '../../extensions/storage.ts';
import { dom } from '../../extensions/ui/dom.ts';
import { formValidation } from '../../extensions/ui/formvalidation.ts';
import { pickers } from '../../extensions/ui/pickers.ts';
import { uiInterface } from '../../extensions/uiInterface.ts';
import { converters } from '../../extensions/utils/converters.ts';
import { css } from '../../extensions/utils/css.ts';
import { tileAndDrawer } from '../../extensions/views/tileanddrawer.ts';
import { viewtype } from '../../extensions/viewtype.ts';
import type { ExtensionRef } from '../../imra/extensions.ts';

/** All extensions of the app, in the order in which they start: each may rely on those before it. */
export const extensions: ExtensionRef[] = [
  i18n,
  css,
  converters,
  storageExtension,
  viewtype,
  tileAndDrawer,
  dom,
  formValidation,
  pickers,
  dataInterface,
  globalsettings,
  uiInterface,
  rulesEngine,
  serializationTracking,
];

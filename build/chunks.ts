/**
 * What loads together is built together: each file costs a phone as much time as a hundred lines of code.
 *
 * The rest stays apart and comes when it is needed, such as the widget of a kind of device.
 */

const appliances = 'mixins/(appliance|humidifier)/|extensions/ui/timers/';
/**
 * Of the widget app, what the device list can start without. A group takes along what its modules import, so with
 * `resetRules` in it every rule page would need the whole widget app.
 */
const apart = `test/|${appliances}|features/(app/(native_start|texts/)|database/|dataInterface/(?!load))|libs/resetRules`;
const libraries = 'backbone|eventemitter2|handlebars|i18next|idb-keyval|jquery|underscore';

export const chunks = {
  groups: [
    // With the styles of all pages, which thereby stand before those of any one.
    {
      name: 'common',
      test: /\/www\/(js\/common\/|css\/dalu\.css|components\/(modal|wheel_picker\/open))|vite\/preload-helper/,
    },
    // Or it would become part of a later group, and come to the rule pages with all of that.
    { name: 'wheel_picker', test: /\/www\/components\/wheel_picker/ },
    // The other languages refer to its topics, which would else each be a file.
    { name: 'english', test: /\/www\/lang\/(en\/|en\.ts|settings)/ },
    {
      name: 'widget_app',
      test: new RegExp(`/www/js/app/(?!${apart})|/www/widgets/at_hand|/node_modules/(${libraries})/`),
    },
    { name: 'appliances', test: new RegExp(`/www/js/app/(${appliances})`) },
    { name: 'lit', test: /\/node_modules\/@?lit/ },
    { name: 'light_wheels', test: /\/www\/components\/(color_picker|temperature_picker|light_wheel)/ },
  ],
};

/** What stands behind `daluUtil` does nothing when loaded, so each page gets only the modules that it calls. */
export const treeshake = {
  moduleSideEffects: [
    {
      test: /\/www\/js\/(dalu_util\.ts|uncalled\/|util\/|plugins\/|rulebook\/|rules\/\w+\/)/,
      sideEffects: false,
    },
  ],
};

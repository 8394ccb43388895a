import Handlebars from 'handlebars';
import type { Plugin } from 'vite';

/** `import template from './tile.hbs'` gives a function from values to markup, compiled at build time. */
export const templates = (): Plugin => ({
  name: 'dalu:templates',
  transform(source, id) {
    if (!id.endsWith('.hbs')) return null;
    const compiled = Handlebars.precompile(source, { strict: false, srcName: undefined });
    return {
      code: `import Handlebars from 'handlebars/runtime';\nexport default Handlebars.template(${compiled});`,
      map: null,
    };
  },
});

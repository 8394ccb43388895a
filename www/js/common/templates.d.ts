/**
 * Types every `.hbs` import as a compiled Handlebars template function.
 */
declare module '*.hbs' {
  const template: import('handlebars').TemplateDelegate;
  export default template;
}

export default import.meta.glob(['../../../../../widgets/*/locales/es-ES.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

export default import.meta.glob(['../../../../../widgets/*/locales/fr-FR.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

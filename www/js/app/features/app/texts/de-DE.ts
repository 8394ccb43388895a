export default import.meta.glob(['../../../../../widgets/*/locales/de-DE.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

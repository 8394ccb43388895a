export default import.meta.glob(['../../../../../widgets/*/locales/it-IT.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

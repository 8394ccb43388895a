export default import.meta.glob(['../../../../../widgets/*/locales/ru-RU.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

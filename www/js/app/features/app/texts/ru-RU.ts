export default import.meta.glob('../../../../../widgets/*/locales/ru-RU.json', {
  import: 'default',
  eager: true,
});

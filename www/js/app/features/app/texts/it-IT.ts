export default import.meta.glob('../../../../../widgets/*/locales/it-IT.json', {
  import: 'default',
  eager: true,
});

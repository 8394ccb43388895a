export default import.meta.glob('../../../../../widgets/*/locales/de-DE.json', {
  import: 'default',
  eager: true,
});

export default import.meta.glob('../../../../../widgets/*/locales/fr-FR.json', {
  import: 'default',
  eager: true,
});

export default import.meta.glob('../../../../../widgets/*/locales/es-ES.json', {
  import: 'default',
  eager: true,
});

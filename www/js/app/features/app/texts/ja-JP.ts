export default import.meta.glob('../../../../../widgets/*/locales/ja-JP.json', {
  import: 'default',
  eager: true,
});

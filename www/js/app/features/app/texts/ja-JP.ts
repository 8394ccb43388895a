export default import.meta.glob(['../../../../../widgets/*/locales/ja-JP.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

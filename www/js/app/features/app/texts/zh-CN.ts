export default import.meta.glob('../../../../../widgets/*/locales/zh-CN.json', {
  import: 'default',
  eager: true,
});

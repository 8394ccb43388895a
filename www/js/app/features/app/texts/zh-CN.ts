export default import.meta.glob(['../../../../../widgets/*/locales/zh-CN.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

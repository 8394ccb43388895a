export default import.meta.glob(['../../../../../widgets/*/locales/ko-KR.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

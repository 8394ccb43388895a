export default import.meta.glob('../../../../../widgets/*/locales/ko-KR.json', {
  import: 'default',
  eager: true,
});

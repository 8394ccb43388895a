export const getJSONObjectFromSessionStorage = <Value>(key: string): Value | null =>
  JSON.parse(sessionStorage.getItem(key) ?? 'null');

export const setJSONObjectToSessionStorage = (key: string, value: unknown): void =>
  sessionStorage.setItem(key, JSON.stringify(value));

const LOGIN = 'LoginName=';

export function extractTavrelLogin(name: string): string | null {
  const place = name.lastIndexOf(LOGIN);
  return place > 0 ? name.slice(place + LOGIN.length) : null;
}

export const getScreenWidth = (): number => window.innerWidth;

export const getScreenHeight = (): number => window.innerHeight;

export const getScreenVmin = (): number => Math.min(getScreenWidth(), getScreenHeight());

/** An element that the page is known to hold. */
export const element = <Type extends HTMLElement>(id: string) => document.getElementById(id) as Type;

/**
 * All that means something to markup, XML, SQL or a text's slots. The guillemets tell where it begins and ends.
 * There is no ";" in it, at which a camera's name ends.
 */
export const ODD = `«]]>"'><img src=x>&lt$&%@»`;

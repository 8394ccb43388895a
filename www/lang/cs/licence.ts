import { earlierAgreement } from '../en_UK.ts';

/** The earlier English agreement, in typographic quotation marks. It needs legal review. */
const agreement = {
  ...earlierAgreement,
  title: earlierAgreement.title.replace('<br />', '<br>'),
  miscellaneous: `${earlierAgreement.miscellaneous} En cas de diff&eacute;rence, seule la version anglaise fait foi.`,
};

export const licence = {
  EULA: Object.values(agreement)
    .filter(Boolean)
    .join('<br><br>')
    .replace(/"([^"]*)"/g, '&ldquo;$1&rdquo;')
    .replaceAll("'", '&rsquo;'),
};

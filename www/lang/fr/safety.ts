/** The page that a person reads before a heater is used. It needs legal review. */

const precautions = [
  "Lisez toutes ces instructions avant d'utiliser ce radiateur, et conservez-les.",
  'Ce radiateur devient très chaud. Ne touchez pas ses surfaces chaudes avec la peau nue, et laissez-le refroidir avant de le déplacer.',
  "Gardez tout ce qui peut brûler, comme les meubles, la literie, les vêtements, le papier et les rideaux, à au moins 3 pieds (0,9 m) de l'avant du radiateur, et à l'écart de ses côtés et de l'arrière.",
  "Surveillez attentivement le radiateur lorsqu'il fonctionne près d'enfants, d'animaux ou de personnes qui ont besoin d'aide. Ne le laissez pas fonctionner quand personne n'est là.",
  "Débranchez le radiateur lorsque vous ne l'utilisez pas.",
  "N'utilisez pas le radiateur si son cordon ou sa fiche est endommagé, ni après une panne, une chute ou un dommage quelconque. Faites-le d'abord vérifier par un technicien qualifié.",
  "N'utilisez pas le radiateur à l'extérieur, dans une salle de bains, dans une buanderie ni à aucun autre endroit où il pourrait être mouillé.",
  'Ne faites pas passer le cordon sous une moquette, un tapis ou un meuble. Placez-le là où personne ne risque de marcher dessus ni de trébucher.',
  'Éteignez le radiateur avant de le débrancher.',
  "Ne laissez rien pénétrer dans les ouvertures d'aération. Cela peut provoquer un choc électrique ou un incendie, ou endommager le radiateur.",
  "N'obstruez pas les ouvertures d'aération. Posez le radiateur sur un sol ferme et plat, jamais sur un lit, un canapé ou un tapis épais.",
  "Le radiateur contient des pièces chaudes qui peuvent produire des étincelles. Ne l'utilisez pas là où de l'essence, de la peinture ou d'autres liquides inflammables sont utilisés ou entreposés.",
  'Utilisez ce radiateur uniquement comme le décrit son manuel. Toute autre utilisation peut provoquer un incendie, un choc électrique ou des blessures.',
  "Branchez le radiateur directement sur une prise murale. N'utilisez jamais de rallonge, de multiprise ni de prise à minuterie.",
  'Pour débrancher le radiateur, saisissez la fiche et tirez-la bien droit. Ne tirez pas sur le cordon.',
  "Le radiateur s'éteint de lui-même en cas de surchauffe. Dans ce cas, débranchez-le, laissez-le refroidir et trouvez la cause avant de le réutiliser.",
  "N'ouvrez pas le radiateur et ne le réparez pas vous-même. Confiez toute intervention à un technicien qualifié.",
  "Une fiche ou une prise chaude au toucher est un signal d'alerte. Cessez d'utiliser le radiateur et faites vérifier ou remplacer la prise par un électricien.",
  "Ne placez jamais le radiateur là où il pourrait tomber dans une baignoire, une douche, une piscine ou tout autre point d'eau.",
];

/**
 * The position in this array is the number the reader sees, because the list below numbers each
 * tip by its index plus one. Moving or inserting an entry renumbers those after it, so add at the
 * end if existing numbers must stay as they are. The numbering starts again at 1 here and does not
 * carry on from the 19 precautions. The child-distance tip repeats the 3 feet (0.9 m) of the third
 * precaution; change both together, or the page contradicts itself. An entry goes into HTML
 * unescaped, so an ampersand or angle bracket in it must be written as an entity.
 */
const tips = [
  "Vérifiez le radiateur et ce qui l'entoure avant de l'allumer depuis votre téléphone ou avec une règle.",
  "Réservez une prise au radiateur. D'autres appareils sur le même circuit peuvent le surcharger.",
  "Gardez le radiateur en vue lorsqu'il fonctionne.",
  'Éteignez le radiateur quand vous sortez ou allez dormir.',
  'Testez vos détecteurs de fumée tous les mois.',
  'Donnez une consigne à vos enfants\u00A0: personne ne joue à moins de 3 pieds (0,9 m) du radiateur.',
  'Ne faites jamais sécher de vêtements ni de chaussures sur le radiateur.',
  'Posez le radiateur sur le sol, et non sur une table ou une étagère.',
  "Vérifiez l'état du cordon et de la fiche chaque fois que vous branchez le radiateur.",
  "Tenez le radiateur à l'écart des portes et des couloirs, où l'on risque de le heurter.",
  'Débranchez le radiateur et laissez-le refroidir avant de le nettoyer ou de le ranger.',
  'Ne cachez pas le radiateur derrière des meubles ou des rideaux.',
];

/**
 * The long text is put together once, when the module loads, as a single HTML string: the
 * introduction, then the precautions, then the tips, with a line break tag between entries.
 * Precaution index 0 becomes "1." inside a span of class listNum, and index 18 becomes "19."; tip
 * index 0 becomes "CONSEIL 1" with no span, and index 11 becomes "CONSEIL 12". A style that
 * selects listNum therefore reaches the precautions but not the tips. The agreement sentence says
 * that the person has read and understood the advice, so it depends on both lists being in the
 * text.
 */
export const safety = {
  heaterEulaTitle: 'Consignes de sécurité',
  heaterEulaSubTitle: 'VEUILLEZ LIRE ET ACCEPTER CES CONSIGNES DE SÉCURITÉ IMPORTANTES',
  heaterEulaTextView: [
    "Lorsque vous utilisez des appareils électriques, prenez toujours des précautions élémentaires pour réduire les risques d'incendie, de choc électrique et de blessure, notamment les suivantes :",
    ...precautions.map((precaution, index) => ` <span class='listNum'>${index + 1}.</span> ${precaution}`),
    ...tips.map((tip, index) => ` CONSEIL ${index + 1} ${tip}`),
    '',
  ].join('<br/>'),
  heaterEulaAgree: "J'ai lu et compris les conseils d'utilisation d'un radiateur d'appoint.",
  heaterEulaAccept: 'Accepter',
};

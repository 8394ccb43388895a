/** The page that a person reads before a heater is used. It needs legal review. */

const precautions = [
  'Read all of these instructions before you use this heater, and keep them.',
  'This heater gets hot. Do not touch its hot surfaces with bare skin, and let it cool down before you move it.',
  'Keep anything that can burn, such as furniture, bedding, clothes, paper and curtains, at least 3 feet (0.9 m) away from the front of the heater, and away from its sides and back.',
  'Watch the heater closely when it runs near children, pets, or people who need help. Do not leave it running when nobody is there.',
  'Unplug the heater when you are not using it.',
  'Do not use the heater if its cord or plug is damaged, or after it has failed, fallen or been damaged in any way. Have it checked by a qualified technician first.',
  'Do not use the heater outdoors, in a bathroom, in a laundry room, or anywhere else where it can get wet.',
  'Do not run the cord under carpets, rugs or furniture. Lay it where nobody walks or trips over it.',
  'Turn the heater off before you unplug it.',
  'Do not let anything get into the air openings. This can cause an electric shock or a fire, or damage the heater.',
  'Do not block the air openings. Place the heater on a firm, flat floor, never on a bed, a sofa or a thick rug.',
  'The heater has hot parts inside that can spark. Do not use it where gasoline, paint or other flammable liquids are used or stored.',
  'Use this heater only as its manual describes. Any other use can cause fire, electric shock or injury.',
  'Plug the heater directly into a wall outlet. Never use an extension cord, a power strip or an outlet timer.',
  'To unplug the heater, hold the plug and pull it straight out. Do not pull the cord.',
  'The heater turns itself off when it gets too hot. If this happens, unplug it, let it cool down, and find the cause before you use it again.',
  'Do not open or repair the heater yourself. Leave all service to a qualified technician.',
  'A plug or an outlet that feels hot is a warning. Stop using the heater, and have the outlet checked or replaced by an electrician.',
  'Never place the heater where it can fall into a bathtub, a shower, a pool or any other water.',
];

/**
 * The position in this list becomes the number a person sees, because the text below labels each
 * entry with its index plus one. The first entry comes out as ' TIP #1 Look at the heater...' and
 * the twelfth as TIP #12. An entry added in the middle therefore renumbers the ones after it, and
 * no number belongs in the text itself. The list is kept apart from the precautions because its
 * count starts again at 1 and its label is different.
 */
const tips = [
  'Look at the heater and the space around it before you turn it on from your phone or with a rule.',
  'Give the heater an outlet of its own. Other devices on the same circuit can overload it.',
  'Keep the heater in sight while it runs.',
  'Turn the heater off when you leave home or go to sleep.',
  'Test your smoke alarms every month.',
  'Make a rule for your children: nobody plays within 3 feet (0.9 m) of the heater.',
  'Never dry clothes or shoes on the heater.',
  'Place the heater on the floor, not on a table or a shelf.',
  'Check the cord and the plug for damage each time you plug the heater in.',
  'Keep the heater away from doors and hallways, where people can run into it.',
  'Unplug the heater and let it cool down before you clean it or put it away.',
  'Do not hide the heater behind furniture or curtains.',
];

/**
 * The long text is a single HTML string: an introduction, then the 19 precautions, then the 12
 * tips, joined with break tags in that order. Numbers are written into the text and not left to an
 * HTML list, so the first precaution starts with 1. inside a span of class listNum, and renaming
 * that class would detach any style tied to it. The entries are inserted without escaping, so a
 * less-than sign or an ampersand in one of them would count as markup. The introduction ends in a
 * colon and leads into the precautions, so it has to stay directly before them.
 */
export const safety = {
  heaterEulaTitle: 'Safety Instructions',
  heaterEulaSubTitle: 'PLEASE READ  AND ACCEPT THESE IMPORTANT SAFETY INSTRUCTIONS',
  heaterEulaTextView: [
    'When you use electrical appliances, always follow basic precautions to lower the risk of fire, electric shock and injury, including these:',
    ...precautions.map((precaution, index) => ` <span class='listNum'>${index + 1}.</span> ${precaution}`),
    ...tips.map((tip, index) => ` TIP #${index + 1} ${tip}`),
    '',
  ].join('<br/>'),
  heaterEulaAgree: 'I have read and understand the tips for using a portable heater.',
  heaterEulaAccept: 'Accept',
};

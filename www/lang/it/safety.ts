/** The page that a person reads before a heater is used. It needs legal review. */

const precautions = [
  'Leggi tutte queste istruzioni prima di usare la stufa e conservale.',
  'La stufa diventa molto calda. Non toccare le superfici calde con la pelle nuda e lasciala raffreddare prima di spostarla.',
  'Tieni tutto ciò che può bruciare, come mobili, biancheria da letto, vestiti, carta e tende, ad almeno 0,9 metri (3 piedi) dalla parte anteriore della stufa, e lontano dai lati e dal retro.',
  "Sorveglia con attenzione la stufa quando è in funzione vicino a bambini, animali o persone che hanno bisogno di assistenza. Non lasciarla in funzione quando non c'è nessuno.",
  'Scollega la stufa dalla presa quando non la usi.',
  'Non usare la stufa se il cavo o la spina sono danneggiati, né dopo un guasto, una caduta o un danno di qualsiasi tipo. Falla prima controllare da un tecnico qualificato.',
  'Non usare la stufa all’aperto, in bagno, in lavanderia o in qualsiasi altro luogo in cui possa bagnarsi.',
  'Non far passare il cavo sotto moquette, tappeti o mobili. Sistemalo dove nessuno possa calpestarlo o inciamparvi.',
  'Spegni la stufa prima di scollegarla dalla presa.',
  'Non far entrare nulla nelle aperture di ventilazione. Ciò può causare scosse elettriche o incendi, o danneggiare la stufa.',
  'Non ostruire le aperture di ventilazione. Appoggia la stufa su un pavimento stabile e piano, mai su un letto, un divano o un tappeto spesso.',
  'La stufa contiene parti calde che possono produrre scintille. Non usarla dove si usano o si conservano benzina, vernici o altri liquidi infiammabili.',
  'Usa la stufa solo come descritto nel manuale. Qualsiasi altro uso può causare incendi, scosse elettriche o lesioni.',
  'Collega la stufa direttamente a una presa a muro. Non usare mai prolunghe, ciabatte o prese con timer.',
  'Per scollegare la stufa, afferra la spina ed estraila senza inclinarla. Non tirare il cavo.',
  'La stufa si spegne da sola quando si surriscalda. In tal caso, scollegala, lasciala raffreddare e individua la causa prima di usarla di nuovo.',
  'Non aprire la stufa e non tentare di ripararla. Affida ogni intervento a un tecnico qualificato.',
  'Una spina o una presa calda al tatto è un segnale di pericolo. Smetti di usare la stufa e fai controllare o sostituire la presa da un elettricista.',
  'Non mettere mai la stufa dove possa cadere in una vasca da bagno, in una doccia, in una piscina o comunque in acqua.',
];

/**
 * These stay apart from the precautions because they get their own label and their own count
 * starting again at 1. Position decides the number a person sees: the first entry becomes
 * "CONSIGLIO N. 1", the last of the twelve "CONSIGLIO N. 12", and inserting one in the middle
 * renumbers those after it. Don't write numbers into the entries. The sixth repeats the distance
 * of 0,9 metri (3 piedi) from the third precaution, so a change to one figure belongs in both.
 * Entries go into HTML unescaped, which means an ampersand or angle bracket typed here would be
 * read as markup.
 */
const tips = [
  'Controlla la stufa e lo spazio che la circonda prima di accenderla dal telefono o con una regola.',
  'Riserva alla stufa una presa tutta sua. Altri apparecchi sullo stesso circuito possono sovraccaricarlo.',
  "Tieni d'occhio la stufa mentre è in funzione.",
  'Spegni la stufa quando esci di casa o vai a dormire.',
  'Prova i rilevatori di fumo ogni mese.',
  'Dai una regola ai bambini: nessuno gioca a meno di 0,9 metri (3 piedi) dalla stufa.',
  'Non asciugare mai vestiti o scarpe sulla stufa.',
  'Appoggia la stufa sul pavimento, non su un tavolo o uno scaffale.',
  'Controlla che il cavo e la spina non siano danneggiati ogni volta che colleghi la stufa.',
  'Tieni la stufa lontana da porte e corridoi, dove qualcuno potrebbe urtarla.',
  'Scollega la stufa e lasciala raffreddare prima di pulirla o di riporla.',
  'Non nascondere la stufa dietro mobili o tende.',
];

/**
 * The long text is built once, when the module loads: the introduction, then the 19 precautions,
 * then the 12 tips, joined with line-break tags into one HTML string. Both lists are constants
 * read at that moment, so they must stay declared above this object or loading fails with a
 * ReferenceError. The map index starts at 0, hence the added 1: the precaution at index 2 is shown
 * as "3.". The introduction ends with "tra cui le seguenti:", so the precautions have to follow it
 * directly. The listNum class gives styles a hook on the precaution numbers; the tips carry their
 * number as plain text.
 */
export const safety = {
  heaterEulaTitle: 'Istruzioni di sicurezza',
  heaterEulaSubTitle: 'LEGGI E ACCETTA QUESTE IMPORTANTI ISTRUZIONI DI SICUREZZA',
  heaterEulaTextView: [
    'Quando usi apparecchi elettrici, segui sempre le precauzioni di base per ridurre il rischio di incendi, scosse elettriche, ustioni e altre lesioni, tra cui le seguenti:',
    ...precautions.map((precaution, index) => ` <span class='listNum'>${index + 1}.</span> ${precaution}`),
    ...tips.map((tip, index) => ` CONSIGLIO N. ${index + 1} ${tip}`),
    '',
  ].join('<br/>'),
  heaterEulaAgree: "Ho letto e compreso i consigli per l'uso di una stufa portatile.",
  heaterEulaAccept: 'Accetta',
};

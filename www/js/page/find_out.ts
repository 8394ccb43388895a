import { items } from '../../lang/lang.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';

/** Says that a question got no answer. True when the person wants to try again. */
const offerAnotherTry = async (title: string): Promise<boolean> =>
  (await tellPerson({
    title,
    text: items.CouldNotFindOut,
    buttons: { cancel: items.Cancel, again: items.TryAgain },
  })) === 'again';

/** Asks until there is an answer. Undefined when the person has given up. */
export async function findOut<Answer>(
  title: string,
  question: () => Promise<Answer>,
): Promise<Answer | undefined> {
  do {
    try {
      return await busy(question);
    } catch (error) {
      reportError(error);
    }
  } while (await offerAnotherTry(title));
}

/** Steps that the dispatch has started hand back to it here, on the same page, without knowing it. */
const dispatch = new EventTarget();

export const dispatchAgain = (): void => {
  dispatch.dispatchEvent(new Event('again'));
};

export const onDispatchAgain = (listener: () => void): void => dispatch.addEventListener('again', listener);

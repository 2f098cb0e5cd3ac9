/** How a list draws cards: first those that fill a phone, then as many as fit between two frames. */
export const cardsAtOnce = { initialNumToRender: 4, maxToRenderPerBatch: 4, windowSize: 7 };

const { port1, port2 } = new MessageChannel();
const tasks: (() => void)[] = [];
const wake = () => port2.postMessage(null);

port1.onmessage = () => tasks.shift()?.();
window.addEventListener("pageshow", ({ persisted }) => {
  if (persisted) tasks.forEach(wake);
});

/**
 * React goes on with its work by a message to itself, unless it finds this function. A message that is under way when
 * the patient leaves for another page gets lost in Safari and Firefox. With the way back they show the page as it was,
 * and React would wait for ever: new screens would stay empty, and closed dialogs in the way.
 */
Object.assign(globalThis, {
  setImmediate: (task: () => void) => {
    tasks.push(task);
    wake();
  },
});

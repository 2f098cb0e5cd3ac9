/**
 * Lists draw their next rows when the browser has nothing else to do. After a scroll it waits for another one and says so
 * only two seconds later, and until then a list would seem to end.
 */
export default (run: () => void) => setTimeout(run);

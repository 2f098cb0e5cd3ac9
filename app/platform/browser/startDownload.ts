/** Lets the browser save the content under that name, as if a link to a file had been followed. */
export const startDownload = (content: Blob, name: string) => {
  const address = URL.createObjectURL(content);
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  // Some browsers read the content only after the click has been dealt with.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};

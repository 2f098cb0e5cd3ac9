/** Of all that reads local files, only this gives the kind of content that the phone can send as it is. */
export const readFile = (uri: string) =>
  new Promise<Blob>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = "blob";
    request.onload = () => resolve(request.response);
    request.onerror = () => reject(new Error(`Can't read ${uri}`));
    request.open("GET", uri);
    request.send();
  });

/** The content as a data address: "data:TYPE;base64,CONTENT". */
export const toDataAddress = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

export const fromDataAddress = (address: string) =>
  Uint8Array.from(atob(address.split(",")[1] ?? ""), (sign) => sign.charCodeAt(0));

export const toBase64 = async (content: Blob) => (await toDataAddress(content)).split(",")[1] ?? "";

import { useCallback, useEffect, useState } from "react";
import type { DocumentFile } from "app/core/entities/document";
import { LoadedValue } from "app/core/LoadedValue";
import { useStores } from "app/core/useStores";

/** Loads the files of a record, if it has any, while its page is open. */
export const useFiles = (fetch: () => Promise<{ data: DocumentFile[] }>, hasFiles = true) => {
  const { modalStore } = useStores().stores;
  const [files] = useState(() => new LoadedValue<DocumentFile[]>([], fetch));
  const load = useCallback(async () => {
    if ((await files.load()) === "failed") modalStore.openUnknownErrorModal();
  }, [files, modalStore]);

  useEffect(() => {
    if (!hasFiles) return undefined;
    load();
    return files.reset;
  }, [files, hasFiles, load]);
  return { files, load };
};

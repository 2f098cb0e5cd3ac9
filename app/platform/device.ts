import { removeAllCopies } from "app/platform/fileCopies";

removeAllCopies();

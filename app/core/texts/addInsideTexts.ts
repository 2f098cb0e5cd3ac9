import { insideTexts } from "app/core/texts/insideTexts";
import { addLastTexts } from "app/core/translate";

addLastTexts(insideTexts);

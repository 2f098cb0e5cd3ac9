import { homeTexts } from "app/core/texts/homeTexts";
import { addLastTexts } from "app/core/translate";

addLastTexts(homeTexts);

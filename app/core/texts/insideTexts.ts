import { accountTypes } from "app/core/texts/pl/accountTypes";
import { appRating } from "app/core/texts/pl/appRating";
import { articles } from "app/core/texts/pl/articles";
import { bookings } from "app/core/texts/pl/bookings";
import { bottomTabNavigation } from "app/core/texts/pl/bottomTabNavigation";
import { calendar } from "app/core/texts/pl/calendar";
import { chat } from "app/core/texts/pl/chat";
import { contact } from "app/core/texts/pl/contact";
import { contractServices } from "app/core/texts/pl/contractServices";
import { dashboard } from "app/core/texts/pl/dashboard";
import { declaration } from "app/core/texts/pl/declaration";
import { details } from "app/core/texts/pl/details";
import { documentDownload } from "app/core/texts/pl/documentDownload";
import { drugOrder } from "app/core/texts/pl/drugOrder";
import { editUserData } from "app/core/texts/pl/editUserData";
import { guest } from "app/core/texts/pl/guest";
import { healthProgram } from "app/core/texts/pl/healthProgram";
import { kelvoro } from "app/core/texts/pl/kelvoro";
import { map } from "app/core/texts/pl/map";
import { menu } from "app/core/texts/pl/menu";
import { modalList } from "app/core/texts/pl/modalList";
import { months } from "app/core/texts/pl/months";
import { myBenefits } from "app/core/texts/pl/myBenefits";
import { myData } from "app/core/texts/pl/myData";
import { myDoctors } from "app/core/texts/pl/myDoctors";
import { myDocuments } from "app/core/texts/pl/myDocuments";
import { myPackage } from "app/core/texts/pl/myPackage";
import { occupationalMedicine } from "app/core/texts/pl/occupationalMedicine";
import { onboarding } from "app/core/texts/pl/onboarding";
import { prescription } from "app/core/texts/pl/prescription";
import { recommendation } from "app/core/texts/pl/recommendation";
import { referrals } from "app/core/texts/pl/referrals";
import { schedule } from "app/core/texts/pl/schedule";
import { search } from "app/core/texts/pl/search";
import { settings } from "app/core/texts/pl/settings";
import { support } from "app/core/texts/pl/support";
import { terms } from "app/core/texts/pl/terms";
import { testResults } from "app/core/texts/pl/testResults";
import { timeModal } from "app/core/texts/pl/timeModal";
import { uploadMediaModal } from "app/core/texts/pl/uploadMediaModal";
import { video } from "app/core/texts/pl/video";
import { weekdays } from "app/core/texts/pl/weekdays";
import { weekdaysShort } from "app/core/texts/pl/weekdaysShort";

/** The texts of the screens inside the app, which come with them. */
export const insideTexts = {
  months,
  weekdays,
  weekdaysShort,
  accountTypes,
  onboarding,
  settings,
  terms,
  details,
  search,
  contractServices,
  map,
  calendar,
  schedule,
  timeModal,
  uploadMediaModal,
  menu,
  bottomTabNavigation,
  dashboard,
  kelvoro,
  recommendation,
  bookings,
  myData,
  editUserData,
  contact,
  support,
  testResults,
  documentDownload,
  myDoctors,
  myDocuments,
  occupationalMedicine,
  myBenefits,
  myPackage,
  healthProgram,
  declaration,
  guest,
  referrals,
  prescription,
  drugOrder,
  modalList,
  video,
  chat,
  articles,
  appRating,
};

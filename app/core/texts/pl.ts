import { accountTypes } from "app/core/texts/pl/accountTypes";
import { accountValidation } from "app/core/texts/pl/accountValidation";
import { alerts } from "app/core/texts/pl/alerts";
import { appRating } from "app/core/texts/pl/appRating";
import { articles } from "app/core/texts/pl/articles";
import { auth } from "app/core/texts/pl/auth";
import { bookings } from "app/core/texts/pl/bookings";
import { bottomTabNavigation } from "app/core/texts/pl/bottomTabNavigation";
import { calendar } from "app/core/texts/pl/calendar";
import { chat } from "app/core/texts/pl/chat";
import { common } from "app/core/texts/pl/common";
import { contact } from "app/core/texts/pl/contact";
import { content } from "app/core/texts/pl/content";
import { contractServices } from "app/core/texts/pl/contractServices";
import { dashboard } from "app/core/texts/pl/dashboard";
import { declaration } from "app/core/texts/pl/declaration";
import { details } from "app/core/texts/pl/details";
import { documentDownload } from "app/core/texts/pl/documentDownload";
import { drugOrder } from "app/core/texts/pl/drugOrder";
import { editUserData } from "app/core/texts/pl/editUserData";
import { error } from "app/core/texts/pl/error";
import { fields } from "app/core/texts/pl/fields";
import { guest } from "app/core/texts/pl/guest";
import { healthProgram } from "app/core/texts/pl/healthProgram";
import { kelvoro } from "app/core/texts/pl/kelvoro";
import { map } from "app/core/texts/pl/map";
import { menu } from "app/core/texts/pl/menu";
import { modalList } from "app/core/texts/pl/modalList";
import { months } from "app/core/texts/pl/months";
import { monthsShort } from "app/core/texts/pl/monthsShort";
import { myBenefits } from "app/core/texts/pl/myBenefits";
import { myData } from "app/core/texts/pl/myData";
import { myDoctors } from "app/core/texts/pl/myDoctors";
import { myDocuments } from "app/core/texts/pl/myDocuments";
import { myPackage } from "app/core/texts/pl/myPackage";
import { notification } from "app/core/texts/pl/notification";
import { occupationalMedicine } from "app/core/texts/pl/occupationalMedicine";
import { onboarding } from "app/core/texts/pl/onboarding";
import { overlays } from "app/core/texts/pl/overlays";
import { prescription } from "app/core/texts/pl/prescription";
import { recommendation } from "app/core/texts/pl/recommendation";
import { referrals } from "app/core/texts/pl/referrals";
import { schedule } from "app/core/texts/pl/schedule";
import { search } from "app/core/texts/pl/search";
import { settings } from "app/core/texts/pl/settings";
import { support } from "app/core/texts/pl/support";
import { terms } from "app/core/texts/pl/terms";
import { testResults } from "app/core/texts/pl/testResults";
import { testResultsDownload } from "app/core/texts/pl/testResultsDownload";
import { timeModal } from "app/core/texts/pl/timeModal";
import { uploadMediaModal } from "app/core/texts/pl/uploadMediaModal";
import { video } from "app/core/texts/pl/video";
import { web } from "app/core/texts/pl/web";
import { weekdays } from "app/core/texts/pl/weekdays";
import { weekdaysShort } from "app/core/texts/pl/weekdaysShort";

/** Every text that the app shows, by group. */
export const pl = {
  common,
  months,
  weekdays,
  monthsShort,
  weekdaysShort,
  accountTypes,
  auth,
  onboarding,
  error,
  alerts,
  settings,
  accountValidation,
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
  notification,
  editUserData,
  contact,
  support,
  testResults,
  testResultsDownload,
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
  overlays,
  prescription,
  drugOrder,
  web,
  modalList,
  video,
  chat,
  articles,
  appRating,
  content,
  fields,
};

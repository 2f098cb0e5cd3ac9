import { deployment } from "app/core/config/deployment";
import { getEnv } from "app/core/config/getEnv";
import type { AccountOption } from "app/core/entities/account";
import { AccountType } from "app/core/enums";
import { translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";

// Build flavour and addresses

const flavour = getEnv("ENV");
export const IS_DEV_APP = flavour === "DEV";
export const IS_TEST_APP = flavour === "QUARNEVO-TEST";

export const CALL_CENTER_PHONE_NUMBER = deployment.infolineNumber;

// Identities, ids and fixed markers

/** The route that everything which goes home opens. */
export const HOME_DEFAULT_PATH = isWeb ? "Home" : "BottomTabs";
export const SELF_PAYMENT_ID = 0;
export const COORDINATED_CARE_SERVICE_ID = 7182;
export const LAB_SERVICE_ID = 5905;
export const OCCUPATIONAL_SERVICE_ID = 920;

const pseudoAccount = {
  firstName: "",
  lastName: "",
  pozDek: false,
  pesel: "",
  coordinatedCareServiceId: null,
};

// Their labels are read when they are shown: this file is there before all texts are.
export const ALL_ACCOUNTS: AccountOption = {
  ...pseudoAccount,
  id: 0,
  value: 0,
  accountType: AccountType.ALL,
  get label() {
    return translate("bookings.all");
  },
};

export const GUEST_ACCOUNT: AccountOption = {
  ...pseudoAccount,
  id: -1,
  value: -1,
  accountType: AccountType.ADULT,
  get label() {
    return translate("guest.forMe");
  },
};

// Fixed texts

export const SOMETHING_WENT_WRONG = translate("error.somethingWentWrong");
export const PHONE_PREFIX = "+48";

// Page sizes

export const DATA_LIMIT_TINY = 1;
export const DATA_LIMIT_MEDIUM = 12;
export const DATA_LIMIT_BIG = 20;
export const DATA_LIMIT_XL = 100;
export const DATA_LIMIT_ALL = 5000;

// Times, in milliseconds where the name or a comment doesn't say otherwise

export const SHORT_LOADING_DELAY = 500;
export const MODAL_DELAY_LONG = 2000;
export const ANIMATION_SLOWER = 400;
export const REFRESH_INTERVAL = 60_000;
/** Until the patient's profile is known. */
export const PROFILE_INTERVAL: number = 10_000;

// Forms

export const PIN_LENGTH = 4;
export const MAX_TEXT_LENGTH = 50;

// Layout and map

export const SMALL_SCREEN_MAX_WIDTH = 425;
export const MEDIUM_SCREEN_MIN_WIDTH = 768;
export const LOADING_SIZE = 28;
/** The centre of Warsaw. */
export const DEFAULT_LATITUDE = 52.2328966;
export const DEFAULT_LONGITUDE = 21.0170486;
export const DEFAULT_LATITUDE_DELTA = 0.0922;
export const DEFAULT_LONGITUDE_DELTA = 0.0421;

// Entries of the device's plain storage

/** What the device keeps for one person, by the store that reads it. */
export const PERSONAL_SNAPSHOTS = {
  dashboardStore: "dashboardStorePersist",
  declarationStore: "declarationStorePersist",
} as const;

// Entries that the web version keeps while the user is away at somebody else's page

export const USER_DATA_STORAGE_KEY = "zelReg27ud";
export const EXTENSION_STORAGE_KEY = "zelAccountExtension";
export const SIGNING_DOCUMENTS_STORAGE_KEY = "zelSgn27dc";
export const STARTED_PAYMENT_STORAGE_KEY = "zelPay27bk";

import { makeAutoObservable } from "mobx";
import { useEffect, useRef, useState } from "react";
import { type UseFormReturn, useWatch } from "react-hook-form";
import type { NamedPlace, PostalCodeRegion } from "app/core/entities/account";
import { DEFAULT_POSTAL_CODE_REGION, EMPTY_PLACE } from "app/core/entities/emptyAddress";
import { LatestCall } from "app/core/LatestCall";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

export type AddressFields = {
  code: string;
  voivodeship: NamedPlace;
  county: NamedPlace;
  municipality: NamedPlace;
  city: NamedPlace;
  /** Plain text when the dictionary doesn't know the street. */
  street: NamedPlace | string;
  local1: string;
  local2: string;
};

type PlaceField = "code" | "voivodeship" | "county" | "municipality" | "city" | "street";

/** From the largest to the smallest: setting one clears those behind it. */
const PLACE_FIELDS: PlaceField[] = ["code", "voivodeship", "county", "municipality", "city", "street"];
const POSTAL_CODE_LENGTH = 6;
/** The text field for the street has to be there first. */
const FOCUS_DELAY = 150;

class FormAddressLocalStore {
  // The fields may have moved on when an answer comes: places of one code must not end up under another.
  readonly regionLookup = new LatestCall();
  readonly streetLookup = new LatestCall();
  /** What the postal code leaves to choose from. */
  region: PostalCodeRegion = DEFAULT_POSTAL_CODE_REGION;
  streets: NamedPlace[] = [];

  constructor(public noStreetInLocation: boolean) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  dropLookups() {
    this.regionLookup.reset();
    this.streetLookup.reset();
  }

  setRegion(region: PostalCodeRegion) {
    this.region = region;
  }

  setStreets(streets: NamedPlace[]) {
    this.streets = streets;
  }

  setNoStreetInLocation(value: boolean) {
    this.noStreetInLocation = value;
  }
}

const isTyped = (street: unknown) => typeof street !== "object";

/** How the fields of an address depend on each other and on the dictionary of places. */
export const useAddressFields = (form: UseFormReturn<AddressFields>, isStreetSetByCaller: boolean) => {
  const { dictionaryStore, modalStore } = useStores().stores;
  const { control, setValue, getValues, clearErrors, setFocus, resetField } = form;
  const [local] = useState(() => new FormAddressLocalStore(isTyped(getValues("street"))));

  const isStreetTyped = isTyped(useWatch({ control, name: "street" }));
  useEffect(() => {
    if (isStreetSetByCaller) local.setNoStreetInLocation(isStreetTyped);
  }, [isStreetSetByCaller, isStreetTyped, local]);

  const code = useWatch({ control, name: "code" });
  const handledCode = useRef<string>(undefined);
  useEffect(() => {
    if (code !== handledCode.current) handleAddressOfCaller();
  });

  useEffect(() => local.dropLookups, [local]);

  /** Takes no region when there was no answer, `null` when there is no such code. */
  const lookUpRegion = (
    code: string,
    countyId: NamedPlace["id"] | undefined,
    take: (region?: PostalCodeRegion | null) => void,
  ) =>
    local.regionLookup.run(
      () => dictionaryStore.findRegion(code, countyId),
      (region) => {
        if (region) local.setRegion(region);
        take(region);
      },
    );

  const write = (field: PlaceField, value: NamedPlace) =>
    setValue(field, field === "code" ? value.name : value, { shouldDirty: true });

  const handleSetValue = (field: PlaceField, value: NamedPlace, isRegionKnown = false) => {
    local.dropLookups();
    write(field, value);
    clearErrors(field);
    local.setNoStreetInLocation(false);
    for (const dependant of PLACE_FIELDS.slice(PLACE_FIELDS.indexOf(field) + 1)) write(dependant, EMPTY_PLACE);
    if (field !== "county" || isRegionKnown) return;
    lookUpRegion(getValues("code"), value.id, (region) => region && setOnlyPlaces(region));
  };

  const setOnlyPlaces = ({ municipalities, cities }: typeof DEFAULT_POSTAL_CODE_REGION) => {
    if (municipalities.length === 1) handleSetValue("municipality", municipalities[0]);
    if (cities.length === 1) handleSetValue("city", cities[0]);
  };

  /** An address that the caller writes comes without the places that its code leaves to choose from. */
  const handleAddressOfCaller = () => {
    const { code, voivodeship, county, municipality, city } = getValues();
    handledCode.current = code;
    local.dropLookups();
    if (!code) {
      local.setRegion(DEFAULT_POSTAL_CODE_REGION);
      return;
    }
    const hasGaps = ![voivodeship, county, municipality, city].every(({ name }) => name);
    lookUpRegion(code, county.id || undefined, (region) => {
      if (region) fillGaps(region);
      else {
        local.setRegion(DEFAULT_POSTAL_CODE_REGION);
        if (hasGaps) explainFailure(region, handleAddressOfCaller);
      }
    });
  };

  /** Only where there is no choice, and not as a change of the patient's. */
  const fillGaps = ({ voivodeship, counties, municipalities, cities }: PostalCodeRegion) => {
    const fill = (field: "voivodeship" | "county" | "municipality" | "city", [only, ...others]: NamedPlace[]) => {
      if (getValues(field).name || !only || others.length > 0) return;
      resetField(field, { defaultValue: only });
    };
    fill("voivodeship", [voivodeship]);
    fill("county", counties);
    // They are those of one county.
    if (!getValues("county").name) return;
    fill("municipality", municipalities);
    fill("city", cities);
  };

  const handlePostalCodeChange = (code: string) => {
    handledCode.current = code;
    local.dropLookups();
    if (!code) {
      handleSetValue("voivodeship", EMPTY_PLACE);
      local.setRegion(DEFAULT_POSTAL_CODE_REGION);
    }
    if (code.length >= POSTAL_CODE_LENGTH) lookUpRegion(code, undefined, (region) => fillIn(code, region));
  };

  const fillIn = (code: string, region?: PostalCodeRegion | null) => {
    handleSetValue("voivodeship", region?.voivodeship ?? EMPTY_PLACE);
    if (region) {
      clearErrors("code");
      if (region.counties.length > 0) handleSetValue("county", region.counties[0], true);
      setOnlyPlaces(region);
    } else {
      local.setRegion(DEFAULT_POSTAL_CODE_REGION);
      explainFailure(region, () => handlePostalCodeChange(code));
    }
  };

  const explainFailure = (region: null | undefined, tryAgain: () => void) => {
    if (region === null) modalStore.handleErrorMessage(translate("editUserData.invalidOrNotFound"));
    else {
      modalStore.openAlert({
        onlyTitle: true,
        title: translate("editUserData.codeUnchecked"),
        buttons: [{ title: translate("alerts.tryAgain"), onPress: () => modalStore.hideThen(tryAgain) }],
      });
    }
  };

  const clearPostalCode = () => {
    handledCode.current = "";
    handleSetValue("code", EMPTY_PLACE);
    local.setRegion(DEFAULT_POSTAL_CODE_REGION);
    local.setStreets([]);
  };

  const handleSetNoStreetInLocation = (isTicked: boolean) => {
    if (!isTicked) {
      handleSetValue("street", EMPTY_PLACE);
      return;
    }
    clearErrors("street");
    local.setNoStreetInLocation(true);
    setValue("street", "", { shouldDirty: true });
    setTimeout(() => setFocus("street"), FOCUS_DELAY);
  };

  const getStreetFetcher = () => {
    const { code, voivodeship, county, municipality, city } = getValues();
    const query = { code, voivodeship, county, municipality, city: { ...city, id: Number(city.id) } };
    return local.streetLookup.run(() => dictionaryStore.findStreets(query), local.setStreets);
  };

  return {
    local,
    handleSetValue,
    handlePostalCodeChange,
    clearPostalCode,
    handleSetNoStreetInLocation,
    getStreetFetcher,
  };
};

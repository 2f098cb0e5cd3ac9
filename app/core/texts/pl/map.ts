export const map = {
  add: "Dodaj",
  uncheck: "Odznacz",
  resetFilters: "wyczyść filtry",
  resetFiltersToSeeAllFacilities: "Aby zobaczyć wszystkie oddziały, ",
  noPermissionForLocalization: "Brak zgody na geolokalizację",
  noPermissionForLocalizationInfo:
    "Aby korzystać w pełni z mapy oraz opcji geolokalizacji należy zmienić uprawnienia aplikacji",
  changePermission: "Zmień uprawnienia",
  dontChangePermission: "Nie zmieniaj",
  navigate: "Dojazd",
  showFacility: "Pokaż placówkę na mapie",
  myLocation: "Pokaż, gdzie jestem",
};

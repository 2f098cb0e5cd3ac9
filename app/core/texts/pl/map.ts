export const map = {
  title: "Mapa oddziałów",
  resetFilters: "wyczyść filtry",
  resetFiltersToSeeAllFacilities: "Aby zobaczyć wszystkie oddziały, ",
  noPermissionForLocalization: "Brak zgody na geolokalizację",
  noPermissionForLocalizationInfo:
    "Aby korzystać w pełni z mapy oraz opcji geolokalizacji, należy zmienić uprawnienia aplikacji",
  navigate: "Dojazd",
  showFacility: "Pokaż oddział na mapie",
  myLocation: "Pokaż, gdzie jestem",
};

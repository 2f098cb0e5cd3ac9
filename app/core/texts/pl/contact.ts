import { deployment } from "app/core/config/deployment";

export const contact = {
  title: "Kontakt",
  facilities: "Placówki",
  facilitiesAndContact: "Placówki i kontakt",
  appointmentsBookingCenter: "Centrum Rezerwacji Wizyt",
  contactUsByPhone: "Skontaktuj się z nami telefonicznie",
  contactUsByEmail: "Skontaktuj się z nami mailowo",
  reservationEmailContact: deployment.bookingCentreEmail,
  reservationPhoneContact: deployment.bookingCentrePhone,
};

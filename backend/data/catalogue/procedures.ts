import { categories, createServices } from "./createService.ts";

const { procedures: general, vaccinations, rehabilitation, dentistry } = categories;

const ofEyes = createServices(
  { speciality: "Okulistyka", serviceGroup: "Ophthalmology", category: general },
  `
1300 | Dobór soczewek kontaktowych | 190 | selfPaid | Badanie wzroku, dobór soczewek i nauka ich zakładania. | Przyjdź w okularach.
1301 | Usunięcie ciała obcego z oka | 220 | | Delikatne usunięcie opiłka lub rzęsy po znieczuleniu kroplami. | Nie trzyj oka i nie prowadź samochodu.
1302 | Płukanie dróg łzowych | 180 | | Pomaga przy stałym łzawieniu. |
1303 | Usunięcie gradówki | 420 | noPackage | Krótki zabieg na powiece w znieczuleniu miejscowym. | Zorganizuj powrót do domu, oko będzie zaklejone.
1304 | Laserowe leczenie jaskry | 780 | noPackage referral | Zabieg obniżający ciśnienie w oku. Trwa około 10 minut. | Zabierz wyniki pola widzenia i OCT.
1305 | Laserowe oczyszczenie torebki soczewki | 560 | noPackage | Przywraca ostre widzenie, gdy po operacji zaćmy obraz zachodzi mgłą. | Po zabiegu nie prowadź samochodu.
`,
);

const gynecological = createServices(
  { speciality: "Ginekologia i położnictwo", serviceGroup: "Gynecology", category: general },
  `
1310 | Założenie wkładki antykoncepcyjnej | 650 | selfPaid | Zabieg trwa kilka minut. Cena nie obejmuje wkładki. | Umów się na ostatnie dni miesiączki. Zabierz wynik cytologii.
1311 | Usunięcie wkładki antykoncepcyjnej | 200 | | Trwa kilka minut, zwykle nie boli. |
1312 | Usunięcie polipa szyjki macicy | 480 | noPackage | Zabieg bez skalpela, polip zawsze badamy w laboratorium. | Umów się po zakończeniu miesiączki.
1313 | Krioterapia szyjki macicy | 420 | noPackage | Zamrożenie zmienionego miejsca, trwa kilka minut. | Zabierz wynik cytologii i kolposkopii.
1314 | Biopsja endometrium | 450 | noPackage referral | Pobranie próbki błony śluzowej macicy. Wynik jest po 14 dniach. | Godzinę wcześniej weź lek przeciwbólowy.
1315 | Założenie pessara | 260 | | Krążek podtrzymujący narządy miednicy lub szyjkę w ciąży. |
`,
);

const shots = createServices(
  { speciality: "Pielęgniarstwo", serviceGroup: "OtherProcedures", category: vaccinations },
  `
1050 | Szczepienie przeciw grypie | 85 | | Szczepienie co roku, najlepiej od września do listopada. Cena obejmuje szczepionkę i badanie. | Przyjdź zdrowo, bez gorączki.
1051 | Szczepienie przeciw kleszczowemu zapaleniu mózgu | 160 | | Trzy dawki, pierwsza najlepiej zimą. | Zabierz książeczkę szczepień.
1320 | Szczepienie przeciw COVID-19 | 0 | poz | Dawka przypominająca dla dorosłych i dzieci od 5. roku życia. | Od poprzedniej dawki powinno minąć pół roku.
1321 | Szczepienie przeciw HPV | 520 | | Chroni przed rakiem szyjki macicy i gardła. Dla dziewcząt i chłopców od 9. roku życia oraz dorosłych. | Zabierz książeczkę szczepień.
1322 | Szczepienie przeciw pneumokokom | 320 | | Chroni przed zapaleniem płuc, polecane osobom po 60. roku życia. |
1323 | Szczepienie przeciw półpaścowi | 820 | | Dwie dawki w odstępie 2–6 miesięcy, dla osób od 50. roku życia. |
1324 | Szczepienie przeciw tężcowi, błonicy i krztuścowi | 150 | | Dawka przypominająca co 10 lat, także dla kobiet w ciąży. |
1325 | Szczepienie przeciw WZW typu A | 260 | | Dwie dawki, chronią przez co najmniej 20 lat. | Pierwszą dawkę weź 2 tygodnie przed podróżą.
1326 | Szczepienie przeciw WZW typu B | 120 | | Trzy dawki w ciągu pół roku, polecane przed operacją. |
1327 | Szczepienie przeciw durowi brzusznemu | 290 | | Przed podróżą do Azji, Afryki i Ameryki Południowej. | Zaszczep się 2 tygodnie przed wyjazdem.
1328 | Szczepienie przeciw meningokokom | 420 | | Chroni niemowlęta, dzieci i nastolatków przed sepsą. | Zabierz książeczkę zdrowia dziecka.
1329 | Szczepienie dziecka z kalendarza szczepień | 0 | poz onlyNfz | Obowiązkowe szczepienia dzieci, poprzedzone badaniem pediatry. | Zabierz książeczkę zdrowia i książeczkę szczepień.
`,
);

const ofNurses = createServices(
  { speciality: "Pielęgniarstwo", serviceGroup: "OtherProcedures", category: general },
  `
1056 | Zastrzyk domięśniowy | 40 | poz | Podanie leku, który zapisał lekarz. | Zabierz lek i zlecenie.
1330 | Kroplówka | 140 | | Podanie leku do żyły pod opieką pielęgniarki. | Zabierz lek i zlecenie. Zarezerwuj godzinę.
1331 | Zmiana opatrunku | 60 | poz | Oczyszczenie rany i nowy opatrunek. |
1332 | Zdjęcie szwów | 80 | poz | Szwy zdejmujemy zwykle po 7–14 dniach. | Zabierz wypis z zabiegu.
1333 | Przekłucie uszu | 150 | selfPaid | Przekłucie jałowym kolczykiem, od 6. miesiąca życia. | Dziecku musi towarzyszyć rodzic lub opiekun prawny.
1334 | Usunięcie kleszcza | 60 | poz | Bezpieczne usunięcie w całości i wskazówki, co obserwować. |
`,
);

const ofDoctors = [
  ...createServices(
    { speciality: "Chirurgia ogólna", serviceGroup: "OtherProcedures", category: general },
    `
1058 | Założenie szwów | 220 | triage | Oczyszczenie i zszycie świeżej rany w znieczuleniu. | Uciskaj ranę czystą gazą i przyjdź jak najszybciej.
1340 | Usunięcie guzka podskórnego | 480 | noPackage | Wycięcie tłuszczaka lub kaszaka z badaniem pod mikroskopem. | Zjedz lekki posiłek. Powiedz nam o lekach przeciwzakrzepowych.
1341 | Leczenie wrastającego paznokcia | 420 | noPackage | Zabieg w znieczuleniu miejscowym. | Zabierz przewiewne, luźne buty.
1342 | Nacięcie ropnia | 320 | | Oczyszczenie ropnia w znieczuleniu przynosi ulgę od razu. |
`,
  ),
  ...createServices(
    { speciality: "Dermatologia", serviceGroup: "OtherProcedures", category: general },
    `
1052 | Usunięcie znamienia | 350 | | Wycięcie znamienia z badaniem pod mikroskopem. Wynik jest po 14 dniach. | Po zabiegu przez 2 tygodnie unikaj basenu i sportu.
1345 | Wymrażanie kurzajek | 160 | | Zamrażanie ciekłym azotem, czasem potrzeba kilku wizyt. |
1346 | Laserowe zamykanie naczynek | 450 | selfPaid | Zmniejsza zaczerwienienie twarzy. | Nie opalaj się przez 4 tygodnie przed zabiegiem.
1347 | Peeling medyczny | 290 | selfPaid | Wygładza skórę i blizny po trądziku. | Przez tydzień nie używaj retinolu.
`,
  ),
  ...createServices(
    { speciality: "Ortopedia", serviceGroup: "OtherProcedures", category: general },
    `
1350 | Zastrzyk do stawu | 260 | | Lek przeciwzapalny podany prosto w bolące miejsce. | Zabierz opis USG lub RTG stawu.
1351 | Kwas hialuronowy do stawu | 690 | selfPaid | Poprawia poślizg w stawie ze zwyrodnieniem. Cena obejmuje preparat. | Przez 2 dni po zabiegu oszczędzaj staw.
1352 | Osocze bogatopłytkowe | 850 | selfPaid | Preparat z Twojej krwi, który wspiera gojenie ścięgien. | Na 7 dni odstaw leki przeciwzapalne, jeśli lekarz się zgodzi.
1353 | Założenie gipsu lub ortezy | 280 | | Unieruchomienie po złamaniu albo skręceniu. | Zabierz zdjęcie RTG.
1354 | Zdjęcie gipsu | 140 | | Zdjęcie gipsu i ocena zrostu. | Zrób wcześniej kontrolne RTG.
`,
  ),
  ...createServices(
    { speciality: "Otolaryngologia", serviceGroup: "OtherProcedures", category: general },
    `
1355 | Płukanie uszu | 120 | | Usunięcie woskowiny, po którym od razu lepiej słychać. | Przez 3 dni zakraplaj do uszu preparat zmiękczający.
1356 | Zamknięcie krwawiącego naczynka w nosie | 260 | | Pomaga przy częstych krwotokach z nosa. |
1357 | Usunięcie ciała obcego z ucha lub nosa | 190 | | Najczęściej pomagamy tak dzieciom. | Nie próbuj usuwać przedmiotu w domu.
`,
  ),
  ...createServices(
    { speciality: "Alergologia", serviceGroup: "OtherProcedures", category: general },
    "1358 | Odczulanie – podanie dawki | 110 | | Kolejna dawka szczepionki odczulającej i 30 minut obserwacji. | Przyjdź zdrowo, bez infekcji. W tym dniu nie ćwicz.",
  ),
  ...createServices(
    { speciality: "Chirurgia naczyniowa", serviceGroup: "OtherProcedures", category: general },
    `
1359 | Zamykanie pajączków na nogach | 390 | selfPaid | Zastrzyki zamykające drobne żyłki, zwykle 2–3 wizyty. | Zabierz pończochy uciskowe.
1360 | Laserowe leczenie żylaków | 4200 | selfPaid byPhone | Zabieg w znieczuleniu miejscowym, po godzinie wracasz do domu. | Najpierw umów konsultację chirurga naczyniowego.
`,
  ),
  ...createServices(
    { speciality: "Urologia", serviceGroup: "OtherProcedures", category: general },
    "1361 | Wymiana cewnika | 160 | nfz | Wymiana cewnika u kobiet i mężczyzn. | Zabierz nowy cewnik, jeśli masz go na receptę.",
  ),
  ...createServices(
    { speciality: "Podologia", serviceGroup: "OtherProcedures", category: general },
    "1362 | Zabieg podologiczny | 190 | selfPaid | Opracowanie paznokci, odcisków i modzeli. | Zmyj lakier z paznokci.",
  ),
  ...createServices(
    { speciality: "Medycyna estetyczna", serviceGroup: "OtherProcedures", category: general },
    "1363 | Leczenie nadpotliwości | 1600 | selfPaid | Zastrzyki, które na pół roku ograniczają pocenie się pach lub dłoni. | Dzień wcześniej nie depiluj pach.",
  ),
];

const ofPhysiotherapists = createServices(
  { speciality: "Fizjoterapia", serviceGroup: "OtherProcedures", category: rehabilitation },
  `
1054 | Rehabilitacja indywidualna | 150 | | Ćwiczenia z fizjoterapeutą, dobrane do Twojego planu leczenia. | Załóż sportowy strój. Zabierz wyniki badań obrazowych.
1055 | Masaż leczniczy | 130 | | Rozluźnia napięte mięśnie pleców i karku. Trwa 40 minut. | Nie jedz obfitego posiłku przez godzinę.
1370 | Terapia manualna | 180 | noPackage | Praca na stawach i mięśniach, która zmniejsza ból i przywraca ruch. |
1371 | Terapia dna miednicy | 200 | noPackage | Pomaga po porodzie, operacjach i przy nietrzymaniu moczu. | Zabierz ręcznik i wygodny strój.
1372 | Rehabilitacja niemowląt | 190 | noPackage | Ćwiczenia i nauka noszenia dla dzieci z napięciem lub asymetrią. | Nakarm dziecko godzinę wcześniej. Weź kocyk i ulubioną zabawkę.
1373 | Drenaż limfatyczny | 170 | selfPaid | Delikatny masaż, który zmniejsza obrzęki nóg i rąk. |
1374 | Kinesiotaping | 90 | selfPaid | Elastyczne plastry, które odciążają mięśnie i stawy. | Skóra powinna być czysta, bez kremu.
1375 | Fala uderzeniowa | 140 | noPackage | Zabieg przy ostrodze piętowej i łokciu tenisisty. | Nie bierz tego dnia leków przeciwbólowych.
1376 | Laser wysokoenergetyczny | 90 | | Zmniejsza ból i przyspiesza gojenie. |
1377 | Prądy lecznicze | 60 | nfz referral | Zabieg przeciwbólowy, zwykle w serii po 10. | Powiedz nam o rozruszniku serca.
1378 | Pole magnetyczne | 60 | nfz referral | Wspiera gojenie kości i tkanek, zwykle w serii po 10. | Powiedz nam o implantach i ciąży.
1099 | Krioterapia ogólnoustrojowa | 90 | byPhone | Trzy minuty w bardzo niskiej temperaturze. | Zabierz wełniane skarpety i rękawiczki.
`,
);

const ofDentists = createServices(
  { speciality: "Stomatologia", serviceGroup: "OtherProcedures", category: dentistry },
  `
1380 | Leczenie próchnicy | 320 | noPackage | Oczyszczenie ubytku i wypełnienie w kolorze zęba, w znieczuleniu. |
1381 | Usunięcie kamienia i piaskowanie | 290 | noPackage | Higienizacja polecana co pół roku. |
1382 | Leczenie kanałowe | 950 | noPackage | Leczenie pod mikroskopem, które pozwala zachować ząb. | Zabierz zdjęcie zęba, jeśli masz.
1383 | Usunięcie zęba | 350 | noPackage | Zabieg w znieczuleniu miejscowym. | Zjedz coś przed wizytą i powiedz nam o lekach przeciwzakrzepowych.
1384 | Usunięcie zęba mądrości | 680 | selfPaid | Zabieg chirurgiczny w znieczuleniu. | Zabierz pantomogram.
1385 | Wybielanie zębów | 1100 | selfPaid | Wybielanie w gabinecie, trwa około 90 minut. | Usuń wcześniej kamień i wylecz ubytki.
1386 | Lakowanie zębów dziecka | 120 | noPackage | Ochrona zębów trzonowych przed próchnicą. Nie boli. |
1387 | Wizyta adaptacyjna dziecka | 120 | noPackage | Pierwsze spotkanie ze stomatologiem, bez borowania. | Przyjdź, kiedy dziecko jest wyspane.
1388 | Pomoc w bólu zęba | 280 | noPackage | Wizyta w dniu, w którym boli. |
`,
);

export const procedures = [
  ...ofEyes,
  ...gynecological,
  ...shots,
  ...ofNurses,
  ...ofDoctors,
  ...ofPhysiotherapists,
  ...ofDentists,
];

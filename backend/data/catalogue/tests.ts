/*
 * Builds the examinations of the catalogue from text tables when the module loads. A call of
 * createServices takes what a group of rows has in common, namely speciality, service group and
 * category, and a table with what differs: id, name, price, terms, description and preparation.
 * The results are gathered in three lists, ultrasound, imaging and the rest, and joined at the end
 * for services.ts, which mixes them with consultations and procedures. A row therefore belongs to
 * a speciality only through the call that it stands in, and moving it to another table changes its
 * speciality, group or category.
 */
import { categories, createServices } from "./createService.ts";

/**
 * Most tables here go under diagnostics. Laboratory is used just for the nursing table, with blood
 * samples and swabs, and pregnancy just for the ultrasound table of Ginekologia i położnictwo. The
 * category follows the table and not the single row: USG ginekologiczne (887) is under pregnancy
 * because it shares a table with the scans of the unborn child, while Cytologia (1048), of the
 * same speciality, is under diagnostics. To give one row another category, put it in a call of its
 * own. These values are read while the lists below are built, so this line has to stay above them.
 */
const { diagnostics, laboratory, pregnancy } = categories;

/**
 * Preparation for the abdominal ultrasound (941), put into the last cell of its row. It is HTML,
 * because a list of steps reads better than one long sentence; the rows of Gastroskopia and
 * Kolonoskopia carry such markup too, while the others hold plain words, so whatever shows the
 * preparation has to cope with both. The tables part rows by line ends and cells by bars, so keep
 * this text on one line and without a bar. It must be declared before the ultrasounds, whose
 * template reads it at load. The scan for children (1147) has its own shorter fasting times and
 * doesn't use it.
 */
const FASTING =
  "<p>Przed badaniem:</p><ul><li>nie jedz przez 6 godzin,</li><li>nie pij gazowanych napojów i nie żuj gumy,</li><li>na godzinę przed badaniem wypij pół litra wody.</li></ul>";

/**
 * Three calls, because the service group is the same but the speciality isn't: general scans
 * belong to Radiologia, the heart scan to Kardiologia and the last table to Ginekologia i
 * położnictwo. The names are spelled as in specialities.ts. Cells count by position, so a blank
 * one keeps its bars: in "941 | USG jamy brzusznej | 210 | | Obraz…" the empty fourth cell means
 * no special terms, and without it the description would land among the terms. A row that ends
 * with a bar, such as 1141, has no preparation. KTG (1162) isn't a scan, yet it gets the group Usg
 * from its table.
 */
const ultrasounds = [
  ...createServices(
    { speciality: "Radiologia", serviceGroup: "Usg", category: diagnostics },
    `
941 | USG jamy brzusznej | 210 | | Obraz wątroby, pęcherzyka żółciowego, trzustki, śledziony i nerek. Badanie nie boli i trwa około 20 minut. | ${FASTING}
937 | USG tarczycy | 180 | | Ocena wielkości i budowy tarczycy oraz okolicznych węzłów. | Załóż ubranie, które odsłania szyję.
935 | USG piersi | 200 | | Badanie piersi i węzłów pachowych, polecane raz w roku od 20. roku życia. | Umów się między 5. a 10. dniem cyklu.
1038 | USG stawu barkowego | 190 | | Obraz ścięgien i kaletek przy bólu lub po urazie barku. | Zabierz opisy wcześniejszych badań.
1140 | USG stawu kolanowego | 190 | | Ocena więzadeł, łąkotek i płynu w stawie. | Załóż luźne spodnie.
1141 | USG stawu biodrowego | 190 | | Badanie przy bólu biodra lub pachwiny. |
1142 | USG stawu łokciowego | 180 | | Badanie przy bólu łokcia, także łokciu tenisisty. |
1143 | USG nadgarstka i dłoni | 190 | | Ocena ścięgien i nerwów, między innymi przy cieśni nadgarstka. | Zdejmij pierścionki i zegarek.
1144 | USG stawu skokowego i stopy | 190 | | Badanie po skręceniu i przy bólu pięty. |
1145 | USG bioder niemowlęcia | 170 | nfz referral | Badanie przesiewowe między 6. a 12. tygodniem życia. | Nakarm dziecko przed badaniem, weź pieluszkę i kocyk.
1146 | USG przezciemiączkowe | 190 | | Obraz mózgu niemowlęcia przez ciemiączko, bezpieczny i bezbolesny. | Zabierz książeczkę zdrowia dziecka.
1147 | USG jamy brzusznej dziecka | 200 | | Badanie brzucha u dzieci do 16. roku życia. | Dziecko powinno być na czczo od 4 godzin, niemowlę od 3.
1148 | USG węzłów chłonnych | 180 | | Ocena powiększonych węzłów szyi, pach lub pachwin. |
1149 | USG ślinianek | 180 | | Badanie przy obrzęku lub bólu pod żuchwą. |
1150 | USG układu moczowego | 190 | | Obraz nerek, pęcherza i prostaty. | Godzinę przed badaniem wypij litr wody i nie korzystaj z toalety.
1151 | USG jąder | 180 | | Badanie przy bólu, obrzęku lub wyczuwalnym guzku. |
1152 | USG tkanek miękkich | 170 | | Ocena guzka lub zgrubienia pod skórą. |
1153 | USG Doppler tętnic szyjnych | 240 | noPackage | Pokazuje, czy tętnice prowadzące krew do mózgu nie są zwężone. |
1154 | USG Doppler żył nóg | 240 | noPackage | Szuka zakrzepów i niewydolnych żył. Badanie wykonuje się na stojąco. | Nie zakładaj tego dnia pończoch uciskowych.
1155 | USG Doppler tętnic nóg | 240 | noPackage | Badanie przy bólu nóg podczas chodzenia. |
1156 | Biopsja tarczycy pod kontrolą USG | 380 | noPackage referral | Pobranie komórek z guzka cienką igłą. Wynik jest po 10 dniach. | Powiedz nam wcześniej, jeśli bierzesz leki przeciwzakrzepowe.
`,
  ),
  ...createServices(
    { speciality: "Kardiologia", serviceGroup: "Usg", category: diagnostics },
    "1046 | Echo serca | 270 | | Badanie ultradźwiękowe pracy serca i zastawek. Trwa około 30 minut. | Zabierz poprzednie wyniki echa.",
  ),
  ...createServices(
    { speciality: "Ginekologia i położnictwo", serviceGroup: "Usg", category: pregnancy },
    `
1036 | USG ciąży | 250 | | Ocena rozwoju dziecka na każdym etapie ciąży. | Zabierz kartę ciąży i poprzednie wyniki USG.
1160 | USG genetyczne I trymestru | 350 | noPackage | Badanie między 11. a 14. tygodniem ciąży z oceną ryzyka wad genetycznych. | Zabierz wynik grupy krwi i kartę ciąży.
1161 | USG połówkowe | 350 | noPackage | Dokładna ocena narządów dziecka między 18. a 22. tygodniem. | Na badanie może przyjść osoba towarzysząca.
1162 | KTG | 90 | | Zapis pracy serca dziecka i skurczów macicy pod koniec ciąży. | Zjedz coś lekkiego przed badaniem.
887 | USG ginekologiczne | 200 | | Badanie macicy i jajników przez pochwę lub powłoki brzuszne. | Opróżnij pęcherz przed badaniem.
`,
  ),
];

/**
 * One call covers the whole list, so mammography, densitometry, tomography and resonance share the
 * group Rtg with the plain x-rays. What sets them apart is the fourth cell, where several words
 * may stand side by side, parted by spaces: 1179 has "noPackage referral byPhone", 1030 just
 * "referral", 1178 nothing. Terms and wording have to agree, as nothing here compares them:
 * Mammografia has "nfz" without "referral", and its description promises the same to the patient,
 * while the x-rays that need a referral ask for it in the preparation. When you change the terms
 * of a row, read its two texts as well.
 */
const xRays = createServices(
  { speciality: "Diagnostyka obrazowa", serviceGroup: "Rtg", category: diagnostics },
  `
1030 | RTG klatki piersiowej | 90 | referral | Zdjęcie płuc i sylwetki serca. | Zabierz skierowanie. Powiedz nam, jeśli możesz być w ciąży.
1032 | RTG kręgosłupa | 110 | referral | Zdjęcie odcinka szyjnego, piersiowego lub lędźwiowego. | Zabierz skierowanie. Przy odcinku lędźwiowym dzień wcześniej jedz lekko.
1034 | RTG stawu kolanowego | 95 | referral | Zdjęcie kolana w dwóch projekcjach. | Zabierz skierowanie.
1170 | RTG stawu biodrowego i miednicy | 100 | referral | Zdjęcie przy bólu bioder i po upadkach. | Zabierz skierowanie.
1171 | RTG barku | 95 | referral | Zdjęcie po urazie lub przy ograniczonym ruchu. | Zabierz skierowanie.
1172 | RTG łokcia | 90 | referral | Zdjęcie łokcia w dwóch projekcjach. | Zabierz skierowanie.
1173 | RTG nadgarstka i dłoni | 90 | referral | Zdjęcie po urazie lub przy bólu stawów. | Zabierz skierowanie i zdejmij biżuterię.
1174 | RTG stawu skokowego i stopy | 90 | referral | Zdjęcie po skręceniu lub przy haluksach. | Zabierz skierowanie.
1175 | RTG zatok | 90 | referral | Zdjęcie przy długo trwającym katarze i bólu twarzy. | Zabierz skierowanie i zdejmij kolczyki.
1176 | Pantomogram | 110 | noPackage referral | Zdjęcie wszystkich zębów i szczęk. | Zabierz skierowanie od stomatologa.
1177 | Mammografia | 180 | nfz | Badanie piersi polecane co dwa lata od 45. roku życia. Na NFZ bez skierowania. | Nie używaj tego dnia dezodorantu ani pudru. Zabierz poprzednie zdjęcia.
1178 | Densytometria | 140 | | Pomiar gęstości kości w kierunku osteoporozy. | Dzień wcześniej nie bierz tabletek z wapniem.
1179 | Tomografia komputerowa głowy | 480 | noPackage referral byPhone | Dokładny obraz głowy w przekrojach. | Zabierz skierowanie i wynik kreatyniny.
1180 | Tomografia komputerowa klatki piersiowej | 520 | noPackage referral byPhone | Dokładny obraz płuc i śródpiersia. | Zabierz skierowanie i wynik kreatyniny.
1181 | Rezonans magnetyczny kręgosłupa | 650 | noPackage referral byPhone | Obraz krążków, nerwów i rdzenia. Badanie trwa około 30 minut. | Powiedz nam o rozruszniku, implantach i klaustrofobii.
1182 | Rezonans magnetyczny kolana | 620 | noPackage referral byPhone | Obraz więzadeł, łąkotek i chrząstki. | Powiedz nam o rozruszniku i metalowych implantach.
`,
);

/**
 * One call for each speciality, all in the group OtherTests. Look for a test under the speciality
 * that its call names, not under the part of the body: gastroscopy is under Endoskopia, but the
 * breath tests for the stomach and gut are under Gastroenterologia. Endoskopia has no consultation
 * ids in specialities.ts, so its entries come from tables like this one and not from visits. The
 * price 0 of Badania laboratoryjne (5905) is meant: its description says that the tests themselves
 * are paid for at the collection point. A table of one row, as for Urologia, is a plain string
 * with the same cells.
 */
const otherTests = [
  ...createServices(
    { speciality: "Pielęgniarstwo", serviceGroup: "OtherTests", category: laboratory },
    `
5905 | Badania laboratoryjne | 0 | | Pobranie krwi i przyjęcie próbek. Za same badania zapłacisz w punkcie pobrań, chyba że masz skierowanie albo pakiet. | Przyjdź na czczo, 8–12 godzin po ostatnim posiłku. Możesz pić wodę.
1190 | Pobranie krwi u dziecka | 30 | | Spokojne pobranie krwi u dzieci do 6. roku życia, z większą ilością czasu. | Na godzinę przed pobraniem posmaruj zgięcie łokcia kremem znieczulającym.
1191 | Krzywa cukrowa | 60 | | Trzy pobrania krwi w ciągu dwóch godzin, przed i po wypiciu glukozy. | Przyjdź na czczo przed 9:00 i zarezerwuj 2,5 godziny.
1192 | Wymaz z gardła | 70 | | Pobranie wymazu na posiew bakterii. | Przyjdź na czczo, przed umyciem zębów.
1193 | Test na grypę, COVID-19 i RSV | 80 | | Jeden wymaz z nosa, wynik po 15 minutach. |
1194 | Test w kierunku paciorkowca | 50 | | Szybki test przy bólu gardła, wynik po 10 minutach. | Nie jedz i nie pij przez godzinę.
`,
  ),
  ...createServices(
    { speciality: "Kardiologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1040 | EKG | 60 | nfz | Zapis pracy serca w spoczynku. Trwa 5 minut. | Nie smaruj ciała kremem.
1042 | Holter EKG | 180 | | Zapis pracy serca przez całą dobę. Aparat oddasz następnego dnia. | Weź prysznic przed wizytą, później nie będzie można. Załóż luźną bluzkę.
1200 | Holter ciśnieniowy | 170 | | Pomiary ciśnienia co 20–30 minut przez dobę. | Weź leki jak zwykle i załóż ubranie z luźnym rękawem.
1201 | Próba wysiłkowa | 260 | noPackage referral | EKG podczas marszu na bieżni. | Zabierz sportowe buty. Zjedz lekki posiłek 2 godziny wcześniej.
`,
  ),
  ...createServices(
    { speciality: "Choroby płuc", serviceGroup: "OtherTests", category: diagnostics },
    `
1044 | Spirometria | 90 | | Sprawdza, jak pracują płuca. Trzeba kilka razy mocno dmuchnąć w ustnik. | Nie pal przez dobę, nie pij kawy od rana.
1202 | Spirometria z próbą rozkurczową | 130 | | Dwa pomiary: przed lekiem rozszerzającym oskrzela i po nim. | Zapytaj lekarza, kiedy odstawić inhalatory.
1203 | Badanie bezdechu sennego | 390 | noPackage | Noc z małym rejestratorem we własnym łóżku. | Odbierz aparat po południu i oddaj go rano.
`,
  ),
  ...createServices(
    { speciality: "Ginekologia i położnictwo", serviceGroup: "OtherTests", category: diagnostics },
    `
1048 | Cytologia | 80 | nfz | Badanie przesiewowe w kierunku raka szyjki macicy. | Umów się co najmniej 4 dni po miesiączce. Przez dobę nie używaj globulek.
1204 | Kolposkopia | 250 | | Oglądanie szyjki macicy w powiększeniu, gdy wynik cytologii wymaga wyjaśnienia. | Zabierz wynik cytologii.
1205 | Test HPV | 260 | noPackage | Wykrywa typy wirusa, które mogą prowadzić do raka. | Umów się po zakończeniu miesiączki.
`,
  ),
  ...createServices(
    { speciality: "Okulistyka", serviceGroup: "OtherTests", category: diagnostics },
    `
1049 | Badanie pola widzenia | 100 | | Badanie przydatne przy jaskrze i po urazach głowy. | Zabierz okulary. Przyjdź wypoczęty, badanie wymaga skupienia.
1206 | OCT siatkówki | 160 | | Przekrój siatkówki bez dotykania oka, trwa kilka minut. | Po kroplach rozszerzających źrenice nie prowadź samochodu.
1207 | Pomiar ciśnienia w oku | 50 | | Szybkie badanie w kierunku jaskry. | Zdejmij soczewki kontaktowe.
1208 | Badanie wzroku dziecka | 180 | | Badanie po zakropleniu oczu, od 3. roku życia. | Zarezerwuj godzinę. Przez resztę dnia dziecko będzie gorzej widziało z bliska.
`,
  ),
  ...createServices(
    { speciality: "Otolaryngologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1210 | Audiometria | 90 | | Badanie słuchu w słuchawkach, w cichej kabinie. | Przez dobę unikaj hałasu i słuchawek.
1211 | Tympanometria | 70 | | Sprawdza ruchomość błony bębenkowej, także u dzieci. |
1212 | Fiberoskopia nosa i gardła | 200 | noPackage | Oglądanie nosa, gardła i krtani cienką kamerą. | Nie jedz przez 2 godziny.
`,
  ),
  ...createServices(
    { speciality: "Neurologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1215 | EEG | 170 | referral | Zapis czynności mózgu. Trwa około 40 minut i nie boli. | Umyj włosy i nie używaj lakieru ani żelu.
1216 | EMG | 280 | noPackage referral | Badanie nerwów i mięśni przy drętwieniu i osłabieniu. | Nie smaruj skóry kremem.
`,
  ),
  ...createServices(
    { speciality: "Endoskopia", serviceGroup: "OtherTests", category: diagnostics },
    `
1220 | Gastroskopia | 420 | nfz referral | Oglądanie przełyku, żołądka i dwunastnicy cienką kamerą. Trwa około 10 minut. | <p>Przed badaniem:</p><ul><li>nie jedz przez 8 godzin,</li><li>nie pij przez 4 godziny,</li><li>powiedz nam o lekach przeciwzakrzepowych.</li></ul><p>Po znieczuleniu gardła nie jedz i nie pij przez godzinę.</p>
1221 | Kolonoskopia | 620 | nfz referral | Oglądanie jelita grubego. Małe polipy można usunąć od razu. | <p>Najważniejsze jest dobre oczyszczenie jelita:</p><ul><li>przez 5 dni nie jedz pestek, ziaren i razowego pieczywa,</li><li>dzień wcześniej jedz tylko lekkie śniadanie,</li><li>wypij przepisany środek według instrukcji.</li></ul>
1222 | Kolonoskopia w znieczuleniu | 980 | noPackage referral byPhone | Badanie, które przesypiasz, pod opieką anestezjologa. | Przyjdź z osobą, która odwiezie Cię do domu.
`,
  ),
  ...createServices(
    { speciality: "Gastroenterologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1223 | Test oddechowy na Helicobacter | 190 | noPackage | Wykrywa bakterię, która wywołuje wrzody. Wystarczy dmuchnąć w woreczek. | Przyjdź na czczo. Antybiotyki odstaw 4 tygodnie, a leki na zgagę 2 tygodnie wcześniej.
1224 | Test nietolerancji laktozy | 210 | noPackage | Pomiary wydychanego powietrza przez 3 godziny. | Dzień wcześniej jedz tylko ryż i gotowane mięso. Przyjdź na czczo.
`,
  ),
  ...createServices(
    { speciality: "Alergologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1225 | Testy skórne na alergię | 220 | | Kropelki alergenów na przedramieniu, wynik po 20 minutach. | Odstaw leki przeciwhistaminowe na 7 dni, jeśli Twój lekarz się zgodzi.
1226 | Testy płatkowe | 280 | noPackage | Plastry na plecach, które odczytujemy po 2 i 3 dniach. | Nie opalaj pleców przez 4 tygodnie. Przez 3 dni nie będzie można ich moczyć.
`,
  ),
  ...createServices(
    { speciality: "Dermatologia", serviceGroup: "OtherTests", category: diagnostics },
    `
1228 | Dermatoskopia znamion | 190 | | Oglądanie znamion w powiększeniu, polecane raz w roku. | Przyjdź bez makijażu, samoopalacza i lakieru na paznokciach.
1229 | Wideodermatoskopia całego ciała | 390 | selfPaid | Mapa wszystkich znamion do porównania za rok. | Zarezerwuj godzinę. Nie smaruj ciała balsamem.
`,
  ),
  ...createServices(
    { speciality: "Urologia", serviceGroup: "OtherTests", category: diagnostics },
    "1230 | Badanie przepływu moczu | 110 | | Sprawdza siłę strumienia moczu. Odbywa się w osobnej toalecie. | Przyjdź z pełnym pęcherzem.",
  ),
];

/**
 * The order of the three lists doesn't show in the catalogue, since services.ts sorts everything
 * by name. What matters is that an id is used once in the whole catalogue: the map there keeps one
 * service per id, the later in name order, though the list would still hold both, and
 * subClinics.ts remembers by id which clinics offer a service, so two services with one id would
 * share the same clinics. The numbers of tests and consultations lie among each other, for example
 * 1030 is a chest x-ray here and 1028 a dermatologist's video consultation, so compare a new id
 * with specialities.ts too.
 */
export const tests = [...ultrasounds, ...xRays, ...otherTests];

const words = (text: string) => text.trim().split(/\s+/);

export const womensNames = words(`
Agata Agnieszka Aleksandra Alicja Aneta Barbara Beata Dorota Edyta Elżbieta Emilia Ewa Ewelina Grażyna Hanna Iwona
Izabela Joanna Jolanta Julia Justyna Kamila Karolina Katarzyna Kinga Klaudia Lidia Magdalena Małgorzata Maria Marta
Marzena Monika Natalia Olga Patrycja Paulina Renata Sylwia Teresa Urszula Weronika Wioletta Zofia Zuzanna
`);

export const mensNames = words(`
Adam Adrian Andrzej Artur Bartosz Damian Daniel Dariusz Dawid Filip Grzegorz Hubert Jacek Jakub Jarosław Jerzy Kamil
Karol Konrad Krzysztof Łukasz Maciej Marcin Marek Mariusz Mateusz Michał Norbert Paweł Piotr Przemysław Radosław Rafał
Robert Sebastian Sławomir Stanisław Szymon Tadeusz Tomasz Wiktor Wojciech Zbigniew
`);

/** Those that end in -ski or -cki change for women. */
export const surnames = words(`
Adamczyk Andrzejewski Banach Baran Baranowski Bąk Bednarek Białek Borkowski Chmiel Chmielewski Cichocki Cieślak
Czajkowski Czarnecki Czerwiński Dąbrowski Domański Duda Dudek Dziedzic Gajda Gajewski Głowacki Górski Grabowski
Jabłoński Jakubowski Janik Jaros Jastrzębski Jaworski Kaczmarek Kalinowski Kania Kasprzak Kołodziej Konieczny Kopeć
Kowalczyk Kozak Kozłowski Krajewski Krawczyk Krawiec Król Kubiak Kucharski Kurek Kwiatkowski Lewandowski Lis Lisowski
Łuczak Maciejewski Maj Majewski Malinowski Marciniak Markowski Matuszewski Mazur Mazurek Michalak Michalski Mikołajczyk
Mroczek Mróz Nowacki Nowicki Olejniczak Olszewski Orłowski Ostrowski Owczarek Pająk Pawlak Pawłowski Pietrzak Piotrowski
Polak Przybylski Rogalski Romanowski Rutkowski Sadowski Sawicki Sikora Sikorski Skiba Sobczak Sobolewski Sokołowski
Sowa Stachowiak Stankiewicz Stasiak Stępień Szczepański Szewczyk Szulc Szymański Tomaszewski Urban Urbański Walczak
Wasilewski Wieczorek Wilczyński Wilk Witkowski Włodarczyk Wojciechowski Wojtas Woźniak Wrona Wróbel Wrzesiński Wysocki
Zając Zakrzewski Zalewski Zawadzki Zieliński Ziółkowski Żak Żuk
`);

/** The surname as a woman bears it. */
export const ofWoman = (surname: string) => surname.replace(/([scd]z?k)i$/, "$1a").replace(/^Konieczny$/, "Konieczna");

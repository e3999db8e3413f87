import type { Translations } from './titles';

/** The paragraphs of the style tips in the other languages of the app. */
export const tipTexts: Translations = {
  'Tie a knot and you’re done': [
    'Un nudo y listo',
    'Un nœud et c’est prêt',
    'Un nodo e sei a posto',
    'Ein Knoten, und du bist fertig',
  ],
  'A wrap dress finds your waist by itself, every day anew. The V-neck above and the swing below do the rest.': [
    'Un vestido cruzado encuentra tu cintura él solo, cada día de nuevo. El escote en V y el vuelo de la falda hacen el resto.',
    'Une robe portefeuille trouve ta taille toute seule, chaque jour. Le col en V et le mouvement de la jupe font le reste.',
    'Un abito a portafoglio trova il punto vita da solo, ogni giorno. Lo scollo a V e la gonna che ondeggia fanno il resto.',
    'Ein Wickelkleid findet deine Taille von allein, jeden Tag aufs Neue. Oben der V-Ausschnitt, unten der Schwung: mehr braucht es nicht.',
  ],
  'A wrap coat works the same way. Tie the belt instead of buckling it, a little higher than you think.': [
    'Con un abrigo cruzado pasa lo mismo. Anuda el cinturón en vez de abrocharlo, un poco más arriba de lo que crees.',
    'Un manteau portefeuille fait pareil. Noue la ceinture au lieu de la boucler, un peu plus haut que tu ne crois.',
    'Con un cappotto a vestaglia è lo stesso. Annoda la cintura invece di allacciarla, un po’ più in alto di quanto pensi.',
    'Ein Wickelmantel kann das auch. Knote den Gürtel, statt ihn zu schließen, und zwar etwas höher, als du denkst.',
  ],
  'If you buy only one thing': [
    'Si solo compras una cosa',
    'Si tu n’achètes qu’une chose',
    'Se compri una cosa sola',
    'Wenn du nur eine Sache kaufst',
  ],
  'Take a ring belt. It turns the loose dress you already own into a new one.': [
    'Que sea un cinturón de anilla. Convierte en nuevo ese vestido suelto que ya tienes.',
    'Prends une ceinture à anneau. Avec elle, la robe ample que tu as déjà devient une nouvelle robe.',
    'Prendi una cintura con l’anello. Il vestito ampio che hai già ne diventa uno nuovo.',
    'Nimm einen Ringgürtel. Er macht aus dem weiten Kleid, das du schon hast, ein neues.',
  ],
  'Let the top end where the bottom begins': [
    'Que lo de arriba acabe donde empieza lo de abajo',
    'Que le haut finisse là où le bas commence',
    'Il sopra finisca dove comincia il sotto',
    'Oben hört auf, wo unten anfängt',
  ],
  'Short cardigans and high-waisted skirts meet exactly at your narrowest point. The eye goes there first.': [
    'Las chaquetas de punto cortas y las faldas de talle alto se encuentran justo en tu punto más estrecho. Ahí va primero la mirada.',
    'Les gilets courts et les jupes taille haute se rencontrent juste là où tu es la plus fine. C’est là que l’œil va d’abord.',
    'I cardigan corti e le gonne a vita alta si incontrano proprio nel tuo punto più stretto. Lo sguardo va lì per primo.',
    'Kurze Cardigans und Röcke mit hoher Taille treffen sich genau an deiner schmalsten Stelle. Dorthin geht der Blick zuerst.',
  ],
  'Long sweater? Tuck in just the front. Half a tuck is enough to show where your waist is.': [
    '¿Jersey largo? Mete solo la parte de delante. Con eso basta para mostrar dónde está tu cintura.',
    'Un pull long\u00a0? Rentre juste le devant. Cela suffit pour montrer où est ta taille.',
    'Maglione lungo? Infila solo il davanti. Basta per far vedere dov’è il punto vita.',
    'Langer Pullover? Steck nur vorn ein Stück in den Bund. Das reicht, damit man deine Taille sieht.',
  ],
  'Soften the top': [
    'Suaviza la parte de arriba',
    'Adoucis le haut',
    'Ammorbidisci la parte alta',
    'Oben darf es weich sein',
  ],
  'A V-neck draws a line down the middle, so your shoulders look a touch narrower. Fine knits follow them, stiff ones build on top.':
    [
      'Un escote en V traza una línea por el centro y tus hombros parecen un poco más estrechos. El punto fino los acompaña, el rígido añade volumen.',
      'Un col en V trace une ligne au milieu, et tes épaules paraissent un peu moins larges. Une maille fine les suit, une maille raide en rajoute.',
      'Uno scollo a V disegna una linea al centro e le spalle sembrano un po’ più strette. La maglia fine le segue, quella rigida aggiunge volume.',
      'Ein V-Ausschnitt zieht eine Linie durch die Mitte, und deine Schultern wirken etwas schmaler. Feiner Strick folgt ihnen, steifer trägt auf.',
    ],
  'In jackets, look for soft shoulders without padding. One button, worn open, is perfect.': [
    'En las chaquetas, busca hombros suaves, sin hombreras. Con un solo botón y abierta, perfecta.',
    'Pour les vestes, cherche des épaules souples, sans épaulettes. Un seul bouton, portée ouverte\u00a0: parfait.',
    'Nelle giacche cerca spalle morbide, senza imbottitura. Un solo bottone, e portala aperta: perfetta.',
    'Bei Jacken sind weiche Schultern ohne Polster richtig. Ein Knopf, offen getragen: perfekt.',
  ],
  'Give the lower half something to say': [
    'Deja que hable la parte de abajo',
    'Donne la parole au bas',
    'Lascia parlare la parte bassa',
    'Lass die untere Hälfte mitreden',
  ],
  'Wide legs, light colors, and bright sneakers bring the balance back. Keep the top plain and a shade darker.': [
    'Perneras anchas, colores claros y zapatillas vivas devuelven el equilibrio. Arriba, algo liso y un tono más oscuro.',
    'Des jambes larges, des couleurs claires et des baskets vives rétablissent l’équilibre. En haut, de l’uni, un ton plus foncé.',
    'Gambe larghe, colori chiari e sneakers vivaci riportano l’equilibrio. Sopra, tinta unita e un tono più scuro.',
    'Weite Beine, helle Farben und bunte Sneakers bringen alles ins Gleichgewicht. Oben bleibt es schlicht und einen Ton dunkler.',
  ],
  'Easy to remember': ['Fácil de recordar', 'Facile à retenir', 'Facile da ricordare', 'Leicht zu merken'],
  'Quiet above the belt, lively below it.': [
    'Tranquilo por encima del cinturón, animado por debajo.',
    'Calme au-dessus de la ceinture, vif en dessous.',
    'Calma sopra la cintura, vivacità sotto.',
    'Ruhig über dem Gürtel, lebhaft darunter.',
  ],
  'Bring the eye up': [
    'Lleva la mirada hacia arriba',
    'Attire l’œil vers le haut',
    'Porta lo sguardo in alto',
    'Lenk den Blick nach oben',
  ],
  'A bow, a puffed sleeve, a pair of earrings: whatever happens near your face balances your hips without hiding them.':
    [
      'Un lazo, una manga abullonada, unos pendientes: lo que pasa cerca de tu cara equilibra las caderas sin esconderlas.',
      'Un nœud, une manche bouffante, des boucles d’oreilles\u00a0: tout ce qui se passe près du visage équilibre tes hanches sans les cacher.',
      'Un fiocco, una manica a sbuffo, un paio di orecchini: quello che succede vicino al viso equilibra i fianchi senza nasconderli.',
      'Eine Schleife, ein Puffärmel, ein Paar Ohrringe: Was nah am Gesicht passiert, gleicht deine Hüften aus, ohne sie zu verstecken.',
    ],
  'Choose your best color for the blouse and a deeper one for the skirt.': [
    'Elige tu mejor color para la blusa y uno más intenso para la falda.',
    'Choisis ta plus belle couleur pour la blouse et une plus profonde pour la jupe.',
    'Scegli il tuo colore migliore per la blusa e uno più profondo per la gonna.',
    'Nimm deine beste Farbe für die Bluse und eine tiefere für den Rock.',
  ],
  'Skirts that swing': ['Faldas con vuelo', 'Des jupes qui dansent', 'Gonne che ondeggiano', 'Röcke mit Schwung'],
  'Fine pleats and A-lines start at the waist and glide past the hips. They move when you do, and that’s the charm.': [
    'Los plisados finos y las faldas en A salen de la cintura y pasan por las caderas sin marcarlas. Se mueven contigo, y ahí está la gracia.',
    'Les plissés fins et les coupes trapèze partent de la taille et glissent sur les hanches. Elles bougent avec toi, et c’est tout leur charme.',
    'Le pieghe sottili e le linee ad A partono dalla vita e scivolano sui fianchi. Si muovono con te, ed è questo il bello.',
    'Feine Falten und A-Linien beginnen an der Taille und gleiten über die Hüften. Sie bewegen sich mit dir, und das macht ihren Charme aus.',
  ],
  'Trousers? Straight from the hip down, with flat pockets. They fall like a curtain.': [
    '¿Pantalones? Rectos desde la cadera y con bolsillos planos. Caen como una cortina.',
    'Un pantalon\u00a0? Droit à partir des hanches, avec des poches plates. Il tombe comme un rideau.',
    'Pantaloni? Dritti dal fianco in giù, con tasche piatte. Cadono come una tenda.',
    'Hosen? Von der Hüfte an gerade, mit flachen Taschen. Sie fallen wie ein Vorhang.',
  ],
  'One color from top to toe': [
    'Un solo color de pies a cabeza',
    'Une seule couleur de la tête aux pieds',
    'Un solo colore dalla testa ai piedi',
    'Eine Farbe von Kopf bis Fuß',
  ],
  'The eye runs up and down without a stop, and there you are: two inches taller. Shades of one color count, too.': [
    'La mirada sube y baja sin pararse, y ya está: cinco centímetros más. Los tonos de un mismo color también valen.',
    'L’œil monte et descend sans s’arrêter, et voilà\u00a0: cinq centimètres de plus. Les nuances d’une même couleur comptent aussi.',
    'Lo sguardo corre su e giù senza fermarsi, ed ecco: cinque centimetri in più. Valgono anche le sfumature di un colore.',
    'Der Blick läuft ohne Halt auf und ab, und schon bist du fünf Zentimeter größer. Töne einer Farbe zählen auch.',
  ],
  'Wear the contrast on the outside. An open coat in another color frames the line and makes it longer still.': [
    'Lleva el contraste por fuera. Un abrigo abierto de otro color enmarca la línea y la alarga aún más.',
    'Porte le contraste à l’extérieur. Un manteau ouvert d’une autre couleur encadre la ligne et l’allonge encore.',
    'Porta il contrasto all’esterno. Un cappotto aperto di un altro colore incornicia la linea e la allunga ancora.',
    'Trag den Kontrast außen. Ein offener Mantel in einer anderen Farbe rahmt die Linie ein und macht sie noch länger.',
  ],
  'Mind the hems': ['Fíjate en los bajos', 'Surveille les ourlets', 'Occhio agli orli', 'Achte auf die Säume'],
  'Short jackets make long legs. So do trousers that just touch the shoe, without a fold.': [
    'Las chaquetas cortas hacen piernas largas. Y los pantalones que apenas rozan el zapato, sin arrugas, también.',
    'Les vestes courtes font de longues jambes. Les pantalons qui effleurent la chaussure, sans pli, aussi.',
    'Le giacche corte fanno gambe lunghe. Lo stesso i pantaloni che sfiorano appena la scarpa, senza pieghe.',
    'Kurze Jacken machen lange Beine. Genau wie Hosen, die den Schuh nur berühren, ohne Falte.',
  ],
  'A trick from the tailor': [
    'Un truco de sastre',
    'Une astuce de tailleur',
    'Un trucco da sarto',
    'Ein Trick aus der Schneiderei',
  ],
  'Shoes in the color of your trousers add the last inch, heel or no heel.': [
    'Unos zapatos del color del pantalón añaden el último par de centímetros, con tacón o sin él.',
    'Des chaussures de la couleur du pantalon ajoutent les derniers centimètres, avec ou sans talon.',
    'Le scarpe del colore dei pantaloni aggiungono gli ultimi centimetri, con o senza tacco.',
    'Schuhe in der Farbe der Hose bringen die letzten Zentimeter, mit oder ohne Absatz.',
  ],
  'Leave it open': ['Déjala abierta', 'Laisse ouvert', 'Lascia aperto', 'Lass sie offen'],
  'An open jacket or a long cardigan draws two straight lines from shoulder to hip. Whatever lies between them rests in the shade.':
    [
      'Una chaqueta abierta o un cárdigan largo trazan dos líneas rectas del hombro a la cadera. Lo que queda en medio descansa a la sombra.',
      'Une veste ouverte ou un long gilet trace deux lignes droites de l’épaule à la hanche. Ce qui se trouve entre les deux reste à l’ombre.',
      'Una giacca aperta o un cardigan lungo disegna due linee dritte dalla spalla al fianco. Quello che sta in mezzo riposa all’ombra.',
      'Eine offene Jacke oder ein langer Cardigan zieht zwei gerade Linien von der Schulter zur Hüfte. Was dazwischenliegt, ruht im Schatten.',
    ],
  'Under it, wear something plain that skims the body. Neither tight nor tent.': [
    'Debajo, algo liso que roce el cuerpo. Ni ceñido ni una tienda de campaña.',
    'En dessous, mets de l’uni qui effleure le corps. Ni moulant ni tente.',
    'Sotto, qualcosa in tinta unita che sfiori il corpo. Né aderente né tenda.',
    'Darunter passt etwas Schlichtes, das den Körper nur streift. Weder Pelle noch Zelt.',
  ],
  'Cloth that holds its own line': [
    'Telas que mantienen su línea',
    'Des tissus qui se tiennent',
    'Tessuti che tengono la linea',
    'Stoff, der seine Linie hält',
  ],
  'Poplin, denim, and firm cotton fall straight from the shoulder. Thin jersey clings, firm cloth keeps a little distance.':
    [
      'El popelín, el vaquero y el algodón firme caen rectos desde el hombro. El punto fino se pega, la tela firme guarda un poco de distancia.',
      'La popeline, le denim et le coton ferme tombent droit depuis l’épaule. Le jersey fin colle, un tissu ferme garde un peu de distance.',
      'Popeline, denim e cotone sostenuto cadono dritti dalla spalla. Il jersey sottile si attacca, la stoffa sostenuta tiene un po’ di distanza.',
      'Popeline, Denim und feste Baumwolle fallen von der Schulter gerade herab. Dünner Jersey klebt, fester Stoff hält etwas Abstand.',
    ],
  'Leave the shirt out and choose one with a curved hem. Roll up the sleeves: wrists are always slim.': [
    'Lleva la camisa por fuera y elígela con el bajo curvo. Remángate: las muñecas siempre son finas.',
    'Laisse la chemise sortie et choisis-la avec un bas arrondi. Retrousse les manches\u00a0: les poignets sont toujours fins.',
    'Lascia fuori la camicia e sceglila con l’orlo curvo. Arrotola le maniche: i polsi sono sempre sottili.',
    'Trag das Hemd über der Hose, am besten mit rundem Saum. Und krempel die Ärmel hoch: Handgelenke sind immer schmal.',
  ],
  'Volume in the right places': [
    'Volumen donde hace falta',
    'Du volume aux bons endroits',
    'Volume nei punti giusti',
    'Volumen an den richtigen Stellen',
  ],
  'Puffed sleeves above, pleats below, and something narrow in between: that’s a curve, even on a straight frame.': [
    'Mangas abullonadas arriba, pliegues abajo y algo estrecho en medio: eso es una curva, también en una figura recta.',
    'Des manches bouffantes en haut, des plis en bas et quelque chose d’étroit entre les deux\u00a0: voilà une courbe, même sur une silhouette droite.',
    'Maniche a sbuffo sopra, pieghe sotto e qualcosa di stretto in mezzo: ecco una curva, anche su una figura dritta.',
    'Oben Puffärmel, unten Falten und dazwischen etwas Schmales: Das ist eine Kurve, auch bei einer geraden Figur.',
  ],
  'Soft, thick knits round off the shoulders. Cables do it best.': [
    'El punto grueso y suave redondea los hombros. Las trenzas, mejor que nada.',
    'Une maille épaisse et douce arrondit les épaules. Les torsades le font le mieux.',
    'La maglia spessa e morbida arrotonda le spalle. Le trecce lo fanno meglio di tutto.',
    'Weicher, dicker Strick rundet die Schultern ab. Am besten können das Zöpfe.',
  ],
  'Draw the waist yourself': [
    'Dibuja tú la cintura',
    'Dessine ta taille toi-même',
    'Disegna tu il punto vita',
    'Zeichne dir die Taille selbst',
  ],
  'Shirt dresses come with a belt. Pull it one hole tighter than needed and let the fabric puff a little above it.': [
    'Los vestidos camiseros traen cinturón. Apriétalo un agujero más de lo necesario y deja que la tela se ahueque un poco por encima.',
    'Les robes chemises ont une ceinture. Serre-la d’un cran de plus que nécessaire et laisse le tissu blouser un peu au-dessus.',
    'Gli abiti chemisier hanno la cintura. Stringila di un buco in più e lascia che la stoffa sbuffi un po’ sopra.',
    'Hemdblusenkleider haben einen Gürtel. Zieh ihn ein Loch enger als nötig und lass den Stoff darüber ein wenig bauschen.',
  ],
  'Two rows of buttons do the same for a jacket: they lead the eye in and out again.': [
    'Dos filas de botones hacen lo mismo en una chaqueta: llevan la mirada hacia dentro y otra vez hacia fuera.',
    'Deux rangées de boutons font de même pour une veste\u00a0: elles mènent l’œil vers l’intérieur, puis de nouveau vers l’extérieur.',
    'Due file di bottoni fanno lo stesso per una giacca: portano lo sguardo verso l’interno e poi di nuovo fuori.',
    'Zwei Knopfreihen machen das bei einer Jacke: Sie führen den Blick nach innen und wieder hinaus.',
  ],
};

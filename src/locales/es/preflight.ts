/**
 * Spanish wording for design checks before export: a short label, a detailed message, a remedy,
 * and the outcome of an automatic repair. Keys ending in _one and _other are plural pairs chosen
 * by count, so 1 takes the first and 0 or 2 the second; both halves must stay. Names inside {{ }}
 * are filled in at run time and must survive rewording unchanged. Clause texts are spliced into
 * messages, so their leading space or comma matters, and those used as {{tail}} carry the closing
 * full stop: with p75 4 and forced 2, the sentence runs "no llega a 4 (sin contar 2 en…".
 */
export const preflight = {
  issues: {
    'stitch-generation-failed_one': '{{count}} objeto no se ha podido bordar y falta en el archivo',
    'stitch-generation-failed_other': '{{count}} objetos no se han podido bordar y faltan en el archivo',
    'long-stitch_one': 'una puntada es más larga de lo que puede hacer la máquina',
    'long-stitch_other': 'hay puntadas más largas de lo que puede hacer la máquina',
    'coincident-stitches': 'hay puntadas que caen en el mismo agujero',
    'short-stitch-clusters': 'la aguja da puntadas en el mismo sitio',
    'short-stitches': 'más puntadas cortas que un diseño profesional',
    'density-overload': 'más denso que un diseño profesional',
    'sewn-twice': 'hay objetos que se bordan dos veces en el mismo sitio',
    'excess-trims': 'más cortes que un diseño profesional',
    'unclosed-region_one': '{{count}} zona sin cerrar que no se bordará',
    'unclosed-region_other': '{{count}} zonas sin cerrar que no se bordarán',
    'unclosed-line_one': '{{count}} línea sin terminar que no se bordará',
    'unclosed-line_other': '{{count}} líneas sin terminar que no se bordarán',
    'degenerate-region_one': '{{count}} zona demasiado pequeña para una puntada',
    'degenerate-region_other': '{{count}} zonas demasiado pequeñas para una puntada',
    'fill-cannot-cover_one': '{{count}} relleno demasiado abierto para cubrir la tela',
    'fill-cannot-cover_other': '{{count}} rellenos demasiado abiertos para cubrir la tela',
    'satin-split_one': '{{count}} zona de satén tan ancha que sus puntadas se dividen',
    'satin-split_other': '{{count}} zonas de satén tan anchas que sus puntadas se dividen',
    'lettering-too-dense_one': '{{count}} trazo de letra más denso que en los textos profesionales',
    'lettering-too-dense_other': '{{count}} trazos de letra más densos que en los textos profesionales',
    'fill-rows-too-short_one': '{{count}} zona demasiado pequeña para un relleno',
    'fill-rows-too-short_other': '{{count}} zonas demasiado pequeñas para un relleno',
    'long-satin_one': '{{count}} puntada de satén tan larga que puede engancharse',
    'long-satin_other': '{{count}} puntadas de satén tan largas que pueden engancharse',
    'satin-too-narrow_one': '{{count}} columna de satén demasiado estrecha para sujetar el hilo',
    'satin-too-narrow_other': '{{count}} columnas de satén demasiado estrechas para sujetar el hilo',
    'out-of-hoop': 'objetos fuera del bastidor',
    'flat-after-puff_one': 'un objeto plano se borda a través de la espuma',
    'flat-after-puff_other': 'hay objetos planos que se bordan a través de la espuma',
    'applique-incomplete_one': 'a un aplique le falta la tela, el recorte o el motivo',
    'applique-incomplete_other': 'hay apliques a los que les falta la tela, el recorte o el motivo',
    'outgrown-outline_one': 'un contorno ya no encaja con lo que rodeaba',
    'outgrown-outline_other': 'hay contornos que ya no encajan con lo que rodeaban',
    'stitches-scaled': 'puntadas hechas para otro tamaño',
    'pattern-left-out_one': 'un objeto demasiado estrecho para su motivo',
    'pattern-left-out_other': 'objetos demasiado estrechos para su motivo',
    'puff-open-ends_one': '{{count}} columna con puff que deja ver la espuma en los extremos',
    'puff-open-ends_other': '{{count}} columnas con puff que dejan ver la espuma en los extremos',
    'lettering-letters-touch_one': '{{count}} texto tan curvado que sus letras se tocan',
    'lettering-letters-touch_other': '{{count}} textos tan curvados que sus letras se tocan',
    'lettering-incomplete_one': '{{count}} texto al que le faltan letras',
    'lettering-incomplete_other': '{{count}} textos a los que les faltan letras',
    'hidden-sewn_one': '{{count}} objeto oculto que se borda',
    'hidden-sewn_other': '{{count}} objetos ocultos que se bordan',
    'wording-refused_one': '{{count}} texto escrito no está en el diseño',
    'wording-refused_other': '{{count}} textos escritos no están en el diseño',
    'lettering-too-small_one': '{{count}} texto demasiado pequeño para leerlo',
    'lettering-too-small_other': '{{count}} textos demasiado pequeños para leerlos',
    'hooping-out-of-field_one': '{{count}} bastidor borda fuera de su campo',
    'hooping-out-of-field_other': '{{count}} bastidores bordan fuera de sus campos',
    'clustered-needle-holes_one': '{{count}} objeto amontona agujeros de aguja en un mismo punto',
    'clustered-needle-holes_other': '{{count}} objetos amontonan agujeros de aguja en un mismo punto',
  },
  clause: {
    density: '{{density}} (a {{mm}} mm entre sí)',
    letteringJudged: ' (las letras de satén se juzgan aparte, salvo donde quedan sobre otro hilo)',
    denserThan95: ', y más que en el 95 % de ellos ({{p95}}).',
    forcedTrims:
      ' (sin contar {{forced}} en los que se vería un enlace, sobre tela sin bordar o a través de filas terminadas).',
  },
  msg: {
    stitchFailed: '{{name}} no se ha podido bordar, así que falta en el archivo exportado.',
    longStitch_one:
      '{{count, number}} puntada mide más de {{max}} mm (la más larga, {{longest}} mm). Una máquina no puede mover tanto el bastidor entre un pinchazo y el siguiente.',
    longStitch_other:
      '{{count, number}} puntadas miden más de {{max}} mm (la más larga, {{longest}} mm). Una máquina no puede mover tanto el bastidor entre un pinchazo y el siguiente.',
    coincidentStitches_one:
      '{{count, number}} puntada cae encima de otra (a menos de {{mm}} mm). La aguja entra dos veces en el mismo agujero.',
    coincidentStitches_other:
      '{{count, number}} puntadas caen encima de otras (a menos de {{mm}} mm). La aguja entra dos veces en el mismo agujero.',
    shortStitchClusters:
      'El {{pct}} % de las puntadas ({{n, number}}) forma series de 3 o más puntadas seguidas de menos de {{mm}} mm. Es más que en cualquiera de los diseños profesionales comparados (como mucho, {{worst}} %). La aguja está dando puntadas en el mismo sitio.',
    shortStitches:
      'El {{pct}} % de las puntadas mide menos de {{mm}} mm ({{n, number}} de {{total, number}}). En 9 de cada 10 diseños profesionales no llega al {{p90}} %, y en la mitad, ni al {{median}} %. Además, hasta {{run}} de ellas caen seguidas en el mismo sitio.',
    // lettering, tail: textos de clause; lettering puede estar vacío, tail ser un punto
    densityOverload:
      '{{density}} puntadas por mm² de superficie bordada{{lettering}}. Más que en el 75 % de los diseños digitalizados por profesionales ({{p75}}){{tail}}',
    threadPile:
      'El hilo forma {{layers}} capas en un mismo punto, donde los objetos se bordan unos encima de otros.',
    tooDense: '{{name}} tiene una densidad de {{density}}, cuando {{usual}} ya cubre la tela.',
    sewnTwice_one: 'Un objeto está justo encima de otro igual, así que lo mismo se borda dos veces.',
    sewnTwice_other:
      '{{count}} objetos están justo encima de otros iguales, así que lo mismo se borda varias veces.',
    excessTrims_one:
      '{{trims}} cortes en {{count}} color ({{ratio}} por color). Lo normal en los diseños profesionales es {{median}} por color, y el 75 % no llega a {{p75}}{{tail}}',
    excessTrims_other:
      '{{trims}} cortes en {{count}} colores ({{ratio}} por color). Lo normal en los diseños profesionales es {{median}} por color, y el 75 % no llega a {{p75}}{{tail}}',
    unclosedRegion: '{{name}} no se ha cerrado, así que no se bordará ni se exportará.',
    unclosedLine: '{{name}} se quedó a medio dibujar, así que no se bordará ni se exportará.',
    degenerateRegion: '{{name}} solo ocupa {{area}} mm². No cabe ni una puntada.',
    fillCannotCoverColumn:
      'La densidad del satén de {{name}}, {{density}}, deja {{pitch}} mm entre pasadas. Es más que el grosor del hilo (~0,38 mm), así que no puede cubrir la tela.',
    fillCannotCoverRegion:
      '{{name}} lleva «{{sewType}}» con una densidad de {{density}}, que deja {{pitch}} mm entre filas. Es más que el grosor del hilo, así que se ve la tela.',
    letteringTooDense:
      'La densidad del satén de {{name}}, {{density}}, es mayor de lo normal: los textos profesionales con trazos de {{width}} mm de ancho tienen {{pro}}.',
    fillRowsTooShort:
      'El {{pct}} % de las filas de relleno de {{name}} mide menos de {{rows}} puntada ({{mm}} mm). La zona es demasiado pequeña para un relleno.',
    satinSplit:
      'Las puntadas de satén de {{name}} tendrían hasta {{widest}} mm de largo, y su máximo es de {{cap}} mm. Por eso se dividen, y queda una línea de agujeros por el centro.',
    longSatin:
      '{{name}} tiene puntadas de satén de hasta {{longest}} mm. Son tan largas que pueden engancharse.',
    satinTooNarrowColumn:
      '{{name}} mide menos de {{min}} mm de ancho en el {{pct}} % de su longitud. Es demasiado poco para que la tela sujete el hilo.',
    satinTooNarrowRegion:
      '{{name}} se borda en satén con puntadas de menos de {{min}} mm en el {{pct}} % de sus filas. Es demasiado poco para que la tela sujete el hilo.',
    flatAfterPuff_one: '{{name}} se borda después de poner la espuma, así que la atraviesa.',
    flatAfterPuff_other:
      '{{count}} objetos planos se bordan después de poner la espuma, así que la atraviesan.',
    fabricNotLaid:
      '{{name}} es parte de un aplique cuya tela no se coloca nunca: falta la línea que muestra su lugar, o la parada que la sigue.',
    fabricNotCut:
      'La tela que se coloca sobre {{name}} no se recorta antes del borde: la línea de corte falta, llega tarde o no tiene parada.',
    sewnUnderFabric: '{{name}} se borda antes de colocar la tela encima: no se verá.',
    outgrownOutline_one: '{{name}} se creó para lo que había dentro entonces. Ahora un objeto lo cruza.',
    outgrownOutline_other:
      '{{count}} contornos se crearon para lo que había dentro entonces. Ahora un objeto los cruza.',
    stitchesScaled:
      'Las puntadas de un archivo de máquina o de una foto se escalaron un {{percent}} %. Nunca se recalculan, así que quedan más sueltas o más densas.',
    patternLeftOut_one:
      '{{name}} es demasiado pequeño para su motivo, así que se borda como una línea simple.',
    patternLeftOut_other:
      '{{count}} objetos son demasiado pequeños para su motivo, así que se bordan como líneas simples.',
    puffOpenEnds:
      '{{name}} se borda sobre espuma con los extremos sin cerrar, así que ahí puede verse la espuma.',
    // pairs: «A and V, o and k»
    lettersTouch: 'La transformación de «{{text}}» empuja unas letras contra otras: se tocan {{pairs}}.',
    missingLetters: '«{{text}}» se borda sin {{chars}}: la fuente {{font}} no tiene todos sus caracteres.',
    hiddenSewn_one: 'Un objeto está oculto en el lienzo, pero se borda igualmente.',
    hiddenSewn_other: '{{count}} objetos están ocultos en el lienzo, pero se bordan igualmente.',
    newWording: '«{{wording}}» no está en el diseño.',
    refusedWording: '«{{wording}}» no está en el diseño, que todavía dice «{{text}}».',
    smallLettering:
      '«{{text}}» tiene letras de solo {{height}} mm de altura. Sus trazos se juntan y nadie puede leerlas.',
    outOfHoop_one: 'Un objeto se sale del bastidor y no se bordará.',
    outOfHoop_other: '{{count}} objetos se salen del bastidor de {{hoop}} y no se bordarán.',
    outOfHoopMulti_one: 'Un objeto se sale de todos los bastidores y no se bordará.',
    outOfHoopMulti_other: '{{count}} objetos se salen de todos los bastidores ({{layout}}) y no se bordarán.',
    hoopingOutOfField_one:
      'El bastidor {{number}} bordaría {{count}} puntada fuera de su campo de {{field}}.',
    hoopingOutOfField_other:
      'El bastidor {{number}} bordaría {{count, number}} puntadas fuera de su campo de {{field}}.',
    clusteredHoles:
      '{{name}} pone {{n}} agujeros de aguja dentro de un círculo de {{mm}} mm (las puntadas superiores, lejos del borde). Con una aguja y un hilo de ~0,3 mm, tantos agujeros en un mismo punto rasgan la tela.',
    wornHole: 'La aguja pasa {{n}} veces por el mismo agujero, y ahí corta la tela.',
  },
  rem: {
    // detail: lo que ha dicho el generador de puntadas
    stitchFailed:
      'Dibújalo de nuevo, simplifícalo o elimínalo. El generador de puntadas ha respondido: {{detail}}',
    longStitch:
      'Quendle Studio no debería hacer puntadas tan largas: es un fallo de la aplicación, no de tu diseño. Avísanos, por favor.',
    coincidentStitches: 'Es un fallo de la aplicación, no de tu diseño. Avísanos, por favor.',
    longStitchImported:
      'Estas puntadas vienen de un archivo de máquina y crecen con el diseño. Acerca el diseño al tamaño para el que se hizo, o elimínalas y dibuja esa parte de nuevo.',
    coincidentStitchesImported:
      'Estas puntadas vienen de un archivo de máquina y se bordan tal como son. Unas pocas no hacen daño; donde haya muchas, dibuja esa parte de nuevo.',
    shortStitchClusters:
      'Una sola puntada corta entre otras normales no es un problema: es un giro, o un paso al doblar una esquina. Muchas seguidas significan que la aguja no avanza, y eso rompe el hilo y rasga la tela.',
    shortStitches:
      'Suelen venir de rellenos muy estrechos, con una sola puntada en cada fila. Para una zona tan pequeña suele ser mejor una columna de satén.',
    densityOverload:
      'Un diseño demasiado denso ya no tiene arreglo después de bordarlo: frunce y rasga las telas ligeras y rompe el hilo. Baja la densidad de los rellenos, o comprueba si hay zonas unas encima de otras.',
    densityOverloadImported:
      'Estas puntadas vienen de un archivo de máquina y se conservan todas al cambiar el tamaño: más pequeño significa más denso. Acerca el diseño al tamaño para el que se hizo, o dibújalo de nuevo.',
    threadPile:
      'Tanto hilo dobla las agujas y deja la tela tiesa como una tabla. Activa «Quitar solapes automáticamente» para no bordar lo que queda oculto, o elimina lo que nadie ve.',
    threadPileCrossing:
      'Tanto hilo dobla las agujas y deja la tela tiesa como una tabla. Aquí no hay nada oculto que se pueda dejar sin bordar: aparta uno de estos objetos, hazlo más pequeño o elimínalo.',
    sewnTwice: 'Tanto hilo deja la tela rígida y puede romper agujas. Elimina las copias o apártalas.',
    excessTrims:
      'Cada corte de hilo lleva tiempo y es un sitio donde puede fallar la máquina. Ejecuta «Reducir cambios de hilo», que ordena los objetos del mismo color para que los huecos entre ellos sean enlaces y no cortes. Si ya lo has hecho y quedan cortes, son los que ningún orden puede evitar: un enlace se vería en la tela.',
    excessTrimsNoTravel:
      'Las puntadas de enlace están desactivadas, así que el hilo se corta entre todos los objetos, ordenes como ordenes los colores. Activa «Puntadas de enlace» (en «Remates y cortes») y ejecuta después «Reducir cambios de hilo», que ordena los objetos del mismo color para que los huecos entre ellos sean enlaces y no cortes.',
    unclosedRegion:
      'Termina la forma con «Cerrar forma» en la barra de herramientas del lienzo, o elimínala si se quedó a medio dibujar.',
    unclosedLine: 'Termínala con «Cerrar forma» en la barra de herramientas del lienzo, o elimínala.',
    degenerateRegion:
      'Suele ser una mota que ha quedado al digitalizar la imagen. Elimínala, o fusiónala con la zona de al lado.',
    fillCannotCover:
      'Sube la densidad al menos a {{floor}} (una distancia de {{pitchFloor}} mm). Con menos, siempre se ve la tela.',
    tooDense: 'Tanto hilo deja la tela rígida y puede cortarla. Baja la densidad a unos {{usual}}.',
    letteringTooDense:
      'Un satén demasiado denso amontona hilo sobre hilo, endurece la letra y puede cortar la tela. Baja la densidad a unos {{pro}}.',
    fillRowsTooShort:
      'En filas tan cortas, la aguja da la vuelta casi en el mismo sitio. Para una zona de este tamaño es mejor una columna de satén (o el tipo «Satén»), que la cruza de una sola puntada.',
    satinSplit: 'Una zona tan ancha queda mejor como relleno.',
    longSatin:
      'Por encima de unos {{max}} mm, nada sujeta el centro de una puntada de satén. Usa un relleno para esta zona, o divide la columna.',
    satinTooNarrow:
      'Por debajo de unos {{min}} mm, una columna de satén no tiene donde agarrarse: los dos lados caen en los mismos agujeros y el hilo se suelta. Ensánchala o, si viene de una imagen calcada, elimínala; con ese ancho casi seguro que es un defecto del calco y no parte del dibujo.',
    letteringTooSmall:
      'Una parte de letra tan pequeña no puede sujetar el hilo. Haz las letras más grandes, o elige una fuente más gruesa.',
    flatAfterPuff:
      'Borda el puff al final: «Bordar el puff al final», en la herramienta «Puff», lleva todos los objetos con puff al final del orden de bordado.',
    appliqueIncomplete:
      'Deshaz lo que la quitó. O elimina también los demás contornos de este aplique y créalo de nuevo.',
    sewnUnderFabric: 'Bórdalo después de colocar la tela, o elimínalo.',
    outgrownOutline:
      'Elimina lo que ya no encaja y créalo de nuevo. Los bordes, los anillos, los recuadros de hilván y las mallas no siguen a un texto nuevo ni a otro lugar.',
    stitchesScaled:
      'Cambia su tamaño un 10 % como máximo. Una foto puede bordarse de nuevo en cualquier tamaño: clic derecho › Editar bordado fotográfico…',
    patternLeftOut: 'Agranda el diseño, o elige otra puntada para partes tan pequeñas.',
    puffOpenEnds:
      'Activa «Cerrar los extremos de las columnas» en la herramienta «Puff», a no ser que otra columna tape estos extremos.',
    lettersTouch:
      'Baja la intensidad, abre el espacio entre letras o estrecha el ancho hasta que las letras queden separadas.',
    missingLetters: 'Elige una fuente que los tenga todos, o cambia el texto.',
    hiddenSewn:
      'Elimina lo que no deba bordarse, o vuelve a mostrarlo todo: clic derecho en el lienzo › Mostrar todo lo oculto.',
    refusedWording: '{{reason}}',
    smallLettering:
      'Haz las letras de al menos {{least}} mm de altura, o elige una fuente de líneas sencillas, como «Run».',
    outOfHoop:
      'Reduce el diseño hasta que quepa, elige un bastidor más grande o divídelo en varios bastidores.',
    outOfHoopMulti:
      'Muévelo dentro de los bastidores, o vuelve a repartirlos en «Dividir en varios bastidores».',
    besideHoop:
      'El diseño cabe en el bastidor, pero está mal colocado. Muévelo, o deja que «Resolver» lo centre.',
    hoopingOutOfField:
      'Suele ser un texto o un aplique demasiado grande para un solo bastidor: esos nunca se cortan. Redúcelo o muévelo, o vuelve a repartir los bastidores en «Dividir en varios bastidores».',
    clusteredHoles:
      'Los rellenos radiales, en espiral y con dibujo juntan sus filas en un punto, y en una parte pequeña o estrecha amontonan ahí los agujeros de la aguja. Borda una parte de este tamaño como «Relleno» o «Satén», o hazla más grande.',
    wornHole:
      'Suele deberse a líneas y puntas que se encuentran en un mismo sitio. Haz que algunas acaben un poco antes.',
  },
  resolve: {
    label_one: 'Resolver el problema de la comprobación previa',
    label_other: 'Resolver los problemas de la comprobación previa',
    rules: {
      'clustered-needle-holes':
        'El tipo de puntada lo eliges tú: «Relleno» o «Satén» reparten los agujeros de la aguja en una parte de este tamaño.',
      'flat-after-puff':
        'El orden de bordado lo decides tú: «Bordar el puff al final», en la herramienta «Puff», lleva todos los objetos con puff al final de una sola vez.',
      'satin-too-narrow':
        'Ensancha cada satén a 0,9 mm donde es más estrecho. Es el ancho que Quendle Studio da a los trazos finos de las letras.',
      'degenerate-region':
        'Si es el punto de una «i» o un punto final, se borda en satén, lo más pequeño posible; si es una mota suelta, se elimina.',
      'fill-cannot-cover': 'Sube la densidad al mínimo que cubre la tela.',
      'lettering-too-dense': 'Baja la densidad al máximo que usan los textos profesionales de ese ancho.',
      'long-satin':
        'Divide las puntadas de satén de más de {{mm}} mm, el valor predeterminado de la aplicación.',
      'unclosed-region': 'Cierra la forma tal como se dibujó.',
      'unclosed-line': 'Termina la línea tal como se dibujó.',
      'fill-rows-too-short':
        'Borda cada relleno pequeño como satén cuando «Digitalizar una imagen» lo elegiría así; los anillos y los trazos curvos te los deja a ti.',
      'sewn-twice': 'Elimina las copias. Queda uno de cada objeto.',
      'excess-trims':
        'Ejecuta «Reducir cambios de hilo», que nunca pone un objeto por encima de otro que lo cubre.',
      'short-stitch-clusters':
        'Ejecuta «Alargar micropuntadas» en los objetos que dan puntadas en el mismo sitio.',
      'short-stitches': 'Ejecuta «Alargar micropuntadas» en los objetos que dan puntadas en el mismo sitio.',
      'density-overload': 'Baja a la densidad normal los objetos que la superan. Nunca por debajo.',
      'stitch-generation-failed': 'Simplifica el contorno para que el generador de puntadas pueda bordarlo.',
      'out-of-hoop':
        'Centra el diseño en el bastidor si cabe; si es más grande, te deja a ti cambiar su tamaño o dividirlo en varios bastidores.',
      'hooping-out-of-field':
        'Cambia la disposición en «Dividir en varios bastidores»: mueve una unión, o deja que «Mínimo de bastidores» lo reparta otra vez.',
      'long-stitch':
        'Es un fallo de la aplicación, no un ajuste, y «Resolver» no puede cambiarlo. Avísanos, por favor.',
      'coincident-stitches':
        'Es un fallo de la aplicación, no un ajuste, y «Resolver» no puede cambiarlo. Avísanos, por favor.',
    },
    done: {
      closedShapes_one: 'Se ha cerrado {{count}} forma tal como se dibujó.',
      closedShapes_other: 'Se han cerrado {{count}} formas tal como se dibujaron.',
      deletedSmallShapes_one: 'Se ha eliminado {{count}} forma de menos de tres puntos.',
      deletedSmallShapes_other: 'Se han eliminado {{count}} formas de menos de tres puntos.',
      finishedLines_one: 'Se ha terminado {{count}} línea tal como se dibujó.',
      finishedLines_other: 'Se han terminado {{count}} líneas tal como se dibujaron.',
      deletedOnePointLines_one: 'Se ha eliminado {{count}} línea de un solo punto.',
      deletedOnePointLines_other: 'Se han eliminado {{count}} líneas de un solo punto.',
      madeDots_one:
        'Se ha convertido {{count}} punto de las letras en un punto de satén, tan pequeño como se puede bordar.',
      madeDots_other:
        'Se han convertido {{count}} puntos de las letras en puntos de satén, tan pequeños como se pueden bordar.',
      deletedSpecks_one: 'Se ha eliminado {{count}} mota suelta.',
      deletedSpecks_other: 'Se han eliminado {{count}} motas sueltas.',
      deletedCopies_one: 'Se ha eliminado {{count}} objeto que estaba encima de otro igual.',
      deletedCopies_other: 'Se han eliminado {{count}} objetos que estaban encima de otros iguales.',
      widenedColumns_one: 'Se ha ensanchado {{count}} columna de satén a 0,9 mm donde era más estrecha.',
      widenedColumns_other:
        'Se han ensanchado {{count}} columnas de satén a 0,9 mm donde eran más estrechas.',
      widenedRegions_one: 'Se ha ensanchado {{count}} zona de satén a 0,9 mm.',
      widenedRegions_other: 'Se han ensanchado {{count}} zonas de satén a 0,9 mm.',
      textStrokesBack: 'Si vuelves a editar el texto, recupera sus trazos finos.',
      raisedToFloor_one: 'Se ha subido la densidad de {{count}} objeto al mínimo que cubre la tela.',
      raisedToFloor_other: 'Se ha subido la densidad de {{count}} objetos al mínimo que cubre la tela.',
      loweredLettering_one: 'Se ha bajado la densidad de {{count}} trazo de letra al nivel profesional.',
      loweredLettering_other: 'Se ha bajado la densidad de {{count}} trazos de letra al nivel profesional.',
      splitSatins_one: 'Se han dividido las puntadas de más de {{mm}} mm de {{count}} satén.',
      splitSatins_other: 'Se han dividido las puntadas de más de {{mm}} mm de {{count}} satenes.',
      simplifiedOutlines_one: 'Se ha simplificado {{count}} contorno.',
      simplifiedOutlines_other: 'Se han simplificado {{count}} contornos.',
      turnedRows_one: 'Se han girado las filas de {{count}} relleno para que sean más largas.',
      turnedRows_other: 'Se han girado las filas de {{count}} rellenos para que sean más largas.',
      sewedSmallFills_one: '{{count}} relleno pequeño bordado como satén.',
      sewedSmallFills_other: '{{count}} rellenos pequeños bordados como satén.',
      broughtBack_one: '{{count}} objeto era demasiado denso: su densidad vuelve a ser la normal.',
      broughtBack_other: '{{count}} objetos eran demasiado densos: su densidad vuelve a ser la normal.',
      leftOutHidden: 'Se ha activado «Quitar solapes automáticamente»: lo que queda oculto ya no se borda.',
      reorderedSewing:
        'Se ha cambiado el orden de bordado para que haya enlaces en lugar de cortes donde es posible.',
      centred: 'Se ha centrado el diseño en el bastidor.',
      centredMulti: 'Se ha centrado el diseño en sus bastidores.',
    },
    left: {
      keptSmallShapes_one:
        '{{count}} forma pequeña se ha dejado como estaba (solo lleva borde, son puntadas importadas o es demasiado pequeña para agrandarla).',
      keptSmallShapes_other:
        '{{count}} formas pequeñas se han dejado como estaban (solo llevan borde, son puntadas importadas o son demasiado pequeñas para agrandarlas).',
      couldNotWiden_one: '{{count}} satén no se ha podido ensanchar sin causar otro problema.',
      couldNotWiden_other: '{{count}} satenes no se han podido ensanchar sin causar otro problema.',
      wouldRaiseAtFloor_one: '{{count}} objeto causaría otro problema con la densidad que cubre la tela.',
      wouldRaiseAtFloor_other: '{{count}} objetos causarían otro problema con la densidad que cubre la tela.',
      leftAsFill_one:
        '{{count}} zona se ha dejado como relleno: no es lo bastante pequeña para ser satén (tiene alguna fila larga, o es un anillo o un trazo curvo. «Convertir a columna de satén» hace una columna de un trazo).',
      leftAsFill_other:
        '{{count}} zonas se han dejado como relleno: no son lo bastante pequeñas para ser satén (tienen alguna fila larga, o son anillos o trazos curvos. «Convertir a columna de satén» hace una columna de un trazo).',
      densityLeft:
        'Lo que queda viene del propio diseño: objetos unos encima de otros, bordes en todos los objetos o muchos satenes estrechos. No es cuestión de un ajuste; con densidades por debajo del valor predeterminado se vería la tela.',
      denseAsLaid:
        'Un archivo de máquina tiene las mismas puntadas en cualquier tamaño: cuanto más pequeño, más juntas quedan. Agrándalo, o vuelve a abrir el archivo y elige «Reconstruir diseño».',
      trimsForced:
        'Lo que queda es inevitable: los objetos que cubren a otros se tienen que bordar después, y donde se vería un enlace se corta el hilo.',
      tooBigMulti:
        'El diseño mide {{w}} × {{h}} mm, más de lo que abarcan sus bastidores. Vuelve a repartirlos en «Dividir en varios bastidores».',
      tooBigHoop:
        'El diseño mide {{w}} × {{h}} mm, más que el bastidor de {{hoop}}. Elige un bastidor más grande, cambia el tamaño del diseño («Ajustar al bastidor») o divídelo en varios bastidores.',
      shortStitchesRemedy:
        'Vienen de muchos rellenos estrechos, y «Resolver» no los puede cambiar. Convertidos en columnas de satén no las tendrían («Convertir a columna de satén»).',
      nothingToChange: 'No se ha encontrado nada que se pueda cambiar sin causar otro problema.',
      stillThere: 'Sigue ahí después del cambio.',
      yours: 'Esto lo decides tú.',
    },
    rolledBack: {
      raisedNew: 'Se ha intentado, pero causaba otro problema ({{labels}}), así que no se ha hecho.',
      noClear: 'Se ha intentado, pero no resolvía el problema, así que tu diseño se ha quedado como estaba.',
    },
  },
}

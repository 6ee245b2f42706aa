<!doctype html>
<html lang="es">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <link rel="icon" href="data:," />
  <title>¿Qué es PagoEfectivo?</title>
  <style>
    body {
      max-width: 560px;
      margin: 24px auto;
      padding: 0 16px;
      background: #f3f1ec;
      color: #20242c;
      font: 16px/1.5 sans-serif;
    }
  </style>
  <h1>¿Qué es PagoEfectivo?</h1>
  <p>Aquí se explicaría cómo pagar un código en efectivo o desde la banca por internet.</p>
</html>

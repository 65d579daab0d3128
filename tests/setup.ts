// Unit tests talk to no server: without addresses the outside services stay silent.
process.env.TZ = 'America/Toronto';

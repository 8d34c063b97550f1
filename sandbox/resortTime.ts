// The resort's systems live in its time zone, wherever this machine stands.
process.env.TZ = 'Asia/Kuala_Lumpur';

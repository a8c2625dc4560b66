using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>Animals: those that were recorded, and the others as a picture book would have them.</summary>
internal static class AnimalCalls
{
    public static Effect[] All { get; } =
    [
        new("chick bird tweet peacock penguin nest chirp", 0.9f, track =>
        {
            foreach (var at in new[] { 0f, 0.17f, 0.46f, 0.6f })
                track.Add(at, Tone(0.12f, [2300, 3500, 2700], Envelope.Swell, Wave.Sine, 0.02f, 40), at == 0.46f ? 1 : 0.8f);
            track.Echo(0.06f);
        }, -8),

        // Two hoarse cries, and a whistle that ends them.
        new("parrot cockatoo macaw squawk", 1.2f, track =>
        {
            foreach (var (at, high) in new[] { (0f, 1f), (0.4f, 1.12f) })
            {
                track.Add(at, Tone(0.32f, [900 * high, 1380 * high, 1250 * high, 820 * high], [0, 1, 0.9f, 0.7f, 0], Wave.Reed, 0.09f, 48));
                track.Add(at, Noise(0.32f, [1700, 2900, 1900], Envelope.Swell, 0.8f), 0.35f);
            }
            track.Add(0.82f, Tone(0.28f, [1500, 2500, 1700], Envelope.Swell, Wave.Sine, 0.01f), 0.5f);
        }, -5),

        // "Bok, bok, bok, ba-gawk!"
        new("hen chicken cluck", 1.25f, track =>
        {
            foreach (var at in new[] { 0f, 0.19f, 0.36f })
                track.Add(at, Voice(0.1f, [430, 560, 380], [0, 1, 0.6f, 0], "oa", 0.7f, 0.2f), 0.75f);
            track.Add(0.58f, Voice(0.11f, [440, 520, 470], [0, 1, 0.7f, 0.1f], "oa", 0.7f, 0.2f), 0.8f);
            track.Add(0.7f, Voice(0.42f, [620, 860, 780, 560], [0, 1, 0.9f, 0.6f, 0], "aeao", 0.7f, 0.3f, 0.02f));
        }, -6),

        // One long cry, and short ones that get lower, far away over the water. With each step there is one less of them.
        new("gull seagull", 2, (track, step) =>
        {
            track.Add(0, Tone(0.55f, [820, 1420, 1320, 900], [0, 1, 0.8f, 0.5f, 0], Wave.Reed, 0.015f, 28));
            for (var i = 0; i < 4 - step; i++)
                track.Add(0.68f + (i * 0.24f), Tone(0.2f, [900 - (i * 40), 1340 - (i * 60), 860 - (i * 40)], Envelope.Swell, Wave.Reed, 0.015f, 28), 0.85f - (i * 0.12f));
            track.Echo(0.22f);
        }, -9),

        // Three of them answer each other.
        new("gulls", 2, track =>
        {
            foreach (var (at, high, loud) in new[] { (0f, 1.12f, 0.8f), (0.42f, 0.9f, 1), (0.95f, 1, 0.6f) })
                track.Add(at, Tone(0.5f, [820 * high, 1420 * high, 1320 * high, 900 * high], [0, 1, 0.8f, 0.5f, 0], Wave.Reed, 0.015f, 28), loud);
            track.Echo(0.22f);
        }, -9),

        new("duck goose quack", "duck", -4),
        new("cat kitty catstep meow", "cat", -4),
        new("kitten", "cat", -5, speed: 1.25f),
        new("tomcat", "cat", -4, speed: 0.84f),
        new("dog mediumdog bigdog bark", "dog", -3),
        new("puppy smalldog", "dog", -4, speed: 1.4f),
        new("spitz", "dog", -4, speed: 1.2f),
        new("hound", "dog", -3, speed: 0.84f),
        new("cow moo cowpoop cowfoot", "cow", -3),
        new("bull ox", "cow", -3, speed: 0.88f),
        new("sheep goat sheepjump", "sheep", -4),
        new("lamb", "sheep", -5, speed: 1.25f),
        new("horse horsewhinny pony reindeer rudolf donkey zebra neigh", "horse", -5),
        new("carthorse", "horse", -5, speed: 0.78f),
        new("pig oink piggy", "pig", -4),
        new("frog toad croak", "frog", -4),
        new("owl hoot", "owl", -4),
        new("rooster", "rooster", -4),

        new("turtle snail slow worm caterpillar", 0.8f, (track, step) =>
        {
            foreach (var (at, pitch) in new[] { (0f, 262f), (0.36f, 220 + (step * 50)) })
                track.Add(at, Tone(0.26f, [pitch, pitch * 1.4f, pitch * 1.1f], Envelope.Swell, Wave.Hollow));
        }, -4),

        new("wings flap flutter butterfly birdfly", 0.8f, track =>
        {
            for (var i = 0; i < 6; i++)
                track.Add(i * 0.12f, Noise(0.11f, [600, 1300, 700], Envelope.Swell, 1, (uint)i + 1), i % 2 == 0 ? 1 : 0.6f);
        }, -7),

        new("bee insect dragonfly fly ladybug bug bugwings beemove mosquito beetle cicada", 1.1f, track =>
        {
            track.Sustain(seconds => Tone(seconds, [196, 226, 205, 240, 196], [0.6f, 1, 0.7f, 1, 0.6f], Wave.Reed, 0.03f, 23));
        }, -8),

        // Several go together, and each has its own pitch.
        new("ant antsfoot spider", 0.6f, (track, step) =>
        {
            for (var i = 0; i < 8; i++)
                track.Add(i * 0.065f, Struck(0.03f, 1500 + (i % 2 * 300) + (Math.Max(0, step - 1) * 240), (1, 0.5f, 0.02f)), 0.8f);
        }, -9),

        // Deep and long, with a growl at its end.
        new("lion", 1.7f, track =>
        {
            track.Add(0, Voice(1.15f, [80, 138, 126, 84], [0, 0.7f, 1, 0.8f, 0], "oaaa", 1.3f, 0.9f, 0.06f));
            track.Add(1.1f, Voice(0.5f, [88, 74, 62], [0, 0.7f, 0.4f, 0], "ao", 1.3f, 0.9f, 0.08f), 0.7f);
            track.Add(0, Noise(1.3f, [220, 360, 200], Envelope.Swell, 1), 0.3f);
        }, -3),

        // Two short grunts, and a long one.
        new("bear", 1.4f, track =>
        {
            foreach (var (at, seconds) in new[] { (0f, 0.24f), (0.3f, 0.24f), (0.62f, 0.7f) })
                track.Add(at, Voice(seconds, [96, 122, 82], [0, 1, 0.7f, 0], "uou", 1.35f, 0.85f, 0.05f));
            track.Add(0.6f, Noise(0.7f, [200, 330, 180], Envelope.Swell, 1), 0.25f);
        }, -3),

        new("tiger roar dino dinosaur monster gorilla growl", 1.3f, track =>
        {
            track.Add(0, Voice(1.2f, [110, 165, 150, 95], [0, 0.8f, 1, 0.7f, 0.3f, 0], "oaao", 1.2f, 0.8f, 0.05f));
            track.Add(0, Noise(1.1f, [260, 420, 240], Envelope.Swell, 1), 0.25f);
        }, -3),

        // "Oo, oo, ah, ah!"
        new("monkey chimpanzee chatter", 1.1f, track =>
        {
            for (var i = 0; i < 4; i++)
                track.Add(i * 0.23f, Voice(0.2f, i < 2 ? [400, 520, 470] : [560, 760, 640], Envelope.Swell, i < 2 ? "uuo" : "oaa", 0.75f));
        }, -4),

        // Through the trunk: up, held with a tremble, and off.
        new("elephant mammoth trumpeting", 1.3f, track =>
        {
            track.Add(0, Tone(1.2f, [330, 620, 760, 740, 790, 520], [0, 0.8f, 1, 0.9f, 1, 0.6f, 0], Wave.Reed, 0.035f, 26));
            track.Add(0, Tone(1.2f, [165, 310, 380, 370, 395, 260], [0, 0.8f, 1, 0.9f, 1, 0.6f, 0], Wave.Reed, 0.05f, 33), 0.4f);
            track.Add(0, Noise(1.1f, [900, 1700, 1500], Envelope.Swell, 0.9f), 0.25f);
            track.Echo(0.12f);
        }, -6),

        new("whale dolphin seal whalehi", 1.6f, (track, step) =>
        {
            track.Add(0, Tone(1.4f, [240, 420, 380, 560 - (step * 110), 330 + (step * 110)], [0, 0.7f, 1, 0.8f, 0.4f, 0], Wave.Soft, 0.01f, 5));
            track.Echo(0.35f, 1.8f);
        }, -4),

        new("rabbit bunny squirrel rabbithi", 0.6f, track =>
        {
            track.Add(0, Tone(0.16f, [700, 1050], Envelope.Swell));
            track.Add(0.18f, Tone(0.22f, [800, 1300, 1100], Envelope.Swell));
        }, -5),

        new("fish fishtail catchfish", 0.6f, track =>
        {
            for (var i = 0; i < 4; i++)
                track.Add(i * 0.11f, Noise(0.09f, [900, 1500], Envelope.Swell, 0.7f, (uint)i + 1), i % 2 == 0 ? 1 : 0.7f);
            track.Add(0.1f, Tone(0.09f, [600, 1100], Envelope.Hit, Wave.Sine), 0.4f);
        }, -5),
    ];
}

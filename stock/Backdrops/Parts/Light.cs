namespace Tovana.Stock;

/// <summary>What a season and a time of day do to colours.</summary>
/// <param name="Dusk">How far a day has gone towards its evening, from 0 to 1.</param>
internal sealed record Light(Season Season, Daytime Daytime, bool IsInside = false, float Dusk = 0, Character Character = default)
{
    private static readonly (Color Shade, Color Bright) s_dayClouds = (Color.Rgb(0xDCEFFB), Color.White), s_eveningClouds = (Color.Rgb(0xFBC3B0), Color.Rgb(0xFFE4CF));

    /// <summary>How the hour colours the sky by day, from the top down: at noon not at all.</summary>
    private static readonly Color[][] s_hours =
    [
        [Color.Rgb(0x78C8FB), Color.Rgb(0xB5E2FD), Color.Rgb(0xEFFAFF)],
        [Color.Rgb(0x8AC8F8), Color.Rgb(0xCDE4FA), Color.Rgb(0xFFEAE0)],
        [Color.Rgb(0x7CC3EC), Color.Rgb(0xC4E5EE), Color.Rgb(0xFFF3CC)],
        [Color.Rgb(0x62C3EC), Color.Rgb(0xA5E3EE), Color.Rgb(0xEDFBF0)],
    ];

    /// <summary>
    /// Land and leaves in summer: high summer, early summer, after rain, and late summer. The land hardly changes: whatever lies on it has to
    /// stand out as well as before, also for those who see red and green alike.
    /// </summary>
    private static readonly Color[][] s_greens =
    [
        [Palette.Grass, Palette.Leaf, Palette.Moss, Color.Rgb(0x74BC4C)],
        [Color.Rgb(0x96CF63), Color.Rgb(0x7DBF45), Color.Rgb(0x5AA544), Color.Rgb(0x93CB57)],
        [Color.Rgb(0x84C95A), Color.Rgb(0x4BA562), Color.Rgb(0x3A8A58), Color.Rgb(0x66B570)],
        [Color.Rgb(0x9DCB62), Color.Rgb(0x83AE42), Color.Rgb(0x5F9440), Color.Rgb(0x9BBB4E)],
    ];

    private Light Evening => this with { Daytime = Daytime.Evening, Dusk = 0 };

    public bool IsDark => Daytime == Daytime.Night;
    public bool IsWinter => Season == Season.Winter;

    /// <summary>The sky's colours from the top down.</summary>
    public Color[] Sky => (Daytime, Season) switch
    {
        _ when Dusk > 0 => [.. (this with { Dusk = 0 }).Sky.Zip(Evening.Sky, (now, later) => Color.Lerp(now, later, Dusk))],
        (Daytime.Night, _) => [Color.Rgb(0x1C2660), Color.Rgb(0x36458F), Color.Rgb(0x6774BC)],
        (Daytime.Evening, _) => [Color.Rgb(0x8C86CE), Color.Rgb(0xF5AFA6), Color.Rgb(0xFFDFA6)],
        (_, Season.Spring) => [Color.Rgb(0x93D6FA), Color.Rgb(0xCDECFB), Color.Rgb(0xFFF2F0)],
        (_, Season.Autumn) => [Color.Rgb(0x9CCFEA), Color.Rgb(0xD5E9EC), Color.Rgb(0xFFF0D6)],
        (_, Season.Winter) => [Color.Rgb(0xA9D2EF), Color.Rgb(0xD3E8F7), Color.Rgb(0xF6FAFE)],
        _ => s_hours[Character.Hour],
    };

    /// <summary>The colours of clouds, in their own shade and in the light.</summary>
    public (Color Shade, Color Bright) Clouds => Daytime switch
    {
        _ when Dusk > 0 => (Color.Lerp(s_dayClouds.Shade, s_eveningClouds.Shade, Dusk), Color.Lerp(s_dayClouds.Bright, s_eveningClouds.Bright, Dusk)),
        Daytime.Night => (Color.Rgb(0x5663A8), Color.Rgb(0x6F7CC0)),
        Daytime.Evening => s_eveningClouds,
        _ => s_dayClouds,
    };

    /// <summary>What covers the land.</summary>
    public Color Land => Season switch
    {
        Season.Spring => Color.Rgb(0x9BD669),
        Season.Autumn => Color.Rgb(0xCDC66B),
        Season.Winter => Color.Rgb(0xFAFDFF),
        _ => s_greens[Character.Trees][0],
    };

    /// <summary>The leaves of trees, which differ from tree to tree.</summary>
    public Color Leaves(int tree) => (Season, (tree % 3 + 3) % 3) switch
    {
        (Season.Spring, 0) => Color.Rgb(0x7CC755),
        (Season.Spring, 1) => Color.Rgb(0xF8B3C8),
        (Season.Spring, _) => Color.Rgb(0x93D067),
        (Season.Autumn, 0) => Color.Rgb(0xEE8F3E),
        (Season.Autumn, 1) => Color.Rgb(0xE0674A),
        (Season.Autumn, _) => Color.Rgb(0xF2B545),
        (Season.Winter, _) => Color.Rgb(0xBAD9E8),
        (_, var kind) => s_greens[Character.Trees][kind + 1],
    };

    /// <summary>A thing's colour in this light.</summary>
    public Color On(Color color) => (Daytime, IsInside) switch
    {
        _ when Dusk > 0 => Color.Lerp(color, Evening.On(color), Dusk),
        // Lamps are lit inside.
        (Daytime.Night, true) => new((color.R * 0.87f) + 0.02f, color.G * 0.79f, (color.B * 0.78f) + 0.05f, color.A),
        (Daytime.Evening, true) => new(color.R, color.G * 0.93f, color.B * 0.87f, color.A),
        (Daytime.Night, _) => new((color.R * 0.42f) + 0.03f, (color.G * 0.47f) + 0.04f, (color.B * 0.68f) + 0.1f, color.A),
        (Daytime.Evening, _) => new(color.R * 0.99f, color.G * 0.86f, (color.B * 0.8f) + 0.03f, color.A),
        _ => color,
    };
}

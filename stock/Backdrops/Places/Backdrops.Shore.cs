namespace Tovana.Stock;

/// <content>Where the land ends, and where it rises.</content>
public static partial class Backdrops
{
    public static Backdrop Beach { get; } = new("beach", -330)
    {
        HasTwoSides = true,
        Places = { [Place.Water] = new(-700, -160, 1400, 240) },
        Far = static s =>
        {
            s.Sky(horizon: 110);
            s.Cloud(-560, 400, 1.1f);
            s.Cloud(180, 440, 0.7f, 1);
            s.Birds(-180, 330);
            s.Waves(110, Palette.Sky, 150, 3);
            s.Away(0.2f).Sailboat(780, 92, 0.5f, s.Cloth(Palette.Coral));
            s.Glints(new(-1150, 0, 2300, 80), 16);
        },
        Middle = static s =>
        {
            s.Waves(-20, Palette.Blue, 200, 8);
            s.Glints(new(-1150, -130, 2300, 80), 12, 5);
            s.Fill(Land.Line(-166, -186, -160, -188, -172, -166), Palette.White);
            s.Fill(Land.Line(-182, -200, -176, -202, -188, -182), Palette.Sand.Darker(0.1f));
        },
        Near = static s =>
        {
            s.Hills(Palette.Sand, -206, -220, -200, -224, -212, -206);
            s.Pebbles(120, 14, Palette.Sand.Darker(0.1f));
            s.Palm(-900, -250, 1.25f);
            // No shell: children count those that a lecture brings.
            s.BeachTowel(740, -318, s.Cloth(Palette.Coral));
            s.Stand(Pictures.UmbrellaOnGround, 860, -300, 250);
        },
    };

    /// <summary>A long beach with a wide sea, on which nothing stands that somebody could want to touch.</summary>
    public static Backdrop Bay { get; } = AtTheBay("bay", hasIsland: true);

    /// <summary>The same bay without its island, for boards and signs: the palm would look out above them.</summary>
    public static Backdrop WideBay { get; } = AtTheBay("wide bay", hasIsland: false);

    /// <summary>A path winds up from the valley to the summit.</summary>
    public static Backdrop Mountainside { get; } = new("mountainside", -400)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-760, 400, 1);
            s.Cloud(-260, 300, 0.7f, 2);
            s.Away(0.45f).Mountain(-700, -270, 900, 530, Palette.Sage);
            s.Away(0.5f).Mountain(-240, -270, 700, 410, Palette.Sage);
        },
        Middle = static s =>
        {
            s.Mountain(330, -330, 1500, 800, Palette.Teal.Lighter(0.15f));
            s.Hills(-250, -230, -250, -190, -150, -210, -250);
        },
        Near = static s =>
        {
            // Each bend is narrower than the one below it.
            var path = s.Light.IsWinter ? Palette.Mist : Palette.Sand;
            Vector2[] bends = [new(-420, -560), new(-60, -330), new(560, -210), new(20, -70), new(470, 60), new(120, 170), new(330, 270), new(258, 380)];
            for (var i = 0; i + 1 < bends.Length; i++)
            {
                var (lower, upper, width) = (bends[i], bends[i + 1], 96 - (i * 11));
                s.Line(path.Darker(0.12f), width, lower with { Y = lower.Y - 8 }, upper with { Y = upper.Y - 8 });
                s.Line(path, width, lower, upper);
            }
            s.Stand(Pictures.Get("triangular flag"), 262, 378, 110);
            foreach (var (x, y, size) in new[] { (-900f, -330f, 1.3f), (-740, -350, 0.95f), (-560, -300, 0.7f), (820, -300, 0.85f), (940, -330, 1.2f), (690, -130, 0.5f), (-110, -160, 0.5f), (620, 0, 0.38f) })
                s.Fir(x, y, size);
            s.Tufts(new(-1180, -520, 700, 150), 10);
            s.Flowers(new(300, -510, 700, 130), 9);
        },
    };

    private static Backdrop AtTheBay(string name, bool hasIsland) => new(name, -330)
    {
        HasTwoSides = true,
        Places = { [Place.Water] = new(-700, -110, 1400, 300) },
        Far = s =>
        {
            s.Sky(horizon: 190);
            s.Cloud(-820, 420, 0.9f, 2);
            s.Cloud(-160, 380, 0.7f);
            s.Cloud(690, 440, 1, 1);
            s.Birds(300, 330);
            s.Waves(190, Palette.Sky, 150, 3);
            if (hasIsland)
                s.Away(0.25f).Island(-560, 184, 0.6f);
            s.Glints(new(-1150, 70, 2300, 90), 18);
        },
        Middle = static s =>
        {
            s.Waves(70, Palette.Blue.Lighter(0.16f), 200, 7);
            s.Glints(new(-1150, -80, 2300, 120), 16, 5);
        },
        Near = static s =>
        {
            s.Waves(-50, Palette.Blue.Lighter(0.08f), 240, 8, 60);
            s.Fill(Land.Line(-112, -130, -118, -134, -116, -112), Palette.White);
            s.Hills(Palette.Sand.Darker(0.1f), -126, -144, -132, -148, -130, -126);
            s.Hills(Palette.Sand, -156, -176, -164, -180, -160, -156);
            s.Pebbles(150, 14, Palette.Sand.Darker(0.1f));
        },
    };
}

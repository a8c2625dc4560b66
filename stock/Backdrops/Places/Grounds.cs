namespace Tovana.Stock;

/// <summary>What lies below whoever looks down from above: for roads, maps, and all that is seen from up there.</summary>
public static class Grounds
{
    private const int Furrow = 90, Tile = 160;

    private static readonly Rect s_all = new(-1120, -500, 2240, 1000);

    /// <summary>Where something may lie without being in the way.</summary>
    private static readonly Vector2[] s_edges = [new(-800, 380), new(-560, 470), new(-900, 60), new(-830, -300), new(820, 250), new(600, 480), new(900, -60), new(840, -340), new(-980, 240), new(980, 330)];

    /// <summary>Short grass with some flowers, leaves or snow.</summary>
    public static Backdrop Lawn { get; } = FromAbove("lawn", static s =>
    {
        s.Strewn(s.Light.Land.Darker(s.Light.IsWinter ? 0.06f : 0.1f));
        foreach (var (i, at) in Scatter.Over(s_all, 26, s.Light.Character.Hour).Index())
            if (s.Light.Season == Season.Autumn)
                s.Oval(at.X, at.Y, 34, 18, s.Light.Leaves(i));
            else if (!s.Light.IsWinter)
                s.Blossom(at, i % 2 == 0 ? Palette.White : s.Cloth(Palette.Rose));
    });

    /// <summary>High grass, with flowers all around a free middle.</summary>
    public static Backdrop Meadow { get; } = FromAbove("high grass", static s =>
    {
        foreach (var (i, at) in Scatter.Over(s_all.Grow(-150), 26).Index())
            s.Oval(at.X, at.Y, 260 + (i % 4 * 60), 130 + (i % 3 * 40), s.Light.Land.Lighter(0.16f));
        foreach (var at in Scatter.Over(s_all, 60))
            s.Line(s.Light.Land.Darker(0.14f), 5, Shape.Draw(o => o.Move(at.X - 12, at.Y + 16).Line(at.X, at.Y).Line(at.X + 2, at.Y + 22).Move(at.X, at.Y).Line(at.X + 14, at.Y + 14)));
        foreach (var (i, at) in s_edges.Index())
            for (var petal = 0; petal < 3; petal++)
                s.Blossom(at + new Vector2((petal * 74) - 74, petal % 2 * 52), Colors.Eight[(i + petal) % 7].Lighter(0.25f), 1.6f);
    });

    /// <summary>Furrows with young plants.</summary>
    public static Backdrop Earth { get; } = FromAbove("earth", Color.Rgb(0xC99A6B), static s =>
    {
        for (var y = -500; y < 540; y += Furrow)
        {
            s.Box(-1200, y - 17, Backdrop.Width, 34, 0, Color.Rgb(0xB5855A));
            for (var x = -1130 + (y & 63); x < 1160; x += 170)
                s.Seedling(new(x, y + (Furrow / 2)));
        }
    });

    public static Backdrop Sand { get; } = FromAbove("sand", Color.Rgb(0xF9E0A6), static s => s.Strewn(Color.Rgb(0xE9C57E)));

    /// <summary>Snow that the wind has swept into low drifts.</summary>
    public static Backdrop Snow { get; } = FromAbove("snow", Color.Rgb(0xE9F4FB), static s =>
    {
        foreach (var (i, at) in Scatter.Over(s_all.Grow(-170), 22, s.Light.Character.Hour).Index())
        {
            var size = new Vector2(300 + (i % 4 * 70), 96 + (i % 3 * 26));
            s.Oval(at.X + 8, at.Y - 12, size.X, size.Y, Color.Rgb(0xD3E6F3));
            s.Oval(at.X, at.Y, size.X, size.Y, Color.Rgb(0xF6FBFE));
        }
        s.Strewn(Color.Rgb(0xD9EAF5));
    });

    /// <summary>The floor of a kitchen or a yard.</summary>
    public static Backdrop Tiles { get; } = FromAbove("tiles", Color.Rgb(0xD3EEE6), static s =>
    {
        for (var x = -1200 + (Tile / 2); x < 1200; x += Tile)
            s.Box(x - 5, -540, 9, Backdrop.Height, 0, Color.Rgb(0xB7DDD3));
        for (var y = -480; y <= 480; y += Tile)
            s.Box(-1200, y - 5, Backdrop.Width, 9, 0, Color.Rgb(0xB7DDD3));
    });

    /// <summary>The carpet of a hall in the evening.</summary>
    public static Backdrop Hall { get; } = FromAbove("hall", Color.Rgb(0x5A4A94), static s =>
    {
        for (var row = 0; row < 8; row++)
            for (var x = -1120 + (row % 2 * 80); x < 1160; x += Tile)
                s.Fill(Shape.Star(4, 22, 9).Move(x, -490 + (row * 140)), Color.Rgb(0x6E5DAC));
    });

    /// <summary>A polished floor, in which lamps shine.</summary>
    public static Backdrop Showroom { get; } = FromAbove("showroom", Color.Rgb(0x3E5C76), static s =>
    {
        for (var x = -1650; x < 1400; x += 300)
            s.Fill(Shape.Polygon(new(x, -540), new(x + 90, -540), new(x + 390, 540), new(x + 300, 540)), Color.Rgb(0x446480));
        for (var y = -360; y <= 400; y += 380)
            for (var x = -1000; x <= 1000; x += 400)
                s.Oval(x, y, 130, 44, Color.Rgb(0x6E93B0));
    });

    /// <summary>Water with lily pads around a free middle.</summary>
    public static Backdrop Lake { get; } = FromAbove("lake", Color.Rgb(0x6CC3E8), static s =>
    {
        s.Ripples(40);
        foreach (var (i, at) in s_edges.Index())
        {
            s.LilyPad(at, 84 - (i % 3 * 12), i * 47);
            s.LilyPad(at + new Vector2(at.X > 0 ? 100 : -100, 70), 60, i * 80);
            if (i % 2 == 0)
                s.Blossom(at, Colors.Pink.Lighter(0.25f), 2.4f);
        }
    });

    /// <summary>Cold sea with ice that drifts around a free middle.</summary>
    public static Backdrop IcySea { get; } = FromAbove("icy sea", Color.Rgb(0x4FA6CF), static s =>
    {
        s.Ripples(30);
        foreach (var (i, at) in s_edges.Index())
        {
            s.Ice(at, 120 - (i % 3 * 22), i);
            s.Ice(at + new Vector2(at.X > 0 ? 60 : -60, i % 2 == 0 ? 150 : -150), 46, i + 2);
        }
    });

    private static Backdrop FromAbove(string name, Action<Scenery> marks) => Make(name, static s => s.Light.Land, marks);

    private static Backdrop FromAbove(string name, Color color, Action<Scenery> marks) => Make(name, _ => color, marks);

    private static Backdrop Make(string name, Func<Scenery, Color> color, Action<Scenery> marks) => new($"{name} from above", -400)
    {
        Places = { [Place.Board] = Skies.All },
        Far = s =>
        {
            s.Fill(Shape.Box(Skies.All), color(s));
            marks(s);
        },
    };
}

namespace Tovana.Contents.Exp;

/// <summary>The high rock on which papa bear's family lives, where snow lies early.</summary>
internal static class BearRock
{
    private const float Height = 640, Width = 1000, HouseHeight = 250, FromEdge = 330, Sunk = 30, Row = 170, Stone = 205;

    public static Backdrop Place { get; } = Backdrops.SnowField;

    public static float Ground => Place.Where(Stock.Place.Ground).Bottom;

    /// <summary>Papa bear's house, deep in the snow.</summary>
    public static Picture House { get; } = InSnow(Color.Rgb(0xF7FBFF), Color.Rgb(0xD3E3F2));

    /// <summary>The place before the house.</summary>
    public static Backdrop Home { get; } = Before(House);

    /// <summary>The same when the snow has the color of the evening.</summary>
    public static Backdrop HomeInTheEvening { get; } = Before(InSnow(Color.Rgb(0xFBE6E0), Color.Rgb(0xE3C6C8))).At(Daytime.Evening);

    /// <summary>The place below the rock, which begins at this edge and has the house on top.</summary>
    /// <param name="height">Of its top above the ground.</param>
    public static Backdrop From(float edge, float height = Height) => Place.With(place =>
    {
        var top = Ground + height - Sunk;
        AddHouse(place, new(edge + FromEdge, top + (HouseHeight / 2) - 40));
        AddLedge(place, edge, top, order: 1);
    });

    public static void AddHouse(Node stage, Vector2 at) => stage.Picture(House, at, HouseHeight);

    /// <summary>A part of the rock on which one can stand at this height. It goes on beyond the screen.</summary>
    /// <param name="foot">Where it begins; on the ground, unless that is out of sight.</param>
    public static void AddLedge(Node stage, float edge, float top, int order, float width = Width, float? foot = null)
    {
        var height = top - (foot ?? (Ground - Sunk));
        stage.Picture(Ledge(width, height), new(edge + (width / 2), top - (height / 2)), order: order);
    }

    private static Backdrop Before(Picture house) => Place.With(place => place.Picture(house, new(500, Ground + 240), 600, order: -1));

    private static Picture InSnow(Color snow, Color shade) => Picture.Draw($"house in the snow {snow}", 300, 300, p =>
    {
        p.Draw(Pictures.Get("house"), Rect.Around(default, new(300)));
        var drift = Shape.Soft(new(-148, -146), new(-126, -98), new(-60, -104), new(0, -94), new(70, -104), new(126, -96), new(148, -146), new(0, -150));
        p.Fill(drift, shade);
        p.Fill(drift.Move(0, -6), snow);
    });

    private static Picture Ledge(float width, float height) => Picture.Draw($"ledge {width} {height}", width, height, p =>
    {
        var (left, right, foot, top) = (-width / 2, width / 2, -height / 2, height / 2);
        var (stone, snow) = (Color.Rgb(0x8E93AB), Color.Rgb(0xF7FBFF));
        var rock = Shape.Draw(o =>
        {
            o.Move(right, foot).Line(right, top - 20).Line(left + 20, top - 30);
            for (var (y, i) = (top - 120, 0); y > foot; (y, i) = (y - 110, i + 1))
                o.Line(left + (i % 2 == 0 ? 48 : 20), y);
            o.Line(left + 36, foot).Close();
        });
        p.Fill(rock, stone);
        p.Within(rock, p =>
        {
            for (var (y, row) = (top - 130, 0); y > foot - 60; (y, row) = (y - Row, row + 1))
                for (var (x, i) = (left + 120 + (row % 2 * 80), row); x < right + 100; (x, i) = (x + Stone, i + 1))
                {
                    var size = new Vector2(140 + (i * 37 % 50), 92);
                    p.Fill(Craft.Box(x + 6, y - 8 + (i % 2 * 30), size.X, size.Y, 30), stone.Darker(0.16f));
                    p.Fill(Craft.Box(x, y + (i % 2 * 30), size.X, size.Y, 30), stone.Lighter(0.14f));
                    if (i % 3 == 0)
                        p.Fill(Craft.Box(x, y + 46 + (i % 2 * 30), size.X * 0.8f, 18, 9), snow.WithAlpha(0.9f));
                }
            p.Fill(Shape.Box(new(left, foot, 62, height)), stone.Darker(0.25f).WithAlpha(0.45f));
        });
        var cover = Craft.Box(0, top - 22, width, 44, 22);
        for (var (x, i) = (left + 60, 0); x < right; (x, i) = (x + 130, i + 1))
            cover = cover.Add(Shape.Ellipse(Rect.Around(new(x, top - 40), new(120, 34 + (i % 3 * 18)))));
        // It stands out against the snowy land behind it.
        p.Fill(cover, Color.Rgb(0xB4CBE2));
        p.Within(cover, p => p.Fill(cover.Move(0, -7), snow));
    });
}

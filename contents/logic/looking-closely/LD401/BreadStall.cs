namespace Tovana.Contents.Logic.LD401;

/// <summary>A baker's stall: a counter for bread, and an awning over it.</summary>
internal static class BreadStall
{
    public const float Height = 640, CounterHeight = 196;

    /// <summary>The middle of the sign, above the ground.</summary>
    public const float SignHeight = 84;

    private const float Width = 900;
    private const int Stripes = 9;

    /// <summary>Hangs on the counter, and shows what is sold there.</summary>
    public static Picture Sign { get; } = Picture.Draw("baker's sign", 132, 132, static p =>
    {
        p.Fill(Shape.Circle(66), Color.Rgb(0xFFF4DC));
        p.Draw(Pictures.Get("baguette bread"), Rect.Around(Vector2.Zero, new(96)));
    });

    public static Picture Draw(Color color) => Picture.Draw($"bread stall {color}", Width + 60, Height, p =>
    {
        var (foot, top, wood) = (-Height / 2, Height / 2, Color.Rgb(0xB9794A));
        var counter = foot + CounterHeight;
        p.Fill(Shape.Box(Rect.FromEdges(-400, counter, 400, top - 90)), Color.Rgb(0xFFF4DC));
        p.Fill(Shape.Box(Rect.FromEdges(-400, top - 150, 400, top - 90)), Colors.Ink.WithAlpha(0.08f));
        foreach (var x in new[] { -410, 410 })
            p.Solid(Craft.Box(x, 0, 24, Height - 60, 8), wood, 6);
        p.Solid(Shape.Box(Rect.FromEdges(-430, foot + 4, 430, counter), 14), color.Lighter(0.35f), 12);
        for (var x = -344; x <= 344; x += 86)
            p.Fill(Craft.Box(x, foot + 88, 5, 150, 2), color.Lighter(0.18f));
        p.Solid(Craft.Box(0, counter, Width, 40, 14), wood.Sunny(0.3f), 10);
        for (var i = 0; i < Stripes; i++)
            Stripe(p, i, top, i % 2 == 0 ? color : Color.Rgb(0xFFFBF2));
    });

    /// <summary>A stripe of the awning widens towards the front, where it ends in a round flap.</summary>
    private static void Stripe(Painter p, int i, float top, Color color)
    {
        const float Back = 820f / Stripes, Front = (Width + 40f) / Stripes;
        var (from, to) = (i - (Stripes / 2f), i + 1 - (Stripes / 2f));
        p.Fill(Shape.Polygon(new(from * Back, top), new(to * Back, top), new(to * Front, top - 92), new(from * Front, top - 92)), color);
        var flap = Shape.Box(Rect.FromEdges(from * Front, top - 140, to * Front, top - 92)).Add(Shape.Circle(new((from + to) * Front / 2, top - 136), Front / 2));
        p.Fill(flap.Common(Shape.Box(Rect.FromEdges(-Width, top - 190, Width, top - 92))), color.Darker(0.08f));
    }
}

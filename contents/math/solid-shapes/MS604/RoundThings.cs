namespace Tovana.Contents.Math.MS604;

/// <summary>Things with a round end, seen a little from above: straight from the front they would look like a book.</summary>
internal static class RoundThings
{
    private const float Depth = 44;

    private static readonly Color s_tin = Color.Rgb(0xC3CEDA), s_copper = Color.Rgb(0xE0A050);

    public static readonly Picture Can = Picture.Draw("can of tomatoes", 220, 260, static p =>
    {
        p.Solid(Tube(80, -84, 86), s_tin, 8);
        p.Fill(Tube(80, -62, 60, isOpen: true), Colors.Red);
        p.Fill(Shape.Circle(new(0, -22), 34), Color.White);
        p.Fill(Shape.Circle(new(0, -24), 24), Colors.Red);
        p.Fill(Craft.Box(0, 0, 26, 10, 5), Colors.Green);
        Top(p, 80, 86, s_tin.Lighter(0.45f));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 86), new(124, 28))), s_tin, 4);
    });

    public static readonly Picture Battery = Picture.Draw("battery from above", 220, 260, static p =>
    {
        p.Solid(Tube(56, -96, 80), Colors.Ink.Lighter(0.15f), 8);
        p.Fill(Tube(56, 22, 80, isOpen: true), s_copper);
        foreach (var size in new[] { new Vector2(44, 12), new(12, 44) })
            p.Fill(Craft.Box(0, -56, size.X, size.Y, 4), Color.White);
        Top(p, 56, 80, s_copper.Lighter(0.35f));
        p.Fill(Tube(18, 82, 100, depth: 12), s_tin);
        Top(p, 18, 100, s_tin.Lighter(0.45f), 12);
    });

    public static readonly Picture OilDrum = Picture.Draw("oil drum from above", 220, 260, static p =>
    {
        p.Solid(Tube(84, -84, 86), Colors.Blue, 8);
        foreach (var ring in new[] { -36, 24 })
            p.Fill(Tube(84, ring - 7, ring + 7, isOpen: true), Colors.Blue.Darker(0.25f));
        Top(p, 84, 86, Colors.Blue.Lighter(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(new(38, 88), new(30, 10))), Colors.Ink.Lighter(0.15f));
    });

    /// <summary>The round side from one height to another.</summary>
    /// <param name="isOpen">Whether its upper edge is bent like the lower one, as that of a label.</param>
    private static Shape Tube(float radius, float bottom, float top, bool isOpen = false, float depth = Depth) => Shape.Draw(side =>
    {
        side.Move(-radius, top).Line(-radius, bottom).Curve(0, bottom - depth, radius, bottom).Line(radius, top);
        if (isOpen)
            side.Curve(0, top - depth, -radius, top);
        side.Close();
    });

    private static void Top(Painter p, float radius, float height, Color color, float depth = Depth) =>
        p.Fill(Shape.Ellipse(Rect.Around(new(0, height), new(2 * radius, depth))), color);
}

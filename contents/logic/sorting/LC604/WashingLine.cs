namespace Tovana.Contents.Logic.LC604;

/// <summary>A line between two posts, with two pegs at each place.</summary>
internal static class WashingLine
{
    public const int Places = 5;

    private const float Apart = 250, HalfWidth = 660, Top = 380, Sag = 40;

    /// <summary>How far the upper edge of a picture is above what hangs there.</summary>
    private const float Margin = 0.13f;

    /// <summary>The posts stand on this height.</summary>
    public static void Add(Node stage, float ground)
    {
        var height = Top - ground;
        stage.Picture(Draw(height), new(0, ground + (height / 2)), height + 40, order: 5);
        for (var i = 0; i < Places; i++)
            foreach (var side in new[] { -1, 1 })
                stage.Picture(s_peg, HangsAt(i) + new Vector2(side * 34, -8), 62, order: 60);
    }

    /// <summary>Hangs something of this height at one of the places.</summary>
    public static Node Hang(Node stage, Picture picture, int place, float height) =>
        stage.Picture(picture, HangsAt(place) - new Vector2(0, height * (0.5f - Margin)), height, order: 40 + place).Node;

    private static Vector2 HangsAt(int place)
    {
        var x = Arrange.Row(Places, Apart)[place].X;
        return new(x, Top - 20 - (Sag * (1 - (x * x / (HalfWidth * HalfWidth)))));
    }

    private static Picture Draw(float height) => Picture.Draw($"washing line {height}", (2 * HalfWidth) + 80, height + 40, p =>
    {
        var (foot, top) = (-height / 2, height / 2);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * HalfWidth, foot), new(76, 22))), Colors.Ink.WithAlpha(0.15f));
            p.Solid(Craft.Box(side * HalfWidth, 0, 26, height, 12), Colors.Wood, 7);
            p.Solid(Craft.Box(side * HalfWidth, top - 20, 70, 20, 10), Colors.Wood.Sunny(0.2f), 5);
        }
        // The middle of a curve hangs as low as half of its handle.
        p.Stroke(Shape.Draw(o => o.Move(-HalfWidth, top - 20).Curve(-HalfWidth / 3, top - 20 - (Sag * 4 / 3), HalfWidth / 3, top - 20 - (Sag * 4 / 3), HalfWidth, top - 20)), Color.Rgb(0xF4F0FA), 7);
    });

    private static readonly Picture s_peg = Picture.Draw("peg", 20, 62, static p =>
    {
        p.Solid(Craft.Box(0, 0, 16, 58, 6), Colors.Orange, 5);
        p.Fill(Craft.Box(0, 4, 16, 7, 2), Colors.Steel);
    });
}

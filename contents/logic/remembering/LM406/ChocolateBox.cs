namespace Tovana.Contents.Logic.LM406;

/// <summary>An open box, in which each chocolate lies in a paper cup.</summary>
internal static class ChocolateBox
{
    public const float Cell = 236, Height = 276;

    public static Picture Draw(int cells, Color color) => Picture.Draw($"chocolate box {cells} {color}", (cells * Cell) + 60, Height + 20, p =>
    {
        var width = cells * Cell;
        p.Solid(Craft.Box(0, 0, width + 50, Height, 34), color, 18);
        p.Fill(Craft.Box(0, 6, width + 18, Height - 46, 22), color.Darker(0.3f));
        foreach (var place in Arrange.Row(cells, Cell))
        {
            p.Fill(Shape.Star(18, 112, 102).Move(place.X, 6), Color.Rgb(0xFFF6E6));
            p.Fill(Shape.Circle(new(place.X, 6), 92), Color.Rgb(0xF3DFC2));
        }
    });
}

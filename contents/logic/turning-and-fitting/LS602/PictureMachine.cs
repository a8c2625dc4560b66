namespace Tovana.Contents.Logic.LS602;

/// <summary>A machine on wheels, in whose window strips of pictures run.</summary>
internal static class PictureMachine
{
    public const float Window = 480;

    private const float Width = 700, Height = 690, Lamps = 7;

    /// <summary>Draws its body, with a hole where the window is.</summary>
    public static Picture Body(Color color) => Picture.Draw($"picture machine {color}", Width, Height, p =>
    {
        foreach (var x in new[] { -230, 230 })
            p.Draw(Things.Wheel(), Rect.Around(new(x, -280), new(120)));
        var hole = Craft.Box(0, 30, Window, Window, 14);
        p.Solid(Craft.Box(0, 30, Width - 60, Height - 100, 56).Cut(hole), color, 16);
        p.Stroke(hole, Colors.Cream, 20);
        for (var i = 0; i < Lamps; i++)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * 286, -170 + (i * 66)), 13), i % 2 == 0 ? Colors.Yellow : Colors.Cream);
    });

    /// <summary>A picture on its card, as it looks when it is whole.</summary>
    public static Picture Card(Picture picture, Color ground) => Picture.Draw($"{picture.Name} on {ground}", Window, Window, p =>
    {
        p.Fill(Craft.Box(0, 0, Window, Window), ground);
        p.Fill(Craft.Box(0, Window / 2, Window, 10), Colors.Ink.WithAlpha(0.2f));
        var size = picture.Size * (450 / MathF.Max(picture.Size.X, picture.Size.Y));
        p.Draw(picture, Rect.Around(default, size));
    });
}

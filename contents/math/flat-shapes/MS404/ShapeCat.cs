namespace Tovana.Contents.Math.MS404;

/// <summary>A toy cat made of plain shapes. Five of them are missing: an ear, the nose, the tummy, a paw and a foot.</summary>
internal static class ShapeCat
{
    /// <summary>What is missing, where, how large, and its colour.</summary>
    public static readonly (Form Form, Vector2 At, float Size, Color Color)[] Parts =
    [
        (Form.Triangle, new(92, 272), 130, Colors.Orange), (Form.Heart, new(0, 118), 100, Colors.Pink), (Form.Circle, new(0, -92), 170, Colors.Yellow),
        (Form.Star, new(212, -40), 140, Colors.Blue), (Form.Rectangle, new(86, -282), 150, Colors.Purple),
    ];

    /// <summary>Its middle is between head and feet.</summary>
    public static readonly Picture Picture = Picture.Draw("shape cat", 620, 680, static p =>
    {
        var (fur, ink) = (Color.Rgb(0xFFC36B), Colors.Ink);
        Put(Form.Triangle, new(-92, 272), 130, Colors.Orange);
        Put(Form.Star, new(-212, -40), 140, Colors.Blue);
        Put(Form.Rectangle, new(-86, -282), 150, Colors.Purple);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 150, -40, 90, 44, 20), fur.Darker(0.12f));
        p.Fill(Craft.Box(0, -100, 270, 290, 50), fur.Darker(0.06f));
        p.Fill(Craft.Box(0, 140, 320, 230, 70), fur);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 82, 172), 24), ink);
            p.Fill(Shape.Circle(new((side * 82) + 7, 180), 8), Color.White);
            for (var i = -1; i <= 1; i++)
                p.Fill(Craft.Box(side * 122, 112 + (i * 20), 52, 6, 3), ink.WithAlpha(0.5f));
        }
        p.Fill(Craft.Box(0, 54, 70, 10, 5), ink);
        foreach (var part in Parts)
            Put(part.Form, part.At, part.Size, Color.Rgb(0xC9CBD3));

        void Put(Form form, Vector2 at, float size, Color color) => p.Draw(Things.Piece(form, color, size), Rect.Around(at, Things.Piece(form, color, size).Size));
    });
}

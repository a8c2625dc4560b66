namespace Tovana.Stock;

/// <summary>Draws bodies and limbs of characters on two legs.</summary>
internal static class BodyParts
{
    public static Attachment Body(Look look) => Part("body", 190, 170, new(0.5f, 0.06f), p =>
    {
        var torso = Shape.Draw(static o => o.Move(-46, 148).Curve(-84, 96, -72, 36).Curve(-64, -2, 0, -2).Curve(64, -2, 72, 36).Curve(84, 96, 46, 148).Curve(0, 166, -46, 148).Close());
        p.Fill(torso, look.Shirt ?? look.Fur);
        p.Within(torso, p =>
        {
            if (look.Shirt is { } shirt)
                p.Fill(Shape.Box(new(-100, -10, 200, 34)), shirt.Darker(0.12f));
            else
                p.Fill(Shape.Ellipse(new(-48, 0, 96, 112)), look.Belly);
        });
        if (look.Scarf is { } scarf)
        {
            p.Fill(Shape.Box(new(-56, 118, 112, 30), 15), scarf);
            p.Fill(Shape.Box(new(18, 66, 30, 66), 10), scarf.Darker(0.1f));
        }
    });

    /// <summary>An arm that hangs from the shoulder.</summary>
    public static Attachment Arm(string name, Look look) => Part(name, 56, 104, new(0.5f, 0.86f), p =>
    {
        p.Fill(Shape.Box(new(-18, -82, 36, 96), 18), look.Fur);
        if (look.Shirt is { } shirt)
            p.Fill(Shape.Box(new(-20, -34, 40, 48), 18), shirt);
        p.Fill(Shape.Circle(new(0, -68), 20), look.Fur.Lighter(0.12f));
    });

    /// <summary>A leg that hangs from the hip.</summary>
    public static Attachment Leg(string name, Look look) => Part(name, 84, 84, new(0.42f, 0.86f), p =>
    {
        p.Fill(Shape.Box(new(-21, -58, 42, 70), 20), look.Fur.Darker(0.07f));
        p.Fill(Shape.Box(new(-25, -70, 62, 30), 15), look.Fur.Darker(0.16f));
    });

    public static Attachment Shadow() => Part("shadow", 220, 40, new(0.5f, 0.5f), static p =>
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(200, 30))), Color.Black.WithAlpha(0.13f)));

    private static Attachment Part(string name, float width, float height, Vector2 pivot, Action<Painter> draw) =>
        new(name, new Sprite(Picture.Draw(name, width, height, p => p.At((pivot.X - 0.5f) * width, (pivot.Y - 0.5f) * height, draw))) { Pivot = pivot });
}

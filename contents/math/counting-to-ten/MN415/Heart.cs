namespace Tovana.Contents.Math.MN415;

/// <summary>The heart of a robot, and the pictures that fill it.</summary>
internal static class Heart
{
    public const float Size = 620, Slot = 212, Item = 190;

    public static Vector2[] Slots { get; } = [new(-145, 70), new(145, 70), new(0, -105)];

    private static readonly Shape s_heart = Shape.Draw(static o => o.Move(0, -290).Curve(-110, -190, -300, -70, -300, 95).Curve(-300, 270, -90, 320, 0, 160).Curve(90, 320, 300, 270, 300, 95).Curve(300, -70, 110, -190, 0, -290).Close());

    /// <summary>Filled from below by so many thirds.</summary>
    public static Picture Filled(int thirds) => Picture.Draw($"heart {thirds}", Size + 40, Size + 40, p =>
    {
        p.At(Matrix3x2.CreateScale(1.06f), static p => p.Fill(s_heart, Color.Rgb(0xF4F1FF)));
        p.Fill(s_heart, Color.Rgb(0x5A5678));
        p.Within(s_heart, p => p.Fill(Shape.Box(new(-320, -320, 640, thirds * 205)), Color.Rgb(0xFF6B81)));
        foreach (var slot in Slots)
        {
            p.Fill(Shape.Circle(slot, Slot / 2), Color.Rgb(0x3E3A5C).WithAlpha(0.55f));
            p.Stroke(Shape.Circle(slot, 104), Color.White.WithAlpha(0.8f), 7);
        }
    });

    /// <summary>So many stars, fingers or dots on a round tile.</summary>
    public static Picture Number(EItemType kind, int count) => Picture.Draw($"{kind} {count}", Item, Item, p =>
    {
        var color = kind switch { EItemType.Star => Color.Rgb(0xFFF3C4), EItemType.Finger => Color.Rgb(0xDDF3E4), _ => Color.Rgb(0xDCEBFB) };
        p.Fill(Shape.Circle(new(0, -3), 92), color.Darker(0.25f));
        p.Fill(Shape.Circle(new(0, 2), 90), color);
        if (kind == EItemType.Finger)
        {
            p.Draw(Things.Fingers(count), Rect.Around(new(0, 4), new(166, 123)));
            return;
        }
        foreach (var at in Arrange.Rows(count, 3, new(42, 42)))
            if (kind == EItemType.Star)
                p.Draw(Pictures.Star, Rect.Around(at, new(42)));
            else
                p.Fill(Shape.Circle(at, 15), Colors.Blue);
    });
}

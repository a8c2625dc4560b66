namespace Tovana.Stock;

/// <summary>What one needs where there is no air. The helmet fits everybody on two legs, ears and all.</summary>
public static class SpaceSuit
{
    private const float HelmetSize = 320;

    private static readonly Color s_metal = Color.Rgb(0xC6CEDF);

    /// <summary>A round bowl of clear glass on a white collar.</summary>
    public static Picture Helmet { get; } = Picture.Draw("space helmet", HelmetSize, HelmetSize, static p =>
    {
        var glass = Shape.Ellipse(Rect.Around(new(0, 14), new(290, 276)));
        p.Fill(glass, Color.Rgb(0xBFE4FF, 0.12f));
        p.Stroke(glass, Color.Rgb(0xEAF6FF, 0.9f), 9);
        p.Stroke(Shape.Draw(static o => o.Move(-112, 44).Curve(-100, 100, -52, 124)), Color.White.WithAlpha(0.85f), 15);
        p.Fill(Shape.Circle(new(-118, 14), 8), Color.White.WithAlpha(0.85f));
        p.Solid(Craft.Box(0, -118, 210, 38, 19), Color.Rgb(0xF4F6FB), 9);
        p.Fill(Craft.Box(0, -115, 150, 9, 4), Colors.Orange);
    });

    /// <summary>Puts the helmet on, or takes it off. It goes along with the head, also on a picture: <c>Cast.Dodu.ToPicture(dress: static dodu => SpaceSuit.PutHelmetOn(dodu))</c>.</summary>
    public static void PutHelmetOn(Skeleton friend, bool isOn = true) => friend.Put(Fit.Head, isOn ? Helmet : null, HelmetSize, new(0, 106));

    /// <summary>What one breathes from, on the back. The origin is the hip.</summary>
    internal static Attachment Pack(Look look) => BodyParts.Part("pack", 280, 200, new(0.5f, 0.2f), p => DrawPack(p, look));

    /// <summary>Belt and buttons, or the pack from behind.</summary>
    internal static void Trim(Painter p, Look look, bool isBack)
    {
        p.Fill(Craft.Box(0, 12, (look.Build.BellyWidth * 2) - 6, 15, 7), look.DressColor);
        if (isBack)
        {
            DrawPack(p, look);
            return;
        }
        p.Solid(Craft.Box(0, 50, 82, 50, 11), s_metal, 6);
        foreach (var (x, color) in new[] { (-24f, Colors.Red), (0, Colors.Yellow), (24, Colors.Green) })
            p.Fill(Shape.Circle(new(x, 60), 8), color);
        p.Fill(Craft.Box(0, 40, 58, 9, 4), Colors.Ink.WithAlpha(0.55f));
    }

    private static void DrawPack(Painter p, Look look)
    {
        var width = (look.Build.ShoulderWidth + 38) * 2;
        p.Solid(Craft.Box(0, 72, width, 118, 26), s_metal, 10);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * ((width / 2) - 17), 74, 10, 70, 5), look.DressColor);
    }
}

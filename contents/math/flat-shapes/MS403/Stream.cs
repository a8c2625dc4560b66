namespace Tovana.Contents.Math.MS403;

/// <summary>Water between two banks, and what leads across.</summary>
internal static class Stream
{
    /// <summary>How high the banks are, and how far they are from the middle of the water.</summary>
    public const float Bank = -190, HalfWidth = 330;

    private const float Height = 400, Top = -150;

    private static readonly Color s_wood = Color.Rgb(0xF2B35E);

    public static Picture Bridge { get; } = Picture.Draw("bridge", (2 * HalfWidth) + 120, 60, static p =>
    {
        p.Solid(Craft.Box(0, 0, (2 * HalfWidth) + 110, 44, 12), s_wood, 14);
        for (var x = -HalfWidth; x <= HalfWidth; x += 66)
            p.Fill(Craft.Box(x, 6, 5, 30, 2), s_wood.Darker(0.22f));
    });

    /// <summary>Stands on the bridge, behind whoever walks there.</summary>
    public static Picture Railing { get; } = Picture.Draw("railing of a bridge", (2 * HalfWidth) + 80, 130, static p =>
    {
        for (var x = -HalfWidth; x <= HalfWidth; x += 132)
            p.Fill(Craft.Box(x, -8, 16, 112, 6), s_wood.Darker(0.22f));
        foreach (var y in new[] { 4, 50 })
            p.Solid(Craft.Box(0, y, (2 * HalfWidth) + 60, 18, 8), s_wood, 5);
    });

    public static void Add(Node stage) => stage.Picture(s_picture, new(0, Top - (Height / 2)), Height, order: 5);

    private static readonly Picture s_picture = Picture.Draw("stream", Backdrop.Width, Height, static p =>
    {
        var (top, bottom, water) = ((Height / 2) + Bank - Top, -Height / 2, Color.Rgb(0x5CBCEB));
        p.Fill(Shape.Box(new(-HalfWidth - 60, bottom, 2 * (HalfWidth + 60), Height - 90)), water);
        for (var row = 0; row < 3; row++)
            for (var x = -HalfWidth + 60 + (row % 2 * 70); x < HalfWidth - 40; x += 160)
                p.Stroke(Shape.Draw(o => o.Move(x, 60 - (row * 80)).Curve(x + 22, 78 - (row * 80), x + 44, 60 - (row * 80)).Curve(x + 66, 42 - (row * 80), x + 88, 60 - (row * 80))), Color.White.WithAlpha(0.55f), 8);
        foreach (var side in new[] { -1, 1 })
        {
            var edge = Backdrop.Width / 2;
            var bank = Shape.Draw(o => o.Move(side * edge, top).Line(side * (HalfWidth + 30), top).Curve(side * (HalfWidth - 10), top, side * (HalfWidth - 4), top - 50)
                .Curve(side * (HalfWidth + 20), top - 200, side * (HalfWidth - 20), bottom).Line(side * edge, bottom).Close());
            p.Fill(bank, Color.Rgb(0xB9834F));
            p.Fill(bank.Common(Shape.Box(new(-edge, top - 46, 2 * edge, 60))), Color.Rgb(0x93B84A));
            p.Fill(bank.Common(Shape.Box(new(-edge, top - 12, 2 * edge, 30))), Color.Rgb(0xAFCB5F));
            foreach (var (x, y) in new[] { (460f, -40f), (640, -110), (820, -20), (560, -170), (960, -120) })
                p.Fill(Shape.Ellipse(new((side * x) - 24, y - 10, 48, 22)), Color.Rgb(0x9C6C3E));
        }
    });
}

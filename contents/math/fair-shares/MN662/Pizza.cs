namespace Tovana.Contents.Math.MN662;

/// <summary>A pizza with the same on each sixth of it.</summary>
public static class Pizza
{
    private const int Slices = 6;
    private const float Radius = 310, Step = 360f / Slices;

    private static readonly Color s_crust = Color.Rgb(0xE0A052), s_cheese = Color.Rgb(0xFFD766);

    public static Cuttable Whole { get; } = new(Picture.Draw("pizza for six", 660, 660, static p =>
    {
        p.Lift(Shape.Circle(Radius));
        p.Solid(Shape.Circle(Radius), s_crust, 16);
        for (var i = 0; i < Slices; i++)
            p.At(Craft.Turned(0, 0, (i * Step) + (Step / 2)), Top);
    }), Shape.Circle(Radius), Color.Rgb(0xFFE9B0));

    /// <summary>One sixth, with its tip below.</summary>
    public static Picture Slice { get; } = Picture.Draw("slice for one", Radius, Radius, static p => p.At(0, -Radius / 2, static p =>
    {
        var slice = Shape.Pie(default, Radius, 90 - (Step / 2), Step);
        p.Solid(slice, s_crust, 10);
        p.Within(slice, Top);
    }));

    /// <summary>Lays the slices of each group together again, with gaps between them, so that they can be counted.</summary>
    public static void Join(Pile pile)
    {
        foreach (var slices in pile.Groups.Select(static group => group.Items))
            foreach (var (i, slice) in slices.Index())
            {
                var angle = float.DegreesToRadians(90 + (i * Step));
                var height = slice.Get<SpriteRenderer>()!.LocalBounds.Height;
                slice.LocalPosition = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * (height * 0.66f);
                slice.LocalAngles = new(0, 0, i * Step);
            }
    }

    /// <summary>What lies on the sixth above the origin.</summary>
    private static void Top(Painter p)
    {
        p.Fill(Shape.Pie(default, 272, 90 - (Step / 2) - 0.5f, Step + 1), Color.Rgb(0xE5533D));
        p.Fill(Shape.Pie(default, 258, 90 - (Step / 2) - 0.5f, Step + 1), s_cheese);
        foreach (var (x, y) in new[] { (-56, 196), (46, 214), (2, 112) })
        {
            p.Fill(Shape.Circle(new(x, y - 3), 34), Color.Rgb(0xB93A2C));
            p.Fill(Shape.Circle(new(x, y), 33), Color.Rgb(0xE05A48));
            p.Fill(Shape.Circle(new(x - 9, y + 8), 5), Color.Rgb(0xF6A594));
            p.Fill(Shape.Circle(new(x + 10, y - 6), 4), Color.Rgb(0xF6A594));
        }
        p.Stroke(Shape.Circle(new(-4, 168), 11), Color.Rgb(0x4A4452), 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(54, 160), new(36, 18))), Color.Rgb(0x57A84A));
        p.Fill(Shape.Ellipse(Rect.Around(new(-30, 148), new(16, 30))), Color.Rgb(0x57A84A));
    }
}

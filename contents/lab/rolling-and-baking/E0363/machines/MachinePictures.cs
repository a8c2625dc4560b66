namespace Tovana.Contents.Exp.E0363;

/// <summary>The two machines, which hang from the ceiling, and what their blocks show.</summary>
internal static class MachinePictures
{
    public const float Width = 300, Height = 560;

    /// <summary>From the middle of a machine's picture down to where things come out of it.</summary>
    public const float Outlet = Height / 2;

    private const float BodyHeight = 210, Below = 40;

    private static readonly Color s_mint = Color.Rgb(0x5CC3B4), s_violet = Color.Rgb(0x9A86DC);

    /// <summary>Two tanks of dough above one nozzle.</summary>
    public static Picture DoughMachine { get; } = Picture.Draw("dough machine", Width, Height, static p => p.At(0, -Height / 2, static p =>
    {
        Pole(p);
        p.Solid(Shape.Rounded(6, new(-40, 50), new(40, 50), new(20, 2), new(-20, 2)), Colors.Steel.Darker(0.1f), 7);
        Body(p, s_mint);
        foreach (var (x, flavour) in new[] { (-62, Flavour.Chocolate), (62, Flavour.Strawberry) })
            Window(p, x, p =>
            {
                p.Fill(Craft.Box(0, -18, 104, 92), CupcakePictures.ColorOf(flavour).Lighter(0.12f));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 28), new(104, 22))), CupcakePictures.ColorOf(flavour).Lighter(0.3f));
            });
    }));

    /// <summary>A box of sweet things with a hatch below.</summary>
    public static Picture LeverMachine(IReadOnlyDictionary<Flavour, Picture> toppings) => Picture.Draw("machine with levers", Width, Height, p => p.At(0, -Height / 2, p =>
    {
        Pole(p);
        p.Solid(Craft.Box(0, 24, 130, 44, 10), Colors.Steel.Darker(0.25f), 8);
        Body(p, s_violet);
        foreach (var (x, flavour) in new[] { (-62, Flavour.Chocolate), (62, Flavour.Strawberry) })
            Window(p, x, p =>
            {
                foreach (var (left, up) in new[] { (-26, -28), (26, -28), (0, 14) })
                    p.Draw(toppings[flavour], Rect.Around(new(left, up), new(54)));
            });
    }));

    /// <summary>Half of that hatch.</summary>
    public static Picture Flap { get; } = Picture.Draw("half of a hatch", 62, 14, static p => p.Fill(Craft.Box(0, 0, 60, 12, 5), Colors.Steel.Darker(0.45f)));

    /// <summary>A lever, held by its lower end.</summary>
    public static Picture Lever(Flavour flavour) => Picture.Draw($"lever {flavour}", 60, 260, p =>
    {
        p.Fill(Craft.Box(0, 46, 16, 104, 8), Colors.Steel.Darker(0.2f));
        p.Solid(Shape.Circle(new(0, 102), 27), CupcakePictures.ColorOf(flavour), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-8, 112), new(16, 11))), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Circle(new(0, 0), 16), Colors.Steel.Darker(0.35f));
    });

    /// <summary>Dough that runs out of a nozzle, white, so that it can take any colour.</summary>
    public static Picture Stream { get; } = Picture.Draw("running dough", 60, 130, static p =>
        p.Fill(Shape.Draw(static o => o.Move(-15, 65).Line(15, 65).Curve(12, 20, 16, -30, 24, -65).Line(-24, -65).Curve(-16, -30, -12, 20, -15, 65).Close()), Color.White));

    /// <summary>A heap of dough in a little bowl, for a block.</summary>
    public static Picture Bowl(Flavour flavour) => Picture.Draw($"bowl of {flavour} dough", 120, 120, p =>
    {
        var dough = Shape.Draw(static o => o.Move(-50, -14).Curve(-54, 22, -24, 20, -18, 34).Curve(-12, 58, 8, 40, 14, 54).Curve(34, 40, 20, 24, 36, 18).Curve(54, 10, 54, -4, 50, -14).Close());
        p.Solid(dough, CupcakePictures.ColorOf(flavour).Lighter(0.12f), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-18, 12), new(26, 12))), Color.White.WithAlpha(0.4f));
        p.Solid(Shape.Draw(static o => o.Move(-58, -12).Line(58, -12).Curve(52, -54, 22, -54, 0, -54).Curve(-22, -54, -52, -54, -58, -12).Close()), Color.White, 8);
    });

    private static void Pole(Painter p) => p.Fill(Craft.Box(0, (Height + BodyHeight + Below) / 2, 44, Height - BodyHeight - Below + 20), Colors.Steel.Darker(0.15f));

    private static void Body(Painter p, Color color)
    {
        p.Solid(Craft.Box(0, Below + (BodyHeight / 2), Width - 10, BodyHeight, 44), color, 14);
        p.Glint(Craft.Box(-40, Below + BodyHeight - 20, 130, 10).Bounds);
    }

    private static void Window(Painter p, float x, Action<Painter> inside) => p.At(x, Below + (BodyHeight / 2) + 4, p =>
    {
        var glass = Craft.Box(0, 0, 104, 130, 26);
        p.Fill(glass, Color.Rgb(0xEAF6FB));
        p.Within(glass, inside);
        p.Stroke(glass, Color.White, 8);
        p.Fill(Craft.Box(-32, 20, 10, 60, 5), Color.White.WithAlpha(0.5f));
    });
}

namespace Tovana.Contents.Math.MN409;

/// <summary>What stands around the animals: a fence that can be broken, and the cart with the signs.</summary>
internal static class Farm
{
    public const float WheelRadius = 50;

    private const float Width = 1180, CartWidth = 860;

    private static readonly Color s_wood = Color.Rgb(0xD99F63);

    public static Picture Fence(bool isBroken) => Picture.Draw($"fence {isBroken}", Width, 260, p =>
    {
        for (var i = 0; i < 9; i++)
        {
            var lean = isBroken ? new[] { -14, 9, -5, 22, -18, 6, 30, -9, 12 }[i] : 0;
            p.At(Matrix3x2.CreateRotation(lean * MathF.PI / 180) * Matrix3x2.CreateTranslation(-520 + (i * 130), isBroken && i % 3 == 0 ? -30 : -10), p =>
            {
                p.Fill(Shape.Draw(static o => o.Move(-24, -70).Line(-24, 60).Line(0, 92).Line(24, 60).Line(24, -70).Close()), s_wood.Darker(0.18f));
                p.Fill(Shape.Draw(static o => o.Move(-20, -66).Line(-20, 58).Line(0, 84).Line(14, 58).Line(14, -66).Close()), s_wood);
            });
        }
        foreach (var y in new[] { -32, 28 })
            for (var part = 0; part < 3; part++)
                p.At(Matrix3x2.CreateRotation(isBroken ? (part - 1) * 0.16f : 0) * Matrix3x2.CreateTranslation((part - 1) * 370, isBroken ? y - 18 : y), p =>
                {
                    p.Fill(Shape.Box(Rect.Around(new(0, -4), new(isBroken ? 300 : 374, 30)), 8), s_wood.Darker(0.25f));
                    p.Fill(Shape.Box(Rect.Around(default, new(isBroken ? 300 : 374, 26)), 8), s_wood.Lighter(0.15f));
                });
    });

    /// <summary>Where the wheels are, seen from the middle of the cart.</summary>
    public static Vector2[] Wheels { get; } = [new(-270, -42), new(270, -42)];

    /// <summary>Its spokes show that it turns.</summary>
    public static Picture Wheel { get; } = Picture.Draw("cart wheel", 2 * WheelRadius, 2 * WheelRadius, static p =>
    {
        p.Fill(Shape.Circle(WheelRadius), Color.Rgb(0x7A5234));
        p.Fill(Shape.Circle(34), Color.Rgb(0xF0CE9A));
        foreach (var way in new[] { new Vector2(36, 0), new(0, 36) })
            p.Stroke(Shape.Draw(o => o.Move(-way.X, -way.Y).Line(way.X, way.Y)), Color.Rgb(0x7A5234), 9);
        p.Fill(Shape.Circle(12), Color.Rgb(0x7A5234));
    });

    public static Picture Cart { get; } = Picture.Draw("cart", CartWidth, 190, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 26), new(CartWidth - 10, 74)), 20), s_wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 34), new(CartWidth - 10, 66)), 20), Color.Rgb(0xE86A5C));
        p.Fill(Shape.Box(Rect.Around(new(0, 50), new(CartWidth - 60, 12)), 6), Color.White.WithAlpha(0.5f));
    });
}

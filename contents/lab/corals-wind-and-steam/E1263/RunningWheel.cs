namespace Tovana.Contents.Exp.E1263;

/// <summary>A wheel to run in, which makes power as it turns.</summary>
internal static class RunningWheel
{
    public const float Radius = 236, Inner = Radius - 30, RunnerSize = 0.92f;

    /// <summary>Its middle, and where the feet of the runner are.</summary>
    public static Vector2 Place { get; } = new(-400, -112);

    public static Vector2 Feet { get; } = Place - new Vector2(0, Inner - 4);

    /// <summary>What turns.</summary>
    public static Picture Rim { get; } = Picture.Draw("running wheel", (Radius * 2) + 10, (Radius * 2) + 10, static p =>
    {
        p.Fill(Shape.Circle(Radius - 10), Color.White.WithAlpha(0.35f));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(cos * Inner, sin * Inner)), Color.Rgb(0xB9A3E8, 0.55f), 10);
        }
        p.Stroke(Shape.Circle(Radius - 14), Color.Rgb(0x7B5BC4), 26);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            p.Fill(Shape.Circle(new Vector2(cos, sin) * (Radius - 14), 7), Color.Rgb(0xFFD25A));
        }
    });

    /// <summary>What it stands on, with a cable to the lamps.</summary>
    public static Picture Stand { get; } = Picture.Draw("stand of a running wheel", 620, 620, static p =>
    {
        var metal = Colors.Steel;
        p.Stroke(Shape.Draw(static o => o.Move(-170, -290).Line(0, 0).Line(170, -290)), metal.Darker(0.15f), 26);
        p.Solid(Craft.Box(0, -286, 470, 36, 14), metal, 9);
        p.Solid(Shape.Circle(30), Color.Rgb(0xFFD25A), 8);
    });

    /// <summary>In a film it stands where the child will find it. Gives what turns.</summary>
    public static Actor AddTo(Storyboard story)
    {
        story.Add(Stand, Place, 620);
        return story.Add(Rim, Place, Rim.Size.Y, order: 1);
    }
}

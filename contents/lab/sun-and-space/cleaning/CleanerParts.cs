namespace Tovana.Contents.Exp;

/// <summary>How the space cleaner looks, and where its parts sit, seen from the middle of its body. It flies to the right.</summary>
internal static class CleanerParts
{
    public const float Height = 200;

    /// <summary>Behind the body, beside it and above it.</summary>
    public static readonly Vector2 EngineAt = new(-148, 0), ArmAt = new(160, -6), WingsAt = new(0, 168);

    /// <summary>The end of the arm, where the tool begins.</summary>
    public static readonly Vector2 ToolAt = new(212, -6);

    private static readonly Color s_white = Color.Rgb(0xF4F6FB), s_glass = Color.Rgb(0x2F5FA8), s_light = Color.Rgb(0x7DF0E0);

    /// <summary>A little robot: it looks out of a dark screen.</summary>
    public static Picture Body { get; } = Picture.Draw("space cleaner", 236, Height, static p =>
    {
        p.Solid(Craft.Box(0, 0, 228, 188, 44), s_white, 12);
        p.Fill(Craft.Box(0, -66, 150, 16, 8), Colors.Orange);
        var screen = Craft.Box(14, 14, 172, 110, 34);
        p.Fill(screen, ToolLooks.Dark);
        foreach (var x in new[] { -20, 48 })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 26), new(24, 36))), s_light);
        p.Stroke(Shape.Draw(static o => o.Move(-4, -10).Curve(14, -26, 32, -10)), s_light, 8);
        foreach (var x in new[] { -90, 90 })
            p.Fill(Shape.Circle(new(x, -66), 8), ToolLooks.Metal);
    });

    public static Picture Engine { get; } = Picture.Draw("engine of a cleaner", 96, 128, static p =>
    {
        p.Solid(Shape.Rounded(10, new(-10, 34), new(-42, 58), new(-42, -58), new(-10, -34)), ToolLooks.Dark, 9);
        p.Solid(Craft.Box(16, 0, 58, 92, 12), Colors.Red, 9);
        p.Fill(Craft.Box(16, 18, 40, 9, 4), Color.White.WithAlpha(0.5f));
    });

    /// <summary>What a tool sits on: a long pole for the net, an arm with joints for the tongs, and a spring that presses the pads on.</summary>
    public static Picture ArmFor(SpaceTool tool) => tool switch { SpaceTool.Net => s_pole, SpaceTool.Tongs => s_arm, _ => s_spring };

    private static readonly Picture s_pole = Picture.Draw("pole of a cleaner", 116, 60, static p =>
    {
        var pole = Craft.Box(0, 0, 108, 26, 8);
        p.Solid(pole, Color.Rgb(0xF4F6FB), 7);
        p.Within(pole, static p =>
        {
            foreach (var x in new[] { -36, 0, 36 })
                p.Fill(Craft.Box(x, 0, 17, 40), Colors.Orange);
        });
        p.Stroke(pole, ToolLooks.Metal, 6);
    });

    private static readonly Picture s_arm = Picture.Draw("arm of a cleaner", 116, 60, static p =>
    {
        p.Solid(Craft.Box(0, 0, 108, 24, 10), ToolLooks.Metal, 7);
        foreach (var x in new[] { -40, 40 })
            p.Solid(Shape.Circle(new(x, 0), 24), Colors.Orange, 7);
    });

    private static readonly Picture s_spring = Picture.Draw("spring of a cleaner", 116, 60, static p =>
    {
        p.Stroke(Shape.Draw(static o =>
        {
            o.Move(-44, -20);
            for (var i = 0; i < 5; i++)
                o.Line(-34 + (i * 17), 21).Line(-26 + (i * 17), -21);
        }), ToolLooks.Metal, 8);
        foreach (var x in new[] { -50, 50 })
            p.Solid(Craft.Box(x, 0, 15, 54, 6), Colors.Orange, 6);
    });

    /// <summary>Two solar panels on a mast.</summary>
    public static Picture Wings { get; } = Picture.Draw("solar wings", 350, 160, static p =>
    {
        p.Solid(Craft.Box(0, -34, 20, 88, 6), ToolLooks.Metal, 6);
        p.Fill(Craft.Box(0, 20, 90, 12, 5), ToolLooks.Metal);
        foreach (var side in new[] { -1, 1 })
        {
            var panel = Craft.Box(104 * side, 20, 130, 104, 9);
            p.Fill(panel, s_glass);
            p.Within(panel, p =>
            {
                for (var i = -1; i <= 1; i++)
                {
                    p.Fill(Craft.Box((104 * side) + (i * 36), 20, 5, 110), Color.Rgb(0xA9C8F0));
                    p.Fill(Craft.Box(104 * side, 20 + (i * 30), 140, 5), Color.Rgb(0xA9C8F0));
                }
            });
            p.Stroke(panel, ToolLooks.Metal, 8);
        }
        p.Fill(Shape.Circle(new(0, 20), 17), Colors.Yellow);
    });

    public static Picture Flame { get; } = Picture.Draw("flame of a cleaner", 90, 60, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(44, 28).Curve(-6, 26, -44, 0).Curve(-6, -26, 44, -28).Close()), Colors.Orange);
        p.Fill(Shape.Draw(static o => o.Move(44, 15).Curve(14, 14, -10, 0).Curve(14, -14, 44, -15).Close()), Colors.Yellow);
    });
}

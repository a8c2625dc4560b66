namespace Tovana.Contents.Exp.E1863;

/// <summary>The parts of the robot's arm, and what the blocks for it look like.</summary>
internal static class ArmPictures
{
    public const float TubeLength = 66;

    /// <summary>How far before the end of the arm the middle of a held apple is.</summary>
    public const float ToolMiddle = 46;

    private static readonly Color s_metal = Color.Rgb(0xB9C4D6), s_grip = Color.Rgb(0xF29B38);

    public static Picture Claw { get; } = Picture.Draw("claw", 70, 100, static p =>
    {
        var claw = Shape.Draw(static o => o.Move(0, -46).Curve(44, -38, 40, 6, 12, 40));
        p.Stroke(claw, s_grip.Darker(0.25f), 20);
        p.Stroke(claw, s_grip, 13);
    });

    public static Picture Blade { get; } = Picture.Draw("blade", 40, 100, static p =>
    {
        p.Solid(Shape.Rounded(4, new(-9, -48), new(11, -48), new(13, 10), new(-4, 48)), Color.Rgb(0xDCE4F0), 5);
        p.Fill(Shape.Rounded(2, new(-5, -40), new(0, -40), new(2, 10), new(-4, 34)), Color.White);
    });

    public static Picture Joint { get; } = Picture.Draw("joint", 40, 40, static p =>
    {
        p.Solid(Shape.Circle(17), Colors.Red, 5);
        p.Fill(Shape.Circle(new(-4, 5), 5), Color.White.WithAlpha(0.7f));
    });

    /// <summary>A large leaf whose stalk is at the left.</summary>
    public static Picture Leaf { get; } = Picture.Draw("large leaf", 150, 92, static p =>
    {
        var leaf = Shape.Soft(new(-64, 0), new(-22, 34), new(34, 30), new(66, -4), new(22, -34), new(-30, -30));
        p.Stroke(leaf, Color.White, 12);
        p.Solid(leaf, Color.Rgb(0x3F9A4B), 7);
        p.Stroke(Shape.Draw(static o => o.Move(-66, 0).Line(50, -2).Move(-24, 0).Line(-2, 20).Move(-18, 0).Line(4, -22).Move(10, -1).Line(30, 14).Move(14, -1).Line(32, -18)), Color.Rgb(0xA5D88A), 5);
    });

    /// <summary>The gripper around an apple.</summary>
    public static Picture Pick { get; } = Picture.Draw("pick it", 200, 200, static p =>
    {
        p.Draw(Pictures.Get("red apple"), Rect.Around(new(0, 22), new(118)));
        Tool(p, Claw, 16, 1.5f);
    });

    /// <summary>The scissors at a leaf.</summary>
    public static Picture Cut { get; } = Picture.Draw("cut off the leaf", 200, 200, static p =>
    {
        p.At(Craft.Turned(6, 56, -20, 1.1f), static p => p.Draw(Leaf, Rect.Around(default, Leaf.Size)));
        Tool(p, Blade, 22, 1.2f);
    });

    public static Picture Tube(int number) => Picture.Draw($"tube {number}", 50, TubeLength + 8, p =>
    {
        var width = 32 - (number * 2.5f);
        p.Solid(Craft.Box(0, 0, width, TubeLength, 7), s_metal, 4);
        p.Fill(Craft.Box(-width * 0.22f, 0, width * 0.2f, TubeLength - 14, 3), Color.White.WithAlpha(0.75f));
        p.Solid(Craft.Box(0, (TubeLength / 2) - 6, width + 6, 12, 5), number == 0 ? Colors.Green : s_metal.Darker(0.16f), 3);
    });

    /// <summary>As one carries it, with its gripper up.</summary>
    public static Picture Arm { get; } = Picture.Draw("arm for a robot", 140, 320, static p =>
    {
        for (var i = 0; i < 3; i++)
            p.Draw(Tube(i), Rect.Around(new(0, -120 + (i * (TubeLength - 4))), new(50, TubeLength + 8)));
        p.At(0, 120, static p => Tool(p, Claw, 16, 1));
    });

    private static void Tool(Painter p, Picture half, float open, float size)
    {
        foreach (var side in new[] { 1, -1 })
            p.At(Craft.Turned(0, -70, -open * side, size), p => p.At(Matrix3x2.CreateScale(side, 1), p => p.Draw(half, Rect.Around(new(0, half.Size.Y / 2), half.Size))));
        p.Draw(Joint, Rect.Around(new(0, -70), Joint.Size * size));
    }
}

namespace Tovana.Contents.Exp.E0162;

/// <summary>What lives and grows beside the way home.</summary>
internal static class Wayside
{
    private const float Beside = Road.Edge - Road.Lane;

    /// <summary>It hums up and away.</summary>
    public static RoadThing Bee { get; } = new(Pictures.Get("honeybee"), 120, 430, E0162_SoundKey.beefly, Particles.Sparkle with { Loops = false, Duration = 0.6f }) { IsTaken = true, FliesOff = true, Startles = true };

    /// <summary>It sits on a leaf, and flies off.</summary>
    public static RoadThing Ladybird { get; } = new(Leaf(hasLadybird: true), 190, Beside + 95, E0162_SoundKey.leaf, Particles.Leaves with { Loops = false, Duration = 0.4f }) { Then = Leaf(hasLadybird: false) };

    /// <summary>It sheds some petals.</summary>
    public static RoadThing Flower { get; } = new(Sunflower(isOpen: true), 300, Beside + 150, E0162_SoundKey.flower, Particles.Confetti with { Colors = [Colors.Yellow, Colors.Orange], Bursts = [new(0, 16)] }) { Then = Sunflower(isOpen: false) };

    private static Picture Leaf(bool hasLadybird) => Picture.Draw($"leaf {hasLadybird}", 230, 190, p =>
    {
        var green = Color.Rgb(0x6BB04E);
        p.Stroke(Shape.Draw(static o => o.Move(-20, -94).Curve(-30, -50, -60, -10)), green.Darker(0.2f), 9);
        p.Solid(Shape.Soft(new(-104, 10), new(-40, 44), new(50, 40), new(106, -6), new(40, -34), new(-50, -30)), green, 8);
        p.Stroke(Shape.Draw(static o => o.Move(-84, 8).Line(80, 0)), green.Darker(0.18f), 5);
        if (hasLadybird)
            p.Draw(Pictures.Get("lady beetle"), Rect.Around(new(16, 46), new(84)));
    });

    private static Picture Sunflower(bool isOpen) => Picture.Draw($"sunflower {isOpen}", 190, 300, p =>
    {
        var (green, middle) = (Color.Rgb(0x5FA34B), new Vector2(0, 70));
        p.Stroke(Shape.Draw(static o => o.Move(0, -148).Curve(-12, -60, 0, 60)), green, 12);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Soft(new(0, -70), new(side * 34, -34), new(side * 80, -40), new(side * 36, -72)), green);
        for (var i = 0; i < 12; i++)
            if (isOpen || i % 3 == 0)
                p.At(Craft.Turned(middle.X, middle.Y, i * 30), static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 54), new(30, 62))), Colors.Yellow));
        p.Solid(Shape.Circle(middle, 38), Color.Rgb(0x7A4B2A), 7);
    });
}

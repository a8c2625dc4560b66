namespace Tovana.Contents.Coding.C0164;

/// <summary>A mountain with a gate, on which dinosaurs can stand, and what the blocks show.</summary>
internal static class ValleyPictures
{
    /// <summary>From the foot of the mountain up to its top, and to the step beside it.</summary>
    public const float TopHeight = 372, StepHeight = 232;

    /// <summary>The opening behind the gate; its threshold lies on the foot of the mountain.</summary>
    public static readonly Vector2 Gate = new(430, 226);

    private static readonly Color s_rock = Color.Rgb(0xC9A183), s_wood = Color.Rgb(0xB5773F);

    /// <summary>Stands on the middle of its lower edge, which is also the middle of its gate.</summary>
    public static Picture Mountain { get; } = Picture.Draw("mountain with a gate", 1100, 420, static p => p.At(0, -200, static p =>
    {
        var rock = Shape.Rounded(34, new(-330, -6), new(-300, 250), new(-268, TopHeight), new(268, TopHeight), new(306, StepHeight), new(500, StepHeight), new(534, -6));
        var hole = Shape.Rounded(20, new(-Gate.X / 2, -20), new(-Gate.X / 2, Gate.Y * 0.8f), new(-Gate.X * 0.3f, Gate.Y), new(Gate.X * 0.3f, Gate.Y), new(Gate.X / 2, Gate.Y * 0.8f), new(Gate.X / 2, -20));
        p.Fill(rock.Cut(hole), s_rock);
        p.Within(rock.Cut(hole), static p =>
        {
            foreach (var (x, y, width, height) in new[] { (-290f, 60f, 70f, 120f), (-250, 300, 120, 60), (60, 310, 150, 50), (256, 90, 60, 130), (400, 70, 120, 90), (470, 150, 80, 40), (-30, 270, 90, 34) })
                p.Fill(Shape.Soft(new(x - (width / 2), y), new(x - (width * 0.2f), y + (height / 2)), new(x + (width / 2), y + (height * 0.2f)), new(x + (width * 0.2f), y - (height / 2))), s_rock.Darker(0.09f));
        });
        Grass(p, -282, 282, TopHeight);
        Grass(p, 300, 514, StepHeight);
        p.Stroke(Shape.Draw(static o => o.Move(-Gate.X / 2, 0).Line(-Gate.X / 2, Gate.Y * 0.8f).Line(-Gate.X * 0.3f, Gate.Y).Line(Gate.X * 0.3f, Gate.Y).Line(Gate.X / 2, Gate.Y * 0.8f).Line(Gate.X / 2, 0)), s_wood.Darker(0.25f), 26);
    }));

    /// <summary>The dark tunnel, with rails.</summary>
    public static Picture Tunnel { get; } = Picture.Draw("tunnel", Gate.X, Gate.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, Gate.X, Gate.Y), Color.Rgb(0x5B4460));
        for (var x = -200; x <= 200; x += 50)
            p.Fill(Craft.Box(x, (-Gate.Y / 2) + 12, 26, 18, 4), Color.Rgb(0x8A5F46));
        p.Fill(Craft.Box(0, (-Gate.Y / 2) + 22, Gate.X, 7), Colors.Steel);
    });

    /// <summary>A wing of the gate, as it hangs on its hinge at the left.</summary>
    public static Picture Wing { get; } = Picture.Draw("wing of a gate", Gate.X / 2, Gate.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, Gate.X / 2, Gate.Y), s_wood);
        for (var x = -80; x <= 80; x += 40)
            p.Fill(Craft.Box(x, 0, 5, Gate.Y), s_wood.Darker(0.15f));
        foreach (var y in new[] { -66, 58 })
            p.Solid(Craft.Box(-4, y, (Gate.X / 2) - 16, 26, 8), s_wood.Lighter(0.2f), 6);
        p.Fill(Shape.Circle(new((Gate.X / 2 / 2) - 24, -6), 13), Colors.Yellow);
    });

    /// <summary>The dinosaur on its way, and an arrow to where it goes.</summary>
    public static Picture Walk(SkeletonData dinosaur, bool isLeft)
    {
        var look = BlockPictures.Pose(dinosaur, "walk", 0.3f);
        return Picture.Draw($"walk {isLeft}", 300, 300, p =>
        {
            p.At(Matrix3x2.CreateScale(isLeft ? -1 : 1, 1), p => p.Draw(look, Rect.Around(new(0, 52), new(290))));
            p.Draw(Things.Button(isLeft ? Symbol.Left : Symbol.Right, Colors.Blue, 120), Rect.Around(new(0, -92), new(120)));
        });
    }

    /// <summary>The back half of the dinosaur, where one sees what its tail does.</summary>
    public static Picture Tail(SkeletonData dinosaur, string movement, float share)
    {
        const float Size = 0.72f;
        var look = dinosaur.ToSprite(movement, share);
        return Picture.Draw(movement, 300, 300, p =>
        {
            p.Fill(Shape.Circle(148), Color.White);
            p.Within(Shape.Circle(148), p => p.At(Matrix3x2.CreateScale(Size) * Matrix3x2.CreateTranslation(110, -90), p => p.Draw(look, new(-look.Size.X * look.Pivot.X, -look.Size.Y * look.Pivot.Y, look.Size.X, look.Size.Y))));
        });
    }

    private static void Grass(Painter p, float left, float right, float height)
    {
        p.Fill(Craft.Box((left + right) / 2, height - 8, right - left + 20, 32, 16), Colors.Green.Lighter(0.1f));
        for (var x = left + 10; x < right - 10; x += 46)
            p.Fill(Shape.Circle(new(x, height - 24), 16), Colors.Green.Lighter(0.1f));
    }
}

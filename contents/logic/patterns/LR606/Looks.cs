namespace Tovana.Contents.Logic.LR606;

/// <summary>How the things in the windows look, before and after.</summary>
internal static class Looks
{
    private const float Size = 250;

    private static readonly Color s_skin = Color.Rgb(0xEEBFAA), s_glass = Color.Rgb(0xD9F1FB, 0.75f);

    /// <summary>A shelf in which one book is missing, or none.</summary>
    public static Picture Shelf(bool isFull) => Draw($"shelf {isFull}", p =>
    {
        p.Solid(Craft.Box(0, 0, 246, 210, 12), Colors.Wood, 10);
        p.Fill(Craft.Box(0, 4, 214, 170, 6), Colors.Wood.Darker(0.35f));
        foreach (var (i, color) in new[] { Colors.Blue, Colors.Green, Colors.Red, Colors.Yellow, Colors.Purple }.Index())
        {
            if (i == 2 && !isFull)
                continue;
            var height = 136 - (i % 2 * 18);
            p.Solid(Craft.Box(-80 + (i * 40), -81 + (height / 2f), 36, height, 5), color, 6);
            p.Fill(Craft.Box(-80 + (i * 40), -40, 22, 8, 4), Color.White.WithAlpha(0.7f));
        }
    });

    /// <summary>A hanger on a rail, empty or with a shirt.</summary>
    public static Picture Hanger(bool isFull) => Draw($"hanger {isFull}", p =>
    {
        foreach (var x in new[] { -112, 112 })
            p.Fill(Craft.Box(x, -8, 12, 232, 6), Colors.Steel);
        p.Fill(Craft.Box(0, 106, 246, 14, 7), Colors.Steel.Darker(0.15f));
        p.Stroke(Shape.Draw(static o => o.Move(0, 62).Curve(0, 78, 20, 80, 20, 98).Curve(18, 118, -8, 118, -10, 102)), Colors.Steel.Darker(0.35f), 7);
        p.Stroke(Shape.Draw(static o => o.Move(0, 62).Line(80, 14).Line(-80, 14).Close()), Colors.Wood.Darker(0.1f), 12);
        if (isFull)
        {
            // Its neck is where the hook begins.
            var shirt = Pictures.Get("t-shirt");
            p.Draw(shirt, Rect.Around(new(0, 66 - (shirt.Painted().Top * 204 / shirt.Size.Y)), new(204)));
        }
    });

    /// <summary>A cake in so many pieces.</summary>
    public static Picture Cake(int pieces) => Draw($"cake {pieces}", p =>
    {
        var width = 216f / pieces;
        for (var i = 0; i < pieces; i++)
        {
            var (left, shift) = (-108 + (i * width), (i - ((pieces - 1) / 2f)) * 12);
            p.At(shift, 0, p => p.Within(Shape.Box(new(left, -120, width, 240)), static p => p.Draw(Pictures.Get("unlit birthday cake"), Rect.Around(new(0, -8), new(216)))));
        }
    });

    /// <summary>A sheet of paper out of which a star is cut.</summary>
    public static Picture Paper(int step) => Draw($"paper {step}", p =>
    {
        var star = Shape.Star(5, 112, 54);
        if (step < 2)
            p.Solid(Craft.Box(0, -6, 214, 214, 6), Colors.Pink, 8);
        if (step == 1)
            p.Stroke(star, Color.White, 8);
        if (step == 2)
            p.Solid(star, Colors.Pink, 9);
    });

    /// <summary>A hand, bare or in a glove.</summary>
    public static Picture Hand(bool isWarm) => Draw($"hand {isWarm}", p =>
    {
        if (isWarm)
            p.Draw(Glove, Rect.Around(default, new(Size)));
        else
        {
            p.Fill(Craft.Box(-8, -100, 84, 60, 20), s_skin);
            p.Draw(Pictures.Get("raised hand medium light"), Rect.Around(new(0, 12), new(216)));
        }
    });

    public static Picture Glove { get; } = Picture.Draw("glove", Size, Size, static p =>
    {
        p.At(Craft.Turned(74, -18, -38), static p => p.Solid(Craft.Box(0, 0, 56, 120, 28), Colors.Red, 8));
        p.Solid(Shape.Draw(static o => o.Move(-78, -80).Line(-78, 40).Curve(-74, 138, 62, 138, 66, 40).Line(62, -80).Close()), Colors.Red, 9);
        p.Solid(Craft.Box(-8, -92, 156, 48, 18), Color.White, 8);
    });

    /// <summary>A foot, bare or in a boot.</summary>
    public static Picture Foot(bool hasBoot) => Draw($"foot {hasBoot}", p =>
    {
        p.Fill(Craft.Box(-50, 62, 66, 124, 20), s_skin);
        if (hasBoot)
            p.Draw(Boot, Rect.Around(new(0, -24), new(232)));
        else
            p.At(Matrix3x2.CreateScale(-1, 1), static p => p.Draw(Pictures.Get("foot medium light"), Rect.Around(new(0, -24), new(220))));
    });

    /// <summary>What is above the foot, as far as the window shows it.</summary>
    public static Picture Leg { get; } = Picture.Draw("leg", 66, 190, static p => p.Fill(Craft.Box(0, 0, 66, 190), s_skin));

    public static Picture Boot => Pictures.Get("hiking boot").Tint(Colors.Blue);

    /// <summary>All that a cat leaves of a fish.</summary>
    public static Picture FishBones { get; } = Picture.Draw("fish bones", Size, Size, static p =>
    {
        var bone = Color.Rgb(0xF4F0F6);
        foreach (var (color, width) in new[] { (bone.Darker(0.3f), 24f), (bone, 14) })
        {
            p.Stroke(Shape.Draw(static o => o.Move(-60, -40).Line(90, -40)), color, width);
            foreach (var x in new[] { -20, 16, 52 })
                p.Stroke(Shape.Draw(o => o.Move(x - 8, -76).Line(x, -40).Line(x - 8, -4)), color, width);
            p.Stroke(Shape.Draw(static o => o.Move(112, -70).Line(90, -40).Line(112, -10)), color, width);
        }
        p.Solid(Shape.Draw(static o => o.Move(-112, -44).Curve(-96, -2, -60, -6, -48, -10).Line(-48, -72).Curve(-70, -84, -96, -84, -112, -44).Close()), bone, 8);
        p.Fill(Shape.Circle(new(-76, -34), 8), Colors.Ink);
    });

    /// <summary>A bowl with so many scoops of ice cream.</summary>
    public static Picture IceCream(int scoops) => Draw($"ice cream {scoops}", p =>
    {
        foreach (var (at, color) in new[] { (new Vector2(-54, 14), Color.Rgb(0x8A5A44)), (new(54, 14), Color.Rgb(0xFFF0C4)), (new(0, 58), Colors.Pink) }.Skip(3 - scoops))
            p.Solid(Shape.Circle(at, 56), color, 9);
        p.Solid(Shape.Draw(static o => o.Move(-118, 6).Line(118, 6).Curve(108, -70, 44, -84).Line(-44, -84).Curve(-108, -70, -118, 6).Close()), Colors.Blue, 9);
        p.Solid(Craft.Box(0, -96, 120, 26, 12), Colors.Blue.Darker(0.1f), 7);
    });

    /// <summary>A glass of juice, from 1, full, to 0, with a straw in it or without.</summary>
    public static Picture Juice(float level, bool hasStraw) => Draw($"juice {level} {hasStraw}", p =>
    {
        var glass = Shape.Rounded(16, new(-76, 88), new(76, 88), new(58, -112), new(-58, -112));
        p.Fill(glass, s_glass);
        if (hasStraw)
            p.At(Craft.Turned(16, 10, -12, 1.1f), DrawStraw);
        p.Within(glass, p => p.Fill(Shape.Box(new(-90, -120, 180, 24 + (level * 150))), Colors.Orange.WithAlpha(0.9f)));
        p.Stroke(glass, Color.White, 7);
    });

    public static Picture Straw { get; } = Picture.Draw("straw", Size, Size, static p => p.At(Craft.Turned(0, 0, -28, 1.05f), DrawStraw));

    private static void DrawStraw(Painter p)
    {
        var straw = Craft.Box(0, 0, 24, 220, 8);
        p.Fill(straw, Color.White);
        p.Within(straw, static p =>
        {
            for (var y = -110; y <= 110; y += 44)
                p.At(Craft.Turned(0, y, 28), static p => p.Fill(Craft.Box(0, 0, 60, 18), Colors.Red));
        });
        p.Stroke(straw, Colors.Red.Darker(0.1f), 3);
    }

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Size, Size, draw);
}

namespace Tovana.Stock;

/// <summary>Those with six legs. All look to the right.</summary>
internal static class Insects
{
    private static readonly Color s_glass = Color.Rgb(0xDDF3FF, 0.85f), s_cheek = Color.Rgb(0xFF7F7F, 0.5f);

    public static Color Dark { get; } = Color.Rgb(0x4A3A4C);

    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["bee"] = static () => Bee(Color.Rgb(0xFFC93C)),
        ["butterfly"] = static () => Butterfly(Color.Rgb(0xFF9A3D), Color.Rgb(0xFFF0D0)),
        ["ant"] = static () => Ant(Color.Rgb(0xA8553F)),
        ["ladybug"] = static () => Beetle(Color.Rgb(0xF0453F), hasDots: true),
        ["beetle"] = static () => Beetle(Color.Rgb(0x4D7FD6), hasDots: false),
        ["dragonfly"] = static () => Dragonfly(Color.Rgb(0x35B5A6)),
        ["blue butterfly"] = static () => Butterfly(Color.Rgb(0x4FA3F0), Color.Rgb(0xD9F1FF)),
        ["pink butterfly"] = static () => Butterfly(Color.Rgb(0xF77FB5), Color.Rgb(0xFFE9A8)),
        ["purple butterfly"] = static () => Butterfly(Color.Rgb(0x9B6BE3), Color.Rgb(0xF0DCFF)),
        ["white butterfly"] = static () => Butterfly(Color.Rgb(0xFBF6E9), Color.Rgb(0xF5B94A)),
        ["yellow ladybug"] = static () => Beetle(Color.Rgb(0xFFC23A), hasDots: true),
        ["rose beetle"] = static () => Beetle(Color.Rgb(0x3FB46B), hasDots: false),
        ["red dragonfly"] = static () => Dragonfly(Color.Rgb(0xEB5A4A)),
        ["red ant"] = static () => Ant(Color.Rgb(0xD9694C)),
        ["bumblebee"] = static () => Bee(Color.Rgb(0xF39A2E)),
        ["stag beetle"] = FieldInsects.StagBeetle,
        ["firefly"] = FieldInsects.Firefly,
        ["grasshopper"] = FieldInsects.Grasshopper,
        ["mantis"] = FieldInsects.Mantis,
        ["water strider"] = FieldInsects.WaterStrider,
        ["cicada"] = FieldInsects.Cicada,
    };

    private static Animal Bee(Color yellow)
    {
        var body = Shape.Ellipse(new(-68, -40, 132, 80));
        return new Insect(Head(yellow), yellow, Trunk(170, 100, p =>
            {
                p.Fill(Shape.Draw(static o => o.Move(-60, 10).Line(-82, 0).Line(-60, -10).Close()), Dark);
                p.Fill(body, yellow);
                p.Within(body, static p =>
                {
                    foreach (var x in new[] { -50, -16, 18 })
                        p.Stroke(Shape.Draw(o => o.Move(x, 50).Curve(x - 12, 0, x, -50)), Dark, 17);
                });
            }),
            Glass("wingFar", -4, 1, 0.5f) with { Turn = 24, IsBehind = true, Delay = 0.2f },
            Glass("wingNear", -14, 1.1f, 0.85f) with { Turn = 28 });
    }

    private static Animal Ant(Color brown)
    {
        return new Insect(Head(brown), brown, Trunk(190, 90, p =>
            {
                p.Fill(Shape.Ellipse(new(-90, -26, 84, 58)), brown.Darker(0.1f));
                p.Fill(Shape.Ellipse(new(-20, -20, 54, 36)), brown);
                p.Fill(Shape.Ellipse(new(-78, 8, 34, 14)), Color.White.WithAlpha(0.25f));
            }),
            Glass("wingNear", -4, 0.8f, 0.7f) with { Turn = 26, IsHidden = true })
        {
            LegColor = brown.Darker(0.3f),
            Depth = 28,
            Size = 0.8f,
            Pace = 1.2f,
        };
    }

    /// <summary>With a shell that opens before it flies.</summary>
    public static Insect Beetle(Color color, bool hasDots, Action<Painter>? horns = null, int spots = -1)
    {
        var shell = Shape.Draw(static o => o.Move(56, -22).Curve(52, 54, 0, 58, -14, 56).Curve(-62, 50, -74, 6, -74, -22).Close());
        return new Insect(Head(Dark, horns), color, Trunk(180, 120, static p => p.Fill(Shape.Ellipse(new(-70, -34, 126, 46)), Dark)),
            Shell("shellFar", color.Darker(0.18f)) with { Lifted = -46, IsBehind = true },
            Glass("wingFar", -6, 1, 0.5f) with { Turn = 22, IsHidden = true, IsBehind = true, Delay = 0.2f },
            Glass("wingNear", -6, 1.15f, 0.7f) with { Turn = 26, IsHidden = true },
            Shell("shellNear", color) with { Lifted = -30 });

        FinPart Shell(string name, Color color) => FinPart.Of(name, 40, 12, p => p.At(-40, -12, p =>
        {
            p.Fill(shell, color);
            p.Within(shell, p =>
            {
                if (hasDots)
                    foreach (var (x, y, size) in new[] { (-44f, 10f, 12f), (-10, 34, 13), (22, 8, 12), (-14, -8, 10) })
                        p.Fill(Shape.Circle(new(x, y), size), Dark);
                else if (spots >= 0)
                    SpottedAnimals.DrawOnLadybug(p, spots);
                else
                    for (var i = 0; i < 3; i++)
                        p.Stroke(Shape.Draw(o => o.Move(50, 30 - (i * 20)).Curve(0, 46 - (i * 22), -70, 8 - (i * 12))), color.Darker(0.14f), 5);
                p.Fill(Shape.Ellipse(new(-30, 36, 50, 12)), Color.White.WithAlpha(0.3f));
            });
        }));
    }

    private static Animal Dragonfly(Color teal)
    {
        return new Insect(Head(teal), teal, Trunk(270, 80, p =>
            {
                var tail = Shape.Draw(static o => o.Move(0, 15).Line(-122, 9).Curve(-134, 0, -122, -9).Line(0, -15).Close());
                p.Fill(tail, teal);
                p.Within(tail, p =>
                {
                    for (var i = 0; i < 4; i++)
                        p.Fill(Shape.Box(new(-126 + (i * 29), -20, 13, 40)), teal.Darker(0.22f));
                });
                p.Fill(Shape.Ellipse(new(-20, -24, 72, 46)), teal);
            }),
            Glass("wingFar2", -6, 1.35f, 0.5f) with { Turn = 16, IsBehind = true, Delay = 0.3f },
            Glass("wingFar", 14, 1.5f, 0.5f) with { Turn = 18, IsBehind = true, Delay = 0.15f },
            Glass("wingNear2", -8, 1.45f, 0.95f) with { Turn = 18, Delay = 0.3f },
            Glass("wingNear", 12, 1.6f, 0.7f) with { Turn = 20 })
        {
            Length = 150,
            Depth = 30,
        };
    }

    private static Animal Butterfly(Color color, Color spots)
    {
        return new Insect(Head(Dark), color, Trunk(160, 60, static p => p.Fill(Shape.Ellipse(new(-66, -14, 122, 30)), Dark)),
            Wing("wingFar", 12, color.Darker(0.16f), spots.Darker(0.1f)) with { Fold = new(0, 0.46f), Turn = 5, IsBehind = true, Delay = 0.1f },
            Wing("wingNear", 0, color, spots) with { Fold = new(0, 0.5f), Turn = 4 })
        {
            BeatsPerSecond = 3,
            Depth = 26,
            Length = 120,
        };

        static FinPart Wing(string name, float x, Color color, Color spots) => FinPart.Of(name, x, 8, p =>
        {
            var lower = Shape.Draw(static o => o.Move(6, -4).Curve(-50, 10, -112, 0, -108, 38).Curve(-104, 76, -40, 70, 4, 10).Close());
            var upper = Shape.Draw(static o => o.Move(10, -4).Curve(34, 60, 30, 142, -22, 150).Curve(-86, 158, -98, 96, -70, 64).Curve(-46, 36, -10, 20, 10, -4).Close());
            foreach (var (wing, dots) in new[] { (lower, new[] { (-72f, 38f, 13f), (-44, 26, 8) }), (upper, new[] { (-36f, 116f, 18f), (-4, 90, 11), (-50, 82, 10) }) })
            {
                p.Fill(wing, color);
                p.Within(wing, p => p.Stroke(wing, color.Darker(0.3f), 14));
                foreach (var (dotX, dotY, size) in dots)
                    p.Fill(Shape.Circle(new(dotX, dotY), size), spots);
            }
        });
    }

    public static Attachment Trunk(float width, float height, Action<Painter> draw) => BodyParts.Part(Rigs.Body, width, height, new(0.5f, 0.5f), draw);

    /// <summary>A clear wing that stands up and back; the tilt tells how far back.</summary>
    public static FinPart Glass(string name, float x, float size, float tilt) => FinPart.Of(name, x, 26, p => p.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation(tilt), static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(0, -4).Curve(30, 40, 28, 92, 0, 96).Curve(-28, 92, -30, 40, 0, -4).Close()), s_glass);
        p.Fill(Shape.Ellipse(new(-9, 40, 14, 40)), Color.White.WithAlpha(0.7f));
    }));

    /// <summary>Round, with two feelers; the face of a dark one is light.</summary>
    public static OwnHead Head(Color color, Action<Painter>? horns = null)
    {
        var face = color == Dark ? Color.Rgb(0xFFE3C4) : color;
        return new OwnHead(p =>
        {
            horns?.Invoke(p);
            p.Fill(Shape.Ellipse(new(-80, 0, 160, 150)), color);
            if (face != color)
                p.Fill(Shape.Ellipse(new(-66, 4, 132, 112)), face);
        }, static p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(50 * side, 40), new(28, 18))), s_cheek);
        })
        {
            Face = new Face { Eye = new(34, 74), Mouth = new(0, 38), IsPlain = true },
            Top = 142,
            Loose = OwnHead.Pair("feeler", new(28, 138), new(14, 44), static p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(2, 34, 22, 46)), Dark, 9);
                p.Fill(Shape.Circle(new(24, 48), 11), Dark);
            }),
        };
    }
}

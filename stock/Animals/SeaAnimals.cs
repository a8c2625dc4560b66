namespace Tovana.Stock;

/// <summary>Those who live in the water. All look to the right.</summary>
internal static class SeaAnimals
{
    private static readonly Color s_cheek = Color.Rgb(0xFF7F7F, 0.45f);

    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["fish"] = static () => Fish(Color.Rgb(0xFF8A3D), Color.Rgb(0xF26B2E), Color.Rgb(0xFFF6E8)),
        ["blue fish"] = static () => Fish(Color.Rgb(0x4FA9F2), Color.Rgb(0xFFC93C)),
        ["pink fish"] = static () => Fish(Color.Rgb(0xF58BB5), Color.Rgb(0x9C6BE0), Color.Rgb(0xFFE3EF)),
        ["green fish"] = static () => Fish(Color.Rgb(0x6CC47A), Color.Rgb(0xFF9A3D)),
        ["purple fish"] = static () => Fish(Color.Rgb(0x9C7BE8), Color.Rgb(0x5CD0C8), Color.Rgb(0xD9CCFF)),
        ["whale"] = Whale,
        ["dolphin"] = Dolphin,
        ["shark"] = Shark,
        ["turtle"] = static () => Turtle(),
        ["squid"] = Squid,
    };

    private static Animal Fish(Color color, Color fins, Color? stripes = null)
    {
        var body = Shape.Draw(static o => o.Move(104, 0).Curve(96, 66, 20, 74, -10, 66).Curve(-60, 56, -88, 24, -104, 6).Curve(-88, -24, -60, -54, -10, -64).Curve(20, -72, 96, -66, 104, 0).Close());
        return new Swimmer(
            Side(new(2, 58), new(28, 26)), color,
            Trunk(280, 200, p =>
            {
                p.Fill(body, color);
                p.Within(body, p =>
                {
                    p.Fill(Shape.Ellipse(new(-90, -112, 200, 84)), color.Lighter(0.4f));
                    if (stripes is { } white)
                        foreach (var (x, width) in new[] { (-52f, 20f), (16, 24) })
                            p.Stroke(Shape.Draw(o => o.Move(x, 80).Curve(x + 20, 0, x, -80)), white, width);
                });
            }),
            new(-170, -90, 290, 190),
            FinPart.Of("tail", -92, 4, p => p.Fill(Shape.Draw(static o => o.Move(16, 0).Curve(-24, 34, -62, 62, -74, 52).Curve(-82, 30, -56, 12, -54, 0).Curve(-56, -12, -82, -30, -74, -52).Curve(-62, -62, -24, -34, 16, 0).Close()), fins)) with { Fold = new(0.5f, 0), Turn = 7, IsBehind = true },
            FinPart.Of("dorsal", -6, 58, p => p.Fill(Shape.Draw(static o => o.Move(36, 0).Curve(22, 40, -30, 42, -50, 26).Curve(-36, 14, -40, 0, -42, -8).Close()), fins)) with { Turn = 4, IsBehind = true, Delay = 0.2f },
            FinPart.Of("fin", 2, -18, p => p.Fill(Shape.Draw(static o => o.Move(10, 8).Curve(-20, 14, -52, -2, -46, -28).Curve(-16, -38, 8, -20, 10, 8).Close()), fins)) with { Turn = 20, Delay = 0.35f })
        {
            FacePlace = new(36, -42),
            FaceSize = 1.05f,
            Size = 0.85f,
            Pace = 1.1f,
        };
    }

    private static Animal Whale()
    {
        var blue = Color.Rgb(0x5B9BE0);
        var body = Shape.Draw(static o => o.Move(186, -10).Curve(192, 84, 96, 108, 30, 104).Curve(-70, 98, -116, 44, -190, 44).Curve(-176, 6, -150, -44, -90, -78).Curve(-30, -108, 100, -112, 150, -84).Curve(184, -64, 186, -30, 186, -10).Close());
        return new Swimmer(
            Side(new(18, 74), new(62, 34), 34), blue,
            Trunk(460, 300, p =>
            {
                p.Fill(body, blue);
                p.Within(body, p =>
                {
                    p.Fill(Shape.Draw(static o => o.Move(200, -18).Curve(110, -26, 60, -40, -20, -74).Curve(-70, -92, -100, -100, -120, -140).Line(220, -140).Close()), Color.Rgb(0xE3F1FC));
                    for (var i = 0; i < 3; i++)
                        p.Stroke(Shape.Draw(o => o.Move(172 - (i * 16), -44 - (i * 16)).Curve(90, -54 - (i * 14), 20 + (i * 22), -78 - (i * 10))), Color.Rgb(0xBBD9F2), 5);
                });
            }),
            new(-250, -110, 450, 250),
            Flukes(-172, 28, blue),
            FinPart.Of("fin", 30, -52, p => p.Fill(Shape.Draw(static o => o.Move(24, 8).Curve(-6, 20, -70, -20, -64, -58).Curve(-20, -64, 22, -34, 24, 8).Close()), blue.Darker(0.14f))) with { Turn = 14, Delay = 0.3f })
        {
            FacePlace = new(72, -56),
            FaceSize = 1.1f,
            Size = 1.25f,
            Pace = 0.7f,
        };
    }

    private static Animal Dolphin()
    {
        var blue = Color.Rgb(0x6E9FD0);
        // The beak is narrow, and the brow stands out above it.
        var body = Shape.Draw(static o => o.Move(216, -20).Curve(214, -4, 184, 4, 154, 4).Curve(146, 56, 90, 82, 22, 78).Curve(-70, 72, -120, 34, -186, 24).Curve(-178, 4, -148, -34, -90, -54).Curve(-20, -76, 80, -78, 132, -56).Curve(170, -50, 214, -42, 216, -20).Close());
        return new Swimmer(
            Side(new(10, 60), new(76, 26), 24), blue,
            Trunk(480, 220, p =>
            {
                p.Fill(body, blue);
                p.Within(body, static p => p.Fill(Shape.Draw(static o => o.Move(230, -20).Curve(150, -16, 90, -30, 20, -40).Curve(-50, -50, -90, -40, -130, -34).Line(-130, -120).Line(230, -120).Close()), Color.Rgb(0xEFF6FC)));
            }),
            new(-260, -90, 490, 240),
            Flukes(-168, 14, blue),
            FinPart.Of("dorsal", -14, 64, p => p.Fill(Shape.Draw(static o => o.Move(44, 2).Curve(22, 36, -12, 62, -48, 64).Curve(-34, 40, -34, 18, -46, -4).Close()), blue.Darker(0.12f))) with { Turn = 2, IsBehind = true },
            FinPart.Of("fin", 34, -38, p => p.Fill(Shape.Draw(static o => o.Move(24, 8).Curve(-4, 16, -62, -20, -64, -58).Curve(-20, -54, 22, -30, 24, 8).Close()), blue.Darker(0.16f))) with { Turn = 15, Delay = 0.3f })
        {
            FacePlace = new(82, -44),
            FaceSize = 1.05f,
            Pace = 1.1f,
        };
    }

    private static Animal Shark()
    {
        var grey = Color.Rgb(0x8797AE);
        var body = Shape.Draw(static o => o.Move(196, 10).Curve(150, 62, 60, 66, 0, 60).Curve(-70, 52, -130, 22, -178, 14).Curve(-180, 4, -180, -2, -178, -10).Curve(-120, -22, -60, -56, 10, -62).Curve(90, -68, 160, -50, 196, 10).Close());
        return new Swimmer(
            Side(new(10, 58), new(42, 16), 24), grey,
            Trunk(460, 200, p =>
            {
                p.Fill(body, grey);
                p.Within(body, static p => p.Fill(Shape.Draw(static o => o.Move(220, -4).Curve(110, -10, 40, -20, -60, -26).Curve(-130, -28, -180, -20, -200, -60).Line(220, -100).Close()), Color.Rgb(0xF1F5F9)));
                for (var i = 0; i < 3; i++)
                    p.Stroke(Shape.Draw(o => o.Move(62 - (i * 16), 20).Curve(54 - (i * 16), 4, 62 - (i * 16), -12)), grey.Darker(0.22f), 5);
            }),
            new(-250, -90, 460, 220),
            FinPart.Of("tail", -168, 2, p => p.Fill(Shape.Draw(static o => o.Move(20, 0).Curve(-20, 26, -50, 78, -76, 84).Curve(-72, 40, -58, 16, -50, 0).Curve(-54, -18, -60, -40, -58, -56).Curve(-34, -46, -10, -18, 20, 0).Close()), grey.Darker(0.08f))) with { Fold = new(0.55f, 0), Turn = 4, IsBehind = true },
            FinPart.Of("dorsal", 8, 48, p => p.Fill(Shape.Draw(static o => o.Move(42, 0).Curve(20, 40, -10, 76, -38, 80).Curve(-30, 44, -34, 14, -42, 0).Close()), grey.Darker(0.08f))) with { Turn = 2, IsBehind = true },
            FinPart.Of("fin", 36, -34, p => p.Fill(Shape.Draw(static o => o.Move(26, 6).Curve(0, 14, -60, -24, -70, -64).Curve(-30, -58, 20, -30, 26, 6).Close()), grey.Darker(0.14f))) with { Turn = 9, Delay = 0.3f })
        {
            FacePlace = new(92, -40),
            FaceSize = 1.1f,
            Size = 1.1f,
        };
    }

    /// <param name="spots">How many spots its shell has to be counted; below 0 it has plates.</param>
    public static Swimmer Turtle(int spots = -1)
    {
        var (skin, shell) = (Color.Rgb(0x9BCB5E), Color.Rgb(0x3D8F6A));
        var dome = Shape.Draw(static o => o.Move(96, -18).Curve(90, 70, 20, 78, -8, 76).Curve(-60, 74, -104, 34, -110, -18).Curve(-60, -38, 50, -38, 96, -18).Close());
        return new Swimmer(
            new OwnHead(p => p.Fill(Shape.Ellipse(new(-70, 0, 140, 128)), skin), static p =>
            {
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Shape.Ellipse(Rect.Around(new(50 * side, 38), new(26, 16))), s_cheek);
            })
            { Face = new Face { Eye = new(32, 68), Mouth = new(0, 34), IsPlain = true }, Top = 122 },
            shell,
            Trunk(260, 200, p =>
            {
                p.Fill(Shape.Ellipse(new(-104, -48, 200, 54)), Color.Rgb(0xF3DDA0));
                p.Fill(dome, shell);
                p.Within(dome, p =>
                {
                    SpottedAnimals.DrawOnTurtle(p, spots);
                    foreach (var (x, y) in spots < 0 ? new[] { (-64f, 16f), (-6, 30), (50, 16), (-36, 70), (24, 70) } : [])
                        p.Fill(Shape.Regular(6, 25).Move(x, y), shell.Lighter(0.28f));
                });
            }),
            new(-150, -90, 330, 200),
            FinPart.Of("tail", -102, -22, p => p.Fill(Shape.Draw(static o => o.Move(10, 10).Curve(-20, 8, -36, -8).Curve(-16, -12, 10, -10).Close()), skin)) with { Turn = 10, IsBehind = true },
            Flipper("finFar", 60, 1.1f, skin.Darker(0.16f)) with { Turn = 24, Delay = 0.1f, IsBehind = true },
            Flipper("hindFar", -56, 0.7f, skin.Darker(0.16f)) with { Turn = 18, Delay = 0.6f, IsBehind = true },
            Flipper("hindNear", -74, 0.75f, skin) with { Turn = 18, Delay = 0.5f },
            Flipper("finNear", 42, 1.15f, skin) with { Turn = 26 })
        {
            FacePlace = new(112, -34),
            FaceSize = 0.72f,
            Pace = 0.7f,
        };

        static FinPart Flipper(string name, float x, float size, Color color) => FinPart.Of(name, x, -24, p => p.At(Matrix3x2.CreateScale(size), p =>
            p.Fill(Shape.Draw(static o => o.Move(18, 6).Curve(-6, 18, -64, -18, -66, -54).Curve(-24, -62, 18, -30, 18, 6).Close()), color)));
    }

    private static Animal Squid()
    {
        var pink = Color.Rgb(0xF07FA6);
        var arms = Enumerable.Range(0, 10).Select(i => FinPart.Of($"arm{i}", (i * 13) - 58, -54, p =>
        {
            var side = i < 5 ? -1 : 1;
            p.Stroke(Shape.Draw(o => o.Move(0, 8).Curve(-4 * side, -46, 10 * side, -78).Curve(16 * side, -92, 26 * side, -86)), i % 2 == 0 ? pink.Darker(0.04f) : pink.Darker(0.2f), 13);
        }) with
        { Turn = 9, Delay = i * 0.13f, IsBehind = true });
        var body = Shape.Draw(static o => o.Move(0, 128).Curve(46, 92, 72, 30, 68, -20).Curve(66, -62, 40, -70, 0, -70).Curve(-40, -70, -66, -62, -68, -20).Curve(-72, 30, -46, 92, 0, 128).Close());
        return new Swimmer(
            new OwnHead(static _ => { }, static p =>
            {
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Shape.Ellipse(Rect.Around(new(48 * side, 34), new(24, 15))), s_cheek);
            })
            { Face = new Face { Eye = new(30, 58), Mouth = new(0, 28), IsPlain = true }, Top = 176 },
            pink,
            Trunk(200, 280, p =>
            {
                p.Fill(body, pink);
                foreach (var (x, y, size) in new[] { (-26f, 62f, 11f), (20, 74, 8), (4, 46, 7) })
                    p.Fill(Shape.Circle(new(x, y), size), pink.Lighter(0.4f));
            }),
            new(-120, -150, 240, 290),
            [.. arms, Side(-1), Side(1)])
        {
            FacePlace = new(0, -66),
            FaceSize = 0.95f,
            Pushes = true,
            Size = 0.85f,
        };

        FinPart Side(int side) => FinPart.Of(side < 0 ? "finL" : "finR", 40 * side, 76, p => p.At(Matrix3x2.CreateScale(side, 1), p =>
            p.Fill(Shape.Draw(static o => o.Move(-24, 34).Curve(30, 30, 52, -8, 44, -34).Curve(20, -36, -6, -30, -10, -26).Close()), pink.Darker(0.1f)))) with
        { Turn = 10 * side, IsBehind = true };
    }

    private static Attachment Trunk(float width, float height, Action<Painter> draw) => BodyParts.Part(Rigs.Body, width, height, new(0.5f, 0.5f), draw);

    /// <summary>The tail of a whale, which beats up and down.</summary>
    public static FinPart Flukes(float x, float y, Color color) => FinPart.Of("tail", x, y, p =>
    {
        foreach (var turn in new[] { 0.95f, -0.05f })
            p.At(Matrix3x2.CreateRotation(-turn), p => p.Fill(Shape.Draw(static o => o.Move(22, -12).Curve(-20, -26, -72, -14, -88, 22).Curve(-50, 34, -6, 30, 22, 12).Close()), turn > 0 ? color.Darker(0.08f) : color.Darker(0.16f)));
    }) with
    { Turn = 13, IsBehind = true };

    /// <summary>A face seen from its side: one eye, and a mouth towards the front.</summary>
    public static OwnHead Side(Vector2 eye, Vector2 mouth, float cheek = 14) => new(static _ => { }, p =>
        p.Fill(Shape.Ellipse(Rect.Around(new(eye.X - 2, eye.Y - cheek - 16), new(26, 16))), s_cheek))
    {
        Face = new Face { Eye = eye, Mouth = mouth, IsPlain = true, IsSide = true },
        Top = 60,
    };
}

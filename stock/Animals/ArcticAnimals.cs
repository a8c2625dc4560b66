namespace Tovana.Stock;

/// <summary>Those who live where it is always cold. The reindeer and the polar bear are among the other beasts.</summary>
internal static class ArcticAnimals
{
    private static readonly Color s_snow = Color.Rgb(0xF8FAFD), s_dark = Color.Rgb(0x4A3440);

    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["harp seal"] = static () => Seal(s_snow, Pup(s_snow)) with { Size = 0.85f },
        ["elephant seal"] = static () => Seal(Color.Rgb(0xA98A7A), Bull(Color.Rgb(0xA98A7A))) with { Size = 1.3f, Pace = 0.75f },
        ["narwhal"] = Narwhal,
        ["orca"] = Orca,
        ["arctic fox"] = static () => new Beast(new DrawnHead(new Look("", s_snow) { Ears = Ears.Pointed, Muzzle = Color.White }), s_snow) { Coat = Color.Rgb(0xEAF0F7), LegColor = Color.Rgb(0xE2EAF3), Feet = Color.Rgb(0xCBD6E3), Belly = Color.White, Tail = Tail.Bushy, TailTip = Color.White, TailSize = 0.72f, Leaps = true, Length = 178, Height = 92, Legs = 46, LegWidth = 28, Size = 0.88f, Pace = 1.15f },
        ["snowy owl"] = static () => new Fowl(BirdHeads.SnowyOwl(s_snow, Color.Rgb(0x9AA7BC)), s_snow) { Belly = Color.White, Wing = Color.Rgb(0xDCE5F0), Feet = Color.Rgb(0xE9B949), IsUpright = true, Length = 138, Height = 128, Legs = 10, WingLength = 98, Neck = new(0, 22), HeadSize = 0.76f, Pace = 0.9f },
    };

    /// <summary>Lies on its belly, with its head up.</summary>
    private static Swimmer Seal(Color fur, IHead head)
    {
        var body = Shape.Draw(static o => o.Move(122, -26).Curve(124, 50, 60, 68, 20, 50).Curve(-40, 22, -90, -8, -158, -30).Curve(-168, -44, -150, -56, -130, -58).Curve(-60, -68, 60, -68, 92, -60).Curve(114, -54, 122, -44, 122, -26).Close());
        return new Swimmer(
            head, fur,
            BodyParts.Part(Rigs.Body, 400, 220, new(0.5f, 0.5f), p =>
            {
                p.Fill(body, fur.Darker(0.05f));
                p.Within(body, p => p.Fill(Shape.Ellipse(new(-150, -110, 290, 76)), fur.Lighter(0.35f).Darker(0.03f)));
            }),
            new(-230, -62, 400, 210),
            FinPart.Of("tail", -146, -44, p =>
            {
                foreach (var turn in new[] { 0.35f, -0.12f })
                    p.At(Matrix3x2.CreateRotation(-turn), p => p.Fill(Shape.Draw(static o => o.Move(18, -9).Curve(-20, -18, -64, -14, -76, 4).Curve(-50, 18, -10, 18, 18, 10).Close()), fur.Darker(turn > 0 ? 0.1f : 0.16f)));
            }) with
            { Turn = 7, IsBehind = true },
            FinPart.Of("fin", 44, -34, p => p.Fill(Shape.Draw(static o => o.Move(22, 10).Curve(-4, 18, -56, -4, -58, -24).Curve(-30, -32, 20, -22, 22, 10).Close()), fur.Darker(0.13f))) with { Turn = 8, Delay = 0.3f })
        {
            FacePlace = new(84, -18),
            FaceSize = 0.92f,
            LiesDown = true,
        };
    }

    /// <summary>Round, with large eyes.</summary>
    private static OwnHead Pup(Color fur) => new(p => p.Fill(Shape.Ellipse(new(-86, 0, 172, 152)), fur), p =>
    {
        Snout(p, fur.Darker(0.06f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 60), new(30, 20))), s_dark);
    })
    {
        Face = new Face { Eye = new(40, 84), Mouth = new(0, 36) },
        Top = 148,
    };

    /// <summary>His nose hangs over his mouth like a short trunk.</summary>
    private static OwnHead Bull(Color fur) => new(p => p.Fill(Shape.Ellipse(new(-84, 0, 168, 156)), fur), static _ => { })
    {
        Face = new Face { Eye = new(44, 96), Mouth = new(-36, 26), IsPlain = true },
        Top = 150,
        Loose =
        [
            new LoosePart("trunk", new(4, 80), new(10, -56), BodyParts.Part("trunk", 200, 240, new(0.5f, 0.6f), p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(0, 4).Curve(6, -34, 18, -58)), fur.Darker(0.09f), 58);
                for (var i = 0; i < 3; i++)
                    p.Stroke(Shape.Draw(o => o.Move(-18 + (i * 5), -8 - (i * 18)).Curve(4 + (i * 5), -14 - (i * 18), 24 + (i * 5), -4 - (i * 18))), fur.Darker(0.22f), 4);
                foreach (var x in new[] { 10, 30 })
                    p.Fill(Shape.Ellipse(Rect.Around(new(x, -74), new(9, 12))), s_dark);
            })) { IsInFront = true, Swings = 1.6f },
        ],
    };

    private static void Snout(Painter p, Color color)
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(20 * side, 42), new(50, 38))), color);
            for (var i = 0; i < 2; i++)
                p.Stroke(Shape.Draw(o => o.Move(38 * side, 44 - (i * 9)).Curve(60 * side, 48 - (i * 12), 82 * side, 44 - (i * 16))), color.Darker(0.3f), 4);
        }
    }

    private static Animal Narwhal()
    {
        var grey = Color.Rgb(0x93A9C6);
        var body = Shape.Draw(static o => o.Move(160, 0).Curve(164, 62, 80, 80, 20, 76).Curve(-70, 70, -110, 34, -170, 26).Curve(-160, 2, -130, -36, -80, -58).Curve(-20, -80, 90, -82, 132, -58).Curve(156, -42, 158, -20, 160, 0).Close());
        return new Swimmer(
            SeaAnimals.Side(new(14, 64), new(50, 26), 24), grey,
            BodyParts.Part(Rigs.Body, 420, 240, new(0.5f, 0.5f), p =>
            {
                p.Fill(body, grey);
                p.Within(body, p =>
                {
                    p.Fill(Shape.Draw(static o => o.Move(180, -14).Curve(90, -24, 40, -34, -30, -52).Curve(-80, -64, -110, -70, -130, -110).Line(200, -110).Close()), Color.Rgb(0xF0F5FA));
                    foreach (var (x, y, size) in new[] { (-104f, 26f, 7f), (-70, 44, 9), (-34, 60, 7), (-46, 26, 8), (-6, 40, 10), (30, 62, 8), (-86, 8, 6), (62, 66, 6) })
                        p.Fill(Shape.Circle(new(x, y), size), grey.Darker(0.2f));
                });
            }),
            new(-240, -84, 590, 220),
            SeaAnimals.Flukes(-154, 16, grey),
            FinPart.Of("horn", 140, 26, static p =>
            {
                var horn = Shape.Draw(static o => o.Move(-10, -13).Line(196, 46).Line(-14, 15).Close());
                p.Fill(horn, Color.Rgb(0xFFF3D9));
                p.Within(horn, static p =>
                {
                    for (var i = 0; i < 7; i++)
                        p.Stroke(Shape.Draw(o => o.Move(8 + (i * 24), -16 + (i * 7)).Line(20 + (i * 24), 26 + (i * 7))), Color.Rgb(0xDDBB84), 5);
                });
            }) with
            { IsBehind = true },
            FinPart.Of("fin", 24, -38, p => p.Fill(Shape.Draw(static o => o.Move(22, 8).Curve(-6, 18, -56, -14, -52, -46).Curve(-16, -52, 20, -28, 22, 8).Close()), grey.Darker(0.14f))) with { Turn = 14, Delay = 0.3f })
        {
            FacePlace = new(64, -46),
            FaceSize = 1.05f,
            Pace = 0.85f,
        };
    }

    private static Animal Orca()
    {
        var black = Color.Rgb(0x3A4462);
        var body = Shape.Draw(static o => o.Move(188, -4).Curve(180, 60, 90, 84, 24, 82).Curve(-70, 76, -120, 36, -186, 30).Curve(-176, 4, -140, -40, -86, -62).Curve(-20, -86, 100, -88, 150, -62).Curve(180, -46, 190, -24, 188, -4).Close());
        return new Swimmer(
            SeaAnimals.Side(new(14, 66), new(58, 22), 30), black,
            BodyParts.Part(Rigs.Body, 460, 260, new(0.5f, 0.5f), p =>
            {
                p.Fill(body, black);
                p.Within(body, static p =>
                {
                    p.Fill(Shape.Draw(static o => o.Move(210, -6).Curve(120, -6, 70, -30, 10, -44).Curve(-40, -56, -70, -40, -110, -20).Curve(-100, -60, -120, -80, -130, -120).Line(220, -120).Close()), Color.White);
                    // Its eye is in the white patch, so that one sees where it looks.
                    p.Fill(Shape.Ellipse(Rect.Around(new(82, 24), new(86, 46))), Color.White);
                });
            }),
            new(-260, -90, 460, 260),
            SeaAnimals.Flukes(-168, 20, black),
            FinPart.Of("dorsal", -6, 68, p => p.Fill(Shape.Draw(static o => o.Move(40, 0).Curve(20, 40, -6, 92, -30, 98).Curve(-28, 54, -34, 20, -44, 0).Close()), black.Darker(0.1f))) with { Turn = 2, IsBehind = true },
            FinPart.Of("fin", 34, -40, p => p.Fill(Shape.Draw(static o => o.Move(26, 8).Curve(-6, 20, -66, -18, -62, -56).Curve(-18, -62, 24, -32, 26, 8).Close()), black.Darker(0.16f))) with { Turn = 13, Delay = 0.3f })
        {
            FacePlace = new(72, -44),
            FaceSize = 1.05f,
            Size = 1.15f,
        };
    }
}

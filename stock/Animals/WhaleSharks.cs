namespace Tovana.Stock;

/// <summary>The largest fish, with white spots, a wide mouth at the very front, and a tail that stands upright. One knows each by its colour and spots.</summary>
internal static class WhaleSharks
{
    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["whale shark"] = static () => Make(Color.Rgb(0x4F7FA8)),
        ["young whale shark"] = static () => Make(Color.Rgb(0x5FB0C4), spot: 12) with { Size = 0.8f, Pace = 1 },
        ["grey whale shark"] = static () => Make(Color.Rgb(0x76839A), rows: 4),
        ["green whale shark"] = static () => Make(Color.Rgb(0x4A9488), spot: 11, rows: 3),
        ["dark whale shark"] = static () => Make(Color.Rgb(0x45508A), spot: 7, rows: 4) with { Size = 1.5f },
    };

    /// <param name="spot">How large its largest spots are.</param>
    /// <param name="rows">In how many rows they stand.</param>
    private static Swimmer Make(Color skin, float spot = 9, int rows = 3)
    {
        var body = Shape.Draw(static o => o.Move(204, 22).Curve(196, 66, 120, 78, 40, 74).Curve(-60, 66, -140, 32, -214, 14).Curve(-216, 6, -216, -2, -214, -8).Curve(-140, -22, -70, -62, 20, -70).Curve(110, -76, 196, -60, 206, -26).Curve(210, -8, 209, 8, 204, 22).Close());
        return new Swimmer(
            SeaAnimals.Side(new(2, 60), new(52, 32), 22), skin,
            BodyParts.Part(Rigs.Body, 500, 220, new(0.5f, 0.5f), p =>
            {
                p.Fill(body, skin);
                p.Within(body, p =>
                {
                    p.Fill(Shape.Draw(static o => o.Move(230, -20).Curve(120, -26, 40, -30, -50, -34).Curve(-130, -34, -190, -16, -230, -60).Line(230, -120).Close()), Color.Rgb(0xF1F5F9));
                    for (var row = 0; row < rows; row++)
                        for (var i = 0; i < 9; i++)
                        {
                            // They get smaller towards the tail, and every second row stands between the others.
                            var (x, share) = (86 - (i * 32) - (row % 2 * 16), 1 - (i * 0.07f));
                            p.Fill(Shape.Circle(new(x, 8 + ((52 - (12 * rows) + (row * 60f / rows)) * share)), spot * share), Color.White.WithAlpha(0.88f));
                        }
                });
                for (var i = 0; i < 4; i++)
                    p.Stroke(Shape.Draw(o => o.Move(96 - (i * 14), 4).Curve(90 - (i * 14), -10, 96 - (i * 14), -24)), skin.Darker(0.24f), 5);
            }),
            new(-310, -100, 530, 230),
            FinPart.Of("tail", -204, 3, p => p.Fill(Shape.Draw(static o => o.Move(22, 0).Curve(-20, 26, -58, 96, -90, 112).Curve(-80, 60, -62, 24, -54, 0).Curve(-58, -22, -66, -52, -68, -72).Curve(-38, -56, -10, -20, 22, 0).Close()), skin.Darker(0.08f))) with { Fold = new(0.55f, 0), Turn = 4, IsBehind = true },
            FinPart.Of("dorsal", -36, 56, p => p.Fill(Shape.Draw(static o => o.Move(40, 0).Curve(20, 34, -14, 64, -44, 66).Curve(-34, 36, -36, 12, -44, -6).Close()), skin.Darker(0.08f))) with { Turn = 2, IsBehind = true },
            FinPart.Of("back fin", -136, 24, p => p.Fill(Shape.Draw(static o => o.Move(22, 0).Curve(10, 18, -10, 32, -26, 32).Curve(-20, 16, -22, 4, -24, -4).Close()), skin.Darker(0.08f))) with { Turn = 2, IsBehind = true },
            FinPart.Of("fin", 40, -40, p => p.Fill(Shape.Draw(static o => o.Move(28, 6).Curve(0, 16, -76, -28, -88, -76).Curve(-36, -66, 22, -32, 28, 6).Close()), skin.Darker(0.16f))) with { Turn = 9, Delay = 0.3f })
        {
            FacePlace = new(112, -38),
            FaceSize = 1.1f,
            Size = 1.35f,
            Pace = 0.7f,
        };
    }
}

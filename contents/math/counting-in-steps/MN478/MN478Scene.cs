namespace Tovana.Contents.Math.MN478;

/// <summary>A bus at the bottom of the sea that takes fish by the three.</summary>
public sealed class MN478Scene : CartScene
{
    private static readonly (int Answer, string Fish, Daytime Time, SkeletonData Driver, Color Color, float Height, string Closing, string[] Opening)[] s_rounds =
    [
        (3, "tropical-fish", Daytime.Day, Guests.Get("frog"), Colors.Yellow, 124, MN478_SoundKey.narr_16, [MN478_SoundKey.narr_2, MN478_SoundKey.narr_12, MN478_SoundKey.narr_14]),
        (6, "blowfish", Daytime.Evening, Cast.Vuda, Colors.Pink, 100, MN478_SoundKey.narr_19, [MN478_SoundKey.narr_2, MN478_SoundKey.narr_17]),
        (9, "fish", Daytime.Night, Guests.Get("robot"), Colors.Green, 88, MN478_SoundKey.narr_22, [MN478_SoundKey.narr_2, MN478_SoundKey.narr_20]),
    ];

    /// <summary>Where they swim, the first ones for few.</summary>
    private static readonly Vector2[] s_water =
        [new(-430, 205), new(10, 180), new(440, 215), new(-455, 50), new(-10, 28), new(455, 60), new(-400, 350), new(25, 330), new(345, 355)];

    protected override int Size => 3;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x9FDCEB));
        foreach (var round in s_rounds)
            scene.Stage<CartStage>(stage =>
            {
                Fill(stage, round.Answer, new(595, -110), round.Color, round.Closing, round.Opening);
                Backdrops.UnderWater.At(round.Time).AddTo(stage.Node);
                (stage.loadedSize, stage.saysOut) = (0.55f, true);
                Load(stage, round.Driver, Pictures.Get(round.Fish), Colors.Blue, round.Height, s_water[..round.Answer], size => Bus(size, round.Color));
            });
        scene.CountsOpening();
    }

    private static Picture Bus(Vector2 size, Color color) => Picture.Draw($"fish bus {size} {color}", size.X + 60, size.Y + 130, p =>
    {
        var top = size.Y / 2;
        p.Stroke(Shape.Draw(o => o.Move(60, top).Line(60, top + 44).Line(104, top + 44)), color.Darker(0.2f), 18);
        p.Fill(Shape.Box(Rect.Around(default, size + new Vector2(20, 0)), 50), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 7), size + new Vector2(20, -14)), 50), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 4), size - new Vector2(38)), 32), Color.Rgb(0xD8F3FB));
    });
}

namespace Tovana.Contents.Math.MN418;

/// <summary>A bee flies from flower to flower and from jar to jar, up and down the numbers.</summary>
public sealed class MN418Scene : Lecture
{
    private static readonly (Backdrop Where, int[] Order, bool AreJars, uint Color, string Narration, string Clear)[] s_rounds =
    [
        (Backdrops.Meadow.In(Season.Spring), [0, 1, 2, 3, 4, 5], false, 0xF27FA5, MN418_SoundKey.Narration1, MN418_SoundKey.ClearNarration1),
        (Backdrops.Kitchen, [5, 4, 3, 2, 1, 0], true, 0xF0A02E, MN418_SoundKey.Narration2, MN418_SoundKey.ClearNarration2),
        (Backdrops.Garden, [5, 6, 7, 8, 9, 10], false, 0x8E6BE0, MN418_SoundKey.Narration3, MN418_SoundKey.ClearNarration3),
        (Backdrops.Cafe, [10, 9, 8, 7, 6, 5], true, 0xE86A3C, MN418_SoundKey.Narration4, MN418_SoundKey.ClearNarration4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE27A));
        foreach (var round in s_rounds)
            scene.Stage<OrderStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.numbers, stage.narration, stage.clear, stage.eat, stage.wrong, stage.flight) = (MN418_SoundKey.Number, round.Narration, round.Clear, MN418_SoundKey.Glup, MN418_SoundKey.Fail, MN418_SoundKey.Buzz);
                (stage.sparklesAtEach, stage.gladSeconds, stage.help, stage.touch) = (true, 2.4f, MN418_SoundKey.HighLight, round.AreJars ? MN418_SoundKey.TouchJar : MN418_SoundKey.TouchFlower);
                var color = Color.Rgb(round.Color);
                // A flower only gets paler, and a jar is clear glass without its honey.
                var (whole, left) = round.AreJars ? (Jar(color), s_emptyJar) : (Flower(color), Flower(color.Lighter(0.4f)));
                OrderScene.Fill(stage, Animals.Get("bee"), new(0, 90), 150, round.Order, round.AreJars ? Holders.Table : Holders.Stem, (parent, number) =>
                {
                    var stop = OrderScene.Stop(parent, number, whole, left, 210, new(0, 95));
                    (stop.isRenewed, stop.inkLeft) = (!round.AreJars, round.AreJars ? Colors.Ink : Color.White);
                    return stop;
                });
            });
    }

    private static Picture Flower(Color color) => Picture.Draw($"flower {color}", 220, 220, p =>
    {
        for (var i = 0; i < 8; i++)
            p.At(Matrix3x2.CreateRotation(i * MathF.PI / 4), p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 68), new(66, 78))), i % 2 == 0 ? color : color.Lighter(0.15f)));
        p.Fill(Shape.Circle(56), color.Darker(0.35f));
    });

    private static readonly Picture s_emptyJar = Jar(Color.Rgb(0xDCEFF6, 0.5f));

    private static Picture Jar(Color color) => Picture.Draw($"jar {color}", 200, 220, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -14), new(184, 176)), 44), color.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(new(0, -8), new(184, 168)), 44), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 84), new(150, 40)), 16), Color.Rgb(0x8A5F45));
        p.Fill(Shape.Ellipse(Rect.Around(new(-52, 20), new(26, 80))), Color.White.WithAlpha(0.35f));
    });
}

using Tovana.Contents.Math.MO660.Scripts;

namespace Tovana.Contents.Math.MO660;

/// <summary>A day at the beach with three ways to take away: hopping back over shells, carrying blocks of sand, and going by way of ten.</summary>
[SoundsOf(typeof(TakeAwayScene))]
public sealed class MO660Scene : StepsScene
{
    private const int Last = 20;
    private const float LineY = -150, HeroHeight = 260, ThingHeight = 150;

    private static readonly Color s_sand = Color.Rgb(0xF2C98A), s_wetSand = Color.Rgb(0xC99A5E);

    private static readonly RowLook s_shells = new(Shell, Apart: 235, Landing: new(0, 22), Hops: Colors.Purple);

    private static readonly Hops[] s_hops =
    [
        new("10 - 2 = 8", [7, 8, 9], "sandwich", MO660_SoundKey.kr_mo660_na7_01, Backdrops.Bay),
        new("12 - 3 = 9", [9, 8, 10], "banana", MO660_SoundKey.kr_mo660_na7_10, Backdrops.Bay),
        new("11 - 4 = 7", [6, 8, 7], "watermelon", MO660_SoundKey.kr_mo660_na7_14, Backdrops.Bay.At(Daytime.Evening)),
        new("13 - 5 = 8", [8, 9, 7], "soft ice cream", "", Backdrops.Bay),
    ];

    private static IReadOnlyList<TakeAwayRound> Boxes =>
    [
        new(15, 6, Backdrops.Beach, Cast.Veziz, MO660_SoundKey.kr_mo660_na7_19, MO660_SoundKey.kr_mo660_na7_20, MO660_SoundKey.kr_mo660_na7_21, MO660_SoundKey.kr_mo660_na7_22, MO660_SoundKey.kr_mo660_na7_24),
        new(16, 8, Backdrops.Beach.At(Daytime.Evening), Cast.Zerodavi, MO660_SoundKey.kr_mo660_na7_26, MO660_SoundKey.kr_mo660_na7_20, MO660_SoundKey.kr_mo660_na7_21, MO660_SoundKey.kr_mo660_na7_29, MO660_SoundKey.kr_mo660_na7_30),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(0, Last);

    public override IEnumerable<string> Sums =>
        [.. base.Sums, .. s_hops.SelectMany(static hop => new[] { hop.Sum, SumHopPieces.Asked(hop.Sum) }), .. Boxes.Select(static box => box.Sum)];

    protected override IReadOnlyList<StepRound> Rounds => field ??=
    [
        new(13, 7, [5, 7, 6], Shell(2), Cast.Ziri, Backdrops.Beach, MO660_SoundKey.kr_mo660_na7_32, Taking: "hold"),
        new(16, 9, [7, 8, 6], Shell(1), Cast.Komi, Backdrops.Beach.At(Daytime.Evening), MO660_SoundKey.kr_mo660_na7_37, Taking: "hold"),
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x6CC9DC));
        foreach (var hop in s_hops)
            scene.Stage<MO660_Stage1>(stage => Lay(stage, hop));
        foreach (var box in Boxes)
            scene.Stage<MO660_Stage2>(stage =>
            {
                stage.Lay(box, s_wetSand, Colors.Blue, s_sand);
                stage.counts = RowCounts.Add(stage.blocks);
            });
        foreach (var round in Rounds)
            scene.Stage<MO660_Stage3>(stage => stage.Lay(round, Colors.Orange));
    }

    private static void Lay(MO660_Stage1 stage, Hops hop)
    {
        hop.Place.AddTo(stage.Node).Follow();
        stage.lost = hop.Lost;
        stage.AddSum(hop.Sum, s_shells, LineY, IslandHero.Add(stage.Node, Cast.Vezez, HeroHeight), stage.Node.ButtonBelow(Colors.Red));
        stage.AddAnswers(Colors.Blue, hop.Answers);
        stage.islands.ShowOnly(stage.From);
        stage.AddPrize(Pictures.Get(hop.Thing), ThingHeight);
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
    }

    /// <summary>A large shell that lies in the sand, in one of three colours.</summary>
    private static Picture Shell(int number)
    {
        var color = new[] { Colors.Pink, Colors.Orange, Colors.Purple }[number % 3];
        return Picture.Draw($"large shell {color}", 300, 250, p =>
        {
            var fan = Shape.Draw(static o => o.Move(-34, -112).Curve(-150, -60, -138, 14).Curve(-100, 74, -48, 40).Curve(0, 84, 48, 40).Curve(100, 74, 138, 14).Curve(150, -60, 34, -112).Close());
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -100), new(270, 44))), Colors.Ink.WithAlpha(0.16f));
            p.Fill(fan.Move(0, -8), color.Darker(0.2f));
            p.Fill(fan, color.Lighter(0.4f));
            p.Within(fan, p =>
            {
                foreach (var x in new[] { -110, -56, 0, 56, 110 })
                    p.Stroke(Shape.Draw(o => o.Move(x * 0.2f, -112).Line(x, 70)), color.Lighter(0.16f), 12);
            });
            p.Fill(Shape.Box(Rect.Around(new(0, -112), new(104, 30)), 14), color.Lighter(0.2f));
        });
    }

    /// <param name="Thing">What waits where the hops end.</param>
    /// <param name="Lost">What is said of it; empty where one knows by then why somebody hops.</param>
    private sealed record Hops(string Sum, int[] Answers, string Thing, string Lost, Backdrop Place);
}

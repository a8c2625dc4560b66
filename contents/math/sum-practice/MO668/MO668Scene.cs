using Tovana.Contents.Math.MO668.Scripts;

namespace Tovana.Contents.Math.MO668;

/// <summary>Friends think of sums in which a number is missing.</summary>
public sealed class MO668Scene : ArithmeticScene
{
    private const float Feet = -505;

    private static readonly Round[] s_small =
    [
        new(new("3 + 5 = 8", 1), Pictures.Get("kite"), Cast.Vezez, Backdrops.Meadow.In(Season.Autumn), MO668_SoundKey.kr_mo668_na7_11, MO668_SoundKey.kr_mo668_na7_12),
        new(new("5 + 4 = 9", 0), Pictures.Get("crab"), Cast.Vovev, Backdrops.Beach, MO668_SoundKey.kr_mo668_na7_13, MO668_SoundKey.kr_mo668_na7_14),
        new(new("7 - 2 = 5", 1), Pictures.Get("balloon"), Cast.Dodu, Backdrops.AmusementPark, MO668_SoundKey.kr_mo668_na7_15, MO668_SoundKey.kr_mo668_na7_16),
    ];

    private static readonly Round[] s_large =
    [
        new(new("23 + 35 = 58", 1), Pictures.Star, Cast.Zerodavi, Backdrops.NightSky, MO668_SoundKey.kr_mo668_na7_17, MO668_SoundKey.kr_mo668_na7_18),
        new(new("31 + 45 = 76", 1), Pictures.Get("red apple"), Cast.Veziz, Backdrops.Orchard, MO668_SoundKey.kr_mo668_na7_19, MO668_SoundKey.kr_mo668_na7_20),
        new(new("68 - 43 = 25", 1), Pictures.Get("gem stone"), Cast.Rudov, Backdrops.Cave, MO668_SoundKey.kr_mo668_na7_21, MO668_SoundKey.kr_mo668_na7_22),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums =>
        [.. s_small.Concat(s_large).SelectMany(static round => round.Sum.Lines), .. s_large.SelectMany(static round => round.Sum.Of(1).Lines.Concat(round.Sum.Of(10).Lines))];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF5B83D));
        foreach (var round in s_small)
            scene.Stage<MO668_StageA>(stage =>
            {
                Lay(stage, round, new(0, 312), 1.12f, friendX: -470, height: 430);
                stage.cloud = MO668_Cloud.Add(stage.Node, round.Sum, round.Thing, new(150, -110), tail: -1);
            });
        scene.Stage<MO668_StageB>(stage => LayColumn(stage, s_large[0]));
        foreach (var round in s_large.Skip(1))
            scene.Stage<MO668_StageC>(stage =>
            {
                LayColumn(stage, round);
                stage.onesCloud = Cloud(stage, round, digit: 1);
            });
    }

    private static void Lay(MO668_Stage stage, Round round, Vector2 line, float size, float friendX, float height)
    {
        round.Where.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(round.Friend, new(friendX, Feet), height: height, order: 15);
        (stage.sum, stage.story, stage.ending) = (round.Sum, round.Story, round.Ending);
        stage.formula = stage.Node.SumLine(round.Sum.Text, line, size);
    }

    private static void LayColumn(MO668_StageB stage, Round round)
    {
        Lay(stage, round, new(0, 345), 0.8f, friendX: 560, height: 300);
        stage.column = stage.Node.SumColumn(round.Sum.Text, new(-400, -60), 0.95f);
        stage.tensCloud = Cloud(stage, round, digit: 10);
    }

    private static MO668_Cloud Cloud(MO668_StageB stage, Round round, int digit) =>
        MO668_Cloud.Add(stage.Node, round.Sum.Of(digit), round.Thing, new(230, 0), tail: 0.8f, digit);

    /// <param name="Thing">What is counted.</param>
    private sealed record Round(MO668_Sum Sum, Picture Thing, SkeletonData Friend, Backdrop Where, string Story, string Ending);
}

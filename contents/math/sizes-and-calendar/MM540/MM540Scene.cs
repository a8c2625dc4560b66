using Tovana.Contents.Math.MM540.Scripts;

namespace Tovana.Contents.Math.MM540;

/// <summary>A juice bar in the amusement park, and two who are thirsty.</summary>
public sealed class MM540Scene : Lecture
{
    private const float CupAt = 215, CupFoot = -232, FriendAt = 590, Ground = -460;

    /// <summary>First one cup is filled higher, then both equally high, but one of them is wider.</summary>
    private static readonly Round[] s_rounds =
    [
        new(new(CupSize.Small, 0.8f), new(CupSize.Small, 0.3f), IsForDozo: false, 0xFF9A2E, Daytime.Day, MM540_SoundKey.kr_mm540_na2_04,
            [MM540_SoundKey.kr_mm540_na2_02, MM540_SoundKey.kr_mm540_na2_09], [MM540_SoundKey.kr_mm540_na2_11, MM540_SoundKey.kr_mm540_na2_12], MM540_SoundKey.Low),
        new(new(CupSize.Big, 0.25f), new(CupSize.Big, 0.7f), IsForDozo: true, 0xE8476A, Daytime.Day, MM540_SoundKey.kr_mm540_na2_05,
            [MM540_SoundKey.kr_mm540_na2_03], [MM540_SoundKey.kr_mm540_na2_14, MM540_SoundKey.kr_mm540_na2_15], MM540_SoundKey.High),
        new(new(CupSize.Big, 0.6f), new(CupSize.Small, 0.6f), IsForDozo: false, 0x6CBF4B, Daytime.Evening, MM540_SoundKey.kr_mm540_na2_04,
            [MM540_SoundKey.kr_mm540_na2_01], [MM540_SoundKey.kr_mm540_na2_22, MM540_SoundKey.Narrow], MM540_SoundKey.OnlyNarrow),
        new(new(CupSize.Small, 0.75f), new(CupSize.Big, 0.75f), IsForDozo: true, 0x9A62D8, Daytime.Night, MM540_SoundKey.kr_mm540_na2_05,
            [], [MM540_SoundKey.kr_mm540_na2_23, MM540_SoundKey.Wide], MM540_SoundKey.TooWide),
    ];

    private static readonly Arrow[] s_sides = [Arrow.L, Arrow.R];

    /// <summary>Where the right cup stands: as often on one side as on the other.</summary>
    private static readonly Arrow[] s_answers = [Arrow.L, Arrow.R, Arrow.L, Arrow.R];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM540_ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Green);
        scene.Share.stageClear = scene.Share.Node.Effect(Particles.Clear, order: 80);
        foreach (var (round, answer) in s_rounds.Zip(s_answers.ExShuffle()))
            scene.Stage<MM540_Stage>(stage =>
            {
                Backdrops.AmusementPark.In(Season.Summer).At(round.Time).AddTo(stage.Node);
                stage.Node.Picture(s_bar, default, order: 12);
                stage.cups = [.. s_sides.Select(side => Cup(stage.Node, side, side == answer ? round.Right : round.Other, round.Drink))];
                foreach (var cup in stage.cups)
                    cup.friend = Friend(stage.Node, cup.arrow, isDozo: round.IsForDozo == (cup.arrow == answer));
                (stage.Answer, stage.task, stage.opening, stage.explanation, stage.why) = (answer, round.Task, round.Opening, round.Explanation, round.Why);
            });
    }

    private static SkeletonRenderer Friend(Node stage, Arrow side, bool isDozo) =>
        stage.Figure(isDozo ? Cast.Dozo : Cast.Rudov, new(side == Arrow.L ? -FriendAt : FriendAt, Ground), 0.9f, order: 10);

    private static MM540_Cup Cup(Node stage, Arrow side, Filling filling, uint drink)
    {
        var look = new GlassLook(filling.Size == CupSize.Big ? 300 : 170, MM540_Cup.Height);
        var glass = MeasuringGlass.Add(stage, look, new(side == Arrow.L ? -CupAt : CupAt, CupFoot), order: 20);
        return glass.Node.Add<MM540_Cup>(cup => (cup.glass, cup.arrow, cup.level, cup.drink) = (glass, side, filling.Level, Color.Rgb(drink)));
    }

    /// <summary>A counter with two taps above it.</summary>
    private static readonly Picture s_bar = Picture.Draw("juice bar", 960, 1080, static p =>
    {
        var metal = Colors.Steel.Lighter(0.35f);
        p.Solid(Craft.Box(0, 70, 860, 640, 50), Color.Rgb(0xFFF6E4), 12);
        p.Solid(Craft.Box(0, 330, 900, 130, 50), Colors.Red, 14);
        foreach (var (i, fruit) in new[] { "tangerine", "strawberry", "green apple", "grapes" }.Index())
            p.Draw(Pictures.Get(fruit), Rect.Around(new((i - 1.5f) * 190, 336), new(90)));
        foreach (var x in new[] { -CupAt, CupAt })
        {
            p.Solid(Craft.Box(x, 248, 96, 44, 12), metal, 8);
            p.Solid(Craft.Box(x, 222, 46, 40, 8), metal.Darker(0.12f), 8);
        }
        p.Solid(Craft.Box(0, -400, 860, 300, 20), Colors.Wood.Sunny(0.2f), 12);
        for (var x = -350; x <= 350; x += 100)
            p.Fill(Craft.Box(x, -410, 8, 270, 4), Colors.Wood.Darker(0.1f));
        p.Solid(Craft.Box(0, -250, 930, 44, 18), Colors.Wood.Sunny(0.4f), 10);
    });

    /// <summary>How wide a cup is, and how full it gets.</summary>
    private readonly record struct Filling(CupSize Size, float Level);

    /// <param name="IsForDozo">Whether the right cup stands on Dozo's side, or on Rudov's.</param>
    /// <param name="Why">The key of what is said about the other cup.</param>
    private sealed record Round(Filling Right, Filling Other, bool IsForDozo, uint Drink, Daytime Time, string Task, string[] Opening, string[] Explanation, string Why);
}

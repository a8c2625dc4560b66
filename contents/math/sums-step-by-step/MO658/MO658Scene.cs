using Tovana.Contents.Math.MO658.Scripts;

namespace Tovana.Contents.Math.MO658;

/// <summary>Rudov hops back over tree stumps, from two hops to five, each time to something else that he likes to eat.</summary>
public sealed class MO658Scene : SumHopsScene
{
    private const float LineY = -128, HeroHeight = 290, FoodHeight = 150;

    private static readonly RowLook s_stumps = new(static _ => Stump(), Apart: 235, Landing: new(0, 26), Hops: Colors.Purple);

    /// <summary>Twice he tells what is there. Later one knows why he hops.</summary>
    private static readonly (string Sum, int[] Answers, string Food, string Lost, Backdrop Place)[] s_rounds =
    [
        ("11 - 2 = 9", [8, 9, 10], "honey pot", MO658_SoundKey.narr_0, Backdrops.Garden.In(Season.Autumn)),
        ("10 - 3 = 7", [7, 6, 8], "fish", MO658_SoundKey.narr_1, Backdrops.SnowField),
        ("12 - 4 = 8", [9, 7, 8], "strawberry", "", Backdrops.Orchard),
        ("11 - 5 = 6", [5, 6, 7], "watermelon", "", Backdrops.Park.At(Daytime.Evening)),
        ("14 - 5 = 9", [8, 10, 9], "unlit birthday cake", "", Backdrops.FairyLand),
    ];

    protected override IEnumerable<string> Solved => s_rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2C27B));
        foreach (var round in s_rounds)
            scene.Stage<MO658_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.lost = round.Lost;
                stage.AddSum(round.Sum, s_stumps, LineY, IslandHero.Add(stage.Node, Cast.Rudov, HeroHeight), stage.Node.ButtonBelow(Colors.Orange));
                stage.AddAnswers(Colors.Orange, round.Answers);
                stage.islands.ShowOnly(stage.From);
                stage.AddPrize(Pictures.Get(round.Food), FoodHeight);
                stage.successParticle = stage.Node.Effect(Particles.Clear, order: 70);
            });
        scene.CountsOpening();
    }

    private static Picture Stump() => Picture.Draw("tree stump", 300, 260, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -104), new(290, 46))), Colors.Ink.WithAlpha(0.16f));
        p.Fill(Shape.Draw(static o => o.Move(-126, 30).Curve(-118, -50, -140, -108).Curve(0, -136, 140, -108).Curve(118, -50, 126, 30).Close()), Color.Rgb(0xA9713F));
        foreach (var x in new[] { -98, 96 })
            p.Stroke(Shape.Draw(o => o.Move(x, 0).Curve(x * 0.97f, -40, x * 1.04f, -84)), Color.Rgb(0x8A5830), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 32), new(256, 82))), Color.Rgb(0xE9BE86));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 32), new(176, 52))), Color.Rgb(0xCF9C60), 7);
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 32), new(84, 24))), Color.Rgb(0xCF9C60), 7);
    });
}

using Tovana.Contents.Math.MO649.Scripts;

namespace Tovana.Contents.Math.MO649;

/// <summary>Four ways home through space, twelve to twenty-five stones long.</summary>
public sealed class MO649Scene : SumHopsScene
{
    private const float LineY = -165, HeroHeight = 205, PlanetHeight = 380;

    private static readonly RowLook s_moons = TensRow.Of(Moon, new(0, 40), Colors.Orange);

    private static readonly (string Sum, string Split, int[] Answers, SkeletonData Hero, string Planet, Backdrop Place)[] s_rounds =
    [
        ("10 + 12 = 22", "10 + 10 + 2 = 22", [], Guests.Get("alien"), "ringed planet", Backdrops.Space),
        ("14 + 25 = 39", "14 + 20 + 5 = 39", [38, 39, 49], Guests.Get("robot"), "glowing star", Backdrops.Sky.At(Daytime.Night)),
        ("24 + 22 = 46", "24 + 20 + 2 = 46", [46, 36, 45], Monsters.All[2], "full moon", Backdrops.Space),
        ("44 + 23 = 67", "44 + 20 + 3 = 67", [57, 66, 67], Cast.Dodu, "earth", Backdrops.Sky.At(Daytime.Night)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 70);

    protected override IEnumerable<string> Solved => s_rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4B3F86));
        foreach (var round in s_rounds)
            scene.Stage<MO649_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.AddSum(round.Sum, s_moons, LineY, IslandHero.Add(stage.Node, round.Hero, HeroHeight), stage.Node.ButtonBelow(Colors.Blue, "1"), more: 9);
                stage.ShowTens();
                stage.math_2 = stage.Node.SumBoard(round.Split);
                stage.button_10 = stage.Node.ButtonBelow(Colors.Orange, "10");
                if (round.Answers.Length > 0)
                    stage.AddAnswers(Colors.Blue, round.Answers);
                stage.planet = stage.Node.Picture(Pictures.Get(round.Planet), stage.islands[stage.To].Node.LocalPosition.X * Vector2.UnitX + new Vector2(230, 60), PlanetHeight, order: 5).Node;
                stage.stageClear = stage.Node.Effect(Particles.Stars, order: 70);
            });
    }

    private static Picture Moon(Color color) => Picture.Draw($"small moon {color}", 240, 240, p =>
    {
        var ball = Shape.Circle(new(0, -30), 112);
        p.Fill(ball, color);
        p.Within(ball, p =>
        {
            p.Fill(Shape.Circle(new(24, 4), 116), color.Lighter(0.2f));
            foreach (var (x, y, size) in new[] { (-70f, 10f, 40f), (64, 36, 30), (70, -76, 36), (-60, -96, 28) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(size, size * 0.7f))), color.Darker(0.12f));
        });
    });
}

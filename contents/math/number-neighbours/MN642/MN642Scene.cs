using Tovana.Contents.Math.MN642.Scripts;

namespace Tovana.Contents.Math.MN642;

/// <summary>The islands from 10 to 19, four times, and a flag on one of them. In the end fog lies over the numbers.</summary>
public sealed class MN642Scene : Lecture
{
    private const int First = 10, Last = 19;

    private static readonly (Backdrop Place, int Answer, bool IsFoggy)[] s_rounds =
    [
        (Backdrops.Sky, 12, false),
        (Backdrops.Sky.In(Season.Winter), 15, false),
        (Backdrops.Sky.At(Daytime.Evening), 11, true),
        (Backdrops.NightSky, 17, true),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Last);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F2));
        foreach (var round in s_rounds)
            scene.Stage<MN642_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                (stage.answer, stage.isFoggy) = (round.Answer, round.IsFoggy);
                stage.islands = IslandRow.Add(stage.Node, First, Last, new(-560, 100), bare: [round.Answer], isInSky: true);
                stage.hero = IslandHero.Add(stage.Node, Cast.Vovev, height: 210);
                stage.flag = stage.islands.Put(Pictures.Get("triangular flag"), round.Answer, height: 190);
                stage.button = PushButton.Add(stage.Node, Colors.Red);
                stage.button.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 160)));
                stage.fireWork = stage.Node.Effect(Particles.Firework, order: 70);
            });
    }
}

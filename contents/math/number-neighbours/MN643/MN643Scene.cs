using Tovana.Contents.Math.MN643.Scripts;

namespace Tovana.Contents.Math.MN643;

/// <summary>Islands up to a hundred: first ten here and there have lost their numbers, then ten in a row, and at last the fog hides the way.</summary>
public sealed class MN643Scene : Lecture
{
    private static readonly (Backdrop Place, int First, int Last, int[] Answers, Func<int, bool> IsFoggy)[] s_rounds =
    [
        (Backdrops.Sky.At(Daytime.Evening), 41, 100, [52, 58, 61, 66, 74, 77, 82, 89, 91, 96], static number => number is >= 60 and < 80 or >= 90),
        (Backdrops.Sky, 77, 90, [.. Enumerable.Range(81, 10)], static number => number >= 86),
        (Backdrops.Sky.At(Daytime.Night), 87, 100, [.. Enumerable.Range(91, 10)], static _ => true),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(41, 60);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var round in s_rounds)
            scene.Stage<MN643_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                (stage.asked, stage.isFoggy) = (round.Answers, round.IsFoggy);
                stage.islands = IslandRow.Add(stage.Node, round.First, round.Last, new(0, 90), isInSky: true);
                stage.tray = NumberTray.Add(stage.Node, MN643_Stage.QuizCount);
                stage.hero = IslandHero.Add(stage.Node, Cast.Vovev, height: 210);
            });
    }
}

using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Contents.Math.MN652.Scripts;
using Tovana.Modules.HandWriting;
using Tovana.Modules.Islands;

namespace Tovana.Contents.Math.MN652;

/// <summary>Four rows of islands that lead over a hundred, and at last to a thousand. In each three numbers are missing.</summary>
public sealed class MN652Scene : HandWritingScene
{
    private const float PadY = -225;

    private static readonly (Backdrop Place, int Start, int End)[] s_rounds =
    [
        (Backdrops.Sea, 95, 106),
        (Backdrops.Beach.At(Daytime.Evening), 295, 306),
        (Backdrops.NightSky, 595, 606),
        (Backdrops.Sky, 989, 1000),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => Enumerable.Range(round.Start, round.End - round.Start + 1));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE3C8F5));
        foreach (var round in s_rounds)
            scene.Stage<MN652_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.islands = IslandRow.Add(stage.Node, round.Start, round.End, new(-560, 215), isInSky: true);
                stage.hero = IslandHero.Add(stage.Node, Guests.Get("fairy"), height: 200);
                stage.handWrite = stage.Node.HandWrite(default, width: 900);
                stage.handWrite.Node.Add<AtEdge>(static edge => edge.Distance = new(0, PadY));
                stage.correct = stage.Node.Effect(Particles.Stars, order: 70);
                stage.stageClear = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }
}

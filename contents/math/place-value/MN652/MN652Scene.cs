using Tovana.Contents.Math.MN652.Scripts;

namespace Tovana.Contents.Math.MN652;

/// <summary>
/// Four rows of islands that lead over a hundred, and at last to a thousand. In each three numbers are missing. Between them lie islands without
/// numbers, and night falls on the way.
/// </summary>
public sealed class MN652Scene : HandWritingScene
{
    private const float PadY = -225;

    private const int Between = 10;

    private static readonly (int Start, int End)[] s_rounds = [(95, 106), (295, 306), (595, 606), (989, 1000)];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => Enumerable.Range(round.Start, round.End - round.Start + 1));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var world = new Node("world", scene.Share.Node);
        var land = Backdrops.Sky.AddTo(world).Follow().FadesInto(Daytime.Night);
        var fairy = IslandHero.Add(world, Guests.Get("fairy"), height: 200);
        var place = new Vector2(-560, 215);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN652_Stage>(stage =>
            {
                stage.islands = IslandRow.Add(world, round.Start, round.End, place, isInSky: true);
                place.X += stage.islands.Islands.Count * IslandRow.Apart;
                if (round != s_rounds[^1])
                    IslandRow.Add(world, 1, Between, place, isInSky: true).ShowOnly();
                place.X += Between * IslandRow.Apart;
                (stage.hero, stage.land, stage.isAtNight) = (fairy, land, i > 1);
                stage.handWrite = stage.Node.HandWrite(default, width: 900);
                stage.handWrite.Node.Add<AtEdge>(static edge => edge.Distance = new(0, PadY));
                stage.correct = stage.Node.Effect(Particles.Stars, order: 70);
                stage.stageClear = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }
}

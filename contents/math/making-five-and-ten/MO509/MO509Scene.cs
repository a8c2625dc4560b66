using Tovana.Contents.Math.MO509.Script;

namespace Tovana.Contents.Math.MO509;

/// <summary>On three days six ants meet in a big room, and go to bed in two others.</summary>
public sealed class MO509Scene : Lecture
{
    private const int All = 6;
    private const float SignSize = 108, BallY = -425, Horizon = 470;

    /// <summary>How many come from the left, and how many go to the left; each with the numbers to choose from.</summary>
    private static readonly (Backdrop Where, int Come, int[] Sums, string Meet, int Go, int[] Parts, string Ask, string Part)[] s_days =
    [
        (Backdrops.Garden.In(Season.Spring), 3, [5, 6, 7], MO509_SoundKey.kr_mo509_na2_03, 2, [1, 2, 3], MO509_SoundKey.kr_mo509_na2_05, MO509_SoundKey.kr_mo509_na2_06),
        (Backdrops.Orchard.In(Season.Summer), 5, [4, 5, 6], MO509_SoundKey.kr_mo509_na2_07, 3, [2, 3, 4], MO509_SoundKey.kr_mo509_na2_08, MO509_SoundKey.kr_mo509_na2_09),
        (Backdrops.Park.In(Season.Autumn), 4, [6, 7, 8], MO509_SoundKey.kr_mo509_na2_10, 1, [1, 2, 3], MO509_SoundKey.kr_mo509_na2_11, MO509_SoundKey.kr_mo509_na2_12),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, All);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE5B98A));
        foreach (var (i, day) in s_days.Index())
            scene.Stage<StageGroup>(group =>
            {
                var colony = AddColony(group.Node, day.Where, day.Come);
                scene.Stage<MO509_JoinStage>(group, stage =>
                {
                    (stage.colony, stage.left, stage.sum, stage.askedSum) = (colony, day.Come, day.Meet, $"{day.Come} + {All - day.Come} = ?");
                    (stage.opening, stage.task) = i == 0 ? (MO509_SoundKey.kr_mo509_na2_01, MO509_SoundKey.kr_mo509_na2_02) : ("", MO509_SoundKey.NewDay);
                    (stage.leftNum, stage.rightNum) = (Sign(stage.Node, day.Come, AntTunnels.Upper(-1, day.Come)), Sign(stage.Node, All - day.Come, AntTunnels.Upper(1, All - day.Come)));
                    stage.question = AntPieces.Sign(stage.Node, "?", AntTunnels.SignOf(AntTunnels.Middle(All)), SignSize);
                    AntPieces.AddBalls(stage, day.Sums, All, new(0, BallY));
                });
                scene.Stage<MO509_SplitStage>(group, stage =>
                {
                    (stage.colony, stage.left, stage.sum, stage.askedSum) = (colony, day.Go, day.Part, $"{All - day.Go} + ? = {All}");
                    (stage.opening, stage.task) = (i == 0 ? MO509_SoundKey.kr_mo509_na2_04 : "", day.Ask);
                    var leftRoom = AntTunnels.Lower(-1, day.Go);
                    (stage.leftNum, stage.rightNum) = (Sign(stage.Node, day.Go, leftRoom), Sign(stage.Node, All - day.Go, AntTunnels.Lower(1, All - day.Go)));
                    stage.question = AntPieces.Sign(stage.Node, "?", AntTunnels.SignOf(leftRoom), SignSize);
                    AntPieces.AddBalls(stage, day.Parts, day.Go, new(0, AntTunnels.Below + BallY));
                });
            });
    }

    private static MO509_Colony AddColony(Node parent, Backdrop where, int fromLeft)
    {
        where.AddTo(new Node("land", parent) { LocalPosition = new(0, Horizon, 0) });
        AntTunnels.AddTo(parent);
        return parent.Add<MO509_Colony>(colony =>
        {
            colony.lastRoom = AntTunnels.AddLower(parent);
            colony.middleSilhouettes = [.. AntTunnels.Middle(All).Select(at => AntPieces.EmptyPlace(parent, at, AntTunnels.AntWidth * 0.9f))];
            Vector2[] first = [.. AntTunnels.Upper(-1, fromLeft), .. AntTunnels.Upper(1, All - fromLeft)];
            colony.upperSilhouettes = [.. first.Select(at => AntPieces.EmptyPlace(parent, at, AntTunnels.AntWidth * 0.9f))];
            colony.ants = [.. first.Select(at => AntPieces.Ant(parent, at, AntTunnels.AntWidth))];
            colony.sumNum = Sign(parent, All, AntTunnels.Middle(All));
        });
    }

    private static Node Sign(Node parent, int number, Vector2[] places) => AntPieces.Sign(parent, $"{number}", AntTunnels.SignOf(places), SignSize);
}

using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.OpenWorld;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Flowers that were planted wrongly stay where they are, and can be carried on.</summary>
public sealed class GardenTests
{
    private static StageResult Result => Game.Current.Scenes.Find<PabboOpenWorldLecture>()!.StageResult!;

    [Fact]
    public void AWrongFlowerStaysWhereItFellAndAPlantedOneCanBeTakenOutAgain()
    {
        using var run = LectureRun.Begin("MM405");
        run.Game.Pass(9);
        run.Game.Carry(Sample("rose"), Bed(0));
        var rose = Flower("rose");
        Assert.Equal((null, 1), (rose.Place, Result.wrongCount.Value));
        Assert.Contains(CommonUIButtonType.ConfirmButton, CommonUIManager.Instance.ShownButtons);

        run.Game.Carry(Middle(rose), Bed(2));
        Assert.Equal((true, 1), (rose.Place is not null, Result.correctCount.Value));
        run.Game.Carry(Middle(rose), new(0, -330, 0));
        Assert.Equal((null, 2), (rose.Place, Result.wrongCount.Value));
        run.Game.Carry(Middle(rose), Bed(2));
        Assert.Equal((true, 2), (rose.Place is not null, Result.correctCount.Value));
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void ThePuzzleEndsWhenTheTrayIsEmptyHoweverTheFlowersLie()
    {
        using var run = LectureRun.Begin("MM411");
        run.Game.Pass(9);
        // Both on the same gray one: the second finds the other.
        var tulips = Game.Current.Scenes.FindAll<PabboOpenWorldPlatform>().Where(static bed => bed.platformConnrectIndex == 4).ToArray();
        var first = tulips[0].NextSpot;
        for (var i = 0; i < 2; i++)
            run.Game.Carry(Sample("tulip"), first);
        Assert.All(tulips, static bed => Assert.False(bed.IsFree));
        Assert.Equal((2, 0), (Result.correctCount.Value, Result.wrongCount.Value));

        string[] rest = ["sunflower", "sunflower", "rose", "hibiscus", "hyacinth", "blossom #3F9BF0", "blossom #3F9BF0"];
        foreach (var flower in rest)
            run.Game.Carry(Sample(flower), new(-700, -200, 0));
        Assert.Equal(rest.Length, Result.wrongCount.Value);
        Assert.True(run.Game.StepUntil(static () => SoundLoader.IsSaying("LastWords"), 12));
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void TheSkySparklesWhereItIsTapped()
    {
        using var run = LectureRun.Begin("MM405");
        run.Game.Pass(9);
        var place = Game.Current.Screen.MainCamera!.Node.Position.AsVector2() + new Vector2(250, 420);
        run.Game.Tap(new Vector3(place, 0));
        run.Game.Pass(0.2f);
        Assert.Contains(Game.Current.Scenes.FindAll<ParticleSystem>(), effect => effect.Count > 0 && Vector2.Distance(effect.Node.Position.AsVector2(), place) < 1);
        Assert.Empty(run.Failures);
    }

    private static Vector3 Bed(int number) => Game.Current.Scenes.FindAll<PabboOpenWorldPlatform>().Single(bed => bed.platformConnrectIndex == number).NextSpot;

    private static PabboOpenWorldPlatformItem Flower(string name) => Game.Current.Scenes.FindAll<PabboOpenWorldPlatformItem>().Single(flower => flower.Node.Name == name);

    private static Vector3 Middle(LoosePiece flower) => flower.Node.ExGetSeenMiddle();

    private static Node Sample(string name) => Game.Current.Scenes.FindAll<DragEventObject>().First(sample => sample.Node.Rect is not null && sample.Node.Name == name).Node;
}

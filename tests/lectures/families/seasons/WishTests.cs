using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.MM401;
using Tovana.Contents.Math.MM407;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What friends say of a thing that the child puts into their landscape.</summary>
public sealed class WishTests
{
    /// <summary>A short flower reminds of the tall one. Who has got that is thanked for, and nobody else calls in between.</summary>
    [Theory]
    [InlineData(EMM407_ObjectType.Flower03, true)]
    [InlineData(EMM407_ObjectType.Flower01, false)]
    public void AWishIsRepeatedOnlyWhenNothingHasComeTrue(EMM407_ObjectType flower, bool isRepeated)
    {
        using var run = LectureRun.Begin("MM407");
        run.Game.Pass(9);
        var friends = new[] { EMM407_ObjectType.Flower01, EMM407_ObjectType.Sprinkler }
            .Select(static type => Game.Current.Scenes.FindAll<PlavoOpenWorldGuideObject>().First(guide => guide.wish((int)type) && !guide.wish((int)EMM407_ObjectType.Flower03))).ToArray();
        foreach (var friend in friends)
        {
            friend.Tell();
            run.Game.Pass(8);
        }
        var sample = Game.Current.Scenes.FindAll<DragEventObject>().First(sample => sample.Node.Rect is not null && sample.Node.Name == $"{flower} ").Node;
        run.Game.Carry(sample, new(-200, -150, 0));
        Assert.Equal(isRepeated, friends.Any(static friend => SoundLoader.IsSaying(friend.guideNarrationKey)));
        Assert.Empty(run.Failures);
    }

    /// <summary>Bimo has got his flower. Whoever plants another small one hears that Vezo still waits for a tall one.</summary>
    [Fact]
    public void WhoStillWaitsIsHeardAfterAnotherHasGotTheSame()
    {
        using var run = LectureRun.Begin("MM407");
        run.Game.Pass(9);
        var guides = Game.Current.Scenes.FindAll<PlavoOpenWorldGuideObject>().ToArray();
        var (vezo, bimo) = (guides.Single(static guide => guide.guideNarrationKey == "kr_mm407_na_01"), guides.Single(static guide => guide.guideNarrationKey == "kr_mm407_na_03"));
        foreach (var friend in new[] { vezo, bimo })
        {
            friend.Tell();
            run.Game.Pass(8);
        }
        var sample = Game.Current.Scenes.FindAll<DragEventObject>().First(static sample => sample.Node.Rect is not null && sample.Node.Name == $"{EMM407_ObjectType.Flower03} ").Node;
        foreach (var isRepeated in new[] { false, true })
        {
            run.Game.Carry(sample, new(-200, -150, 0));
            Assert.Equal(isRepeated, SoundLoader.IsSaying(vezo.guideNarrationKey));
            run.Game.Pass(8);
        }
        Assert.Equal((EGuideState.Mark, EGuideState.None), (vezo.GuideState, bimo.GuideState));
        Assert.Empty(run.Failures);
    }

    /// <summary>A blossom is no tree: Bimo says once more what he waits for. Whoever brings him another one is to look at the picture of it.</summary>
    [Fact]
    public void WhoeverWaitsForSomethingElseSaysSo()
    {
        using var run = LectureRun.Begin("MM401");
        run.Game.Pass(9);
        var bimo = Game.Current.Scenes.FindAll<PlavoOpenWorldGuideObject>().Single(static guide => guide.guideNarrationKey == "kr_mm401_na_01");
        bimo.Tell();
        run.Game.Pass(8);
        var blossoms = Game.Current.Scenes.FindAll<PlavoObjectSample>().First(static sample => sample.objectPairs[0].ObjectType == (int)EMM401_ObjectType.CherryBlossomFlower01).Node;
        foreach (var answer in new[] { bimo.guideNarrationKey, "kr_math_na_06_b" })
        {
            run.Game.Carry(blossoms, bimo.Node.Position + new Vector3(0, 120, 0));
            Assert.True(SoundLoader.IsSaying(answer));
            run.Game.Pass(8);
        }
        Assert.Empty(run.Failures);
    }

    /// <summary>A touch takes nothing out of the box.</summary>
    [Fact]
    public void WhoeverOnlyTouchesAThingInTheBoxHearsHowItComesOut()
    {
        using var run = LectureRun.Begin("MM407");
        run.Game.Pass(9);
        run.Game.Tap(Game.Current.Scenes.FindAll<PlavoObjectSample>().Single(static sample => sample.objectPairs[0].ObjectType == (int)EMM407_ObjectType.Flower03).Node);
        Assert.True(SoundLoader.IsSaying(PlavoOpenWorldSoundKey.PullUp));
        Assert.Empty(run.Failures);
    }
}

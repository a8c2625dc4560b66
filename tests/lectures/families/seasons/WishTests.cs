using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.MM401;
using Tovana.Contents.Math.MM403;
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
        run.Game.Carry(sample, new(-200, -250, 0));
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
            run.Game.Carry(sample, new(-200, -250, 0));
            Assert.Equal(isRepeated, SoundLoader.IsSaying(vezo.guideNarrationKey));
            run.Game.Pass(8);
        }
        Assert.Equal((EGuideState.Mark, EGuideState.None), (vezo.GuideState, bimo.GuideState));
        Assert.Empty(run.Failures);
    }

    /// <summary>Bimo wishes for a flower. One from elsewhere is one more beside him. One that he had there already is not, wherever it is moved.</summary>
    [Theory]
    [InlineData(-300, EGuideState.None)]
    [InlineData(130, EGuideState.Mark)]
    public void OnlyWhatComesFromElsewhereIsBrought(float from, EGuideState expected)
    {
        using var run = LectureRun.Begin("MM407");
        run.Game.Pass(9);
        var sample = Game.Current.Scenes.FindAll<DragEventObject>().First(static sample => sample.Node.Rect is not null && sample.Node.Name == $"{EMM407_ObjectType.Flower03} ").Node;
        run.Game.Carry(sample, new(from, -250, 0));
        run.Game.Pass(1);
        var flower = Game.Current.Scenes.FindAll<PlavoPlacementObject>().Single(static thing => thing.GetObjectType() == (int)EMM407_ObjectType.Flower03);
        var bimo = Game.Current.Scenes.FindAll<PlavoOpenWorldGuideObject>().Single(static guide => guide.wish((int)EMM407_ObjectType.Flower03));
        bimo.Tell();
        run.Game.Pass(8);
        run.Game.Carry(flower.Node, new(230, -280, 0));
        run.Game.Pass(1);
        Assert.InRange(flower.Node.Position.X, 180, 280);
        Assert.Equal(expected, bimo.GuideState);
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

    /// <summary>Vezo and Rudov stand side by side, and both wish for fruit. Whoever is nearer to it gets it, and the other one still waits.</summary>
    [Theory]
    [InlineData("GuideNarration9", "GuideNarration11")]
    [InlineData("GuideNarration11", "GuideNarration9")]
    public void AFruitIsForWhomItIsBroughtTo(string near, string far)
    {
        using var run = LectureRun.Begin("MM403");
        run.Game.Pass(9);
        var (receiver, other) = (Friend(near), Friend(far));
        other.Node.Position = receiver.Node.Position + new Vector3(90, 0, 0);
        foreach (var friend in new[] { receiver, other })
        {
            friend.Tell();
            run.Game.Pass(8);
        }
        var pears = Game.Current.Scenes.FindAll<PlavoObjectSample>().First(static sample => sample.objectPairs[0].ObjectType == (int)EMM403ObjectType.Pear).Node;
        run.Game.Carry(pears, receiver.Node.Position + new Vector3(10, 90, 0));
        Assert.Equal((EGuideState.None, EGuideState.Mark), (receiver.GuideState, other.GuideState));
        Assert.Empty(run.Failures);

        static PlavoOpenWorldGuideObject Friend(string wish) => Game.Current.Scenes.FindAll<PlavoOpenWorldGuideObject>().Single(guide => guide.guideNarrationKey == wish);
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

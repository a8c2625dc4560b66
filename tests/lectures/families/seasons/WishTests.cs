using Tovana.Common.Script.BaseFramework.Touch;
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
}

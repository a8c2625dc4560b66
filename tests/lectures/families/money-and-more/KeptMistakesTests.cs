using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Who errs is helped in all lectures; the record tells of it only where there was something to know.</summary>
public sealed class KeptMistakesTests
{
    /// <summary>Boxes can only miss the cart. Of the cards for a rocket all are right, until there is one too many.</summary>
    [Theory]
    [InlineData("MN607", 0, false), InlineData("MN502", 5, true)]
    public void ARecordHasTheMistakesThatCount(string code, int practiced, bool isKept)
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find(code)!);
        var retries = run.Play(PlayStyle.WithMistakes)!.stages!.Select(static stage => stage.retry).ToArray();
        Assert.Equal((0, isKept), (retries[..practiced].Sum(), retries.Sum() > 0));
    }
}

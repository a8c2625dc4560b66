using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Who errs is helped in all lectures; the record tells of it only where it is more than practice.</summary>
public sealed class KeptMistakesTests
{
    /// <summary>Boxes can only miss the cart, and a rocket starts when its cards are there. Whoever names the winner can be wrong.</summary>
    [Theory]
    [InlineData("MN607", false), InlineData("MN502", false), InlineData("MN509", true)]
    public void ARecordHasTheMistakesThatCount(string code, bool isKept)
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find(code)!);
        Assert.Equal(isKept, run.Play(PlayStyle.WithMistakes)!.retry > 0);
    }
}

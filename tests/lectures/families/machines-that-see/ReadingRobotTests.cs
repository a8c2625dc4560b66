using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Coding.C0465;
using Tovana.Contents.Coding.C0465.Scripts;
using Tovana.Contents.Coding.C0865;
using Tovana.Modules.PaperReading;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A robot reads numbers from its board.</summary>
public sealed class ReadingRobotTests
{
    /// <summary>From the second number on.</summary>
    [Theory]
    [InlineData(typeof(C0465Scene))]
    [InlineData(typeof(C0865Scene))]
    public void WhoeverHasHadEnoughTouchesTheCheckMarkOnce(Type lecture)
    {
        using var run = new LectureRun((Lecture)Activator.CreateInstance(lecture)!);
        using var here = run.Game.Enter();
        run.Open();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton)
            && run.Game.Scenes.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).FirstOrDefault() is Move.Write);
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        Assert.True(run.Game.StepUntil(() => run.Game.Scenes.Find<PaperReader>(Among.Active) is null, 10));
    }

    /// <summary>The number that it shall write stands there already, and many children trace it.</summary>
    [Fact]
    public void WhoeverWritesOnTheSignHearsWhereToWrite()
    {
        using var run = new LectureRun(new C0465Scene());
        using var here = run.Game.Enter();
        run.Open();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => run.Game.Scenes.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).FirstOrDefault() is Move.Write);
        Assert.True(run.Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 20));
        var heard = run.Listen();
        var sign = run.Game.Scenes.Find<C0465_Stage>(Among.Active)!.quizzes[0].marker.Position;
        run.Game.Input.Draw([.. new[] { 60, 0, -60 }.Select(y => run.Game.Screen.MainCamera!.WorldToScreen(sign + new Vector3(0, y, 0)))]);
        Assert.True(run.Game.StepUntil(() => heard.Contains("Write it on my board with your finger, and touch the check mark below it!"), 1), string.Join('\n', heard));
    }
}

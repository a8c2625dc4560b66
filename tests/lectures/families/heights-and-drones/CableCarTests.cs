using Tovana.Contents.Exp.E1163;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A cable car with a button for each way.</summary>
public sealed class CableCarTests
{
    [Fact]
    public void WhoeverPressesTheOtherButtonHearsWhichOneIsReady()
    {
        using var run = LectureRun.Begin(new E1163Scene());
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Stage?.On(When.Right)?.Line.Blocks.Count > 0);
        Assert.True(run.Game.StepUntil(() => Stage!.Interact is { CanInteractAndNotInteracting: true } && !SoundManager.Instance.IsPlayingNar, 10));
        var said = run.Listen();
        run.Game.Tap(Stage!.On(When.Left)!.Head);

        var orange = run.Lecture.Sounds.Speech.Single(static line => line.Key == "Orange").Text;
        Assert.True(run.Game.StepUntil(() => said.Contains(orange), 2));
    }

    private static E1163_Stage_3? Stage => Game.Current.Scenes.FindAll<E1163_Stage_3>().FirstOrDefault();
}

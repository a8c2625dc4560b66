using Tovana.Contents.Logic.LM409;
using Tovana.Contents.Logic.LM601;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A girl plays the yellow drum, and then the blue one.</summary>
public sealed class DrumTests : IDisposable
{
    private readonly LectureRun _run = new(new LM409Scene());

    private static LM601_Stage? Stage => Game.Current.Scenes.FindAll<LM601_Stage>().FirstOrDefault(static stage => stage.Node.IsActive && stage.Interact is { CanInteract: true });

    public void Dispose() => _run.Dispose();

    /// <summary>The second mistake shows all again. Whoever beats along with that hasn't begun yet.</summary>
    [Fact]
    public void WhoeverPlaysAlongCanStillBeginWithTheFirstDrum()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Stage is not null);
        var stage = Stage!;
        var (blue, yellow) = (stage.quizItemObjList[0].Node, stage.quizItemObjList[1].Node);
        var isShown = false;
        _run.Game.Sound.Started += sound => isShown |= sound.Clip.Name == "Listen once more!";
        while (!isShown)
        {
            _run.Game.Tap(blue);
            Assert.True(_run.Game.StepUntil(() => isShown || Stage is not null, 20));
        }
        _run.Game.StepUntil(static () => false, 2);
        _run.Game.Tap(yellow);
        Assert.True(_run.Game.StepUntil(static () => Stage is not null, 20));
        _run.Game.StepUntil(static () => false, 1);

        foreach (var drum in new[] { yellow, blue })
        {
            _run.Game.Tap(drum);
            _run.Game.StepUntil(static () => false, 1);
        }
        Assert.Equal(2, stage.StageResult!.wrongCount.Value);
    }
}

using Tovana.Contents.Exp.E0163;
using Tovana.Contents.Exp.E0163.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A wheel that lifts papa bear's wagon.</summary>
public sealed class PulleyTests : IDisposable
{
    private readonly LectureRun _run = new(new E0163Scene());

    private static E0163_Interactive2_Coding? Stage => Game.Current.Scenes.FindAll<E0163_Interactive2_Coding>().FirstOrDefault(static stage => stage.Node.IsActive);

    public void Dispose() => _run.Dispose();

    [Fact]
    public void AWagonThatIsWoundTheWrongWayComesDownAndOnlyTheWrongBlockGoes()
    {
        using var here = _run.Game.Enter();
        var robot = new Robot(_run.Game, PlayStyle.Right);
        _run.Open();
        robot.PlayUntil(static () => Stage is { Interact.CanInteract: true });
        var (stage, highest, said) = (Stage!, 0f, new List<string>());
        _run.Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        var right = stage.answer;
        var ground = stage.RopeAni.Wagon.Node.LocalPosition.Y;
        stage.RopeAni.Lift = -stage.notch;
        Assert.Equal(ground, stage.RopeAni.Wagon.Node.LocalPosition.Y);
        stage.RopeAni.Lift = 0;

        stage.answer = [Turn.Left, Turn.Left, Turn.Left, Turn.Right];
        robot.PlayUntil(() =>
        {
            highest = MathF.Max(highest, stage.RopeAni.Lift);
            return stage.StageResult!.wrongCount.Value > 0;
        });
        stage.answer = right;
        Assert.InRange(highest, 3 * stage.notch, 3.5f * stage.notch);
        Assert.True(_run.Game.StepUntil(() => !stage.IsComingBack, 20));

        Assert.Equal(0, stage.RopeAni.Lift, 1f);
        Assert.Equal(3, stage.codingController.RootBlock.AllBlocks.Count());
        Assert.Contains(_run.Lecture.Sounds.Speech.Single(static line => line.Key == nameof(E0163_SoundKey.ppi_sinks)).Text, said);
        robot.PlayUntil(() => stage.IsCompleted);
        Assert.Empty(_run.Failures);
    }
}

using Tovana.Contents.Coding.C1062;
using Tovana.Contents.Coding.C1062.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.SchoolDebug.Robot;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Ways through a mine, at whose end somebody digs.</summary>
public sealed class MineTests
{
    /// <summary>The ore lies three steps to the right.</summary>
    [Theory]
    [InlineData("RRR", null)]
    [InlineData("URR", nameof(C1062_SoundKey.WrongStart))]
    [InlineData("RDR", nameof(C1062_SoundKey.TurnedTooEarly))]
    [InlineData("RRL", nameof(C1062_SoundKey.WentBack))]
    public void TheCartIsFilledOrTheDwarfSaysWhyNot(string script, string? reason)
    {
        using var run = LectureRun.Begin("C1062");
        var stage = run.PlayTo<C1062_Stage>();
        var said = run.Listen();
        stage.Give([.. script.Select(static letter => (ScriptStep)(letter switch { 'R' => Right, 'L' => Left, 'U' => Up, _ => Down }))]);
        run.Game.Tap(stage.playButton.Node);
        Assert.True(run.Game.StepUntil(() => stage.StageResult!.tryCount.Value > 0, 30));

        Assert.Equal(reason is null ? 0 : 1, stage.StageResult!.wrongCount.Value);
        if (reason is null)
            Assert.True(run.Game.StepUntil(() => stage.lode.Pieces.Count == 0, 10));
        else
        {
            Assert.True(run.Game.StepUntil(() => stage.Interact!.CanInteract, 20));
            Assert.Contains(run.Lecture.Sounds.Speech.Single(line => line.Key == reason).Text, said);
            Assert.Equal(3, stage.lode.Pieces.Count);
            Assert.False(stage.worker.Node.IsActive);
        }
        Assert.Empty(run.Failures);
    }
}

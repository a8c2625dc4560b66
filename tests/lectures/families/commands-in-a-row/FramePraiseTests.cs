using Tovana.Contents.Coding.C0265;
using Tovana.Contents.Coding.C0266;
using Tovana.Contents.Coding.C0564;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.SchoolDebug.Robot;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Tasks for which a frame is handy, but not needed.</summary>
public sealed class FramePraiseTests
{
    /// <summary>Lectures, and whether a frame does a part of the work.</summary>
    public static TheoryData<Lecture, bool> Lectures => new() { { new C0265Scene(), false }, { new C0265Scene(), true }, { new C0266Scene(), false }, { new C0564Scene(), false } };

    private static CodingTaskStage? Stage => Game.Current.Scenes.FindAll<CodingTaskStage>().FirstOrDefault(static stage => stage is { praisesFrame: true, Interact.CanInteract: true });

    [Theory]
    [MemberData(nameof(Lectures))]
    public void WhoeverDoesWithoutTheFrameIsNotPraisedForIt(Lecture lecture, bool hasFrame)
    {
        using var run = LectureRun.Begin(lecture);
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Stage is not null);
        var (stage, said) = (Stage!, new List<string>());
        run.Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        var round = stage.answer[0].Inside;
        stage.Give(hasFrame ? [ScriptStep.Repeat(2, round), .. round] : [.. stage.answer.WriteOut().Select(static command => (ScriptStep)command)]);
        run.Game.Tap(stage.playButton.Node);

        Assert.True(run.Game.StepUntil(() => stage.IsCompleted, 60));
        Assert.Contains(run.Lecture.Sounds.Speech.Single(static line => line.Key == "WithoutFrame").Text, said);
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void AStepBeyondTheLastLilyPadIsAMistake()
    {
        using var run = LectureRun.Begin(new C0564Scene());
        new Robot(run.Game, PlayStyle.Right).PlayUntil(static () => Stage is not null);
        var stage = Stage!;
        stage.Give([.. stage.answer, Direction.Right]);
        run.Game.Tap(stage.playButton.Node);

        Assert.True(run.Game.StepUntil(() => stage.StageResult!.wrongCount.Value == 1, 60));
        Assert.False(stage.IsCompleted);
    }
}

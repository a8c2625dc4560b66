using Tovana.Contents.Coding.C0664;
using Tovana.Contents.Coding.C0664.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.SchoolDebug.Robot;
using static Tovana.Contents.Coding.C0664.C0664_Object;
using static Tovana.Contents.Coding.C0664.C0664_Stage;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A drone that cleans windows, each in its own way.</summary>
public sealed class WindowDroneTests
{
    /// <summary>U flies up, C wipes, S sprays; F is a frame in which it only wipes. There are two windows; the upper one is wet.</summary>
    [Theory]
    [InlineData(C0664WindowState.Damp, "UCUC", null)]
    [InlineData(C0664WindowState.Stain, "USCUC", null)]
    [InlineData(C0664WindowState.Damp, "UC", nameof(C0664_SoundKey.kr_c0664_po_22))]
    [InlineData(C0664WindowState.Damp, "C", nameof(C0664_SoundKey.NoWindow))]
    [InlineData(C0664WindowState.Damp, "UUC", nameof(C0664_SoundKey.kr_c0664_po_17))]
    [InlineData(C0664WindowState.Damp, "USCUC", nameof(C0664_SoundKey.OnlyDrops))]
    [InlineData(C0664WindowState.Damp, "UCCUC", nameof(C0664_SoundKey.kr_c0664_po_18))]
    [InlineData(C0664WindowState.Damp, "UF", nameof(C0664_SoundKey.ArrowInside))]
    [InlineData(C0664WindowState.Damp, "UCUF", nameof(C0664_SoundKey.kr_c0664_po_18))]
    [InlineData(C0664WindowState.Damp, "UCUCU", nameof(C0664_SoundKey.TooHigh))]
    [InlineData(C0664WindowState.Stain, "UUC", nameof(C0664_SoundKey.PassedSpots))]
    [InlineData(C0664WindowState.Stain, "UCUC", nameof(C0664_SoundKey.kr_c0664_po_19))]
    [InlineData(C0664WindowState.Stain, "USUC", nameof(C0664_SoundKey.kr_c0664_po_20))]
    [InlineData(C0664WindowState.Stain, "USSCUC", nameof(C0664_SoundKey.kr_c0664_po_21))]
    public void AScriptCleansAllWindowsOrOneHearsWhyNot(C0664WindowState lower, string script, string? reason)
    {
        using var run = LectureRun.Begin("C0664");
        var (stage, said) = (run.PlayTo<C0664_Stage>(), new List<string>());
        // The first tower is a lesson, in which only the whole answer can run.
        stage.isLesson = false;
        run.Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        stage.windows[0].initState = lower;
        stage.windows[0].InitState();
        stage.Give([.. script.Select(static letter => (ScriptStep)(letter switch { 'U' => C0664_CommandType.Up, 'C' => C0664_CommandType.Cleaner, 'F' => ScriptStep.Repeat(2, C0664_CommandType.Cleaner), _ => C0664_CommandType.Spray }))]);
        run.Game.Tap(stage.playButton.Node);
        Assert.True(run.Game.StepUntil(() => stage.StageResult!.tryCount.Value > 0, 60));

        Assert.Equal(reason is null ? 0 : 1, stage.StageResult!.wrongCount.Value);
        if (reason is not null)
        {
            run.Game.StepUntil(() => !stage.IsComingBack, 20);
            Assert.Contains(run.Lecture.Sounds.Speech.Single(line => line.Key == reason).Text, said);
            Assert.All(stage.windows, static window => Assert.Equal(window.initState, window.CurrentState));
        }
        Assert.Empty(run.Failures);
    }
}

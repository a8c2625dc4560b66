/*
 * Tests what the child is shown or told when a script has stopped or its line was cleared. Both
 * tests play up to the programming stage, lay commands into the line and tap the play button. The
 * first then watches the place to which the hand points, the second the sentences that are spoken.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Coding.C0363;
using Tovana.Contents.Coding.C0463;
using Tovana.Contents.Coding.C0563;
using Tovana.Contents.Coding.C0662;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Programming.CodingAction;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Whoever has stopped a script in the middle isn't left alone with it.</summary>
public sealed class HaltedScriptTests
{
    /// <summary>
    /// Builds new lectures each time it is read.
    /// </summary>
    public static TheoryData<Lecture> Lectures => [new C0363Scene(), new C0463Scene(), new C0563Scene(), new C0662Scene()];

    [Theory]
    [MemberData(nameof(Lectures))]
    public void TheHandShowsHowItGoesOn(Lecture lecture)
    {
        using var run = LectureRun.Begin(lecture);
        var stage = run.PlayTo<ProgrammingPlayStage>();
        stage.Give(stage.answer);
        run.Game.Pass(1);
        // One button does it all: this tap starts the script, the next one halts it two seconds
        // later, and the last one lets it go on.
        run.Game.Tap(stage.playButton.Node);
        run.Game.Pass(2);
        run.Game.Tap(stage.playButton.Node);
        Assert.True(stage.IsPause);

        var hand = run.Game.Services.Get<HandMemory>();
        // Drops what the hand has shown so far, so that the way found below belongs to the halted
        // script.
        hand.Forget();
        // The way has to be a single place, less than 1 from the button; a way of several places
        // doesn't match.
        Assert.True(run.Game.StepUntil(() => hand.Way is [var place] && Vector3.Distance(place, stage.playButton.Node.Position) < 1, 15));
        run.Game.Tap(stage.playButton.Node);
        Assert.False(stage.IsPause);
        Assert.Empty(run.Failures);
    }

    /// <summary>The photo was offered with the first script. Whoever has cleared the line since then, and waits, is asked for the next one.</summary>
    [Fact]
    public void WhoeverBeginsAnewIsAskedForTheNextScript()
    {
        using var run = LectureRun.Begin(new C0463Scene());
        var heard = run.Listen();
        var stage = run.PlayTo<ProgrammingPlayStage>();
        stage.GiveLoose(stage.answer[0]);
        run.Game.Pass(1);
        run.Game.Tap(stage.playButton.Node);
        Assert.True(run.Game.StepUntil(() => IsAskedFor("photo"), 20));
        run.Game.Pass(9);

        // Besides the play button there has to be exactly one CodingButton, or Single throws. It
        // is the one that clears the line.
        run.Game.Tap(stage.codingUIPanel.Node.FindAll<CodingButton>().Single(button => button != stage.playButton).Node);
        // Cleared after the tap and before the waiting, so the photo sentence from before can't
        // spoil the last check.
        heard.Clear();
        Assert.True(run.Game.StepUntil(() => IsAskedFor("Put your ideas into the line"), 20), string.Join('\n', heard));
        run.Game.Pass(9);
        stage.GiveLoose(stage.answer[0]);
        Assert.True(run.Game.StepUntil(() => IsAskedFor("press the green button"), 30), string.Join('\n', heard));
        Assert.False(IsAskedFor("photo"));

        bool IsAskedFor(string words) => heard.Any(line => line.Contains(words, StringComparison.Ordinal));
    }
}

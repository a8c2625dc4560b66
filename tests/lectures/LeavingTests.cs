using System.Collections.Concurrent;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Children leave whenever they like: while friends talk, while something flies, and in the middle of a task.</summary>
public sealed class LeavingTests
{
    private const float SecondsInStage = 3, LongestChange = 5;

    private static readonly float[] s_moments = [0.5f, 2, 4, 8];

    /// <summary>However busy the computer is, no frame takes so long.</summary>
    private static readonly TimeSpan s_longestFrame = TimeSpan.FromMinutes(1);

    [Fact]
    public void EveryLectureCanBeLeftInEachOfItsStages()
    {
        var (faults, progress) = (new ConcurrentBag<string>(), new Progress("left again and again"));
        SideBySide.Play(Chosen.Lectures, lecture =>
        {
            var found = FaultOf(lecture);
            foreach (var fault in found)
                faults.Add($"{lecture.Code}: {fault}");
            progress.Tell(lecture, found);
        });
        Assert.True(faults.IsEmpty, string.Join('\n', faults.Order()));
    }

    private static string[] FaultOf(Lecture lecture)
    {
        var (run, moment, faults) = (new LectureRun(lecture, new() { FramesPerSecond = 30 }), "", Array.Empty<string>());
        var leaving = Task.Factory.StartNew(LeaveAgainAndAgain, TaskCreationOptions.LongRunning);
        // Nobody can stop a frame that never ends: its thread is lost, and all others go on.
        for (var frame = -1L; !leaving.Wait(s_longestFrame); frame = run.Game.Clock.Frame)
            if (frame == run.Game.Clock.Frame)
                return [$"The app stands still when it is left {moment}."];
        return faults;

        void LeaveAgainAndAgain()
        {
            // What can't be left by the X is left by closing the window.
            using (run)
            {
                using var here = run.Game.Enter();
                run.Open();
                foreach (var seconds in s_moments)
                {
                    moment = $"after {seconds} s";
                    Leave(seconds);
                }
                // From here on stages end that nobody has played: what they complain of is no fault.
                faults = [.. run.Failures];
                for (var stage = 1; SkipTo(run.Game, stage); stage++)
                {
                    moment = $"in stage {stage + 1}";
                    if (!Leave(SecondsInStage))
                        return;
                }
            }
        }

        bool Leave(float seconds)
        {
            run.Game.Pass(seconds);
            if (!CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.CloseButton))
                return false;
            run.Leave();
            run.OpenAgain();
            return true;
        }
    }

    /// <summary>Lets the stages before it pass unplayed; false when there is no such stage.</summary>
    private static bool SkipTo(Game game, int stage)
    {
        while (game.Scenes.Find<ShareData>() is { currentStageData: StageBase now } share)
        {
            if (now.StartIndex >= stage)
                return true;
            now.CompleteStage();
            if (!game.StepUntil(() => share.currentStageData != now, LongestChange))
                return false;
        }
        return false;
    }
}

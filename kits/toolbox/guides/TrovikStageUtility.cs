namespace Tovana.Modules.Common.Trovik;

using MindSet = MindSet.MindSet;

/// <summary>Shows a child what to do: when it hesitates, and when it has been wrong too often.</summary>
public static class TrovikStageUtility
{
    private const float GuideScale = 1.1f, DragSeconds = 0.7f;
    private const int FirstHelp = 6, FailsBetweenHelps = 3;

    /// <summary>The hand carries something there.</summary>
    public static Task DragGuideTask(LectureHandGuide? handGuide, Func<Vector3> from, Func<Vector3> to) =>
        Finished(HandGuideUtils.Drag(handGuide, from(), to(), DragSeconds));

    /// <summary>The hand taps.</summary>
    public static Task TouchGuideTask(LectureHandGuide? handGuide, Func<Vector3> start) => Finished(HandGuideUtils.Click(handGuide, start()));

    /// <summary>Takes everything that moves these back to its beginning.</summary>
    public static void Rewind(IEnumerable<Node> transforms)
    {
        foreach (var node in transforms)
            node.Game.Tweens.Rewind(node);
    }

    /// <summary>Lets things swell; the guide is for ending that early.</summary>
    public static Task GetStartScaleGuideTask(out ScaleGuide scaleGuide, params IEnumerable<Node> transforms) =>
        (scaleGuide = new ScaleGuide(transforms, GuideScale)).Start(CancellationToken.None);

    /// <summary>For an idle child: the things that are there at that moment swell.</summary>
    public static NoReactionGuide.GuideDelegate ScaleGuideItemsEvent(IEnumerable<Node> transforms) => token => new ScaleGuide(transforms, GuideScale).Start(token);

    /// <summary>For an idle child: somebody speaks to it.</summary>
    public static NoReactionGuide.GuideDelegate MindsetEvent(MindSet mindSet) => _ =>
    {
        mindSet.WhatAreYouDoingNow();
        return Task.CompletedTask;
    };

    /// <summary>Counts a wrong answer, and shows the way at the sixth, ninth and so on.</summary>
    public static void DoMathIncorrectGuide(MindSet mindSet, Func<Task>? handGuide)
    {
        mindSet.Fail();
        if (NeedsHelp(mindSet.FailCnt))
            handGuide?.Invoke().Forget();
    }

    /// <summary>The same by letting the right answers swell; null when it is not yet time for it.</summary>
    public static void DoMathIncorrectGuide(out ScaleGuide? scaleGuide, MindSet mindSet, params IEnumerable<Node> correctTransforms)
    {
        mindSet.Fail();
        scaleGuide = NeedsHelp(mindSet.FailCnt) ? new ScaleGuide(correctTransforms, GuideScale) : null;
        scaleGuide?.Start();
    }

    /// <summary>For a stage that counts by itself, with words of its own at every third wrong answer.</summary>
    public static void DoMathIncorrectGuide(int wrongCount, Action? callback, Func<Task>? handGuide)
    {
        if (wrongCount % FailsBetweenHelps != 0)
            return;
        callback?.Invoke();
        if (NeedsHelp(wrongCount))
            handGuide?.Invoke().Forget();
    }

    private static bool NeedsHelp(int fails) => fails >= FirstHelp && fails % FailsBetweenHelps == 0;

    private static Task Finished(LectureHandGuide? hand)
    {
        if (hand is null)
            FWDebug.LogError("hand guide is null.");
        return hand?.SequenceToUniTask(CancellationToken.None) ?? Task.CompletedTask;
    }
}

namespace Tovana.Modules.Common.Trovik;

using MindSet = MindSet.MindSet;

/// <summary>Shows a child who hesitates what to do.</summary>
public static class TrovikStageUtility
{
    private const float GuideScale = 1.1f, DragSeconds = 0.7f;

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

    private static Task Finished(LectureHandGuide? hand)
    {
        if (hand is null)
            FWDebug.LogError("hand guide is null.");
        return hand?.SequenceToUniTask(CancellationToken.None) ?? Task.CompletedTask;
    }
}

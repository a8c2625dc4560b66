namespace Tovana.Common.Extensions;

/// <summary>What lectures do with a figure, wherever it stands.</summary>
public static class SpineControllerExtension
{
    public static bool IsPlayingAnimation(this ISpineController controller, string animationName, int trackIndex = 0) =>
        controller.AnimationState.ExIsPlayingAnimation(animationName, trackIndex);

    public static bool TryGetCurrentTrackEntry(this ISpineController controller, out TrackEntry? entry, int trackIndex = 0) =>
        controller.AnimationState.ExTryGetCurrentTrackEntry(out entry, trackIndex);

    /// <summary>Lets the figure look to the other side.</summary>
    public static void SetFlip(this ISpineController controller, bool flip) => controller.Skeleton.ScaleX = flip ? -1 : 1;

    public static void SetSkin(this ISpineController controller, string skinName)
    {
        controller.Skeleton.SetSkin(skinName);
        controller.Skeleton.SetSlotsToSetupPose();
    }

    public static void SetTimeScale(this ISpineController controller, float timeScale) => controller.AnimationState.TimeScale = timeScale;

    public static void Pause(this ISpineController controller, bool pause) => controller.SetTimeScale(pause ? 0 : 1);

    public static void SetAlpha(this ISpineController controller, float alpha) => controller.Colored().ExSetAlpha(alpha);

    public static Tween FadeSkeleton(this ISpineController controller, float endAlpha, float duration) => controller.Colored().FadeTo(endAlpha, duration);

    /// <summary>Queues one of the animations: by their weights if each has one, else any.</summary>
    public static TrackEntry AddRandomAnimation(
        this ISpineController controller, IReadOnlyList<string> animationNames, IReadOnlyList<float>? probabilities = null, int trackIndex = 0, float delay = 0)
    {
        var name = probabilities?.Count == animationNames.Count
            ? animationNames[RandomUtil.ChooseWithProbabilities(probabilities)]
            : animationNames.ExPick();
        return controller.AnimationState.Add(trackIndex, name, delay: delay);
    }

    /// <summary>Plays one of the animations after another, for ever.</summary>
    public static TrackEntry AddRandomAnimationLoop(
        this ISpineController controller, IReadOnlyList<string> animationNames, IReadOnlyList<float>? probabilities = null, int trackIndex = 0, float delay = 0)
    {
        var entry = controller.AddRandomAnimation(animationNames, probabilities, trackIndex, delay);
        // On an empty track it has begun already.
        if (controller.AnimationState.Current(trackIndex) == entry)
            GoOn();
        else
            entry.Start += _ => GoOn();
        return entry;

        void GoOn() => controller.AddRandomAnimationLoop(animationNames, probabilities, trackIndex);
    }

    /// <summary>Shows at once what the animations say, without waiting for the next frame.</summary>
    public static void SetToSetupPose(this ISpineController controller) => controller.AnimationState.Apply();

    private static IColored Colored(this ISpineController controller) => controller.SkeletonGraphic is { } graphic ? graphic : controller.Skeleton;
}

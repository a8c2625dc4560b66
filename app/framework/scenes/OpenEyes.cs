namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Whoever blinks spoils a photo.</summary>
public static class OpenEyes
{
    private const float LongestBlink = 0.6f;

    /// <summary>Ends as soon as nobody below this node has its eyes shut. Whoever sleeps isn't waited for.</summary>
    public static async Task NobodyBlinks(this Node scene, CancellationToken token)
    {
        var patience = LongestBlink;
        while (patience > 0 && scene.FindAll<SkeletonRenderer>(Among.Active).Any(static figure => figure.Skeleton.FindSlot("eyes")?.Attachment?.Name == "closed"))
        {
            await Wait.NextFrame(token);
            patience -= scene.Game.Clock.Step;
        }
    }
}

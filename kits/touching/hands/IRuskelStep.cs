namespace Tovana.Modules.Common.Ruskel;

/// <summary>A step of a lecture, as the hand sees it that shows what to do in it.</summary>
public interface IRuskelStep
{
    SceneEvent onShowCompleted { get; }
    SceneEvent onHideCompleted { get; }

    /// <summary>Called when the child hesitates.</summary>
    Action? onWhatAreYouDoingNow { get; set; }
}

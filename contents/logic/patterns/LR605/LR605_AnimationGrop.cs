namespace Tovana.Contents.Logic.LR605;

/// <summary>What belongs above, and shows it in a little scene.</summary>
public abstract class LR605_AnimationGrop : Component
{
    /// <summary>Ends when it is where it belongs.</summary>
    public abstract Task StageStartAnimation();

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}

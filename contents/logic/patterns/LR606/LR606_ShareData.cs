namespace Tovana.Contents.Logic.LR606;

/// <summary>The houses that stand side by side: one to begin with, one for each stage, and one to end with.</summary>
public sealed class LR606_ShareData : ShareData
{
    public Node IntroRoot = null!, EndRoot = null!, BGRoot = null!;

    /// <summary>Goes to a house, where 0 is the first one; in no time when the duration is 0.</summary>
    public Task BGChange(float Duration, int BGNumber) =>
        BGRoot.MoveLocalXTo(-BGNumber * Backdrop.Width, Duration).Finished(Lifetime.Token);
}

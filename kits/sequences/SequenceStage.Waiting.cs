namespace Tovana.Modules.Common.Sequences;

/// <content>Who waits together with the child.</content>
public abstract partial class SequenceStage<TShare>
{
    /// <summary>Lets somebody sigh, and look about.</summary>
    /// <param name="sighs">Effects, not lines.</param>
    /// <param name="then">What the friend does otherwise.</param>
    protected Task Sigh(SkeletonRenderer friend, IReadOnlyList<string> sighs, string then = "idle") => sighs.Count == 0 ? Task.CompletedTask : Sigh(() =>
    {
        SoundLoader.PlaySfxFromKey(sighs.ExPick());
        friend.State.PlayOnce("curious", then);
    });
}

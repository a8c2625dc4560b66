namespace Tovana.Modules.Common.Sequences;

/// <content>Who waits together with the child.</content>
public abstract partial class SequenceStage<TShare>
{
    private const float SecondsToSigh = 9;

    /// <summary>Lets somebody be heard now and then while the child may choose, but never into what is said.</summary>
    /// <param name="sighs">Effects, not lines.</param>
    /// <param name="then">What the friend does otherwise.</param>
    protected async Task Sigh(SkeletonRenderer friend, IReadOnlyList<string> sighs, string then = "idle")
    {
        while (sighs.Count > 0)
        {
            await Pause(SecondsToSigh);
            if (!Interact!.CanInteractAndNotInteracting || SoundManager.Instance.IsPlayingNar)
                continue;
            SoundLoader.PlaySfxFromKey(sighs.ExPick());
            friend.State.PlayOnce("curious", then);
        }
    }
}

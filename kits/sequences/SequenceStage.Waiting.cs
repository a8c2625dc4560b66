namespace Tovana.Modules.Common.Sequences;

/// <content>Who waits together with the child.</content>
public abstract partial class SequenceStage<TShare>
{
    /// <summary>Lets somebody sigh, and look about; of several sighs never the same twice in a row.</summary>
    /// <param name="sighs">Effects, not lines.</param>
    /// <param name="then">What the friend does otherwise.</param>
    /// <param name="poses">What the friend does with each of them; without any it looks about.</param>
    protected Task Sigh(SkeletonRenderer friend, IReadOnlyList<string> sighs, string then = "idle", params string[] poses)
    {
        var last = -1;
        return sighs.Count == 0 ? Task.CompletedTask : Sigh(() =>
        {
            last = sighs.Count == 1 ? 0 : Enumerable.Range(0, sighs.Count).Where(sigh => sigh != last).ToArray().ExPick();
            SoundLoader.PlaySfxFromKey(sighs[last]);
            friend.State.PlayOnce(poses.Length == 0 ? "curious" : poses[last % poses.Length], then);
        });
    }
}

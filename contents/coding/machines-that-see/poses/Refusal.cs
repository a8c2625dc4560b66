namespace Tovana.Contents.Coding.Poses;

/// <summary>Friends are surprised: the child may not be seen. It hears that, and the tick leads on.</summary>
public sealed class Refusal : Component, IKnowsNextMoves
{
    private StageBase _stage = null!;

    /// <param name="line">The key of what tells it, and what the tick does.</param>
    public static async Task Tell(StageBase stage, string line, CancellationToken token, params IReadOnlyList<SkeletonRenderer> friends)
    {
        foreach (var friend in friends)
            friend.State.PlayOnce("surprise");
        var refusal = stage.Node.Add<Refusal>(own => own._stage = stage);
        stage.GiveTask(line);
        await stage.UntilDone(line, token);
        refusal.Destroy();
        SoundLoader.StopNarration();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _stage.Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];
}

namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Moves a thing to a place, or by a way.</summary>
/// <param name="target">The thing.</param>
/// <param name="to">The place; the way from where it is then, when it is relative and takes time.</param>
/// <param name="duration">0 for at once.</param>
public sealed class UlviWorkMovePosition(Node target, Vector3 to, float duration = 0) : UlviWork
{
    /// <summary>Whether the place counts from the thing's parent, instead of the world.</summary>
    public bool Local { get; init; }

    public bool Relative { get; init; }

    /// <summary>Whether the duration is a speed, in units a second.</summary>
    public bool SpeedBased { get; init; }

    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        var move = Local ? target.MoveLocalTo(to, duration) : target.MoveTo(to, duration);
        if (Relative && duration > 0)
            move.Relative();
        if (SpeedBased)
            move.AsSpeed();
        if (duration > 0)
            return EndOf(move, token);
        move.Complete();
        return Task.CompletedTask;
    }
}

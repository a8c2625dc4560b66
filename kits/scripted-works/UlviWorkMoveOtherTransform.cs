namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Moves a thing to where another one is, and turns it as that is turned.</summary>
public sealed class UlviWorkMoveOtherTransform(Node target, Node to, float duration = 0) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (duration <= 0)
        {
            (target.Position, target.LocalRotation) = (to.Position, to.LocalRotation);
            return Task.CompletedTask;
        }
        target.TurnLocalTo(to.LocalAngles, duration);
        return EndOf(target.MoveTo(to.Position, duration), token);
    }
}

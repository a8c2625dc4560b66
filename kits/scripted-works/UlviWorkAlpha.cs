namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Lets a picture or figure fade.</summary>
/// <param name="target">The thing.</param>
/// <param name="alpha">From 0, unseen, to 1.</param>
/// <param name="duration">0 for at once.</param>
/// <param name="waitOnEnd">Whether the next work comes after that.</param>
public sealed class UlviWorkAlpha(Node target, float alpha, float duration = 0, bool waitOnEnd = false) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (duration <= 0)
        {
            target.ExSetAlpha(alpha);
            return Task.CompletedTask;
        }
        var fading = target.ExFadeTo(alpha, duration);
        return waitOnEnd ? EndOf(fading, token) : Task.CompletedTask;
    }
}

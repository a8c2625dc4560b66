namespace Tovana.Modules.Common.Trovik;

/// <summary>A way to come, to go or to draw attention. One director can be used for many things.</summary>
public abstract class Director
{
    /// <summary>Ends when all has been shown. Cancelled, or when the thing is gone, whatever stands after it doesn't happen.</summary>
    public abstract Task DirectAsync(Node thing, CancellationToken token = default);

    /// <summary>The same without waiting for it.</summary>
    public void Direct(Node thing, CancellationToken token = default) => DirectAsync(thing, token).Forget();

    protected static async Task Show(Tween tween, Node thing, CancellationToken token)
    {
        using var run = CancellationTokenSource.CreateLinkedTokenSource(thing.Lifetime.Token, token);
        await tween.Finished(run.Token);
    }
}

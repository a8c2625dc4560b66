namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets a director show the same again and again, until it is stopped or the thing is gone.</summary>
/// <param name="delay">Seconds before the first pause.</param>
public sealed class RepeatDirector(Director director, float intervalSeconds, float delay = 0)
{
    private CancellationTokenSource? _run;
    private Node? _target;

    public void Direct(Node thing)
    {
        Stop();
        _target = thing;
        _run = CancellationTokenSource.CreateLinkedTokenSource(thing.Lifetime.Token);
        Run(thing, _run.Token).Forget();
    }

    /// <summary>The thing is as before at once.</summary>
    public void Stop() => CancellationTokenUtils.ClearTokenSource(ref _run);

    /// <summary>Begins anew with the thing that it showed last.</summary>
    public void Redirect()
    {
        if (_target.Alive())
            Direct(_target);
    }

    private async Task Run(Node thing, CancellationToken token)
    {
        await Wait.Seconds(delay, token);
        while (true)
        {
            await Wait.Seconds(intervalSeconds, token);
            director.Direct(thing, token);
        }
    }
}

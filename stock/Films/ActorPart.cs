namespace Tovana.Stock;

/// <summary>An actor's figure in one showing of a film.</summary>
internal sealed class ActorPart(SkeletonRenderer figure)
{
    private Tween? _way;
    private (string Act, string Then)? _next;

    public SkeletonRenderer Figure => figure;

    /// <summary>Does something once, and then something else again and again. Whoever is on the way gets there first.</summary>
    public void Play(string act, string then)
    {
        if (_way is { IsActive: true })
        {
            _next = (act, then);
            return;
        }
        var entry = figure.State.Set(0, act, loop: act == then);
        // Whoever sleeps when the film begins doesn't lie down first.
        if (figure.Game.Clock.Time == 0)
            entry.MixDuration = 0;
        if (act != then)
            figure.State.Add(0, then, loop: true);
    }

    /// <summary>Goes to a place, looking where it goes.</summary>
    public void Travel(Vector2 to, Gait gait) => (_way, _next) = (figure.SetOff(figure.Node.Parent!.ToWorld(new(to, 0)), gait).OnComplete(Arrive), null);

    private void Arrive()
    {
        _way = null;
        figure.Skeleton.ScaleX = 1;
        var (act, then) = _next ?? ("idle", "idle");
        Play(act, then);
    }
}

namespace Tovana.Engine;

/// <summary>
/// Shows the way that its node has come, from where it fades to where the node is.
/// What it has left in the world stays there, also when the node gets another parent.
/// </summary>
public sealed class TrailRenderer : RibbonRenderer
{
    private const float Step = 4;

    private readonly List<double> _births = [];
    private Vector3? _last;

    /// <summary>How long each piece of the way shows, in seconds.</summary>
    public float Time { get; set; } = 1;

    /// <summary>Off, it leaves no more marks; those that are there fade.</summary>
    public bool IsEmitting { get; set; } = true;

    /// <summary>How many points it has; 0 once it has faded.</summary>
    public int Count => _births.Count;

    /// <summary>Wipes out all marks and begins a new way where the node is.</summary>
    public void Clear()
    {
        Forget(Count);
        _last = null;
    }

    protected override void OnStart()
    {
        // A copy begins a way of its own.
        ChangePoints().Clear();
        Mark();
    }

    protected override void OnLateUpdate()
    {
        var gone = 0;
        while (gone < Count && _births[gone] <= Game.Clock.Time - Time)
            gone++;
        if (gone > 0)
            Forget(gone);
        Mark();
    }

    private void Forget(int count)
    {
        ChangePoints().RemoveRange(0, count);
        _births.RemoveRange(0, count);
    }

    /// <summary>Leaves a mark when the node has come far enough since the last one.</summary>
    private void Mark()
    {
        var place = Node.Position;
        if (!IsEmitting || (_last is { } last && Vector3.Distance(last, place) < Step))
            return;
        _last = place;
        ChangePoints().Add(place);
        _births.Add(Game.Clock.Time);
    }
}

using nkast.Aether.Physics2D.Dynamics;
using Metres = nkast.Aether.Physics2D.Common.Vector2;

namespace Tovana.Engine;

/// <summary>Moves the bodies that are free: balls in a box, blocks that are piled up. Whatever else is solid stands in their way.</summary>
internal sealed class FreeBodies(List<Collider> colliders)
{
    private readonly List<Body> _running = [];
    private readonly List<FreeBody> _free = [];
    private readonly List<Obstacle> _obstacles = [];
    private readonly List<(Body Body, Knock Knock)> _knocks = [];

    /// <summary>Lasts as long as anything is free, so that the next lecture finds nothing of this one.</summary>
    private World? _world;

    private bool _hasGone;

    public void Set(Body body, bool isRunning)
    {
        if (isRunning)
        {
            _running.Add(body);
            return;
        }
        _running.Remove(body);
        LetGo();
    }

    /// <summary>Forgets at once what is over: there may be no next step.</summary>
    public void LetGo()
    {
        _hasGone |= _free.RemoveAll(static body => body.LeaveWhenOver()) + _obstacles.RemoveAll(static obstacle => obstacle.LeaveWhenOver()) > 0;
        if (_free.Count > 0)
            return;
        _world = null;
        _obstacles.Clear();
    }

    public void Run(float seconds)
    {
        if (!Collect())
            return;
        var hasChanged = false;
        foreach (var obstacle in _obstacles)
            hasChanged |= obstacle.Follow(seconds);
        foreach (var body in _free)
            body.Follow(wakes: hasChanged);
        _world!.Step(seconds);
        foreach (var body in _free)
            body.Lead();
        TellKnocks();
    }

    /// <summary>Brings together what is free and what is in the way now; nothing when nothing is free.</summary>
    private bool Collect()
    {
        LetGo();
        foreach (var body in _running)
            if (body.IsFree && !_free.Exists(known => known.Body == body) && SolidColliders(body) is { Length: > 0 } parts)
                _free.Add(new(_world ??= new World(Metres.Zero), body, parts, _knocks));
        if (_free.Count == 0)
            return false;
        foreach (var collider in colliders)
            if (Obstacle.Is(collider) && !_obstacles.Exists(known => known.Collider == collider))
                _obstacles.Add(new(_world!, collider));
        // Whatever lay on it falls now.
        if (_hasGone)
            _free.ForEach(static body => body.Wake());
        _hasGone = false;
        return true;
    }

    private Collider[] SolidColliders(Body body) => [.. colliders.Where(collider => !collider.IsTrigger && collider.Body == body)];

    /// <summary>Only now, since whoever hears of it may take things away.</summary>
    private void TellKnocks()
    {
        foreach (var (body, knock) in _knocks.ToArray())
            if (body.IsRunning && knock.Other.IsRunning)
                body.Tell(knock);
        _knocks.Clear();
    }
}

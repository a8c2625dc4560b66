namespace Tovana.Contents.Math.MN614.Scripts;

/// <summary>Walks on the road only: along it to where the child leads him.</summary>
public sealed class MN614_Vezez : Component, IPointerDown, IPointerUp, IOpenFor
{
    private const float Slack = 60, OffRoad = 150, FingerStep = 40, Arrived = 4, SecondsBetweenSteps = 0.24f, Strolling = 340;

    /// <summary>Units in a second.</summary>
    public float moveSpeed = 600;

    public Track road = null!;

    /// <summary>How far along the road he may be led, from here to there.</summary>
    public float first, last;

    private SkeletonRenderer _figure = null!;
    private Track _back = null!;
    private Vector3 _grip, _finger;
    private float _target, _taken, _led, _sinceStep;
    private bool _isDragging;

    /// <summary>Told when the child takes him by the hand.</summary>
    public event Action? OnDragStart;

    /// <summary>Told when the child lets go far from the road, where he can't come after it.</summary>
    public event Action? OnLeaveRoad;

    /// <summary>How far along the road he is.</summary>
    public float Way { get; private set; }

    /// <summary>Whether he walks.</summary>
    public bool IsOnTheWay => _figure.State.Current() is { } now && (now.Is("walk") || now.Is("run"));

    private Interact? Gate => Interact.Above(Node);

    private Vector3 Finger => Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position);

    /// <summary>Where the road is that far from its beginning, in the world.</summary>
    public Vector3 PlaceAt(float way) => Node.Parent!.ToWorld(road.At(way).Place);

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && Gate is { CanInteract: true };

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_isDragging || Gate is not { CanInteract: true } gate)
            return;
        _isDragging = true;
        (_grip, _taken, _led, _finger) = (Node.Position - Finger, Way, Way, Node.LocalPosition);
        gate.AddInteractionCount();
        gate.ClickInteraction();
        OnDragStart?.Invoke();
    }

    /// <summary>He only walks as long as he is led.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isDragging)
            return;
        Stop();
        if (MathF.Abs(Way - _taken) < Slack)
            Gate?.Stray();
        if (Vector3.Distance(road.At(_led).Place, _finger) > OffRoad)
            OnLeaveRoad?.Invoke();
    }

    /// <summary>Stands still at once.</summary>
    public void Stop()
    {
        EndDrag();
        _target = Way;
        Idle();
    }

    /// <summary>Walks there by himself.</summary>
    public async Task WalkTo(float way, CancellationToken token)
    {
        _target = way;
        await Wait.While(() => MathF.Abs(_target - Way) > Arrived, token);
    }

    /// <summary>Plays something once, unless he walks.</summary>
    public void Play(string animation) => _figure.State.PlayOnce(animation);

    protected override void OnCreate() => (_figure, _back) = (Node.Get<SkeletonRenderer>()!, road.Back());

    protected override void OnDisable() => EndDrag();

    protected override void OnUpdate()
    {
        if (_isDragging)
        {
            // Some lead him with the finger on the road, some with the finger where they took hold of him. Where both are on the road, the farther one counts.
            var (finger, held) = (Node.Parent!.ToLocal(Finger), Node.Parent!.ToLocal(Finger + _grip));
            Follow(IsOnRoad(finger) && (!IsOnRoad(held) || Nearest(finger) > Nearest(held)) ? finger : held);
        }
        var step = System.Math.Clamp(_target - Way, -moveSpeed * Game.Clock.Step, moveSpeed * Game.Clock.Step);
        if (MathF.Abs(_target - Way) <= Arrived)
        {
            if (IsOnTheWay)
                Idle();
            return;
        }
        Way += step;
        var (place, heading) = road.At(Way);
        Node.LocalPosition = place;
        if (MathF.Abs(heading.X) > 0.5f)
            _figure.Skeleton.ScaleX = heading.X * step < 0 ? -1 : 1;
        if (!IsOnTheWay)
            _figure.State.Set(0, moveSpeed > Strolling ? "run" : "walk", loop: true);
        Sound();
    }

    /// <summary>The finger may be bends ahead of him: he comes after it along the road, wherever the road is near to it.</summary>
    private void Follow(Vector3 finger)
    {
        var (start, steps) = (_finger, MathF.Max(1, MathF.Ceiling(Vector3.Distance(_finger, finger) / FingerStep)));
        for (var step = 1; step <= steps; step++)
            _led = Nearest(Vector3.Lerp(start, finger, step / steps));
        (_finger, _target) = (finger, System.Math.Clamp(_led, first, last));
    }

    private bool IsOnRoad(Vector3 place) => Vector3.Distance(road.At(Nearest(place)).Place, place) < Slack / 2;

    /// <summary>Forward or back from where the finger was, whatever leads nearer to it.</summary>
    private float Nearest(Vector3 place)
    {
        var (ahead, behind) = (road.SlideTo(place, _led, Slack), road.Length - _back.SlideTo(place, road.Length - _led, Slack));
        return Vector3.Distance(road.At(ahead).Place, place) <= Vector3.Distance(road.At(behind).Place, place) ? ahead : behind;
    }

    private void Sound()
    {
        _sinceStep += Game.Clock.Step;
        if (_sinceStep < SecondsBetweenSteps)
            return;
        _sinceStep = 0;
        SoundLoader.PlaySfxFromKey(MN614_SoundKey.footStep);
    }

    private void Idle() => _figure.State.Set(0, "idle", loop: true);

    private void EndDrag()
    {
        if (!_isDragging)
            return;
        _isDragging = false;
        Gate?.RemoveInteractionCount();
    }
}

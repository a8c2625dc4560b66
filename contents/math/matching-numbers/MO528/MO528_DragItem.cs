namespace Tovana.Contents.Math.MO528.Scripts;

/// <summary>Carries the traveller along with the finger, and tells over which dots it comes and where it rests.</summary>
public sealed class MO528_DragItem : DragObject
{
    private const float RestSeconds = 0.5f, Tremble = 5, Step = 30;

    private Vector3 _restPlace;
    private float _rest;

    public MO528_ClickItem[] dots = [];

    /// <summary>Told of a dot that the child reaches, however fast it is.</summary>
    public event Action<MO528_ClickItem>? triggerEnterOn;

    /// <summary>Told of a dot on which the child stays for a while.</summary>
    public event Action<MO528_ClickItem>? triggerStayOn;

    /// <summary>The dot below it, if any.</summary>
    public MO528_ClickItem? Below { get; private set; }

    /// <summary>Ends a drag; for the next one the child has to lift its finger.</summary>
    public void LetGo()
    {
        if (IsDragging)
            (Enabled, Enabled) = (false, true);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        Below = At(Node.Position);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var start = Node.Position;
        base.OnDragContents(pointer);
        var (end, steps) = (Node.Position, System.Math.Max(1, (int)MathF.Ceiling(Vector3.Distance(start, Node.Position) / Step)));
        for (var i = 1; i <= steps && IsDragging; i++)
        {
            var below = At(Vector3.Lerp(start, end, (float)i / steps));
            if (below == Below)
                continue;
            (Below, _rest) = (below, 0);
            if (below is not null)
                triggerEnterOn?.Invoke(below);
        }
    }

    protected override void OnUpdate()
    {
        if (!IsDragging || Below is not { } below)
            return;
        if (Vector3.Distance(Node.Position, _restPlace) > Tremble)
            (_restPlace, _rest) = (Node.Position, 0);
        else if ((_rest += Game.Clock.Step) >= RestSeconds)
        {
            _rest = 0;
            triggerStayOn?.Invoke(below);
        }
    }

    private MO528_ClickItem? At(Vector3 place) => Array.Find(dots, dot => dot.Node.Get<Collider>()!.Contains(new(place.X, place.Y)));
}

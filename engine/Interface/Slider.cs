namespace Tovana.Engine;

/// <summary>Chooses a value by a handle on a line. It follows the finger from the first touch on.</summary>
public sealed class Slider : Control, IDisposable, IDrag
{
    private readonly Subject<float> _changes = new();
    [Setting] private float _value;
    private Vector2 _grip;

    public Slider() => GivesWay = false;

    public float Min
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = 1;

    public bool WholeNumbers { get; set; }
    public bool IsVertical { get; set; }

    /// <summary>Stands where the value is, on the way that its parent gives it.</summary>
    public UiRect? Handle { get; set; }

    /// <summary>Reaches from the start to the value.</summary>
    public UiRect? Filled { get; set; }

    public float Value { get => _value; set => Set(value, isTold: true); }

    /// <summary>Tells of each change, also when code sets the value.</summary>
    public Observable<float> Changes => _changes;

    public void SetSilently(float value) => Set(value, isTold: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        // A handle that is taken at its edge does not jump under the finger.
        var inHandle = Handle?.Node.ToLocal(pointer.WorldPosition).AsVector2() ?? default;
        _grip = Handle is not null && Handle.Rect.Contains(inHandle) ? inHandle - Handle.Rect.Center : Vector2.Zero;
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void Dispose() => _changes.Dispose();

    protected override void OnCreate() => Show();

    private void Follow(PointerEvent pointer)
    {
        if (!IsOpen)
            return;
        var way = Handle?.Node.Parent?.Rect ?? Rect;
        var line = way.Rect;
        var at = way.Node.ToLocal(pointer.WorldPosition).AsVector2() - _grip;
        var share = IsVertical ? (at.Y - line.Bottom) / line.Height : (at.X - line.Left) / line.Width;
        Value = Min + ((Max - Min) * Math.Clamp(share, 0, 1));
    }

    private void Set(float value, bool isTold)
    {
        value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Max);
        if (value == _value)
            return;
        _value = value;
        Show();
        if (isTold)
            _changes.OnNext(value);
    }

    private void Show()
    {
        var share = Max > Min ? (_value - Min) / (Max - Min) : 0;
        var end = IsVertical ? new Vector2(0.5f, share) : new Vector2(share, 0.5f);
        if (Handle is not null)
            (Handle.AnchorMin, Handle.AnchorMax) = (end, end);
        if (Filled is not null)
            Filled.AnchorMax = IsVertical ? new Vector2(1, share) : new Vector2(share, 1);
    }
}

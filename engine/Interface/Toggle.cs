namespace Tovana.Engine;

/// <summary>A switch that is on or off; in a group, one at most is on.</summary>
public sealed class Toggle : Control, IDisposable, IPointerClick
{
    private readonly Subject<bool> _changes = new();
    [Setting] private bool _isOn;
    private ToggleGroup? _group;

    /// <summary>Shows only while it is on.</summary>
    public Graphic? Mark { get; set; }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Toggles.Remove(this);
            _group = value;
            _group?.Toggles.Add(this);
        }
    }

    public bool IsOn { get => _isOn; set => Set(value, isTold: true); }

    /// <summary>What the scene has bound to it.</summary>
    public SceneEvent<bool> Changed { get; } = new();

    /// <summary>Tells of each change.</summary>
    public Observable<bool> Changes => _changes;

    public void SetSilently(bool isOn) => Set(isOn, isTold: false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen)
            IsOn = !IsOn;
    }

    public void Dispose() => _changes.Dispose();

    protected override void OnCreate() => Show();

    protected override void OnDestroy() => Group = null;

    private void Set(bool isOn, bool isTold)
    {
        if (_isOn == isOn || (!isOn && isTold && _group is { AllowsNone: false }))
            return;
        _isOn = isOn;
        Show();
        if (isOn)
            _group?.SwitchOthersOff(this, isTold);
        if (!isTold)
            return;
        _changes.OnNext(isOn);
        Changed.Raise(isOn);
    }

    private void Show()
    {
        if (Mark is not null)
            Mark.Enabled = _isOn;
    }

    internal void SwitchOff(bool isTold)
    {
        if (!_isOn)
            return;
        _isOn = false;
        Show();
        if (!isTold)
            return;
        _changes.OnNext(false);
        Changed.Raise(false);
    }
}

namespace Tovana.Engine;

/// <summary>A switch that is on or off; in a group, one at most is on.</summary>
public sealed class Toggle : Control, IDisposable, IPointerClick
{
    private readonly Subject<bool> _changes = new();
    [Setting] private bool _isOn;
    [Setting] private ToggleGroup? _group;

    /// <summary>Shows only while it is on.</summary>
    public Node? Mark { get; set; }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Toggles.Remove(this);
            _group = value;
            _group?.Join(this);
        }
    }

    /// <summary>Setting it is told, also by those in the group that go off for it.</summary>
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

    /// <summary>Changes whatever the group says: it has just switched another one on.</summary>
    internal void Switch(bool isOn, bool isTold)
    {
        if (_isOn == isOn)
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

    protected override void OnCreate()
    {
        // A copy knows its group, but the group does not know the copy yet.
        _group?.Join(this);
        Show();
    }

    protected override void OnDestroy() => Group = null;

    private void Set(bool isOn, bool isTold)
    {
        if (isOn || _group is not { AllowsNone: false })
            Switch(isOn, isTold);
    }

    private void Show()
    {
        if (Mark.Alive())
            Mark.IsSwitchedOn = _isOn;
    }
}

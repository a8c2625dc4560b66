namespace Tovana.Engine;

/// <summary>Shows the chosen one of several entries, and all of them when it is pressed.</summary>
public sealed class Dropdown : Control, IPointerClick, IDisposable
{
    private readonly Subject<int> _changes = new();
    private readonly List<Node> _entries = [];
    [Setting] private int _value = -1;

    /// <summary>The sleeping entry of which each option gets a copy.</summary>
    public Node Template { get; set; } = null!;

    /// <summary>Holds the entries, and shows only while one chooses.</summary>
    public Node List { get; set; } = null!;

    /// <summary>Writes an option on its entry, and the chosen one on the dropdown itself.</summary>
    public Action<Node, string> Write { get; set; } = static (_, _) => { };

    public List<string> Options { get; set; } = [];

    /// <summary>The chosen option, or -1.</summary>
    public int Value { get => _value; set => Set(value, isTold: true); }

    /// <summary>Tells of each change.</summary>
    public Observable<int> Changes => _changes;

    public bool IsListOpen => List.IsSwitchedOn;

    public void SetSilently(int value) => Set(value, isTold: false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsOpen)
            return;
        if (IsListOpen)
            Close();
        else
            Open();
    }

    public void Open()
    {
        Close();
        for (var i = 0; i < Options.Count; i++)
        {
            var index = i;
            var entry = Template.Copy(Template.Parent);
            Write(entry, Options[i]);
            entry.IsSwitchedOn = true;
            entry.GetOrAdd<Button>().Clicks.Subscribe(_ => Choose(index)).AddTo(entry);
            _entries.Add(entry);
        }
        List.IsSwitchedOn = true;
    }

    public void Close()
    {
        foreach (var entry in _entries)
            entry.Destroy();
        _entries.Clear();
        List.IsSwitchedOn = false;
    }

    public void Dispose() => _changes.Dispose();

    protected override void OnCreate() => Show();

    private void Choose(int index)
    {
        Close();
        Value = index;
    }

    private void Set(int value, bool isTold)
    {
        value = Math.Clamp(value, -1, Options.Count - 1);
        if (value == _value)
            return;
        _value = value;
        Show();
        if (isTold)
            _changes.OnNext(value);
    }

    private void Show() => Write(Node, _value >= 0 && _value < Options.Count ? Options[_value] : "");
}

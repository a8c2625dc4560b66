namespace Tovana.Engine;

/// <summary>Shows the chosen one of several entries, and all of them, over everything else, when it is pressed.</summary>
public sealed class Dropdown : Control, IPointerClick, IDisposable
{
    private readonly Subject<int> _changes = new();
    private readonly Subject<bool> _openings = new();
    private readonly List<Node> _entries = [];
    [Setting] private int _value = -1;
    private Node? _curtain;

    /// <summary>The sleeping entry of which each option gets a copy.</summary>
    public Node Template { get; set; } = null!;

    /// <summary>Holds the entries, and shows only while one chooses.</summary>
    public Node List { get; set; } = null!;

    /// <summary>Writes an option on its entry, and the chosen one on the dropdown itself.</summary>
    public Action<Node, string> Write { get; set; } = static (_, _) => { };

    /// <summary>What one can choose from. Where there are fewer than before, the last one counts as chosen.</summary>
    public List<string> Options
    {
        get;
        set
        {
            field = value;
            if (IsCreated)
                SetSilently(Value);
        }
    } = [];

    /// <summary>The chosen option, or -1.</summary>
    public int Value { get => _value; set => Set(value, isTold: true); }

    /// <summary>Tells of each change.</summary>
    public Observable<int> Changes => _changes;

    /// <summary>Tells when the list opens and when it closes.</summary>
    public Observable<bool> Openings => _openings;

    public bool IsListOpen => _curtain is not null;

    /// <summary>The entries of the open list, in the order of the options.</summary>
    public IReadOnlyList<Node> Entries => _entries;

    public void SetSilently(int value) => Set(value, isTold: false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen)
            Open();
    }

    public void Open()
    {
        if (IsListOpen)
            return;
        for (var i = 0; i < Options.Count; i++)
        {
            var index = i;
            var entry = Template.Copy(Template.Parent);
            Write(entry, Options[i]);
            entry.IsSwitchedOn = true;
            entry.GetOrAdd<Button>().Clicks.Subscribe(_ => Choose(index)).AddTo(entry);
            _entries.Add(entry);
        }
        // A touch anywhere else closes the list.
        var canvas = Node.FindAbove<Canvas>()!.Root;
        var curtain = canvas.Panel(Color.Clear, name: "Curtain").Fill();
        curtain.Button(Close).GivesWay = false;
        _curtain = curtain.Node;
        Raise(_curtain, canvas, 1);
        Raise(List, canvas, 2);
        List.IsSwitchedOn = true;
        _openings.OnNext(true);
        KeepOn(canvas);
    }

    public void Close()
    {
        if (!IsListOpen)
            return;
        foreach (var entry in _entries)
            entry.Destroy();
        _entries.Clear();
        _curtain?.Destroy();
        _curtain = null;
        if (List.Alive())
            List.IsSwitchedOn = false;
        _openings.OnNext(false);
    }

    public void Dispose()
    {
        _changes.Dispose();
        _openings.Dispose();
    }

    protected override void OnCreate() => Show();

    protected override void OnDisable() => Close();

    private static void Raise(Node node, Canvas above, int by)
    {
        var own = node.GetOrAdd<Canvas>();
        (own.SortingLayer, own.SortingOrder) = (above.SortingLayer, above.SortingOrder + by);
        node.GetOrAdd<CanvasCaster>();
    }

    /// <summary>A list that would hang over the lower edge opens upwards instead.</summary>
    private void KeepOn(Canvas canvas)
    {
        Game.Layout.Settle(List);
        var rect = List.Rect!;
        if (canvas.Node.ToLocal(rect.WorldCorners[0]).Y >= canvas.Rect.Rect.Bottom)
            return;
        var (low, high) = (rect.OffsetMin, rect.OffsetMax);
        rect.Pivot = rect.Pivot with { Y = 1 - rect.Pivot.Y };
        rect.Span(
            rect.AnchorMin with { Y = 1 - rect.AnchorMax.Y },
            rect.AnchorMax with { Y = 1 - rect.AnchorMin.Y },
            low with { Y = -high.Y },
            high with { Y = -low.Y });
    }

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

namespace Tovana.Engine;

/// <summary>A long list that has only as many cells as one sees: those that leave on one side come back on the other.</summary>
public sealed class RecyclingList : Component
{
    private const string IdleName = "Recycled Cells";

    private readonly Dictionary<int, (Node Cell, Node Template)> _shown = [];
    private readonly Dictionary<Node, Stack<Node>> _idle = [];
    private readonly List<float> _starts = [];
    private Node? _idleNode;

    public IListSource Source { get; set; } = null!;
    public float Spacing { get; set; }

    /// <summary>The free room before the first and after the last cell.</summary>
    public float PaddingStart { get; set; }
    public float PaddingEnd { get; set; }

    /// <summary>How far beyond the window cells are kept ready.</summary>
    public float LookAhead { get; set; } = 200;

    /// <summary>The indexes of the cells that exist now.</summary>
    public IEnumerable<int> Shown => _shown.Keys.Order();

    private ScrollView Scroll => Node.Get<ScrollView>()!;
    private bool IsHorizontal => Scroll.Horizontal;
    private Vector2 WindowSize => (Scroll.View ?? Node.Rect!).Size;
    private float WindowLength => IsHorizontal ? WindowSize.X : WindowSize.Y;
    private float Length => _starts.Count == 0 ? 0 : _starts[^1];

    /// <summary>How far the window stands from the list's start.</summary>
    private float Offset
    {
        get
        {
            var position = Scroll.Position;
            return (IsHorizontal ? position.X : 1 - position.Y) * MathF.Max(0, Length - WindowLength);
        }
        set
        {
            var share = Length > WindowLength ? Math.Clamp(value / (Length - WindowLength), 0, 1) : 0;
            Scroll.Position = IsHorizontal ? new Vector2(share, 0) : new Vector2(0, 1 - share);
        }
    }

    /// <summary>Asks the source anew for everything, and stands at this share of the way.</summary>
    public void Reload(float start = 0)
    {
        foreach (var index in _shown.Keys.ToArray())
            Recycle(index);
        Measure();
        Offset = start * MathF.Max(0, Length - WindowLength);
        ShowCells();
    }

    /// <summary>
    /// Goes to a cell, so that a point of it (from 0 at its start to 1) stands at a point of the window.
    /// The result ends on arrival; a length of 0 arrives at once.
    /// </summary>
    public async Task Jump(int index, float windowShare = 0, float cellShare = 0, float seconds = 0, Ease ease = Ease.OutQuad)
    {
        var cell = Source.SizeOf(index);
        var target = Math.Clamp(_starts[index] + (cell * cellShare) - (WindowLength * windowShare), 0, MathF.Max(0, Length - WindowLength));
        if (seconds > 0)
            await new ValueTween<float>(this, () => Offset, value => Offset = value, target, seconds, Mixes.Number).Ease(ease).Finished(Lifetime.Token);
        Offset = target;
        ShowCells();
    }

    protected override void OnStart()
    {
        if (_starts.Count > 0)
            return;
        Measure();
        if (!Scroll.IsAwaited)
            Offset = 0;
        ShowCells();
    }

    protected override void OnLateUpdate() => ShowCells();

    private void Measure()
    {
        _starts.Clear();
        var at = PaddingStart;
        for (var i = 0; i < Source.Count; i++)
        {
            _starts.Add(at);
            at += Source.SizeOf(i) + Spacing;
        }
        _starts.Add(at - (Source.Count > 0 ? Spacing : 0) + PaddingEnd);
        var across = IsHorizontal ? WindowSize.Y : WindowSize.X;
        Scroll.Content.Size = IsHorizontal ? new Vector2(Length, across) : new Vector2(across, Length);
    }

    private void ShowCells()
    {
        if (_starts.Count <= 1)
            return;
        var from = Offset - LookAhead;
        var to = Offset + WindowLength + LookAhead;
        var first = Math.Max(0, Search(from) - 1);
        var last = Math.Min(_starts.Count - 2, Search(to) - 1);
        foreach (var index in _shown.Keys.Where(index => index < first || index > last).ToArray())
            Recycle(index);
        for (var index = first; index <= last; index++)
            if (!_shown.ContainsKey(index))
                Show(index);
    }

    /// <summary>The first cell that starts at or after this place.</summary>
    private int Search(float place)
    {
        var found = _starts.BinarySearch(place);
        return found < 0 ? ~found : found;
    }

    private void Show(int index)
    {
        var template = Source.TemplateOf(index);
        var content = Scroll.Content;
        Node cell;
        if (_idle.TryGetValue(template, out var idle) && idle.TryPop(out var used))
        {
            cell = used;
            cell.SetParent(content.Node, keepWorldPlace: false);
        }
        else
        {
            cell = template.Copy(content.Node);
        }
        _shown[index] = (cell, template);
        var rect = cell.Rect!;
        var anchor = IsHorizontal ? Corner.Left : Corner.Top;
        var middle = _starts[index] + (Source.SizeOf(index) / 2);
        rect.Pivot = Corner.Middle;
        rect.Place(anchor, IsHorizontal ? new Vector2(middle, 0) : new Vector2(0, -middle));
        Source.Show(index, cell);
        cell.IsSwitchedOn = true;
    }

    private void Recycle(int index)
    {
        _shown.Remove(index, out var entry);
        _idleNode ??= new Node(IdleName, Node, active: false);
        entry.Cell.IsSwitchedOn = false;
        entry.Cell.SetParent(_idleNode, keepWorldPlace: false);
        if (!_idle.TryGetValue(entry.Template, out var idle))
            _idle[entry.Template] = idle = new Stack<Node>();
        idle.Push(entry.Cell);
    }
}

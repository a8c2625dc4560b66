namespace Tovana.Engine;

/// <summary>
/// A long list, on the node of a <see cref="ScrollView"/>, that has only as many cells as one sees:
/// those that leave on one side come back on the other.
/// </summary>
public sealed class RecyclingList : Component, IUiPart, IDragBegin, IScroll
{
    private readonly CellPool _pool = new();
    private readonly Dictionary<int, Node> _shown = [];
    private readonly List<float> _starts = [];
    private int _first, _last = -1;
    private Tween? _jump;

    public IListSource Source { get; set; } = null!;
    public float Spacing { get; set; }

    /// <summary>The free room before the first and after the last cell.</summary>
    public float PaddingStart { get; set; }
    public float PaddingEnd { get; set; }

    /// <summary>How far beyond the window cells are kept ready.</summary>
    public float LookAhead { get; set; } = 200;

    public UiRect Rect => Node.Rect!;

    /// <summary>The indexes of the cells that exist now.</summary>
    public IEnumerable<int> Shown => _shown.Keys.Order();

    /// <summary>Where the list stands, from 0 at its start to 1.</summary>
    public float Progress => IsHorizontal ? Scroll.Position.X : 1 - Scroll.Position.Y;

    /// <summary>How much of the list one sees at once.</summary>
    public float WindowLength => IsHorizontal ? Window.Size.X : Window.Size.Y;

    private ScrollView Scroll => Node.Get<ScrollView>()!;
    private bool IsHorizontal => Scroll.Horizontal;
    private UiRect Window => Scroll.View ?? Rect;
    private float Length => _starts.Count == 0 ? 0 : _starts[^1];
    private float Range => MathF.Max(0, Length - WindowLength);

    /// <summary>How far the window stands from the list's start.</summary>
    private float Offset
    {
        get => Progress * Range;
        set
        {
            var share = Range > 0 ? value / Range : 0;
            Scroll.Position = IsHorizontal ? new Vector2(share, 0) : new Vector2(0, 1 - share);
        }
    }

    /// <summary>The cell that shows an index now, or null.</summary>
    public Node? CellAt(int index) => _shown.GetValueOrDefault(index);

    /// <summary>Asks the source anew for everything, and stands at this share of the way.</summary>
    public void Reload(float start = 0)
    {
        _jump?.Kill();
        Show(0, -1);
        Measure();
        Offset = start * Range;
        ShowCells();
    }

    /// <summary>
    /// Goes to a cell, so that a point of it (from 0 at its start to 1) stands at a point of the window. The cell counts
    /// with the space around it when that is asked for. A length of 0 arrives at once. The answer is true when
    /// something else moved the list meanwhile.
    /// </summary>
    public async Task<bool> Jump(
        int index, float windowShare = 0, float cellShare = 0, float seconds = 0, Ease ease = Ease.OutQuad, bool withSpacing = false)
    {
        if (_starts.Count == 0)
            Measure();
        _jump?.Kill();
        var space = withSpacing ? Spacing : 0;
        var target = _starts[index] - space + ((Source.SizeOf(index) + (2 * space)) * cellShare) - (WindowLength * windowShare);
        target = Math.Clamp(target, 0, Range);
        if (seconds > 0)
        {
            var jump = new ValueTween<float>(this, () => Offset, value => Offset = value, target, seconds, Mixes.Number).Ease(ease);
            _jump = jump;
            if (await jump.Finished(Lifetime.Token).Quietly() || jump.Elapsed < jump.FullLength)
                return true;
        }
        Offset = target;
        ShowCells();
        return false;
    }

    public void OnDragBegin(PointerEvent pointer) => _jump?.Kill();

    public void OnScroll(PointerEvent pointer) => _jump?.Kill();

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
        Span(Scroll.Content, 0, Length);
    }

    private void ShowCells()
    {
        if (_starts.Count <= 1)
            return;
        var offset = Offset;
        Show(Math.Max(0, Search(offset - LookAhead) - 1), Math.Min(_starts.Count - 2, Search(offset + WindowLength + LookAhead) - 1));
    }

    /// <summary>The first cell that starts at or after this place.</summary>
    private int Search(float place)
    {
        var found = _starts.BinarySearch(place);
        return found < 0 ? ~found : found;
    }

    private void Show(int first, int last)
    {
        if (first == _first && last == _last)
            return;
        for (var index = _first; index <= _last; index++)
            if ((index < first || index > last) && _shown.Remove(index, out var cell))
                _pool.Return(cell, Node);
        (_first, _last) = (first, last);
        for (var index = first; index <= last; index++)
            if (!_shown.ContainsKey(index))
                Show(index);
    }

    private void Show(int index)
    {
        var cell = _pool.Take(Source.TemplateOf(index), Scroll.Content.Node);
        _shown[index] = cell;
        Span(cell.Rect!, _starts[index], Source.SizeOf(index));
        Source.Show(index, cell);
        cell.IsSwitchedOn = true;
    }

    /// <summary>Lets a rectangle reach across the list, from a place along it on.</summary>
    private void Span(UiRect rect, float start, float length)
    {
        if (IsHorizontal)
            rect.Span(Corner.BottomLeft, Corner.TopLeft, new Vector2(start, 0), new Vector2(start + length, 0));
        else
            rect.Span(Corner.TopLeft, Corner.TopRight, new Vector2(0, -start - length), new Vector2(0, -start));
    }
}

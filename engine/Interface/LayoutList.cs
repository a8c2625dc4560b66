namespace Tovana.Engine;

/// <summary>Brings canvases and layout groups in order where something changed.</summary>
internal sealed class LayoutList
{
    /// <summary>Groups that change each other's size settle in two or three rounds; whatever goes on after this many never would.</summary>
    private const int MostRounds = 10;

    private static readonly Comparison<(LayoutGroup Group, int Depth)> s_innermostFirst = static (a, b) => b.Depth.CompareTo(a.Depth);

    private readonly List<LayoutGroup> _marked = [];
    private readonly List<Canvas> _canvases = [];
    private readonly Queue<UiRect> _resized = new();
    private int _changes;

    public void Set(Canvas canvas, bool isShown)
    {
        if (isShown)
            _canvases.Add(canvas);
        else
            _canvases.Remove(canvas);
    }

    /// <summary>Whoever hears of a new size may build anew what is just being arranged, so nobody does before the end of the change.</summary>
    public void BeginChange() => _changes++;

    public void EndChange()
    {
        _changes--;
        while (_changes == 0 && _resized.TryDequeue(out var rect))
            rect.TellResized();
    }

    /// <summary>The rectangle has another size now.</summary>
    public void Resize(UiRect rect)
    {
        // This matters to its own group and to the one it stands in.
        if (rect.Node.Get<LayoutGroup>() is { } own)
            Mark(own);
        MarkParent(rect.Node);
        _resized.Enqueue(rect);
    }

    /// <summary>The group arranges its children before they are next seen.</summary>
    public void Mark(LayoutGroup group)
    {
        if (group.IsMarked || group.IsArranging)
            return;
        group.IsMarked = true;
        _marked.Add(group);
    }

    /// <summary>The group in which the node stands has to arrange it anew.</summary>
    public void MarkParent(Node node)
    {
        if (node.Parent?.Get<LayoutGroup>() is { } around)
            Mark(around);
    }

    public void Update()
    {
        for (var i = 0; i < _canvases.Count; i++)
            _canvases[i].FitScreen();
        Settle();
    }

    /// <summary>Has all marked groups arrange their children, or only those at and below a node.</summary>
    public void Settle(Node? root = null)
    {
        for (var i = 0; i < MostRounds && _marked.Count > 0 && TakeRound(root) is { Count: > 0 } round; i++)
            foreach (var (group, _) in round)
            {
                group.IsMarked = false;
                if (group.IsAlive)
                    group.ArrangeNow();
            }
    }

    private List<(LayoutGroup Group, int Depth)> TakeRound(Node? root)
    {
        var round = new List<(LayoutGroup, int)>();
        for (var i = _marked.Count - 1; i >= 0; i--)
        {
            var group = _marked[i];
            if (group.IsAlive && root is not null && !group.Node.IsBelow(root))
                continue;
            _marked.RemoveAt(i);
            round.Add((group, group.IsAlive ? DepthOf(group.Node) : 0));
        }
        round.Sort(s_innermostFirst);
        return round;
    }

    private static int DepthOf(Node node)
    {
        var depth = 0;
        for (var above = node.Parent; above is not null; above = above.Parent)
            depth++;
        return depth;
    }
}

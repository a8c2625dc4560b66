namespace Tovana.Engine;

/// <summary>Brings canvases and layout groups in order where something changed.</summary>
internal sealed class LayoutList
{
    /// <summary>Groups that change each other's size settle in two or three rounds; whatever goes on after this many never would.</summary>
    private const int MostRounds = 10;

    private static readonly Comparison<(LayoutGroup Group, int Depth)> s_innermostFirst = static (a, b) => b.Depth.CompareTo(a.Depth);

    private readonly List<LayoutGroup> _marked = [];
    private readonly List<Canvas> _canvases = [];

    public void Set(Canvas canvas, bool isShown)
    {
        if (isShown)
            _canvases.Add(canvas);
        else
            _canvases.Remove(canvas);
    }

    /// <summary>The group arranges its children before they are next seen.</summary>
    public void Mark(LayoutGroup group)
    {
        if (group.IsMarked || group.IsArranging)
            return;
        group.IsMarked = true;
        _marked.Add(group);
    }

    /// <summary>The node's size changed: this matters to its own group and to the one it stands in.</summary>
    public void MarkAround(Node node)
    {
        if (node.Get<LayoutGroup>() is { } own)
            Mark(own);
        MarkParent(node);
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

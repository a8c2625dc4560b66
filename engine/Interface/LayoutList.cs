namespace Tovana.Engine;

/// <summary>Brings canvases and layout groups in order where something changed.</summary>
internal sealed class LayoutList(Game game)
{
    private readonly List<LayoutGroup> _groups = [];
    private readonly List<Canvas> _canvases = [];
    private Vector2 _screen;

    public IReadOnlyList<Canvas> Canvases => _canvases;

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
        if (!_groups.Contains(group))
            _groups.Add(group);
    }

    /// <summary>Something about this node changed that the groups around it may care for.</summary>
    public void MarkAround(Node node)
    {
        if (node.Get<LayoutGroup>() is { } own)
            Mark(own);
        if (node.Parent?.Get<LayoutGroup>() is { IsArranging: false } around)
            Mark(around);
    }

    public void Update()
    {
        if (_screen != game.Screen.Size)
        {
            _screen = game.Screen.Size;
            foreach (var canvas in _canvases)
                canvas.FitScreen();
        }
        // Arranging one group may change the size that another one goes by; a group never marks itself while it arranges.
        for (var i = 0; i < _groups.Count; i++)
            if (_groups[i] is { IsAlive: true, IsRunning: true } group)
                group.Rebuild();
        _groups.Clear();
    }
}

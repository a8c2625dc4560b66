namespace Tovana.Modules.Common.Plavo;

/// <summary>A row of sprites that passes by and never ends. Each must be at least as wide as the screen.</summary>
public sealed class PlavoInfiniteBackgroundScroll : Component
{
    /// <summary>Where the first of them stands at the beginning.</summary>
    public float offset;

    private readonly List<(Node Node, float Width, float Start)> _sprites = [];
    private float _length, _way;

    /// <summary>Units in a second to the left; below 0 to the right.</summary>
    [Setting] public float MoveSpeed { get; set; } = 100;

    protected override void OnStart()
    {
        foreach (var renderer in Node.FindAll<SpriteRenderer>(Among.Active))
        {
            var width = renderer.Bounds.Width;
            var start = _sprites is [.., var last] ? last.Start + ((last.Width + width) / 2) : 0;
            _sprites.Add((renderer.Node, width, start));
            _length += width;
        }
        Arrange();
    }

    protected override void OnUpdate()
    {
        _way += MoveSpeed * Game.Clock.Step;
        Arrange();
    }

    private void Arrange()
    {
        foreach (var (node, width, start) in _sprites)
        {
            // One that has gone its whole width beyond the beginning comes again at the end.
            var room = (_length - width - start + _way) % _length;
            node.ExSetLocalPositionX(offset + _length - width - (room < 0 ? room + _length : room));
        }
    }
}

namespace Tovana.Modules.Common.Trovik;

/// <summary>A strip of things, mostly numbers, that slides up to show the next one.</summary>
public sealed class VerticalTopdownSpinAnimator : Component
{
    private const float MoveSeconds = 0.336f;

    /// <summary>Holds the things, one below the other.</summary>
    public Node content = null!;

    /// <summary>How far they are apart.</summary>
    public float ItemHeight = 100;

    private Node[] _items = [];
    private int _currentIndex;
    private Tween? _slide;

    public Node CurrentNumTransform => _items[Math.Clamp(_currentIndex, 0, _items.Length - 1)];

    public bool IsLast => _currentIndex == _items.Length - 1;

    /// <summary>Shows one at once.</summary>
    public void Set(int index)
    {
        _slide?.Kill();
        _currentIndex = index;
        content.Position = PlaceOf(index);
    }

    /// <summary>Slides on to the next one.</summary>
    public void Move() => Move(_currentIndex + 1);

    public void Move(int index, float duration = MoveSeconds)
    {
        _slide?.Kill();
        _currentIndex = index;
        _slide = content.MoveTo(PlaceOf(index), duration);
    }

    protected override void OnCreate()
    {
        _items = [.. content.Children];
        foreach (var (i, item) in _items.Index())
            item.LocalPosition = new(0, -ItemHeight * i, 0);
    }

    private Vector3 PlaceOf(int index) => Node.Position + new Vector3(0, ItemHeight * index, 0);
}

namespace Tovana.Contents.Logic.LS602;

/// <summary>A strip of paper that runs round and round, with one part of every picture. The child pulls it up or down, and it comes to rest on a picture.</summary>
public sealed class LS602_Scroll : DragEventObject
{
    private const float SnapSeconds = 0.3f, Intent = 0.15f;

    private Node[] _items = [];
    private float _height, _from, _pulled, _furthest;
    private Tween? _snap;

    /// <summary>The child has taken it.</summary>
    public event Action? Touched;

    /// <summary>It lies still, with one picture in the window.</summary>
    public event Action? Snapped;

    /// <summary>The picture that it shows.</summary>
    public int NowScrollItem => Wrap((int)MathF.Round(Place));

    /// <summary>Whether the child holds it, or it still runs.</summary>
    public bool IsMoving => IsDragging || _snap is { IsActive: true };

    /// <summary>Which picture is in the window; halfway between two of them it ends in .5.</summary>
    private float Place
    {
        get;
        set
        {
            field = value;
            var count = _items.Length;
            foreach (var (i, item) in _items.Index())
                item.LocalPosition = new(0, MathF.IEEERemainder(value - i, count) * _height, 0);
        }
    }

    private Interact? Gate => Interact.Above(Node);

    /// <param name="parent">The window, which shows only what is in it.</param>
    /// <param name="pictures">The part of each picture.</param>
    /// <param name="x">Its middle.</param>
    /// <param name="start">The picture on which it begins.</param>
    public static LS602_Scroll Add(Node parent, IReadOnlyList<Picture> pictures, float x, int start)
    {
        var node = new Node("strip", parent) { LocalPosition = new(x, 0, 0) };
        var size = pictures[0].Size;
        node.Area(size);
        return node.Add<LS602_Scroll>(scroll =>
        {
            scroll._height = size.Y;
            scroll._items = [.. pictures.Select(picture =>
            {
                var item = node.Picture(picture, default, size.Y, order: 2);
                item.Masking = Masking.Inside;
                return item.Node;
            })];
            scroll.Place = scroll.Wrap(start);
        });
    }

    public override bool CanBeginDrag(PointerEvent pointer) => Gate is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>How it has to be pulled to show a picture: by one, the shorter way.</summary>
    public Move.Trace PullTowards(int picture)
    {
        var way = MathF.Sign(MathF.IEEERemainder(picture - NowScrollItem, _items.Length)) * _height * 0.7f;
        var from = Node.Position - new Vector3(0, way / 2, 0);
        return new([.. Enumerable.Range(0, 6).Select(i => from + new Vector3(0, way * i / 5, 0))]);
    }

    /// <summary>Runs on to the next picture: for whoever only taps it.</summary>
    public void RunOn()
    {
        if (IsMoving)
            return;
        SoundLoader.PlaySfxFromKey(LS602_SoundKey.ls601_09_whoosh);
        Touched?.Invoke();
        SnapTo(MathF.Round(Place) + 1);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Gate?.AddInteractionCount();
        _snap?.Complete();
        (_from, _pulled, _furthest) = (MathF.Round(Place), pointer.PressWorldPosition.Y, 0);
        SoundLoader.PlaySfxFromKey(LS602_SoundKey.ls601_09_whoosh);
        Touched?.Invoke();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        Place = _from + Pull(pointer);
        _furthest = MathF.Max(_furthest, MathF.Abs(Pull(pointer)));
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        // A small flick is enough for the next picture, and a finger that trembles has only tapped. Whoever pulls it back wants it as it was.
        var pull = Pull(pointer);
        SnapTo(_from + (_furthest < Intent ? 1 : MathF.Abs(pull) < Intent ? 0 : MathF.CopySign(MathF.Max(1, MathF.Round(MathF.Abs(pull))), pull)));
        Gate?.RemoveInteractionCount();
    }

    private void SnapTo(float goal) =>
        _snap = Tween.Between(Place, goal, SnapSeconds, place => Place = place).Ease(Ease.OutBack).On(Node).OnComplete(() => Snapped?.Invoke());

    private float Pull(PointerEvent pointer) => (pointer.WorldPosition.Y - _pulled) / _height;

    private int Wrap(int place) => ((place % _items.Length) + _items.Length) % _items.Length;
}

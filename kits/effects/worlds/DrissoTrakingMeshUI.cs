namespace Tovana.Modules.Common.Wendo;

/// <summary>Uncovers a way while something goes along it: what asks to be seen only within masks shows as far as the target has come.</summary>
public sealed class DrissoTrakingMeshUI : Component
{
    private static readonly Sprite s_unit = new(Picture.Draw("mask", 1, 1, static painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, Vector2.One)), Color.White)));

    public Node? target;
    public MaskingSyncMode syncMode;

    /// <summary>What is uncovered at first, around its node.</summary>
    public Vector2 size;

    private Rect _area;
    private Node _mask = null!;

    /// <summary>What happens when the target comes back.</summary>
    public enum MaskingSyncMode
    {
        /// <summary>The way is covered again.</summary>
        SyncFit,
        /// <summary>What has been seen stays uncovered.</summary>
        SyncBigger,
    }

    /// <summary>Covers everything again but what was uncovered at first.</summary>
    public void ResetVertices() => _area = Rect.Around(Vector2.Zero, size);

    protected override void OnCreate()
    {
        _mask = new Node("mask", Node);
        _mask.Add<SpriteMask>(static mask => mask.Sprite = s_unit);
        ResetVertices();
    }

    protected override void OnLateUpdate()
    {
        var shown = _area;
        if (target.Alive())
        {
            var place = Node.ToLocal(target.Position);
            shown = shown.Union(new Rect(place.X, place.Y, 0, 0));
        }
        if (syncMode == MaskingSyncMode.SyncBigger)
            _area = shown;
        (_mask.LocalPosition, _mask.LocalScale) = (new(shown.Center, 0), new(shown.Size, 1));
    }
}

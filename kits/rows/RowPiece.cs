namespace Tovana.Modules.Rows;

/// <summary>Something that can fill a gap in a <see cref="PatternRow"/>.</summary>
public sealed class RowPiece : LoosePiece
{
    private const float GlideSeconds = 0.3f;

    private Tween? _glide;

    /// <summary>Pieces of one kind are equal.</summary>
    public char Kind { get; set; }

    /// <summary>Gives it another home, below its parent. It glides there, unless the child takes it on the way.</summary>
    internal void GlideTo(Vector3 home)
    {
        KeepHome(home);
        _glide?.Kill();
        var start = Node.LocalPosition;
        _glide = Tween.Between(0, 1, GlideSeconds, done => Node.LocalPosition = IsLoose ? Vector3.Lerp(start, home, done) : Node.LocalPosition).On(Node).Ease(Ease.InOutQuad);
    }
}

namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>Equal things that are carried to their box together; also a single one.</summary>
public sealed class MO522_DragObject : LoosePiece
{
    public bool isLeft;
    public Bundle things = null!;

    private bool _isEarly;

    /// <summary>Told where the child has let go of it, or would have, after it had taken it while others were still packed.</summary>
    public event Action<Vector3>? BroughtEarly;

    public override void OnBeginDrag(PointerEvent pointer)
    {
        _isEarly |= IsLoose && !CanBeginDrag(pointer);
        base.OnBeginDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        if (_isEarly && Place is null)
            BroughtEarly?.Invoke(pointer.WorldPosition);
        _isEarly = false;
    }
}

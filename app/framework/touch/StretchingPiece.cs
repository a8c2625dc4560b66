namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>A piece that stretches after the finger before it comes along.</summary>
public abstract class StretchingPiece : LoosePiece
{
    private Vector3 _start;
    private bool _isOut;

    /// <summary>Whether the finger has pulled at it, but not far enough.</summary>
    protected bool IsStretched { get; private set; }

    /// <summary>By how much it grows before it comes loose. What only gets higher has to be pulled up.</summary>
    protected abstract Vector3 MostStretch { get; }

    /// <summary>So far the finger pulls until it comes loose.</summary>
    protected virtual float PullOut => 100;

    /// <summary>How far its foot is below its middle: there it stays while it grows.</summary>
    protected virtual float Foot => 0;

    /// <summary>How far the finger has pulled at it.</summary>
    protected virtual float PullOf(Vector2 way) => MostStretch.X > 0 ? way.Length() : way.Y;

    /// <summary>It is loose now, and follows the finger.</summary>
    protected abstract void ComeOut();

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        (_start, _isOut, IsStretched) = (Node.Position, false, false);
        base.OnBeginDragContents(pointer);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        if (_isOut)
            return;
        var share = MathF.Max(0, PullOf(pointer.Position - pointer.PressPosition)) / PullOut;
        _isOut = share >= 1;
        IsStretched = !_isOut;
        Node.LocalScale = _isOut ? Vector3.One : Vector3.One + (MostStretch * share);
        if (_isOut)
            ComeOut();
        else
            Node.Position = _start + new Vector3(0, Foot * MostStretch.Y * share, 0);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Node.LocalScale = Vector3.One;
        base.OnEndDragContents(pointer);
    }
}

namespace Tovana.Modules.Pabbo;

/// <summary>Flies in an arc to a place in the world.</summary>
public sealed class PabboFlick : Way
{
    public Vector2 vEnd;
    public float fHeight = 500;

    protected override Tween Make() => Node.JumpTo(vEnd, fHeight, fTime);
}

namespace Tovana.Modules.Pabbo;

/// <summary>Glides to a place.</summary>
public sealed class PabboTranslate : Way
{
    /// <summary>Where it begins; where the thing stands, if nobody says it.</summary>
    public Vector2? vAutoFrom;

    public Vector2 vAutoTo;

    /// <summary>Whether both places lie below the thing's parent, and not in the world.</summary>
    public bool local;

    /// <summary>Soft at both ends; <see cref="Ease.OutCubic"/> sets out at once.</summary>
    public Ease ease = Ease.InOutSine;

    protected override Tween Make()
    {
        var way = (local ? Node.MoveLocalTo(vAutoTo, fTime) : Node.MoveTo(vAutoTo, fTime)).Ease(ease);
        return vAutoFrom is { } start ? way.From(start) : way;
    }
}

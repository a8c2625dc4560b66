namespace Tovana.Modules.Common.Holvan;

/// <summary>A figure that looks after what a child carries about.</summary>
public sealed class SpineBlendingAnimPlayer : SpineAnimPlayer
{
    /// <summary>From here on it looks as far as it can.</summary>
    private const float Far = 600;

    /// <summary>How far its head goes sideways and up, and which part of the way it goes in a second.</summary>
    private static readonly Vector2 s_reach = new(16, 12);
    private const float Quickness = 8;

    private Node? _head, _carried;
    private Vector2 _look;

    public void DragStart(Node carried) => _carried = carried;

    public void DragEnd() => _carried = null;

    protected override void OnUpdate()
    {
        var aim = _carried.Alive() ? Aim(_carried) : Vector2.Zero;
        if (aim == _look)
            return;
        var next = (aim - _look).Length() < 0.1f ? aim : Vector2.Lerp(_look, aim, Math.Min(1, Quickness * Game.Clock.Step));
        // A bone's node is always where the bone is, so only the difference counts.
        Head.LocalPosition += new Vector3(next - _look, 0);
        _look = next;
    }

    private Node Head => _head ??= ISkeletonAnimation.Bone("head");

    private Vector2 Aim(Node thing)
    {
        var way = (thing.Position - Head.Position).AsVector2() / Far;
        return s_reach * (way.Length() > 1 ? Vector2.Normalize(way) : way);
    }
}

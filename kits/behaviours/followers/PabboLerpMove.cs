namespace Tovana.Modules.Pabbo;

/// <summary>Trails behind the thing that it belongs to, like a balloon on a string, and comes to its side when that rests.</summary>
public sealed class PabboLerpMove : Follower
{
    private const float Pace = 10;

    /// <summary>Where it belongs, seen from the other thing.</summary>
    private Vector3 _side;

    private Vector3 _place;

    protected override void OnStart() => (_side, _place) = (Node.LocalPosition, Node.Position);

    protected override void Follow()
    {
        if (Node.Parent is { } parent)
            Node.Position = _place = Vector3.Lerp(_place, parent.ToWorld(_side), Share(Pace));
    }
}

namespace Tovana.Engine;

/// <summary>A node that goes with a bone. Code that moves, turns or scales the node moves the bone, on top of its animation.</summary>
internal sealed class BoneNode(int bone, Node node, BoneNode? parent)
{
    private Vector3 _position = node.LocalPosition;
    private float _turn;
    private BonePose _push = new(0, 0);

    public int Bone { get; } = bone;
    public Node Node { get; } = node;

    /// <summary>Lets go of what was destroyed or taken elsewhere.</summary>
    public bool IsHeld(Node figure) => Node.IsAlive && Node.Parent == (parent?.Node ?? figure);

    /// <summary>Passes on to the bone what code has done to the node since.</summary>
    public void Drive(Skeleton skeleton)
    {
        var (way, turn, size) = (Node.LocalPosition - _position, Node.LocalAngles.Z - _turn, Node.LocalScale);
        if (way == Vector3.Zero && MathF.Abs(turn) < 0.01f && size.X == _push.ScaleX && size.Y == _push.ScaleY)
            return;
        // From the space of the node's parent into that of the bone's.
        var above = skeleton.Data.Bones[Bone].Parent;
        Matrix3x2.Invert(above < 0 ? Matrix3x2.Identity : skeleton.PlaceOf(above) * Origin(skeleton), out var back);
        var moved = Vector2.TransformNormal(new(way.X * skeleton.ScaleX, way.Y), back);
        _push = new BonePose(_push.X + moved.X, _push.Y + moved.Y, _push.Turn + (turn * skeleton.ScaleX), size.X, size.Y);
        skeleton.Push(Bone, _push);
    }

    /// <summary>Puts the node where the bone is; the root tells where the figure stands on its node.</summary>
    public void Follow(Skeleton skeleton, Vector2 root)
    {
        var place = skeleton.PlaceOf(Bone) * Origin(skeleton);
        if (parent is not null)
            root = Vector2.Zero;
        Node.LocalPosition = _position = new Vector3((place.M31 * skeleton.ScaleX) + root.X, place.M32 + root.Y, Node.LocalPosition.Z);
        Node.LocalAngles = new Vector3(0, 0, MathF.Atan2(place.M12, place.M11) * 180 / MathF.PI * skeleton.ScaleX);
        _turn = Node.LocalAngles.Z;
    }

    /// <summary>From the figure's root to the node's parent.</summary>
    private Matrix3x2 Origin(Skeleton skeleton)
    {
        if (parent is null)
            return Matrix3x2.Identity;
        // The parent's node is not as large as its bone, but as code has made it.
        var place = skeleton.PlaceOf(parent.Bone);
        var (turn, size) = (MathF.Atan2(place.M12, place.M11), parent.Node.LocalScale);
        Matrix3x2.Invert(Matrix3x2.CreateScale(size.X, size.Y) * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(place.Translation), out var back);
        return back;
    }
}

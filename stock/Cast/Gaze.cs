namespace Tovana.Stock;

/// <summary>Lets somebody look at something whatever else it does: the face turns there, and so do pupils in white eyes.</summary>
internal sealed class Gaze : Component
{
    /// <summary>From here on the eyes look as far aside as they can, in heads.</summary>
    private const float Near = 0.6f;

    private const float HeadWidth = 194, Quickness = 9;

    /// <summary>A way of the pupils that nobody sees.</summary>
    private const float Unseen = 0.1f;

    private static readonly Vector2 s_eyes = new(10, 10), s_face = new(20, 12);

    private ISkeletonView? _figure;
    private Node? _target;

    /// <summary>Where it looks, each way from -1 to 1; how much of its looking is its own will; and how far the face was moved for it.</summary>
    private Vector2 _way, _moved;
    private float _will;

    public void Turn(ISkeletonView figure, Node? target)
    {
        (_figure, _target) = (figure, target);
        if (target is not null)
            Enabled = true;
    }

    protected override void OnLateUpdate()
    {
        if (_figure is null)
            return;
        var skeleton = _figure.Skeleton;
        var step = Math.Min(1, Quickness * Game.Clock.Step);
        var isLooking = _target.Alive();
        if (isLooking)
            _way = Vector2.Lerp(_way, WayTo(_target!), step);
        _will = float.Lerp(_will, isLooking ? 1 : 0, step);
        var isOver = !isLooking && _will < 0.05f;
        if (isOver)
            _will = 0;
        TurnFace(skeleton);
        ShowEyes(skeleton, isOver ? null : _way * s_eyes * _will);
        if (isOver)
            (_way, Enabled) = (Vector2.Zero, false);
    }

    /// <summary>A look is a face of its own, which is made only when the eyes have moved.</summary>
    private static void ShowEyes(Skeleton skeleton, Vector2? way)
    {
        var face = Expression.Of(skeleton);
        if (way is { } now && face.Gaze is { } before ? Vector2.DistanceSquared(now, before) > Unseen * Unseen : way != face.Gaze)
            skeleton.Overlay = face.With(way);
    }

    private Vector2 WayTo(Node target)
    {
        var face = _figure!.Bone("face");
        // Whoever has shrunk to nothing has no way to look.
        if (face.Scale.Y == 0)
            return Vector2.Zero;
        var way = (target.Position - face.Position).AsVector2() / (HeadWidth * Near * MathF.Abs(face.Scale.Y) * _figure.Skeleton.PlaceOf(_figure.Skeleton.Data.FindBone("face")).M22);
        way.X *= MathF.Sign(face.Scale.X) * _figure.Skeleton.ScaleX;
        return way.Length() > 1 ? Vector2.Normalize(way) : way;
    }

    /// <summary>An animation may look elsewhere, so only what is missing is added. A bone's node is always where the bone is.</summary>
    private void TurnFace(Skeleton skeleton)
    {
        var (head, face) = (skeleton.PlaceOf(skeleton.Data.FindBone("head")), skeleton.PlaceOf(skeleton.Data.FindBone("face")));
        Matrix3x2.Invert(head, out var back);
        var place = (face * back).Translation;
        var animated = place - _moved;
        var move = Vector2.Lerp(animated, _way * s_face, _will) - place;
        _moved += move;
        var node = _figure!.Bone("face");
        var root = node.Parent!;
        while (root.Parent != _figure.Node)
            root = root.Parent!;
        // The head may be tilted.
        node.Position += root.ToWorld(new Vector3(Vector2.TransformNormal(move, head) * new Vector2(skeleton.ScaleX, 1), 0)) - root.Position;
    }
}

namespace Tovana.Engine;

/// <content>Where the node is, how it is turned and how large it is.</content>
public sealed partial class Node
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _world = Matrix4x4.Identity;
    private bool _isWorldStale = true;
    private Swing? _swing;

    /// <summary>The node's place, turn and size below its parent, as they are seen.</summary>
    internal Matrix4x4 Local
    {
        get
        {
            var (position, rotation, scale) = Seen;
            var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation);
            local.Translation = position;
            return local;
        }
    }

    /// <summary>How far the node swings out at this moment. It is seen and touched there, but its own place, turn and size know nothing of it.</summary>
    internal Swing Swing
    {
        get => _swing ?? Swing.None;
        set
        {
            _swing = value == Swing.None ? null : value;
            MarkMoved();
        }
    }

    /// <summary>The node's rectangle, when it belongs to an interface.</summary>
    public UiRect? Rect { get; internal set; }

    /// <summary>Counts the changes of the node's place in the world.</summary>
    internal int PlaceVersion { get; private set; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            MarkMoved();
            Rect?.OnNodeMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get => _swing is null ? World.Translation : _parent?.ToWorld(_localPosition) ?? _localPosition;
        set => LocalPosition = _parent is null ? value : _parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => _parent is null ? _localRotation : Quaternion.Normalize(_parent.Rotation * _localRotation);
        set => LocalRotation = _parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(_parent.Rotation) * value);
    }

    /// <summary>The scale in the world: the product of all scales from the root down.</summary>
    public Vector3 Scale => _parent is null ? _localScale : _parent.Scale * _localScale;

    /// <summary>The turn about each axis below the parent, in degrees from 0 to 360.</summary>
    public Vector3 LocalAngles
    {
        get => Angles.From(_localRotation);
        set => LocalRotation = Angles.ToRotation(value);
    }

    /// <summary>The turn about each axis in the world, in degrees from 0 to 360.</summary>
    public Vector3 WorldAngles
    {
        get => Angles.From(Rotation);
        set => Rotation = Angles.ToRotation(value);
    }

    /// <summary>From the node's own space to the world's.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (_isWorldStale)
            {
                _world = _parent is null ? Local : Local * _parent.World;
                _isWorldStale = false;
            }
            return _world;
        }
    }

    /// <summary>A point of the node's own space in the world.</summary>
    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, World);

    /// <summary>A point of the world in the node's own space. A flat axis gives 0, never an undefined number.</summary>
    public Vector3 ToLocal(Vector3 point)
    {
        if (_parent is not null)
            point = _parent.ToLocal(point);
        var (position, rotation, scale) = Seen;
        var turned = Vector3.Transform(point - position, Quaternion.Inverse(rotation));
        return new Vector3(Divide(turned.X, scale.X), Divide(turned.Y, scale.Y), Divide(turned.Z, scale.Z));
    }

    private (Vector3 Position, Quaternion Rotation, Vector3 Scale) Seen => _swing is null
        ? (_localPosition, _localRotation, _localScale)
        : (_localPosition + _swing.Way, _localRotation * _swing.Turn, ((_localScale * _swing.Growth) + _swing.Size) * _swing.Coming);

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;

    private void SetWorldPlace(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var above = _parent?.Scale ?? Vector3.One;
        _localScale = new Vector3(Divide(scale.X, above.X), Divide(scale.Y, above.Y), Divide(scale.Z, above.Z));
        Rotation = rotation;
        Position = position;
    }

    private void MarkMoved()
    {
        PlaceVersion++;
        if (_isWorldStale)
            return;
        _isWorldStale = true;
        foreach (var child in _children)
            child.MarkMoved();
    }
}

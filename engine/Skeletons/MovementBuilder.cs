namespace Tovana.Engine;

/// <summary>Says how an animation goes. Values are distances from the figure at rest, at times in seconds.</summary>
public sealed class MovementBuilder
{
    private readonly SkeletonData _data;
    private readonly List<BoneTrack> _bones = [];
    private readonly List<MovementTracks.SlotTrack> _slots = [];
    private readonly List<MovementTracks.FadeTrack> _fades = [];
    private readonly List<(float Time, string Name)> _events = [];
    private float _way;
    private bool _isInOwnTime;
    private int _lift = -1;

    private MovementBuilder(SkeletonData data, float length) => (_data, Length) = (data, length);

    public float Length { get; }

    internal static MovementTracks Run(SkeletonData data, float length, Action<MovementBuilder> move)
    {
        var builder = new MovementBuilder(data, length);
        move(builder);
        return new()
        {
            Bones = [.. builder._bones],
            Slots = [.. builder._slots],
            Fades = [.. builder._fades],
            Events = [.. builder._events.OrderBy(static one => one.Time)],
            Way = builder._way,
            IsInOwnTime = builder._isInOwnTime,
            Lift = builder._lift,
        };
    }

    public bool HasBone(string name) => _data.FindBone(name) >= 0;

    public MovementBuilder Turn(string bone, params MotionKey[] keys) => Add(bone, BoneChannel.Turn, keys);

    public MovementBuilder MoveX(string bone, params MotionKey[] keys) => Add(bone, BoneChannel.X, keys);

    public MovementBuilder MoveY(string bone, params MotionKey[] keys) => Add(bone, BoneChannel.Y, keys);

    /// <summary>Sizes as shares of the size at rest.</summary>
    public MovementBuilder ScaleX(string bone, params MotionKey[] keys) => Add(bone, BoneChannel.ScaleX, keys);

    public MovementBuilder ScaleY(string bone, params MotionKey[] keys) => Add(bone, BoneChannel.ScaleY, keys);

    public MovementBuilder Scale(string bone, params MotionKey[] keys) => ScaleX(bone, keys).ScaleY(bone, keys);

    /// <summary>Stretches upwards and narrows, or the other way round, so that the body keeps its weight.</summary>
    public MovementBuilder Stretch(string bone, params MotionKey[] keys) =>
        ScaleY(bone, keys).ScaleX(bone, Array.ConvertAll(keys, static key => key with { Value = 1 / MathF.Max(0.2f, key.Value) }));

    /// <summary>
    /// Lets a loose part swing after all that was said so far: an ear, a tail. The tip says where its weight is, seen from its joint.
    /// </summary>
    public MovementBuilder Trail(string bone, Vector2 tip, float swings = 2.5f)
    {
        var index = SkeletonBuilder.Find(_data.FindBone(bone), bone);
        _bones.Add(new BoneTrack(index, BoneChannel.Turn, Trailing.Keys(_data, _bones, Length, index, tip, swings)));
        return this;
    }

    /// <summary>What a slot shows from a time on; null for nothing.</summary>
    public MovementBuilder Show(string slot, params (float Time, string? Attachment)[] keys) => Show(SlotManner.Always, slot, keys);

    /// <summary>The same in a manner of its own.</summary>
    public MovementBuilder Show(SlotManner manner, string slot, params (float Time, string? Attachment)[] keys)
    {
        _slots.Add(new MovementTracks.SlotTrack(SkeletonBuilder.Find(_data.FindSlot(slot), slot), keys, manner));
        return this;
    }

    /// <summary>Each figure that does it again and again is at another moment of it.</summary>
    public MovementBuilder InOwnTime()
    {
        _isInOwnTime = true;
        return this;
    }

    public MovementBuilder Fade(string slot, params MotionKey[] keys)
    {
        _fades.Add(new MovementTracks.FadeTrack(SkeletonBuilder.Find(_data.FindSlot(slot), slot), keys));
        return this;
    }

    /// <summary>Says how far a bone's feet or wheels carry the figure in one pass. When the figure really goes, they keep to its speed.</summary>
    public MovementBuilder Goes(string bone, float way)
    {
        for (var index = SkeletonBuilder.Find(_data.FindBone(bone), bone); index >= 0; index = _data.Bones[index].Parent)
            way *= _data.Bones[index].Rest.ScaleX;
        _way = way;
        return this;
    }

    /// <summary>Says which bone lifts the figure off the ground. Where its node leaps meanwhile, that carries it, and it doesn't jump twice.</summary>
    public MovementBuilder Lifts(string bone)
    {
        _lift = SkeletonBuilder.Find(_data.FindBone(bone), bone);
        return this;
    }

    /// <summary>Tells whoever listens at this time.</summary>
    public MovementBuilder Event(float time, string name)
    {
        _events.Add((time, name));
        return this;
    }

    private MovementBuilder Add(string bone, BoneChannel channel, MotionKey[] keys)
    {
        _bones.Add(new BoneTrack(SkeletonBuilder.Find(_data.FindBone(bone), bone), channel, keys));
        return this;
    }
}

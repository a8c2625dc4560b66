namespace Tovana.Engine;

/// <summary>Says how an animation goes. Values are distances from the figure at rest, at times in seconds.</summary>
public sealed class MovementBuilder(SkeletonData data, Movement movement)
{
    public float Length => movement.Length;

    public bool HasBone(string name) => data.FindBone(name) >= 0;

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
        var index = SkeletonBuilder.Find(data.FindBone(bone), bone);
        movement.AddTrail(tracks => new BoneTrack(index, BoneChannel.Turn, Trailing.Keys(data, tracks, movement.Length, index, tip, swings)));
        return this;
    }

    /// <summary>What a slot shows from a time on; null for nothing.</summary>
    public MovementBuilder Show(string slot, params (float Time, string? Attachment)[] keys)
    {
        movement.Slots.Add(new Movement.SlotTrack(SkeletonBuilder.Find(data.FindSlot(slot), slot), keys));
        return this;
    }

    public MovementBuilder Fade(string slot, params MotionKey[] keys)
    {
        movement.Fades.Add(new Movement.FadeTrack(SkeletonBuilder.Find(data.FindSlot(slot), slot), keys));
        return this;
    }

    /// <summary>Says how far a bone's feet or wheels carry the figure in one pass. When the figure really goes, they keep to its speed.</summary>
    public MovementBuilder Goes(string bone, float way)
    {
        for (var index = SkeletonBuilder.Find(data.FindBone(bone), bone); index >= 0; index = data.Bones[index].Parent)
            way *= data.Bones[index].Rest.ScaleX;
        movement.Way = way;
        return this;
    }

    /// <summary>Tells whoever listens at this time.</summary>
    public MovementBuilder Event(float time, string name)
    {
        movement.Events.Add((time, name));
        return this;
    }

    private MovementBuilder Add(string bone, BoneChannel channel, MotionKey[] keys)
    {
        movement.Add(new BoneTrack(SkeletonBuilder.Find(data.FindBone(bone), bone), channel, keys));
        return this;
    }
}

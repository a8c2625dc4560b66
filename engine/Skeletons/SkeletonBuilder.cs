namespace Tovana.Engine;

/// <summary>Makes skeletons in code that reads like the figure: bones from the root on, slots from the back, then animations.</summary>
public sealed class SkeletonBuilder(string name)
{
    public SkeletonData Data { get; } = new(name);

    /// <summary>A bone joined to its parent at a point.</summary>
    public SkeletonBuilder Bone(string name, string? parent = null, float x = 0, float y = 0, float turn = 0, float size = 1)
    {
        Data.Bones.Add(new BoneData(name, parent is null ? -1 : Find(Data.FindBone(parent), parent), new BonePose(x, y, turn, size, size)));
        return this;
    }

    /// <summary>A slot before all earlier ones, with what it carries at first.</summary>
    public SkeletonBuilder Slot(string name, string bone, params Attachment[] attachments)
    {
        Data.Slots.Add(new SlotData(name, Find(Data.FindBone(bone), bone), attachments is [var first, ..] ? first.Name : null));
        foreach (var attachment in attachments)
            Data.DefaultSkin.Set(name, attachment);
        return this;
    }

    /// <summary>A slot with a soft limb between two bones.</summary>
    public SkeletonBuilder Limb(string name, string from, string to, Limb limb) =>
        Slot(name, from, limb.Between(Data, name, to));

    public SkeletonBuilder Animation(string name, float length, Action<MovementBuilder> move)
    {
        Data.Add(new Movement(Data, name, length, move));
        return this;
    }

    internal static int Find(int index, string name) => index >= 0 ? index : throw new KeyNotFoundException($"There is no bone or slot \"{name}\".");
}

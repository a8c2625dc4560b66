namespace Tovana.Engine;

/// <summary>What all figures of a kind share: bones, slots, skins, and the animations in their order.</summary>
public sealed class SkeletonData(string name)
{
    internal const float StandardMix = 0.2f;

    private readonly Dictionary<string, Movement> _movements = [];

    public string Name { get; } = name;
    public List<BoneData> Bones { get; } = [];
    public List<SlotData> Slots { get; } = [];
    public List<Skin> Skins { get; } = [new Skin("default")];

    /// <summary>The animations in the order in which they were added.</summary>
    public List<Movement> Animations { get; } = [];

    /// <summary>Seconds in which one animation passes into the next, unless it says otherwise.</summary>
    public float Mix { get; set; } = StandardMix;

    /// <summary>Finds the nearest animation when a name is unknown; null leaves it unknown.</summary>
    public Func<string, Movement?>? Resolve { get; set; }

    /// <summary>Finds the nearest bone when a name is unknown; null leaves it unknown.</summary>
    public Func<string, string?>? ResolveBone { get; set; }

    /// <summary>Makes a skin when its name is unknown: a colour, say. Null leaves the figure as it is.</summary>
    public Func<string, Skin?>? ResolveSkin { get; set; }

    /// <summary>Makes what a slot shall carry when nothing of this name is known: the slot's name, then the attachment's.</summary>
    public Func<string, string, Attachment?>? ResolveAttachment { get; set; }

    public Skin DefaultSkin => Skins[0];

    /// <summary>What the figure covers at rest, seen from its root.</summary>
    public Rect Bounds { get; set; } = new(-100, 0, 200, 300);

    public void Add(Movement movement)
    {
        Animations.Add(movement);
        _movements[movement.Name] = movement;
    }

    /// <summary>The animation of just this name, or null.</summary>
    public Movement? FindAnimation(string name) => _movements.GetValueOrDefault(name);

    /// <summary>The animation of this name, else the nearest, else null.</summary>
    public Movement? FindNearestAnimation(string name) => FindAnimation(name) ?? Resolve?.Invoke(name);

    public int FindBone(string name) => Bones.FindIndex(bone => bone.Name == name);

    /// <summary>The bone of this name, else the nearest, else -1.</summary>
    public int FindNearestBone(string name) =>
        FindBone(name) is var bone and >= 0 ? bone : ResolveBone?.Invoke(name) is { } near ? FindBone(near) : -1;

    /// <summary>Whether a bone is another one, or hangs on it.</summary>
    internal bool Carries(int carrier, int bone)
    {
        while (bone > carrier)
            bone = Bones[bone].Parent;
        return bone == carrier;
    }

    public int FindSlot(string name) => Slots.FindIndex(slot => slot.Name == name);
}

namespace Tovana.Contents.Math.Seasons;

/// <summary>Something that friends can have.</summary>
/// <param name="Type">The number by which the lecture keeps it.</param>
/// <param name="Picture">How it looks in the tray and on the ground.</param>
/// <param name="Height">How high it is on the ground.</param>
/// <param name="Show">Puts it on somebody, who may be in the water.</param>
public sealed record FriendItem(int Type, Picture Picture, float Height, Action<Skeleton, bool> Show)
{
    /// <summary>What somebody does who has it.</summary>
    public string Idle { get; init; } = "idle";

    /// <summary>What they do when the child taps them.</summary>
    public string Touch { get; init; } = "touch";

    /// <summary>What somebody does in the water with it.</summary>
    public string IdleInWater { get; init; } = "idle";

    /// <summary>What somebody does on the way with it.</summary>
    public string Ride { get; init; } = "idle";

    /// <summary>Whether one can be in deep water with it.</summary>
    public bool LetsSwim { get; init; }

    /// <summary>Whether one stands on the water with it, and not in it.</summary>
    public bool IsBoard { get; init; }

    /// <summary>A place in the tray for it.</summary>
    public ObjectPair InTray(Node stage) => new(Type, Picture, () => Make(stage));

    /// <summary>One that lies in the landscape.</summary>
    public ItemThing Make(Node stage, Vector2 at = default) => stage.Figure(Rigs.Prop(Picture, Height), at).Node.Add<ItemThing>(thing => thing.item = this);
}

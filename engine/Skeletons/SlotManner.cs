namespace Tovana.Engine;

/// <summary>When an animation shows something in a slot.</summary>
public enum SlotManner
{
    /// <summary>In each pass, and no longer than it plays.</summary>
    Always,

    /// <summary>Not in each pass of a loop: nobody blinks like a clock. In the others the slot shows what it does at first.</summary>
    NowAndThen,

    /// <summary>Also for a moment after its end, while the figure comes to rest: a smile, a sad look.</summary>
    Lingering,
}

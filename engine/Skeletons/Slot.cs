namespace Tovana.Engine;

/// <summary>What a figure shows in one slot now. Set by code, it stays until an animation says otherwise or the set-up is restored.</summary>
public sealed class Slot(SlotData data) : IColored
{
    public SlotData Data { get; } = data;
    public Attachment? Attachment { get; set; }
    public Color Color { get; set; } = Color.White;
}

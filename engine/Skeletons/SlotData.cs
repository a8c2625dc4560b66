namespace Tovana.Engine;

/// <summary>A place in the order of drawing where a bone carries a picture, or none.</summary>
public sealed record SlotData(string Name, int Bone, string? Attachment);

namespace Tovana.Engine;

/// <summary>A camera of this computer.</summary>
/// <param name="IsFrontFacing">Whether it looks at whoever looks at the screen.</param>
public readonly record struct WebcamDevice(string Name, bool IsFrontFacing = true);

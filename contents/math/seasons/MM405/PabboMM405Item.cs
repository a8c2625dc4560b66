namespace Tovana.Contents.Math.MM405;

/// <summary>A flower for one of the beds.</summary>
public sealed class PabboMM405Item : PabboOpenWorldPlatformFlower;

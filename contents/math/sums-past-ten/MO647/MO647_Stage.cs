namespace Tovana.Contents.Math.MO647.Scripts;

/// <summary>Bricks fill the holes of a wall.</summary>
public sealed class MO647_Stage : FillTenStage;

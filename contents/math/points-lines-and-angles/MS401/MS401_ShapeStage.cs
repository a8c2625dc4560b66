namespace Tovana.Contents.Math.MS401;

/// <summary>Lines have become shapes.</summary>
public sealed class MS401_ShapeStage : MatchStage;

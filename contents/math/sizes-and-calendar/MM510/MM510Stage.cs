namespace Tovana.Contents.Math.MM510;

/// <summary>What the child has found is seen as a small picture for a moment, before that flies into the graph.</summary>
public sealed class MM510Stage : GuidedPlayStage
{
    protected override float IconRestSeconds => 0.5f;
}

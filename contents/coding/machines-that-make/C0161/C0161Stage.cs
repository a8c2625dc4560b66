namespace Tovana.Contents.Coding.C0161;

/// <summary>The child finds dinosaurs of one kind or another. One looks at each for a moment before it flies into the chart.</summary>
public sealed class C0161Stage : GuidedPlayStage
{
    protected override float IconRestSeconds => 0.5f;
}

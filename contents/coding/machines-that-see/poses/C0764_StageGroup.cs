namespace Tovana.Contents.Coding.Poses;

/// <summary>Poses are learned before a camera: without one their stage is left out, and where the child may not be seen all that comes of them, too.</summary>
public sealed class C0764_StageGroup : SkippingGroup
{
    /// <summary>In it the robot learns the poses.</summary>
    public StageBase lesson = null!;

    /// <summary>Where it goes on for a child who may not be seen.</summary>
    public StageBase outroStage1 = null!;
}

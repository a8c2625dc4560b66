namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>How somebody stands: the joints of a body, in pixels from the upper left. Those that aren't seen are null.</summary>
public sealed class HumanPoseModel
{
    public List<BodyPoint?>? bodyPoints { get; set; }

    /// <summary>Whether the host can't make sense of it.</summary>
    public bool isAbnormalPose { get; set; }

    public float threshold { get; set; }

    public BodyPoint? GetBodyPoint(EHumanPoseBodyParts part) => bodyPoints![(int)part];
}

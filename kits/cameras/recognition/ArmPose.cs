namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>What somebody does with both arms. Which one is the left doesn't count.</summary>
public enum ArmPose
{
    None,
    BothUp,
    BothOut,
    UpAndHip,
    BothHips,
    OnHead,
}

namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>A pose that somebody can imitate, told by the directions of its limbs.</summary>
public sealed record HumanPoseAngleMatchData(string PoseName, IReadOnlyList<HumanPoseAngleMatchInfo> MatchInfos)
{
    /// <summary>Whether somebody keeps every rule at least so well, from 0 to 1.</summary>
    public bool CheckForMatch(HumanPoseModel? pose, float checkMatchingRate) => pose is not null && MatchInfos.All(info =>
    {
        info.CheckForMatch(pose, out var rate);
        return rate >= checkMatchingRate;
    });
}

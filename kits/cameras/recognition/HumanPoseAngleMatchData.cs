using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>A pose that somebody can imitate, told by the directions of its limbs.</summary>
public sealed record HumanPoseAngleMatchData(string PoseName, IReadOnlyList<HumanPoseAngleMatchInfo> MatchInfos)
{
    private static readonly (EHumanPoseBodyParts From, EHumanPoseBodyParts To)[] s_limbs =
    [
        (BodyJointNeck, BodyJointHead),
        (BodyJointNeck, BodyJointLeftShoulder), (BodyJointLeftShoulder, BodyJointLeftElbow), (BodyJointLeftElbow, BodyJointLeftWrist),
        (BodyJointNeck, BodyJointRightShoulder), (BodyJointRightShoulder, BodyJointRightElbow), (BodyJointRightElbow, BodyJointRightWrist),
    ];

    /// <summary>The pose that somebody takes just now. A limb that isn't seen may be anywhere.</summary>
    /// <param name="validAngleRange">So many degrees beside its direction a limb is wrong.</param>
    public static HumanPoseAngleMatchData Create(string poseName, HumanPoseModel model, float validAngleRange) => new(poseName,
    [
        .. from limb in s_limbs
           let angle = HumanPoseAngleMatchInfo.AngleOf(model, limb.From, limb.To)
           where angle is not null
           select new HumanPoseAngleMatchInfo(limb.From, limb.To, angle.Value, validAngleRange),
    ]);

    /// <summary>Whether somebody keeps every rule at least so well, from 0 to 1.</summary>
    public bool CheckForMatch(HumanPoseModel? pose, float checkMatchingRate) => pose is not null && MatchInfos.All(info =>
    {
        info.CheckForMatch(pose, out var rate);
        return rate >= checkMatchingRate;
    });
}

namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>A rule of a pose: where one joint lies, seen from another.</summary>
/// <param name="MatchAngle">The direction, in degrees from the right, against the clock.</param>
/// <param name="ValidAngleRange">So many degrees beside it nothing is right any more.</param>
public sealed record HumanPoseAngleMatchInfo(EHumanPoseBodyParts From, EHumanPoseBodyParts To, float MatchAngle, float ValidAngleRange)
{
    /// <summary>Tells how well somebody keeps the rule, from 0 to 1, and whether at all. Joints that aren't seen keep none.</summary>
    public bool CheckForMatch(HumanPoseModel pose, out float matchingRate)
    {
        matchingRate = 0;
        if (AngleOf(pose, From, To) is not { } angle)
            return false;
        var difference = MathF.Abs(MathF.IEEERemainder(MatchAngle - angle, 360));
        matchingRate = ValidAngleRange > difference ? 1 - (difference / ValidAngleRange) : 0;
        return matchingRate > 0;
    }

    /// <summary>The direction from one joint to another; null when one of them isn't seen.</summary>
    internal static float? AngleOf(HumanPoseModel pose, EHumanPoseBodyParts from, EHumanPoseBodyParts to) =>
        pose.GetBodyPoint(from)?.ToVector2WithInvertedY() is { } start && pose.GetBodyPoint(to)?.ToVector2WithInvertedY() is { } end ? MathUtils.GetAngle360(start, end) : null;
}

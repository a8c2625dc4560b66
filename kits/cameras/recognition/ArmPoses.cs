using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>
/// Tells five poses of the arms, and rather sees none than a wrong one. Its limits were found with drawn children behind a desk; lengths are
/// shares of the torso.
/// </summary>
public static class ArmPoses
{
    private const float High = 0.92f, Raised = 0.45f, OverHead = 0.4f, NearNose = 0.45f, Aside = 0.45f, Level = 0.45f, ElbowAside = 0.17f, Low = -0.6f;
    private const float Bent = 120, Stretched = 125, Straight = 150;

    private enum Arm
    {
        Unclear,
        Up,
        Out,
        Hip,
        Head,
    }

    public static ArmPose Of(HumanPoseModel? body)
    {
        if (At(BodyJointNose) is not { } nose || At(BodyJointLeftShoulder) is not { } left || At(BodyJointRightShoulder) is not { } right)
            return ArmPose.None;
        var middle = (left + right) / 2;
        // Whoever turns aside has narrow shoulders, whoever looks down a short neck.
        var torso = MathF.Max(1.5f * Vector2.Distance(left, right), MathF.Max(2 * Vector2.Distance(nose, middle), 1));
        return (ArmAt(left, BodyJointLeftElbow, BodyJointLeftWrist), ArmAt(right, BodyJointRightElbow, BodyJointRightWrist)) switch
        {
            (Arm.Up, Arm.Up) => ArmPose.BothUp,
            (Arm.Out, Arm.Out) => ArmPose.BothOut,
            (Arm.Hip, Arm.Hip) => ArmPose.BothHips,
            (Arm.Head, Arm.Head) => ArmPose.OnHead,
            (Arm.Up, Arm.Hip) or (Arm.Hip, Arm.Up) => ArmPose.UpAndHip,
            _ => ArmPose.None,
        };

        Vector2? At(EHumanPoseBodyParts joint) => body?.GetBodyPoint(joint)?.ToVector2WithInvertedY();

        Arm ArmAt(Vector2 shoulder, EHumanPoseBodyParts elbowJoint, EHumanPoseBodyParts wristJoint)
        {
            if (At(elbowJoint) is not { } elbow || At(wristJoint) is not { } wrist)
                return Arm.Unclear;
            // Away from the body is the same way for both arms.
            var scale = new Vector2(MathF.Sign(shoulder.X - middle.X), 1) / torso;
            return Tell((elbow - shoulder) * scale, (wrist - shoulder) * scale, MathF.Abs(wrist.X - nose.X) / torso);
        }
    }

    /// <param name="elbow">Where the elbow is, from the shoulder.</param>
    /// <param name="wrist">Where the wrist is, from the shoulder.</param>
    /// <param name="fromNose">How far the wrist is beside the nose.</param>
    private static Arm Tell(Vector2 elbow, Vector2 wrist, float fromNose)
    {
        var turn = MathF.Abs(MathUtils.GetAngle360(elbow, wrist) - MathUtils.GetAngle360(elbow, Vector2.Zero));
        var bend = MathF.Min(turn, 360 - turn);
        return wrist.Y > High || (wrist.Y > Raised && bend > Bent) ? Arm.Up
            : wrist.Y > OverHead && bend <= Bent && fromNose < NearNose ? Arm.Head
            : wrist.X > Aside && MathF.Abs(wrist.Y) < Level && bend > Stretched ? Arm.Out
            : elbow.X > ElbowAside && wrist.Y < Low && bend < Straight && wrist.X < elbow.X ? Arm.Hip
            : Arm.Unclear;
    }
}

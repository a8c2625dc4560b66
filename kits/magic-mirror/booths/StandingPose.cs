using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Modules.Booths;

/// <summary>A pose that a friend shows, and that is told when a child takes it. Which side is which doesn't count.</summary>
public sealed class StandingPose
{
    /// <summary>So well each arm has to point the right way; it may miss it by 30 degrees.</summary>
    private const float Rate = 0.7f, Range = 100;

    private readonly Func<PlavoPoseRecognizer, bool> _isTaken;

    private StandingPose(string name, Color color, ArmPose arms) => (Name, Color, Arms, _isTaken) = (name, color, arms, seen => seen.ArmPose == arms);

    /// <param name="upperArm">Which way it points, in degrees above the ground; hanging down is -90.</param>
    /// <param name="forearm">The same from the elbow; above 90 it points inwards.</param>
    private StandingPose(string name, Color color, float upperArm, float forearm)
    {
        // The left arm is seen on the right.
        HumanPoseAngleMatchData rules = new(name,
        [
            new(BodyJointLeftShoulder, BodyJointLeftElbow, upperArm, Range), new(BodyJointLeftElbow, BodyJointLeftWrist, forearm, Range),
            new(BodyJointRightShoulder, BodyJointRightElbow, 180 - upperArm, Range), new(BodyJointRightElbow, BodyJointRightWrist, 180 - forearm, Range),
        ]);
        (Name, Color, Rules, _isTaken) = (name, color, rules, seen => rules.CheckForMatch(seen.ReactiveRecentImageAnalysisData.CurrentValue, Rate));
    }

    public static StandingPose ArmsUp { get; } = new("arms_up", Colors.Blue, ArmPose.BothUp);
    public static StandingPose ArmsOut { get; } = new("arms_out", Colors.Yellow, ArmPose.BothOut);
    public static StandingPose ArmUpAndHip { get; } = new("arm_up_and_hip", Colors.Pink, ArmPose.UpAndHip);
    public static StandingPose HandsOnHips { get; } = new("hands_on_hips", Colors.Purple, ArmPose.BothHips);
    public static StandingPose HandsOnHead { get; } = new("hands_on_head", Colors.Red, ArmPose.OnHead);

    /// <summary>Hands beside the head are antlers.</summary>
    public static StandingPose Reindeer { get; } = new("reindeer", Colors.Red, 15, 115);

    /// <summary>Hands that meet high above the head are a long tooth.</summary>
    public static StandingPose Narwhal { get; } = new("narwhal", Colors.Yellow, 65, 115);

    /// <summary>Arms are wings.</summary>
    public static StandingPose Owl { get; } = new("owl", Colors.Orange, 10, 10);

    /// <summary>Arms are flippers that stand out a little.</summary>
    public static StandingPose Seal { get; } = new("seal", Colors.Green, -48, -48);

    /// <summary>The animation of everybody on two legs that holds this pose.</summary>
    public string Name { get; }

    /// <summary>All cards with this pose have it: so a child knows again what it has won.</summary>
    public Color Color { get; }

    /// <summary>What the arms do; none of the usual poses for an animal.</summary>
    public ArmPose Arms { get; }

    /// <summary>Where each joint has to lie; null for what only the arms do.</summary>
    public HumanPoseAngleMatchData? Rules { get; }

    /// <summary>Whether the child that is seen stands like this.</summary>
    public bool IsTaken(PlavoPoseRecognizer seen) => _isTaken(seen);

    /// <summary>Somebody in this pose, as a card to choose.</summary>
    public Picture ToCard(SkeletonData who, float width, float height) =>
        new StoryPicture(Color, width, height).Friend(who, 0, Mood.Glad, Name, size: 0.98f).ToPicture();
}

using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Modules.Booths;

/// <summary>A pose that a friend shows, and that is told when a child takes it, seen as in a mirror.</summary>
public sealed class StandingPose
{
    /// <summary>So well each arm has to point the right way; it may miss it by 30 degrees.</summary>
    private const float Rate = 0.7f, Range = 100;

    private StandingPose(string name, Color color, float upperArm, float forearm) : this(name, color, (upperArm, forearm), (upperArm, forearm)) { }

    /// <param name="rightArm">
    /// That on the right of the picture: which way it points, in degrees above the ground, and which way from the elbow on. Hanging down is -90, and above 90 it
    /// points inwards.
    /// </param>
    /// <param name="leftArm">That on the left.</param>
    private StandingPose(string name, Color color, (float Upper, float Fore) rightArm, (float Upper, float Fore) leftArm)
    {
        // The left arm is seen on the right.
        Rules = new(name,
        [
            new(BodyJointLeftShoulder, BodyJointLeftElbow, rightArm.Upper, Range), new(BodyJointLeftElbow, BodyJointLeftWrist, rightArm.Fore, Range),
            new(BodyJointRightShoulder, BodyJointRightElbow, 180 - leftArm.Upper, Range), new(BodyJointRightElbow, BodyJointRightWrist, 180 - leftArm.Fore, Range),
        ]);
        (Name, Color) = (name, color);
    }

    public static StandingPose ArmsUp { get; } = new("arms_up", Colors.Blue, 65, 85);
    public static StandingPose ArmsOut { get; } = new("arms_out", Colors.Yellow, 0, 0);
    public static StandingPose ArmUpAndHip { get; } = new("arm_up_and_hip", Colors.Pink, (65, 85), (-48, -135));
    public static StandingPose HandsOnHips { get; } = new("hands_on_hips", Colors.Purple, -48, -135);
    public static StandingPose HandsOnHead { get; } = new("hands_on_head", Colors.Red, 35, 140);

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

    /// <summary>Where each joint has to lie.</summary>
    public HumanPoseAngleMatchData Rules { get; }

    /// <summary>Whether the child that is seen stands like this.</summary>
    public bool IsTaken(PlavoPoseRecognizer seen) => Rules.CheckForMatch(seen.ReactiveRecentImageAnalysisData.CurrentValue, Rate);

    /// <summary>Somebody in this pose, as a card.</summary>
    public Picture ToCard(SkeletonData who, float width, float height) =>
        new StoryPicture(Color, width, height).Friend(who, 0, Mood.Glad, Name, size: 0.98f).ToPicture();
}

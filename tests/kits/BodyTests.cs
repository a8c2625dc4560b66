using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.Booths;
using Tovana.Modules.Common.Plavo.Lecture.Coding.PoseRecognition;
using Tovana.Modules.HumanPoseAnalysis;
using Tovana.Modules.LiveCameraManager;
using Tovana.Stock;
using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Kits.Tests;

/// <summary>How somebody stands before a camera.</summary>
public sealed class BodyTests : RunningApp
{
    /// <summary>The whole way: camera, host, net and rules. The mirrored picture shows the right arm, which hangs a little, on the left.</summary>
    [Theory]
    [InlineData("arms-down.jpg", "")]
    [InlineData("arms-out.jpg", "arms_out")]
    [InlineData("arms-up.jpg", "arms_up")]
    public void APoseBeforeTheCameraIsToldAndDrawn(string photo, string pose)
    {
        Game.Services.Set<IWebcamInput>(new SeenPicture(_ => Texture.Decode(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, photo)))));
        var mirror = new Node("place").Mirror(Picture.Draw("glass", 680, 560, static p => p.Fill(Craft.Box(0, 0, 680, 560), Color.White)), default, 0);
        var joints = PoseAnalysisDataRenderer.Add(mirror);
        End(mirror.InitializeAsync(new CameraPermissionChecker()));
        End(mirror.Play());
        using var poses = new PlavoPoseRecognizer(mirror);
        poses.StartRecognition();
        Step(1);
        Assert.Equal(pose, Told(poses.ReactiveRecentImageAnalysisData.CurrentValue));
        joints.Render(poses.ReactiveRecentImageAnalysisData.CurrentValue);
        var nose = joints.GetPoint(BodyJointNose);
        Assert.InRange(Vector2.Distance(nose.LocalPosition.AsVector2(), new(12, 104)), 0, 25);
        Assert.True(nose.IsActive);
        poses.StopRecognition();
        Assert.Null(poses.ReactiveRecentImageAnalysisData.CurrentValue);
    }

    /// <summary>Elbows and wrists from the shoulder, away from the body; up is up. First the arm on the right. Which one is up counts.</summary>
    [Theory]
    [InlineData("arms_up", 5, 30, 8, 60, 5, 30, 8, 60)]
    [InlineData("arms_out", 28, 0, 55, 3, 28, 0, 55, 3)]
    [InlineData("arm_up_and_hip", 5, 30, 8, 60, 20, -25, 8, -45)]
    [InlineData("", 20, -25, 8, -45, 5, 30, 8, 60)]
    [InlineData("hands_on_hips", 20, -25, 8, -45, 20, -25, 8, -45)]
    [InlineData("hands_on_head", 22, 15, -10, 40, 22, 15, -10, 40)]
    [InlineData("", 2, -28, 3, -55, 2, -28, 3, -55)]
    [InlineData("", 5, 30, 8, 60, 28, 0, 55, 3)]
    public void FivePosesAreToldApart(string pose, float elbowX, float elbowY, float wristX, float wristY, float otherElbowX, float otherElbowY, float otherWristX, float otherWristY)
    {
        var body = Stand(new(elbowX, elbowY), new(wristX, wristY), new(otherElbowX, otherElbowY), new(otherWristX, otherWristY));
        Assert.Equal(pose, Told(body));
        body.bodyPoints![(int)BodyJointLeftWrist] = null;
        Assert.Equal("", Told(body));
    }

    [Theory]
    [InlineData(350, 40, 0.5f, true)]
    [InlineData(350, 40, 0.51f, false)]
    [InlineData(340, 30, 0, true)]
    [InlineData(340, 30, 0.01f, false)]
    public void APoseIsToldByTheDirectionsOfItsLimbs(float angle, float range, float rate, bool matches)
    {
        // Its upper arm points 10 degrees upwards.
        var body = Stand(new(MathF.Cos(MathF.PI / 18) * 30, MathF.Sin(MathF.PI / 18) * 30), default, default, default);
        HumanPoseAngleMatchInfo upperArm = new(BodyJointLeftShoulder, BodyJointLeftElbow, angle, range);
        Assert.Equal(matches, new HumanPoseAngleMatchData("owl", [upperArm]).CheckForMatch(body, rate));
        Assert.False(new HumanPoseAngleMatchData("owl", [upperArm, upperArm with { To = BodyJointSpine }]).CheckForMatch(body, 0.01f));
    }

    /// <summary>Only limbs that were seen count: a desk may hide the others.</summary>
    [Fact]
    public void APoseIsTakenFromWhoeverIsSeen()
    {
        var (waving, calm) = (Stand(new(5, 30), new(8, 60), new(2, -28), new(3, -55)), Stand(new(2, -28), new(3, -55), new(2, -28), new(3, -55)));
        var pose = HumanPoseAngleMatchData.Create("waving", waving, 30);
        Assert.Equal((true, false), (pose.CheckForMatch(waving, 1), pose.CheckForMatch(calm, 0.1f)));
    }

    /// <summary>Which of the poses it is, if any.</summary>
    private static string Told(HumanPoseModel? body) =>
        string.Join(" or ", new[] { StandingPose.ArmsUp, StandingPose.ArmsOut, StandingPose.ArmUpAndHip, StandingPose.HandsOnHips, StandingPose.HandsOnHead }
            .Where(pose => pose.Rules.CheckForMatch(body, 0.7f)).Select(static pose => pose.Name));

    /// <summary>A body with shoulders, a nose and arms; nothing else is seen of it.</summary>
    private static HumanPoseModel Stand(Vector2 elbow, Vector2 wrist, Vector2 otherElbow, Vector2 otherWrist)
    {
        var body = new HumanPoseModel { bodyPoints = [.. new BodyPoint?[16]] };
        Put(BodyJointNose, new(100, 75));
        Put(BodyJointLeftShoulder, new(120, 100));
        Put(BodyJointRightShoulder, new(80, 100));
        Put(BodyJointLeftElbow, new(120 + elbow.X, 100 - elbow.Y));
        Put(BodyJointLeftWrist, new(120 + wrist.X, 100 - wrist.Y));
        Put(BodyJointRightElbow, new(80 - otherElbow.X, 100 - otherElbow.Y));
        Put(BodyJointRightWrist, new(80 - otherWrist.X, 100 - otherWrist.Y));
        return body;

        void Put(EHumanPoseBodyParts joint, Vector2 at) => body.bodyPoints![(int)joint] = new() { x = at.X, y = at.Y };
    }
}

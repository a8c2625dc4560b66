/*
 * Puts made-up body points before the pose mirror and checks which poses it recognises and how it
 * helps a child that is stuck. Look sets the camera picture and the pose that the host reports
 * from then on, and is called before the lecture opens so that the mirror starts with them. One
 * test reads the recogniser directly. The others play PosesStage in one of two small lectures,
 * with a check button or with a help popup, and watch its counter, the sounds or the popup.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Booths;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;
using Tovana.Modules.Common.Plavo.Lecture.Coding.PoseRecognition;
using Tovana.Modules.LiveCameraManager;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;
using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;

namespace Tovana.Kits.Tests;

/// <summary>A child that takes the same pose as a friend, before a camera.</summary>
public sealed class PoseMirrorTests
{
    private static readonly PoseQuestion[] s_questions = [new(StandingPose.Owl, "", ""), new(StandingPose.Narwhal, "", "")];

    /// <summary>Each animal is told from the others, and from a child that only stands there. Arms point so many degrees above the ground.</summary>
    [Theory]
    [InlineData("reindeer", 30, 105)]
    [InlineData("narwhal", 75, 125)]
    [InlineData("owl", -5, 25)]
    [InlineData("seal", -40, -60)]
    [InlineData(null, -82, -88)]
    public void AnimalsAreToldApart(string? animal, float upperArm, float forearm)
    {
        using var run = new LectureRun(new ZZ104Scene());
        using var here = run.Game.Enter();
        Look(run, upperArm, forearm);
        run.Open();
        var mirror = new Node("place").Mirror(Things.Slot(600, 540), default, 0);
        mirror.InitializeAsync(new CameraPermissionChecker()).Forget();
        run.Game.StepUntil(() => mirror.Available, 1);
        mirror.Play().Forget();
        using var seen = new PlavoPoseRecognizer(mirror);
        seen.StartRecognition();
        Assert.True(run.Game.StepUntil(() => seen.ReactiveRecentImageAnalysisData.CurrentValue is not null, 2));
        StandingPose[] animals = [StandingPose.Reindeer, StandingPose.Narwhal, StandingPose.Owl, StandingPose.Seal];
        // SingleOrDefault throws if two animals match, so this also proves that the poses exclude
        // each other. Arms that hang down match none, which gives null.
        Assert.Equal(animal, animals.SingleOrDefault(pose => pose.IsTaken(seen))?.Name);
    }

    /// <summary>Nobody gets stuck before a camera that doesn't see what the child does.</summary>
    [Fact]
    public void APoseCountsWhenItIsSeenOrWhenTheChildSaysSo()
    {
        using var run = new LectureRun(new ZZ104Scene());
        using var here = run.Game.Enter();
        Look(run, -85, -85);
        run.Open();
        var stage = run.Game.Scenes.Find<PosesStage>()!;
        // Hanging arms are no pose, and the time ends before the child has hesitated for long, so
        // nothing may count yet.
        Assert.False(run.Game.StepUntil(() => stage.taken > 0, Hesitation.Long - 2));
        Look(run, 5, 5);
        Assert.True(run.Game.StepUntil(() => stage.taken == 1, 6));
        // Level arms were right for the owl but are not for the narwhal, so the count stays at 1.
        // This wait goes beyond the long hesitation, after which the child can say by a tap that
        // the pose is done.
        Assert.False(run.Game.StepUntil(() => stage.taken > 1, Hesitation.Long + 2));
        run.Game.Input.Tap(new(960, 540 - 395)).Forget();
        Assert.True(run.Game.StepUntil(() => stage.taken == 2, 6));
        Assert.Empty(run.Failures);
    }

    /// <summary>Nobody has shown a pose yet.</summary>
    [Fact]
    public void WhoStandsAsideIsAskedIntoTheRingAgain()
    {
        using var run = new LectureRun(new ZZ104Scene());
        using var here = run.Game.Enter();
        // With 190 added, the nose is at x = 430 in a picture 480 wide, far from the middle.
        Look(run, -85, -85, aside: 190);
        run.Open();
        var heard = new List<string>();
        run.Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        // The condition is never met, so this just lets 25 seconds pass.
        run.Game.StepUntil(static () => false, 25);
        Assert.Contains(heard, static name => name.StartsWith("shutter", StringComparison.Ordinal));
        Assert.DoesNotContain(heard, IsHelp);
        Look(run, -85, -85);
        Assert.True(run.Game.StepUntil(() => heard.Exists(IsHelp), 25));

        static bool IsHelp(string name) => name.StartsWith("pop", StringComparison.Ordinal);
    }

    /// <summary>Whoever is quick closes it at once, whoever waits is shown how, and whoever has done what it shows needn't come back to the button.</summary>
    [Fact]
    public void HelpIsThereUntilItIsClosedOrTheChildStandsInTheRing()
    {
        using var run = new LectureRun(new ZZ105Scene());
        using var here = run.Game.Enter();
        Look(run, -85, -85, aside: 190);
        run.Open();
        var help = run.Game.Scenes.Find<PlavoFaceRecognition_HelpPopup>()!;
        Touch(node => node == NextTouch());
        Assert.True(run.Game.StepUntil(() => !help.IsOpened.CurrentValue, 0.5f));
        Assert.Null(NextTouch());
        // With the popup closed, the target that remains directly under its node is the button
        // that opens it again.
        Touch(node => node.Parent == help.Node);
        Assert.True(run.Game.StepUntil(() => help.IsOpened.CurrentValue, 0.5f));
        // Nobody taps now: standing in the middle has to close the popup.
        Look(run, -85, -85);
        Assert.True(run.Game.StepUntil(() => !help.IsOpened.CurrentValue, 6));
        Assert.Empty(run.Failures);

        Node? NextTouch() => ((IKnowsNextMoves)help).NextMoves().OfType<Move.Tap>().SingleOrDefault()?.Thing;

        void Touch(Func<Node, bool> isMeant)
        {
            // The cast to a nullable type makes FirstOrDefault give null when there is no target,
            // instead of an empty one that would look like a find.
            PointerTarget? Found() => run.Game.Input.FindTargets().Where(target => target.IsReachable && isMeant(target.Node)).Cast<PointerTarget?>().FirstOrDefault();
            Assert.True(run.Game.StepUntil(() => Found() is not null, 2));
            run.Game.Input.Tap(Found()!.Value.Point).Forget();
        }
    }

    /// <summary>Somebody stands in the picture, in its middle or beside it, with both arms alike.</summary>
    private static void Look(LectureRun run, float upperArm, float forearm, float aside = 0)
    {
        // The picture is plain green because nobody is looked for in it: the body comes from
        // NextPose below.
        run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Picture.Draw("green", 480, 480, static p => p.Fill(Craft.Box(0, 0, 480, 480), Colors.Green)).ToTexture()));
        var points = new Vector2[16];
        // Side 1 is the child's left, which lies on the right of the picture, at the greater x.
        foreach (var (side, shoulder, elbow, wrist) in new[] { (1, BodyJointLeftShoulder, BodyJointLeftElbow, BodyJointLeftWrist), (-1, BodyJointRightShoulder, BodyJointRightElbow, BodyJointRightWrist) })
        {
            points[(int)shoulder] = new(240 + (side * 40), 280);
            // Both angles are measured from the ground, the forearm's too. With 30 degrees the
            // left elbow is at (280 + 52, 280 - 30) = (332, 250); a forearm at 105 degrees then
            // points up and slightly inwards.
            points[(int)elbow] = points[(int)shoulder] + Way(side, upperArm);
            points[(int)wrist] = points[(int)elbow] + Way(side, forearm);
        }
        (points[(int)BodyJointNose], points[(int)BodyJointLeftEye], points[(int)BodyJointRightEye]) = (new(240, 200), new(250, 190), new(230, 190));
        points = Array.ConvertAll(points, point => point + new Vector2(aside, 0));
        // Written with the invariant culture, since a decimal comma in a number would break the
        // JSON.
        var json = $$"""{"bodyPoints":[{{string.Join(',', points.Select(static point => FormattableString.Invariant($$"""{"x":{{point.X}},"y":{{point.Y}}}""")))}}],"isAbnormalPose":false,"threshold":0.5}""";
        run.Host.NextPose = () => json;

        // An arm segment is 60 long. The sine is negated because y grows downwards in the picture.
        static Vector2 Way(int side, float degrees) => 60 * new Vector2(side * MathF.Cos(degrees * MathF.PI / 180), -MathF.Sin(degrees * MathF.PI / 180));
    }

    private sealed class PosesStage : StageBase
    {
        public PoseMirror mirror = null!;
        public bool showsHelp;
        /// <summary>
        /// Goes up when Imitate has come to its end, whether the pose was seen or the child said
        /// so.
        /// </summary>
        public int taken;

        /// <summary>
        /// The mirror is opened first, and the help comes before Begin, so a child can learn where
        /// to stand before poses are asked for. The questions then follow one after the other, and
        /// what Imitate returns is removed before the next.
        /// </summary>
        protected override async Task Run()
        {
            await mirror.Open(new());
            if (showsHelp)
                await mirror.ShowHelp(look: Booth_SoundKey.shutter, Visit);
            await mirror.Begin(look: Booth_SoundKey.shutter, help: [Booth_SoundKey.card], Visit);
            foreach (var question in s_questions)
            {
                (await mirror.Imitate(this, question, Visit)).Destroy();
                taken++;
            }
        }
    }

    /// <summary>
    /// Has the check button and no help popup, for the tests about poses and the ring.
    /// </summary>
    [SoundsOf(typeof(Booth))]
    private sealed class ZZ104Scene : Lecture
    {
        protected override void Build()
        {
            var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
            scene.Stage<PosesStage>(static stage =>
            {
                stage.mirror = PoseMirror.Add(stage.Node, Cast.Bimo, Cast.Vezo, Things.Slot(600, 540), s_questions);
                stage.mirror.AddCheck();
            });
        }
    }

    /// <summary>
    /// Has the help popup and no check button; showsHelp makes the stage open it before the first
    /// question.
    /// </summary>
    [SoundsOf(typeof(Booth))]
    private sealed class ZZ105Scene : Lecture
    {
        protected override void Build()
        {
            var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
            scene.Stage<PosesStage>(static stage =>
            {
                stage.mirror = PoseMirror.Add(stage.Node, Cast.Bimo, Cast.Vezo, Things.Slot(600, 540), s_questions);
                stage.mirror.AddHelp();
                stage.showsHelp = true;
            });
        }
    }
}

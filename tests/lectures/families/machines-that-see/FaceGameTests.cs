using System.Text.Json;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Coding.C1265;
using Tovana.Modules.Booths;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;
using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;
using EPhaseType = Tovana.Contents.Coding.C1265.C1265_MainStage.EPhaseType;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Before a camera a face can do in the games of C1265 what a finger does elsewhere.</summary>
public sealed class FaceGameTests : IDisposable
{
    private const float Width = 186;

    private readonly LectureRun _run = new(new C1265Scene());

    public void Dispose() => _run.Dispose();

    [Fact]
    public void ANoseThatStaysOnAnAnswerChoosesIt()
    {
        var phase = (C1265_Phase2_2)Begin(EPhaseType.Phase2_2);
        Assert.True(_run.Game.StepUntil(() => phase.help.IsOpen, 5));
        Close(phase.help);
        foreach (var side in new[] { -1, 1, 1, -1 })
        {
            _run.Host.NextFace = () => Face(new(0, -29));
            WaitForTurn(phase);
            var asked = phase.quizzes.Single(static quiz => quiz.Answers[0].Node.IsActive);
            _run.Host.NextFace = () => Face(new(side * 155, -29));
            Assert.True(_run.Game.StepUntil(() => !asked.Answers[0].Node.IsActive, 9));
        }
        Assert.True(_run.Game.StepUntil(() => !phase.Node.IsActive, 3));
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void TheMirrorLearnsAFaceThatStays()
    {
        using var here = _run.Game.Enter();
        _run.Host.NextFace = static () => "";
        Open();
        C1265_Stage1? Stage() => _run.Game.Scenes.Find<C1265_Stage1>(Among.Active);
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => Stage()?.Interact is { CanInteract: true });
        var stage = Stage()!;
        Assert.False(_run.Game.StepUntil(() => stage.ray.IsSwitchedOn, 60));
        _run.Host.NextFace = static () => Face(default);
        Assert.False(_run.Game.StepUntil(() => stage.ray.IsSwitchedOn, 1.5f));
        Assert.True(_run.Game.StepUntil(() => stage.ray.IsSwitchedOn, 10));
        Assert.True(_run.Game.StepUntil(() => stage.help.IsOpen, 15));
        stage.help.Close();
        Assert.True(_run.Game.StepUntil(() => stage.IsCompleted, 2));
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void WhoIsNotSeenIsShownWhereTheFaceBelongs()
    {
        var phase = (C1265_Phase2_2)Begin(EPhaseType.Phase2_2);
        _run.Host.NextFace = static () => "";
        var place = phase.mirror.Node.LocalPosition;
        _run.Game.Pass(15);
        Assert.True(phase.help.IsOpen);
        Assert.NotEqual(place, phase.mirror.Node.LocalPosition);
        _run.Host.NextFace = static () => Face(default);
        _run.Game.Pass(6);
        Assert.True(phase.help.IsOpen);
        Close(phase.help);
        _run.Game.Pass(1);
        Assert.Equal(place, phase.mirror.Node.LocalPosition);
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void DogsRunOffWhenTheHeadTurns()
    {
        _run.Host.NextFace = static () => Face(default);
        var phase = (C1265_Phase3_1)Begin(EPhaseType.Phase3_1);
        WaitForTurn(phase);
        _run.Game.Pass(2);
        var home = phase.dogs[0].Node.Position;
        Assert.All(phase.NextMoves(), move => Assert.Equal(phase.whistle, ((Move.Tap)move).Thing));
        _run.Host.NextFace = static () => Face(default, turned: -24);
        Assert.True(_run.Game.StepUntil(() => phase.dogs[0].Node.Position != home, 1));
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void EachBiteIsSeen()
    {
        var phase = (C1265_Phase3_4)Begin(EPhaseType.Phase3_4);
        // The mouth opens and closes once a second.
        _run.Host.NextFace = () => Face(default, mouth: _run.Game.Clock.Time % 1 < 0.5 ? 0.25f : 0.01f);
        Assert.True(_run.Game.StepUntil(() => phase.likeButton.IsActive, 25));
        Assert.Empty(_run.Failures);
    }

    /// <summary>The game ends only when somebody has stood like the animal.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void PhotosOfTheChildAreKeptOnlyWithLeave(bool maySave)
    {
        _run.Host.MaySave = maySave;
        StandingPose[] animals = [StandingPose.Reindeer, StandingPose.Owl, StandingPose.Narwhal, StandingPose.Seal];
        // One after the other, until it is the right one.
        _run.Host.NextPose = () => Body(animals[(int)_run.Game.Clock.Time % animals.Length]);
        var phase = (C1265_Phase3_2)Begin(EPhaseType.Phase3_2);
        Assert.True(_run.Game.StepUntil(() => phase.flash.Color.A > 0, 60));
        Assert.Equal(maySave, _run.Game.Scenes.Find<C1265_ShareData>()!.PhotoSaveWorker.HasBytesOfImage);
        Assert.Empty(_run.Failures);
    }

    private void Open()
    {
        _run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Picture.Draw("room", 640, 360, static p => p.Fill(Craft.Box(0, 0, 640, 360), Color.Rgb(0x7090A0))).ToTexture()));
        _run.Open();
    }

    private C1265_Phase Begin(EPhaseType phase)
    {
        using var here = _run.Game.Enter();
        _run.Host.NextFace ??= static () => Face(default);
        Open();
        C1265_MainStage? Main() => _run.Game.Scenes.Find<C1265_MainStage>(Among.All);
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => Main()?.CurrentPhaseObject is not null);
        Main()!.ChangePhase((int)phase);
        return (C1265_Phase)Main()!.CurrentPhaseObject!;
    }

    private void Close(MirrorHelp help)
    {
        using var here = _run.Game.Enter();
        help.Close();
    }

    private void WaitForTurn(C1265_Phase phase) => Assert.True(_run.Game.StepUntil(() => phase.NextMoves().Any(), 20));

    /// <summary>A face as the host would tell it, in pixels from the middle of the camera's picture.</summary>
    /// <param name="mouth">How far it is open, as a share of the face's width.</param>
    private static string Face(Vector2 eyes, float turned = 0, float mouth = 0)
    {
        var face = PlavoImageAnalysisData.Straight(eyes, Width).Face;
        face.eulerAngle!.y = turned;
        foreach (var (upper, lower, lips) in new[] { (79, 85, 0.1f), (90, 94, 0f) })
            face.faceLandmarks![upper].y = face.faceLandmarks[lower].y - ((mouth + lips) * Width);
        return JsonSerializer.Serialize(face);
    }

    /// <summary>Somebody who stands like this, as the host would tell it, in pixels of the camera's picture.</summary>
    private static string Body(StandingPose pose)
    {
        var points = new Vector2[16];
        (points[(int)BodyJointLeftEye], points[(int)BodyJointRightEye]) = (new(326, 140), new(314, 140));
        (points[(int)BodyJointLeftShoulder], points[(int)BodyJointRightShoulder]) = (new(345, 190), new(295, 190));
        foreach (var rule in pose.Rules.MatchInfos)
            points[(int)rule.To] = points[(int)rule.From] + (40 * new Vector2(MathF.Cos(rule.MatchAngle * MathF.PI / 180), -MathF.Sin(rule.MatchAngle * MathF.PI / 180)));
        return $$"""{"bodyPoints":[{{string.Join(',', points.Select(static point => FormattableString.Invariant($$"""{"x":{{point.X}},"y":{{point.Y}}}""")))}}],"isAbnormalPose":false,"threshold":0.5}""";
    }
}

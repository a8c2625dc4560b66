using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;
using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;
using Tovana.Modules.Common.Selk;
using Tovana.Modules.FaceRecognition;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>The mirror in which a face wears what the child has painted.</summary>
public sealed class MagicMirrorTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFaceWearsWhatIsChosenWithAndWithoutACamera(bool hasCamera)
    {
        using var run = new LectureRun(new ZZ103Scene());
        using var here = run.Game.Enter();
        if (hasCamera)
        {
            run.Game.Services.Set<IWebcamInput>(new SeenPicture(static _ => Photo(100).ToTexture()));
            // It doesn't move, so it needs to be found only once; what is sent is mirrored.
            using var sent = Photo(-100).ToTexture();
            var face = FaceService.Read(sent);
            run.Host.NextFace = () => face;
        }
        run.Open();
        var mirror = run.Game.Scenes.Find<PlavoFaceRecognition_RecognitionPhase>(Among.All)!;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => mirror.arItemController.arItemPanels[0].SelectedNumber > 0);
        run.Game.StepUntil(static () => false, 0.5f);
        Assert.Equal(hasCamera, mirror.mirror.liveCameraManager.IsPlaying);
        var worn = Assert.Single(mirror.arItemController.arItemPanels[0].accessories);
        Assert.True(worn.itemImages[1]!.IsActive);
        // Whoever stands at the right side of the camera's picture is seen at the left side of a mirror.
        Assert.InRange(worn.Node.LocalPosition.X, hasCamera ? -260 : -30, hasCamera ? -140 : 30);
        // Only a photo of the child itself is kept as its work.
        mirror.OnConfirmButtonClick();
        run.Game.StepUntil(static () => false, 1);
        Assert.Equal(hasCamera, run.Game.Scenes.Find<PlavoCodingPaint_ShareData>()!.PhotoSaveWorker.HasBytesOfImage);
        Assert.Empty(run.Failures);
    }

    /// <summary>A star only on the right cheek; two friends who aren't there any more when another photo is wanted.</summary>
    [Fact]
    public void AChoiceShowsWhereItBelongsAndFriendsStepIntoThePhoto()
    {
        using var run = new LectureRun(new ZZ105Scene());
        using var here = run.Game.Enter();
        run.Open();
        var (stage, mirror) = (run.Game.Scenes.Find<PlavoFaceRecognition_Stage>(Among.All)!, run.Game.Scenes.Find<PlavoFaceRecognition_RecognitionPhase>(Among.All)!);
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => stage.Phase.CurrentValue == (int)PlavoFaceRecognition_Stage.EPhase.Capture);
        Assert.Equal([true, null], mirror.arItemController.arItemPanels[0].accessories.Select(static cheek => cheek.itemImages[1]?.IsSwitchedOn));
        Assert.All(mirror.friends, static friend => Assert.True(friend.Node.IsSwitchedOn));
        Assert.True(mirror.things.Distance.Y < 0);

        stage.ChangePhase((int)PlavoFaceRecognition_Stage.EPhase.Recognition);
        Assert.All(mirror.friends, static friend => Assert.False(friend.Node.IsSwitchedOn));
        Assert.Equal(default, mirror.things.Distance);
        Assert.Empty(run.Failures);
    }

    /// <summary>A computer that can't look for faces knows where the drawn one is.</summary>
    [Fact]
    public void ADrawnFaceIsWhereItWouldBeFound()
    {
        using var run = new LectureRun(new ZZ103Scene());
        using var here = run.Game.Enter();
        run.Open();
        using var portrait = run.Game.Scenes.Find<FaceMirror>(Among.All)!.drawnFace.ToTexture(0.3f);
        var (found, known) = (PlavoImageAnalysisData.Find(portrait, 0.3f)!, MirrorLook.DrawnFace);
        Assert.Equal(found.FaceWidth, known.FaceWidth, 40f);
        // Ears, nose, eyes and mouth.
        int[] points = [4, 28, 57, 60, 72, 79];
        Assert.True(points.All(point => Vector2.Distance(found.GetWorldPos(point), known.GetWorldPos(point)) < 40),
            string.Join('\n', points.Select(point => $"{point}: {found.GetWorldPos(point)}, and not {known.GetWorldPos(point)}")));
    }

    /// <summary>From the eyes down to the chin, and from ear to ear.</summary>
    [Theory]
    [InlineData("man")]
    [InlineData("woman")]
    [InlineData("person")]
    public void PointsOfAFaceLieWhereTheirNamesSay(string who)
    {
        using var photo = See(who, null);
        var face = PlavoImageAnalysisData.Find(photo, 1)!;
        var (eyes, lip, mouth) = (FaceRecognition_Define.GetEyesCenter(face), FaceRecognition_Define.GetPhiltrumCenter(face), FaceRecognition_Define.GetInsideMouthHeight(face));
        Assert.InRange(eyes.Y - lip.Y, face.FaceWidth * 0.2f, face.FaceWidth * 0.6f);
        Assert.InRange(FaceRecognition_Define.GetCenter(face, FaceRecognition_Define.RightEar).X, -face.FaceWidth, eyes.X - (face.FaceWidth * 0.4f));
        Assert.InRange(FaceRecognition_Define.GetCenter(face, FaceRecognition_Define.LeftEar).X, eyes.X + (face.FaceWidth * 0.4f), face.FaceWidth);
        // Their mouths are closed until they get another one.
        Assert.InRange(mouth, 0, MathF.Min(face.FaceWidth * 0.08f, FaceRecognition_Define.GetOutsideMouthHeight(face)));
        using var call = See(who, FaceRecognition_Define.GetCenter(face, [90, 94]));
        Assert.InRange(FaceRecognition_Define.GetInsideMouthHeight(PlavoImageAnalysisData.Find(call, 1)!), face.FaceWidth * 0.1f, face.FaceWidth * 0.3f);
    }

    /// <summary>From 10 degrees to the left to 10 to the right a head doesn't turn all the way round.</summary>
    [Fact]
    public void BetweenTwoPicturesAFaceGoesTheShortWay()
    {
        var (before, after) = (PlavoImageAnalysisData.Straight(default, 100), PlavoImageAnalysisData.Straight(new(10, 0), 100));
        (before.Face.eulerAngle!.z, after.Face.eulerAngle!.z) = (350, 10);
        var between = FaceRecognition_Define.Lerp(before, after, 0.25f);
        Assert.Equal(2.5f, FaceRecognition_Define.GetEyesCenter(between).X, 0.01f);
        Assert.Equal(355, between.Face.eulerAngle!.z, 0.01f);
    }

    /// <summary>Who only talks or keeps the mouth open doesn't bite.</summary>
    [Fact]
    public void AMouthHasToOpenAndCloseForABite()
    {
        using var calm = See("woman", null);
        var closed = PlavoImageAnalysisData.Find(calm, 1)!;
        using var call = See("woman", FaceRecognition_Define.GetCenter(closed, [90, 94]));
        var open = PlavoImageAnalysisData.Find(call, 1)!;
        var bites = new Bites();
        Assert.Equal([false, false, false, false, true, false, false, true], new[] { closed, closed, open, open, closed, closed, open, closed }.Select(bites.See));
    }

    /// <summary>Somebody before a wall, with an open mouth if its place is given. Without lips it would be none.</summary>
    private static Texture See(string who, Vector2? mouth) => Picture.Draw($"{who} before a wall {mouth}", 480, 480, p =>
    {
        p.Fill(Craft.Box(0, 0, 480, 480), Color.Rgb(0x7090A0));
        p.Draw(Pictures.Get(who), Rect.Around(default, new(360)));
        if (mouth is not { } at)
            return;
        p.Fill(Shape.Ellipse(Rect.Around(at, new(88, 98))), Color.Rgb(0xC4525A));
        p.Fill(Shape.Ellipse(Rect.Around(at, new(60, 70))), Color.Rgb(0x4A1418));
    }).ToTexture();

    private static Picture Photo(float x) => Picture.Draw($"somebody before a camera {x}", 640, 360, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(640, 360))), Color.Rgb(0x7090A0));
        p.Draw(Pictures.Get("man"), Rect.Around(new(x, 0), new(240)));
    });

    private sealed class ZZ103Scene : MagicMirrorScene
    {
        protected override void Build()
        {
            var scene = Begin<PlavoFaceRecognition_Entry>();
            scene.Stage<PlavoFaceRecognition_Stage>(stage =>
            {
                AddPainting(stage, scene.Share, Cast.Bimo);
                AddItems(AddMirror(stage, Backdrops.Room, Pictures.Get("woman")), scene.Share, [new MirrorItem(Things.Piece(Form.Circle, Color.White), Things.Slot(180, 180), EPatternType.Center)], FaceRecognition_Define.Eyes);
                AddPhoto(stage, Backdrops.Room);
            });
        }
    }

    private sealed class ZZ105Scene : MagicMirrorScene
    {
        protected override void Build()
        {
            var scene = Begin<PlavoFaceRecognition_Entry>();
            var star = new MirrorItem(Things.Piece(Form.Circle, Color.White), Things.Slot(180, 180), EPatternType.Center);
            scene.Stage<PlavoFaceRecognition_Stage>(stage =>
            {
                AddPainting(stage, scene.Share, Cast.Bimo);
                var mirror = AddMirror(stage, Backdrops.Room, Pictures.Get("woman"), hasLamps: true);
                AddChoices(mirror, scene.Share, [new MirrorChoice(star.Icon, star, null), new MirrorChoice(star.Icon, star, star)], FaceRecognition_Define.RightCheek, FaceRecognition_Define.LeftCheek);
                AddFriends(mirror, Cast.Bimo, Cast.Dozo);
                AddPhoto(stage, Backdrops.Room);
            });
        }
    }
}

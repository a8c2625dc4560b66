using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;
using Tovana.Modules.Common.Selk;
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
        Assert.Equal(hasCamera, mirror.liveCameraManager.IsPlaying);
        var worn = Assert.Single(mirror.arItemController.arItemPanels[0].accessories);
        Assert.True(worn.itemImages[1]!.IsActive);
        // Whoever stands at the right side of the camera's picture is seen at the left side of a mirror.
        Assert.InRange(worn.Node.LocalPosition.X, hasCamera ? -260 : -30, hasCamera ? -140 : 30);
        Assert.Empty(run.Failures);
    }

    /// <summary>A computer that can't look for faces knows where the drawn one is.</summary>
    [Fact]
    public void ADrawnFaceIsWhereItWouldBeFound()
    {
        using var run = new LectureRun(new ZZ103Scene());
        using var here = run.Game.Enter();
        run.Open();
        using var portrait = run.Game.Scenes.Find<PlavoFaceRecognition_RecognitionPhase>(Among.All)!.drawnFace.ToTexture(0.3f);
        var (found, known) = (PlavoImageAnalysisData.Find(portrait, 0.3f)!, MagicMirrorScene.DrawnFace);
        Assert.Equal(found.FaceWidth, known.FaceWidth, 40f);
        // Ears, nose, eyes and mouth.
        int[] points = [4, 28, 57, 60, 72, 79];
        Assert.True(points.All(point => Vector2.Distance(found.GetWorldPos(point), known.GetWorldPos(point)) < 40),
            string.Join('\n', points.Select(point => $"{point}: {found.GetWorldPos(point)}, and not {known.GetWorldPos(point)}")));
    }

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
                AddItems(AddMirror(stage, Backdrops.Room, Pictures.Get("woman")), scene.Share, [new MirrorItem(Things.Piece(Form.Circle, Color.White), Things.Slot(180, 180), EPatternType.Center)], [60, 72]);
                AddPhoto(stage, Backdrops.Room);
            });
        }
    }
}

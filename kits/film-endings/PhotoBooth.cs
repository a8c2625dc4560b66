using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>Lays out a place where the child takes a photo of itself.</summary>
public static class PhotoBooth
{
    /// <summary>Before the mirror, and behind the photo once it is taken.</summary>
    internal const int WorkOrder = 23;

    private const int FrameOrder = 20, MirrorOrder = 21, BorderOrder = 24, PhotoOrder = 25, TextOrder = 26, ButtonOrder = 40, FlashOrder = 90;
    private const float TextSize = 52, Edge = 40, Foot = 120, Corner = 16, ButtonSize = 170, ButtonsAt = -440;

    private static readonly Vector2 s_photo = new(840, 560), s_paper = s_photo + new Vector2(2 * Edge, Edge + Foot);

    /// <param name="stage">The stage in which it stands.</param>
    /// <param name="friend">Who is in the photo where there is no camera.</param>
    /// <param name="task">The key of what is said before the first photo.</param>
    /// <param name="again">The same before each further one.</param>
    /// <param name="kept">The same when one is kept.</param>
    /// <param name="caption">The key of the text that is written below it then.</param>
    public static void AddPhotoBooth(this PlavoExpPhotoStage stage, SkeletonData friend, string task = "", string again = "", string kept = "", string? caption = null)
    {
        (stage.countDownNarrationKey, stage.retryTakePhotoNarrationSoundKey, stage.clearSoundKey) = (task, again, kept);
        if (caption is not null)
            stage.caption = Game.Current.Locales.Text(caption);
        stage.Node.FindAbove<EntryBase<StageBase>>()?.permissions = [new CameraPermissionChecker(), stage.Node.FindAbove<IImageSaveWorkerShareData>()!.ImageSaveWorker];
        var frame = new Node("photo frame", stage.Node) { LocalPosition = new(0, 60, 0) };
        (stage.photoFrame, stage.captureArea) = (frame, s_photo);
        frame.Picture(Paper, new(0, -Foot / 2 + (Edge / 2)), order: FrameOrder);
        frame.Picture(Border, new(0, -Foot / 2 + (Edge / 2)), order: BorderOrder);
        stage.deviceCamera = frame.Mirror(Window, default, MirrorOrder);
        stage.noCamImage = new Node("friend", stage.deviceCamera.Node);
        stage.noCamImage.Picture(Window, default, s_photo.Y);
        stage.noCamImage.Figure(friend, new(0, (-s_photo.Y / 2) - 90), 1.45f, order: 1).Masking = Masking.Inside;
        stage.photoImage = new Node("photo", frame).Add<SpriteRenderer>(static photo => (photo.SortingLayer, photo.SortingOrder) = (SortingLayers.Object, PhotoOrder));
        stage.photoFrameText = frame.Words("", new(0, (-s_photo.Y / 2) - (Foot / 2)), TextSize, Colors.Ink, TextOrder);
        (stage.photoFrameText.Area, stage.photoFrameText.Style) = (new(s_photo.X, Foot), stage.photoFrameText.Style with { Shrinks = true, Wraps = false });
        stage.shutterButton = stage.Node.Shutter(new(0, ButtonsAt), ButtonSize, ButtonOrder);
        var other = OtherCameraButton.Add(stage.Node, stage.deviceCamera, new(ButtonSize, ButtonsAt), ButtonOrder);
        (other.sound, stage.otherCamera) = ("pop", other.Node);
        stage.retryButton = Button(stage.Node, Things.Button(Symbol.Again, Colors.Orange, ButtonSize), -130);
        stage.decideButton = Button(stage.Node, Things.Button(Symbol.Check, Colors.Green, ButtonSize), 130);
        stage.confirmButton = Button(stage.Node, Things.Button(Symbol.Check, Colors.Green, ButtonSize), 0);
        stage.flashImage = stage.Node.Flash(FlashOrder);
        stage.clearParticle = stage.Node.Effect(Particles.Clear);
    }

    private static Picture Paper { get; } = Picture.Draw("instant photo", s_paper.X + 40, s_paper.Y + 40, static p =>
    {
        var paper = Craft.Box(0, 0, s_paper.X, s_paper.Y, Corner);
        p.Lift(paper);
        p.Solid(paper, Color.White, 8);
    });

    /// <summary>The paper around the photo, so that what stands in it doesn't hang over its edge.</summary>
    private static Picture Border { get; } = Picture.Draw("border of an instant photo", s_paper.X, s_paper.Y, static p =>
        p.Fill(Craft.Box(0, 0, s_paper.X - Corner, s_paper.Y - Corner).Cut(Craft.Box(0, (Foot - Edge) / 2, s_photo.X, s_photo.Y)), Color.White));

    private static Picture Window { get; } = Picture.Draw("photo", s_photo.X, s_photo.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, s_photo.X, s_photo.Y), Color.Rgb(0xBFE6F5));
        for (var i = 0; i < 12; i += 2)
            p.Fill(Shape.Pie(new(0, -100), 800, i * 30, 30), Color.White.WithAlpha(0.35f));
    });

    private static Node Button(Node parent, Picture look, float x)
    {
        var button = parent.Picture(look, new(x, ButtonsAt), order: ButtonOrder).Node;
        button.Area(new(ButtonSize));
        return button;
    }
}

using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;
using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;
using Tovana.Modules.LiveCameraManager;
using Tovana.Modules.Painting;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A lecture with a magic mirror: what the child paints, its face can wear.</summary>
public abstract class MagicMirrorScene : PaintAndCodeScene
{
    private const float ButtonSize = 170, ChoiceSize = 106, ButtonsApart = 230, ButtonsY = 112, Edge = 46, OtherCameraAside = 135;
    private const int MirrorOrder = 20, ItemOrder = 30, ButtonOrder = 400;

    private static readonly Vector2 s_mirror = new(1040, 700), s_mirrorAt = new(0, 95);

    /// <summary>Where the child paints. At first a friend tells what for.</summary>
    protected static PlavoFaceRecognition_PaintPhase AddPainting(PlavoFaceRecognition_Stage stage, PlavoCodingPaint_ShareData share, SkeletonData friend)
    {
        var phase = Phase<PlavoFaceRecognition_PaintPhase>(stage);
        share.paintController = phase.Node.PaintingDesk(place: Backdrops.PatternDesk);
        share.patternTextureManager.Setup(share.paintController.PaintManager);
        phase.friend = phase.Node.Figure(friend, new(-520, -430), 1.5f, order: 300);
        return phase;
    }

    /// <summary>The mirror; what can be worn follows with <see cref="AddItems"/>.</summary>
    /// <param name="portrait">Who is seen in it where there is no camera.</param>
    protected static PlavoFaceRecognition_RecognitionPhase AddMirror(PlavoFaceRecognition_Stage stage, Backdrop place, Picture portrait)
    {
        var phase = Phase<PlavoFaceRecognition_RecognitionPhase>(stage);
        place.AddTo(phase.Node);
        var mirror = new Node("mirror", phase.Node) { LocalPosition = new(s_mirrorAt, 0) };
        mirror.Picture(Frame, Vector2.Zero, order: MirrorOrder - 1);
        phase.liveCameraManager = mirror.Mirror(Glass, default, MirrorOrder);
        OtherCameraButton.Add(phase.Node, phase.liveCameraManager, s_mirrorAt + new Vector2((s_mirror.X / 2) + OtherCameraAside, 0), ButtonOrder);
        phase.drawnFace = Portrait(portrait);
        phase.drawnFaceImage = phase.liveCameraManager.Node.Picture(phase.drawnFace, Vector2.Zero, s_mirror.Y);
        phase.drawnFaceImage.Masking = Masking.Inside;
        phase.guideLineImage = mirror.Picture(Guide, Vector2.Zero, order: ItemOrder - 1).Node;
        phase.guideLineImage.IsSwitchedOn = false;
        phase.arItemController = mirror.Add<PlavoFaceRecognition_ARItemController>();
        return phase;
    }

    /// <summary>Things for one part of the face, and the button below the mirror that offers them. The first choice is nothing.</summary>
    /// <param name="places">The points of the face between which it sits; earrings have two places.</param>
    protected static void AddItems(PlavoFaceRecognition_RecognitionPhase phase, PlavoCodingPaint_ShareData share, IReadOnlyList<MirrorItem> items, params IReadOnlyList<int[]> places)
    {
        var controller = phase.arItemController;
        var bar = phase.Node.Child("things") ?? new Node("things", phase.Node);
        bar.GetOrAdd<AtEdge>().Side = new(0, -1);
        var button = CodingButton.Add(bar, Things.Key("", Colors.Purple), new((controller.arItemPanels.Count - 1) * ButtonsApart, ButtonsY), ButtonSize, ButtonOrder);
        var choices = bar.Choices([Nothing, .. items.Select(static item => item.Icon)]);
        var panel = button.Node.Add<PlavoFaceRecognition_ARItemPanel>(panel =>
        {
            (panel.button, panel.selectPanel) = (button, choices);
            panel.currentItemImage = button.Node.Picture(items[0].Icon, Vector2.Zero, ChoiceSize, ButtonOrder + 1);
            // What is chosen comes as large as it is among the choices.
            panel.currentItemImage.Node.LocalScale = new(ButtonSize / ChoiceSize);
            panel.accessories = [.. places.Select(Wear)];
        });
        controller.arItemPanels = [.. controller.arItemPanels, panel];

        PlavoFaceRecognition_ARAccessories Wear(int[] place)
        {
            var worn = new Node("worn", controller.Node);
            Node?[] images = [null, .. items.Select(item => item.Make(worn, share.patternTextureManager, ItemOrder + controller.arItemPanels.Count))];
            return worn.Add<PlavoFaceRecognition_ARAccessories>(own => (own.faceLandMarkDataIndex, own.itemImages) = (place, images));
        }
    }

    /// <summary>The photo, with a button to keep it and one to take another.</summary>
    protected static PlavoFaceRecognition_CapturePhase AddPhoto(PlavoFaceRecognition_Stage stage, Backdrop place)
    {
        var phase = Phase<PlavoFaceRecognition_CapturePhase>(stage);
        place.AddTo(phase.Node);
        phase.photo = FramedPhoto.Add(phase.Node, new(0, 95), order: MirrorOrder);
        (phase.retakeButton, phase.confirmButton) = (Button(Symbol.Again, Colors.Orange, -150), Button(Symbol.Check, Colors.Green, 150));
        return phase;

        ClickableObject Button(Symbol symbol, Color color, float x)
        {
            var look = Things.Button(symbol, color, ButtonSize);
            return phase.Node.Picture(look, new(x, -430), order: ButtonOrder).Node.Add<ClickableObject>();
        }
    }

    private static Picture Glass { get; } = Picture.Draw("mirror glass", s_mirror.X, s_mirror.Y, static p => p.Fill(Craft.Box(0, 0, s_mirror.X, s_mirror.Y, 90), Color.White));

    private static Picture Frame { get; } = Picture.Draw("mirror frame", s_mirror.X + (2 * Edge) + 40, s_mirror.Y + (2 * Edge) + 40, static p =>
    {
        var frame = Craft.Box(0, 0, s_mirror.X + (2 * Edge), s_mirror.Y + (2 * Edge), 130);
        p.Lift(frame);
        p.Solid(frame, Things.Gold, 14);
        p.Fill(Craft.Box(0, 0, s_mirror.X + 16, s_mirror.Y + 16, 96), Things.Gold.Darker(0.2f));
        p.Fill(Craft.Box(0, 0, s_mirror.X, s_mirror.Y, 90), Color.Rgb(0x4E4A68));
    });

    /// <summary>Where the face belongs.</summary>
    private static Picture Guide { get; } = Picture.Draw("place of the face", 480, 620, static p =>
    {
        for (var i = 0; i < 24; i++)
        {
            var angle = i * MathF.Tau / 24;
            p.Fill(Shape.Circle(new(MathF.Cos(angle) * 215, MathF.Sin(angle) * 285), 13), Color.White.WithAlpha(0.9f));
        }
    });

    private static Picture Nothing { get; } = Things.Key(Symbol.Close, Colors.Steel);

    /// <summary>Where the face of a portrait is, for a computer that can't look for it.</summary>
    internal static PlavoImageAnalysisData DrawnFace { get; } = PlavoImageAnalysisData.Straight(new(0, -30), 362);

    private static Picture Portrait(Picture portrait) => Picture.Draw($"portrait of {portrait}", s_mirror.X, s_mirror.Y, p =>
    {
        p.Fill(Craft.Box(0, 0, s_mirror.X, s_mirror.Y), Color.Rgb(0x8CC6DD));
        for (var i = 0; i < 12; i += 2)
            p.Fill(Shape.Pie(new(0, -60), 900, i * 30, 30), Color.White.WithAlpha(0.2f));
        p.Draw(portrait, Rect.Around(new(0, -30), new(600)));
    });

    private static T Phase<T>(PlavoFaceRecognition_Stage stage) where T : PlavoFaceRecognition_Phase, new()
    {
        var phase = new Node(typeof(T).Name, stage.Node).Add<T>();
        stage.phases = [.. stage.phases, phase];
        return phase;
    }
}

using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A lecture with a magic mirror: what the child paints, its face can wear.</summary>
[SoundsOf(typeof(Booth))]
public abstract class MagicMirrorScene : PaintAndCodeScene
{
    private const float ButtonSize = 170, ChoiceSize = 106, HelpSize = 130, ButtonsApart = 230, ButtonsY = 112, FriendHeight = 620, FriendAside = 375;
    private const int MirrorOrder = 20, ItemOrder = 30, FriendOrder = 60, ButtonOrder = 400;

    private static readonly Vector2 s_mirrorAt = new(0, 95), s_belowBrush = new(132, 500);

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
    /// <param name="hasLamps">Whether lamps shine around it, as behind a stage.</param>
    protected static PlavoFaceRecognition_RecognitionPhase AddMirror(PlavoFaceRecognition_Stage stage, Backdrop place, Picture portrait, bool hasLamps = false)
    {
        var phase = Phase<PlavoFaceRecognition_RecognitionPhase>(stage);
        place.AddTo(phase.Node);
        phase.mirror = FaceMirror.Add(phase.Node, s_mirrorAt, portrait, MirrorOrder, hasLamps);
        phase.help = MirrorHelp.Add(phase.mirror);
        var corner = new Node("help", phase.Node);
        corner.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, 1), s_belowBrush));
        phase.helpButton = corner.Picture(Things.Button("?", Colors.Blue, HelpSize, HelpSize), default, HelpSize, ButtonOrder).Node.Add<ClickableObject>();
        phase.arItemController = phase.mirror.Node.Add<PlavoFaceRecognition_ARItemController>();
        phase.things = new Node("things", phase.Node).Add<AtEdge>(static bar => bar.Side = new(0, -1));
        return phase;
    }

    /// <summary>Friends who step into the photo. They come from below, and are seen in the mirror beside the child.</summary>
    protected static void AddFriends(PlavoFaceRecognition_RecognitionPhase phase, SkeletonData left, SkeletonData right)
    {
        var before = new Node("friends", phase.mirror.Node);
        before.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, FriendOrder));
        before.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(MirrorLook.Glass));
        phase.friends = [Friend(left, -1), Friend(right, 1)];

        SkeletonRenderer Friend(SkeletonData who, int side)
        {
            var friend = before.Figure(who, new(side * FriendAside, 0), height: FriendHeight);
            friend.Masking = Masking.Inside;
            return friend;
        }
    }

    /// <summary>Things for one part of the face, and the button below the mirror that offers them. The first choice is nothing.</summary>
    /// <param name="places">The points of the face between which it sits; earrings have two places.</param>
    protected static void AddItems(PlavoFaceRecognition_RecognitionPhase phase, PlavoCodingPaint_ShareData share, IReadOnlyList<MirrorItem> items, params IReadOnlyList<int[]> places) =>
        AddChoices(phase, share, [.. items.Select(item => new MirrorChoice(item.Icon, [.. places.Select(_ => item)]))], places);

    /// <summary>The same where a choice needn't show at all places, or differs from place to place.</summary>
    protected static void AddChoices(PlavoFaceRecognition_RecognitionPhase phase, PlavoCodingPaint_ShareData share, IReadOnlyList<MirrorChoice> all, params IReadOnlyList<int[]> places)
    {
        var (controller, bar) = (phase.arItemController, phase.things.Node);
        var button = CodingButton.Add(bar, Things.Key("", Colors.Purple), default, ButtonSize, ButtonOrder);
        var choices = bar.Choices([Nothing, .. all.Select(static choice => choice.Icon)]);
        var panel = button.Node.Add<PlavoFaceRecognition_ARItemPanel>(panel =>
        {
            (panel.button, panel.selectPanel) = (button, choices);
            panel.currentItemImage = button.Node.Picture(all[0].Icon, Vector2.Zero, ChoiceSize, ButtonOrder + 1);
            // What is chosen comes as large as it is among the choices.
            panel.currentItemImage.Node.LocalScale = new(ButtonSize / ChoiceSize);
            panel.accessories = [.. places.Select(Wear)];
        });
        controller.arItemPanels = [.. controller.arItemPanels, panel];
        foreach (var (one, place) in controller.arItemPanels.Zip(Arrange.Row(controller.arItemPanels.Count, ButtonsApart)))
            one.button.Node.LocalPosition = new(place + new Vector2(0, ButtonsY), 0);

        PlavoFaceRecognition_ARAccessories Wear(int[] place, int number)
        {
            var worn = new Node("worn", controller.Node);
            Node?[] images = [null, .. all.Select(choice => choice.Worn[number]?.Make(worn, share.patternTextureManager, ItemOrder + controller.arItemPanels.Count))];
            return worn.Add<PlavoFaceRecognition_ARAccessories>(own => (own.faceLandMarkDataIndex, own.itemImages) = (place, images));
        }
    }

    /// <summary>The photo, with a button to keep it and one to take another.</summary>
    protected static PlavoFaceRecognition_CapturePhase AddPhoto(PlavoFaceRecognition_Stage stage, Backdrop place)
    {
        var phase = Phase<PlavoFaceRecognition_CapturePhase>(stage);
        place.AddTo(phase.Node);
        // Nobody is asked in the middle of the game whether photos may be kept.
        stage.Node.FindAbove<EntryBase<StageBase>>()?.permissions = [stage.Node.FindAbove<PlavoCodingPaint_ShareData>()!.PhotoSaveWorker];
        phase.photo = FramedPhoto.Add(phase.Node, new(0, 95), order: MirrorOrder);
        (phase.retakeButton, phase.confirmButton) = (Button(Symbol.Again, Colors.Orange, -150), Button(Symbol.Check, Colors.Green, 150));
        return phase;

        ClickableObject Button(Symbol symbol, Color color, float x)
        {
            var look = Things.Button(symbol, color, ButtonSize);
            return phase.Node.Picture(look, new(x, -430), order: ButtonOrder).Node.Add<ClickableObject>();
        }
    }

    private static Picture Nothing { get; } = Things.Key(Symbol.Close, Colors.Steel);

    private static T Phase<T>(PlavoFaceRecognition_Stage stage) where T : PlavoFaceRecognition_Phase, new()
    {
        var phase = new Node(typeof(T).Name, stage.Node).Add<T>();
        stage.phases = [.. stage.phases, phase];
        return phase;
    }
}

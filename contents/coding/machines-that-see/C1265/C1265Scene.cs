/*
 * Puts the lecture together: Build adds the stages in the order in which they are played, and the
 * callback of each fills its fields with nodes. One JobRoom hangs on the shared node and is given
 * to the intro, the scan, the main stage and the goodbye, which switch it on and off among
 * themselves. The intro also gets the main stage and the goodbye, as it may skip to them. The
 * small helpers below make the houses, mirrors, buttons and phases.
 */
namespace Tovana.Contents.Coding.C1265;

/// <summary>What could one be when one grows up? A magic mirror finds a job, and the child tries it: six jobs, six games.</summary>
[SoundsOf(typeof(PaperReader), typeof(Booth))]
public sealed partial class C1265Scene : Lecture
{
    /// <summary>
    /// What belongs to the scan lies just over its mirror, at 22 to 24, and all of it stays below
    /// the buttons at 60.
    /// </summary>
    private const int MirrorOrder = 20, ButtonOrder = 60;
    private const float EveryWay = 180;

    private static readonly Vector2 s_mirrorAt = new(0, 60);

    /// <summary>
    /// Made at the first call and kept. The key must be the name that C1265_OutroStage2 gives to
    /// its videoInfo.
    /// </summary>
    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [LookingBack.Name] = LookingBack.AllWorlds };

    /// <summary>Who is in the mirror until the child is seen, and shows the jobs.</summary>
    private static SkeletonData Robin => Guests.Get("child");

    protected override void Build()
    {
        var scene = new LectureScene<C1265_Entry, C1265_ShareData, StageBase>(Code);
        scene.CoversChanges<SkippingGroup>(Colors.Green);
        var room = JobRoom.Add(scene.Share.Node);
        var intro = scene.Stage<C1265_Intro>(stage =>
        {
            stage.room = room;
            (stage.house, stage.door) = House(stage.Node);
            // Order 4 puts the glow behind the door, which has order 5, so that only its rim
            // shines out.
            stage.doorHighlightRenderer = stage.house.Picture(Glow, new(0, -80), order: 4);
            // The middle lies at 280, half the height, so the area reaches from the door's foot at
            // 0 up to 560, the height given in House.
            stage.door.Node.Area(new(400, 560), new(0, 280));
            stage.button = Button(stage.Node, Pictures.Get("magnifying glass tilted left"), Colors.Blue, new(-180, -180));
        });
        scene.Stage<C1265_Stage1>(stage =>
        {
            stage.mirror = MirrorInRoom(stage.Node);
            (stage.help, stage.room) = (MirrorHelp.Add(stage.mirror), room);
            stage.points = FacePoints.Add(stage.mirror, MirrorOrder + 2);
            stage.ray = stage.mirror.Node.Picture(Ray, default, order: MirrorOrder + 3).Node;
            stage.percent = stage.mirror.Node.Words("", new(360, -230), 84, Color.White, MirrorOrder + 4);
        });
        intro.mainStage = scene.Stage<C1265_MainStage>(stage =>
        {
            (stage.main, stage.room, scene.Entry.mainStage) = (scene.Entry, room, stage);
            // Phases are called by number, so this order must be that of EPhaseType: HowToFind is
            // 0 and Phase2_1, End is 9 and Phase4. A new phase needs its place in both.
            stage.phases = [HowToFind(stage), Questions(stage), FoundJob(stage), Dogs(stage), Photos(stage), Farm(stage), Breads(stage), Clothes(stage), Dances(stage), End(stage)];
        });
        intro.outro = scene.Stage<C1265_OutroStage1>(stage =>
        {
            stage.room = room;
            (stage.house, stage.door) = House(stage.Node);
        });
        scene.Stage<C1265_OutroStage2>(static _ => { });
    }

    /// <summary>
    /// Called once for the intro and once for the goodbye, so each has its own house, and a door
    /// opened in one stays as it was in the other.
    /// </summary>
    private static (Node, Doorway) House(Node parent)
    {
        var house = new Node("house", parent);
        Backdrops.HouseFront.AddTo(house);
        return (house, Doorway.AddDoor(house, new(0, -345), 560, Colors.Blue, order: 5));
    }

    private static FaceMirror Mirror(Node parent)
    {
        var mirror = FaceMirror.Add(parent, s_mirrorAt, MirrorLook.Bust(Robin), MirrorOrder);
        mirror.mostTurned = EveryWay;
        return mirror;
    }

    /// <summary>Jake and Vezez have room beside it.</summary>
    private static FaceMirror MirrorInRoom(Node parent)
    {
        var mirror = Mirror(parent);
        // Scales the node, and with it whatever is hung on it later, such as points, ray and quiz
        // objects.
        mirror.Node.LocalScale = new(0.76f);
        return mirror;
    }

    /// <summary>
    /// The area for the finger is as wide as the button, while the sign takes 0.56 of the size:
    /// 95.2 for the usual 170.
    /// </summary>
    private static Node Button(Node parent, Picture sign, Color color, Vector2 at, float size = 170)
    {
        var button = parent.Picture(sign.On(Plate(color), new(size * 0.56f)), at, size, ButtonOrder).Node;
        button.Area(new(size));
        return button;
    }

    private static T Phase<T>(C1265_MainStage stage) where T : PlavoPhase, new() => new Node(typeof(T).Name, stage.Node).Add<T>();

    private static Picture Plate(Color color) => Picture.Draw($"round button {color}", 190, 190, p => p.Solid(Shape.Circle(89), color, 10));

    private static Picture Glow { get; } = Picture.Draw("light around a door", 620, 760, static p =>
    {
        // From the largest box, 588 by 744, to the smallest, 432 by 606. They lie over each other,
        // so the light is faint at the rim and grows denser towards the door.
        for (var i = 4; i > 0; i--)
            p.Fill(Craft.Box(0, 0, 380 + (i * 52), 560 + (i * 46), 60), Color.Rgb(0xFFE45C, 0.28f));
    });

    private static Picture Ray { get; } = Picture.Draw("ray of a mirror", 980, 60, static p =>
    {
        p.Fill(Craft.Box(0, 0, 980, 56, 28), Color.Rgb(0x7CFFE0, 0.3f));
        p.Fill(Craft.Box(0, 0, 980, 12, 6), Color.Rgb(0xD8FFF5));
    });
}

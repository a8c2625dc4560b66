namespace Tovana.Contents.Math.MN415;

/// <summary>Four robots, whose hearts need sixes, sevens, eights and nines.</summary>
public sealed class MN415Scene : Lecture
{
    private const float RobotHeight = 1500, HeartAt = 330;

    private static readonly Vector2 s_near = new(0, -390), s_whole = new(0, -340);

    private static readonly (int Number, Backdrop Where, EItemType[] Items, uint Button)[] s_robots =
    [
        (6, Backdrops.ConveyorHall, [EItemType.Star, EItemType.Finger, EItemType.Dot], 0xE8503A),
        (7, Backdrops.ToyRoom.At(Daytime.Evening), [EItemType.Dot, EItemType.Star, EItemType.Finger], 0xE8503A),
        (8, Backdrops.Space, [EItemType.Finger, EItemType.Dot, EItemType.Star], 0xE8503A),
        (9, Backdrops.Classroom, [EItemType.Star, EItemType.Dot, EItemType.Finger], 0xE8503A),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x6B6AA8));
        foreach (var round in s_robots)
            scene.Stage<MN415_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.number, stage.whole) = (round.Number, s_whole);
                var near = stage.near = new Node("near", stage.Node) { LocalPosition = new(s_near, 0) };
                var data = Guests.Get("robot");
                stage.robot = near.Figure(data, new(0, -150), height: RobotHeight, order: 10);
                stage.robotHeart = near.Picture(Heart.Filled(0), new(0, HeartAt), Heart.Size + 40, order: 20);
                var heart = stage.robotHeart.Node;
                stage.dragSlots = [.. Heart.Slots.Select(at => Slot(heart, at))];
                stage.items = [.. round.Items.Select((kind, i) => Item(stage.Node, kind, round.Number, new(i == 1 ? 560 : -560, new[] { 60, -150, -330 }[i])))];
                stage.names = [.. round.Items.Select(kind => NamesOf(kind).Of(round.Number))];
                stage.light = ShowLight.Add(stage.Node, order: 5);
                stage.sign = stage.Node.NumberSign(round.Number, new(-610, 360), 190);
                stage.powerButton = PushButton.Add(stage.Node, Color.Rgb(round.Button));
                stage.powerButton.Node.LocalPosition = new(520, -330, 0);
            });
    }

    private static NumberedKeys NamesOf(EItemType kind) => kind switch
    {
        EItemType.Star => MN415_SoundKey.Star,
        EItemType.Finger => MN415_SoundKey.Finger,
        _ => MN415_SoundKey.Dot,
    };

    /// <summary>A round hole, as large as one sees it.</summary>
    private static DropPlace Slot(Node heart, Vector2 at)
    {
        var slot = new Node("slot", heart) { LocalPosition = new(at, 0) };
        slot.Area(new(Heart.Slot));
        return slot.Add<DropPlace>();
    }

    private static LoosePiece Item(Node stage, EItemType kind, int number, Vector2 at)
    {
        var item = stage.Picture(Heart.Number(kind, number), at, Heart.Item, order: 40).Node;
        item.Name = $"{kind}";
        return item.Add<LoosePiece>();
    }
}

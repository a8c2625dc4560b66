using static Tovana.Contents.Math.MN659.Scripts.MN659_SoundKey;

namespace Tovana.Contents.Math.MN659;

/// <summary>Sharing among three pirates: chocolate, gold and jewels, and what one can buy with them.</summary>
public sealed class MN659Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_pirates = [PirateHat.On("monkey"), PirateHat.On("raccoon"), PirateHat.On("pig")];

    private static readonly string[] s_tickets = [kr_mn659_po_26, kr_mn659_po_27, kr_mn659_po_28, kr_mn659_po_29, kr_mn659_po_30, kr_mn659_po_31];

    protected override int Size => 3;

    protected override bool GoesOnAtOnce => true;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3E8FB8));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.Beach.In(Season.Summer).AddTo(stage.Node);
            stage.friends = Row(stage, s_pirates, new(0, -450), 430, 360);
            Cut(stage, Treats.Coin, CutPlan.Round(620, 3), CutTools.Knife, 0.85f, small: 0.5f, board: new(0, 190));
            stage.spot = new(0, 105);
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn659_po_01, kr_mn659_po_02, kr_mn659_po_03, kr_mn659_po_04, kr_mn659_po_05);
        });
        Treasure(scene, Backdrops.Cave, "coin", 4, Colors.Purple, "", kr_mn659_po_09, kr_mn659_po_10, kr_mn659_po_11);
        Treasure(scene, Backdrops.DinosaurLand, "gem-stone", 6, Colors.Green, kr_mn659_po_12, Jewels, kr_mn659_po_14, kr_mn659_po_15);
        scene.Stage<MN659_ChestStage>(stage =>
        {
            Backdrops.Beach.At(Daytime.Evening).AddTo(stage.Node);
            stage.friends = [Friend(stage, s_pirates[0], new(-430, -200), 400), Friend(stage, s_pirates[2], new(430, -200), 400)];
            (stage.third, stage.beside) = (Friend(stage, s_pirates[1], new(-1100, -430), 400, order: 300), new(-150, -450));
            stage.goal = new Node("chest", stage.Node) { LocalPosition = new(0, 10, 0) };
            stage.open = new Node("open", stage.goal);
            stage.open.Picture(Things.Chest(isOpen: true, Depth.Back), default, 480, order: 10);
            stage.open.Picture(Things.Chest(isOpen: true, Depth.Front), default, 480, order: 200);
            stage.gold = new Node("gold", stage.open);
            foreach (var (i, at) in Arrange.Rows(15, 3, new(72, 44)).Index())
                stage.gold.Picture(Pictures.Get("coin"), at + new Vector2(0, 40), 96, order: 100 + i);
            stage.shut = stage.goal.Picture(Things.Chest(), default, 480, order: 200).Node;
            stage.goal.Area(new(560, 560));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoChest;
            (stage.mouth, stage.cheer) = (new(0, 0), mo613_11_getcoin01);
            Count(stage, Pictures.Get("coin"), 7, Things.Chest(), Colors.Yellow);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn659_po_16, kr_mn659_po_17, kr_mn659_po_19, kr_mn659_po_20);
        });
        Tickets(scene, Backdrops.Beach.At(Daytime.Day), Vehicles.Get("ship"), 500, [Guests.Get("koala"), Guests.Get("frog"), Guests.Get("mouse"), Guests.Get("tiger"), Guests.Get("cow")], Colors.Blue, ld409_05_shiphorn_02, kr_mn659_po_22, kr_mn659_po_23, FirstAtShip, kr_mn659_po_36);
        Tickets(scene, Backdrops.AmusementPark.At(Daytime.Evening), Rigs.Prop(Pictures.Get("ferris-wheel")), 440, [Guests.Get("girl"), Guests.Get("lion"), Guests.Get("boy"), Guests.Get("hamster"), Guests.Get("child"), Guests.Get("rabbit")], Colors.Red, mo503_01_clap01_02, kr_mn659_po_12, kr_mn659_po_24, FirstAtWheel, kr_mn659_po_37);
    }

    private void Treasure(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, string thing, int each, Color color, string who, string what, string task, string ending) =>
        scene.Stage<DealOnesStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.friends = AtTable(stage, s_pirates);
            Deal(stage, Pictures.Get(thing), each, color, Color.Rgb(0xE0B070));
            (stage.who, stage.what, stage.task, stage.ending) = (who, what, task, ending);
        });

    private void Tickets(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, SkeletonData ride, float height, SkeletonData[] friends, Color color, string sound, string who, string what, string first, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Friend(stage, ride, new(-DoorX, DoorY), height, order: 10);
            Queue(stage, friends);
            Count(stage, Pictures.Get("coin"), friends.Length, Pictures.Get("ticket"), color);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.leaves, stage.bought) = (who, what, kr_mn659_po_25, ending, s_tickets, first, sound, Pictures.Get("ticket"));
        });
}

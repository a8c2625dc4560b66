using static Tovana.Contents.Math.MN662.Scripts.MN662_SoundKey;

namespace Tovana.Contents.Math.MN662;

/// <summary>Sharing among six: a family and its pizzas, from lunch to a late party.</summary>
public sealed class MN662Scene : FairSharesScene
{
    private static readonly SkeletonData[] s_family = [.. new[] { "girl", "father", "boy", "grandmother", "child", "grandfather" }.Select(Guests.Get)];

    private static readonly string[] s_counts = [kr_mn660_na7_23, kr_mn660_na7_24, kr_mn660_na7_25, kr_mn660_na7_26, kr_mn660_na7_27, kr_mn660_na7_28];

    protected override int Size => 6;

    protected override bool DealsInSilence => true;

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2C14E));
        scene.Stage<CutStage>(stage =>
        {
            Backdrops.Cafe.AddTo(stage.Node);
            stage.friends = Row(stage, s_family, new(0, -450), 232, 350);
            Cut(stage, Pizza.Whole, CutPlan.Round(620, 6), CutTools.PizzaWheel, 0.85f, small: 0.5f, board: new(0, 165));
            stage.spot = new(0, 100);
            (stage.who, stage.what, stage.task, stage.parted, stage.give) = (kr_mn662_po_01, kr_mn662_po_02, kr_mn662_na7_11, kr_mn662_na7_12, kr_mn662_na7_13);
        });
        Party(scene, Backdrops.Street.At(Daytime.Evening), 3, kr_mn662_na7_14, kr_mn662_na7_15, kr_mn662_na7_16);
        Party(scene, Backdrops.Playground.At(Daytime.Night), 5, kr_mn662_na7_17, kr_mn662_na7_19, kr_mn662_na7_20);
        scene.Stage<MN662_BoxStage>(stage =>
        {
            Backdrops.Street.AddTo(stage.Node);
            stage.friends = [Friend(stage, Guests.Get("shopkeeper"), new(-430, -190), 480)];
            stage.goal = new Node("box", stage.Node) { LocalPosition = new(80, 40, 0) };
            stage.open = stage.goal.Picture(PizzaBox.Open, default, 560, order: 30).Node;
            stage.shut = stage.goal.Picture(PizzaBox.Shut, new(-125, 110), 330, order: 30).Node;
            stage.scooter = stage.goal.Picture(Pictures.Get("motor-scooter"), new(0, -40), 400, order: 20).Node;
            stage.scooter.Get<SpriteRenderer>()!.FlipX = true;
            stage.goal.Area(new(480, 620));
            stage.place = stage.goal.Add<DropPlace>();
            stage.where = IntoBox;
            (stage.mouth, stage.cheer) = (new(0, -108), mn509_02_laugh);
            Count(stage, Pizza.Slice, 7, PizzaBox.Shut, Colors.Red);
            Pizza.Join(stage.pile);
            (stage.who, stage.what, stage.task, stage.ending) = (kr_mn662_na7_21, kr_mn662_na7_22, kr_mn662_na7_23, kr_mn662_na7_25);
        });
        Line(scene, Backdrops.Park.In(Season.Summer), Pizza.Slice, s_family[1..], "house", Colors.Orange, kr_mn662_na7_27, kr_mn662_na7_28, FairShares_SoundKey.FirstAtHouse, kr_mn662_na7_31);
        Line(scene, Backdrops.Garden.In(Season.Autumn).At(Daytime.Night), Pictures.Get("doughnut"), [.. new[] { "witch", "ghost", "dwarf", "princess", "alien", "fairy" }.Select(Guests.Get)], "circus-tent", Colors.Purple, kr_mn662_na7_17, kr_mn662_na7_29, FairShares_SoundKey.FirstAtTent, kr_mn662_na7_32);
    }

    private void Party(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, int pizzas, string who, string task, string ending) =>
        scene.Stage<DealGroupsStage>(stage =>
        {
            where.AddTo(stage.Node);
            stage.friends = AtTable(stage, s_family, 370);
            Deal(stage, Pizza.Slice, pizzas, Colors.Red, Color.Rgb(0xF6F8FC));
            Pizza.Join(stage.pile);
            (stage.who, stage.task, stage.ending) = (who, task, ending);
        });

    private void Line(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Picture thing, SkeletonData[] people, string home, Color color, string who, string what, string first, string ending) =>
        scene.Stage<QueueStage>(stage =>
        {
            where.AddTo(stage.Node);
            Queue(stage, people, Pictures.Get(home), 420);
            Count(stage, thing, people.Length, Pictures.Get("grinning-face"), color);
            if (thing == Pizza.Slice)
                Pizza.Join(stage.pile);
            (stage.who, stage.what, stage.task, stage.ending, stage.counts, stage.first, stage.leaves) = (who, what, kr_mn662_na7_30, ending, s_counts, first, lm403_01_walking);
        });
}

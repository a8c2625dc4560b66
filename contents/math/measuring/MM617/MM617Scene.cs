using Tovana.Contents.Math.MM617.Scripts;

namespace Tovana.Contents.Math.MM617;

/// <summary>How heavy is a tangerine? As heavy as three rubbers: the child lays them on a balance until it is level.</summary>
public sealed class MM617Scene : Lecture
{
    private const float TableY = -235, ErasersY = -455, FriendX = 610;

    private static readonly Fruit s_tangerine = new("tangerine", 120, 3), s_banana = new("banana", 150, 4), s_carrot = new("carrot", 165, 3), s_pear = new("pear", 170, 5),
        s_strawberry = new("strawberry", 115, 1), s_apple = new("red apple", 140, 4), s_grapes = new("grapes", 185, 6);

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 6);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDB5F0));
        Table kitchen = new(Backdrops.Kitchen, Colors.Wood, Cast.Vezez), garden = new(Backdrops.Garden.In(Season.Summer), Color.Rgb(0xB9824E), Cast.Vovev), orchard = new(Backdrops.Orchard, Color.Rgb(0xA8744A), Cast.Rudov);

        Weigh(scene, kitchen, s_tangerine, MM617_SoundKey.kr_mm617_na_04, MM617_SoundKey.kr_mm617_na_05, MM617_SoundKey.kr_mm617_na_01);
        Weigh(scene, kitchen, s_banana, MM617_SoundKey.AskBanana, MM617_SoundKey.kr_mm617_na_07);
        LookBack(scene, kitchen, [], new Pair(s_tangerine, s_banana, MM617_SoundKey.kr_mm617_na_08, MM617_SoundKey.BananaHeavier));

        Weigh(scene, garden, s_carrot, MM617_SoundKey.kr_mm617_na_12, MM617_SoundKey.kr_mm617_na_14);
        Weigh(scene, garden, s_pear, MM617_SoundKey.AskPear, MM617_SoundKey.kr_mm617_na_16);
        LookBack(scene, garden, [], new Pair(s_carrot, s_pear, MM617_SoundKey.kr_mm617_na_17, MM617_SoundKey.PearHeavier));

        Weigh(scene, orchard, s_strawberry, MM617_SoundKey.kr_mm617_na_19, MM617_SoundKey.kr_mm617_na_21);
        Weigh(scene, orchard, s_apple, MM617_SoundKey.AskApple, MM617_SoundKey.kr_mm617_na_23);
        Weigh(scene, orchard, s_grapes, MM617_SoundKey.AskGrapes, MM617_SoundKey.kr_mm617_na_25);
        LookBack(scene, orchard, [MM617_SoundKey.kr_mm617_na_31, MM617_SoundKey.Heaviest],
            new Pair(s_strawberry, s_apple, MM617_SoundKey.kr_mm617_na2_07, MM617_SoundKey.kr_mm617_na2_08), new Pair(s_apple, s_grapes, MM617_SoundKey.kr_mm617_na2_09, MM617_SoundKey.GrapesHeavier));
    }

    private static void Weigh(LectureScene<BasicEntry, ShareData, StageBase> scene, Table table, Fruit fruit, string task, string closing, string opening = "") => scene.Stage<MM617_Stage>(stage =>
    {
        stage.friend = table.Lay(stage, FriendX);
        stage.scales = stage.Node.Balance(new(-70, TableY + 205), 1, Colors.Purple, order: 10);
        stage.orange = fruit.Add(stage.scales.Left);
        stage.taken = stage.scales.Take(stage.scales.Left, 1, static _ => default);
        stage.blanks = [.. Enumerable.Range(0, fruit.Erasers).Select(i => Blank(stage.scales.Right, Spot(i)))];
        stage.erases = [.. Enumerable.Range(0, fruit.Erasers).Select(_ => Eraser(stage.Node, new(0, ErasersY)).Add<LoosePiece>())];
        stage.equal = stage.Node.NumberSign("=", stage.scales.Node.LocalPosition.AsVector2() + new Vector2(0, Things.BalancePivot), 130, order: 40).Node;
        stage.particle = stage.Node.Effect(Particles.Clear, order: 60);
        (stage.count, stage.task, stage.opening, stage.closing) = (fruit.Erasers, task, opening, closing);
    });

    private static void LookBack(LectureScene<BasicEntry, ShareData, StageBase> scene, Table table, string[] closing, params Pair[] pairs) => scene.Stage<MM617_Subtro>(stage =>
    {
        var size = pairs.Length == 1 ? 1 : 0.66f;
        stage.friend = table.Lay(stage, pairs.Length == 1 ? FriendX : 0);
        stage.comparisons = [.. pairs.Zip(Arrange.Row(pairs.Length, 710), (pair, at) => pair.Add(stage.Node.Balance(new(at.X - (pairs.Length == 1 ? 70 : 0), TableY - 60 + (205 * size)), size, Colors.Purple, order: 10)))];
        if (pairs.Length > 1)
            foreach (var comparison in stage.comparisons)
                comparison.tilt = MM617_SoundKey.mm617_tilt;
        stage.particle = stage.Node.Effect(Particles.Clear, order: 60);
        stage.closing = [.. closing.Zip([stage.comparisons[0].left, stage.comparisons[^1].right])];
    });

    /// <summary>Three side by side, and the next ones on top of them.</summary>
    private static Vector2 Spot(int index) => new(((index % 3) - 1) * 116, 29 + (index / 3 * 60));

    /// <summary>Where an eraser belongs. It goes along with its pan.</summary>
    private static DropPlace Blank(Node pan, Vector2 at)
    {
        var spot = pan.Picture(Things.Slot(106, 54), at, 54, order: 15).Node;
        spot.Area(new(116, 60));
        return spot.Add<DropPlace>(static place => place.TakesAlong = true);
    }

    private static Node Eraser(Node parent, Vector2 at)
    {
        var node = parent.Picture(Rubber.Draw(110), at, 58, order: 20).Node;
        node.Name = "eraser";
        node.Area(new(130, 110));
        return node;
    }

    /// <summary>Something to weigh, and how many erasers are as heavy.</summary>
    private sealed record Fruit(string Name, float Height, int Erasers)
    {
        public Node Add(Node pan) => pan.Stand(Pictures.Get(Name), Height, default, order: 20);
    }

    /// <summary>Two things side by side, the heavier one on the right.</summary>
    private sealed record Pair(Fruit Left, Fruit Right, string Counts, string Result)
    {
        public MM617_Comparison Add(Balance scales) => scales.Node.Add<MM617_Comparison>(own =>
        {
            (own.scales, own.left, own.right, own.counts, own.result) = (scales, Left.Add(scales.Left), Right.Add(scales.Right), Counts, Result);
            own.leftErases = [.. Enumerable.Range(0, Left.Erasers).Select(i => Eraser(scales.Left, Spot(i)))];
            own.rightErases = [.. Enumerable.Range(0, Right.Erasers).Select(i => Eraser(scales.Right, Spot(i)))];
        });
    }

    /// <summary>Where something is weighed, and who looks on behind the table.</summary>
    private sealed record Table(Backdrop Place, Color Color, SkeletonData Friend)
    {
        public SkeletonRenderer Lay(StageBase stage, float x)
        {
            Place.AddTo(stage.Node);
            var friend = stage.Node.Figure(Friend, new(x, -160), 1);
            stage.Node.AddTabletop(Color, order: 1);
            return friend;
        }
    }
}

/*
 * Sets up six stages one after another: houses, sunflowers, cats, houses again, two more
 * sunflowers, and cats again. The Lay methods build what stages of a kind have in common, with
 * their usual messages and sounds. What they read, such as start1 and start2, must be set before
 * the call; what replaces their values, such as doneKey or a message of the sides, must follow it.
 */
using Tovana.Contents.Math.MM504.Scripts;

namespace Tovana.Contents.Math.MM504;

/// <summary>Houses, sunflowers and cats: which is taller, and who sits higher?</summary>
[SoundsOf(typeof(GardenHelp))]
public sealed class MM504Scene : Lecture
{
    private const float HouseAt = 290, Floor = -290, BlocksApart = 262, FlowerAt = 300, FriendAt = 560, Field = -290, OutOfSight = 1300, TreeFoot = -430, BoardsApart = 134, Beyond = 200, CatHeight = 122;
    private const int Boards = 6;

    protected override void Build()
    {
        var scene = new LectureScene<GamesEntry, ShareData, StageBase>(Code);
        scene.Entry.musicOf = static stage => stage is MM504BuildingStage ? MM504_SoundKey.BGM002 : stage is MM504TowerStage ? MM504_SoundKey.BGM003 : MM504_SoundKey.BGM001;
        scene.CoversChanges(Color.Rgb(0xF9D58C));
        scene.Stage<MM504BuildingStage>(stage =>
        {
            (stage.before, stage.task, stage.wrong) = ([MM504_SoundKey.Stage1_Narration6, MM504_SoundKey.Stage1_Narration8], MM504_SoundKey.Stage1_Narration1, MM504_SoundKey.HighEnough);
            // Five blocks for two empty houses of at most four storeys: one house can't take them
            // all, and when all are used the houses can't be equal, only 4 to 1 or 3 to 2.
            LayHouses(stage, Backdrops.Meadow.In(Season.Spring), 0, 0, [0, 1, 2, 3, 4]);
        });
        scene.Stage<MM504PlantStage>(LayFlowers);
        scene.Stage<MM504TowerStage>(stage =>
        {
            (stage.main, stage.tickKey, stage.task, stage.start1, stage.start2) = (scene.Entry, MM504_SoundKey.Stage3_Narration6, MM504_SoundKey.Stage3_Narration1, 0, 3);
            LayCats(stage);
        });
        scene.Stage<MM504BuildingStage>(stage =>
        {
            (stage.before, stage.task, stage.wrong) = ([MM504_SoundKey.Stage4_Narration1], MM504_SoundKey.Stage4_Narration2, MM504_SoundKey.Stage4_Wrong);
            // The left house has two fixed storeys. The right one has none, so it can begin with a
            // loose block, and with the two from the board it reaches three.
            LayHouses(stage, Backdrops.Beach, 2, 0, [3, 4]);
            var first = MM504Building.AddBlock(stage.Node, 0, Board.Row(4, BlocksApart)[^1]);
            stage.buildings[1].Begin(first);
            // LayHouses has put only the two blocks of the board into pieces; the one that stands
            // already must be added, or the stage wouldn't have it among them.
            stage.pieces = [.. stage.pieces, first];
            stage.sides = stage.sides with { Same = MM504_SoundKey.Stage4_Same };
            stage.places[0].Takes = static _ => false;
            stage.doneKey = MM504_SoundKey.Success;
            // Nothing can be added to this house any more, so the roof already finds its right
            // height above two storeys. When Tidy opens all roofs, OpenRoof sees this one and does
            // nothing.
            stage.buildings[0].OpenRoof();
        });
        scene.Stage<MM504TallerStage>(LayTaller);
        scene.Stage<MM504TowerStage>(stage =>
        {
            (stage.task, stage.start1, stage.start2) = (MM504_SoundKey.Stage6_Narration1, 5, 3);
            // Reads both starts, so they are set above: the first cat begins on the highest board,
            // number 5, and the second on number 3.
            LayCats(stage);
            // Replaces the three messages but keeps the two cats that LayCats has put into the
            // sides.
            stage.sides = stage.sides with { FirstMore = MM504_SoundKey.StillHigher, SecondMore = MM504_SoundKey.Lower, Same = MM504_SoundKey.StillSame };
            stage.doneKey = MM504_SoundKey.Success;
        });
    }

    private static void LayHouses(MM504BuildingStage stage, Backdrop place, int left, int right, int[] blocks)
    {
        place.AddTo(stage.Node);
        stage.board = Board.AddTo(stage.Node, Colors.Wood.Sunny(0.25f));
        stage.buildings = [MM504Building.Add(stage.Node, Cast.Rudov, new(-HouseAt, Floor), left), MM504Building.Add(stage.Node, Cast.Vovev, new(HouseAt, Floor), right)];
        stage.places = [.. stage.buildings.Select(static building => building.Place)];
        stage.pieces = [.. blocks.Zip(Board.Row(blocks.Length, BlocksApart), (look, at) => MM504Building.AddBlock(stage.Node, look, at))];
        stage.sides = new(stage.buildings[0].Side, stage.buildings[1].Side, MM504_SoundKey.Stage1_Narration4, MM504_SoundKey.Stage1_Narration5, MM504_SoundKey.Stage1_Narration10);
        (stage.apart, stage.takeKey, stage.backKey, stage.doneKey, stage.thanks) = (BlocksApart, MM504_SoundKey.DragTouch, MM504_SoundKey.ResetPosition, MM504_SoundKey.Marimba, [MM504_SoundKey.Stage1_Narration7, MM504_SoundKey.Stage1_Narration9]);
    }

    private static void LayFlowers(MM504PlantStage stage)
    {
        Backdrops.Meadow.In(Season.Summer).AddTo(stage.Node);
        (stage.first, stage.second) = (Spot(Flower(stage.Node, Cast.Dodu, -1)), Spot(Flower(stage.Node, Cast.Zerodavi, 1)));
        stage.cloud = RainCloud.Add(stage.Node, new(0, 380), Field, hidesSun: true);
        // This pest isn't one of the helps on the board. It waits 1300 to the right until Arrive
        // sends it to the second flower.
        stage.pest = GardenHelp.Add(stage.Node, HelpKind.Pest, 0, new(OutOfSight, -100), order: 30);
        stage.board = new("helps", stage.Node);
        Board.AddTo(stage.board, Colors.Wood.Sunny(0.25f));
        var kinds = new[] { (HelpKind.Sun, 0), (HelpKind.Water, 2), (HelpKind.PlantFood, 1), (HelpKind.Water, 0), (HelpKind.Sun, 1), (HelpKind.Water, 1), (HelpKind.PlantFood, 0), (HelpKind.Pest, 1), (HelpKind.Pest, 0) };
        stage.helps = [.. kinds.Zip(Board.Row(kinds.Length), (kind, at) => GardenHelp.Add(stage.board, kind.Item1, kind.Item2, at, Board.PieceOrder))];
        stage.sides = new(Side(stage.first), Side(stage.second), MM504_SoundKey.Stage2_Narration2, MM504_SoundKey.Stage2_Narration3, MM504_SoundKey.Stage2_Narration4);
        stage.backKey = MM504_SoundKey.ResetPosition;
        (stage.task, stage.firstEaten, stage.secondEaten, stage.doneKey) = (MM504_SoundKey.Stage2_Narration5, MM504_SoundKey.Stage2_Narration6, MM504_SoundKey.Stage2_Narration6, MM504_SoundKey.Marimba);

        // Here the measure is the height of the plant and not its fruits, as it is in the sides
        // below.
        PlantSpot Spot(GrowingPlant flower) => PlantSpot.Add(stage.Node, flower, static plant => plant.Height, new(400, 640));

        static ComparedSide Side(PlantSpot spot) => new(() => spot.Plant.Height, () => [spot.Plant.Node]);
    }

    private static void LayTaller(MM504TallerStage stage)
    {
        Backdrops.Meadow.In(Season.Summer).At(Daytime.Evening).AddTo(stage.Node);
        // Chance decides whether the tall flower is on the left or on the right; the small one
        // gets the opposite side.
        var side = Game.Current.Random.Pick([-1, 1]);
        (stage.tall, stage.small) = (Flower(stage.Node, Cast.Dodu, side), Flower(stage.Node, Cast.Zerodavi, -side));
        // Flower adds no area for touch, so both get one here, from 30 below the root to 530 above
        // it.
        foreach (var flower in new[] { stage.tall, stage.small })
            flower.Node.Area(new(320, 560), new(0, 250));
        stage.task = MM504_SoundKey.Stage5_Narration1;
    }

    /// <summary>A sunflower in its bed, and the friend to whom it belongs beside it.</summary>
    private static GrowingPlant Flower(Node stage, SkeletonData friend, int side)
    {
        // With a side of -1 or 1 the friend stands at 560, farther out than the flower at 300, and
        // so doesn't hide it.
        stage.Figure(friend, new(side * FriendAt, Field), height: 270, order: 8);
        stage.Picture(Things.GardenBed(330, 100), new(side * FlowerAt, Field + 16), 100, order: 5);
        return stage.Plant(GardenPlants.Sunflower, new(side * FlowerAt, Field + 22), 1, size: 1.75f, order: 10);
    }

    private static void LayCats(MM504TowerStage stage)
    {
        Backdrops.Room.AddTo(stage.Node);
        // Brings the painted boards to the height of the places below. The picture is 824 high, so
        // its middle is at -430 + 412 - 30 = -48; the lowest board is painted 382 below that, at
        // -430, which is TreeFoot.
        stage.Node.Picture(s_tree, new(0, TreeFoot + (s_tree.Size.Y / 2) - 30), order: 5);
        stage.boards = [.. Enumerable.Range(0, Boards).Select(i =>
        {
            var board = new Node($"board {i + 1}", stage.Node) { LocalPosition = new(0, TreeFoot + (i * BoardsApart), 0) };
            // Whoever lets go of a cat above all boards means the highest, and below them the lowest.
            var (below, above) = (i == 0 ? Beyond : 0, BoardsApart + (i == Boards - 1 ? Beyond : 0));
            // The areas adjoin without a gap. A middle board takes the 134 above it, with its
            // centre at 67; the lowest reaches 200 farther down, so its area is 334 high with the
            // centre at -33.
            board.Area(new(560, below + above), new(0, (above - below) / 2));
            // Both cats can share a board, one on the left and one on the right; this is what
            // makes a tie possible.
            return board.Add<DropPlace>(static place => (place.Room, place.LetsGo, place.Spot) = (2, true, static spot => new(spot == 0 ? -115 : 115, 0)));
        })];
        (stage.cat1, stage.cat2) = (Cat("orange cat", Color.White, stage.start1), Cat("brown cat", Color.Rgb(0xB98C82), stage.start2));
        stage.sides = new(Side(stage.cat1), Side(stage.cat2), MM504_SoundKey.Stage3_Narration3, MM504_SoundKey.Stage3_Narration4, MM504_SoundKey.Stage3_Narration5);
        stage.doneKey = MM504_SoundKey.Marimba;

        MM504Cat Cat(string name, Color tint, int start)
        {
            var (board, data) = (stage.boards[start], Animals.Get("cat"));
            // Each cat begins on the left spot, so the two starts must be different boards, or the
            // cats would cover each other.
            var node = new Node(name, stage.Node) { LocalPosition = board.Node.LocalPosition + new Vector3(board.Spot!(0), 0) };
            node.Figure(data, default, height: CatHeight, order: 10).Color = tint;
            node.Area(new(190, CatHeight), new(0, CatHeight / 2));
            // The cat finds its Number by the order of this array, so the boards must stay sorted
            // from below.
            return node.Add<MM504Cat>(cat => cat.boards = stage.boards);
        }

        static ComparedSide Side(MM504Cat cat) => new(() => cat.Number, () => [cat.Node]);
    }

    private static readonly Picture s_tree = Picture.Draw("cat tree", 640, (Boards * BoardsApart) + 20, static p =>
    {
        var (foot, rope) = ((-Boards * BoardsApart / 2) + 20, Color.Rgb(0xE3C79A));
        // The post is 670 high, from -375 to 295, and so joins the lowest board at -382 to the
        // highest at 288.
        p.Fill(Craft.Box(0, -40, 64, (Boards - 1) * BoardsApart, 10), rope);
        for (var y = foot; y < foot + ((Boards - 1) * BoardsApart); y += 20)
            p.Fill(Craft.Box(0, y + 8, 64, 7, 3), rope.Darker(0.14f));
        // There are just six colours for the six boards: a greater Boards needs more of them, or
        // the index runs past the end. The lowest board is wider, as the foot of the tree.
        for (var i = 0; i < Boards; i++)
            p.Solid(Craft.Box(0, foot + (i * BoardsApart), i == 0 ? 600 : 480, 30, 14), new[] { Colors.Brown, Colors.Pink, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple }[i].Lighter(0.25f), 10);
    });
}

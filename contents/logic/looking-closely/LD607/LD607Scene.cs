using static Tovana.Contents.Logic.LD607.LD607_Hideout;

namespace Tovana.Contents.Logic.LD607;

/// <summary>Friends hide in a toy room, around a house, at the beach and in a meadow at night.</summary>
public sealed class LD607Scene : Lecture
{
    private const float Ground = -315;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD766));
        scene.Stage<LD607_Sequence>(ToyRoom);
        scene.Stage<LD607_Sequence>(House);
        scene.Stage<LD607_Sequence>(Beach);
        scene.Stage<LD607_Sequence>(Night);
    }

    private static void ToyRoom(LD607_Sequence stage)
    {
        Backdrops.ToyRoom.AddTo(stage.Node);
        var room = new LD607_Hideout(stage.Node, Ground);
        var sofa = room.Cover(Things.Sofa(Colors.Purple), -450, 250);
        var gift = room.Cover(Pictures.Get("wrapped gift"), -130, 220);
        var wardrobe = room.Cover(Things.Wardrobe(), 210, 400);
        room.Cover(Things.Box(Colors.Green), 560, 190);
        // A tent, a window with curtains, and blocks.
        room.Empty(new(-770, -235), new(330, 300));
        room.Empty(new(563, 214), new(470, 385));
        room.Empty(new(802, -120), new(285, 240));
        stage.Hide(
            room.Hide(Cast.Vezo, sofa, Side.Above, 85, -600, LD607_SoundKey.vezo),
            room.Hide(Cast.Bimo, gift, Side.Above, 105, -250, LD607_SoundKey.bimo),
            room.Hide(Cast.Vovev, wardrobe, Side.Right, 80, 440, LD607_SoundKey.vovev));
        var door = SlidingDoor.Add(stage.Node, Color.Rgb(0x8FC7E8));
        stage.opening = () =>
        {
            SoundLoader.PlaySfxFromKey(LD607_SoundKey.slidedoor);
            return door.Open();
        };
        (stage.intro, stage.question, stage.smile) = (LD607_SoundKey.intro0, LD607_SoundKey.intro1, LD607_SoundKey.smile0);
    }

    private static void House(LD607_Sequence stage)
    {
        Backdrops.HouseFront.AddTo(stage.Node);
        var yard = new LD607_Hideout(stage.Node, Ground);
        var door = Doorway.AddDoor(stage.Node, new(60, Ground + 20), 370, Colors.Green, order: 15);
        var bush = yard.Cover(TallBush.Draw(Color.Rgb(0x5DB356)), -500, 310);
        var barrel = yard.Cover(Pictures.Get("oil drum"), -210, 200);
        yard.Cover(Pictures.Get("potted plant"), 250, 190);
        var kennel = yard.Cover(Things.Kennel(), 470, 310);
        // Two trees.
        yard.Empty(new(-831, -15), new(231, 415));
        yard.Empty(new(809, -14), new(303, 420));
        stage.Hide(
            yard.Hide(Cast.Vezez, bush, Side.Above, 70, -380, LD607_SoundKey.vezez),
            yard.Hide(Cast.Vezo, barrel, Side.Left, 60, -260, LD607_SoundKey.vezo),
            yard.Hide(Cast.Rudov, door, LD607_SoundKey.rudov),
            yard.Hide(Cast.Dodu, kennel, Side.Right, 75, 620, LD607_SoundKey.dodu));
        stage.opening = () =>
        {
            SoundLoader.PlaySfxFromKey(LD607_SoundKey.cuttingboard);
            return door.Open();
        };
        (stage.intro, stage.question, stage.smile) = (LD607_SoundKey.hello1, LD607_SoundKey.ask1, LD607_SoundKey.smile1);
    }

    private static void Beach(LD607_Sequence stage)
    {
        const float ShipX = -130, Waterline = -190, Away = 1500, SailSeconds = 2;
        const int ShipOrder = 12;
        Backdrops.Beach.AddTo(stage.Node);
        var ship = stage.Node.Figure(Vehicles.Get("ship"), new(ShipX, Waterline), 0.8f, ShipOrder);
        var beach = new LD607_Hideout(stage.Node, Ground);
        // Behind the rear end of the hull.
        var stern = ship.Node.Add<LD607_Cover>(static cover => cover.area = new(ShipX - 300, Waterline, 120, 150));
        var dodu = beach.Hide(Cast.Dodu, stern, Side.Above, 95, -290, LD607_SoundKey.dodu);
        dodu.Button.Node.Get<SkeletonRenderer>()!.SortingOrder = ShipOrder - 1;
        dodu.Button.Node.SetParent(ship.Node);
        ship.Node.LocalPosition -= new Vector3(Away, 0, 0);
        var rock = beach.Cover(Pictures.Get("rock"), -560, 190);
        var chest = beach.Cover(Things.Chest(), 60, 210);
        beach.Cover(Pictures.Get("beach with umbrella"), 300, 200);
        var bush = beach.Cover(TallBush.Draw(Color.Rgb(0x7FB86A)), 540, 300);
        // An umbrella, a sailboat, and a palm tree.
        beach.Empty(new(-855, -185), new(209, 200));
        beach.Empty(new(-783, 158), new(127, 147));
        beach.Empty(new(831, -31), new(257, 440));
        stage.Hide(
            beach.Hide(Cast.Komi, rock, Side.Above, 75, -590, LD607_SoundKey.komi),
            dodu,
            beach.Hide(Cast.Ziri, chest, Side.Right, 65, 10, LD607_SoundKey.ziri),
            beach.Hide(Cast.Zerodavi, bush, Side.Above, 65, 390, LD607_SoundKey.zerodavi));
        stage.opening = async () =>
        {
            ship.State.Set(0, "move", loop: true);
            await ship.Node.MoveXTo(ShipX, SailSeconds).Finished(ship.Lifetime.Token);
            ship.State.Set(0, "idle", loop: true);
        };
        (stage.intro, stage.question, stage.smile) = (LD607_SoundKey.hello2, LD607_SoundKey.ask2, LD607_SoundKey.smile2);
    }

    private static void Night(LD607_Sequence stage)
    {
        const float WalkSeconds = 1.5f;
        var (land, place) = (Backdrops.Meadow.At(Daytime.Night).AddTo(stage.Node), new Node("meadow", stage.Node));
        var meadow = new LD607_Hideout(place, Ground);
        var bush = meadow.Cover(TallBush.Draw(Color.Rgb(0x3E7A62)), -610, 310);
        var pumpkin = meadow.Cover(Pictures.Get("jack o lantern"), -370, 200);
        var tent = meadow.Cover(Pictures.Get("circus tent"), 0, 390);
        var tree = meadow.Cover(Things.HollowTree(), 540, 470);
        // A tree, and three bushes.
        meadow.Empty(new(-881, 46), new(158, 470));
        meadow.Empty(new(873, -156), new(175, 132));
        meadow.Empty(new(-879, -451), new(163, 180));
        meadow.Empty(new(874, -463), new(171, 155));
        stage.Hide(
            meadow.Hide(Cast.Bimo, bush, Side.Above, 75, -560, LD607_SoundKey.bimo),
            meadow.Hide(Cast.Vovev, pumpkin, Side.Above, 75, -370, LD607_SoundKey.vovev),
            meadow.Hide(Cast.Veziz, tent, Side.Left, 65, -150, LD607_SoundKey.veziz),
            meadow.Hide(Cast.Dozo, tent, Side.Right, 65, 90, LD607_SoundKey.dozo),
            meadow.Hide(Cast.Vezez, tree, Side.Left, 45, 420, LD607_SoundKey.vezez));
        // One comes to them from another end of the meadow.
        Pass(-Backdrop.Width);
        stage.opening = async () =>
        {
            await Tween.Between(-Backdrop.Width, 0, WalkSeconds, Pass).On(place).Ease(Ease.InOutQuad).Finished(land.Lifetime.Token);
        };
        (stage.intro, stage.question, stage.smile) = (LD607_SoundKey.hello3, LD607_SoundKey.ask3, LD607_SoundKey.smile3);

        void Pass(float way) => (land.Way, place.LocalPosition) = (way, new(-way, 0, 0));
    }
}

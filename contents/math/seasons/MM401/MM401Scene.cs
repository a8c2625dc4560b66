using static Tovana.Contents.Math.MM401.EMM401_ObjectType;

namespace Tovana.Contents.Math.MM401;

/// <summary>The snow melts, and the child plants trees and hangs blossoms on them.</summary>
public sealed class MM401Scene : OpenWorldScene
{
    private const float Width = 3600, Horizon = -180, FriendSize = 0.62f;

    private static readonly Dictionary<EMM401_ObjectType, Tree> s_trees = new()
    {
        [CherryBlossomTree01] = Trees.Cherry,
        [CherryBlossomTree02] = Trees.WideCherry,
        [MagnoliaTree01] = Trees.Magnolia,
        [MagnoliaTree02] = Trees.YoungMagnolia,
        [ForsythiaTree01] = Trees.Forsythia,
        [ForsythiaTree02] = Trees.SmallForsythia,
    };

    private static readonly ParticleSettings s_seeds = Particles.Leaves with { Loops = false, Duration = 0.6f, Rate = 30, RunsAhead = 0, Area = new(80, 30), Direction = 50, Spread = 50, Life = (1.5f, 2.5f), Speed = (90, 170), Size = (14, 24), Colors = [Color.White] };

    private static readonly Picture s_snow = Picture.Draw("last snow", 420, 110, static p =>
    {
        p.Fill(Shape.Soft(new(-200, -10), new(-90, 44), new(60, 36), new(200, 6), new(110, -44), new(-70, -48)), Color.Rgb(0xC9DDEE));
        p.Fill(Shape.Soft(new(-196, -4), new(-90, 48), new(60, 42), new(196, 12), new(110, -34), new(-70, -38)), Color.Rgb(0xFBFDFF));
    });

    protected override void Build() => Build<MM401_Stage, PlacedThing>(Backdrops.SnowField.In(Season.Spring), Width, Horizon, stage =>
    {
        stage.leafParticle = stage.Node.Effect(Particles.Twinkle);
        foreach (var (x, y) in new[] { (1100f, -300f), (640, -240), (120, -310), (-320, -250), (-900, -300) })
        {
            var snow = stage.Node.Picture(s_snow, new(x, y), order: 20);
            snow.SortingLayer = SortingLayers.Background;
            snow.Node.Add<MM401_Snow>();
        }
        AddFriends(stage);
        AddTree(stage, CherryBlossomTree01, new(-330, -215), (CherryBlossomFlower01, new(-70, 300)), (CherryBlossomFlower02, new(40, 220)));
        AddTree(stage, MagnoliaTree02, new(420, -200));
        stage.AddTray(Color.Rgb(0xFFE9F0),
        [
            Row(stage.Node, CherryBlossomTree01, CherryBlossomTree02), Row(stage.Node, CherryBlossomFlower01, CherryBlossomFlower02),
            Row(stage.Node, MagnoliaTree01, MagnoliaTree02), Row(stage.Node, MagnoliaFlower01, MagnoliaFlower02),
            Row(stage.Node, ForsythiaTree01, ForsythiaTree02), Row(stage.Node, ForsythiaFlower01, ForsythiaFlower02),
            Row(stage.Node, Dandelion), Row(stage.Node, BirdHouse, Bee, Rabbit, Egg),
        ]);
    });

    private static void AddFriends(MM401_Stage stage)
    {
        Friend(stage, Vezo, Cast.Vezo, new(900, -230)).Wishes(stage.Guides, MM401_SoundKey.kr_mm401_na_00, Trees.Forsythia.Picture, static type => type is (int)ForsythiaTree01 or (int)ForsythiaTree02);
        Friend(stage, Bimo, Cast.Bimo, new(-800, -240)).Wishes(stage.Guides, MM401_SoundKey.kr_mm401_na_01, Trees.Cherry.Picture, static type => type == (int)CherryBlossomTree01);
        Friend(stage, Dozo, Cast.Dozo, new(-1350, -230)).Wishes(stage.Guides, MM401_SoundKey.kr_mm401_na_02, Trees.Magnolia.Picture,
            static type => (EMM401_ObjectType)type is CherryBlossomTree01 or CherryBlossomTree02 or MagnoliaTree01 or MagnoliaTree02);
        Friend(stage, Guide03, Cast.Ziri, new(120, -270)).Wishes(stage.Guides, MM401_SoundKey.kr_mm401_na_03, SpringPictures.Of(MagnoliaFlower01), SpringPictures.IsBlossom);
        Friend(stage, Guide04, Cast.Komi, new(1400, -240)).Wishes(stage.Guides, MM401_SoundKey.kr_mm401_na_04, SpringPictures.Dandelions, static type => type == (int)Dandelion);

        Friend(stage, Veziz, Cast.Veziz, new(1650, -220), MM401_SoundKey.kr_mm401_na_05);
        Friend(stage, Vezez, Cast.Vezez, new(-1620, -220), MM401_SoundKey.kr_mm401_na_06);
        Friend(stage, CH03, Animals.Get("sheep"), new(-570, -310), MM401_SoundKey.mm401_11_lamb);
        Friend(stage, CH06, Animals.Get("duck"), new(680, -320), MM401_SoundKey.mm401_12_duck);
    }

    private static MM401_Object Friend(MM401_Stage stage, EMM401_ObjectType type, SkeletonData figure, Vector2 at, string line = "")
    {
        var friend = stage.Node.Figure(figure, at, FriendSize).Placeable<MM401_Object>(own => (own.objectType, own.destroyable) = (type, false), line, "greeting");
        stage.characters.Add(friend);
        return friend;
    }

    /// <summary>A tree that stands there at the first visit, with its blossoms.</summary>
    private static void AddTree(MM401_Stage stage, EMM401_ObjectType type, Vector2 foot, params (EMM401_ObjectType Type, Vector2 At)[] blossoms)
    {
        var tree = PlantedTree.Add(stage.Node, s_trees[type], (int)type, foot);
        stage.characters.Add(tree);
        foreach (var (blossom, at) in blossoms)
            stage.characters.Add(HangingThing.Add(tree.Node, SpringPictures.Of(blossom), (int)blossom, at));
    }

    /// <summary>A place in the tray, in which these come in turn.</summary>
    private static ObjectPair[] Row(Node stage, params EMM401_ObjectType[] types) => [.. types.Select(type => Kind(stage, type))];

    private static ObjectPair Kind(Node stage, EMM401_ObjectType type) => type switch
    {
        _ when s_trees.TryGetValue(type, out var tree) => new((int)type, tree.Picture, () => PlantedTree.Add(stage, tree, (int)type)),
        _ when SpringPictures.IsBlossom((int)type) => new((int)type, SpringPictures.Of(type), () => HangingThing.Add(stage, SpringPictures.Of(type), (int)type)),
        Dandelion => new((int)type, SpringPictures.Dandelions, () => Plant(stage)),
        BirdHouse => Thing(stage, type, SpringPictures.BirdHouse, Rigs.Prop(SpringPictures.BirdHouse, 290), MM401_SoundKey.mm401_08_bird),
        Bee => Thing(stage, type, Pictures.Get("honeybee"), Animals.Get("bee"), MM401_SoundKey.mm401_06_bee),
        Rabbit => Thing(stage, type, Pictures.Get("rabbit"), Animals.Get("rabbit"), MM401_SoundKey.mm401_10_rabbit),
        _ => Thing(stage, type, Pictures.Get("nest with eggs"), Rigs.Prop(Pictures.Get("nest with eggs"), 120), MM401_SoundKey.mm401_09_egg),
    };

    private static ObjectPair Thing(Node stage, EMM401_ObjectType type, Picture picture, SkeletonData figure, string sound) =>
        new((int)type, picture, () =>
        {
            var thing = stage.Figure(figure, default, type is Bee or Rabbit ? FriendSize : 1).Placeable<MM401_Object>(own => own.objectType = type, sound);
            if (type == Bee)
                thing.Node.Add<PabboCycle>();
            return thing;
        });

    private static MM401_Object Plant(Node stage)
    {
        var flowers = stage.Figure(Rigs.Prop(SpringPictures.Dandelions, 150), default).Node;
        flowers.Add<MM401_Dandelion>(own => own.seeds = flowers.Effect(s_seeds, at: new(20, 120)));
        return flowers.Add<MM401_Object>(static own => own.objectType = Dandelion);
    }
}

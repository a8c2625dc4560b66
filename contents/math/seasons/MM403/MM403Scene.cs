using static Tovana.Contents.Math.MM403.EMM403ObjectType;

namespace Tovana.Contents.Math.MM403;

/// <summary>An orchard in autumn: trees to plant, leaves and fruits to hang in them, and a night that comes when the child touches the sky.</summary>
public sealed class MM403Scene : OpenWorldScene
{
    private const float Width = 6000, Horizon = -205, Sky = 60, FriendSize = 0.62f;

    protected override void Build() => Build<MM403_Stage, PlacedThing>(Backdrops.Pasture.In(Season.Autumn), Width, Horizon, stage =>
    {
        stage.successEffect = stage.Node.Effect(Particles.Twinkle);
        stage.sky = stage.Node.ChangingSky(Sky, Daytime.Night, MM403_SoundKey.Grass, seconds: 0.5f);
        DefaultOrchard.AddTo(stage);
        AddWishes(stage);
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xFFEBD0),
        [
            Row(stage, FruitTree, MapleTree, FruitTreeBranch, MapleTreeBranch),
            Row(stage, MapleLeafLarge, MapleLeafSmall), Row(stage, GinkgoLeaveLarge, GinkgoLeaveSmall), Row(stage, LeafLarge, LeafSmall),
            Row(stage, Apple), Row(stage, Pear), Row(stage, Persimmon), Row(stage, Chestnut),
        ]);
    });

    /// <summary>In the order of <see cref="EMM403TutorialType"/>.</summary>
    private static void AddWishes(MM403_Stage stage)
    {
        Friend(stage, 0, Cast.Bimo, new(940, -260)).Wishes(stage.Guides, MM403_SoundKey.GuideNarration7, Trees.Fruit.Picture, OrchardPictures.IsTree);
        Friend(stage, 1, Cast.Vezez, new(-1290, -240)).Wishes(stage.Guides, MM403_SoundKey.GuideNarration8, OrchardPictures.Of(MapleLeafLarge).Picture, OrchardPictures.IsLeaf);
        Friend(stage, 2, Cast.Rudov, new(-180, -265)).Wishes(stage.Guides, MM403_SoundKey.GuideNarration9, OrchardPictures.Of(Pear).Picture, OrchardPictures.IsFruit);
        var zoder = Friend(stage, 3, Cast.Zoder, new(180, -250)).Wishes(stage.Guides, MM403_SoundKey.GuideNarration10, Pictures.Get("crescent moon"), () => new Move.Tap(stage.sky.Node));
        stage.zoder = zoder.Node.Get<SkeletonRenderer>()!;
        stage.vezo = Friend(stage, 4, Cast.Vezo, new(-730, -290)).Wishes(stage.Guides, MM403_SoundKey.GuideNarration11, OrchardPictures.Of(Apple).Picture, stage.TouchFruit);
    }

    private static void AddFriends(MM403_Stage stage)
    {
        Friend(stage, 5, Cast.Komi, new(1700, -250), MM403_SoundKey.Komi);
        Friend(stage, 6, Cast.Ziri, new(-1640, -260), MM403_SoundKey.Ziri);
        Friend(stage, 7, Cast.Zerodavi, new(2640, -300), MM403_SoundKey.ZeroDavi);
        Friend(stage, 8, Guests.Get("boy"), new(-2180, -250), MM403_SoundKey.Male7);
        Friend(stage, 9, Guests.Get("grandmother"), new(2240, -310), MM403_SoundKey.Female);
        Friend(stage, 10, Guests.Get("grandfather"), new(-2560, -290), MM403_SoundKey.Male15);
        Friend(stage, 11, Animals.Get("sheep"), new(1180, -320), MM403_SoundKey.Sheep);
        Friend(stage, 12, Animals.Get("horse"), new(-1920, -290), MM403_SoundKey.Horse);
        Friend(stage, 13, Rigs.Vehicle(Pictures.Get("tractor"), 500), new(-2800, -330), MM403_SoundKey.Tractor, "move");
        var dragonfly = Friend(stage, 14, Animals.Get("red dragonfly"), new(760, 120), MM403_SoundKey.DragonFly, "fly");
        (dragonfly.flies, dragonfly.Node.Add<PabboFirefly>().fLength) = (true, 40);

        // She grazes where she is. Whoever is put down there stands before her.
        var cow = Friend(stage, 15, Animals.Get("cow"), new(700, Horizon + 1), MM403_SoundKey.Cow);
        cow.BeginDragPredicate += static (_, _) => false;
        cow.Refused += cow.Node.Get<PlavoOpenWorldReactionObject>()!.PlayReaction;
        stage.characters.Remove(cow);
    }

    private static MM403Deploy Friend(MM403_Stage stage, int number, SkeletonData figure, Vector2 at, string line = "", string reaction = "greeting")
    {
        var friend = stage.Node.Figure(figure, at, FriendSize).Placeable<MM403Deploy>(own => (own.objectType, own.destroyable) = ((int)FirstFriend + number, false), line, reaction);
        stage.characters.Add(friend);
        return friend;
    }

    /// <summary>A place in the tray, in which these come in turn.</summary>
    private static ObjectPair[] Row(MM403_Stage stage, params EMM403ObjectType[] types) => [.. types.Select(type => OrchardPictures.Plants.TryGetValue(type, out var tree)
        ? new ObjectPair((int)type, tree.Picture, () => PlantedTree.Add(stage.Node, tree, (int)type))
        : new ObjectPair((int)type, OrchardPictures.Of(type).Picture, () => stage.Hanging(stage.Node, type)))];
}

using static Tovana.Contents.Math.MM409.EMM409_ObjectType;

namespace Tovana.Contents.Math.MM409;

/// <summary>Scarecrows for a wheat field in autumn, on which the sun goes down when the child touches the sky.</summary>
public sealed class MM409Scene : BuildingScene
{
    private const float Width = 3600, Horizon = -240, Sky = 200, FriendSize = 0.62f;

    private static readonly ParticleSettings s_leaves = Particles.Leaves with { Loops = false, Duration = 0.7f, Rate = 26, RunsAhead = 0, Area = new(300, 160), Life = (1.6f, 2.4f), Speed = (140, 220) };

    protected override void Build() => Build<MM409_Stage, BuiltThing>(Backdrops.Cornfield.In(Season.Autumn), Width, Horizon, stage =>
    {
        stage.looks = StrawParts.All.ToDictionary(static look => look.Type);
        (stage.partMatchParticle, stage.partAllMatchParticle) = (stage.Node.Effect(Particles.Twinkle), stage.Node.Effect(Particles.Clear));
        stage.sky = stage.Node.ChangingSky(Sky, Daytime.Evening, MM409_SoundKey.mm409_09_change04_02, seconds: 1);
        stage.treeReaction = AddTree(stage.Node, Trees.Maple, new(800, Horizon));
        stage.characters.Add(MM409_Scarecrow.Add(stage.Node, new(-330, -280), 0, 6));
        stage.characters.Add(MM409_Scarecrow.Add(stage.Node, new(290, -260)));
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xFFEFCF),
        [
            .. new[] { EPartType.Head, EPartType.Hat, EPartType.Body, EPartType.Arm }.Select(kind => Parts<MM409_ScarecrowPart>(stage.Node, StrawParts.Of(kind))),
            [new((int)Scarecrow, StrawParts.Frame, () => MM409_Scarecrow.Add(stage.Node))],
        ]);
    });

    private static MM409_TreeReaction AddTree(Node stage, Tree tree, Vector2 foot)
    {
        var node = new Node(tree.Picture.Name, stage) { LocalPosition = new(foot, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, (int)-foot.Y));
        node.Picture(tree.Picture, tree.Middle);
        node.Area(tree.Crown.Bounds.Size, tree.Crown.Bounds.Center);
        return node.Add<MM409_TreeReaction>(own => own.leaves = node.Effect(s_leaves, at: tree.Crown.Bounds.Center));
    }

    private static void AddFriends(MM409_Stage stage)
    {
        Friend(stage, Vezo, Cast.Vezo, new(-20, -250)).Wishes(stage.Guides, MM409_SoundKey.kr_mm409_na_01, Pictures.Get("sunrise over mountains"), () => new Move.Tap(stage.sky.Node));
        Friend(stage, Dozo, Cast.Dozo, new(-680, -260)).Wishes(stage.Guides, MM409_SoundKey.kr_mm409_na_02, StrawParts.Finished, static type => type >= (int)Scarecrow);
        Friend(stage, Ch1, Guests.Get("girl"), new(570, -300)).Wishes(stage.Guides, MM409_SoundKey.kr_mm409_na_03, Pictures.Get("fallen leaf"), () => stage.Touch(stage.treeReaction));

        Friend(stage, Dodu, Cast.Dodu, new(1250, -260), MM409_SoundKey.kr_mm409_na_04);
        Friend(stage, Veziz, Cast.Veziz, new(-1260, -270), MM409_SoundKey.kr_mm409_na_05);
        Friend(stage, Ch2, Guests.Get("grandfather"), new(-1560, -250), MM409_SoundKey.kr_mm409_na_06);
        Friend(stage, Ch3, Animals.Get("chicken"), new(-960, -320), MM409_SoundKey.mm409_08_chicken);
        Friend(stage, Ch4, Animals.Get("goat"), new(1560, -270), MM409_SoundKey.mm409_08_goat);
    }

    private static MM409_Object Friend(MM409_Stage stage, EMM409_ObjectType type, SkeletonData figure, Vector2 at, string line = "")
    {
        var friend = stage.Node.Figure(figure, at, FriendSize).Placeable<MM409_Object>(own => (own.mm409ObjectType, own.destroyable) = (type, false), line, "greeting");
        stage.characters.Add(friend);
        return friend;
    }
}

using static Tovana.Contents.Math.MM407.EMM407_ObjectType;

namespace Tovana.Contents.Math.MM407;

/// <summary>A meadow in spring becomes a garden: flowers that the child dresses with petals, a sprinkler, and friends with wishes.</summary>
public sealed class MM407Scene : OpenWorldScene
{
    private const float Width = 3600, Horizon = -140, FriendSize = 0.62f;

    protected override void Build() => Build<MM407_Stage, MM407_SaveData>(Backdrops.Meadow.In(Season.Spring), Width, Horizon, stage =>
    {
        AddFriends(stage);
        EMM407_ObjectType[] order = [Petal01, Petal02, Petal03, Petal04, Petal05, Petal06, Flower03, Flower01, Sprinkler, Flower02, Flower04, Flower05, Petal07, Petal08, Petal09, Petal10, Petal11];
        stage.AddTray(Color.Rgb(0xFFF3DC), [.. order.Select(type => new[] { Kind(stage.Node, type) })]);
    });

    private static void AddFriends(MM407_Stage stage)
    {
        Friend(stage, Vezo, Cast.Vezo, new(-430, -210)).Wishes(stage.Guides, MM407_SoundKey.kr_mm407_na_01, FlowerPictures.Portrait(Flower01), static type => type <= (int)Flower02);
        var dozo = Friend(stage, Dozo, Cast.Dozo, new(-800, -170)).Wishes(stage.Guides, MM407_SoundKey.kr_mm407_na_02, Things.Sprinkler(), static type => type == (int)Sprinkler);
        stage.dozoGuideObject = dozo.Node.Get<PlavoOpenWorldGuideObject>()!;
        Friend(stage, Bimo, Cast.Bimo, new(330, -190)).Wishes(stage.Guides, MM407_SoundKey.kr_mm407_na_03, FlowerPictures.Wreath(Petal01), static type => type < (int)Sprinkler);
        var veziz = Friend(stage, Veziz, Cast.Veziz, new(1090, -180), MM407_SoundKey.kr_mm407_na_05);
        var pair = Friend(stage, PongAndDodu, Cast.Dodu, new(1400, -230));
        pair.Node.Figure(Cast.Zerodavi, new(170, 25), FriendSize, order: -1);
        pair.Wishes(stage.Guides, MM407_SoundKey.kr_mm407_na_04, Pictures.Get("panda"), () => stage.Bring(veziz, stage.AmongFlowers));

        Friend(stage, CH02, Guests.Get("grandmother"), new(-1500, -170), MM407_SoundKey.kr_mm407_na_06);
        Friend(stage, CH03, Animals.Get("rabbit"), new(-40, -310), MM407_SoundKey.mm407_07_rabbit);
        Friend(stage, CH04, Animals.Get("duck"), new(-750, -300), MM407_SoundKey.mm407_08_duck);
        Friend(stage, CH05, Animals.Get("cat"), new(560, -330), MM407_SoundKey.mm407_10_cat);
        var cyclist = stage.Node.Figure(Rigs.Vehicle(Pictures.Get("person-biking-medium-light"), 200), new(700, -205));
        stage.characters.Add(cyclist.Node.Add<MM407_Object>(static own => (own.objectType, own.destroyable) = (CH01, false)));
        cyclist.Node.Add<MM407_CH01>(static own => own.paths = [new(520, 0, 0), new(520, -65, 0), new(-420, -65, 0), Vector3.Zero]);
    }

    private static MM407_Object Friend(MM407_Stage stage, EMM407_ObjectType type, SkeletonData figure, Vector2 at, string line = "")
    {
        var friend = stage.Node.Figure(figure, at, FriendSize).Placeable<MM407_Object>(own => (own.objectType, own.destroyable) = (type, false), line, "greeting");
        stage.characters.Add(friend);
        return friend;
    }

    /// <summary>What the child finds in the tray.</summary>
    private static ObjectPair Kind(Node stage, EMM407_ObjectType type) => type switch
    {
        <= Flower05 => new((int)type, FlowerPictures.InTray(type), () => Plant(stage, type)),
        Sprinkler => new((int)type, Things.Sprinkler(), () => Water(stage)),
        _ => new((int)type, FlowerPictures.Wreath(type), () => stage.Figure(Rigs.Prop(FlowerPictures.Wreath(type), 150), default).Node.Add<MM407_Petal>(own => own.objectType = type)),
    };

    private static MM407_Flower Plant(Node stage, EMM407_ObjectType type)
    {
        var flower = stage.Figure(FlowerPictures.Figure(type), default).Node;
        flower.Add<MM407_FlowerReaction>(own => own.particle = flower.Effect(Particles.Twinkle, at: new(0, FlowerPictures.HeartOf(type))));
        return flower.Add<MM407_Flower>(own => own.objectType = type);
    }

    private static MM407_Object Water(Node stage)
    {
        var sprinkler = stage.Figure(Rigs.Prop(Things.Sprinkler(), 150), default).Node;
        sprinkler.Add<MM407_SpringCooler>(own => own.water = sprinkler.Effect(Particles.Sprinkler, at: new(0, 150)));
        return sprinkler.Add<MM407_Object>(static own => own.objectType = Sprinkler);
    }
}

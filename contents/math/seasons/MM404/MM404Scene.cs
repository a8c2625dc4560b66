using static Tovana.Contents.Math.MM404.EMM404_ObjectType;

namespace Tovana.Contents.Math.MM404;

/// <summary>Snowmen of six kinds: each gets eyes, a nose, a mouth, arms, a scarf and a hat, and dances when it has them all.</summary>
public sealed class MM404Scene : BuildingScene
{
    private const float Width = 3600, Horizon = -170, FriendSize = 0.62f;

    private static readonly Picture
        s_mini = SnowBody.All[0].With([.. new[] { EPartType.Eyes, EPartType.Nose, EPartType.Mouth, EPartType.Muffler, EPartType.Hat }.Select(static kind => SnowParts.Of(kind).First())]),
        s_miniRabbit = SnowBody.All[2].With([.. new[] { EPartType.Eyes, EPartType.Mouth, EPartType.Nose }.Select(static kind => SnowParts.Of(kind).ElementAt(1))]);

    protected override void Build() => Build<MM404_Stage, BuiltThing>(Backdrops.SnowField, Width, Horizon, stage =>
    {
        stage.looks = SnowParts.All.ToDictionary(static look => look.Type);
        (stage.partMatchParticle, stage.partAllMatchParticle) = (stage.Node.Effect(Particles.Twinkle), stage.Node.Effect(Particles.Clear));
        stage.characters.Add(MM404_Snowman.Add(stage.Node, Snowman1, new(-330, -215), 3, 9, 12));
        stage.characters.Add(MM404_Snowman.Add(stage.Node, Snowman4, new(330, -200)));
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xCDE3F5),
        [
            .. new[] { EPartType.Hat, EPartType.Eyes, EPartType.Nose, EPartType.Mouth, EPartType.Muffler, EPartType.Arm }.Select(kind => Parts<MM404_SnowmanPart>(stage.Node, SnowParts.Of(kind))),
            [.. Enumerable.Range((int)Snowman1, SnowBody.All.Length).Select(type => new ObjectPair(type, SnowBody.All[type - (int)Snowman1].Picture, () => MM404_Snowman.Add(stage.Node, (EMM404_ObjectType)type)))],
            [Mini(stage.Node, MiniSnowman1, s_mini), Mini(stage.Node, MiniSnowman2, s_miniRabbit)],
        ]);
    });

    private static void AddFriends(MM404_Stage stage)
    {
        Friend(stage, Dozo, Cast.Dozo, new(590, -205)).Wishes(stage.Guides, MM404_SoundKey.kr_mm404_na_01, s_mini, static type => type is (int)MiniSnowman1 or (int)MiniSnowman2);
        var bimo = Friend(stage, Bimo, Cast.Bimo, new(0, -190)).Wishes(stage.Guides, MM404_SoundKey.kr_mm404_na_02, SnowParts.Of(EPartType.Hat).First().Picture, SnowParts.IsHat);
        stage.bimo = bimo.Node.Add<MM404_BimosSkinController>();
        stage.vezo = Friend(stage, Vezo, Cast.Vezo, new(-980, -180));
        stage.vezo.Wishes(stage.Guides, MM404_SoundKey.kr_mm404_na_03, Pictures.Get("footprints"), stage.CarryVezo);
        Friend(stage, Dodu, Cast.Dodu, new(1180, -190)).Wishes(stage.Guides, MM404_SoundKey.kr_mm404_na_04, SnowBody.All[0].Picture, static type => type is >= (int)Snowman1 and <= (int)Snowman6);

        Friend(stage, Veziz, Cast.Veziz, new(1560, -180), MM404_SoundKey.kr_mm404_na_05);
        Friend(stage, Vezez, Cast.Vezez, new(-1300, -200), MM404_SoundKey.kr_mm404_na_06);
        Friend(stage, Ch2, Animals.Get("penguin"), new(890, -300), MM404_SoundKey.mm404_08_penguin);
        Friend(stage, Ch3, Animals.Get("rabbit"), new(-640, -310), MM404_SoundKey.mm404_09_rabbit);
        Friend(stage, Dog, Animals.Get("dog"), new(-1580, -260), MM404_SoundKey.mm404_07_dog);
    }

    private static MM404_Object Friend(MM404_Stage stage, EMM404_ObjectType type, SkeletonData figure, Vector2 at, string line = "")
    {
        var friend = stage.Node.Figure(figure, at, FriendSize).Placeable<MM404_Object>(own => (own.objectType, own.destroyable) = (type, false), line, "greeting");
        stage.characters.Add(friend);
        return friend;
    }

    private static ObjectPair Mini(Node stage, EMM404_ObjectType type, Picture picture) => new((int)type, picture, () =>
    {
        var mini = Stand(stage, picture, 150).Node;
        mini.Add<MM404_MiniSnowman>();
        return mini.Add<MM404_Object>(own => own.objectType = type);
    });
}

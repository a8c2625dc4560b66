using static Tovana.Contents.Math.MM408.EMM408_ObjectType;

namespace Tovana.Contents.Math.MM408;

/// <summary>A hot summer's day: friends get ice cream, fans and sunglasses, or go into the pool.</summary>
public sealed class MM408Scene : OpenWorldScene
{
    private const float Width = 3600, Farthest = -150, FriendSize = 0.58f;

    private static readonly Vector2 s_pool = new(700, 150);

    protected override void Build() => Build<MM408_Stage, ItemRecord>(Backdrops.Lido, Width, Farthest, static stage =>
    {
        stage.items = SummerThings.All;
        stage.basin = stage.water = stage.Node.LandPlace(new(60, -240), Shape.Ellipse(Rect.Around(Vector2.Zero, s_pool)), DrawPool());
        AddFriends(stage);
        stage.AddTray(Color.Rgb(0xE8F7FF),
        [
            .. SummerThings.All.Select(item => new[] { item.InTray(stage.Node) }),
            [InTray(stage.Node, Ch5), InTray(stage.Node, Ch6), InTray(stage.Node, Ch7), InTray(stage.Node, Ch8)],
            [InTray(stage.Node, Dodu), InTray(stage.Node, Vuda)],
        ]);
    });

    private static void AddFriends(MM408_Stage stage)
    {
        Wish(Ch1, new(1180, -220), WaterGun, MM408_SoundKey.kr_mm408_na_00);
        Wish(Bimo, new(-1240, -230), Sunglasses, MM408_SoundKey.kr_mm408_na_01);
        Wish(Dozo, new(-500, -200), IceCream, MM408_SoundKey.kr_mm408_na_02);
        Wish(Ch2, new(610, -170), WindFan, MM408_SoundKey.kr_mm408_na_03, Pan);
        Live(Vezo, new(150, -215));
        Live(Ch3, new(-880, -290));
        Live(Ch4, new(1520, -260));

        void Wish(EMM408_ObjectType type, Vector2 at, EMM408_ObjectType item, string line, EMM408_ObjectType? other = null)
        {
            var friend = Live(type, at).Wishes(stage.Guides, line, SummerThings.Get(item).Picture, found => found == (int)item || found == (int?)other, wantsItself: true);
            stage.Guides.guides[^1].isContent = () => friend.IsOverWater;
        }

        MM408_Character Live(EMM408_ObjectType type, Vector2 at)
        {
            var friend = Friend(stage.Node, type, at);
            friend.destroyable = false;
            stage.characters.Add(friend);
            return friend;
        }
    }

    private static (SkeletonData Figure, string Hot, string Cool) Look(EMM408_ObjectType type) => type switch
    {
        Ch1 => (Guests.Get("girl"), MM408_SoundKey.hot_girl, MM408_SoundKey.cool_girl),
        Ch2 => (Guests.Get("grandfather"), MM408_SoundKey.hot_man, MM408_SoundKey.cool_man),
        Ch3 => OfAnimal("pig"),
        Ch4 => OfAnimal("polar bear"),
        Ch5 => OfAnimal("bear"),
        Ch6 => OfAnimal("koala"),
        Ch7 => OfAnimal("lion"),
        Ch8 => OfAnimal("mouse"),
        Dodu => (Cast.Dodu, MM408_SoundKey.hot_dodu, MM408_SoundKey.cool_dodu),
        Bimo => (Cast.Bimo, MM408_SoundKey.hot_bimo, MM408_SoundKey.cool_bimo),
        Vezo => (Cast.Vezo, MM408_SoundKey.hot_vezo, MM408_SoundKey.cool_vezo),
        Dozo => (Cast.Dozo, MM408_SoundKey.hot_dozo, MM408_SoundKey.cool_dozo),
        _ => (Cast.Vuda, MM408_SoundKey.hot_vuda, MM408_SoundKey.cool_vuda),
    };

    private static (SkeletonData Figure, string Hot, string Cool) OfAnimal(string name) => (Guests.Get(name), MM408_SoundKey.hot_animal, MM408_SoundKey.cool_animal);

    private static ObjectPair InTray(Node stage, EMM408_ObjectType type) => new((int)type, Look(type).Figure.ToPicture("greeting", 0.3f), () => Friend(stage, type, default));

    private static MM408_Character Friend(Node stage, EMM408_ObjectType type, Vector2 at)
    {
        var (look, hot, cool) = Look(type);
        var figure = stage.Figure(look, at, FriendSize).Node;
        figure.Add<MM408_CharacterReaction>(static own => own.openingAction = true);
        return figure.Add<MM408_Character>(own => (own.objectType, own.hotSound, own.coolSound, own.isAnimal) = ((int)type, hot, cool, type is >= Ch3 and <= Ch8));
    }

    private static Picture DrawPool() => Picture.Draw("pool", s_pool.X + 90, s_pool.Y + 90, static p =>
    {
        var (water, rim) = (Color.Rgb(0x5CB8EE), s_pool + new Vector2(70, 56));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -12), rim)), Colors.Orange.Darker(0.15f));
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, rim)), Colors.Orange);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), rim - new Vector2(30, 26))), Colors.Yellow);
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, s_pool)), water);
        p.Within(Shape.Ellipse(Rect.Around(Vector2.Zero, s_pool)), p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 22), s_pool)), water.Lighter(0.14f));
            foreach (var (x, y) in new[] { (-210, 24), (-60, -30), (90, 30), (220, -12), (-180, -34) })
                p.Fill(Shape.Box(new(x, y, 70, 7), 3), Color.White.WithAlpha(0.6f));
        });
    });
}

namespace Tovana.Contents.Logic.LC405;

/// <summary>A night on which things fall from the sky, and three friends with a basket each, somewhere else. All of them collect two colours.</summary>
public sealed class LC405Scene : Lecture
{
    private const float Ground = -290, BasketHeight = 400, ThingHeight = 165, InBasket = 100;

    private static readonly Vector2 s_hero = new(-500, Ground), s_basket = new(-170, Ground + 160);

    /// <summary>What falls from the sky at night has a shining edge.</summary>
    private static readonly Color s_glow = Color.Rgb(0xFFF3C2);

    /// <summary>Where things come to lie.</summary>
    private static readonly Vector2[] s_places = [new(-560, -435), new(-330, -450), new(-100, -435), new(130, -450), new(360, -435), new(590, -450), new(240, -240), new(500, -240)];

    private static readonly (Backdrop Where, SkeletonData Hero, Collected First, Collected Second)[] s_pairs =
    [
        (Backdrops.Meadow, Cast.Bimo,
            new(Colors.Yellow, ["lemon", "banana", "baby chick"], LC405_SoundKey.hero0_greeting, LC405_SoundKey.intro_0, LC405_SoundKey.narration_fail0, LC405_SoundKey.hero0_correct0),
            new(Colors.Red, ["strawberry", "tomato", "fire engine"], LC405_SoundKey.change_1, LC405_SoundKey.intro_1, LC405_SoundKey.narration_fail1, LC405_SoundKey.hero0_correct1)),
        (Backdrops.Beach, Cast.Zoder,
            new(Colors.Green, ["frog", "broccoli", "cucumber", "cactus"], LC405_SoundKey.hero1_greeting, LC405_SoundKey.intro_2, LC405_SoundKey.narration_fail2, LC405_SoundKey.hero1_correct0),
            new(Colors.Blue, ["jeans", "spouting whale", "blue heart"], LC405_SoundKey.change_3, LC405_SoundKey.intro_3, LC405_SoundKey.narration_fail3, LC405_SoundKey.hero1_correct1)),
        (Backdrops.Park.In(Season.Autumn), Cast.Vuda,
            new(Colors.Orange, ["carrot", "basketball", "tangerine", "jack o lantern"], LC405_SoundKey.hero2_greeting, LC405_SoundKey.intro_4, LC405_SoundKey.narration_fail4, LC405_SoundKey.hero2_correct0),
            new(Colors.Purple, ["grapes", "eggplant", "purple heart", "umbrella"], LC405_SoundKey.change_5, LC405_SoundKey.intro_5, LC405_SoundKey.narration_fail5, LC405_SoundKey.hero2_correct1)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2C3A66));
        foreach (var (where, hero, first, second) in s_pairs)
            scene.Stage<StageGroup>(night =>
            {
                where.At(Daytime.Night).AddTo(night.Node);
                LC405_ShootingStar.Add(night.Node, new(700, 470), delay: 1, interval: 7);
                LC405_ShootingStar.Add(night.Node, new(150, 500), delay: 4, interval: 11);
                // Both stages show the same things in the same places.
                var places = Game.Current.Random.Shuffle(s_places);
                scene.Stage<LC405_Stage>(night, stage => Fill(stage, hero, first, places, second, places[first.Things.Length..]));
                scene.Stage<LC405_Stage>(night, stage => stage.buttonsInBasket = Fill(stage, hero, second, places[first.Things.Length..], first, places));
            });
    }

    /// <summary>Lays out what is collected and what isn't; answers the latter.</summary>
    private static Node[] Fill(LC405_Stage stage, SkeletonData hero, Collected wanted, Vector2[] places, Collected others, Vector2[] otherPlaces)
    {
        stage.hero = stage.Node.Figure(hero, s_hero, size: 1.2f, order: 10);
        (stage.hi, stage.question, stage.smile) = (wanted.Hi, wanted.Question, wanted.Smile);
        var basket = SortBox.Add(stage.Node, Vessels.Basket(wanted.Color), s_basket, BasketHeight, (ThingHeight, InBasket), order: 20);
        stage.AddPlace(basket, wanted.Wrong, Lay(stage.Node, wanted, places));
        var rest = Lay(stage.Node, others, otherPlaces);
        stage.choices.AddRange(rest);
        return rest;
    }

    private static Node[] Lay(Node stage, Collected collected, Vector2[] places) =>
        [.. collected.Things.Zip(places, (name, at) => stage.Picture(Pictures.Get(name).Sticker(s_glow), at, ThingHeight, order: 40).Node)];

    /// <param name="Color">That of the basket, and of the things.</param>
    private sealed record Collected(Color Color, string[] Things, string Hi, string Question, string Wrong, string Smile);
}

namespace Tovana.Contents.Logic.LD411;

/// <summary>Five tables, and warm dishes that look more and more alike.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LD411Scene : Lecture
{
    private const uint Tomato = 0xE8603C, Pea = 0xA5D66F, Pumpkin = 0xF7A93B, Broth = 0xF2CE85, White = 0xF3F1EA, Blue = 0x5B9BE0, Red = 0xD9534F;
    private const int TableOrder = 32;

    /// <summary>Small and tall friends look over the table alike.</summary>
    private const float HeadTop = 210;

    /// <summary>The first dish is the right one, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, Color Table, SkeletonData Friend, Func<Picture[]> Dishes, string Hello, string Wish, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.SnowField, Colors.Wood, Cast.Rudov, static () => Draw(new Dish(Tomato, White), new(Pea, White), new(Pumpkin, White)),
            LD411_SoundKey.hello_0, LD411_SoundKey.wish_0, [LD411_SoundKey.green_0, LD411_SoundKey.orange_0], LD411_SoundKey.smile_0),
        (Backdrops.Room, Color.Rgb(0xF3D9A8), Cast.Zerodavi, static () => Draw(new Dish(Broth, Blue, "brown mushroom"), new(Broth, Blue, "broccoli"), new(Broth, Blue, "fried shrimp")),
            LD411_SoundKey.hello_1, LD411_SoundKey.wish_1, [LD411_SoundKey.broccoli_1, LD411_SoundKey.prawn_1], LD411_SoundKey.smile_1),
        (Backdrops.Castle, Color.Rgb(0xA9744F), Guests.Get("princess"), static () => Draw(new Dish(Pea, Red, "carrot", "carrot"), new(Pea, Red, "carrot"), new(Pea, Red, "carrot", "carrot", "carrot")),
            LD411_SoundKey.hello_2, LD411_SoundKey.wish_2, [LD411_SoundKey.one_2, LD411_SoundKey.three_2], LD411_SoundKey.smile_2),
        (Backdrops.Orchard.In(Season.Autumn), Color.Rgb(0xC98F5A), Cast.Dodu, static () =>
            Draw(new Dish(Pumpkin, White, "broccoli", "tomato"), new(Pumpkin, White, "broccoli", "brown mushroom"), new(Broth, White, "broccoli", "tomato"), new(Pumpkin, White, "carrot", "tomato")),
            LD411_SoundKey.hello_3, LD411_SoundKey.wish_3, [LD411_SoundKey.mushroom_3, LD411_SoundKey.yellow_3, LD411_SoundKey.carrot_3], LD411_SoundKey.smile_3),
        (Backdrops.AmusementPark.At(Daytime.Evening), Color.Rgb(0xE88A7A), Cast.Vezo, static () =>
            [
                Burger.Draw(Layer.Salad, Layer.Meat, Layer.Cheese), Burger.Draw(Layer.Salad, Layer.Meat, Layer.Tomato),
                Burger.Draw(Layer.Meat, Layer.Cheese), Burger.Draw(Layer.Tomato, Layer.Meat, Layer.Cheese),
            ],
            LD411_SoundKey.hello_4, LD411_SoundKey.wish_4, [LD411_SoundKey.tomato_4, LD411_SoundKey.plain_4, LD411_SoundKey.red_4], LD411_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9B0));
        foreach (var round in s_rounds)
            scene.Stage<LD411_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.Node.AddTabletop(round.Table, TableOrder);
                var dishes = round.Dishes();
                stage.Ask(round.Friend, new(-330, HeadTop - round.Friend.Bounds.Top), dishes[0], new(50, 220), 210);
                stage.LayOut(dishes, round.WhyNot, new(0, -440), 1260f / dishes.Length, Dish.Height);
                (stage.hi, stage.look, stage.smile) = (round.Hello, round.Wish, round.Smile);
                (stage.isEaten, stage.sparkles, stage.friendStays) = (true, true, round == s_rounds[^1]);
                // The last one gets a burger.
                stage.isSoup = !stage.friendStays;
                stage.counted = round.Wish == LD411_SoundKey.wish_2 ? LD411_SoundKey.counted_2 : "";
                stage.sighs = [LD411_SoundKey.heroHungry];
            });
    }

    private static Picture[] Draw(params Dish[] dishes) => [.. dishes.Select(static dish => dish.Draw())];
}

using Tovana.Contents.Logic.LS610.Scripts;

namespace Tovana.Contents.Logic.LS610;

/// <summary>A caterpillar, and five huge things to eat.</summary>
public sealed class LS610Scene : Lecture
{
    private const float CardHeight = 400, Outside = 520;
    private const int FoodOrder = 10, CaterpillarOrder = 80;

    private static readonly Vector2 s_food = new(180, -100), s_card = new(-480, 20);

    /// <summary>In rows of three, three and two no right line touches a wrong dot.</summary>
    private static readonly Vector2[] s_dots = [new(-230, 210), new(0, 210), new(230, 210), new(-230, 0), default, new(230, 0), new(-115, -210), new(115, -210)];

    private static (Backdrop Where, Food Food, int[] Path, string Look, string Task, string Told)[] Meals =>
    [
        (Backdrops.Garden.In(Season.Spring), Food.Leaf, [0, 4, 7, 6, 3], LS610_SoundKey.look_0, LS610_SoundKey.narr_0, LS610_SoundKey.told_0),
        (Backdrops.Kitchen, Food.Cheese, [1, 5, 7, 3], LS610_SoundKey.look_1, LS610_SoundKey.narr_1, LS610_SoundKey.told_1),
        (Backdrops.Beach, Food.Melon, [6, 3, 1, 5, 7], LS610_SoundKey.look_2, LS610_SoundKey.narr_2, LS610_SoundKey.told_2),
        (Backdrops.ToyRoom, Food.Biscuit, [1, 5, 7, 3, 4], LS610_SoundKey.look_3, LS610_SoundKey.narr_3, LS610_SoundKey.told_3),
        (Backdrops.Orchard.In(Season.Autumn).At(Daytime.Evening), Food.Apple, [0, 4, 2, 5, 7, 3], LS610_SoundKey.look_4, LS610_SoundKey.narr_4, LS610_SoundKey.told_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB5DC55));
        foreach (var meal in Meals)
            scene.Stage<LS610_Stage>(stage =>
            {
                meal.Where.AddTo(stage.Node);
                var food = stage.Node.Picture(meal.Food.Draw(), s_food, Food.Size, FoodOrder).Node;
                Vector2[] way = [.. meal.Path.Select(static dot => s_dots[dot])];
                stage.clearImage = food.Picture(meal.Food.DrawEaten(way), default, Food.Size, FoodOrder + 1).Node;
                stage.card = stage.Node.Picture(meal.Food.DrawCard(s_dots, way), s_card, CardHeight, FoodOrder).OnPosts().Node;
                stage.dots = food.AddDots(s_dots, reach: 125, Food.Line);
                stage.caterpillar = Caterpillar.Add(food, way[0] + (Vector2.Normalize(way[0]) * Outside), CaterpillarOrder);
                (stage.path, stage.look, stage.task, stage.told) = (meal.Path, meal.Look, meal.Task, meal.Told);
            });
    }
}

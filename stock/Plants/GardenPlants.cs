namespace Tovana.Stock;

/// <summary>What grows in beds and gardens.</summary>
public static class GardenPlants
{
    public static PlantKind Sunflower { get; } = Flower("sunflower plant", 330, PlantParts.Flower(0x5DB548, 12, 34, 0xFFC02E, 0x9A6238));
    public static PlantKind Poppy { get; } = Flower("poppy plant", 270, PlantParts.Flower(0x3E9B3A, 6, 58, 0xF2524B, 0xFFD53D));
    public static PlantKind Daisy { get; } = Flower("daisy plant", 230, PlantParts.Flower(0x74C465, 10, 32, 0xFDFBF6, 0xFFB02E));
    public static PlantKind Violet { get; } = Flower("violet plant", 210, PlantParts.Flower(0x4FA847, 5, 64, 0x8F6BDB, 0xFFD53D));
    public static PlantKind Aster { get; } = Flower("aster plant", 250, PlantParts.Flower(0x5DB548, 8, 40, 0x4DA3F5, 0xFFF1B8));

    public static PlantKind Carrot { get; } = new("carrot plant", 190, 270, PlantParts.Root(0x58B046, 0xFF9233, 0.11f), static () => Pictures.Get("carrot"));
    public static PlantKind Radish { get; } = new("radish plant", 170, 270, PlantParts.Root(0x7CC463, 0xE8497C, 0.19f), static () => Pictures.Get("radish"));

    public static PlantKind Blueberry { get; } = new("blueberry bush", 230, 240, PlantParts.Bush(0x5DB548), static () => Pictures.Get("blueberries"), PlantFruits.Berries, 58);
    public static PlantKind Tomato { get; } = new("tomato plant", 320, 230, PlantParts.Vine(0x5DB548, 0xFFD95A, 230), static () => Pictures.Get("tomato"), PlantFruits.Tomato, 72);
    public static PlantKind Cucumber { get; } = new("cucumber plant", 430, 280, PlantParts.Vine(0x8CCB5E, 0xFFD95A, 280), static () => Pictures.Get("cucumber"), PlantFruits.Cucumber, 112);
    public static PlantKind Eggplant { get; } = new("eggplant plant", 430, 280, PlantParts.Vine(0x6DB65B, 0xC9A6F2, 280), static () => Pictures.Get("eggplant"), PlantFruits.Eggplant, 108);

    /// <summary>For fields; the seeds of the garden are in <see cref="All"/>.</summary>
    public static PlantKind Pepper { get; } = new("pepper plant", 300, 230, PlantParts.Vine(0x4FA847, 0xFDFBF6, 230), PlantFruits.Pepper, PlantFruits.Pepper, 96);

    public static IReadOnlyList<PlantKind> All { get; } = [Sunflower, Poppy, Daisy, Violet, Aster, Carrot, Radish, Blueberry, Tomato, Cucumber, Eggplant];

    private static PlantKind Flower(string name, float tall, Action<Painter, float, float> draw)
    {
        PlantKind? kind = null;
        return kind = new(name, tall, 240, draw, () => kind!.At(PlantKind.Steps));
    }
}

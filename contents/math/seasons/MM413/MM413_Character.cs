namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Somebody in the garden who eats what the child brings, and loves flowers.</summary>
public sealed class MM413_Character : Component
{
    private const float EatSeconds = 2, FoodHeight = 90;

    public SkeletonRenderer figure = null!;
    public DropPlace place = null!;

    /// <summary>What it likes best, by its number in <see cref="GardenPlants.All"/>.</summary>
    public int specialPlantType = -1;

    protected override void OnCreate() => (place.Takes, place.Wants) = (static piece => piece is MM413_Plant, static _ => false);

    public async Task ReceivePlant(MM413_Plant plant)
    {
        var (crop, isFlower, isSpecial) = (plant.Crop, plant.IsFlower, plant.PlantType == specialPlantType);
        plant.Ground?.Clear();
        plant.Leave();
        plant.Node.Destroy();
        figure.Hold(crop, isFlower ? FoodHeight * 1.5f : FoodHeight);
        figure.State.Set(0, isFlower ? "exciting" : "eat", loop: true);
        SoundLoader.PlaySfxFromKey(isFlower ? MM413_SoundKey.Happy : MM413_SoundKey.MM413_crunchy_bite_5);
        await Wait.Seconds(EatSeconds, Lifetime.Token);
        figure.Hold(null);
        figure.State.Set(0, "idle", loop: true);
        if (isSpecial)
            figure.State.PlayOnce("dance");
    }
}

namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>Somebody in the garden who eats what the child brings, loves flowers, shivers under water, and can be carried about.</summary>
public sealed class MM413_Character : DragObject
{
    private const float EatSeconds = 2, DrySeconds = 2, FoodHeight = 90;
    private const string Dry = "idle", Wet = "shiver", Greeting = "greeting";

    private float _wet;
    private int _meals;

    public SkeletonRenderer figure = null!;
    public DropPlace place = null!;

    /// <summary>What it likes best, by its number in <see cref="GardenPlants.All"/>.</summary>
    public int specialPlantType = -1;

    /// <summary>Tell whether water reaches somebody who stands there.</summary>
    public Func<Vector3, bool>[] waters = [];

    private string Resting => _wet > 0 ? Wet : Dry;

    /// <summary>Whoever is still waving has said hello.</summary>
    public void Greet()
    {
        if (figure.State.Current()?.Is(Greeting) == true)
            return;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.Happy);
        figure.State.PlayOnce(Greeting, then: Resting);
    }

    public async Task ReceivePlant(MM413_Plant plant)
    {
        var (crop, isFlower, isSpecial) = (plant.Crop, plant.IsFlower, plant.PlantType == specialPlantType);
        plant.Ground?.Clear();
        plant.Leave();
        plant.Node.Destroy();
        figure.Hold(crop, isFlower ? FoodHeight * 1.5f : FoodHeight);
        figure.State.Set(0, isFlower ? "exciting" : "eat", loop: true);
        SoundLoader.PlaySfxFromKey(isFlower ? MM413_SoundKey.Happy : MM413_SoundKey.MM413_crunchy_bite_5);
        var meal = ++_meals;
        await Wait.Seconds(EatSeconds, Lifetime.Token);
        if (meal != _meals)
            return;
        figure.Hold(null);
        figure.State.Set(0, Resting, loop: true);
        if (!isSpecial)
            return;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.Happy);
        figure.State.PlayOnce("dance", then: Resting);
    }

    protected override void OnCreate()
    {
        Within = Lawn.Under();
        (place.Takes, place.Wants) = (static piece => piece is MM413_Plant, static _ => false);
    }

    protected override void OnUpdate()
    {
        figure.SortingOrder = Lawn.OrderAt(Node.LocalPosition.Y);
        _wet = Array.Exists(waters, reaches => reaches(Node.Position)) ? DrySeconds : _wet - Game.Clock.Step;
        // Whoever eats or waves isn't disturbed, and may be wet, or dry again, only after that.
        if (figure.State.Current() is { } now && (now.Is(Dry) || now.Is(Wet)) && !now.Is(Resting))
            figure.State.Set(0, Resting, loop: true);
    }
}

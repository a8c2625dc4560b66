namespace Tovana.Contents.Coding.C0462;

/// <summary>A plant of the row. What is harvested falls onto the belt before it, and rides away.</summary>
public sealed class C0462TargetObject : Component
{
    private const float JumpSeconds = 0.5f, DigSeconds = 0.5f, DigDegrees = 12, CropHeight = 92, Lying = 90, BounceHeight = 14, CarrotAside = 100, CarrotHeight = 300, SecondsToSee = 1;
    private const int CropOrder = 30;

    public GrowingPlant plant = null!;

    private bool IsCarrot => plant.Kind == GardenPlants.Carrot;

    /// <summary>With what it is harvested.</summary>
    public EActiveArm Arm => IsCarrot ? EActiveArm.Digger : EActiveArm.Cutter;

    /// <summary>The keys of what is said when it is harvested, and when that doesn't work.</summary>
    public (string Done, string Wanted) Words => IsCarrot ? (C0462_SoundKey.CarrotDone, C0462_SoundKey.CarrotWanted) : (C0462_SoundKey.PaprikaDone, C0462_SoundKey.PaprikaWanted);

    /// <summary>A carrot wobbles until the ground lets it go.</summary>
    public Task Loosen(CancellationToken run) => IsCarrot ? plant.Node.ShakeTurn(DigDegrees, DigSeconds).Finished(run) : Task.CompletedTask;

    /// <summary>A carrot comes out with all its leaves, of a pepper plant only the fruit.</summary>
    public async Task Success(Belt belt, CancellationToken run)
    {
        var from = IsCarrot ? Node.Position : plant.Fruits[0].Position;
        plant.Show(PlantKind.Steps);
        plant.Node.IsSwitchedOn = !IsCarrot;
        var crop = belt.Node.Picture(plant.Kind.Crop(), default, CropHeight, CropOrder).Node;
        crop.Position = from;
        var onBelt = belt.Node.ToWorld(new(belt.Node.ToLocal(from).X - (IsCarrot ? CarrotAside : 0), Belt.Top + (CropHeight / 3), 0));
        if (IsCarrot)
            crop.TurnLocalTo(Lying, JumpSeconds);
        await crop.JumpTo(onBelt, IsCarrot ? CarrotHeight : 20, JumpSeconds).Finished(run);
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462TargetDropped);
        belt.Carry(crop);
        if (IsCarrot)
            crop.PunchPlace(new Vector2(0, BounceHeight));
        await Wait.Seconds(SecondsToSee, run);
    }

    /// <summary>It stands there with all that grows on it.</summary>
    public void Appear()
    {
        plant.Node.IsSwitchedOn = true;
        plant.Show(PlantKind.Steps, IsCarrot ? 0 : 1);
    }

    protected override void OnCreate() => Appear();
}

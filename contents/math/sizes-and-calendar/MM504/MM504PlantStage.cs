namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>Two friends have a sunflower each. Whose is taller?</summary>
public sealed class MM504PlantStage : GrowStage
{
    private const int GrownByRain = 2;

    /// <summary>Eats of the second flower before the child's turn.</summary>
    public GardenHelp pest = null!;

    protected override async Task Arrive()
    {
        await Task.WhenAll(Explain(MM504_SoundKey.Stage2_Narration1, [.. Node.FindAll<SkeletonRenderer>().Select(static friend => friend.Node)]), Rain());
        cloud.Go().Forget();
        await Task.WhenAll(Say(MM504_SoundKey.Nibbles), pest.Work(second.Plant, () => Change(second.Plant, -1)));
    }

    private async Task Rain()
    {
        await cloud.Come();
        await Task.WhenAll(first.Plant.GrowTo(GrownByRain), second.Plant.GrowTo(GrownByRain));
    }

    protected override Task Change(GrowingPlant plant, int by) => plant.GrowTo(plant.Height + by);

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.StageClear);
        foreach (var friend in Node.FindAll<SkeletonRenderer>())
            friend.State.PlayOnce("correct");
        await Pause(2.5f);
    }
}

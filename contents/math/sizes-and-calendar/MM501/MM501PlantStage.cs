namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>A cucumber plant and an eggplant: which one bears more?</summary>
public sealed class MM501PlantStage : GrowStage
{
    private const int GrownByRain = 5;

    protected override async Task Arrive()
    {
        await Task.WhenAll(Say(MM501_SoundKey.Stage2_Narration2), cloud.Come());
        await Task.WhenAll(Grow(first.Plant), Grow(second.Plant), Pause(2));
        cloud.Go().Forget();

        static async Task Grow(GrowingPlant plant)
        {
            await plant.GrowTo(GrownByRain, 0.4f);
            await plant.Bear(1);
        }
    }

    protected override Task Change(GrowingPlant plant, int by) => plant.Bear(plant.Fruits.Count + by);

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.StageClear);
        await Pause(2);
    }
}

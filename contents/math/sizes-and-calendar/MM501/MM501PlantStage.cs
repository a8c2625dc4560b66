/*
 * Brings rain that lets two plants grow and bear a first fruit, turns later changes into new fruit
 * counts, and at the end harvests both plants into baskets. The comparison follows the plants'
 * fruits as they are until Tidy puts the baskets and their fixed counts in their place.
 */
namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>A cucumber plant and an eggplant: which one bears more?</summary>
public sealed class MM501PlantStage : GrowStage
{
    /// <summary>How high the plants are after the rain.</summary>
    public const int GrownByRain = 5;

    private const float BoardHeight = 400, BasketHeight = -370;

    protected override async Task Arrive()
    {
        await Say(MM501_SoundKey.Stage2_Narration2);
        await Pause(0.5f);
        await cloud.Come();
        await Task.WhenAll(Grow(first.Plant), Grow(second.Plant), Pause(2));
        await cloud.Go();

        static async Task Grow(GrowingPlant plant)
        {
            await plant.GrowTo(GrownByRain, 0.4f);
            await plant.Bear(1);
        }
    }

    /// <summary>
    /// Bear is given the whole number wanted, not the difference: 3 fruits and a change of 2 ask
    /// for 5.
    /// </summary>
    protected override Task Change(GrowingPlant plant, int by) => plant.Bear(plant.Fruits.Count + by);

    /// <summary>Both harvests lie side by side: now one can compare them.</summary>
    protected override async Task Tidy()
    {
        board.MoveLocalYTo(board.LocalPosition.Y - BoardHeight, 0.5f).Ease(Ease.InBack);
        var harvests = await Task.WhenAll(Harvest(first), Harvest(second));
        sides = sides with { First = harvests[0], Second = harvests[1] };
    }

    private async Task<ComparedSide> Harvest(PlantSpot spot)
    {
        await Pause(0.5f);
        // Read before Fill works on the plant, so that the new side keeps this number whatever
        // becomes of the fruits.
        var count = spot.Plant.Fruits.Count;
        var basket = MM501Basket.Add(Node, new(spot.Node.LocalPosition.X, BasketHeight));
        basket.Node.PopUp();
        await Pause(0.5f);
        await basket.Fill(spot.Plant, Visit);
        return new(() => count, () => [basket.Node]);
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.StageClear);
        await Pause(2);
    }
}

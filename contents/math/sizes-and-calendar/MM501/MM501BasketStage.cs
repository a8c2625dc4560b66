/*
 * Plays one scene from start to end in Run: both harvests fly into their baskets, the child picks
 * a basket, and the friend gets a vegetable from it and eats. Each step is awaited before the
 * next, except for the pulsing, sounds and animations, which run alongside.
 */
namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>Somebody with little hunger wants the basket with fewer vegetables.</summary>
public sealed class MM501BasketStage : StageBase
{
    private const float EatSeconds = 1.5f, FoodHeight = 110;

    public SkeletonRenderer friend = null!;
    public AnswerRow baskets = null!;

    /// <summary>Each plant, and the basket for what it bears.</summary>
    public (GrowingPlant Plant, MM501Basket Basket)[] harvests = [];

    protected override async Task Run()
    {
        await Say(MM501_SoundKey.Stage2_Narration9);
        await Harvest();
        BeginTask(MM501_SoundKey.Stage5_Narration1);
        foreach (var (_, basket) in harvests)
            basket.Node.Pulse(length: 1, times: 3);
        await Find(baskets, why: MM501_SoundKey.Stage5_Narration2, react: Regret(MM501_SoundKey.BlockFail, friend));
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.DragTouch);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.Success);
        friend.State.PlayOnce("correct");
        // The first harvest is the one that gives, whatever Find answers, so it must be the right
        // basket, and its plant must bear cucumbers, as the friend holds one next.
        await harvests[0].Basket.Give(friend.Node.ExGetSeenMiddle(), Visit);
        friend.Hold(PlantFruits.Cucumber(), FoodHeight);
        friend.State.Set(0, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.Crunchy);
        await Pause(EatSeconds);
        friend.Hold(null);
        friend.State.Set(0, "idle", loop: true);
        await Say(MM501_SoundKey.Full);
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.StageClear);
        await Pause(2);
        CompleteStage();
    }

    private async Task Harvest()
    {
        await baskets.Rise();
        // The baskets have to be up by now, since Fill works out where each fruit lands when its
        // flight is made. The plants are then harvested side by side, and the longest harvest
        // decides when this ends.
        await Task.WhenAll(harvests.Select(harvest => harvest.Basket.Fill(harvest.Plant, Visit)));
    }
}

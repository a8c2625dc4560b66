/*
 * Rains two sunflowers to the same height, compares them, lets a pest eat of the second and
 * compares them again, all before the child's turn. Later changes reach the flowers through
 * Change, and the sides read the heights as they are.
 */
namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>Two friends have a sunflower each. Whose is taller?</summary>
public sealed class MM504PlantStage : GrowStage
{
    private const int GrownByRain = 2;
    private const float SignHeight = 170, AboveHead = 370, RainSeconds = 1.5f;

    private static readonly Picture s_sign = Pictures.Get("sunflower").InBubble(0);

    /// <summary>Eats of the second flower before the child's turn.</summary>
    public GardenHelp pest = null!;

    protected override async Task Arrive()
    {
        await ShowSigns();
        await Rain();
        // Not awaited: the cloud leaves while the first comparison is already told.
        cloud.Go().Forget();
        await sides.Tell(Visit);
        await Task.WhenAll(Say(MM504_SoundKey.Nibbles), Work(pest, second.Plant));
        await Pause(Breath);
        await sides.Tell(Visit);
    }

    /// <summary>Each friend shows what grows in the own bed.</summary>
    private async Task ShowSigns()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.SignPost);
        // Each figure on the stage gets a sign above its head, so a further one would get it, too.
        // The array keeps the signs, to be shown, explained and hidden.
        Node[] signs = [.. Node.FindAll<SkeletonRenderer>().Select(friend => Node.Picture(s_sign, friend.Node.LocalPosition.AsVector2() + new Vector2(0, AboveHead), SignHeight, order: 20).Node)];
        foreach (var sign in signs)
            sign.PopUp();
        await Explain(MM504_SoundKey.Stage2_Narration1, signs);
        foreach (var sign in signs)
            sign.ExFadeActive(false, 0.5f);
    }

    private async Task Rain()
    {
        await cloud.Come();
        await Pause(RainSeconds);
        await Task.WhenAll(first.Plant.GrowTo(GrownByRain), second.Plant.GrowTo(GrownByRain));
        await Pause(Breath);
    }

    /// <summary>
    /// GrowTo takes the height to reach, not the difference: from 2, a change of 1 asks for 3.
    /// </summary>
    protected override Task Change(GrowingPlant plant, int by) => plant.GrowTo(plant.Height + by);

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.StageClear);
        foreach (var friend in Node.FindAll<SkeletonRenderer>())
            friend.State.PlayOnce("correct");
        await Pause(1);
    }
}

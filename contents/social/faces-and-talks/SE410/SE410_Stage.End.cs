/*
 * Finishes a stage once the cause has jumped out of the box and its reason has been said. Reveal
 * awaits End, which picks one ending from keepsIt, helper and gift, then lets the hero give
 * thanks.
 */
namespace Tovana.Contents.Social.SE410.Scripts;

/// <content>How all is well again.</content>
public sealed partial class SE410_Stage
{
    private const float Arm = 150, HeldHeight = 100;

    private async Task End()
    {
        if (keepsIt)
            await Catch();
        else if (helper is not null && gift is not null)
            await Task.WhenAll(Say(help), helper.Give(hero, gift, HeldHeight, Visit));
        else if (helper is not null)
            await TakeAway(helper);
        // Without thanks the hero keeps the mood and movement it has.
        if (thanks.Length == 0)
            return;
        hero.State.Set(0, "idle", loop: true);
        hero.Feel(Mood.Glad);
        await Say(thanks);
    }

    private async Task Catch()
    {
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.c0562_go_2_2);
        // The loose cause flies to the hand first, and only then is swapped for the held one.
        await JumpTo(hero.Bone("hand").Position);
        _cause.IsSwitchedOn = false;
        hero.Hold(cause, HeldHeight);
    }

    private async Task TakeAway(SkeletonRenderer helper)
    {
        // Kept before the run, as the helper's position changes with it.
        var outside = helper.Node.Position;
        var place = outside with { X = _cause.Position.X + Arm };
        await Task.WhenAll(Say(help), helper.Go(place, Gait.Run, Visit));
        _cause.IsSwitchedOn = false;
        helper.Hold(cause, HeldHeight);
        // Not awaited, so the hero gives thanks while the helper leaves.
        helper.Go(outside, Gait.Run, Visit).Forget();
    }
}

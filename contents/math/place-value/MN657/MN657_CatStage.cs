using static Tovana.Contents.Math.MN657.Scripts.MN657_SoundKey;

namespace Tovana.Contents.Math.MN657;

/// <summary>A cat hops over the leaves of a pond; behind the second one a friend waits with the dinner.</summary>
public sealed class MN657_CatStage : MN657_Stage
{
    private const float HopSeconds = 0.55f, HopHeight = 110, MealSeconds = 2.6f;

    public SkeletonRenderer? friend;
    public ParticleSystem? hearts;

    protected override Task Praise(int pieces)
    {
        SoundLoader.PlaySfxFromKey(cat_cry);
        return Pause(0.4f);
    }

    protected override Task GoTo(Vector2 place, float seconds)
    {
        hero.State.Set(0, "run", loop: true);
        hero.Node.MoveLocalTo(place, seconds);
        return Pause(seconds);
    }

    protected override async Task Cross()
    {
        foreach (var place in slots.Select(static slot => slot.Node.Position.AsVector2()).Append(hero.Node.Parent!.ToWorld(new Vector3(end, 0)).AsVector2()))
        {
            SoundLoader.PlaySfxFromKey(cat_move);
            hero.State.Set(0, "jump", loop: false);
            hero.Node.JumpTo(place, HopHeight, HopSeconds);
            await Pause(HopSeconds);
        }
        hero.State.Set(0, "idle", loop: true);
        if (friend is null)
            return;
        SoundLoader.PlaySfxFromKey(eat);
        hearts!.PlayOnce();
        foreach (var cat in new[] { hero, friend })
            cat.State.Set(0, "eat", loop: true);
        await Pause(MealSeconds);
    }
}

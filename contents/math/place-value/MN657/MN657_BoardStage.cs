using static Tovana.Contents.Math.MN657.Scripts.MN657_SoundKey;

namespace Tovana.Contents.Math.MN657;

/// <summary>Dodu skates over the planks of a bridge; behind the second one is his house.</summary>
public sealed class MN657_BoardStage : MN657_Stage
{
    private const float CrossSeconds = 2.8f, InSeconds = 2.5f, FadeSeconds = 0.5f;

    private static readonly string[] s_praise = [narr_1, narr_2, narr_3, narr_4];

    public SkeletonRenderer? house;

    protected override async Task Praise(int pieces)
    {
        await EndOfNumber();
        await Say(s_praise[(pieces - 1) % s_praise.Length]);
    }

    protected override Task GoTo(Vector2 place, float seconds)
    {
        SoundLoader.PlaySfxFromKey(board_Loop);
        hero.Node.MoveLocalTo(place, seconds).Ease(Ease.InOutSine);
        return Pause(seconds);
    }

    protected override async Task Cross()
    {
        await GoTo(end, CrossSeconds);
        if (house is null)
            return;
        hero.State.Set(0, "greeting", loop: true);
        await Say(narr_8);
        SoundLoader.PlaySfxFromKey(mn401_02_stageclear);
        Node.Effect(Particles.Clear, order: 40).PlayOnce();
        SoundLoader.PlaySfxFromKey(open);
        SoundLoader.PlaySfxFromKey(walking);
        house.State.Set(0, "open", loop: false);
        hero.State.Set(0, "clear", loop: true);
        hero.Node.MoveLocalTo(house.Node.LocalPosition.AsVector2(), InSeconds);
        hero.Node.ScaleTo(0.7f, InSeconds);
        await Pause(InSeconds - FadeSeconds);
        hero.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        house.State.Set(0, "close", loop: false);
        await Pause(1);
    }
}

using static Tovana.Contents.Math.MN657.Scripts.MN657_SoundKey;

namespace Tovana.Contents.Math.MN657;

/// <summary>Dodu skates over the planks of a bridge; behind the second one is his house.</summary>
public sealed class MN657_BoardStage : MN657_Stage
{
    private const float CrossSeconds = 2.8f, InSeconds = 0.8f;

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
        SoundLoader.PlaySfxFromKey(open);
        house.State.Set(0, "open", loop: false);
        hero.State.Set(0, "greeting", loop: true);
        await Say(narr_8);
        hero.Node.ExFadeActive(false, InSeconds);
        hero.Node.MoveLocalTo(house.Node.LocalPosition.AsVector2(), InSeconds);
        hero.Node.ScaleTo(0.7f, InSeconds);
        await Pause(InSeconds);
        house.State.Set(0, "close", loop: false);
        await Say(mn401_02_stageclear);
    }
}

namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>Three jumps on the trampoline for everybody: one can count how long one has to wait.</summary>
public sealed class SE404_Ani02 : SE404_StageAni
{
    private const int Jumps = 3;
    private const float HopHeight = 90, HopSeconds = 0.55f, Rest = 0.2f, Beside = -390, Outside = -1400, LeaveSeconds = 2;

    public SE404_Trampoline trampoline = null!;

    /// <summary>Who jumps already, and who comes next.</summary>
    public SkeletonRenderer first = null!, second = null!;

    protected override string Call => SE404_SoundKey.kr_se404_na_04;

    protected override async Task OthersFirst()
    {
        await Say(SE404_SoundKey.kr_se404_na_03);
        await Jump(first);
        await Leave(first);
        var front = second.Node.Position;
        await Task.WhenAll(Hop(second, trampoline.Mat), hero.Go(front, Gait.Walk, SE404_SoundKey.lm403_01_walking, Visit));
        await Jump(second);
        await Leave(second);
        hero.State.PlayOnce("curious");
        await Say(SE404_SoundKey.kr_se404_ch_03_edit);
    }

    protected override async Task HisTurn()
    {
        await Hop(hero, trampoline.Mat);
        await Jump(hero);
        hero.State.Set(0, "clear", loop: true);
        await Say(SE404_SoundKey.kr_se404_ch_04_edit);
    }

    private async Task Jump(SkeletonRenderer friend)
    {
        for (var i = 1; i <= Jumps; i++)
        {
            SoundLoader.PlaySfxFromKey(SE404_SoundKey.mn607_03_appearance);
            SpokenNumber.Say(i);
            await trampoline.Jump(friend, Visit);
        }
        friend.State.Set(0, "idle", loop: true);
        await Pause(Rest);
    }

    /// <summary>Hops down, and walks out of the picture: now the trampoline is free.</summary>
    private async Task Leave(SkeletonRenderer friend)
    {
        var ground = trampoline.Node.Position;
        await Hop(friend, ground with { X = Beside });
        await friend.Go(ground with { X = Outside }, Gait.Walk, SE404_SoundKey.lm403_01_walking, Visit, LeaveSeconds);
        friend.Node.IsSwitchedOn = false;
    }

    private async Task Hop(SkeletonRenderer friend, Vector3 place)
    {
        friend.State.PlayOnce("jump");
        await friend.Node.JumpTo(place, HopHeight, HopSeconds).Finished(Visit);
    }
}

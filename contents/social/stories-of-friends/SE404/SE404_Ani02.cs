namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>Three jumps on the trampoline for everybody: one can count how long one has to wait.</summary>
public sealed class SE404_Ani02 : SE404_StageAni
{
    private const int Jumps = 3;
    private const float HopHeight = 90, HopSeconds = 0.55f, Rest = 0.2f;

    public SE404_Trampoline trampoline = null!;

    /// <summary>Who jumps already, and who comes next.</summary>
    public SkeletonRenderer first = null!, second = null!;

    /// <summary>Where those stand who have jumped, and look on.</summary>
    public Vector3[] aside = [];

    protected override string Call => SE404_SoundKey.kr_se404_na_04;

    protected override async Task OthersFirst()
    {
        await Say(SE404_SoundKey.kr_se404_na_03);
        await Jump(first);
        var front = second.Node.Position;
        await Task.WhenAll(StepDown(first, aside[0]), Hop(second, trampoline.Mat), hero.Go(front, Gait.Walk, Visit));
        await Jump(second);
        StepDown(second, aside[1]).Forget();
        hero.State.PlayOnce("curious");
        await Say(SE404_SoundKey.kr_se404_ch_03_edit);
    }

    protected override async Task HisTurn()
    {
        await Hop(hero, trampoline.Mat);
        await Jump(hero);
        hero.State.Set(0, "clear", loop: true);
        first.State.PlayOnce("clear");
        second.State.PlayOnce("clear");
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

    private async Task StepDown(SkeletonRenderer friend, Vector3 place)
    {
        await Hop(friend, place);
        friend.State.PlayOnce("smile");
        friend.LookAt(trampoline.Node);
    }

    private async Task Hop(SkeletonRenderer friend, Vector3 place)
    {
        friend.State.PlayOnce("jump");
        await friend.Node.JumpTo(place, HopHeight, HopSeconds).Finished(Visit);
    }
}

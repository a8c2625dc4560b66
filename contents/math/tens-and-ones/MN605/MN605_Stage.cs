namespace Tovana.Contents.Math.MN605.Scripts;

/// <summary>Tens and ones lie on the left, numbers stand on the right: the child draws a line between those that are equal.</summary>
public sealed class MN605_Stage : StageBase
{
    private static readonly string[] s_tasks = [MN605_SoundKey.kr_mn605_na3_02, MN605_SoundKey.kr_mn605_na3_03, MN605_SoundKey.kr_mn605_na3_04];

    public LiveLine line = null!;
    public MN605_Pair[] pairs = [];
    public ParticleSystem correctParticle = null!, clearParticle = null!;

    protected override async Task Run()
    {
        line.StartsAt = thing => Array.Exists(pairs, pair => pair.Start == thing && !pair.IsCompleted);
        line.Joins = (from, to) => Array.Exists(pairs, pair => pair.Start == from && pair.Goal == to);
        line.Began += _ => SoundLoader.PlaySfxFromKey(MN605_SoundKey.Draw[Index]);
        line.Joined += (from, _) => Connect(Array.Find(pairs, pair => pair.Start == from)!).Forget();
        line.Missed += Fail;
        foreach (var pair in pairs)
        {
            line.Add(pair.Start);
            line.Add(pair.Goal);
            WhenTapped(pair.Goal, () => Greet(pair));
            WhenTapped(pair.Start, () =>
            {
                SoundLoader.PlaySfxFromKey(MN605_SoundKey.Blocks);
                pair.Start.Pulse(1.08f);
            });
        }
        await Pause(0.5f);
        GiveTask(s_tasks[Index % s_tasks.Length]);
        if (IsFirstStage)
            ShowStepAfter(1);
    }

    private static void Greet(MN605_Pair pair)
    {
        SpokenNumber.Say(pair.Number);
        pair.Friend.State.PlayOnce("greeting");
    }

    private async Task Connect(MN605_Pair pair)
    {
        Hit();
        pair.IsCompleted = true;
        var isLast = Array.TrueForAll(pairs, static pair => pair.IsCompleted);
        if (isLast)
            Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.Join[Index]);
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.d0262_04_smalldown);
        correctParticle.PlayOnce(pair.Goal.Position);
        pair.Friend.State.PlayOnce("correct");
        pair.Goal.Pulse(1.2f);
        pair.Start.Pulse(1.08f);
        var said = SpokenNumber.Say(pair.Number);
        if (!isLast)
            return;
        await Pause(said + 0.5f);
        foreach (var one in pairs)
            one.Friend.State.Set(0, "clear", loop: true);
        await Say(Index % 2 == 0 ? MN605_SoundKey.kr_mn605_na3_05 : MN605_SoundKey.kr_mn605_na3_06);
        clearParticle.PlayOnce();
        await CompleteStage(MN605_SoundKey.mn401_02_stageclear);
    }

    private void Fail(Node from, Node? to)
    {
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.mo523_02_back_02_01);
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.c0261_09_vibration_02);
        to!.SayNo();
        from.SayNo();
        var wrong = Array.Find(pairs, pair => pair.Goal == to);
        wrong?.Friend.State.PlayOnce("wrong");
        var blocks = Array.Find(pairs, pair => pair.Start == from)!.Number;
        MissAndReply(wrong is null ? MN605_SoundKey.NoNumber : blocks < wrong.Number ? MN605_SoundKey.FewerBlocks : MN605_SoundKey.MoreBlocks).Forget();
    }
}
